/*
 * Lists the developmental results handed over as route parameters and leaves the choice of card to
 * DevelopmentCard. Nothing is loaded or sorted here, so the order is the caller's.
 */
import { ScrollView } from 'react-native';

import { DevelopmentCard } from '@/classic/screenings/DevelopmentCard';
import { tabStyles } from '@/classic/screenings/tabStyles';
import type { Screening } from '@/classic/screenings/useChildScreenings';
import type { ScreeningRoutes, ScreenProps } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { Disclaimer } from '@/components/text/Disclaimer';
import { nameScreen } from '@/platform/sessionRecording';

/** All developmental results of a child, newest first. */
export function PreviousResultsDevelopment({ route }: ScreenProps<ScreeningRoutes, 'PreviousResultsDevelopment'>) {
  const { screenings, isSwycAvl } = route.params;
  useOnFocus(() => nameScreen('All Dev Screenings'));

  // Just the first entry shows next steps and the next date, so the newest screening has to come
  // first. In a different order an older result would carry them.
  return (
    <ScrollView style={tabStyles.ground} contentContainerStyle={tabStyles.page}>
      {(screenings as readonly Screening[]).map((screening, index) => (
        <DevelopmentCard key={screening.id} assessment={screening} isSwycAvl={isSwycAvl} showsNext={index === 0} />
      ))}
      <Disclaimer />
    </ScrollView>
  );
}
