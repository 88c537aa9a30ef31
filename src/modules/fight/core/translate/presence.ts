/** How fighters come into sight and go out of it. */
import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { phoneTime } from '@/engine';
import type { FightTimeline } from '../FightTimeline';
import { sineOut } from './easing';

/** He blinks at this rhythm however fast the fight is. */
const BLINK_MS = 120;
const BRIGHT = 0.75;
const DIM = 0.2;
const FADE_FRAMES = 6;

interface Timing {
  at?: number;
  frames: number;
  lock?: number;
}

/** The last start that was asked for in a fight. Who is raised while another one still falls has to wait for that. */
const asked = new WeakMap<FightTimeline, number>();

function inTurn(fight: FightTimeline, at: number): number {
  const start = Math.max(at, asked.get(fight) ?? 0);
  asked.set(fight, at);
  return start;
}

/** Who has lain there unseen shows again. */
export function showAgain(fight: FightTimeline, id: number, frames = 0): void {
  const show = () => {
    const fighter = fight.field.fighters[id];
    if (fighter) Object.assign(fighter, { visible: true, alpha: 1 });
  };
  fight.play(show, { at: inTurn(fight, fight.regTime), frames, lock: frames });
}

/** Blinks, and lies there unseen. */
export function blinkOut(fight: FightTimeline, id: number, { at = fight.regTime, frames }: Timing): void {
  let start = 0;
  const blink = (frame: number, isLast: boolean) => {
    const fighter = fight.field.fighters[id];
    if (!fighter) return;
    start ||= phoneTime();
    if (isLast) {
      fighter.visible = false;
      return;
    }
    const left = frames - frame + 1;
    const phase = Math.floor((phoneTime() - start) / BLINK_MS);
    if (left < FADE_FRAMES) fighter.alpha = sineOut(FADE_FRAMES - left, BRIGHT, -BRIGHT, FADE_FRAMES);
    else fighter.alpha = phase % 2 ? DIM : BRIGHT;
  };
  fight.play(blink, { at: inTurn(fight, at), frames });
}

/** Fades where he is. From the first frame on nobody reaches him any more. */
export function vanish(fight: FightTimeline, id: number, { at, frames, lock }: Timing): void {
  let fighter: FightWarriorView | undefined;
  const fade = (frame: number) => {
    if (frame === 1) fighter = fight.field.takeOut(id);
    if (!fighter) return;
    fighter.alpha = sineOut(frame - 1, BRIGHT, -BRIGHT, frames);
    fighter.hideBubble();
  };
  fight.play(fade, { at, frames, lock, end: () => fighter?.destroy() });
}
