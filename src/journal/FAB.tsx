/*
 * Puts a floating button over a screen that leads either straight to a new entry or to a sheet of
 * quick actions. On the screen named 'Timeline' a press navigates at once; elsewhere it sets
 * `isOpen`. The options come from `quickActions`, by screen name and the child's age in months,
 * and the action of the chosen one is looked up in `does`. Choosing the clinic swaps the sheet's
 * content for a form, which the second flag tracks.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import {
  navigateToCaregiver,
  navigateToJournalEntry,
  navigateToMilestones,
  navigateToTimeline,
} from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { childAgeInMonths } from '@/common/utils/dates';
import { Touchable } from '@/components/button/Touchable';
import { useInviteByLink } from '@/components/invite/useInviteByLink';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { OptionsSheet } from '@/components/sheet/OptionsSheet';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { type QuickAction, quickActions } from '@/journal/quickActions';
import { whenNoneLeaves } from '@/platform/layerTurns';
import { Picture } from '@/platform/Picture';
import { useStoreState } from '@/store/hooks';

/**
 * The dynamic import keeps the reports' screens out of this module's static imports.
 */
const InviteClinic = lazyScreen(() => import('@/reports/screens').then(m => m.InviteClinic));

const { PARENT, DAYCARE, NANNY, FAMILY } = Enums.VillagerKind;

type Props = { navigation: Navigation; screenName: string; showCirclePlus?: boolean };

/** The round button over the lower right of a screen: a new entry at once, or a choice of what is done most. */
export function FAB({ navigation, screenName, showCirclePlus = false }: Props) {
  const child = useStoreState(state => state.child);
  const [isOpen, setOpen] = useState(false);
  const [isClinicShown, setClinicShown] = useState(false);
  const { press: invite } = useInviteByLink(child);

  // Both flags fall together. If `isClinicShown` stayed true, the next opening would begin with
  // the clinic form instead of the options.
  const close = () => {
    setOpen(false);
    setClinicShown(false);
  };

  // Typed as a Record over QuickAction, so a new action doesn't compile until it has an entry
  // here.
  const does: Record<QuickAction, () => void> = {
    entry: () => {
      close();
      // The sheet stands above all screens, the editor included.
      whenNoneLeaves(() => navigateToJournalEntry(navigation));
    },
    milestones: () => navigateToMilestones(navigation),
    timeline: () => navigateToTimeline(navigation),
    caregivers: () => navigateToCaregiver(navigation),
    visit: () => undefined,
    parent: () => invite(PARENT),
    daycare: () => invite(DAYCARE),
    nanny: () => invite(NANNY),
    // Changes what the sheet holds and leaves `isOpen` alone.
    clinic: () => setClinicShown(true),
    family: () => invite(FAMILY),
  };
  // A child without a date of birth counts as 0 months old, so `quickActions` gets a number either
  // way.
  const options = quickActions(screenName, child.dob ? childAgeInMonths(child.dob) : 0);
  const isTimeline = screenName === 'Timeline';

  // All of it is about a child, and on a slow connection the first one may not be there yet.
  if (!child.id) return null;
  return (
    <>
      <Touchable
        onPress={() => (isTimeline ? navigateToJournalEntry(navigation) : setOpen(true))}
        accessibilityLabel={isTimeline ? 'New entry' : 'Quick actions'}
        style={[styles.button, showCirclePlus && styles.higher]}
      >
        <Picture
          source={showCirclePlus ? ImageIconFiles.CIRCLE_PLUS : ImageIconFiles.FLOATING_ICON}
          style={showCirclePlus ? styles.plus : styles.menu}
        />
      </Touchable>
      <QMActionSheet open={isOpen} onClose={close} accessibilityLabel={isClinicShown ? 'Add Clinic' : 'Quick actions'}>
        {isClinicShown ? (
          <InviteClinic onClose={close} />
        ) : (
          <OptionsSheet
            options={options.map(({ action, ...option }) => ({ ...option, onPress: does[action] }))}
            onClose={close}
            screenName={screenName}
          />
        )}
      </QMActionSheet>
    </>
  );
}

/**
 * `higher` comes after `button` in the style array, so its bottom of 64 replaces 24 and lifts the
 * button by 40, while position and right edge stay.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', right: 25, bottom: 24 },
  higher: { bottom: 64 },
  plus: { width: 48, height: 48 },
  menu: { width: 45, height: 45 },
});
