/*
 * Shows why milestones matter, a link to an article about it, and below that a second titled part
 * on prematurity. Both parts read the same record: title and context for the first, title2 and
 * context2 for the second.
 */
import { View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { config } from '@/common/config';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { PageTitle } from '@/milestones/research/PageTitle';
import { Paragraphs } from '@/milestones/research/Paragraphs';
import { PoweredByConst } from '@/milestones/research/PoweredByConst';
import { poweredByStyles as styles } from '@/milestones/research/poweredByStyles';
import { Picture } from '@/platform/Picture';
import { openLink } from '@/services/LinkHelper';
import { Colors } from '@/theme/Colors';

const texts = PoweredByConst.poweredBy2;
/**
 * Put together once at import from the configured site and a fixed path, so the path has to follow
 * the article if that moves.
 */
const article = `${config.websites.own}/post/milestones-matter-developmental-monitoring`;

/** Why milestones matter, also for a child born early. */
export function PoweredBy2() {
  // The press starts openLink and doesn't wait for it; void marks the promise as left alone on
  // purpose. The second part is wrapped in the section style for its 40 points of space above,
  // since PageTitle is given no style here.
  return (
    <>
      <PageTitle>{texts.title}</PageTitle>
      <Paragraphs parts={texts.context} />
      <Touchable
        accessibilityRole="link"
        onPress={() => void openLink(article)}
        accessibilityLabel={texts.learnMore}
        reach={20}
        style={styles.learnMore}
      >
        <Picture source={ImageIconFiles.INFO} resizeMode="contain" tintColor={Colors.themeGreen1} style={styles.info} />
        <DefaultText style={styles.learnMoreText}>{texts.learnMore}</DefaultText>
      </Touchable>
      <View style={styles.section}>
        <PageTitle>{texts.title2}</PageTitle>
        <Paragraphs parts={texts.context2} />
      </View>
    </>
  );
}
