import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { RootRoutes, ScreenProps } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { DefaultText } from '@/components/DefaultText';
import { ClinicalTeam } from '@/home/homeTexts';
import { WhiteBackArrow } from '@/home/pages/WhiteBackArrow';
import { Picture } from '@/platform/Picture';
import { useStoreActions } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { fontPixel } from '@/theme/normalize';

const TALL = 400;
const LOW = 175;
const SCROLLED = 100;

/** One member of the clinical team; the photo gives way to the words as the page is scrolled. */
export function ClinicalTeamDetail({ navigation, route }: ScreenProps<RootRoutes, 'ClinicalDetail'>) {
  const { name, designation, displayPicture, bio } = route.params.item;
  const [offset] = useState(() => new Animated.Value(0));
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  useOnFocus(() => setStatusBarStyle(true));

  const height = offset.interpolate({
    inputRange: [0, SCROLLED],
    outputRange: [TALL, LOW],
    extrapolate: 'clamp',
  });

  return (
    <View style={styles.page}>
      <Animated.ScrollView
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver: false })}
      >
        <Animated.View style={{ height }}>
          <Picture source={{ uri: displayPicture }} style={styles.photo} />
        </Animated.View>
        <View style={styles.card}>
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
        </View>
      </Animated.ScrollView>
      <WhiteBackArrow onPress={() => navigation.goBack()} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  photo: { width: '100%', height: '100%', backgroundColor: Colors.themeGreenLight },
  card: {
    gap: 12,
    marginTop: -40,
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
