import { tabPages } from '@/platform/tabPages';

type Page = {
  route: { key: string };
  navigation: { getState: () => { index: number; routes: readonly { key: string }[] } };
};

/** For the pages beside the open one. That one stays as it is below another screen, too: nothing draws it anew later. */
export function restingPage({ route, navigation }: Page) {
  const { routes, index } = navigation.getState();
  return routes[index].key !== route.key && tabPages.resting;
}
