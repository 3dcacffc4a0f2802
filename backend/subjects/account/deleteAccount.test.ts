/*
 * Deletes the accounts of a sample family one after the other and looks at what is left in the
 * state and on the disk. The state is searched as one JSON text, so a trace in any kind of record
 * is found. First one parent goes while others still see the children, then everybody who has an
 * active tie.
 */
import { existsSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { startFamily } from '../../families';
import type { State } from '../../records/state';
import { newEntry } from '../journal/entries';
import { fileKey, newUpload } from '../uploads';
import { deleteAccount } from './deleteAccount';

const createdAt = new Date().toISOString();

function addPhoto(state: State, place: { ownerId: string; userId: string; childId: string }): string {
  const photo = newUpload(state, { ...place, kind: 1, fileExt: 'png', createdAt });
  // The file has to bear the name that fileKey gives, since deleteAccount removes only files named
  // so. A new folder for each photo keeps the paths apart.
  const path = join(mkdtempSync(join(tmpdir(), 'photo-')), fileKey(photo));
  writeFileSync(path, 'a photo');
  photo.file = { path, size: 7, mime: 'image/png' };
  return path;
}

it('leaves what others see of a shared child, and nothing at all once they have gone', () => {
  const { state } = startFamily('sample', new Date());
  const [maya, ...others] = state.users;
  const [ella] = state.children;
  const found = (words: RegExp) => JSON.stringify(state).match(words);
  const ownedBy = (ownerId: string) => ({ ownerId, userId: maya.id, childId: ella.id });
  const entry = { ...ownedBy(''), date: '2026-01-01', createdAt };
  const photos = [
    addPhoto(state, ownedBy(newEntry(state, { ...entry, description: 'The last melon' }).id)),
    addPhoto(state, ownedBy(newEntry(state, { ...entry, description: 'A secret', isSensitive: true }).id)),
  ];
  // This record names no user, so only the final sweep by childId can remove it.
  state.getStartedDismissed.push({ childId: ella.id });
  state.messages.push({ by: 'email', to: 'clinic@example.com', subject: '', text: 'Ella', userId: maya.id, at: '' });

  deleteAccount(maya, state);
  expect(state.children).toHaveLength(4);
  // The shared moment stays with the child, while the sensitive one goes with its author, and its
  // photo with it.
  expect(found(/melon|secret|maya\./g)).toEqual(['melon']);
  expect(photos.map(existsSync)).toEqual([true, false]);

  // A caregiver who was removed sees nothing of a child, and so keeps nothing.
  const grandmother = others.find(({ firstName }) => firstName === 'Ingrid')!;
  // The ties stay in the list but are inactive, so the grandmother's account remains and still
  // keeps no child alive.
  for (const tie of state.ties) if (tie.userId === grandmother.id) tie.isActive = false;
  for (const user of others) if (user !== grandmother) deleteAccount(user, state);
  expect(found(/ChildType-|Ella|Noah|melon/g)).toBeNull();
  expect(photos.map(existsSync)).toEqual([false, false]);
});
