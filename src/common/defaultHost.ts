/** While developing, the backend runs on the computer that `npm run dev` names. `localhost` is the phone itself. */
export const defaultHost = (): string => process.env.EXPO_PUBLIC_LOCAL_BACKEND ?? 'http://localhost:4000';
