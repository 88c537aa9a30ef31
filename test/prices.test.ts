import { expect, it } from 'vitest';
import { ExchangeRow } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { Point, pointer, type Sprite } from '@/engine';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { ShopContext } from '@/model/meta/shop/ShopContext';
import { Team } from '@/model/meta/trial/Team';
import { GuMotherService } from '@/model/service/common/gu/GuMotherService';
import { GuService } from '@/model/service/common/gu/GuService';
import { InnFurnitureService } from '@/model/service/common/inn/InnFurnitureService';
import { InnGrowthService } from '@/model/service/common/inn/InnGrowthService';
import { MailService } from '@/model/service/common/mail/MailService';
import {
  FestivalMonsterChildCmd,
  FortuneCatCmd,
  MergeActivityCmd,
  SharpPlusCmd,
  TowerExchangeCmd,
} from '@/modules/activity/commands';
import { InnDrawCmd, InnInfoCmd, ShopItemBuyCmd } from '@/modules/common/commands';
import { innOf } from '../world/features/inn/inn';
import { type Game, play } from './play';
import { enrich } from './rough/goods';
import { findSamples, openSample, prepareSample } from './sample';

const TROPHY = 36207011;

const jade = () => GameData.itemData.getItemNum(JADE);

/** A finger that doesn't wait for the server. */
function touch(game: Game, node: Sprite): void {
  const { x, y } = node.localToGlobal(new Point(node.width / 2, node.height / 2));
  pointer.down(x, y);
  game.wait(60);
  pointer.up(x, y);
  game.wait(60);
}

/** Each opens exchanges, and names two of which the bag pays for either, but not for both. */
const exchanges: Record<string, (game: Game) => Promise<[number, number]>> = {
  'the beast': async (game) => {
    game.player.bag.take([{ id: TROPHY, num: 8 }]);
    await game.open(FestivalMonsterChildCmd, 50181902);
    return [2, 1];
  },
  blessings: async (game) => {
    await game.open(MergeActivityCmd, GameData.featureData.getFeature(502403));
    return [1, 0];
  },
  'the tower': async (game) => {
    await game.open(TowerExchangeCmd);
    return [4, 3];
  },
  'the sharp festival': async (game) => {
    await game.open(SharpPlusCmd);
    await game.tap('entry4');
    await game.rest();
    return [2, 0];
  },
};

it.each(Object.keys(exchanges))('names the jade for what the exchange before has used up: %s', async (name) => {
  const game = await play('player');
  const chosen = await exchanges[name]!(game);
  const rows = game.all(ExchangeRow as never) as unknown as ExchangeRow[];
  const before = jade();
  for (const row of chosen) touch(game, rows[row]!.button);
  await game.rest();
  const [, asked] = /是否[花使消][費用耗](\d+)/.exec(game.text.replaceAll('\n', '')) ?? [];
  expect([Number(asked) > 0, jade()]).toEqual([true, before]);
  await game.tap('確定');
  await game.rest();
  expect(before - jade()).toBe(Number(asked));
});

it('names on its button the jade that makes up for goods once the question is waved away, and takes no more', async () => {
  const game = await play('player');
  const rows = () => game.all(ExchangeRow as never) as unknown as ExchangeRow[];
  const [first, second] = await exchanges['the sharp festival']!(game);
  const tapOn = async (...buttons: Sprite[]) => {
    const before = jade();
    for (const button of buttons) touch(game, button);
    await game.rest();
    return before - jade();
  };
  // Either can be paid, but not both.
  const chosen = [first, second].map((row) => rows()[row]!.button);
  expect(chosen.map(({ label }) => label)).toEqual(['兌換', '兌換']);
  GameData.sharpData.nextNoConfirm = true;
  expect(await tapOn(...chosen)).toBe(0);
  expect(game.text).toContain('價格已變動，請再次確認');
  // Away with the goods that the first one has brought.
  await game.tapAt(360, 20);
  await game.rest();
  const { label } = chosen[1]!;
  expect([Number(label) > 0, await tapOn(chosen[1]!)]).toEqual([true, Number(label)]);
});

