import { DAY } from '@/utils/spans';
/** What a server's icon and the login go by. */
export const SMOOTH = 0;
export const NEW = 1;
export const BUSY = 2;
export const MAINTENANCE = 3;

export interface Server {
  sid: string;
  name: string;
  status: number;
  /** ms from the world's first start; below 0 it has been open since. */
  opens: number;
  /** The game version it runs, where it isn't the world's own. */
  cdn?: string;
  /** Takes no new roles. */
  full?: boolean;
}

export const servers: Server[] = [
  { sid: '1', name: '霧燈渡口', status: NEW, opens: -40 * DAY },
  { sid: '2', name: '蘆花灘', status: SMOOTH, opens: -90 * DAY },
  { sid: '3', name: '石磨谷', status: BUSY, opens: -120 * DAY },
  { sid: '4', name: '半壺山', status: MAINTENANCE, opens: -200 * DAY },
  { sid: '5', name: '磨影峰', status: SMOOTH, opens: -300 * DAY, full: true },
  { sid: '6', name: '三更橋', status: NEW, opens: 60_000 },
  { sid: '7', name: '舊燈塔', status: SMOOTH, opens: -400 * DAY, cdn: 'older' },
];
