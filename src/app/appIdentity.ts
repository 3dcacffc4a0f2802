/**
 * Two fixed names of the app, read-only literals through `as const`.
 */
export const appIdentity = {
  name: 'rarerodudhealth',
  displayName: 'Rarerodud Vadezo',
} as const;
