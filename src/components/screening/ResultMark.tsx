import { IconComponent } from '@/components/icon/IconComponent';
import { Colors } from '@/theme/Colors';
import { IconType } from '@/theme/StyleMetrics';

type Props = { isFlagged: boolean; size?: number; color?: string };

/** A tick for what is well, a red mark for what needs a talk. */
export function ResultMark({ isFlagged, size = 24, color = isFlagged ? Colors.themeRed : Colors.themeGreen }: Props) {
  return (
    <IconComponent
      type={IconType.MaterialIcons}
      name={isFlagged ? 'error' : 'check-circle'}
      size={size}
      color={color}
    />
  );
}
