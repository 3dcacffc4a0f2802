/*
 * Draws one notification as a card that can be pressed, slid aside or deleted. The slide is held
 * by the parent: a drag, the close button and keyboard focus all ask for a new one through
 * `onSlide`, and the card moves when it comes back as `slide`. Deleting has two ways in, the
 * uncovered button and a screen reader action on the card itself.
 */
import { StyleSheet, View } from 'react-native';

import { HiddenItemWithActions } from '@/caregivers/notifications/HiddenItemWithActions';
import type { NotificationRow } from '@/caregivers/notifications/notificationRows';
import { notificationTexts } from '@/caregivers/notifications/notificationTexts';
import { type Slide, SwipeRow } from '@/caregivers/notifications/SwipeRow';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

/**
 * `data` has been through `toRow`, so `createdAt` is printed as it stands.
 */
type Props = {
  data: NotificationRow;
  /**
   * 1 uncovers the close button on the left, -1 the delete button on the right, 0 covers both.
   */
  slide: Slide;
  onSlide: (slide: Slide) => void;
  onPress: () => void;
  /**
   * The accessibility action hands its event straight to this callback, so it must ignore
   * arguments and know its row by itself.
   */
  onDelete: () => void;
};

/** One notification; tinted until it is read. */
export function NotificationItem({ data, slide, onSlide, onPress, onDelete }: Props) {
  // Without a title the delete label reads "Delete " instead of "Delete null".
  const title = data.title ?? '';
  // Tells today's unread rows from earlier ones; once `isSeen` is set the card is white, whatever
  // its day.
  const unreadColor = data.isPrev ? Colors.themeGreenLight2 : Colors.themeGreenLight;
  return (
    <SwipeRow
      slide={slide}
      onSlide={onSlide}
      behind={
        <HiddenItemWithActions
          title={title}
          onClose={() => onSlide(0)}
          onDelete={onDelete}
          onReach={end => onSlide(end === 'left' ? 1 : -1)}
        />
      }
      onPress={onPress}
      // Under a screen reader's finger a row doesn't slide.
      accessibilityActions={[{ name: 'delete', label: notificationTexts.delete(title) }]}
      onAccessibilityAction={onDelete}
      style={[styles.card, { backgroundColor: data.isSeen ? Colors.white : unreadColor }]}
    >
      <View style={styles.heading}>
        <IconComponent type={IconType.FontAwesome5} name="exclamation-circle" size={20} color={Colors.themeRed} />
        <DefaultText isSensitive size={FONT_SIZE.LARGE} color={Colors.themeGreen} style={styles.title}>
          {title}
        </DefaultText>
      </View>
      <DefaultText isSensitive type={FONT_TYPE.REGULAR} size={FONT_SIZE.LARGE} style={styles.text}>
        {data.text}
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textSecondary}>
        {data.createdAt}
      </DefaultText>
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 20,
    borderRadius: 8,
    shadowColor: Colors.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.15,
    shadowRadius: 4,
    elevation: 2,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  text: { lineHeight: 22 },
});
