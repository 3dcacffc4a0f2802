/*
 * Puts a title bar and a body into a `Sheet`, which decides when they are drawn and supplies the
 * `close` function for the cross in the bar. The sheet's own props are passed on as they came,
 * while the label falls back to the title and dragging is off. `setHeight` goes both to the sheet
 * and, as `fills`, to the body, so that the content stretches with the panel.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { isEmpty } from '@/common/utils/text';
import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { Drawn } from '@/components/sheet/Drawn';
import { Sheet, type SheetProps } from '@/components/sheet/Sheet';
import { SheetBody, type SheetBodyProps } from '@/components/sheet/SheetBody';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType, SPACING } from '@/theme/StyleMetrics';

/**
 * The compiler asks for at least one of the two. With `headerTitle: 'Reports'` alone, the label
 * becomes 'Reports' too.
 */
type Name =
  { headerTitle: string; accessibilityLabel?: string } | { headerTitle?: undefined; accessibilityLabel: string };

/**
 * The label is required in `SheetProps`; unless it were taken out there, `Name` could not make it
 * optional beside a title.
 */
type Props = Omit<SheetProps, 'accessibilityLabel'> &
  Name &
  SheetBodyProps & {
    iconSize?: number;
    headerStyle?: StyleProp<TextStyle>;
    /** `RenderCustomHeader` takes the place of the title bar. */
    isCustomHeader?: boolean;
    /**
     * Also drawn when `disableClose` is set without `isCustomHeader`. With either of them and no
     * function here, there is no bar at all. It isn't given `close`, so a button in it has to
     * close the sheet through the owner's `open`.
     */
    RenderCustomHeader?: () => ReactNode;
  };

/** The bottom sheet of the newer screens, with a title bar. */
export function QMTitledActionSheet({
  headerTitle = '',
  accessibilityLabel = headerTitle,
  iconSize = 26,
  headerStyle,
  isCustomHeader = false,
  RenderCustomHeader,
  children,
  noSpace,
  scrollEnabled,
  RenderFooter,
  ...sheet
}: Props) {
  return (
    <Sheet {...sheet} accessibilityLabel={accessibilityLabel} draggable={false}>
      {close => (
        <>
          {sheet.disableClose || isCustomHeader ? (
            RenderCustomHeader && <Drawn draw={RenderCustomHeader} />
          ) : (
            <View style={styles.header}>
              <Touchable onPress={close} accessibilityLabel="Close" reach={30}>
                <IconComponent type={IconType.AntDesign} name="close" color={Colors.black} size={iconSize} />
              </Touchable>
              {!isEmpty(headerTitle) && (
                <DefaultText accessibilityRole="header" style={[styles.title, headerStyle]}>
                  {headerTitle}
                </DefaultText>
              )}
              <View />
            </View>
          )}
          <SheetBody
            noSpace={noSpace}
            scrollEnabled={scrollEnabled}
            RenderFooter={RenderFooter}
            fills={sheet.setHeight}
          >
            {children}
          </SheetBody>
        </>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 24,
    paddingHorizontal: SPACING.NORMAL,
  },
  title: {
    flexShrink: 1,
    marginRight: 12,
    fontFamily: FONT_TYPE.MEDIUM,
    fontSize: FONT_SIZE.X_LARGE,
    color: Colors.textPrimary,
  },
});
