/*
 * Binds the fixed content of each screening to the common `ContentPage`, so that a caller chooses
 * only the variations in wording and colour.
 */
import { ContentPage } from '@/reports/about/ContentPage';
import type { Section } from '@/reports/about/sections';
import { secWiseData } from '@/reports/about/secWiseData';
import { swycScientificContent } from '@/reports/about/swycScientificContent';

/** The classic pages word and colour some of it differently. */
type Props = { edit?: (section: Section) => Section; questionColor?: string; setFromTab?: () => void };

/**
 * `edit` is called once per section and has to return one, so it can reword a block but not drop
 * it. The list is a module constant shared by all uses: return a changed copy, never alter the
 * section in place.
 */
export const AboutSWYC = ({ edit, questionColor }: Props) => (
  <ContentPage
    sections={edit ? swycScientificContent.map(edit) : swycScientificContent}
    questionColor={questionColor}
  />
);

export const AboutMCHAT = ({ questionColor }: Props) => (
  <ContentPage sections={secWiseData} questionColor={questionColor} />
);
