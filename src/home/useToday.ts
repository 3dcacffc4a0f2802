import { useEffect, useState } from 'react';

import { useOnFocus } from '@/common/useOnFocus';
import { buildDateToSQLFmt } from '@/common/utils/dates';
import { listenToAppState } from '@/platform/appState';

const localDay = () => buildDateToSQLFmt(new Date());

/** The local day, "YYYY-MM-DD". The phone may have lain beside the bed all night with this page open. */
export function useToday(): string {
  const [today, setToday] = useState(localDay);
  useOnFocus(() => setToday(localDay()));
  useEffect(() => listenToAppState(() => setToday(localDay())), []);
  return today;
}
