import { config } from '@/common/config';

/** What the store says of the app, in the texts that it compares. */
export const AppStatusProps = { ACTIVE: 'active', BACKGROUND: 'background', INACTIVE: 'inActive' } as const;

/** A beta build shows its errors, and records no analytics. */
export const isBetaInstance = /beta|dev/.test(config.graphqlAddress);
