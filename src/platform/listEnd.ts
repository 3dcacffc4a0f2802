import { Dimensions, type FlatListProps } from 'react-native';

type Props = Pick<FlatListProps<unknown>, 'onScrollEndDrag' | 'onEndReached' | 'onEndReachedThreshold'>;

/** What a list needs to ask for `more` when the parent lets go of it at its end. */
export const atListEnd = (more: () => void): Props => ({
  onScrollEndDrag: ({ nativeEvent: { contentOffset, contentSize } }) => {
    if (Dimensions.get('window').height + contentOffset.y >= contentSize.height) more();
  },
});
