/*
 * Covers the page with praise for a finished activity and asks how hard it was. A press on a
 * choice marks it, sends it through onTriedActivity and starts a short wait, after which the layer
 * closes itself. Closing by hand works at any time, with or without an answer. Confetti runs above
 * the page once and is then taken away.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { getActivityTabColor } from '@/common/activityColors';
import { Enums } from '@/common/Enums';
import { Animations } from '@/components/animation/Animations';
import { LottieAnimation } from '@/components/animation/LottieAnimation';
import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { Layer } from '@/components/layer/Layer';
import { DefaultText } from '@/components/text/DefaultText';
import { onTriedActivity } from '@/library/activities/activityUtils';
import { AreaPill } from '@/library/activities/page/AreaPill';
import { WeDidItChildSvg } from '@/library/activities/page/WeDidItChildSvg';
import type { DetailedActivity } from '@/library/activities/types';
import { useWindowInsets } from '@/platform/edges';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

const { DIFFICULTY, ActivitiesCategory } = Enums;

/** A choice can be seen for this long. */
const FAREWELL = 2000;

type Props = { actItem: DetailedActivity; onClose: () => void };

/** Praise for the two of them, and the question how hard it was. */
export function ActivityWeDidItModal({ actItem, onClose }: Props) {
  // The top keeps at least 50 points: an inset of 20 gives 50, an inset of 47 gives 59. The bottom
  // inset is added to 32, so the last choice can be scrolled clear of the screen's edge.
  const { top, bottom } = useWindowInsets();
  const child = useStoreState(state => state.child);
  // Undefined means not answered yet. The check below compares with undefined, so a choice whose
  // value is 0 would count as an answer.
  const [chosen, setChosen] = useState<number>();
  const [isCelebrating, setCelebrating] = useState(true);
  // A chosen disc is filled with labelColor and its icon drawn in onFill; the others have bgColor
  // with the icon in labelColor.
  const { labelColor, bgColor, onFill } = getActivityTabColor(actItem.category);

  // The parent passes a new function at each render. As an effect event, the latest one is called
  // when the timer ends, without being a dependency that would start the wait afresh.
  const close = useEffectEvent(onClose);
  const isAnswered = chosen !== undefined;
  // Depends on whether there is an answer, not on which: after a first choice at 0 s and another
  // at 1.5 s, the layer still closes at 2 s.
  useEffect(() => {
    if (!isAnswered) return undefined;
    const timer = setTimeout(() => close(), FAREWELL);
    // When the layer is closed by hand during the wait, this stops the timer, so onClose isn't
    // called a second time.
    return () => clearTimeout(timer);
  }, [isAnswered]);

  // The choice is marked before anything is sent and the sending isn't awaited, so a slow
  // connection doesn't hold up the look or the closing. Another press during the wait sends the
  // new value as well.
  const onActFeedBack = (value: number) => {
    setChosen(value);
    void onTriedActivity({
      childId: child.id ?? '',
      eventName: `Activities: ${DIFFICULTY.CHOICES[value]}`,
      item: actItem,
      actFeedBack: value,
    });
  };

  // Back and the close button both call onClose directly. The confetti comes after the ScrollView,
  // which puts it on top, and it leaves the tree when it has finished playing.
  return (
    <Layer onBack={onClose} accessibilityLabel="We did it" isPage>
      <ScrollView
        style={styles.page}
        contentContainerStyle={[styles.content, { paddingTop: Math.max(50, top + 12), paddingBottom: 32 + bottom }]}
      >
        <Touchable onPress={onClose} accessibilityLabel="Close" reach={10} style={styles.close}>
          <IconComponent type={IconType.AntDesign} name="close" size={24} color={Colors.textPrimary} />
        </Touchable>
        <AreaPill category={actItem.category} label={ActivitiesCategory.CHOICES[actItem.category ?? '']} />
        <DefaultText
          accessibilityRole="header"
          lines={3}
          type={FONT_TYPE.BOLD}
          size={FONT_SIZE.XX_LARGE}
          style={styles.title}
        >
          {actItem.title}
        </DefaultText>
        <WeDidItChildSvg
          catColorVal={labelColor}
          imgUrl={child.hasFile ? firstPhoto(child.multimediaUrls) : null}
          imgText={child.firstName?.[0]}
        />
        <DefaultText lines={3} size={FONT_SIZE.X_LARGE} style={styles.centered}>
          How was this Activity?
        </DefaultText>
        <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.centered}>
          Your rating helps us make better recommendations for you!
        </DefaultText>
        <View style={styles.choices}>
          {DIFFICULTY.CHOICE_LIST.map(({ label, value }, place) => {
            // The same icon serves each choice, turned by its place in the list: place 0 gives -45
            // degrees, place 1 gives 0, place 2 gives 45. The turn is centred on the second
            // choice, so a longer list needs another formula.
            const isChosen = chosen === value;
            return (
              <Touchable
                key={value}
                onPress={() => onActFeedBack(value)}
                accessibilityLabel={label}
                aria-pressed={isChosen}
                style={styles.choice}
              >
                <View
                  style={[
                    styles.disc,
                    {
                      backgroundColor: isChosen ? labelColor : bgColor,
                      transform: [{ rotate: `${45 * (place - 1)}deg` }],
                    },
                  ]}
                >
                  <ImageIconFiles.BAROMETER_STRAIGHT width={32} height={32} fill={isChosen ? onFill : labelColor} />
                </View>
                <DefaultText>{label}</DefaultText>
              </Touchable>
            );
          })}
        </View>
      </ScrollView>
      {isCelebrating && (
        <LottieAnimation source={Animations.CONFETTI_2} onFinishPlaying={() => setCelebrating(false)} />
      )}
    </Layer>
  );
}

/**
 * The type is asserted, not checked. No list, an empty list or a first entry without an address
 * gives undefined, and the drawing then shows the child's initial.
 */
const firstPhoto = (urls: unknown) => (urls as { url?: string }[] | null | undefined)?.[0]?.url;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { gap: 12, paddingHorizontal: 16 },
  close: { alignSelf: 'flex-start' },
  title: { textAlign: 'center', lineHeight: 30 },
  centered: { textAlign: 'center', lineHeight: 24 },
  choices: { flexDirection: 'row', justifyContent: 'center', paddingTop: 12 },
  choice: { alignItems: 'center', gap: 8, marginHorizontal: 16 },
  disc: { width: 55, height: 55, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
});
