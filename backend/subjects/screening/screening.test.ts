/*
 * Checks the screenings mostly from the outside: `ask` runs the text of an operation against the
 * resolvers, and small helpers create, answer and read an assessment through it. Only the two
 * functions for the autism results are called directly. The tests share the variable `context`,
 * which is filled anew before each of them, so a test may change the state freely. The expected
 * values rest on the families that `startFamily` prepares, on the fixed time and on the content
 * lists; a change to one of these can show up here as other numbers.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { autismItems } from '../../content/screenings/autism';
import { startFamily } from '../../families';
import type { Child } from '../../records/children';
import { YesNo } from '../../records/screenings';
import { answer, readOperation } from '../../server/graphql';
import type { Context } from '../context';
import { autismResult, interviewResult } from './scores';

/**
 * Which window is open depends on a child's age at this moment, so another date would change who
 * is due, too young or too old.
 */
const now = new Date('2026-03-06T09:00:00Z');
let context: Context;

beforeEach(() => {
  const { state } = startFamily('screened', now);
  context = { state, user: state.users[0], token: null, address: 'http://localhost', now: () => now };
});

// oxlint-disable-next-line typescript/no-explicit-any -- answers have the shape that the text asks for
async function ask(text: string, variables: object = {}): Promise<any> {
  // `answer` reports a refusal in `errors` and doesn't throw, so tests look for a null field or
  // for `errors`, which is undefined when all went well.
  const { data, errors } = await answer(readOperation(text), { ...variables }, context);
  return { ...data, errors };
}

const named = (name: string): Child => context.state.children.find(({ firstName }) => firstName === name)!;

async function create(name: string, kind: number): Promise<string | undefined> {
  const text = 'mutation ($input: CreateAssessmentInput!) { createAssessment(input: $input) { assessment { id } } }';
  // A refused creation leaves `createAssessment` null, and the result is undefined.
  return (await ask(text, { input: { childId: named(name).id, kind } })).createAssessment?.assessment.id;
}

const respond = (input: object) =>
  ask(
    `mutation ($input: CreateResponseInput!) {
      createResponse(input: $input) { response { text question { id } } nextQuestionId nextAreaOrSection }
    }`,
    { input },
  );

const read = async (id: string) =>
  (
    await ask(
      `query ($id: ID!) { assessment(id: $id) {
        status riskScore riskLevel followupStatus followupRiskScore followupRiskLevel swycSection question { id position }
        followupAssessments2 { edges { node { id status } } }
      } }`,
      { id },
    )
  ).assessment;

describe('the results', () => {
  // the places of the items where yes, and not no, speaks for a risk
  const reversed = [1, 4, 11];
  // Answers all items so that the first `risks` of them speak for a risk. The comparison `i <
  // risks` is made first: with 2 risks, item 0 gets no, item 1 gets yes because it is reversed,
  // and item 2 gets yes, which is harmless there.
  const answers = (risks: number) =>
    autismItems.map(({ id: questionId }, i) => ({
      id: '',
      questionId,
      option: i < risks === reversed.includes(i) ? YesNo.yes : YesNo.no,
      optionIds: [],
      note: '',
    }));

  // The rows sit on both sides of each border: 2 and 3 for medium, 7 and 8 for high.
  it.each([
    [0, 2],
    [2, 2],
    [3, 3],
    [7, 3],
    [8, 4],
    [20, 4],
  ])('%i answers that speak for a risk give the level %i', (score, level) => {
    expect(autismResult({ answers: answers(score) })).toEqual({ score, level });
  });

  // Two items are enough for level 3 here, while two risky answers in the table above still give
  // level 2.
  it.each([
    [1, 2],
    [2, 3],
    [8, 4],
  ])('%i items left after the interview give the level %i', (score, level) => {
    expect(
      interviewResult({
        failedItems: answers(score)
          .map(({ questionId }) => questionId)
          .slice(0, score),
      }),
    ).toEqual({ score, level });
  });
});

