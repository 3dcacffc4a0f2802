/*
 * Shows an offer as a strip with its title and, after a tap, as a layer over the page with the
 * full text and a booking button. The strip's component owns the open state, and the layer is
 * handed `onClose` to end it. Back, the backdrop, the close button and a successful booking all go
 * through that one callback. Booking runs in a fixed order: the mutation is sent, the layer
 * closes, then the link opens.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';

import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { Layer } from '@/components/layer/Layer';
import { DefaultText } from '@/components/text/DefaultText';
import type { ProfileBanner } from '@/home/dayTypes';
import cmsUserprofileBannerMutation, {
  type HomeMainAPIsCmsUserprofileBannerMutationMutation,
} from '@/home/operations/__generated__/HomeMainAPIsCmsUserprofileBannerMutationMutation.graphql';
import { BannerStrip, ForwardChevron } from '@/home/tabs/BannerStrip';
import { showAlert } from '@/platform/alert';
import { sendMutation } from '@/services/GraphqlClient';
import { openLink } from '@/services/LinkHelper';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

/** An offer of the operator to this parent; a tap tells more and leads to its page. */
export function CMSBanner({ bannerData }: { bannerData: ProfileBanner }) {
  // The layer is mounted only while this is true, so each opening starts with a fresh `usePress`.
  const [isOpen, setOpen] = useState(false);

  return (
    <>
      <BannerStrip color={Colors.themeSkyBlue} onPress={() => setOpen(true)}>
        <DefaultText lines={1} type={FONT_TYPE.BOLD} style={styles.title}>
          {bannerData.bannerTitle}
        </DefaultText>
        <ForwardChevron />
      </BannerStrip>
      {isOpen && <Offer {...bannerData} onClose={() => setOpen(false)} />}
    </>
  );
}

/**
 * The banner's fields arrive spread out as props, with the callback beside them.
 */
type OfferProps = ProfileBanner & { onClose: () => void };

function Offer({ alertTitle, alertDescription, url, onClose }: OfferProps) {
  // `busy` goes to the button's `disabled`, which bars a second booking while it is set.
  const { press: onBook, busy } = usePress(async () => {
    // The mutation takes no variables, so the request itself doesn't name the banner.
    const { failure } = await sendMutation<HomeMainAPIsCmsUserprofileBannerMutationMutation>(
      cmsUserprofileBannerMutation,
      {},
    );
    // After a failure the layer stays open and no link is followed, so the parent can press again.
    if (failure) return showAlert('Error', failure.message);
    // This unmounts the component that is still running the handler. The timer below isn't tied to
    // the component's life, so the link opens all the same.
    onClose();
    // Once the layer is gone: a phone shows no page over one that is leaving.
    setTimeout(() => void openLink(url ?? ''));
  });

  // The backdrop is pressable but kept out of the accessibility tree and the tab order, because as
  // one accessible element it would hide the card's heading and buttons from a screen reader.
  return (
    <Layer onBack={onClose} accessibilityLabel={alertTitle ?? ''}>
      <Pressable onPress={onClose} accessible={false} tabIndex={-1} style={styles.backdrop}>
        <ScrollView style={styles.card} contentContainerStyle={styles.content}>
          <Touchable onPress={onClose} accessibilityLabel="Close" reach={7} style={styles.close}>
            <IconComponent type={IconType.MaterialIcons} name="close" size={18} color={Colors.white} />
          </Touchable>
          <DefaultText
            type={FONT_TYPE.BOLD}
            size={FONT_SIZE.XX_LARGE}
            style={styles.heading}
            accessibilityRole="header"
          >
            {alertTitle}
          </DefaultText>
          <DefaultText type={FONT_TYPE.REGULAR} style={styles.words}>
            {alertDescription}
          </DefaultText>
          <ButtonPrimary text="Book a Time" onPress={onBook} disabled={busy} />
        </ScrollView>
      </Pressable>
    </Layer>
  );
}

/**
 * `flexGrow: 0` stops the scroll view from filling the backdrop: the card is as tall as its
 * content up to 90% of the height, and scrolls beyond that. With 800 points available it stops at
 * 720.
 */
const styles = StyleSheet.create({
  title: { flex: 1 },
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  card: { flexGrow: 0, width: '90%', maxHeight: '90%', borderRadius: 16, backgroundColor: Colors.white },
  content: { gap: 16, padding: 16, paddingBottom: 28 },
  close: {
    alignSelf: 'flex-end',
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.textPrimary,
  },
  heading: { textAlign: 'center' },
  words: { textAlign: 'center', lineHeight: 20 },
});
