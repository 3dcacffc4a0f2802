/*
 * Shows one clinician from the route's item, with a photo that shrinks while the card of words
 * slides up over the first stretch of scrolling. One scroll event feeds both: the animated offset
 * moves the card, and a listener sets the photo's height in state. The two follow the same
 * straight line between the same limits, so the card stays at the photo's edge.
 */
import { useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';

import type { RootRoutes, ScreenProps } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { DefaultText } from '@/components/text/DefaultText';
import { ClinicalTeam } from '@/home/homeTexts';
import { WhiteBackArrow } from '@/home/pages/WhiteBackArrow';
import { movesNatively } from '@/platform/motion';
import { Picture } from '@/platform/Picture';
import { useStoreActions } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { fontPixel } from '@/theme/normalize';

/**
 * Photo height at rest, photo height once shrunk, and the scroll distance that takes it from one
 * to the other.
 */
const TALL = 400;
const LOW = 175;
const SCROLLED = 100;

/** One member of the clinical team; the photo gives way to the words as the page is scrolled. */
export function ClinicalTeamDetail({ navigation, route }: ScreenProps<RootRoutes, 'ClinicalDetail'>) {
  const { name, designation, displayPicture, bio } = route.params.item;
  // The initializer runs once, so the same Animated.Value lasts through the re-renders that
  // scrolling causes.
  const [offset] = useState(() => new Animated.Value(0));
  const [photoHeight, setPhotoHeight] = useState(TALL);
  // Stays 0 until the first layout reports the real height, which then goes into the content's
  // minHeight.
  const [pageHeight, setPageHeight] = useState(0);
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  useOnFocus(() => setStatusBarStyle(true));

  // The words follow the photo's edge without being laid out anew, or a slow finger would see the page tremble.
  const translateY = offset.interpolate({
    inputRange: [0, SCROLLED],
    outputRange: [0, LOW - TALL],
    extrapolate: 'clamp',
  });
  // Height is a layout property, which the native driver can't animate, so it is set from
  // JavaScript.
  const shrinkPhoto = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Clamped like the interpolation, so pulling past the top doesn't stretch the photo. At y = 50
    // the part is 0.5: the photo is 400 - 0.5 * 225 = 287.5 high and the card has moved up by
    // 112.5, the same amount.
    const part = Math.min(Math.max(nativeEvent.contentOffset.y / SCROLLED, 0), 1);
    setPhotoHeight(TALL - part * (TALL - LOW));
  };

  // The minHeight leaves at least SCROLLED to scroll even when the bio is short; without it the
  // photo could stop halfway. The back arrow stands outside the scroll view, so it stays in place.
  return (
    <View style={styles.page}>
      <Animated.ScrollView
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver: movesNatively,
          listener: shrinkPhoto,
        })}
        contentContainerStyle={[styles.content, { minHeight: pageHeight + SCROLLED }]}
      >
        <View style={styles.top}>
          <Picture source={{ uri: displayPicture }} style={[styles.photo, { height: photoHeight }]} />
        </View>
        <Animated.View style={[styles.card, { transform: [{ translateY }] }]}>
          <DefaultText style={[styles.name, styles.centred]} accessibilityRole="header">
            {name}
          </DefaultText>
          <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.centred}>
            {designation}
          </DefaultText>
          <View style={styles.rule} />
          <DefaultText style={styles.bio}>{ClinicalTeam.bio}</DefaultText>
          <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
            {bio}
          </DefaultText>
        </Animated.View>
      </Animated.ScrollView>
      <WhiteBackArrow onPress={() => navigation.goBack()} />
    </View>
  );
}

/**
 * top keeps its full height while the photo inside it shrinks, so the card's place in the layout
 * doesn't change. The card's negative marginBottom of 225 takes from the content's length what the
 * transform moves the card up, and marginTop lets it overlap the photo by 40.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  /** As long as the page is once the photo is small: what stands out below is never in sight. */
  content: { overflow: 'hidden' },
  top: { height: TALL },
  photo: { width: '100%', backgroundColor: Colors.themeGreenLight },
  card: {
    gap: 12,
    marginTop: -40,
    marginBottom: LOW - TALL,
    padding: 24,
    paddingBottom: 60,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
  name: { fontFamily: FONT_TYPE.BOLD, fontSize: fontPixel(28) },
  centred: { textAlign: 'center' },
  rule: { height: 1, backgroundColor: Colors.borderColor },
  bio: { fontFamily: FONT_TYPE.BOLD, fontSize: fontPixel(20) },
  text: { lineHeight: 22 },
});
