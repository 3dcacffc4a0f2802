/*
 * Lists the children with those in use first and the archived ones, when shown, after them.
 * Selecting writes the child to the store, which also decides the row that is marked as selected.
 * The list keeps no copy of `childrenData`: after an archive call succeeds it reports the change
 * through `onArchiveChild`, and the row moves once the owner passes new data.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import type { Navigation } from '@/common/routes';
import type { Child } from '@/common/types';
import { Touchable } from '@/components/button/Touchable';
import { openAddChild, openChildProfile } from '@/components/child/childRoutes';
import { ChildRow } from '@/components/child/ChildRow';
import { DefaultText } from '@/components/text/DefaultText';
import archiveChildMutation, {
  type APIsDashboardArchiveChildMutation,
} from '@/library/operations/__generated__/APIsDashboardArchiveChildMutation.graphql';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { analyticsClient } from '@/services/analyticsClient';
import { mutate } from '@/services/GraphqlClient';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

type Props = {
  childrenData?: readonly Child[];
  /** The list has done its work: the sheet that holds it should close. */
  onClose?: () => void;
  /** The service has archived the child or brought it back: `childrenData` is to say so too. */
  onArchiveChild?: (childId: string, isArchived: boolean) => void;
};

/** Where the parent chooses the child that the whole app follows, and finds the children's profiles. */
export function ChildrenList({ childrenData = [], onClose, onArchiveChild }: Props) {
  const navigation = useNavigation<Navigation>();
  const selectedId = useStoreState(state => state.child.id);
  const { setChild, resetAgeGroup } = useStoreActions(actions => actions);
  const [isArchiveShown, setArchiveShown] = useState(false);

  const archive = childrenData.filter(child => child.isArchived);
  // Both filters keep the order of `childrenData` within their group. `archive` is kept apart
  // because the button below the rows depends on it even while the archived children are hidden.
  const rows = [...childrenData.filter(child => !child.isArchived), ...(isArchiveShown ? archive : [])];

  const addChild = () => {
    analyticsClient.track('Add a new child', { type: 'Click' });
    // The sheet is asked to close before the navigation starts, here and in `editProfile`.
    onClose?.();
    openAddChild(navigation);
  };

  // The row passes no tap on for an archived child, so this gets only children in use.
  const select = (child: Child) => {
    setChild(child);
    resetAgeGroup();
    onClose?.();
  };

  const editProfile = (child: Child) => {
    onClose?.();
    openChildProfile(navigation, child);
  };

  // `isArchived` is the state at the time of the press, and its opposite is both sent to the
  // service and reported to the owner.
  const toggleArchived = async ({ id, isArchived }: Child) => {
    // The selected child is refused before anything is sent, as the app would otherwise go on
    // following an archived child. Another one has to be selected first.
    if (id === selectedId) {
      return showAlert('You can not Archive the current/selected child', '', [{ text: 'Ok' }]);
    }
    await mutate<APIsDashboardArchiveChildMutation>({
      mutation: archiveChildMutation,
      input: { childId: id, archive: !isArchived },
      onSuccess: () => {
        // Folds the archive away again, so a child that was just archived disappears from the rows
        // and one brought back stands among those in use, once the owner has updated the data.
        setArchiveShown(false);
        onArchiveChild?.(id, !isArchived);
      },
      // On failure the message is shown and neither the rows nor the owner's data change, so the
      // parent can try again from the same menu.
      onFailure: message => showAlert(message),
    });
  };

  return (
    <View style={styles.list}>
      <Touchable onPress={addChild} accessibilityLabel="Add a new child" style={styles.add}>
        <Picture source={ImageIconFiles.CIRCLE_PLUS} style={styles.plus} />
        <DefaultText color={Colors.themeGreen}>Add a new child</DefaultText>
      </Touchable>
      {rows.map(child => (
        <ChildRow
          key={child.id}
          child={child}
          isSelected={child.id === selectedId}
          onSelect={() => select(child)}
          onEdit={() => editProfile(child)}
          onToggleArchived={() => toggleArchived(child)}
        />
      ))}
      {archive.length > 0 && (
        <Touchable onPress={() => setArchiveShown(!isArchiveShown)} style={styles.archive}>
          <DefaultText color={Colors.themeGreen}>{isArchiveShown ? 'Hide Archive' : 'View Archived'}</DefaultText>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 24 },
  add: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 16 },
  plus: { width: 44, height: 44 },
  archive: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
