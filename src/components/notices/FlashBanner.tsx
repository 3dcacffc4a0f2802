/*
 * Draws a strip that opens a layer with a panel of details. Whether the layer is open is kept by
 * the parent: the strip asks for true, and going back, tapping the overlay or pressing the close
 * button asks for false. The texts pass unchanged through the banner to the panel, which sets them
 * in a fixed order around a link and a heading.
 */
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ImagesFile } from '@/assets/Images';
import { links } from '@/common/links';
import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { FadingLayer } from '@/components/layer/FadingLayer';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { openUrl } from '@/services/share';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

type Props = {
  /**
   * Also the spoken label of the strip and of the layer, and the heading of the panel.
   */
  bannerTitle: string;
  /**
   * All five are laid out whatever they hold: an empty one still leaves the blank lines around its
   * place.
   */
  containerText: Record<'text1' | 'text2' | 'text3' | 'text4' | 'text5', string>;
  showFlashMessage: boolean;
  setShowFlashMessage: (isShown: boolean) => void;
};

/** A strip that announces an event, and the panel that tells more about it. */
export function FlashBanner({ bannerTitle, containerText, showFlashMessage, setShowFlashMessage }: Props) {
  // Only reports the wish. Nothing closes until the parent passes `showFlashMessage` as false.
  const close = () => setShowFlashMessage(false);

  // The overlay answers true to the responder question because a plain View gets no release event
  // otherwise. It comes before the panel, so the panel lies on top and touches there do not land
  // on the overlay.
  return (
    <>
      <Touchable onPress={() => setShowFlashMessage(true)} accessibilityLabel={bannerTitle} style={styles.strip}>
        <DefaultText type={FONT_TYPE.BOLD} style={styles.title}>
          {bannerTitle}
        </DefaultText>
        <Picture source={ImagesFile.Milestone.CHEVRON_RIGHT} resizeMode="contain" style={styles.chevron} />
      </Touchable>
      <FadingLayer open={showFlashMessage} onBack={close} accessibilityLabel={bannerTitle}>
        <View style={styles.overlay} onStartShouldSetResponder={() => true} onResponderRelease={close} />
        <EventPanel bannerTitle={bannerTitle} containerText={containerText} onClose={close} />
      </FadingLayer>
    </>
  );
}

type PanelProps = Pick<Props, 'bannerTitle' | 'containerText'> & { onClose: () => void };

/**
 * "Details" follows `text2` without a space of its own, so any gap between them has to be part of
 * `text2`. `text4` is set as a heading between blank lines.
 */
function EventPanel({ bannerTitle, containerText, onClose }: PanelProps) {
  // The panel reaches under the status bar, so its padding adds 12 to the inset: 47 gives 59. The
  // dark status bar text holds only while the panel is mounted.
  const { top } = useSafeAreaInsets();
  const { text1, text2, text3, text4, text5 } = containerText;

  return (
    <View style={[styles.panel, { paddingTop: top + 12 }]}>
      <StatusBar barStyle="dark-content" />
      <Touchable onPress={onClose} accessibilityLabel="Close" reach={8} style={styles.close}>
        <IconComponent type={IconType.MaterialIcons} name="close" size={18} color={Colors.white} />
      </Touchable>
      <ScrollView style={styles.scroll}>
        <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE} accessibilityRole="header">
          {bannerTitle}
        </DefaultText>
        <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
          {`${text1}\n\n${text2}`}
          <DefaultText color={Colors.okBlue} onPress={() => void openUrl(links.giveaway)}>
            Details
          </DefaultText>
          {`\n\n${text3}\n\n`}
          <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE}>
            {text4}
          </DefaultText>
          {`\n\n${text5}`}
        </DefaultText>
      </ScrollView>
    </View>
  );
}

/**
 * The panel stops at 92 per cent of the height, which leaves some overlay free to tap. `flexGrow:
 * 0` keeps the scroll view as tall as its text until that limit is reached, and from there it
 * scrolls.
 */
const styles = StyleSheet.create({
  strip: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: Colors.flashMessageBg,
  },
  title: { flex: 1 },
  chevron: { width: 18, height: 18 },
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: Colors.semiTransparent },
  panel: { maxHeight: '92%', paddingHorizontal: 16, paddingBottom: 20, backgroundColor: Colors.flashMessageBg },
  close: {
    alignSelf: 'flex-end',
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: Colors.textPrimary,
  },
  scroll: { flexGrow: 0 },
  text: { marginTop: 12, lineHeight: 20 },
});
