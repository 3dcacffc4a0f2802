import type { MapLink } from '@/platform/system';
import type { APIsEISQuery } from '@/screening/operations/__generated__/APIsEISQuery.graphql';

export type EisCenter = NonNullable<NonNullable<APIsEISQuery['response']['eiscenters']>[number]>;

/** "centers.example.org" of "https://centers.example.org/a/b"; nothing for what is no web address. */
export const hostOf = (link?: string | null): string | undefined => link?.split('/')[2] || undefined;

/** The way to a centre in the phone's map; nothing where the service doesn't know the place. */
export function mapLink({ address, latitude, longitude }: Partial<EisCenter>, isIos: boolean): MapLink | undefined {
  if (latitude == null || longitude == null || (!latitude && !longitude)) return undefined;
  const name = encodeURIComponent(address ?? '');
  const place = `${latitude},${longitude}`;
  return isIos ? `maps://0,0?q=${name}@${place}` : `geo:0,0?q=${place}${name && `(${name})`}`;
}
