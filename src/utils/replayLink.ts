/** What a copied link to a stored fight names. */
export interface ReplayLink {
  host: string;
  port: number;
  sslPort: number;
  fightRecordId: number;
  profileId: number;
}

const isCount = (value: unknown): value is number => Number.isSafeInteger(value) && (value as number) > 0;

/** Reads the Base64 text of a link; null when it isn't one. Whether its host may be trusted is for the caller to say. */
export function readReplayLink(text: string): ReplayLink | null {
  try {
    const link = JSON.parse(atob(text));
    const { host, port, sslPort, fightRecordId, profileId } = link;
    if (typeof host !== 'string' || ![port, sslPort, fightRecordId, profileId].every(isCount)) return null;
    return { host, port, sslPort, fightRecordId, profileId };
  } catch {
    return null;
  }
}
