import Svg, { Circle, G, Path, type SvgProps, Text } from 'react-native-svg';

/** What a row of the map is drawn with. */
export const Shapes = {
  Svg: (props: SvgProps) => <Svg shouldRasterizeIOS {...props} />,
  G,
  Path,
  Circle,
  Text,
};
