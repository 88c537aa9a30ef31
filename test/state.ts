import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';

/** What belongs to the screens, and not to the player. */
const SHOWN = /^promptData$|^pveData\.isReconnect$|\.showTiped$/;

const listeners = new Set(Object.keys(new Updater()));

/** All numbers, flags and texts of the player's data, by the ways to them. */
export function values(): Map<string, unknown> {
  const found = new Map<string, unknown>();
  const seen = new Set<unknown>();
  const look = (value: unknown, way: string) => {
    if (SHOWN.test(way) || typeof value === 'function' || seen.has(value)) return;
    if (typeof value !== 'object' || !value) {
      if (value) found.set(way, value);
      return;
    }
    seen.add(value);
    for (const [key, one] of Object.entries(value)) {
      if (!(value instanceof Updater && listeners.has(key))) look(one, `${way}.${key}`);
    }
  };
  for (const [name, area] of Object.entries(GameData)) if (area instanceof Updater) look(area, name);
  return found;
}

/** Each way on which they differ, with what the one and the other has there. */
export const differences = (one: Map<string, unknown>, other: Map<string, unknown>) =>
  [...new Set([...one.keys(), ...other.keys()])]
    .filter((way) => one.get(way) !== other.get(way))
    .map((way): [string, unknown, unknown] => [way, one.get(way), other.get(way)]);
