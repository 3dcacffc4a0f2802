import { createShared } from '@/common/createShared';
import { ChildrenSheet } from '@/components/child/ChildrenSheet';
import { InviteSheets } from '@/home/header/InviteSheets';

const openSheet = createShared<'children' | 'invite' | null>(null);

export const openChildrenList = () => openSheet.set('children');
export const openInvite = () => openSheet.set('invite');

/**
 * What the top bar opens. The bar itself comes and goes, with the tab and with what the home has to show, and must not
 * take along what the parent is reading.
 */
export function HeaderSheets() {
  const open = openSheet.useValue(sheet => sheet);
  const close = () => openSheet.set(null);

  return (
    <>
      <ChildrenSheet open={open === 'children'} onClose={close} />
      <InviteSheets open={open === 'invite'} onClose={close} />
    </>
  );
}
