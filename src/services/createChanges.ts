import { createShared, type Followed } from '@/common/createShared';
import { createTurns } from '@/common/createTurns';
import { nextMoment, whenAsked } from '@/services/answerTimes';
import type { Failure, Outcome } from '@/services/outcome';
import { announceUnsent } from '@/services/unsent';

/** A record as it is for one child. */
export type Place = { childId: string; id: string };

type Saved<Value> = { value: Value; /** Answers that were asked for later know of it. */ savedAt: number };
type Change<Value> = Saved<Value> & {
  press: object;
  /** What stands when the service refuses. */ former?: Saved<Value>;
};
type Changes<Value> = Readonly<Record<string, Change<Value> | undefined>>;

const UNDER_WAY = Infinity;
const keyOf = ({ childId, id }: Place) => `${childId} ${id}`;

type Save<Value, Answer> = {
  value: Value;
  send: () => Promise<Outcome<Answer>>;
  /** What stands now by the service's answer, where that tells; otherwise `value`. */
  stored?: (answer: Answer) => Value | undefined;
  onSaved?: (stored: Value) => void;
  /** Told only while nothing newer has been pressed; the former value shows again by then. */
  onFailed?: (failure: Failure) => void;
};

/**
 * One memory for one thing that parents change in many places: an answer, a bookmark, a mark. Every list and page
 * shows a press at once and shows the former value again when the service refuses. A list that was read after the
 * save speaks for itself.
 */
export function createChanges<Value>() {
  const changes = createShared<Changes<Value>>({});
  const inTurn = createTurns();
  announceUnsent(() => Object.values(changes.get()).some(change => change?.savedAt === UNDER_WAY));

  const put = (key: string, change?: Change<Value>) => {
    nextMoment();
    changes.set({ ...changes.get(), [key]: change });
  };

  /** What the parent has chosen since the record was asked for; `all` as `useAll` has given them. */
  const valueOf = (place: Place, record: object, all = changes.get()): Value | undefined => {
    const change = all[keyOf(place)];
    return change && change.savedAt > whenAsked(record) ? change.value : undefined;
  };

  return {
    /** Pressed again meanwhile, only the last press is sent, once the one before has ended. */
    save<Answer>(place: Place, { value, send, stored, onSaved, onFailed }: Save<Value, Answer>): Promise<void> {
      const key = keyOf(place);
      const press = {};
      const before = changes.get()[key];
      put(key, { value, press, savedAt: UNDER_WAY, former: before?.savedAt === UNDER_WAY ? before.former : before });

      return inTurn(key, async () => {
        if (changes.get()[key]?.press !== press) return;
        const { data, failure } = await send();
        const now = changes.get()[key];
        // Logged out meanwhile: nothing may come back.
        if (!now) return;
        const isLast = now.press === press;
        if (!failure) {
          const saved = { value: stored?.(data) ?? value, savedAt: nextMoment() };
          put(key, isLast ? { ...saved, press } : { ...now, former: saved });
          onSaved?.(saved.value);
        } else if (isLast) {
          put(key, now.former && { ...now.former, press });
          onFailed?.(failure);
        }
      });
    },

    valueOf,

    useValue: (place: Place, record: object): Value | undefined => changes.useValue(all => valueOf(place, record, all)),

    /** For a list that sorts its records by them. */
    useAll: () => changes.useValue(all => all),
    /** For one that does so later. */
    all: changes as Followed<Changes<Value>>,
  };
}
