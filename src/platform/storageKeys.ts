/**
 * All that the app keeps on the phone, by key. Values are plain texts unless they are JSON. A log-out removes them; a
 * new one needs no more than its line here.
 */
export type StorageKey =
  /** JSON: the sign-in token. Phones keep it in their protected store. */
  | 'authToken'
  /** JSON: whether a biometric user has to unlock at the next start */
  | 'sessionTimeout'
  /** The id of the parent whose records lie here */
  | 'owner'
  /** JSON: the selected child */
  | 'child'
  /** JSON: the user's children */
  | 'allChild'
  /** The route that the last shared link leads to */
  | 'deepLink'
  /** "true" until the first start after a registration */
  | 'firstSession'
  /** Signed-in starts, counted up to 4 */
  | 'sessionCount'
  /** The route of the step at which the personalisation is taken up again */
  | 'onBoardingScreen'
  /** JSON: the answers of the personalisation */
  | 'onBoardingAnswer'
  /** JSON: those of them that the service has yet to hear */
  | 'onBoardingUnsent'
  /** Wrong PINs in a row */
  | 'count'
  /** JSON: what the splash of the day has shown */
  | 'splashData'
  /** JSON: what the upper half of the home showed last */
  | 'lastHome'
  /** "true" while no banner stands over the home */
  | 'isCurved'
  /** "true" once a clinic's invitation has been accepted */
  | 'clinicInviteShown'
  /** Not empty once the parent knows why clinical questions are asked */
  | 'showClinicalPopup'
  /** Not empty once the parent knows what brackets from before the family joined mean */
  | 'showPreviousAgeAlert'
  /** JSON: a note on a milestone that the service doesn't have yet, by child and milestone */
  | `unsentNote ${string} ${string}`
  /** JSON: an entry of the journal that the service doesn't have yet, by child and entry */
  | `unsentEntry ${string} ${string}`
  /** JSON: photos and videos that the service doesn't have yet, by the name of their list */
  | `unsentFiles ${string}`
  /** "true" from the start of an upload until nothing is left of it to send */
  | 'unsentFiles'
  /** JSON: ids of the journal's entries that were last sent from here */
  | 'sentEntries'
  /** JSON: what is filled in on a page of a screening that isn't sent yet, by child, screening and section */
  | `unsentPage ${string} ${string}`
  | typeof REFERRAL_KEY
  /** Says that a value in the phone's protected store belongs to this installation */
  | `${string}.isProtected`
  /** What the state store keeps by itself, such as "[Rarerodud][0][swyc]" */
  | `[${string}`;

/** JSON: what was last heard of the link that led to the app. It belongs to the installation, not to a parent. */
export const REFERRAL_KEY = 'referral';

/** What a browser is told to answer in the phone's place, see browserPhone. */
export const BROWSER_PHONE_KEY = 'phone';

/** The state store clears its own part. */
export function isKeyOfApp(key: string): boolean {
  return !key.startsWith('[') && key !== BROWSER_PHONE_KEY && key !== REFERRAL_KEY;
}

/** What the service doesn't have yet. Who signs out is asked first, and a session that just ends leaves it here. */
export function isUnsentKey(key: string): key is StorageKey {
  return isKeyOfApp(key) && /unsent/i.test(key);
}
