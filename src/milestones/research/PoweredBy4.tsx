/*
 * Explains what counts as typical, with a drawing between the title and the paragraphs.
 */
import { ImageIconFiles } from '@/assets/Images';
import { PageTitle } from '@/milestones/research/PageTitle';
import { Paragraphs } from '@/milestones/research/Paragraphs';
import { PoweredByConst } from '@/milestones/research/PoweredByConst';
import { poweredByStyles as styles } from '@/milestones/research/poweredByStyles';

const texts = PoweredByConst.poweredBy4;

/** What "typical" means. */
export function PoweredBy4() {
  // The drawing is itself a component, not a source for Picture; its style fills the width up to
  // 360 points and centres it.
  return (
    <>
      <PageTitle>{texts.title}</PageTitle>
      <ImageIconFiles.DEVELOPMENT_SCALE style={styles.drawing} />
      <Paragraphs parts={texts.context} />
    </>
  );
}
