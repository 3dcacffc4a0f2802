import type { Navigation } from '@/common/routes';
import type { Child } from '@/common/types';

/** The child forms live in the child stack, which may lie below the screen that asks for them. */
function openForm(navigation: Navigation, childData: Child | null, edit: true | null) {
  const params = { params: { childData, edit } };
  navigation.navigate('Child', { screen: 'AddChild', params }, { pop: true });
}

export const openAddChild = (navigation: Navigation) => openForm(navigation, null, null);
export const openChildProfile = (navigation: Navigation, child: Child) => openForm(navigation, child, true);
