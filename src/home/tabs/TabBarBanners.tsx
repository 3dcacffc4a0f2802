import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { DefaultText } from '@/components/DefaultText';
import { Touchable } from '@/components/Touchable';
import type { Maintenance, NewFeature } from '@/home/tabs/useServiceNews';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { analyticsClient } from '@/services/analyticsClient';
import { openLink } from '@/services/LinkHelper';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

/** Tells of work on the service; a tap shows the whole notice. */
export function MaintenanceBanner({ bannerData }: { bannerData: Maintenance }) {
  const { bannerTitle, alertTitle, alertDescription } = bannerData;
  return (
    <Strip color={Colors.themeRedLight} onPress={() => showAlert(alertTitle ?? '', alertDescription ?? '')}>
      <DefaultText lines={1} type={FONT_TYPE.BOLD} style={styles.title}>
        {bannerTitle}
      </DefaultText>
    </Strip>
  );
}

type Props = { bannerData: NewFeature; showLearnMore?: boolean; bgColor?: string };

/** Announces something new for the selected child; a tap opens its page. */
export function SmartDetectionBanner({ bannerData, showLearnMore = false, bgColor = Colors.graphPillGreen }: Props) {
  const onBannerPress = () => {
    analyticsClient.track('Smart Detection: Homescreen Banner', { type: 'Click' });
    void openLink(bannerData.url ?? '');
  };
  return (
    <Strip color={bgColor} onPress={onBannerPress}>
      <DefaultText lines={1} style={styles.title}>
        {bannerData.bannerTitle}
      </DefaultText>
      {showLearnMore && (
        <DefaultText lines={1} type={FONT_TYPE.BOLD} style={styles.callToAction}>
          {bannerData.bannerCta}
        </DefaultText>
      )}
      <Picture source={ImageIconFiles.BACK_BUTTON_ROUND} resizeMode="contain" style={styles.forward} />
    </Strip>
  );
}

function Strip({ color, onPress, children }: { color: string; onPress: () => void; children: ReactNode }) {
  return (
    <Touchable onPress={onPress} style={[styles.strip, { backgroundColor: color }]}>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  title: { flex: 2 },
  callToAction: { flex: 1, textAlign: 'right' },
  forward: { width: 20, height: 20, transform: [{ rotate: '180deg' }] },
});
