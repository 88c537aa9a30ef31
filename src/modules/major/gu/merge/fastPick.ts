import type { Item } from '@/model/meta/item/Item';
import { sortGu } from '../sortGu';

export const PLACES = 3;
/** From this quality on, cards are never taken unless the player does it himself. */
export const PRECIOUS = 5;

const colorOf = ({ template }: Item) => template.color;

/**
 * What one tap adds to the cards that are chosen: the lowest ones of the quality that those have, or of one that can fill the
 * furnace alone. Only if there is none, the lowest of any quality.
 */
export function fastPick(cards: readonly Item[], chosen: readonly Item[]): Item[] {
  const room = PLACES - chosen.length;
  const free = [...cards]
    .sort(sortGu)
    .reverse()
    .filter((card) => colorOf(card) < PRECIOUS && !chosen.includes(card));
  const colors = new Set((chosen.length ? chosen : free).map(colorOf));
  // Two chosen qualities leave no third one to follow.
  const targets = chosen.length && colors.size > 1 ? [] : [...colors];
  const alike = targets
    .map((color) => free.filter((card) => colorOf(card) === color))
    .find(({ length }) => length >= room);
  return (alike ?? free).slice(0, room);
}