it('asks about no more goods once the popup has closed with the first', async () => {
  const game = await play('player');
  await game.open(ShopItemBuyCmd, new ShopContext(GameData.shopData.getShopItem(202001)!));
  const before = jade();
  await game.tap('buyBtn');
  touch(game, game.find('確定'));
  touch(game, game.find('buyBtn'));
  await game.rest();
  expect([before - jade(), game.text.includes('是否繼續')]).toEqual([50, false]);
});

it.each([
  ['is tapped later', 15_000, 0, ''],
  ['is tapped while another answer is due', 15_000, 0, 'attach'],
  ['has waited for that answer', 12_000, 3100, ''],
])('learns what became of an unanswered exchange before it pays for one that %s', async (_, later, waits, due) => {
  const game = await play('player', { whole: true });
  const { bag } = game.player;
  bag.take([{ id: TROPHY, num: bag.count(TROPHY) - 6 }]);
  await game.open(FestivalMonsterChildCmd, 50181902);
  const rows = game.all(ExchangeRow as never) as unknown as ExchangeRow[];
  const before = jade();
  game.world.faults.aim('loseAnswer', 'monsterExchange');
  touch(game, rows[1]!.button);
  await game.rest();
  await game.pass(later);
  if (due) {
    game.world.faults.aim('loseAnswer', due);
    Facade.getService(MailService).attach([1], true);
  }
  expect([bag.count(TROPHY), GameData.itemData.getItemNum(TROPHY)]).toEqual([0, 6]);
  touch(game, rows[0]!.button);
  await game.pass(waits);
  expect(game.text).toContain('伺服器繁忙，請稍後再試！');
  await game.reconnect();
  expect([GameData.itemData.getItemNum(TROPHY), bag.count(JADE)]).toEqual([0, before]);
  touch(game, rows[0]!.button);
  await game.rest();
  expect(game.text.replaceAll('\n', '')).toContain('是否花費20抵扣');
});

it.each<[string, string, (game: Game) => Promise<Sprite>]>([
  [
    'innDraw',
    '剩',
    async (game) => {
      game.player.counter(CounterId.INN_JADE_DRAWS).spend();
      await game.open(InnDrawCmd);
      return game.find('drawBtn');
    },
  ],
  [
    'fortuneCat',
    '本次消耗',
    async (game) => {
      await game.open(FortuneCatCmd);
      return game.find('startBtn');
    },
  ],
])('takes no more than stands there where the last answers of %s were lost', async (method, cost, open) => {
  const game = await play('player', { whole: true });
  const button = await open(game);
  const read = () => game.text.split('\n').find((line) => line.includes(cost));
  for (let lost = 1; lost <= 2; lost++) {
    const price = read();
    game.world.faults.aim('loseAnswer', method);
    touch(game, button);
    await game.pass(15_500);
    const paid = game.player.bag.count(JADE);
    expect(read()).toBe(price);
    touch(game, button);
    await game.rest();
    expect([game.player.bag.count(JADE), game.text.includes('伺服器繁忙')]).toEqual([paid, true]);
    await game.reconnect();
    expect([read() === price, jade()]).toEqual([false, paid]);
  }
});

it.each<[string, () => () => void]>([
  [
    'a fight',
    () => {
      GameData.fightData.fight = new FightRecord();
      return () => (GameData.fightData.fight = null);
    },
  ],
  [
    'a team',
    () => {
      GameData.teamPointData.team = new Team();
      return () => (GameData.teamPointData.team = null);
    },
  ],
])('pays nothing in %s after a lost answer, and logs in anew as soon as the player is out', async (_, enter) => {
  const game = await play('player', { whole: true });
  await game.open(FortuneCatCmd);
  const button = game.find('startBtn');
  game.world.faults.aim('loseAnswer', 'fortuneCat');
  touch(game, button);
  await game.pass(15_500);
  const leave = enter();
  const paid = game.player.bag.count(JADE);
  touch(game, button);
  await game.rest();
  expect([game.player.bag.count(JADE), game.text.includes('伺服器繁忙')]).toEqual([paid, true]);
  await game.pass(3000);
  expect(jade()).not.toBe(paid);
  leave();
  await game.until(() => jade() === paid);
});

