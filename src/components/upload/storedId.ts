/** The service names an upload in this way once it is stored; its target has a bare number. */
export const storedId = (uploadId: string): string => `UploadType-${uploadId}`;
