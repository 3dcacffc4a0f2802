/*
 * Puts the profile screen together: header, photo and tab bar on top, one tab below.
 * useChildProfile holds the answers, so they outlive a switch between tabs, and both the tabs and
 * the photo write through its `set`.
 */
import { ChildHeader } from '@/child/profile/ChildHeader';
import { ChildProfileTabs } from '@/child/profile/ChildProfileTabs';
import { ClinicalTab } from '@/child/profile/ClinicalTab';
import { GeneralTab } from '@/child/profile/GeneralTab';
import { ProfilePhoto } from '@/child/profile/ProfilePhoto';
import { useChildProfile } from '@/child/profile/useChildProfile';
import type { Child } from '@/common/types';
import { FormScreen } from '@/components/form/FormScreen';

type Props = {
  child: Child;
  /** The daycare's invitation that the profile was opened for. */
  parentInviteId?: string;
  /**
   * Called by the back arrow without saving, and by the hook once a save went through.
   */
  onDone: () => void;
};

export function ChildProfile({ child, parentInviteId, onDone }: Props) {
  const { form, set, isGeneralShown, setGeneralShown, onCheckDobChanged } = useChildProfile({
    child,
    parentInviteId,
    onDone,
  });
  // Both tabs take the same props, and only the shown one is mounted.
  const Tab = isGeneralShown ? GeneralTab : ClinicalTab;

  return (
    <FormScreen
      page={isGeneralShown ? 'general' : 'clinical'}
      top={
        <>
          <ChildHeader childName={child.firstName ?? ''} onPress={onDone} />
          <ProfilePhoto photo={form.photo} setPhoto={set('photo')} name={form.name} />
          <ChildProfileTabs isFocused={isGeneralShown} setIsFocused={setGeneralShown} />
        </>
      }
    >
      <Tab form={form} set={set} onPress={onCheckDobChanged} />
    </FormScreen>
  );
}
