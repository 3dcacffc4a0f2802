/*
 * Draws the splash card for a parenting tip in one of two looks, chosen by `item.screen`. The
 * subject line, the tip's sentence and the button are built once as elements, and both looks place
 * the same ones, so the looks differ only in heading, picture and wrapper. Pressing the button
 * records the click, opens the tips and closes the splash; SplashFrame gets the same closing
 * function.
 */
import { StyleSheet, View } from 'react-native';

import { HomeShortcutImages } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { navigateToTips } from '@/common/NavigationShortcuts';
import { DefaultText } from '@/components/text/DefaultText';
import { subjectOf, type Tip, type SplashProps } from '@/home/splash/splashContents';
import { SplashFrame } from '@/home/splash/SplashFrame';
import { SplashButton, SplashHeading, SplashPicture, TextBox } from '@/home/splash/SplashParts';
import { Picture } from '@/platform/Picture';
import { analyticsClient } from '@/services/analyticsClient';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const title = 'Did You Know?';

/** A tip in one sentence. */
export function SplashTip({ item, showModal, setShowModal, navigation }: SplashProps<Tip>) {
  const tip = item.data;

  // `setShowModal` takes no argument and can't open the splash again, in spite of its name. It
  // comes last, once the click is recorded and the navigation asked for.
  const explore = () => {
    analyticsClient.track('Splash Screen - Did You Know?: Explore More Insights click', { type: 'Click' });
    navigateToTips(navigation);
    setShowModal();
  };

  // `subjectOf` drops what isn't known, so the bar stands only between two parts: a category and
  // an age group read "A | B", one of them alone reads "A".
  const subject = (
    <DefaultText size={FONT_SIZE.SMALL} color={Colors.textCol} style={item.screen && styles.right}>
      {subjectOf(Enums.ParentTipsCategory, tip).join(' | ')}
    </DefaultText>
  );
  // The fragment has no layout of its own. The distance of 10 around the line comes from the `gap`
  // of the wrapper, `box` or `text`, so a new wrapper needs one too.
  const text = (
    <>
      {subject}
      <View style={styles.line} />
      <TextBox maxHeight={120}>{tip._title}</TextBox>
    </>
  );
  const button = (
    <View style={styles.button}>
      <SplashButton text="Explore More Insights" onPress={explore} allowBtnShadow={false} />
    </View>
  );

  return (
    <SplashFrame showModal={showModal} setShowModal={setShowModal} accessibilityLabel={title}>
      {item.screen ? (
        <>
          <View style={styles.head}>
            <SplashHeading picture={HomeShortcutImages.TIP}>{title}</SplashHeading>
          </View>
          <View style={styles.crop}>
            <SplashPicture uri={tip.imageUrl} style={styles.largeCircle} />
          </View>
          <View style={styles.box}>{text}</View>
        </>
      ) : (
        <>
          <View style={styles.head}>
            <View style={styles.smallCircle}>
              <Picture source={HomeShortcutImages.TIP} resizeMode="contain" style={styles.tip} />
            </View>
            <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.X_LARGE} accessibilityRole="header">
              {title}
            </DefaultText>
          </View>
          <SplashPicture uri={tip.imageUrl} style={styles.picture} />
          <View style={styles.text}>{text}</View>
        </>
      )}
      {button}
    </SplashFrame>
  );
}

/**
 * `largeCircle` starts at 40 and is 400 wide, so on a screen 390 wide it would reach to 440;
 * `crop` cuts off the rest with `overflow: 'hidden'`. The negative margin of `box` pulls it 28 up
 * over the picture, and it is drawn on top because it comes later in the tree.
 */
const styles = StyleSheet.create({
  right: { textAlign: 'right' },
  line: { height: 1, backgroundColor: Colors.borderColor },
  head: { alignItems: 'center', gap: 8, paddingTop: 84, paddingBottom: 16 },
  crop: { flex: 1, minHeight: 180, overflow: 'hidden' },
  largeCircle: { position: 'absolute', top: 0, left: 40, width: 400, height: 380, borderRadius: 200 },
  box: {
    width: '88%',
    alignSelf: 'center',
    gap: 10,
    marginTop: -28,
    padding: 18,
    borderRadius: 28,
    backgroundColor: Colors.white,
    boxShadow: `0 4px 16px ${Colors.tabShadow}`,
  },
  smallCircle: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    backgroundColor: Colors.cumulus,
  },
  tip: { width: 56, height: 56 },
  picture: { flex: 1, minHeight: 160 },
  text: { width: '88%', alignSelf: 'center', gap: 10, paddingTop: 18 },
  button: { width: '88%', alignSelf: 'center', paddingTop: 20, paddingBottom: 32 },
});