it('shows every state of a screening in the families', async () => {
  const text = `query ($id: ID!) {
    showAssessmentButtons(childId: $id)
    child(id: $id) { firstAssessmentDate }
    getChildAssessment(childId: $id, kind: 1) { status riskLevel followupRiskLevel followupStatus assessmentAgeGroup }
    clinicalDashboardAssessmentReport(childId: $id)
  }`;
  // Packs the views of one child into short strings. `join` writes null and undefined as nothing,
  // so '2,3,1,' is status 2, risk level 3, follow-up status 1 and no follow-up level yet. The
  // report's second entry is the autism trend, with one string for each window.
  const stateOf = async (name: string) => {
    const { showAssessmentButtons, getChildAssessment, ...rest } = await ask(text, { id: named(name).id });
    return {
      isOpen: showAssessmentButtons.data.is_mchat_available,
      found: getChildAssessment.map(
        (one: { status: number; riskLevel: number; followupStatus: number; followupRiskLevel: number }) =>
          [one.status, one.riskLevel, one.followupStatus, one.followupRiskLevel].join(),
      ),
      brackets: rest.clinicalDashboardAssessmentReport[1].data.map(
        (one: { status: number; needs_review: boolean; current_start?: string }) =>
          [one.status, one.needs_review, one.current_start ? 'open' : ''].join(),
      ),
      first: rest.child.firstAssessmentDate.mchat === 'None' ? 'None' : 'to come',
    };
  };
  // A window with neither a result, a missed screening nor dates.
  const none = ',,';
  // Each child stands for one state, and the views have to agree on it. Linnea has the most: her
  // second screening gave level 3, the interview brought it down to 2, so that bracket needs no
  // review, and the window she missed has status 6 both in the list and in the report.
  expect({
    due: await stateOf('Ella'),
    begun: await stateOf('Juno'),
    waitsForInterview: await stateOf('Ida'),
    passed: await stateOf('Mats'),
    failed: await stateOf('Vera'),
    tooYoung: await stateOf('Noah'),
    tooOld: await stateOf('Linnea'),
  }).toEqual({
    due: { isOpen: true, found: [], brackets: [',,open', none, none], first: 'None' },
    begun: { isOpen: true, found: ['1,,,'], brackets: [none, ',,open', none], first: 'None' },
    waitsForInterview: { isOpen: false, found: ['2,3,1,'], brackets: [none, '2,true,open', none], first: 'None' },
    passed: { isOpen: false, found: ['2,2,,'], brackets: ['2,false,open', none, none], first: 'None' },
    failed: { isOpen: false, found: ['2,4,,'], brackets: [none, none, '2,true,open'], first: 'None' },
    tooYoung: { isOpen: false, found: [], brackets: [none, none, none], first: 'to come' },
    tooOld: {
      isOpen: false,
      found: ['2,2,,', '2,3,2,2', '6,,,'],
      brackets: ['2,false,', '2,false,', '6,,'],
      first: 'None',
    },
  });
});

it('goes on with the first item that is not answered, also after a step back', async () => {
  const id = (await create('Juno', 1))!;
  // Juno's family starts with the items 0 to 6 answered, so creating again returns the begun
  // assessment, standing at item 7.
  expect(await read(id)).toMatchObject({ status: 1, question: { position: 7 } });
  const { createResponse: back } = await respond({ assessmentId: id, questionId: autismItems[7].id, isBack: true });
  // A step back from item 7 brings item 6 with the answer given before, so the client can show it.
  expect(back.response).toEqual({ text: '1', question: { id: autismItems[6].id } });
  // Item 6 is answered anew, and the next one is 7 again: the other answers are still there.
  const { createResponse: again } = await respond({ assessmentId: id, questionId: autismItems[6].id, option: 2 });
  expect(again.nextQuestionId).toBe(autismItems[7].id);
  expect(await create('Juno', 1)).toBe(id);
});

it('refuses a screening at the wrong age, and every answer by somebody who may not see the screenings', async () => {
  expect(await create('Noah', 1)).toBeUndefined();
  const id = (await create('Ella', 1))!;
  // Permission is taken away after the assessment exists, so what follows tests the check on each
  // call and not just the one at creation.
  context.state.ties.find(({ childId }) => childId === named('Ella').id)!.isScreeningAllowed = false;
  const { createResponse, errors } = await respond({ assessmentId: id, questionId: autismItems[0].id, option: 1 });
  expect([createResponse, errors.length]).toEqual([null, 1]);
  expect(await read(id)).toBeNull();
  // The list comes back empty where the single assessment was null.
  const seen = await ask('query ($id: ID!) { getChildAssessment(childId: $id, kind: 3) { id } }', {
    id: named('Ella').id,
  });
  expect(seen.getChildAssessment).toEqual([]);
});

