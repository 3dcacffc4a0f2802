/*
 * A ChevronIcon that is themeGreen1 unless its caller passes another colour.
 */
import { ChevronIcon, type ChevronIconProps } from '@/components/icon/ChevronIcon';
import { Colors } from '@/theme/Colors';

export function DarkChevronIcon({ color = Colors.themeGreen1, ...rest }: ChevronIconProps) {
  return <ChevronIcon color={color} {...rest} />;
}
