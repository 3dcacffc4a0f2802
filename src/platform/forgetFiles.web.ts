/** A page keeps no files. */
export async function forgetFiles(): Promise<void> {}
