/** Somebody who has passed a floor. */
export interface PointRecord {
  /** 1 the latest, 2 the first, 3 the best. */
  type: number;
  avatar?: number;
  name: string;
  fc: number;
  /** His fight, to watch; 0 or left out: it isn't kept. */
  recordId?: number;
}
