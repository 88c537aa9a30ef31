/** What the operator says that the game starts with. */
export interface EntryData {
  version: string;
  libversion: string;
  assets: string;
  timeVer: string;
  platform_id: number;
  openTime?: unknown;
  openLink?: unknown;
  signInFaceBook?: unknown;
  signInDiscord?: unknown;
  /** Digests ("sha256-…") that the scripts must match, where the operator gives them. */
  integrity?: { framework?: string; game?: string };
}

/** The entry data in an answer of the operator, or his text for a player whom he doesn't let in: a ban, a maintenance. */
export function readEntry(text: string): EntryData | string | null {
  try {
    const answer = JSON.parse(text);
    if (typeof answer?.error === 'string' && answer.error) return answer.error;
    return answer?.version ? answer : null;
  } catch {
    return null;
  }
}

/** The entry data for another version of the game. The digest of the game's script holds for its own version alone. */
export function inVersion(entry: EntryData, version = entry.version): EntryData {
  if (version === entry.version) return entry;
  return { ...entry, version, integrity: { framework: entry.integrity?.framework } };
}
