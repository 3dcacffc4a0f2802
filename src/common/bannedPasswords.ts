/** Too common to protect anybody. */
export const BannedPassList: readonly string[] = [
  '12345',
  '123456',
  '12345678',
  '123456789',
  '1234567890',
  '111111',
  'qwerty',
  'qwerty123',
  'Qwerty123',
  '1q2w3e',
  'password',
];
