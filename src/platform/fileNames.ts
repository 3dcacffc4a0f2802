const LONGEST = 100;

/** A text as the name of a file: it can't lead to another folder, hide the file or turn its ending around. */
export function safeFileName(text: string): string {
  const name = text
    // oxlint-disable-next-line no-control-regex
    .replace(/[/\\:\u0000-\u001f\u007f-\u009f\u2028\u2029\u202a-\u202e\u2066-\u2069]/g, '-')
    .trim()
    .replace(/^\.+/, '-');
  if (!name) return 'file';
  const characters = [...name];
  if (characters.length <= LONGEST) return name;
  const [, ending = ''] = /(\.[^.]{1,8})$/.exec(name) ?? [];
  return characters.slice(0, LONGEST - ending.length).join('') + ending;
}

/** For a photo or video whose kind of file the service names: the ending is never more than letters and digits. */
export function mediaFileName(name: string, type: string): string {
  const ending = type.replace(/[^a-z0-9]/gi, '').slice(0, 8);
  return safeFileName(ending ? `${name}.${ending}` : name);
}

/** "Video.mp4" with 2 is "Video (2).mp4". */
export function numberedName(name: string, number: number): string {
  const [, stem, ending] = /^(.+?)(\.[^.]*)?$/s.exec(name) ?? ['', name];
  return `${stem} (${number})${ending ?? ''}`;
}
