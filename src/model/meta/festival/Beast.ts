/** One of a ladder of beasts, numbered from 1. */
export interface Beast {
  id: number;
  name: string;
  /** Of a whole one. */
  hp: number;
  /** Its figure, and how large that is. */
  assets: number;
  scale: number;
}

/** Behind the last one, that comes again and again. Null as long as nobody knows them. */
export const beastAt = (beasts: readonly Beast[], id: number): Beast | null =>
  beasts[Math.min(id, beasts.length) - 1] ?? null;
