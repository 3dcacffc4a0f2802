/*
 * Covers the screen with one request for each daycare invitation, asking for more details of its
 * child. A press finds the child's full record in the store, closes the popup and opens the
 * AddChild form in edit mode, with the invitation's id passed along. Going back does nothing, so
 * the "Update Details" buttons are the way out that is offered here.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Navigation } from '@/common/routes';
import { fullName } from '@/common/utils/childNames';
import { Touchable } from '@/components/button/Touchable';
import { Layer } from '@/components/layer/Layer';
import { DefaultText } from '@/components/text/DefaultText';
import type { DaycareInvitation } from '@/home/tabs/useServiceNews';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The popup holds no state of its own: it is on screen for as long as its parent renders it, and
 * `closePopup` has to make the parent stop.
 */
type Props = { daycareInvitations: readonly DaycareInvitation[]; closePopup: () => void };

/** A daycare looks after a child of whom it knows too little; it can't be put off, only answered. */
export function AddChildDetailsPopup({ daycareInvitations, closePopup }: Props) {
  const navigation = useNavigation<Navigation>();
  const firstName = useStoreState(state => state.currentUser?.firstName);
  const allChild = useStoreState(state => state.allChild);

  // Closes the popup as a whole, with the other invitations in it, before the form opens. The form
  // needs the record from `allChild`, since the invitation has its own, separate `child`; if the
  // list has no child with that id, the popup closes and no form opens.
  const editChild = ({ id, child }: DaycareInvitation) => {
    const childData = allChild?.find(other => other.id === child?.id);
    closePopup();
    if (childData) navigation.navigate('AddChild', { params: { childData, edit: true, parentInviteId: id } });
  };

  return (
    <Layer onBack={() => undefined} accessibilityLabel="Child details">
      <View style={styles.backdrop}>
        <ScrollView style={styles.card} contentContainerStyle={styles.content}>
          <DefaultText size={FONT_SIZE.X_LARGE} accessibilityRole="header">{`Hi ${firstName ?? ''}`}</DefaultText>
          {daycareInvitations.map(invitation => (
            <View key={invitation.id}>
              <DefaultText type={FONT_TYPE.REGULAR} style={styles.request}>
                {`Please add other relevant child details for ${fullName(invitation.child)}`}
              </DefaultText>
              <Touchable style={styles.action} onPress={() => editChild(invitation)}>
                <DefaultText color={Colors.themeRed}>Update Details</DefaultText>
              </Touchable>
            </View>
          ))}
        </ScrollView>
      </View>
    </Layer>
  );
}

/**
 * A ScrollView grows to fill its parent unless told otherwise. `flexGrow: 0` keeps the card as
 * tall as its text, so it can be centred, and it scrolls once there are more invitations than fit.
 * `paddingVertical` wins over `padding`, which leaves 40 above and below and 24 at the sides.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    padding: 24,
    paddingVertical: 40,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  card: {
    flexGrow: 0,
    borderRadius: 16,
    backgroundColor: Colors.white,
    boxShadow: `0 4px 16px ${Colors.tabShadow}`,
  },
  content: { padding: 24, gap: 16 },
  request: { lineHeight: 20, paddingBottom: 6 },
  action: { minHeight: 44, justifyContent: 'center' },
});
