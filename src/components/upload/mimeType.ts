export const isVideoType = (mime?: string | null): boolean => !!mime?.toLowerCase().includes('video');

/** The ending of a file: "mp4" of "video/mp4". An iPhone's films have a type that is called otherwise. */
export const subtypeOf = (mime?: string | null): string => (mime?.split('/')[1] ?? '').replace('quicktime', 'mov');
