import { setSources } from '@/engine/time/sources';
import { Luck } from './rough/Luck';

/**
 * The same dice whenever it runs. What shares itself out by its own speed does all at once, as on a quick phone: a busy machine
 * plays the same game.
 */
export function standardSources(): void {
  const luck = new Luck(1);
  setSources({ now: () => Date.now(), chance: () => luck.next(), dice: luck, stopwatch: () => 0 });
}
