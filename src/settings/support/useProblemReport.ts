/*
 * Sends a problem report in two stages: first the text with a description of its files, then the
 * files themselves to the targets the service answers with. The accepted report is remembered
 * between presses, so a failed upload is repeated without sending the text again. It is forgotten
 * only when everything has arrived, and then the form is emptied too.
 */
import { useRef, useState } from 'react';

import { QMSTATICTEXTS } from '@/common/Constants';
import { Enums } from '@/common/Enums';
import type { PickedMedia, UploadTarget } from '@/common/types';
import { constructFileMedia } from '@/components/upload/MediaUploadData';
import { sendFiles } from '@/components/upload/sendFiles';
import { showAlert } from '@/platform/alert';
import { deviceInfo } from '@/platform/system';
import { sendMutation } from '@/services/GraphqlClient';
import { failureOf, ServiceError } from '@/services/outcome';
import reportMutation, {
  type ReportAProblemMutation,
} from '@/settings/operations/__generated__/ReportAProblemMutation.graphql';
import { usePress } from '@/store/usePress';

const { heading, body, buttonText } = QMSTATICTEXTS.reportAProblemPage.reportAProblemAlert;

/** A report that the service has, and where each of its files goes. */
type Report = { text: string; targets: Map<PickedMedia, UploadTarget> };

export function useProblemReport(onThanked: () => void) {
  const [questionHelp, setQuestionHelp] = useState('');
  const [media, setMedia] = useState<PickedMedia[]>([]);
  // A ref, since nothing on the screen depends on it and the next press must see it at once.
  const accepted = useRef<Report>(undefined);

  const sendReport = async () => {
    const { model, systemVersion } = deviceInfo();
    const { data, failure } = await sendMutation<ReportAProblemMutation>(reportMutation, {
      questionHelp,
      fileUploadData: constructFileMedia(media),
      deviceModel: model,
      softwareVersion: systemVersion,
      problemType: Enums.ProblemType.GENERAL,
    });
    if (failure) throw new ServiceError(failure);
    const targets = (data.userHelp?.files ?? []) as UploadTarget[];
    // Pairs by position: the first target belongs to media[0], the second to media[1]. The order
    // given to constructFileMedia must therefore be kept. The keys are the picked objects
    // themselves, so the same file picked anew counts as another.
    return { text: questionHelp, targets: new Map(targets.map((target, index) => [media[index], target])) };
  };

  const send = async () => {
    // Pressed again because of a file, the same report must not arrive twice.
    const isAccepted =
      accepted.current?.text === questionHelp && media.every(item => accepted.current?.targets.has(item));
    // After a report with files A and B, pressing again with B alone reuses it; adding C or
    // changing the text sends a new one.
    const report = isAccepted ? accepted.current! : await sendReport();
    // Stored before the upload starts, so that it is still known if sendFiles throws.
    accepted.current = report;
    if (media.length > 0) {
      // A file without a target adds nothing to the list, instead of an undefined entry.
      const targets = media.flatMap(item => report.targets.get(item) ?? []);
      const { unsent, error } = await sendFiles(targets, media);
      if (error) return showAlert('Error', error);
      if (unsent.length > 0) {
        // Keeps just what is missing. The counts below still use the media of this press: 3 files
        // with 1 unsent reads as 2 of 3.
        setMedia(unsent);
        return showAlert(heading, filesWait(media.length - unsent.length, media.length), [{ text: buttonText }]);
      }
    }
    accepted.current = undefined;
    setQuestionHelp('');
    setMedia([]);
    showAlert(heading, body, [{ text: buttonText, onPress: onThanked }], { cancelable: false });
  };
  // Catches the ServiceError of sendReport as well as whatever else is thrown on the way, and
  // leaves text and files as they are.
  const submit = () => send().catch(error => showAlert('Error', failureOf(error).message));

  return { questionHelp, setQuestionHelp, media, setMedia, submit: usePress(submit, { loader: 'progress' }).press };
}

const filesWait = (arrived: number, all: number) =>
  `We got your message and ${arrived} of ${all} files. What’s missing is still here: ` +
  'send it again when you have a better connection.';
