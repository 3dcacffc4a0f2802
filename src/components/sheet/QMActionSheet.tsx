import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { Sheet, type SheetProps } from '@/components/sheet/Sheet';
import { SheetBody, type SheetBodyProps } from '@/components/sheet/SheetBody';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { IconType, SPACING } from '@/theme/StyleMetrics';

type Props = SheetProps &
  SheetBodyProps & {
    /** No close button; the sheet can still be closed by a drag, the overlay and the back button. */
    isDeleteAcc?: boolean;
  };

/** The bottom sheet of most screens, with a round close button at its upper right. */
export function QMActionSheet({ isDeleteAcc, children, noSpace, scrollEnabled, RenderFooter, ...sheet }: Props) {
  const hasOpenQuestion = useStoreState(state => state.keyboardVerticalOffset);

  return (
    <Sheet {...sheet} draggable>
      {close => (
        <>
          {!sheet.disableClose && !isDeleteAcc && (
            <Touchable onPress={close} accessibilityLabel="Close" reach={SPACING.NORMAL} style={styles.close}>
              <IconComponent type={IconType.MaterialIcons} name="close" color={Colors.white} />
            </Touchable>
          )}
          <SheetBody
            noSpace={noSpace}
            scrollEnabled={scrollEnabled}
            RenderFooter={RenderFooter}
            fills={sheet.setHeight}
            keyboardOffset={hasOpenQuestion ? 180 : 0}
          >
            {children}
          </SheetBody>
        </>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  close: {
    alignSelf: 'flex-end',
    marginRight: SPACING.NORMAL,
    padding: 5,
    borderRadius: 50,
    backgroundColor: Colors.textPrimary,
    zIndex: 1,
  },
});
