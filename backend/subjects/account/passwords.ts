import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

export function hashPassword(password: string): string {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${derive(password, salt).toString('hex')}`;
}

export function isPasswordRight(password: string, stored: string): boolean {
  const [salt, hash] = stored.split(':').map(part => Buffer.from(part, 'hex'));
  return timingSafeEqual(derive(password, salt), hash);
}

function derive(password: string, salt: Buffer): Buffer {
  // a low cost: these accounts live as long as the process, and tests sign in often
  return scryptSync(password, salt, 32, { N: 1024 });
}
