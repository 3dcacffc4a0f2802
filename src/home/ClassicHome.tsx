/*
 * Puts together the classic home: the dashboard screen, the overlay and the clinic's invitation,
 * with the hooks for a visit and a stored deep link run beside them.
 */
import { use } from 'react';

import type { DashboardRoutes, ScreenProps } from '@/common/routes';
import { ClassicScreens } from '@/components/navigation/classicScreens';
import { ClinicInvitationSheet } from '@/home/ClinicInvitationSheet';
import { HomeOverlay } from '@/home/notices/HomeOverlay';
import { useHomeVisit } from '@/home/useHomeVisit';
import { useStoredDeepLink } from '@/home/useStoredDeepLink';

/** The classic home, with what every home does for who comes in. */
export function ClassicHome(props: ScreenProps<DashboardRoutes, 'HomeTab'>) {
  // Comes from context and not from an import, so whoever provides `ClassicScreens` chooses the
  // dashboard.
  const { Dashboard } = use(ClassicScreens);
  useHomeVisit();
  useStoredDeepLink(props.navigation);

  return (
    <>
      <Dashboard {...props} />
      <HomeOverlay navigation={props.navigation} />
      <ClinicInvitationSheet />
    </>
  );
}
