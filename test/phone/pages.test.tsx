/*
 * Opens the pages of a signed-in family in one long test and looks on each for its text and for
 * strings outside a Text component. The app is drawn once, on a token that is stored beforehand.
 * Pages in the table are reached by name through the navigation object, the rest by pressing tabs
 * and buttons. The helper see does both checks, and back returns to the first page before the next
 * one is opened.
 */
import { expect, test } from '@jest/globals';
import { act, screen, userEvent } from '@testing-library/react-native';

import { AssessmentKind } from '../../backend/records/screenings';
import type { Navigation, RootRoutes } from '@/common/routes';
import { logIn } from '../logIn';
import { keychain, stored } from './native';
import { openApp, useBackend } from './runningApp';

const backend = useBackend();

/** The test opens nearly all of the app, which is translated on the way when it first runs. */
const FIRST_RUN_MS = 180_000;

/**
 * Builds a union with one tuple for each route, so the type checker accepts a route's name only
 * with the params of that same route.
 */
type Page = { [Name in keyof RootRoutes]: [Name, RootRoutes[Name], shows: string | RegExp] }[keyof RootRoutes];

/**
 * What toJSON may give: nothing, one element or several. Strings occur as children of elements.
 */
type Drawn = ReturnType<typeof screen.toJSON> | string;

/** A phone ends the app over these, a browser shows them. */
function bareTexts(drawn: Drawn | Drawn[], parent = ''): string[] {
  // A list hands on the parent it was given, so its strings are judged by the element around them.
  // 'Hi' directly in a View gives ['Hi'], in a Text it gives []; an empty drawing gives [] too.
  if (Array.isArray(drawn)) return drawn.flatMap(one => bareTexts(one, parent));
  if (typeof drawn === 'string') return parent === 'Text' ? [] : [drawn];
  return bareTexts(drawn?.children ?? [], drawn?.type);
}

const pages: Page[] = [
  ['HomeScreenInternalNavigation', { screen: 'TipsHome' }, 'Nutrition'],
  ['HomeScreenInternalNavigation', { screen: 'FavTips' }, 'Tips | Favorites'],
  ['HomeScreenInternalNavigation', { screen: 'Timeline' }, /^“More milk.”/],
  ['HomeScreenInternalNavigation', { screen: 'JournalEntry', params: { journalId: '' } }, 'Log Entry'],
  ['ArticleNavigation', { screen: 'ArticlesHome' }, /^Playing is learning/],
  ['ArticleNavigation', { screen: 'FavArticles' }, 'Living with a fussy eater'],
  ['CareGivers', undefined, '5 Caregivers'],
  ['CaregiversNavigation', { screen: 'Parent' }, 'Erik Lindqvist'],
  ['CaregiversNavigation', { screen: 'Physician' }, 'Riverside Pediatrics'],
  ['Notifications', undefined, 'Ingrid has joined'],
  ['ResourcesEntry', undefined, 'Early Intervention Centers'],
  ['SettingsNavigation', { screen: 'Settings' }, 'Delete Account'],
  ['SettingsNavigation', { screen: 'Profile' }, 'Change Password'],
  ['SettingsNavigation', { screen: 'ReportAProblem' }, 'SUBMIT MESSAGE'],
  ['ScreeningsNavigation', { screen: 'Screenings' }, 'Upcoming screening'],
];

test(
  'the pages of a family stand on a phone',
  async () => {
    const { state } = backend().backend;
    Object.assign(state.users[0], { hasSeenMchatVideo: true });
    // The token is stored as JSON, the form in which the app keeps its values. It has to be there
    // before openApp, so that the app starts signed in.
    keychain.set('authToken', JSON.stringify(await logIn(backend())));
    stored.set('authToken.isProtected', 'true');
    const user = userEvent.setup();
    await openApp();

    // Waits for the text first, so that the search for bare strings runs over the finished page
    // and not over one that is still loading.
    const see = async (text: string | RegExp) => {
      await screen.findAllByText(text);
      expect(bareTexts(screen.toJSON())).toEqual([]);
    };
    // Takes the last button of that name unless told otherwise.
    const press = async (name: string | RegExp, place = -1) =>
      user.press((await screen.findAllByRole('button', { name })).at(place)!);
    const openTab = async (name: string | RegExp) => user.press(await screen.findByRole('tab', { name }));

    await see('Our clinical team');
    // UNSAFE_getByType compares components by identity, so ChildNavigation has to be the very one
    // that the running app has drawn. Its props hold the navigation object that opens pages
    // without a press.
    const { ChildNavigation } = await import('@/app/ChildNavigation');
    const navigation: Navigation = screen.UNSAFE_getByType(ChildNavigation).props.navigation;
    // Leaves all pages on top of the first in one step, however many presses led there.
    const back = () => act(async () => navigation.popToTop());

    // Looked up by kind, because the route needs the id that this backend's state has given to the
    // assessment.
    const development = state.assessments.find(({ kind }) => kind === AssessmentKind.development)!;
    const questions = { screen: 'SWYCQuestions', params: { newAssesId: development.id } } as const;
    for (const [name, params, shows] of [...pages, ['ScreeningsNavigation', questions, /% Completed$/] as const]) {
      // The casts only satisfy the type checker, which can’t match a name from the union with its
      // params; the real name and params are passed on.
      await act(async () => navigation.navigate(name as 'Notifications', params as undefined));
      await see(shows);
      await back();
    }

    await openTab('Activities');
    // Which results there are depends on the data, so the button that leads on is found by a
    // pattern and not by a fixed number.
    await press('Filters');
    await see(/^Show \d+ results$/);
    await press(/^Show \d+ results$/);
    await press('Who is in the mirror?');
    await see('We did it');
    await back();

    await openTab('Milestones');
    await see('Automatic detection\nof milestones');

    await openTab(/^Smart Detection/);
    await see('You might also Notice...');
    await openTab('All Detections');
    await openTab('Past Reels');
    // The first of the reels, in place of the last.
    await press('Play video', 0);
    await see(/^Ella .* Highlight Reel$/);
    await back();

    await openTab('Screenings');
    await press('12 Months: Discuss with pediatrician');
    await press('Next steps');
    await see('Contact Your Child’s Primary Care Provider');
    await back();
    // Starts from the tab to which back has returned. No question has been answered, so the
    // progress has to begin at 0%.
    await press('Start Screening');
    await see('0% Completed');
  },
  FIRST_RUN_MS,
);
