import { clock, type Sprite } from '@/engine';
import { wantsQuiet } from './quiet';

/**
 * Two pieces of news at once can't be read, and stand in each other. So what comes by itself is told one after the other. A
 * banner belongs to what has just been done: it waits for no news, and those that stand make room and come again.
 */
let told: { news: Sprite; makeRoom: () => void } | null = null;
let bannerUntil = 0;

/** How long the banner in the middle of the stage still stands. */
export const bannerLeft = () => Math.max(0, bannerUntil - clock.now);
export const isAnnouncing = () => bannerLeft() > 0;

/** News ask before they show. */
export const mustWait = () => wantsQuiet() || isAnnouncing() || (!!told && !told.news.destroyed);

/** From now on the others wait, until the news are destroyed. */
export function tell(news: Sprite, makeRoom: () => void): void {
  told = { news, makeRoom };
}

export function announce(ms: number): void {
  bannerUntil = clock.now + ms;
  if (told && !told.news.destroyed) told.makeRoom();
}
