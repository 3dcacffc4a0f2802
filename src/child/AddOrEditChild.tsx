/*
 * Chooses between the form for a new child and the profile of an existing one by the route's
 * params. Missing params count as no edit, and edit without a child id also ends at the form for a
 * new child.
 */
import { AddChildProfile } from '@/child/add/AddChildProfile';
import { ChildProfile } from '@/child/profile/ChildProfile';
import { navigateToHome } from '@/common/NavigationShortcuts';
import type { ChildRoutes, ScreenProps } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { useStoreActions } from '@/store/hooks';

export function AddOrEditChild({ navigation, route }: ScreenProps<ChildRoutes, 'AddChild'>) {
  const { childData, edit, parentInviteId } = route.params?.params ?? {};
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  useOnFocus(() => setStatusBarStyle(true));

  if (!edit || !childData?.id) return <AddChildProfile navigation={navigation} />;
  // The key remounts the profile when another child's id arrives, so no local state passes from
  // one child to the next.
  return (
    <ChildProfile
      key={childData.id}
      child={childData}
      parentInviteId={parentInviteId}
      onDone={() => navigateToHome(navigation)}
    />
  );
}
