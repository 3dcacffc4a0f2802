import { type ComponentType, lazy, Suspense } from 'react';

import { ButtonFrame, type ButtonProps } from '@/components/button/ButtonFrame';
import { Colors } from '@/theme/Colors';

// Where it can't be loaded, the button does without it.
const ButtonRipple = lazy<ComponentType>(() =>
  import('@/components/button/ButtonRipple').then(
    module => ({ default: module.ButtonRipple }),
    () => ({ default: () => null }),
  ),
);

type Props = ButtonProps & {
  height?: number;
  /** A halo that swells and settles for as long as the button is shown. */
  showRippleEffect?: boolean;
};

/** The rectangular main button of most screens. */
export function ButtonPrimary({
  height = 50,
  buttonRadius = 8,
  bgColor = Colors.themeRed,
  allowBtnShadow = true,
  showRippleEffect = false,
  ...rest
}: Props) {
  return (
    <ButtonFrame
      {...rest}
      bgColor={bgColor}
      buttonRadius={buttonRadius}
      allowBtnShadow={allowBtnShadow}
      rowStyle={{ height }}
      backdrop={
        showRippleEffect && (
          <Suspense fallback={null}>
            <ButtonRipple />
          </Suspense>
        )
      }
    />
  );
}
