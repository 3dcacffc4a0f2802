export const isVideoType = (mime?: string | null): boolean => !!mime?.toLowerCase().includes('video');

/** "mp4" of "video/mp4" */
export const subtypeOf = (mime?: string | null): string => mime?.split('/')[1] ?? '';
