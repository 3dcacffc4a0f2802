/*
 * Shows an existing child's profile as a general and a clinical tab below a shared header, photo
 * and tab switch. useChildProfile holds the form and tells which tab is shown; both tabs get the
 * same form and set, so answers outlast a switch.
 */
import { FormScreen } from '@/auth/FormScreen';
import { ChildHeader } from '@/child/ChildHeader';
import { ChildProfileTabs } from '@/child/ChildProfileTabs';
import { ClinicalTab } from '@/child/ClinicalTab';
import { GeneralTab } from '@/child/GeneralTab';
import { ProfilePhoto } from '@/child/ProfilePhoto';
import { useChildProfile } from '@/child/useChildProfile';
import type { Child } from '@/common/types';

type Props = {
  child: Child;
  /** The daycare's invitation that the profile was opened for. */
  parentInviteId?: string;
  onDone: () => void;
};

export function ChildProfile({ child, parentInviteId, onDone }: Props) {
  const { form, set, isGeneralShown, setGeneralShown, onCheckDobChanged } = useChildProfile({
    child,
    parentInviteId,
    onDone,
  });
  // These are two component types, so a switch unmounts one tab and mounts the other. State that a
  // tab keeps for itself is lost then; what must survive belongs in form.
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
