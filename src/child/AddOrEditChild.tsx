import { useNavigation, useRoute } from '@react-navigation/native';

import { AddChildProfile } from '@/child/add/AddChildProfile';
import { type ChildNavigation, openHome } from '@/child/childRoutes';
import { ChildProfile } from '@/child/profile/ChildProfile';
import type { Child } from '@/common/types';
import { useOnFocus } from '@/common/useOnFocus';
import { useStoreActions } from '@/store/hooks';

type Params = { params?: { childData?: Child | null; edit?: boolean | null; parentInviteId?: string } };

export function AddOrEditChild() {
  const navigation = useNavigation<ChildNavigation>();
  const { childData, edit, parentInviteId } = (useRoute().params as Params | undefined)?.params ?? {};
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  useOnFocus(() => setStatusBarStyle(true));

  if (!edit || !childData?.id) return <AddChildProfile navigation={navigation} />;
  return (
    <ChildProfile
      key={childData.id}
      child={childData}
      parentInviteId={parentInviteId}
      onDone={() => openHome(navigation)}
    />
  );
}
