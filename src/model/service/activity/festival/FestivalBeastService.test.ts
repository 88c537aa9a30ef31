/*
 * Drives the festival beast through a played game world and reads the outcome from the shared
 * GameData records, the notices raised and the views shown. Each test calls start(), which opens
 * activity 6019 and fetches the beasts, then acts through the service or a labelled switch and
 * lets the game settle before it expects anything. The records are taken from GameData once, at
 * the top, so these tests also rely on the service changing them in place.
 */
import { beforeEach, expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { setSources } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { playGameIn } from '../../../../../world/playGame';
import { ActivityService } from '../ActivityService';
import { type BeastHit, FestivalBeastService } from './FestivalBeastService';
import { FestivalPackService } from './FestivalPackService';

const [SMALL, ROCKET, MANE] = [36207001, 36207003, 36207011];
const [OPEN, END] = ['開啟活動 (3001 a1004 r1002 6001-6021)', '結束活動 (編號)'];

const { featureData, festivalData, itemData } = GameData;
const { beast: record, trophies } = festivalData;
/**
 * Gives the beast, the exchange and the ranks in that order. The service sets at most 2 on the
 * beast's own feature, so a displayed 5 there holds more than that one count.
 */
const dots = () =>
  [FeatureId.FESTIVAL_BEAST, FeatureId.BEAST_EXCHANGE, FeatureId.BEAST_RANKS].map(
    (id) => featureData.getFeature(id).displayTipNum,
  );
/**
 * Received wins over available, so an award that carries both flags reads as taken and not as due.
 */
const states = (awards: { available: boolean; received: boolean }[]) =>
  awards.map(({ available, received }) => (received ? 'taken' : available ? 'due' : ''));

// Chance gives its middle: no hit is critical.
beforeEach(() => void setSources({ chance: () => 0.5 }));

const services = [ActivityService, FestivalBeastService, FestivalPackService, ItemService];

async function start() {
  const game = await playGameIn({ terse: true }, 'player', ...services);
  const service = Facade.getService(FestivalBeastService);
  // What the change returns is not awaited; the two settles are what give requests and their
  // answers time to arrive.
  const after = async (change: () => unknown) => {
    change();
    await game.settle();
    await game.settle();
  };
  await game.press('activity', OPEN, '6019');
  // Asked for explicitly, because renew() in the service leaves the templates out.
  await after(() => service.getMonsterTemplateList());
  // A function, so that each call reads the notices raised up to then.
  const hits = () =>
    game.notices.flatMap(([name, hit]) => (name === 'FESTIVAL_MONSTER_ATT_SUCC' ? [hit as BeastHit] : []));
  return { ...game, after, service, hits };
}

it('beats two beasts with one rocket', async () => {
  const game = await start();
  await game.press('activity', END, '6019');
  expect([record.monsterTemplateList, record.monsterStageAwardList, trophies.list]).toEqual([[], [], []]);
  await game.press('activity', OPEN, '6019');
  await game.after(() => game.service.attMoster(ROCKET));
  const [{ kill, hurts, awards }] = game.hits();
  // One throw gives three hurts and takes the floor to 2, so the remaining damage goes on to the
  // next beast.
  expect([kill, hurts.length, record.monsterFloor, states(record.monsterStageAwardList)[0]]).toEqual([
    true,
    3,
    2,
    'due',
  ]);
  expect(awards!.map(({ id }) => id)).toContain(MANE);
});

it('fells the beast with each tenth throw, and tells so at once', async () => {
  const game = await start();
  await game.press('festival', '下一擲令年獸虛弱');
  await game.after(() => game.service.attMoster(SMALL));
  // The beast stood and changeWeak is true, so false !== true makes it weak.
  expect([game.hits()[0].changeWeak, record.monsterWeak, record.monsterWeakComboCount]).toEqual([true, true, 0]);
  await game.after(() => game.service.attMoster(SMALL));
  // The second throw brings no change, so true !== false keeps it weak, while the combo goes from
  // 0 to 1.
  expect([game.hits()[1].rate, record.monsterWeak, record.monsterWeakComboCount]).toEqual([2, true, 1]);
});

it('counts what is on its way against the bag', async () => {
  const game = await start();
  // Leaves exactly two, so that the second throw below is the last one possible.
  game.world.step(() => game.player.bag.take([{ id: SMALL, num: itemData.getItemNum(SMALL) - 2 }]));
  await game.settle();
  const left = () => game.service.hasBanger(SMALL);
  const seen = [left()];
  for (let i = 0; i < 2; i++) {
    // Not settled between throws: the bag still holds both, and only the throws in flight bring
    // what is left from 2 to 1 and then to 0.
    game.service.attMoster(SMALL);
    seen.push(left());
  }
  expect(seen).toEqual([true, true, false]);
  await game.settle();
  expect([itemData.getItemNum(SMALL), game.service.isThrowing()]).toEqual([0, false]);
});

it('gives the awards of the player and of the server once', async () => {
  const game = await start();
  const all = () => [
    states(record.monsterStageAwardList).slice(0, 3),
    states(record.monsterTotalAwardList).slice(0, 3),
  ];
  expect([all(), dots()]).toEqual([
    [
      ['taken', 'due', ''],
      ['taken', 'due', ''],
    ],
    [5, 1, 1],
  ]);
  await game.after(() => {
    // Both rounds run before the game settles, so the second finds the award still marked
    // available. Holding back the repeated request is what keeps it to one award of each kind.
    for (let i = 0; i < 2; i++) {
      game.service.receiveMonsterStageAward(record.monsterStageAwardList[1]);
      game.service.receiveMonsterTotalAward();
    }
  });
  // The beast's count falls by 2: its stage award no longer waits, and the ranks' count has gone
  // from 1 to 0.
  expect([all(), dots()]).toEqual([
    [
      ['taken', 'taken', ''],
      ['taken', 'taken', ''],
    ],
    [3, 1, 0],
  ]);
  expect(game.shown('AwardResultView.alert').length).toBe(2);
});

it('puts nobody on a cloud whose place is still free', async () => {
  const game = await start();
  const place = (rank: number, id: number) => ({
    rank,
    id,
    name: '',
    monsterFloor: 0,
    bodyAssets: 0,
    avatar: 0,
    avatarBox: 0,
  });
  // Rank 2 comes with id 0, which stands for a free place, so only the key of rank 1 is expected.
  await game.after(() => game.player.push(65808, [place(1, 7), place(2, 0)]));
  expect(Object.keys(record.getMonsterTop(5))).toEqual(['1']);
});

it('makes up with jade for what an exchange lacks, and reminds of it when it can be had', async () => {
  const game = await start();
  const [jade, mane] = [JADE, MANE].map((id) => itemData.getItemNum(id));
  const { consumeList, jadePrice } = trophies.map[1];
  const missing = consumeList[0].num - mane;
  await game.after(() => game.service.monsterExchange(1));
  // The manes held are used up first, and each one missing costs jadePrice.
  expect([itemData.getItemNum(JADE), itemData.getItemNum(MANE)]).toEqual([jade - missing * jadePrice, 0]);
  expect([trophies.map[1].boughtCount, dots()[1]]).toEqual([1, 0]);
  // The reminder is set before the goods come, so the count of 1 has to follow from the change in
  // the bag alone.
  await game.after(() => game.service.remindMonsterExchange(4, true));
  game.world.step(() => game.player.bag.give([{ id: MANE, num: 2 }]));
  await game.settle();
  expect([trophies.map[4].remind, dots()[1]]).toEqual([true, 1]);
});
