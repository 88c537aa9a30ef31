import { expect, it } from 'vitest';
import type { Item } from '@/model/meta/item/Item';
import { fastPick } from './fastPick';

type Card = Item & { text: string };

/** "3a" is a card of quality 3 and kind a. */
const card = (text: string, id: number) =>
  ({ id, text, templateId: text.charCodeAt(1), template: { color: Number(text[0]) } }) as unknown as Card;

it.each([
  ['the lowest quality that fills the furnace', '3a 4a 4b 4b 5a', '', '4a 4b 4b'],
  ['of the quality that lies there', '3a 3b 4a 4b 4c', '4a', '4b 4c'],
  ['the lowest of all where that quality runs short', '3a 3b 4a 4b', '4a', '3a 3b'],
  ['the lowest beside two qualities', '3a 3b 4a 4b', '3b 4b', '3a'],
  ['no precious one', '5a 5b 5c 3a', '', '3a'],
])('adds %s', (_, bag, chosen, added) => {
  const cards = bag.split(' ').map(card);
  const picked = chosen.split(' ').flatMap((text) => cards.find((one) => one.text === text) ?? []);
  expect(fastPick(cards, picked).map((one) => (one as Card).text)).toEqual(added.split(' '));
});
