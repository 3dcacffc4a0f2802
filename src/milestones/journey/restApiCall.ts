/*
 * Asks the service for one child's journey, with the device's time zone in the query, and passes
 * the reply on only when its three lists are arrays.
 */
import { config } from '@/common/config';
import type { JourneyReply } from '@/milestones/journey/buildJourney';
import { timeZone } from '@/platform/system';
import { nextReading, stampAnswer } from '@/services/answerTimes';
import { askService } from '@/services/askService';
import { lost, ServiceError } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';

/** The journey of a child; a reply without its three lists is a failure, whatever else it says. */
export async function restApiCall(childId: string): Promise<JourneyReply> {
  const query = `?child_id=${encodeURIComponent(childId)}&timezone=${encodeURIComponent(timeZone())}`;
  const asked = nextReading();
  const reply = (await askService(config.journeyAddress + query)) as
    (Partial<JourneyReply> & { detail?: string }) | null;
  const lists = [reply?.pastCheckedMilestone, reply?.notUncheckedMilestone, reply?.uncheckedMilestones];
  // A null reply fails here too, since each list is then undefined. The service's own detail, if
  // given, becomes the error's message.
  if (!lists.every(Array.isArray)) {
    throw reply?.detail ? new ServiceError({ message: reply.detail, fromService: true }) : lost(requestTexts.unusable);
  }
  stampAnswer(reply, asked);
  return reply as JourneyReply;
}
