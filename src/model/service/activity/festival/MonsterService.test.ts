/*
 * Plays the beast activity through a simulated game, with the services registered for one player.
 * Each test opens the activity, acts through MonsterService and then reads the player's shared
 * data, the dots and the recorded notices. Because requests and tip checks finish later, changes
 * run inside after, which settles the game before anything is compared.
 */
import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { playGame } from '../../../../../world/playGame';
import { ActivityService } from '../ActivityService';
import { type MonsterHit, MonsterService } from './MonsterService';

const [CHARM, TOKEN] = [34000012, 34000013];
const PACKS = 502203;
const [OPEN, END] = ['開啟活動 (3001 a1004 r1002 6001-6021)', '結束活動 (編號)'];

const { monsterData: data } = GameData.profile.activityData;
/**
 * The order here is the order of the numbers in the expectations: attack, quests, packs, exchange.
 */
const dots = () =>
  [FeatureId.MONSTER_ATTACK, FeatureId.MONSTER_QUESTS, PACKS, FeatureId.MONSTER_EXCHANGE].map(
    (id) => GameData.featureData.getFeature(id).displayTipNum,
  );
const held = (id: number) => GameData.itemData.getItemNum(id);

async function start() {
  const game = await playGame('player', ...[ActivityService, MonsterService, ItemService, ShopService, QuestsService]);
  const after = async (change: () => unknown) => {
    change();
    await game.settle();
    // The second round leaves time for work that the first one set off, such as tip checks put off
    // by CallLater.
    await game.settle();
  };
  const service = Facade.getService(MonsterService);
  await game.press('activity', OPEN, '3035');
  await after(() => service.getMonsterTemplateList());
  return { ...game, after, service };
}

it('attacks with ten at once, and pays for each beast', async () => {
  const game = await start();
  const [level, charms, tokens] = [data.monsterLevel, held(CHARM), held(TOKEN)];
  await game.after(() => {
    // The second throw follows before the first is answered, and only one may count: ten charms
    // are gone, not twenty.
    for (let i = 0; i < 2; i++) game.service.attMonster(10);
  });
  const hit = game.notices.find(([name]) => name === 'MONSTER_ATT_SUCC')![1] as MonsterHit;
  expect([held(CHARM), hit.count, hit.kill]).toEqual([charms - 10, 10, data.monsterLevel > level]);
  expect(held(TOKEN) - tokens).toBe(hit.awards?.reduce((sum, { num }) => sum + num, 0) ?? 0);
  // Leaves nine charms, one too few for a throw of ten. None is spent, and the way to get charms
  // opens instead.
  game.world.step(() => game.player.bag.take([{ id: CHARM, num: held(CHARM) - 9 }]));
  await game.settle();
  await game.after(() => game.service.attMonster(10));
  expect([held(CHARM), game.opened.at(-1)]).toEqual([9, ['ItemPathCmd', CHARM]]);
});

it('lights a dot for each page on which something waits', async () => {
  const game = await start();
  // The attack page counts 2, one for a stage award and one for charms in the bag. Once the award
  // is taken, the charms alone keep it at 1.
  expect(dots()).toEqual([2, 0, 1, 1]);
  await game.after(() => game.service.receiveStageAward(data.stageAwardList[1]));
  await game.after(() => game.service.buyMonsterGift(game.service.getGiftList()[0]));
  const { count } = data.exchangeDic[2];
  await game.after(() => game.service.monsterExchange(2));
  expect([data.exchangeDic[2].count, dots()]).toEqual([count + 1, [1, 0, 0, 0]]);
  await game.press('activity', END, '3035');
  expect([data.monsterLevel, data.stageAwardList, data.exchangeList, data.monsterQuestsList]).toEqual([0, [], [], []]);
});

it('shows of each group the quest that comes next', async () => {
  await start();
  const shown = () => data.monsterQuestsList.map(({ templateId }) => templateId);
  expect(shown()).toEqual([77100010, 77100030]);
  const { questsDic } = GameData.questsData;
  for (const id of [77100010, 77100030, 77100040]) questsDic![id].status = 6;
  // 77100040 has the same status set and is still shown, so its group does not vanish from the
  // list.
  expect(shown()).toEqual([77100020, 77100040]);
});
