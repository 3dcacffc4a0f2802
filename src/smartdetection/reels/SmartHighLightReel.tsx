/*
 * Shows the reel that `useReelOfTheMonth` gives, with a greeting, the film and some passing
 * decoration, or nothing while there is none. Both flags start as true and only ever turn false:
 * the confetti's when its animation has ended, the ribbon's by a timer.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Animations } from '@/components/animation/Animations';
import { LottieAnimation } from '@/components/animation/LottieAnimation';
import { DefaultText } from '@/components/text/DefaultText';
import { useReelOfTheMonth } from '@/smartdetection/reels/useReelOfTheMonth';
import { smartTexts } from '@/smartdetection/smartTexts';
import { SmartVideo } from '@/smartdetection/SmartVideo';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const RIBBON_MS = 5000;

/** For the home: the film of the month that has just ended, for the first few starts. */
export function SmartHighLightReel() {
  const reel = useReelOfTheMonth();
  const [hasConfetti, setConfetti] = useState(true);
  const [hasRibbon, setRibbon] = useState(true);

  // The effect depends on this boolean and not on the reel, so a new object for the reel doesn't
  // restart the timer. The five seconds begin when there is a reel; counted from the mount, they
  // could be over before the film appears.
  const isShown = Boolean(reel);
  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => setRibbon(false), RIBBON_MS);
    return () => clearTimeout(timer);
  }, [isShown]);

  // This has to stay below the hooks, as React needs the same ones in each render.
  if (!reel) return null;
  return (
    <View style={styles.ground}>
      <View style={styles.box}>
        <DefaultText size={FONT_SIZE.LARGE} style={styles.greeting}>
          {smartTexts.reel.greeting(reel.age ?? 0)}
        </DefaultText>
        {reel.fileUrl && (
          <SmartVideo
            videoUrl={reel.fileUrl.file_url}
            videoThumbnail={reel.fileUrl.thumbnail_url}
            fileName={smartTexts.reel.title(reel.age)}
            showShare
            showSave
            showRibbonGif={hasRibbon}
          />
        )}
      </View>
      {hasConfetti && <LottieAnimation source={Animations.CONFETTI} onFinishPlaying={() => setConfetti(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { paddingHorizontal: 16, paddingTop: 10, backgroundColor: Colors.white },
  box: { borderWidth: 2, borderRadius: 10, borderColor: Colors.graphPillGreen, overflow: 'hidden' },
  greeting: { marginVertical: 16, textAlign: 'center', lineHeight: 24 },
});
