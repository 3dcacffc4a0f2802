import { expect, it } from 'vitest';
import { startFamily } from '../../families';
import { deleteAccount } from './deleteAccount';

it('leaves nothing about a child when the last who shared it has gone', () => {
  const { state } = startFamily('sample', new Date());
  const [first, ...others] = state.users;
  for (const user of others) deleteAccount(user, state);
  expect(state.children).toHaveLength(4);
  expect(state.milestoneAnswers).not.toHaveLength(0);
  deleteAccount(first, state);
  expect(JSON.stringify(state)).not.toContain('ChildType-');
});
