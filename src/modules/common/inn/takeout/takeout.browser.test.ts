import { beforeEach, expect, it } from 'vitest';
import { InnFeature } from '@/conf/inn/InnConstants';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../../test/play';
import { soon, talk } from '../../../../../test/sluice';

const [DUMPLINGS, NOODLES] = [1, 5];

const { innData } = GameData;
let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true, runs: false });
});

/** Accepts an order and walks to the customer, who speaks first. */
async function bring(order: number): Promise<void> {
  await game.press('外送點餐', String(order));
  await game.tap('feature1002');
  await game.tap(await game.waitFor(`feature${InnFeature.TAKEOUT}`));
  await game.tap(await game.waitFor(`accept${order}`));
  await game.tap(await game.waitFor('立即前往'));
  await soon(game, () => GameData.questsData.dialogue, 'nobody speaks');
}

it('brings a meal from the inn to who has ordered it', async () => {
  await bring(DUMPLINGS);
  await talk(game, '交貨');
  await soon(game, () => innData.takeoutScore === 20);
  expect(innData.getAcceptedQuestsInnTakeout()).toBeNull();
});

it('fights a customer for whom the meal is not enough', async () => {
  await bring(NOODLES);
  await talk(game, '打就打');
  await game.tap(await game.waitFor('開始戰鬥'));
  await game.pass(800);
  await game.tap('繼續挑戰');
  for (let i = 0; i < 60 && GameData.fightData.fight; i++) {
    await game.pass(1500);
    await game.tapAt(360, 1150);
  }
  await talk(game, '麵要坨了');
  await soon(game, () => innData.takeoutScore === 20);
});
