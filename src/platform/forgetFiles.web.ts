/* A page keeps no files. */

export async function forgetFiles(): Promise<void> {}

export const findLeftFiles = () => () => undefined;

export function forgetPickedFile(_address: string): void {}