describe('the interview', () => {
  // Makes the ids for the items 0 and 1, as in 'FollowupQuestionType-0-1-2' for item 0, level 1,
  // place 2. For `.level` the place makes no difference.
  const [first, second] = [0, 1].map(item => (level: number, place: number) => ({
    level: `FollowupLevelType-${item}-${level}`,
    question: `FollowupQuestionType-${item}-${level}-${place}`,
  }));

  // Ida's screening is completed with a medium result, and her interview has begun already, so
  // this returns the prepared one.
  async function begin() {
    const assessment = context.state.assessments.find(({ childId }) => childId === named('Ida').id)!;
    const text = `mutation ($input: CreateFollowupAssessment2Input!) {
      createFollowupAssessment2(input: $input) { followupAssessment2 { id } } }`;
    const { createFollowupAssessment2 } = await ask(text, { input: { assessmentId: assessment.id } });
    return { assessmentId: assessment.id, id: createFollowupAssessment2.followupAssessment2.id as string };
  }

  async function send(id: string, level: string, answers: [question: string, isYes: boolean, chosen?: string][]) {
    const followupResponses2 = answers.map(([followupQuestionId, isYes, customResponse = '']) => ({
      followupQuestionId,
      isYes,
      customResponse,
    }));
    const text = `mutation ($input: CreateFollowupResponse2Input!) {
      createFollowupResponse2(input: $input) { nextFollowupLevel { id } } }`;
    const input = { followupAssessment2Id: id, followupLevelId: level, followupResponses2 };
    const { createFollowupResponse2, errors } = await ask(text, { input });
    // Three outcomes are told apart: 'refused' for an error, the id of the level to answer now, or
    // null when the interview is over.
    return errors ? 'refused' : (createFollowupResponse2.nextFollowupLevel?.id ?? null);
  }

  const tick = (item: typeof first, level: number, ticks: boolean[]) =>
    ticks.map((isYes, place): [string, boolean] => [item(level, place).question, isYes]);

  it('leads on by the answers, and takes the one that is sent twice once', async () => {
    const { id } = await begin();
    // Two yes lead to level 2, where one of them has to be chosen.
    const twoSigns = tick(first, 1, [true, false, true]);
    expect(await send(id, first(1, 0).level, twoSigns)).toBe(first(2, 0).level);
    // The same answers once more bring the same level and no error, although the interview has
    // moved on from level 1.
    expect(await send(id, first(1, 0).level, twoSigns)).toBe(first(2, 0).level);
    // only what was answered yes can be chosen
    const choose = (place: number) =>
      send(id, first(2, 0).level, [[first(2, 0).question, true, first(1, place).question]]);
    // Place 1 was answered no, so it can't be chosen, while place 2 was a yes. The refusal leaves
    // the interview at level 2, or the next call would fail.
    expect(await choose(1)).toBe('refused');
    expect(await choose(2)).toBe(first(3, 0).level);
    expect(await send(id, first(3, 0).level, tick(first, 3, [true]))).toBe(second(1, 0).level);
    expect(await send(id, second(1, 0).level, tick(second, 1, [false, true, true]))).toBe(second(2, 0).level);
    // This level wants at least one yes. The next line sends the same questions with one yes,
    // which settles the item and leads on to item 2.
    expect(await send(id, second(2, 0).level, tick(second, 2, [false, false, false]))).toBe('refused');
    expect(await send(id, second(2, 0).level, tick(second, 2, [false, true, false]))).toBe('FollowupLevelType-2-1');
  });

  it('counts the items that it could not clear', async () => {
    const { id, assessmentId } = await begin();
    for (const item of [0, 1, 2, 3, 4]) {
      // Items 0 and 1 get no yes at all, the items 2 to 4 one yes at place 0.
      const signs = [0, 1, 2].map((place): [string, boolean] => [
        `FollowupQuestionType-${item}-1-${place}`,
        item > 1 && place === 0,
      ]);
      await send(id, `FollowupLevelType-${item}-1`, signs);
      // The result isn't looked at: where the interview doesn't stand at level 3 of this item, the
      // answer is refused and the loop goes on.
      await send(id, `FollowupLevelType-${item}-3`, [[`FollowupQuestionType-${item}-3-0`, true]]);
    }
    // Three of the five risky items are cleared. The two left are still level 3, because medium
    // starts at 2 after the interview, and the first score stays 5.
    expect(await read(assessmentId)).toMatchObject({
      riskScore: 5,
      riskLevel: 3,
      followupStatus: 2,
      followupRiskScore: 2,
      followupRiskLevel: 3,
    });
  });
});

it('takes the developmental form section by section, whole or not at all', async () => {
  const id = (await create('Mats', 3))!;
  const { allSection } = await ask('query ($id: ID!) { allSection(assessmentId: $id) }', { id });
  expect(allSection).toEqual([1, 3, 4, 5, 6]);
  const kinds = new Set<string>();
  for (const [i, section] of allSection.entries()) {
    const text = `query ($id: ID!, $section: Int) {
      questions(assessmentId: $id, swycSection: $section) {
        id isMultipleAnswer options { edges { node { id value } } } } }`;
    const { questions } = await ask(text, { id, section });
    const inputs = questions.map(
      (question: { id: string; isMultipleAnswer: boolean; options: { edges: { node: { id: string } }[] } }) => {
        // Sorts questions by how they are answered, to prove at the end that this form has each of
        // the three sorts.
        kinds.add(question.isMultipleAnswer ? 'several' : question.options.edges.length > 6 ? 'many' : 'few');
        return { questionId: question.id, option: 0, optionIds: [question.options.edges[0].node.id] };
      },
    );
    const input = { assessmentId: id, swycSection: section };
    // One answer too few is refused, and the assessment stays at the same section, so a section
    // counts only when it is complete.
    expect((await respond({ ...input, inputs: inputs.slice(1) })).errors).toHaveLength(1);
    expect((await read(id)).swycSection).toBe(section);
    const { createResponse } = await respond({ ...input, inputs });
    // The last section has no next one, which gives null; the status is then 2.
    expect(createResponse.nextAreaOrSection).toBe(allSection[i + 1] ?? null);
  }
  expect([...kinds].sort()).toEqual(['few', 'many', 'several']);
  expect((await read(id)).status).toBe(2);
});
