/*
 * Explains the three possible answers, with a drawing of the buttons between two paragraphs.
 */
import { ImageIconFiles } from '@/assets/Images';
import { DefaultText } from '@/components/text/DefaultText';
import { PageTitle } from '@/milestones/research/PageTitle';
import { PoweredByConst } from '@/milestones/research/PoweredByConst';
import { poweredByStyles as styles } from '@/milestones/research/poweredByStyles';

const texts = PoweredByConst.poweredBy5;

/** Why there are three answers. */
export function PoweredBy5() {
  // The first paragraph is one sentence in three pieces. The middle one is nested within the outer
  // text, so it flows and wraps with the rest instead of starting a block of its own.
  return (
    <>
      <PageTitle>{texts.title}</PageTitle>
      <DefaultText style={styles.paragraph}>
        {texts.context1}
        <DefaultText>{texts.context2}</DefaultText>
        {texts.context3}
      </DefaultText>
      <ImageIconFiles.MILESTONE_BUTTONS style={styles.drawing} />
      <DefaultText style={styles.paragraph}>{texts.context4}</DefaultText>
    </>
  );
}
