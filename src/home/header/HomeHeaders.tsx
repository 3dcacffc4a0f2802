/*
 * Supplies the three parts that `TopHeader` sets side by side: the child's picture with the invite
 * button, the child's name and age, and the bell with the settings. Some controls navigate, while
 * the name and the invite button only set the shared value in `HeaderSheets`, which draws the
 * sheets apart from the bar, so they stay open when the bar goes. `isDark` describes the ground
 * under the bar and switches the colours of names and circles to suit it.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import type { Navigation } from '@/common/routes';
import type { Child } from '@/common/types';
import { ageLine } from '@/common/utils/childAge';
import { childPicture } from '@/common/utils/childPicture';
import { Touchable } from '@/components/button/Touchable';
import { ChildAvatar } from '@/components/child/ChildAvatar';
import { openChildProfile } from '@/components/child/childRoutes';
import { NameWithArrow } from '@/components/child/NameWithArrow';
import { DefaultText } from '@/components/text/DefaultText';
import { CIRCLE_SIZE, circleColor, HeaderCircle } from '@/home/header/HeaderCircle';
import { openChildrenList, openInvite } from '@/home/header/HeaderSheets';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { SHARE_WHITE: ShareIcon, BELL: BellIcon, GEAR_SHAPE: GearIcon } = ImageIconFiles;

/**
 * `currentChild` has to be there: `TopHeader` leaves this part out as long as no child is
 * selected.
 */
type LeftProps = { currentChild: Child; isDark: boolean; navigation: Navigation };

/** The child's picture, which leads to the profile, and the way to invite people to the care circle. */
export function LeftHeader({ currentChild, isDark, navigation }: LeftProps) {
  // Tracks the click and then only marks the sheet as wanted. Nothing shows unless `HeaderSheets`
  // is mounted somewhere.
  const shareInvite = () => {
    analyticsClient.track('HomeScreen > Top nav : Share', { type: 'Click' });
    openInvite();
  };

  // The initials are the first letter in upper case, so "mia" gives "M", and an empty string when
  // the child has no first name. The avatar has the size of the circle and so fills it.
  return (
    <View style={styles.controls}>
      <HeaderCircle
        color={Colors.themeGreenLight}
        onPress={() => openChildProfile(navigation, currentChild)}
        accessibilityLabel={`Profile of ${currentChild.firstName}`}
      >
        <ChildAvatar
          picture={childPicture(currentChild)}
          initials={currentChild.firstName?.charAt(0).toUpperCase() ?? ''}
          size={CIRCLE_SIZE}
        />
      </HeaderCircle>
      <HeaderCircle color={circleColor(isDark)} onPress={shareInvite} accessibilityLabel="Invite to the care circle">
        <ShareIcon width={28} height={28} />
      </HeaderCircle>
    </View>
  );
}

/** Whose record the app shows; a tap leads to the other children. */
export function MiddleHeader({ isDark = false }: { isDark?: boolean }) {
  // Comes straight from the store, whereas `LeftHeader` is handed its child by the bar.
  const child = useStoreState(state => state.child);

  // A child without an id counts as none. The middle column of the bar keeps its width all the
  // same, so the sides don't move.
  if (!child.id) return null;

  // The age is trimmed for the spoken label only, so that no space gets between it and the full
  // stop. On the screen it appears as `ageLine` returns it.
  return (
    <Touchable
      onPress={openChildrenList}
      accessibilityLabel={`${child.firstName}, ${ageLine(child).trim()}. Choose a child`}
      style={styles.child}
    >
      <NameWithArrow
        type={FONT_TYPE.BOLD}
        size={FONT_SIZE.X_LARGE}
        color={isDark ? Colors.white : Colors.black}
        arrowColor={isDark ? Colors.white : Colors.themeGreen1}
      >
        {child.firstName}
      </NameWithArrow>
      <DefaultText
        lines={1}
        fits
        type={FONT_TYPE.REGULAR}
        size={FONT_SIZE.SMALL}
        color={isDark ? Colors.white : Colors.black}
      >
        {ageLine(child)}
      </DefaultText>
    </Touchable>
  );
}

/**
 * The bell and the gear. It takes the navigation from the hook rather than as a prop, so it must
 * be rendered within a navigator.
 */
export function RightHeader({ isDark }: { isDark: boolean }) {
  const navigation = useNavigation<Navigation>();
  // Only whether there are any matters: 1 and 20 give the same dot and the same spoken label.
  const hasUnread = useStoreState(state => state.notificationsCount > 0);

  // Opening the notifications is tracked; the settings button beside it navigates without that.
  const openNotifications = () => {
    analyticsClient.track('In-app Notifications bell-icon Click', { type: 'Click' });
    navigation.navigate('Notifications');
  };

  return (
    <View style={styles.controls}>
      <HeaderCircle
        color={circleColor(isDark)}
        onPress={openNotifications}
        accessibilityLabel={hasUnread ? 'Notifications, some unread' : 'Notifications'}
      >
        <BellIcon width={28} height={28} />
        {hasUnread && <View style={styles.unread} />}
      </HeaderCircle>
      <HeaderCircle
        color={circleColor(isDark)}
        onPress={() => navigation.navigate('SettingsNavigation')}
        accessibilityLabel="Settings"
      >
        <GearIcon width={19} height={19} />
      </HeaderCircle>
    </View>
  );
}

/**
 * The gap of 8 is also counted in `TopHeader`, where a side is two circles plus 8 wide, so the two
 * must change together. The unread dot is positioned absolutely and therefore doesn't push the
 * bell aside.
 */
const styles = StyleSheet.create({
  controls: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  child: { minHeight: 44, maxWidth: '100%', alignItems: 'center', justifyContent: 'center' },
  unread: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: Colors.darkred,
  },
});
