import { config } from '@/common/config';
import { createAnalytics } from '@/platform/analytics';

/** The one client through which every feature records its events. */
export const analyticsClient = createAnalytics(config.analyticsToken);