it.each<[string, () => void]>([
  ['upgradeFurniture', () => Facade.getService(InnFurnitureService).upgradeFurniture(100103)],
  ['upgradeStar', () => Facade.getService(GuService).upgradeStar(Object.values(GameData.guData.guMap)[0]!)],
  ['wash', () => Facade.getService(GuService).wash(Object.values(GameData.guData.guMap)[0]!)],
  ['renameGuMu', () => Facade.getService(GuMotherService).renameGuMu('小蠱')],
  ['upgradeRecipe', () => Facade.getService(InnGrowthService).upgradeRecipe(GameConfig.getRecipesTemplate(1, 1)!)],
])('takes the goods for %s only when it is known what became of the last one', async (method, step) => {
  const game = await play('player', { whole: true });
  game.world.step(() => enrich(game.player));
  let asked = 0;
  game.world.watchers.add((call) => void (call.method === method && asked++));
  step();
  await game.pass(2000);
  for (let lost = 1; lost <= 2; lost++) {
    game.world.faults.aim('loseAnswer', method);
    step();
    await game.pass(15_500);
    step();
    await game.rest();
    expect([asked, game.text.includes('伺服器繁忙')]).toEqual([1 + lost, true]);
    await game.reconnect();
    await game.rest();
  }
  step();
  await game.rest();
  expect(asked).toBe(4);
});

it.each([
  ['battle/opponents', '換一批', 'refreshChallengeList'],
  ['card/upgrade', '升級', 'upgradeMonthCard'],
  ['mirage/award', '免費領取', 'receiveMirageAward'],
  ['warriorup/summon', '召喚1次', 'lottery'],
])('takes nothing at %s that nobody has read of, where the last answer was lost', async (name, label, method) => {
  const [sample] = await findSamples([name]);
  const game = await prepareSample({ ...sample!, from: 'scene' });
  game.world.step(() => enrich(game.player));
  await openSample(game, sample!);
  game.world.faults.aim('loseAnswer', method);
  await game.tap(label);
  await game.pass(15_500);
  const paid = game.player.bag.count(JADE);
  await game.tap(label);
  expect([game.player.bag.count(JADE), game.text.includes('伺服器繁忙')]).toEqual([paid, true]);
});

it('names no value that the inn lacks for its next level where the answer to the last rise was lost', async () => {
  const game = await play('player', { whole: true });
  const { inn } = innOf(game.player);
  await game.open(InnInfoCmd);
  const { level } = inn;
  game.world.faults.aim('loseAnswer', 'upgradeInnLevel');
  await game.tap('升級');
  await game.pass(15_500);
  // A guest has paid.
  game.world.step(() => game.player.push(4303, { exp: inn.exp }));
  await game.tap('升級');
  expect(game.text).toContain('伺服器繁忙');
  await game.reconnect();
  expect(GameData.innData.inn.level).toBe(level + 1);
});

it('asks no more whether to make up for goods that have come meanwhile', async () => {
  const game = await play('player');
  const { bag } = game.player;
  bag.take([{ id: TROPHY, num: bag.count(TROPHY) }]);
  await game.open(FestivalMonsterChildCmd, 50181902);
  const [row] = game.all(ExchangeRow as never) as unknown as ExchangeRow[];
  touch(game, row!.button);
  await game.rest();
  expect(game.text).toContain('抵扣？');
  game.world.step(() => bag.give([{ id: TROPHY, num: 50 }]));
  await game.rest();
  expect(game.text).not.toContain('抵扣？');
});
