/** What a browser is told to answer in the phone's place, see browserPhone. */
export const BROWSER_PHONE_KEY = 'phone';

/** The state store's persisted part, under keys such as "[Rarerodud][0][swyc]", is cleared by the store. */
export function isKeyOfApp(key: string): boolean {
  return !key.startsWith('[') && key !== BROWSER_PHONE_KEY;
}
