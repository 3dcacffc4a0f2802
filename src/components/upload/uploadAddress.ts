import type { PickedMedia } from '@/common/types';

/** What an upload needs of a picked file, whichever picker it came from. */
export type UploadFile = Pick<PickedMedia, 'path' | 'sourceURL' | 'mime' | 'filename'>;

/** Where the file itself lies; a picker may name the original beside its own copy. */
export const uploadAddress = ({ sourceURL, path }: UploadFile) => sourceURL || path;
