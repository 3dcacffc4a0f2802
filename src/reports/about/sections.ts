import type { PictureSource } from '@/assets/picture';
import type { Question } from '@/reports/pieces/QuestionBox';

export type ActionCard = Question & { imgUrl: PictureSource };
type Reference = { reference: string; linkUrl: string };

/** The blocks that a page about a screening is made of, shown one after another. */
export type Section =
  | { section: 'splText'; splText: string; normalText: string }
  | { section: 'normalText'; content: string }
  | { section: 'boldText'; content: string }
  /** `ratio`: its height by its width. */
  | { section: 'image'; img: PictureSource; ratio: number }
  | { section: 'linkedText'; content: string; linkNum: number; link: string }
  | { section: 'questionBox'; data: readonly Question[] }
  | {
      section: 'interPreting';
      data: readonly { resTitle: string; resultInfo: string; isLowRisk: boolean; isPlain?: boolean }[];
    }
  | { section: 'tip'; bold: string; content: string; more: { text: string; label: string; link: string } }
  | { section: 'readMore'; data: readonly ActionCard[] }
  | { section: 'reference'; data: readonly Reference[] };
