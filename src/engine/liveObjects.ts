import { loader } from './loader/Loader';
import { clock } from './time/Clock';
import { Tween } from './time/Tween';

/** What is alive now. Opening and closing a screen must leave these numbers where they were. */
export function liveObjects(): { timers: number; tweens: number; pictures: number } {
  return { timers: clock.count, tweens: Tween.targets.length, pictures: loader.pictureCount };
}
