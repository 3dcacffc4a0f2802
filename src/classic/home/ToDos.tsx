/*
 * Loads a child's to-dos, shows them as a carousel of cards and carries out the two choices a card
 * offers. The kind of a to-do picks its action from a table: screening kinds open a sheet that
 * introduces the questions, while others navigate at once. Starting from a sheet first creates the
 * screening, because the question screen is opened with its id. Putting a to-do off is sent to the
 * service first, and the card leaves the local list only if that succeeds.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { cardStyles } from '@/classic/home/cardStyles';
import { SWYCStart } from '@/classic/home/SWYCStart';
import { ClassicImages } from '@/classic/pictures';
import { MchatStart } from '@/classic/screenings/MchatStart';
import { Enums } from '@/common/Enums';
import { navigateToCaregiver, navigateToJournalEntry, navigateToMilestones } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import type { Child } from '@/common/types';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { CardCarousel } from '@/components/carousel/CardCarousel';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { createScreening } from '@/components/screening/screeningStartHelpers';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { SheetScroll } from '@/components/sheet/SheetScroll';
import { DefaultText } from '@/components/text/DefaultText';
import todoItemDismissMutation, {
  type APIsDashboardtodoItemDismissMutation,
} from '@/library/operations/__generated__/APIsDashboardtodoItemDismissMutation.graphql';
import todoItemsQuery, {
  type APIsDashboardTodoItemsQuery,
} from '@/library/operations/__generated__/APIsDashboardTodoItemsQuery.graphql';
import { showAlert } from '@/platform/alert';
import createScreeningMutation from '@/screening/operations/__generated__/APIsCreateScreeningMutation.graphql';
import { analyticsClient } from '@/services/analyticsClient';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import { useChildData } from '@/store/useChildData';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const FallBackComponent = lazyScreen(
  () => import('@/library/screens').then(m => m.FallBackComponent),
  () => <View style={styles.waiting} />,
);

const { TodoKind, AssessmentKind } = Enums;
const allDone = 'Great job completing all your To Do’s! Enjoy time with your family and capture those memories!';

/**
 * Both the list and its entries can be null in the response; this is the type of an entry once
 * `loadTodos` has dropped the nulls.
 */
type Todo = NonNullable<NonNullable<APIsDashboardTodoItemsQuery['response']['items']>[number]>;
/**
 * These are route names as well: the chosen one is passed to `navigate` as the screen and tracked
 * as the event's name.
 */
type Questions = 'SWYCQuestions' | 'MchatQuestion';
/** A screening, or where else the button leads */
type Action = { text: string; questions?: Questions; open?: (navigation: Navigation) => void };

const swyc: Action = { text: 'Start Screening', questions: 'SWYCQuestions' };
const mchat: Action = { text: 'Start Screening', questions: 'MchatQuestion' };

/**
 * Looked up by the kind of a to-do. A kind without an entry gives undefined, and its card then has
 * no main button.
 */
const actions: Readonly<Record<number, Action | undefined>> = {
  [TodoKind.SWYC_SCREENING]: swyc,
  [TodoKind.SWYC_RECOMMENDATION]: swyc,
  [TodoKind.MCHAT_SCREENING]: mchat,
  [TodoKind.MCHAT_RECOMMENDATION]: mchat,
  [TodoKind.NORMAL_MILESTONES]: { text: 'Track Milestones', open: navigateToMilestones },
  [TodoKind.AGE_ESSENTIAL_BEHAVIOURS]: { text: 'Add Now', open: navigateToMilestones },
  [TodoKind.JOURNAL]: { text: 'Add Now', open: navigateToJournalEntry },
  [TodoKind.ADD_CAREGIVERS]: { text: 'Add Caregiver', open: navigateToCaregiver },
  [TodoKind.WELL_CHILD_VISIT]: { text: 'Schedule' },
};

type Props = { navigation: Navigation; child: Child };

