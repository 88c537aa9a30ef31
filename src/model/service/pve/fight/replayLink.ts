import { ClientConfig } from '@/conf/ClientConfig';
import { Base64 } from '@/utils/Base64';

/** What a copied link to a stored fight names. */
export interface ReplayLink {
  host: string;
  port: number;
  sslPort: number;
  fightRecordId: number;
  profileId: number;
}

/** Nothing in it can end the host's part of an address. */
const HOST = /^[a-z\d-]+(\.[a-z\d-]+)*$/i;
const HIGHEST_PORT = 65_535;

const isId = (value: unknown): value is number => Number.isSafeInteger(value) && (value as number) > 0;
const isPort = (value: unknown) => isId(value) && value <= HIGHEST_PORT;

/** Reads the Base64 text of a link. Anybody can write one: null unless it is sound and names a server of the operator. */
export function readReplayLink(text: string): ReplayLink | null {
  try {
    const { host, port, sslPort, fightRecordId, profileId } = JSON.parse(Base64.base64ToStr(text));
    const isSound = isOwnHost(host) && [port, sslPort].every(isPort) && [fightRecordId, profileId].every(isId);
    return isSound ? { host, port, sslPort, fightRecordId, profileId } : null;
  } catch {
    return null;
  }
}

function isOwnHost(host: unknown): boolean {
  if (typeof host !== 'string' || !HOST.test(host)) return false;
  return ClientConfig.domains.some((domain) => `.${host}`.toLowerCase().endsWith(`.${domain.toLowerCase()}`));
}
