import { Enums } from '@/common/Enums';
import type { ValueOf } from '@/common/enums/choices';
import type { Invitation, Navigation } from '@/common/routes';
import { isEmpty } from '@/common/utils/text';
import { openLink } from '@/services/LinkHelper';

/** What a notification opens. An invitation is answered above the list of notifications. */
export type Target = { page: (navigation: Navigation) => void } | { link: string } | { invitation: Invitation };

/** `metadata` names what the notification is about: a record's id, an address … Any kind may come without. */
type Contents = { metadata?: string; text: string };
type Way = (contents: Contents) => Target | undefined;

const nothing: Way = () => undefined;

/** Opens what is named; a notification that names nothing is only read. */
const named =
  (open: (metadata: string) => Target): Way =>
  ({ metadata }) =>
    metadata ? open(metadata) : undefined;

const link = named(address => ({ link: address }));

/** It is named by a path, such as "/invitation/12/". */
const invitationFrom =
  (sender: Invitation['sender']): Way =>
  ({ metadata, text }) => ({ invitation: { sender, id: metadata?.split('/')[2] ?? '', text } });

const Kind = Enums.NotificationKind;

/** Where each kind leads, from the list in the app and from a push alike. */
const targets: Record<ValueOf<typeof Kind>, Way> = {
  [Kind.JOURNAL]: nothing,
  [Kind.EIS_RECOMMENDATION]: nothing,
  [Kind.INVITE_VILLAGER]: nothing,
  [Kind.INVITE_PATIENT]: invitationFrom('clinic'),
  [Kind.PATIENT_FEEDBACK]: nothing,
  [Kind.TAKE_ASSESSMENT]: nothing,
  [Kind.SYSTEM_NOTIFICATION]: nothing,
  [Kind.RETAKE_ASSESSMENT]: nothing,
  [Kind.MISSING_MILESTONES]: nothing,
  [Kind.INVITE_PHYSICIAN]: nothing,
  [Kind.CARETAKER_ADDED_JOURNAL]: nothing,
  [Kind.MISSING_MILESTONES_AFTER_BIRTHDAY]: nothing,
  [Kind.INVITE_PARENT]: invitationFrom('daycare'),
  [Kind.TAKE_MCHAT_ASSESSMENT]: nothing,
  [Kind.VILLAGER_ACCEPTED]: nothing,
  [Kind.UNREVIEWED_NOTIFICATIONS_DAYCARE]: nothing,
  [Kind.INVITATION_FROM_DAYCARE_ERROR]: nothing,
  [Kind.REQUEST_DAYCARE]: nothing,
  [Kind.DAYCARE_ADDED_ASSESSMENT]: nothing,
  [Kind.SWYC_ASSESSMENT_REVIEW]: nothing,
  [Kind.STUDENT_DELETED]: nothing,
  [Kind.CLINICAL_HISTORY]: link,
  [Kind.PARENT_COMPLETED_ASSESSMENT]: nothing,
  [Kind.REMINDER_TO_TAKE_AAP_SCREENING]: nothing,
  [Kind.WCV_NOTES_SHARED]: nothing,
  [Kind.ANNOUNCEMENT]: nothing,
  [Kind.UPDATE_MILESTONE]: nothing,
  [Kind.MILESTONE_DETECTED]: nothing,
  [Kind.HIGHLIGHT_REEL]: nothing,
  [Kind.FUTURE_UPDATE]: link,
  [Kind.REQUEST_APPOINTMENT]: nothing,
  [Kind.SWYC_REMINDER_START]: nothing,
  [Kind.SWYC_REMINDER_END]: nothing,
  [Kind.MCHAT_REMINDER_START]: nothing,
  [Kind.MCHAT_REMINDER_END]: nothing,
  [Kind.PRODUCT_MANAGER_NOTIFICATION]: nothing,
  [Kind.SWYC_REMINDER_3DAYS]: nothing,
};

type Notified = { kind?: unknown; metadata?: unknown; text?: string | null };

/** Nothing for a kind that only a newer app knows. */
export function targetOf({ kind, metadata, text }: Notified): Target | undefined {
  const known: Way | undefined = targets[Number(kind) as ValueOf<typeof Kind>];
  return known?.({ metadata: isEmpty(metadata) ? undefined : String(metadata), text: text ?? '' });
}

export function openTarget(target: Target, navigation: Navigation): void {
  if ('page' in target) target.page(navigation);
  else if ('link' in target) void openLink(target.link);
  else navigation.navigate('Notifications', { invitation: target.invitation });
}
