// Any site that is open in the player's browser can send requests to this machine. These rules keep it out.
import type { IncomingMessage } from 'node:http';
import { isIP } from 'node:net';
import { hostname } from 'node:os';

function readAddress(text: string): URL | null {
  return URL.canParse(text) ? new URL(text) : null;
}

/**
 * Whether the world was asked by a name that is its own. A site can point its own name at this machine, and would then count as
 * the world's page.
 */
export function isOwnHost({ headers: { host = '' } }: IncomingMessage, listensOn: string): boolean {
  const name = /^[\w.:[\]-]+$/.test(host) && readAddress(`http://${host}`)?.hostname;
  if (!name) return false;
  const names = ['localhost', listensOn, hostname(), `${hostname()}.local`].map((own) => own.toLowerCase());
  return isIP(name.replace(/^\[|\]$/g, '')) > 0 || names.includes(name);
}

/** Whether it comes from the world's own page, or from no page at all. `pagePort`: where that lies, for a server on another port. */
export function isOwnPage({ headers: { origin, host } }: IncomingMessage, pagePort?: number): boolean {
  if (!origin || origin === `http://${host}`) return true;
  return !!pagePort && origin === readAddress(`http://${host?.replace(/:\d+$/, '')}:${pagePort}`)?.origin;
}
