/* A page keeps no files: what was picked lasts as long as the page. */

export const withoutFolder = (text: string): string => text;
export const withFolder = (text: string): string => text;

export async function isFileThere(address: string): Promise<boolean> {
  if (!address.startsWith('blob:')) return true;
  const file = await fetch(address).catch(() => undefined);
  return file?.ok ?? false;
}
