/*
 * Takes a new child's details over two pages that share one form from useAddChild, so going back
 * from the second page keeps what was entered. The page value decides what is drawn and where the
 * way back leads. The general page opens the next one once hasGeneral accepts the form, and the
 * second page submits.
 */
import { useAddChild } from '@/child/add/useAddChild';
import { AddChildPic } from '@/child/form/AddChildPic';
import { hasGeneral } from '@/child/form/childForm';
import { GeneralFields } from '@/child/form/GeneralFields';
import { PrematuritySec } from '@/child/form/PrematuritySec';
import { navigateToHome } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { isEmpty } from '@/common/utils/text';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { FormScreen } from '@/components/form/FormScreen';
import { useWayBack } from '@/components/navigation/useWayBack';
import { useStoreState } from '@/store/hooks';
import { FONT_PIXEL_SIZE } from '@/theme/StyleMetrics';

const TITLE_SIZE = FONT_PIXEL_SIZE.XX_LARGE;

/** Two short pages, so that a tired parent sees an end. */
export function AddChildProfile({ navigation }: { navigation: Navigation }) {
  // In the form's place: the way back from there must not lead to an empty form.
  const { form, set, page, setPage, onSubmitData } = useAddChild(() => navigation.popTo('AddAnotherChild'));
  // Read from the store with a selector, so the way back adapts if the list of children fills
  // while the form is open.
  const hasHome = useStoreState(state => !isEmpty(state.allChild));
  const toHome = hasHome ? () => navigateToHome(navigation) : undefined;
  // From the prematurity page back means the general page. From the general page it means home, or
  // undefined while there are no children, since home would have nobody to show.
  useWayBack(page === 'general' ? toHome : () => setPage('general'));

  if (page === 'general') {
    return (
      <FormScreen page={page} title="Add a Child | Name, Sex & Age" titleSize={TITLE_SIZE}>
        <GeneralFields form={form} set={set} />
        <AddChildPic childImg={form.photo} setChildImg={set('photo')} />
        <ButtonPrimary text="Next: Prematurity" onPress={() => setPage('prematurity')} disabled={!hasGeneral(form)} />
      </FormScreen>
    );
  }

  // isPremature holds the chosen option and not a boolean, so "no" enables Done just as "yes"
  // does; it stays disabled only until one is picked.
  return (
    <FormScreen page={page} title="Add a Child | Prematurity" titleSize={TITLE_SIZE}>
      <PrematuritySec form={form} set={set} />
      <ButtonPrimary text="Done" onPress={onSubmitData} disabled={!form.isPremature} />
    </FormScreen>
  );
}
