import dayjs from 'dayjs';

export type Dated = { readonly nextScreeningDate?: string | null; readonly nextScreeningEndDate?: string | null };

/** The window after a result, as the tabs write it; nothing unless both of its days are known. */
export function nextWindow(result: Dated | undefined) {
  if (!result?.nextScreeningDate || !result.nextScreeningEndDate) return undefined;
  const end = dayjs(result.nextScreeningEndDate);
  return {
    start: dayjs(result.nextScreeningDate).format('MMM DD'),
    end: end.format('MMM DD'),
    year: end.format('YYYY'),
  };
}

export const nextDateText = ({ nextScreeningDate: date }: Dated) => (date ? dayjs(date).format('DD MMM YYYY') : 'N/A');
