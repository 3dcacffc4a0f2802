import { useState } from 'react';

import { type Answer, answers } from '@/components/milestone/answers';
import { answerTexts } from '@/components/milestone/answerTexts';
import { saveInTurn } from '@/components/milestone/saves';
import saveBehaviourResponseMutation, {
  type APIsUploadBehaviourResponseMutation,
} from '@/milestones/operations/__generated__/APIsUploadBehaviourResponseMutation.graphql';
import { showAlert } from '@/platform/alert';
import { sendMutation } from '@/services/GraphqlClient';
import { reasonOf } from '@/services/outcome';
import { usePress } from '@/store/usePress';

type Options = {
  behaviourId: string;
  childId: string;
  /** What takes the place of the former answer, and its day as the service counts it. */
  answerOn: (now: Date) => { answer: Answer; day: string };
  onSaved: (reason: { isMistake: boolean }) => void;
};

/** Why an answer is taken back: a slip of the finger, or a reason in the parent's words. */
export function useUnchecking({ behaviourId, childId, answerOn, onSaved }: Options) {
  const [isMistake, setMistake] = useState(false);
  const [note, setNote] = useState('');

  const { press: submit, busy } = usePress(() => {
    const { answer, day } = answerOn(new Date());
    const send = () =>
      sendMutation<APIsUploadBehaviourResponseMutation>(saveBehaviourResponseMutation, {
        behaviours: [behaviourId],
        childId,
        behaviourStatus: answer.status,
        checkedDate: day,
        uncheckingText: isMistake ? '' : note,
        checkedOffByMistake: isMistake,
        uncheckMilestone: true,
      });
    return answers.save(
      { childId, id: behaviourId },
      {
        value: answer,
        send: () => saveInTurn({ childId, behaviourId }, send),
        onSaved: () => onSaved({ isMistake }),
        onFailed: failure => showAlert(reasonOf(failure, answerTexts.uncheck.notSent)),
      },
    );
  });

  return {
    isMistake,
    setMistake,
    /** While it was a mistake there is nothing to explain; the words stay for later. */
    note: isMistake ? '' : note,
    setNote,
    isReady: isMistake || note.trim() !== '',
    submit: () => submit(),
    busy,
  };
}
