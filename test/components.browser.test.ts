import { beforeAll, expect, it } from 'vitest';
import { commands } from 'vitest/browser';
import { type Sprite, setFaultSink } from '@/engine';
import * as awards from './components/awards';
import * as bags from './components/bags';
import { decorations } from './components/decorations';
import { figures } from './components/figures';
import * as growth from './components/growth';
import { items } from './components/items';
import { people } from './components/people';
import { prices } from './components/prices';
import { pages as ranks } from './components/ranks';
import { sparkles } from './components/sparkles';
import { titles } from './components/titles';
import { tooltips } from './components/tooltips';
import { widgets } from './components/widgets';
import { type Game, play } from './play';

/** Set it to keep pictures of all pages in `.cache/shots`. */
const PHOTOGRAPH = import.meta.env.VITE_SHOTS;

let game: Game;
const faults: unknown[] = [];

beforeAll(async () => {
  game = await play();
  setFaultSink((fault, place) => faults.push(`${place}: ${fault}`));
});

const pages: Record<string, () => Sprite> = {
  ...awards,
  ...growth,
  ...bags,
  items,
  prices,
  figures,
  people,
  tooltips,
  widgets,
  decorations,
  ...ranks,
  sparkles,
  titles,
};

const pagesOnStages: [string, number][] = [
  ...Object.keys(pages).map((name): [string, number] => [name, 1280]),
  ['activity', 1580],
  ['heroDetail', 1580],
];

it.each(pagesOnStages)('shows %s on a stage of %i', async (name, height) => {
  game.resize(height);
  const page = pages[name]!();
  page.graphics.drawRect(0, 0, 720, height, '#EADBBB');
  game.app.tipLayer.addChild(page);
  await game.rest(1000);
  if (PHOTOGRAPH) {
    await game.develop();
    const picture = game.photo().toDataURL('image/png').split(',')[1]!;
    await commands.writeFile(`.cache/shots/part-${name}${height > 1280 ? '-tall' : ''}.png`, picture, 'base64');
  }
  page.destroy();
  expect(faults).toEqual([]);
});
