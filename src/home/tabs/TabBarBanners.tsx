import { StyleSheet } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { BannerStrip, ForwardChevron } from '@/home/tabs/BannerStrip';
import type { Maintenance, NewFeature } from '@/home/tabs/useServiceNews';
import { showAlert } from '@/platform/alert';
import { useTouchPause } from '@/platform/useTouchPause';
import { analyticsClient } from '@/services/analyticsClient';
import { openLink } from '@/services/LinkHelper';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

// Both may come late, and then push the page away from under the parent's thumb.

/** Tells of work on the service; a tap shows the whole notice. */
export function MaintenanceBanner({ bannerData }: { bannerData: Maintenance }) {
  const { bannerTitle, alertTitle, alertDescription } = bannerData;
  useTouchPause();
  return (
    <BannerStrip color={Colors.themeRedLight} onPress={() => showAlert(alertTitle ?? '', alertDescription ?? '')}>
      <DefaultText lines={1} type={FONT_TYPE.BOLD} style={styles.title}>
        {bannerTitle}
      </DefaultText>
    </BannerStrip>
  );
}

type Props = { bannerData: NewFeature; showLearnMore?: boolean; bgColor?: string };

/** Announces something new for the selected child; a tap opens its page. */
export function SmartDetectionBanner({ bannerData, showLearnMore = false, bgColor = Colors.graphPillGreen }: Props) {
  useTouchPause();

  const onBannerPress = () => {
    analyticsClient.track('Smart Detection: Homescreen Banner', { type: 'Click' });
    void openLink(bannerData.url ?? '');
  };
  return (
    <BannerStrip color={bgColor} onPress={onBannerPress}>
      <DefaultText lines={1} style={styles.title}>
        {bannerData.bannerTitle}
      </DefaultText>
      {showLearnMore && (
        <DefaultText lines={1} type={FONT_TYPE.BOLD} style={styles.callToAction}>
          {bannerData.bannerCta}
        </DefaultText>
      )}
      <ForwardChevron />
    </BannerStrip>
  );
}

const styles = StyleSheet.create({
  title: { flex: 2 },
  callToAction: { flex: 1, textAlign: 'right' },
});
