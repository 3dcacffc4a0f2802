/*
 * Stacks three wide buttons on the home: one to the journey, one to the selected child's profile
 * and one that opens the invitation sheets. The first two navigate away, while the third only
 * flips local state that InviteSheets follows. The selected child supplies the name and the
 * picture, so nothing is drawn without one.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DashboardTab, ImagesFile, QuickActionMenu } from '@/assets/Images';
import { ChildAvatar } from '@/child/ChildAvatar';
import { openChildProfile } from '@/child/childRoutes';
import type { Navigation } from '@/common/routes';
import { initialsOf } from '@/common/utils/childNames';
import { childPicture } from '@/common/utils/childPicture';
import { DefaultText } from '@/components/DefaultText';
import { Touchable } from '@/components/Touchable';
import { homeTexts } from '@/home/homeTexts';
import { InviteSheets } from '@/home/sections/InviteSheets';
import { Picture } from '@/platform/Picture';
import { useSelectedChild } from '@/store/useSelectedChild';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Two of these texts are functions of the child's first name, journey.text and profile.title; the
 * others used here are plain values.
 */
const { journey, profile, invite } = homeTexts;

export function HomeDoors({ navigation }: { navigation: Navigation }) {
  const child = useSelectedChild();
  // Lives here and not in the door, because the sheets are a sibling of the doors and report their
  // closing through onClose.
  const [isInviting, setInviting] = useState(false);

  // Names the screen inside Milestones as well, so the press lands on Journey and not on whichever
  // screen that navigator would show by itself.
  const openJourney = () => navigation.navigate('Milestones', { screen: 'Journey' });

  // Has to stay below the hooks, which must run in the same order on every render. It also hides
  // the invitation door, though that one uses nothing of the child.
  if (!child) return null;

  return (
    <View style={styles.doors}>
      <Door title={journey.title} text={journey.text(child.firstName)} onPress={openJourney}>
        <DashboardTab.TROPHY width={28} height={28} fill={Colors.themeGreen1} />
      </Door>
      <Door
        title={profile.title(child.firstName)}
        text={profile.text}
        onPress={() => openChildProfile(navigation, child)}
      >
        <ChildAvatar picture={childPicture(child)} initials={initialsOf(child)} size={56} />
      </Door>
      <Door title={invite.title} text={invite.text} onPress={() => setInviting(true)}>
        <QuickActionMenu.FAMILY width={40} height={40} />
      </Door>
      <InviteSheets open={isInviting} onClose={() => setInviting(false)} />
    </View>
  );
}

type DoorProps = { title: string; text: string; onPress: () => void; children: ReactNode };

/**
 * The title doubles as the label for screen readers; the text below it is not part of that label.
 */
function Door({ title, text, onPress, children }: DoorProps) {
  return (
    <Touchable onPress={onPress} accessibilityLabel={title} style={styles.door}>
      <View style={styles.picture}>{children}</View>
      <View style={styles.words}>
        <DefaultText lines={2} size={FONT_SIZE.LARGE}>
          {title}
        </DefaultText>
        <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol}>
          {text}
        </DefaultText>
      </View>
      <Picture
        source={ImagesFile.Milestone.CHEVRON_RIGHT}
        resizeMode="contain"
        tintColor={Colors.themeGreen1}
        style={styles.chevron}
      />
    </Touchable>
  );
}

/**
 * The picture is a circle of 56 with a radius of 28, which the avatar fills and the smaller icons
 * are centred in. With 12 of padding above and below, 56 + 24 gives the door's minimum height of
 * 80.
 */
const styles = StyleSheet.create({
  doors: { padding: 16, gap: 12 },
  door: {
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 12,
    borderRadius: 16,
    backgroundColor: Colors.timelinePostBg,
  },
  picture: {
    width: 56,
    height: 56,
    borderRadius: 28,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.themeSkyBlue,
  },
  words: { flex: 1, gap: 2 },
  chevron: { width: 18, height: 18 },
});
