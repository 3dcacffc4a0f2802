import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Gets the way that the mouse has dragged the cards. */
export type LetGo = (distance: number) => void;

/** On phones a scroll view is swiped by itself. */
export function useMouseSwipe(_scroll: RefObject<ScrollView | null>, _enabled: boolean, _letGo: LetGo) {}
