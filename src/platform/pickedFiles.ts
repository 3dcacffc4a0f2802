import { Directory, File, Paths } from 'expo-file-system';

/** What the parent has picked or taken. The system never empties this one, as it may do with the libraries' folders. */
export const pickedFiles = new Directory(Paths.document, 'picked');

const FOLDER = pickedFiles.uri.replace(/\/*$/, '/');
const MARK = 'picked-file:/';

/**
 * A text to keep on the phone, which may name picked files. An iPhone moves the app's folder with each update, so their
 * addresses begin where that folder ends.
 */
export const withoutFolder = (text: string): string => text.replaceAll(FOLDER, MARK);

export const withFolder = (text: string): string => text.replaceAll(MARK, FOLDER);

/** Whether such a text names what lies in this folder of a picked file. */
export const isNamed = (text: string, { name }: Directory): boolean => text.includes(`${MARK}${name}/`);

/** Only files of the app can have gone; a stored video has an address of the service. */
export async function isFileThere(address: string): Promise<boolean> {
  return !address.startsWith('file:') || new File(address).exists;
}
