/*
 * Draws the score that counts on a bar with named bands, then a block for each stage that has a
 * result, and explains a result in a sheet when its info icon is pressed. Whether the follow-up
 * counts is decided once, and that sets the bands, the graph type, the grey of the first result
 * and the passage on the two scores. Both blocks share one sheet: a press puts the explanation of
 * that result into the state and opens it.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { ChevronIcon } from '@/components/icon/ChevronIcon';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { InfoModal } from '@/reports/mchat/InfoModal';
import { RiskResult } from '@/reports/mchat/RiskResult';
import { bandsOf, explainRisk, type Risk, type risksOf, whyTwoScores } from '@/reports/mchat/riskTexts';
import { ProgressBar } from '@/reports/pieces/ProgressBar';
import { reportStyle } from '@/reports/pieces/reportStyle';
import { Colors } from '@/theme/Colors';

/**
 * Serves as the title of the sheet and as the start of each icon's spoken label. The stage is
 * appended there, as in "What does my result mean? MCHAT-R/F", so that a screen reader can tell
 * the two icons apart.
 */
const heading = 'What does my result mean?';

/**
 * Taken from what risksOf returns, so a change there shows up here as a type error.
 */
type Props = Pick<ReturnType<typeof risksOf>, 'first' | 'followup' | 'counting'>;

/** Where the score lies, and what each of the two results means. */
export function ScoreCard({ first, followup, counting }: Props) {
  // Text and visibility are kept apart so that closing changes just isOpen. The words stay in
  // place while the sheet goes away.
  const [explained, setExplained] = useState<{ text: string; isOpen: boolean }>({ text: '', isOpen: false });
  // Compares identity, not content. Without a follow-up this is false, as counting is then the
  // first result. A completed follow-up without a level also gives false: its block is shown, but
  // the bar and the bands stay those of the first stage.
  const isFollowed = counting === followup;
  // The names come as Low, Medium, High and are matched by index with the widths in places, so
  // both must keep the same order. If the follow-up counts, Medium starts at 2 instead of 3.
  const { brackets, names } = bandsOf(isFollowed);
  const explain = (risk: Risk, isFollowup: boolean) =>
    setExplained({ text: explainRisk(risk, isFollowup), isOpen: true });

  return (
    <View style={reportStyle.reportContainer}>
      <View>
        <ProgressBar
          maxValue={20}
          brackets={brackets}
          score={counting.score}
          graphType={isFollowed ? 'MCHAT-RF' : 'MCHAT-R'}
        />
        <View style={reportStyle.progressBar}>
          {names.map(([name, range], index) => (
            <DefaultText key={name} style={[reportStyle.subtitles, places[index]]}>
              {`${name}\n${range}`}
            </DefaultText>
          ))}
        </View>
      </View>
      {followup && (
        <Score
          title="MCHAT-R/F"
          label="Follow-up Result"
          risk={followup}
          isFollowup
          onInfo={() => explain(followup, true)}
        />
      )}
      <Score title="MCHAT-R" label="Result" risk={first} isOutdated={isFollowed} onInfo={() => explain(first, false)} />
      {isFollowed && <WhyTwoScores />}
      <QMActionSheet
        open={explained.isOpen}
        onClose={() => setExplained({ ...explained, isOpen: false })}
        accessibilityLabel={heading}
      >
        <InfoModal heading={heading} feedbackText={explained.text} />
      </QMActionSheet>
    </View>
  );
}

type ScoreProps = ComponentProps<typeof RiskResult> & { title: string; label: string; onInfo: () => void };

/**
 * What is left after title, label and onInfo goes to RiskResult untouched, so a new prop there can
 * be set on this component too. The info icon needs a known level, since explainRisk has no words
 * without one.
 */
function Score({ title, label, onInfo, ...result }: ScoreProps) {
  return (
    <View>
      <DefaultText
        style={reportStyle.screeningTitle}
        color={result.isOutdated ? Colors.textSecondary : Colors.textPrimary}
      >
        {title}
      </DefaultText>
      <DefaultText style={reportStyle.innerTitle}>{label}</DefaultText>
      <View style={reportStyle.row}>
        <RiskResult {...result} />
        {result.risk.level != null && (
          <ImageIcon source={ImageIconFiles.INFO} onPress={onInfo} accessibilityLabel={`${heading} ${title}`} />
        )}
      </View>
    </View>
  );
}

function WhyTwoScores() {
  // Local state, so the passage is closed again whenever this component is mounted anew.
  const [isOpen, setOpen] = useState(false);

  return (
    <>
      <Touchable
        onPress={() => setOpen(!isOpen)}
        accessibilityLabel={whyTwoScores.title}
        aria-expanded={isOpen}
        reach={12}
        style={styles.more}
      >
        <ChevronIcon collapsed={!isOpen} />
      </Touchable>
      {isOpen && (
        <View style={reportStyle.whyTwoScoreBg}>
          <DefaultText style={reportStyle.whyTwoScoreTitle}>{whyTwoScores.title}</DefaultText>
          {whyTwoScores.paragraphs.map(paragraph => (
            <DefaultText key={paragraph} style={reportStyle.whyTwoScoreContent}>
              {paragraph}
            </DefaultText>
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ more: { alignSelf: 'center' } });

/** Each name roughly under its band. */
const places = [{ width: '15%' }, { width: '50%' }, {}] as const;
