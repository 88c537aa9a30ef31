import { shared } from './area';
import type { World } from './World';

const HASH_ROUNDS = 100_000;

const hex = (bytes: ArrayBuffer | Uint8Array) =>
  [...new Uint8Array(bytes)].map((byte) => byte.toString(16).padStart(2, '0')).join('');

/** Made with the world and saved with it, so that players stay signed in over a restart. */
const secretOf = shared('secret', () => ({ key: hex(crypto.getRandomValues(new Uint8Array(32))) }));

const utf8 = (text: string) => new TextEncoder().encode(text);

/** A seal that only this world can make: tokens and quick-login keys are sealed texts. */
export async function seal(world: World, text: string): Promise<string> {
  const { key } = world.step(() => secretOf(world));
  const algorithm = { name: 'HMAC', hash: 'SHA-256' };
  const hmac = await crypto.subtle.importKey('raw', utf8(key), algorithm, false, ['sign']);
  return hex(await crypto.subtle.sign('HMAC', hmac, utf8(text)));
}

/** What is kept of a password. */
export async function hashPassword(password: string, salt: string): Promise<string> {
  const key = await crypto.subtle.importKey('raw', utf8(password), 'PBKDF2', false, ['deriveBits']);
  const algorithm = { name: 'PBKDF2', hash: 'SHA-256', salt: utf8(salt), iterations: HASH_ROUNDS };
  return hex(await crypto.subtle.deriveBits(algorithm, key, 256));
}
