export const answerKinds = ['errors', 'empty', 'null', 'late', 'lost', 'notJson', 'cut', 'silence'] as const;
export const uploadKinds = ['refuse', 'late', 'cut'] as const;

export interface PlannedAnswer {
  operation: string;
  give: (typeof answerKinds)[number];
  messages?: string[];
  ms?: number;
  times?: number;
}

export interface PlannedUpload {
  file?: string;
  give: (typeof uploadKinds)[number];
  status?: number;
  ms?: number;
}

export interface Received {
  kind: 'graphql' | 'journey' | 'upload' | 'vendor';
  at: string;
  /** the e-mail address of the signed-in user */
  user: string | null;
  /** the operation, the file or the vendor service */
  name: string;
  /** the fields that a GraphQL operation asks for */
  fields?: string[];
  variables?: object;
  /** what a vendor service was told */
  body?: object;
}

export interface Control {
  answers: PlannedAnswer[];
  uploads: PlannedUpload[];
  /** Lets each late answer go that waits for a release */
  held: (() => void)[];
  vendors: Record<string, object>;
  received: Received[];
}

export function newControl(): Control {
  return {
    answers: [],
    uploads: [],
    held: [],
    vendors: {
      'remote-config': { warm_welcome: 'false' },
      'version-check': { isNeeded: false },
      attribution: {},
    },
    received: [],
  };
}

/** So many milliseconds, or until the next release */
export const lateness = ({ held }: Control, ms?: number) =>
  new Promise<void>(resolve => (ms === undefined ? held.push(resolve) : setTimeout(resolve, ms)));

export function release({ held }: Control): void {
  for (const leave of held.splice(0)) leave();
}

/** What has come under this name, be it that of the operation, a field of it, a file or a vendor service */
export const receivedAs = ({ received }: Control, name: string): Received[] =>
  received.filter(request => request.name === name || request.fields?.includes(name));

/** The plan for a request that goes by any of these names; it is used up */
export function takePlannedAnswer({ answers }: Control, names: string[]): PlannedAnswer | undefined {
  const index = answers.findIndex(({ operation }) => names.includes(operation));
  if (index < 0) return undefined;
  const plan = answers[index];
  plan.times = (plan.times ?? 1) - 1;
  if (plan.times < 1) answers.splice(index, 1);
  return plan;
}

export function takePlannedUpload({ uploads }: Control, name: string): PlannedUpload | undefined {
  const index = uploads.findIndex(({ file }) => file === undefined || file === name);
  return index < 0 ? undefined : uploads.splice(index, 1)[0];
}
