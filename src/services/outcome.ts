import { recordError } from '@/platform/crashReporter';
import { requestTexts } from '@/services/requestTexts';

/**
 * `fromService`: the service has refused, in these words. `isSlip`: a mistake in our own code. Otherwise the answer is
 * lost, and it is not known whether the request arrived. `isGone`: what was asked for is no longer there, and won't be
 * at the next try.
 */
export type Failure = { message: string; fromService: boolean; isSlip?: boolean; isGone?: boolean };

export type Outcome<Answer> = { data: Answer; failure?: undefined } | { data?: undefined; failure: Failure };

/** What requests fail with. */
export class ServiceError extends Error implements Failure {
  readonly fromService: boolean;
  readonly isSlip?: boolean;
  readonly isGone?: boolean;

  constructor({ message, fromService, isSlip, isGone }: Failure) {
    super(message);
    this.fromService = fromService;
    this.isSlip = isSlip;
    this.isGone = isGone;
  }
}

/** Whether the connection is to blame. */
export const isLost = ({ fromService, isSlip }: Failure) => !fromService && !isSlip;

export const lost = (message: string) => new ServiceError({ message, fromService: false });

/** For what was opened by its id, and comes back as nothing. */
export const gone = (message: string) => new ServiceError({ message, fromService: true, isGone: true });

/** For whoever tells the parent what has failed. The crash reporter hears of our own mistakes. */
export function failureOf(error: unknown): Failure {
  if (error instanceof ServiceError) return error;
  recordError(error);
  return { message: requestTexts.slip, fromService: false, isSlip: true };
}

/** What the parent reads: of a lost answer the caller's own words, which may blame the connection. */
export const reasonOf = (failure: Failure, whenLost: string) => (isLost(failure) ? whenLost : failure.message);
