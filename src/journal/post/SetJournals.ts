import type { Post } from '@/journal/post/post';

type Posts = readonly Post[];

/** Changes the list that shows a card: a new list, or what becomes of the one on show. */
export type SetJournals = (change: Posts | ((journals: Posts) => Posts)) => void;
