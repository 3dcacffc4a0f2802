import { useEffect, useEffectEvent, useRef } from 'react';
import type { FlatList, LayoutChangeEvent } from 'react-native';

import type { LibraryRow } from '@/library/activities/full/libraryRows';

type Options = {
  /** The age and the advanced filters: other ones begin at the top. */
  subject: string;
  /** Another screen has chosen a pill: the parent is to see it, and what it leaves. */
  beginsAtPills: boolean;
  isLoaded: boolean;
};

/** Above and below the pills. */
const SPACE = 24;

/** Where the library stands after its filters have changed. */
export function useLibraryScroll({ subject, beginsAtPills, isLoaded }: Options) {
  const list = useRef<FlatList<LibraryRow>>(null);
  // A browser tells when a size changes, not when a place does.
  const heights = useRef({ overview: 0, pills: 0 });
  const scrollTo = (offset: number) => list.current?.scrollToOffset({ offset, animated: false });
  const showPills = () => scrollTo(heights.current.overview - heights.current.pills - SPACE);
  const begin = useEffectEvent(showPills);

  useEffect(() => scrollTo(0), [subject]);
  useEffect(() => {
    if (beginsAtPills && isLoaded) begin();
  }, [beginsAtPills, isLoaded]);

  const measure =
    (part: 'overview' | 'pills') =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      heights.current[part] = nativeEvent.layout.height;
      if (beginsAtPills) showPills();
    };
  return { list, onOverviewLayout: measure('overview'), onPillsLayout: measure('pills') };
}
