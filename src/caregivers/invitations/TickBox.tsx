import { ImagesFile } from '@/assets/Images';
import { fingerReach, Touchable } from '@/components/button/Touchable';
import { Picture } from '@/platform/Picture';

const SIZE = 20;

type Props = { isTicked: boolean; onPress: () => void; accessibilityLabel: string };

export function TickBox({ isTicked, onPress, accessibilityLabel }: Props) {
  const { CHECKBOX_CHECK, CHECKBOX_UNCHECK } = ImagesFile.Milestone;
  return (
    <Touchable
      onPress={onPress}
      accessibilityRole="checkbox"
      aria-checked={isTicked}
      accessibilityLabel={accessibilityLabel}
      reach={fingerReach(SIZE)}
    >
      <Picture source={isTicked ? CHECKBOX_CHECK : CHECKBOX_UNCHECK} style={{ width: SIZE, height: SIZE }} />
    </Touchable>
  );
}
