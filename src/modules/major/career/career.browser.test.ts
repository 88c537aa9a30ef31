import { beforeEach, expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { DialogueActionView } from '@/modules/common/dialogue/DialogueActionView';
import { type Game, play } from '../../../../test/play';
import { FishGameBaseView } from './fisher/game/FishGameBaseView';

/** Talks go on by the phone's own time. */
const LONGEST_MS = 40_000;

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
});

async function tap(...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.rest();
  }
}

/** Lets the role walk until he is there, and gives the answer to whoever speaks to him. */
async function walkUntil(isThere: () => unknown, answer = '') {
  const end = performance.now() + LONGEST_MS;
  while (!isThere() && performance.now() < end) {
    await game.rest(300);
    if (game.all(DialogueActionView).length) await game.tapIfFree(game.find(answer));
  }
  expect(isThere()).toBeTruthy();
}

it('lead from the protagonist to the water, and from there to the buyer', async () => {
  await tap('feature1003', '職業', '漁夫', 'feature1003060102', '前往');
  await walkUntil(() => game.all(FishGameBaseView).length);
  await tap('bagBtn', 'saleBtn');
  expect(game.all(FishGameBaseView)).toEqual([]);
  await walkUntil(() => game.shows('sellBtn'), '賣魚');
  await tap('allBox', 'sellBtn');
  expect(GameData.itemData.getItemPack(20).itemCount).toBe(0);
});
