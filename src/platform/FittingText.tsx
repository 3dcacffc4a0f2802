/** A text that gets smaller rather than longer than its `numberOfLines`. */
export { Text as FittingText } from 'react-native';
