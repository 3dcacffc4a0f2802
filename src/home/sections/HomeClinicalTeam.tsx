/*
 * Shows the clinicians as a row of cards that scrolls sideways, with a link beside the title that
 * lets the user dismiss the section. A press on a card opens that clinician's detail screen. A
 * press on the link sends a mutation, and when it succeeds the store is changed: the clinician
 * list is emptied and the user's flag is turned off. The component keeps no list of its own, so it
 * relies on its parent to pass the changed data back down.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Navigation } from '@/common/routes';
import type { Clinician } from '@/common/types';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { ClinicalTeam, getStartedConst } from '@/home/homeTexts';
import dismissGetClinicianMutation, {
  type HomeMainAPIsDismissClinicianMutation,
} from '@/home/operations/__generated__/HomeMainAPIsDismissClinicianMutation.graphql';
import { DismissLink } from '@/home/sections/DismissLink';
import { HomeSectionsTitle } from '@/home/sections/HomeSectionsTitle';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { pauseTouches } from '@/platform/touchPause';
import { sendMutation2 } from '@/services/GraphqlClient';
import { useStore, useStoreActions } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { fontPixel } from '@/theme/normalize';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  /**
   * Ids have to be unique, since they serve as the keys of the cards. An empty list still draws
   * the title over an empty row; leaving the whole section out is up to the parent.
   */
  clinicalTeamData: readonly Clinician[];
  navigation: Navigation;
  /** The cards are only for looking at. */
  disabled?: boolean;
  /** Offers to leave the section out from now on. */
  dismiss?: boolean;
};

export function HomeClinicalTeam({ clinicalTeamData, navigation, disabled = false, dismiss = false }: Props) {
  // While a dismissal is under way, busy disables the link.
  const { press, busy } = usePress(useDismissClinician());

  return (
    <View>
      <View style={styles.titleRow}>
        <HomeSectionsTitle sectionTitle={ClinicalTeam.sectionTitle} style={styles.title} />
        {dismiss && (
          <DismissLink
            onPress={() => press(false)}
            disabled={busy}
            accessibilityLabel={`${getStartedConst.dismiss}: ${ClinicalTeam.sectionTitle}`}
          />
        )}
      </View>
      <ScrollView
        horizontal
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {clinicalTeamData.map(item => (
          <ClinicalTeamBio key={item.id} item={item} navigation={navigation} disabled={disabled} />
        ))}
      </ScrollView>
    </View>
  );
}

/** The service takes the user's new `is_show_clinical_team`. */
function useDismissClinician() {
  // The store itself is taken, not a selected value, so that the callback can read the state as it
  // is after the request.
  const store = useStore();
  const { setClinicalTeamData, setCurrentUser } = useStoreActions(actions => actions);

  return async (isDismiss: boolean) => {
    const { data, failure } = await sendMutation2<HomeMainAPIsDismissClinicianMutation>(dismissGetClinicianMutation, {
      isDismiss,
    });
    // A failure leaves the list and the flag untouched, so the section stays and can be dismissed
    // again.
    if (failure) return showAlert('Error', failure.message);
    // Read after the await: a user object captured before the request could be outdated, and
    // spreading it below would undo changes made meanwhile.
    const { currentUser } = store.getState();
    if (!data.dismissClinicalTeamCard?.success || !currentUser) return;
    // What stands below moves to where the thumb still is.
    pauseTouches();
    // Both writes are needed: the first empties the cards now, the second keeps the stored user in
    // step with what was sent, here false.
    setClinicalTeamData([]);
    setCurrentUser({ ...currentUser, is_show_clinical_team: isDismiss });
  };
}

type CardProps = { item: Clinician; navigation: Navigation; disabled?: boolean };

/**
 * The whole clinician travels as the route parameter, so the detail screen gets the same object
 * that the card shows.
 */
function ClinicalTeamBio({ item, navigation, disabled = false }: CardProps) {
  const { name, designation, displayPicture } = item;
  return (
    <Touchable
      disabled={disabled}
      onPress={() => navigation.navigate('ClinicalDetail', { item })}
      accessibilityLabel={`${name}, ${designation}`}
      style={styles.card}
    >
      <Picture source={{ uri: displayPicture }} style={styles.photo} />
      <DefaultText size={FONT_SIZE.LARGE}>{name}</DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol}>
        {designation}
      </DefaultText>
    </Touchable>
  );
}

/**
 * The side padding sits on the scrolled content, not on the ScrollView, so cards can slide right
 * up to the screen's edge.
 */
const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
  },
  title: { fontSize: fontPixel(22) },
  cards: { gap: 12, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 12 },
  card: { width: 155, gap: 4 },
  photo: { width: 150, height: 150, borderRadius: 10, backgroundColor: Colors.themeGreenLight },
});
