import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { FadingLayer } from '@/components/layer/FadingLayer';
import { SheetScroll } from '@/components/sheet/SheetScroll';
import { CrossIcon } from '@/home/splash/CrossIcon';
import { useWindowInsets } from '@/platform/edges';
import { Colors } from '@/theme/Colors';

type Props = {
  showModal: boolean;
  /** Without it there is no way out for the moment. */
  setShowModal?: () => void;
  accessibilityLabel: string;
  /** The cross stands on a picture. */
  isOverPicture?: boolean;
  backgroundColor?: string;
  children: ReactNode;
};

/** A page over the whole screen, which only its own controls close. */
export function SplashFrame({
  showModal,
  setShowModal,
  accessibilityLabel,
  isOverPicture,
  backgroundColor = Colors.white,
  children,
}: Props) {
  const { bottom: paddingBottom } = useWindowInsets();
  return (
    <FadingLayer open={showModal} onBack={() => undefined} accessibilityLabel={accessibilityLabel}>
      <StatusBar barStyle="dark-content" />
      <View style={[styles.page, { backgroundColor, paddingBottom }]}>
        <SheetScroll>{children}</SheetScroll>
        {setShowModal && <CrossIcon isBackground={isOverPicture} setShowModal={setShowModal} />}
      </View>
    </FadingLayer>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