/** What the service reminds the parent of, one card each. */
export function ToDos({ navigation, child }: Props) {
  const { data, failure, reload, setData } = useChildData(loadTodos);
  // One state drives both sheets: each compares `questions` with its own route name, so they can't
  // be open together. The to-do is kept along with it because its id is needed when the screening
  // starts.
  const [chosen, setChosen] = useState<{ todo: Todo; questions: Questions }>();
  const close = () => setChosen(undefined);

  const onButtonPress = (todo: Todo) => {
    // A missing kind is looked up as 0, and a kind without an entry falls back to an empty object,
    // so the press then does nothing.
    const { questions, open } = actions[todo.kind ?? 0] ?? {};
    if (questions) setChosen({ todo, questions });
    else open?.(navigation);
  };

  const { press: onStartScreening } = usePress(
    async (routeName: Questions, todoId?: string) => {
      // The sheet closes before the request goes out. The to-do's id came in as an argument, so
      // clearing `chosen` doesn't lose it.
      close();
      // Despite its name, this tells the SWYC route from the M-CHAT one; both are started from a
      // to-do here.
      const isTodo = routeName === 'SWYCQuestions';
      const kind = isTodo ? AssessmentKind.SWYC : AssessmentKind.MCHAT;
      const id = await createScreening(kind, child, createScreeningMutation, todoId);
      // Without an id there is no screening to open, so nothing is tracked and the parent stays on
      // this page.
      if (!id) return;
      analyticsClient.track('Begin Screening', { type: 'Click', name: routeName });
      // With the id "a1", SWYC gets `assessmentId` and `newAssesId` "a1", `isModify` false and
      // `isTodo` true, while M-CHAT gets `assessmentId` alone, since spreading false adds nothing.
      navigation.navigate('ScreeningsNavigation', {
        screen: routeName,
        params: { assessmentId: id, ...(isTodo && { newAssesId: id, isModify: false, isTodo }) },
      });
    },
    { loader: 'progress' },
  );

  const { press: onRemindMeLater } = usePress(async (itemId: string) => {
    const input = { itemId, childId: child.id };
    const { failure: refusal } = await sendMutation<APIsDashboardtodoItemDismissMutation>(
      todoItemDismissMutation,
      input,
    );
    // A refusal leaves the card in place. On success the item is filtered out without another
    // fetch, and once the last one goes the list is empty, so the message for finished to-dos
    // takes the carousel's place.
    if (refusal) showAlert(refusal.message);
    else setData(todos => todos.filter(({ id }) => id !== itemId));
  });

  // Only missing data ends up here. An empty array is truthy and goes on to the check after this
  // one.
  if (!data) {
    return (
      <LoadWaiting what="the to-dos" failure={failure} onRetry={reload}>
        <View style={styles.waiting} />
      </LoadWaiting>
    );
  }
  if (data.length === 0) return <FallBackComponent imageURL={ClassicImages.SNAPSHOT} text={allDone} />;
  return (
    <>
      <CardCarousel
        entries={data}
        renderItem={({ item }) => (
          <TodoCard
            todo={item}
            onButtonPress={() => onButtonPress(item)}
            onRemindMeLater={() => onRemindMeLater(item.id)}
          />
        )}
      />
      <QMActionSheet
        open={chosen?.questions === 'SWYCQuestions'}
        accessibilityLabel="Developmental screening"
        onClose={close}
        scrollEnabled={false}
        RenderFooter={() => (
          <ButtonPrimary text="Start Screening" onPress={() => onStartScreening('SWYCQuestions', chosen?.todo.id)} />
        )}
      >
        <View style={styles.aboveButton}>
          <SheetScroll>
            <SWYCStart />
          </SheetScroll>
        </View>
      </QMActionSheet>
      <QMActionSheet open={chosen?.questions === 'MchatQuestion'} onClose={close} accessibilityLabel="Autism screening">
        <MchatStart child={child} onStart={() => onStartScreening('MchatQuestion', chosen?.todo.id)} />
      </QMActionSheet>
    </>
  );
}

async function loadTodos(childId: string) {
  const { items } = await fetchQuery<APIsDashboardTodoItemsQuery>(todoItemsQuery, { childId });
  // `flatMap` drops null entries, since an empty array adds nothing: [a, null, b] becomes [a, b].
  // A null list becomes an empty one, which the component shows as all done and not as still
  // loading.
  return items?.flatMap(item => item ?? []) ?? [];
}

type CardProps = { todo: Todo; onButtonPress: () => void; onRemindMeLater: () => void };

function TodoCard({ todo: { kind, body }, onButtonPress, onRemindMeLater }: CardProps) {
  // The same lookup as in `onButtonPress`, so the button's label and its effect come from one
  // entry.
  const action = actions[kind ?? 0];
  return (
    <View style={[cardStyles.card, styles.todo]}>
      <DefaultText size={FONT_SIZE.SMALL} color={Colors.themeGreen}>
        To Do
      </DefaultText>
      <DefaultText size={FONT_SIZE.LARGE} accessibilityRole="header">
        {TodoKind.CHOICES[kind ?? 0]}
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.body}>
        {body}
      </DefaultText>
      {action && (
        <ButtonPrimary
          text={action.text}
          // Nothing can be scheduled yet.
          disabled={!action.open && !action.questions}
          onPress={onButtonPress}
        />
      )}
      <DefaultText size={FONT_SIZE.LARGE} color={Colors.themeGreen} style={styles.later} onPress={onRemindMeLater}>
        Remind Me Later
      </DefaultText>
    </View>
  );
}

/**
 * Cards have a fixed height and `body` takes up what is left, so the buttons sit at the bottom
 * however short the text is. `aboveButton` may shrink, which leaves the scrolling to `SheetScroll`
 * while the sheet's own is turned off.
 */
const styles = StyleSheet.create({
  waiting: { height: 390 },
  aboveButton: { flexShrink: 1, paddingBottom: 120 },
  todo: { height: 300 },
  body: { flex: 1, lineHeight: 22 },
  later: { paddingVertical: 8, textAlign: 'center' },
});
