import { buildForPhone } from '../../scripts/phoneBundle.mjs';

/** Before the journeys: the app as both systems run it now. */
export default async function build() {
  await buildForPhone('android');
  await buildForPhone('ios');
}
