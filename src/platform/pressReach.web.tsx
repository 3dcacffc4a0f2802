import { View } from 'react-native';

/** Browsers know no `hitSlop`, but a press on a child counts for its parent. */
export const pressReach = (reach: number) => reach > 0 && <View style={{ position: 'absolute', inset: -reach }} />;
