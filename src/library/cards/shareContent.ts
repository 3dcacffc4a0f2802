import { SHAREBODY } from '@/common/Constants';
import { isAndroid } from '@/platform/system';

export type Shared = {
  /** Of an activity */
  readonly activity?: string | null;
  /** Of a tip, under either name */
  readonly title?: string | null;
  readonly _title?: string | null;
};

/** What the share sheet gets of one activity or tip. */
export function shareContent(isActivity: boolean, item: Shared) {
  const [kind, kinds] = isActivity ? ['activity', 'activities'] : ['tip', 'tips'];
  const name = (isActivity ? item.activity : item.title || item._title) ?? '';
  const link = SHAREBODY.STORE_LINK;
  return {
    title: `Hey Checkout this ${isActivity ? 'Activity' : 'Tip'}`,
    message:
      `Try this ${kind} from Rarerodud Vadezo!\n ${name} \n\n` +
      // An iPhone adds the address by itself.
      `To see more ${kinds} for your child, download Rarerodud Vadezo app.\n ${isAndroid ? link : ''}`,
    url: link,
  };
}
