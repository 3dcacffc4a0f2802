/** A page keeps no files, and a browser doesn't end it behind the camera. */
export async function tidyFiles(): Promise<void> {}
