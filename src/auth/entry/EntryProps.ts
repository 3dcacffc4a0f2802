/** The first screen leads to one of these. */
export type EntryProps = { onOpen: (route: 'Register' | 'Login') => void };
