import { Command, Facade } from '@/core/mvc';
import { clock, type Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { isPlayerFree } from '@/model/service/common/quests/stage';
import { GameApp } from '@/view';
import { isTelling, wantsQuiet } from './quiet';

/**
 * Two pieces of news at once can't be read, and stand in each other. So what comes by itself is told one after the other. A
 * banner belongs to what has just been done: it waits for no news, and those that stand make room and come again.
 */
let told: { news: Sprite; makeRoom: () => void } | null = null;
let bannerUntil = 0;
/** What a banner waits for ends with a tap, and the story goes on at once. */
const SOON_MS = 100;

export type StoryBanner = 'quest_update' | 'quest_finish';

/** A banner in the middle of the stage. */
interface Banner {
  ms: number;
  /** One of the story belongs to its scene. */
  story?: StoryBanner;
  /** When something covers it before it has been read, it asks to come again. */
  show: (comeAgain: () => void) => void;
}

/** Features that were new before it are announced before it, too. */
type Waiting = Banner & { isAfterFeatures: boolean; isLate: boolean };

/** In the order in which it happened, which is the order in which it is told. */
let waiting: Waiting[] = [];

const bannerLeft = () => Math.max(0, bannerUntil - clock.now);

/** A banner stands, or will in a moment. */
export const isAnnouncing = () => bannerLeft() > 0 || waiting.some(isDue);

/** News ask before they show. */
export const mustWait = () => wantsQuiet() || isAnnouncing() || (!!told && !told.news.destroyed);

/** From now on the others wait, until the news are destroyed. */
export function tell(news: Sprite, makeRoom: () => void): void {
  told = { news, makeRoom };
}

/** Shows the banner when those before it have been read, and nothing is told that it doesn't belong to. */
export function announce(banner: Banner): void {
  Facade.addNotify('LOGOUT', forget, forget);
  const isAfterFeatures = !!GameData.profile.commonData.ejectedFeature;
  const before = waiting.filter((older) => !isOutdated(older, banner));
  waiting = [...before, { ...banner, isAfterFeatures, isLate: false }];
  showNext();
}

const forget = () => {
  waiting = [];
};

/** Of the story the latest counts, but that a quest is finished is still told before the next one begins. */
const isOutdated = ({ story }: Banner, newer: Banner) =>
  !!story && !!newer.story && (story === 'quest_update' || newer.story === 'quest_finish');

/** One that is late asks for celebrations, too: one that it doesn't belong to may have begun meanwhile. */
function isDue({ story, isAfterFeatures, isLate }: Waiting): boolean {
  const isHeld = isAfterFeatures && !!GameData.profile.commonData.ejectedFeature;
  if (isHeld || isTelling() || (isLate && GameApp.getInstance().isCelebrating)) return false;
  return !story || isPlayerFree();
}

function showNext() {
  // What opens now may tell a story, or be what the banner belongs to.
  const isOpening = Command.opening.size > 0;
  const next = bannerLeft() || isOpening ? undefined : waiting.find(isDue);
  if (next) {
    waiting = waiting.filter((banner) => banner !== next);
    bannerUntil = clock.now + next.ms;
    if (told && !told.news.destroyed) told.makeRoom();
  }
  if (bannerLeft() || !isOpening) for (const banner of waiting) banner.isLate = true;
  lookAgain();
  next?.show(() => {
    if (waiting.some((newer) => isOutdated(next, newer))) return;
    waiting = [{ ...next, isAfterFeatures: false }, ...waiting];
    lookAgain();
  });
}

function lookAgain() {
  if (waiting.length) clock.once(null, bannerLeft() || SOON_MS, null, showNext);
}
