import { beforeEach, describe, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { AlertView, AwardResultView, TipsView } from '@/core/ui';
import { runCallback } from '@/engine';
import { FarmLand } from '@/model/meta/career/FarmLand';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { ageText, logText } from '@/modules/major/career/farmer/farmNews';
import { DateUtil } from '@/utils/DateUtil';
import { MINUTE } from '@/utils/spans';
import { playGameIn } from '../../../../../world/playGame';
import { CareerService } from './CareerService';
import { FarmerService } from './FarmerService';

const [RICE, MELON, COIN] = [240200003, 240200004, 10100028];
const INFO = 1003060301;

const { careerData, itemData, featureData } = GameData;
const { farmerInfo } = careerData;
const farmer = () => Facade.getService(FarmerService);
const land = (pos: number) => farmerInfo.farmLandMap[pos];
const tipsOf = (id: number) => featureData.getFeature(id).displayTipNum;

let game: Awaited<ReturnType<typeof playGameIn>>;
const [alert, confirm, awards, tip] = [vi.fn(), vi.fn(), vi.fn(), vi.fn()];
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  for (const spy of [alert, confirm, awards, tip]) spy.mockClear();
  game = await playGameIn({ terse: true }, 'player', ItemService, FightService, CareerService, FarmerService);
  vi.spyOn(DateUtil, 'now').mockImplementation(() => game.world.clock.now());
  Object.assign(AlertView, { alert, confirm });
  Object.assign(AwardResultView, { alert: awards });
  Object.assign(TipsView, { showAlert: tip });
});

function pass(ms: number) {
  game.world.advance(ms);
  DateUtil.tick();
}

describe('the own farm', () => {
  it('sows, ripens by time alone, and is reaped with a prompt and a red dot', async () => {
    farmer().plant(1, 240100001);
    await game.settle();
    expect([land(1).plant, land(1).canReap()]).toEqual([1, false]);
    pass(2 * MINUTE);
    expect(land(1).canReap()).toBe(true);
    const num = land(1).getReapNum();
    const harvests = vi.fn();
    Facade.addNotify('FARM_REAP_SUCC', harvests, ({ data: [reaped, scores] }) => harvests(reaped, scores));
    farmer().reap(land(1));
    await game.settle();
    expect(harvests).toHaveBeenCalledWith([{ pos: 1, itemTemplateId: 240200001, itemNum: num }], []);
    expect(land(1).plant).toBe(0);
  });

  it('tells of ripe crops once, and again when another has ripened', async () => {
    const isPrompted = () => GameData.promptData.getListByType(1).some(({ id }) => id === 1019);
    pass(1000);
    expect([isPrompted(), tipsOf(FeatureId.FARM)]).toEqual([true, 1]);
    runCallback(GameData.promptData.getListByType(1).find(({ id }) => id === 1019)!.callBack);
    alert.mock.calls[0][0].cancelHandler();
    expect([isPrompted(), land(3).prompted]).toEqual([false, true]);
    await game.press('career', '作物全熟');
    pass(1000);
    expect(isPrompted()).toBe(true);
    // The answers to the harvest go down with the line.
    farmer().allReap();
    await game.reconnect();
    pass(1000);
    expect([isPrompted(), tipsOf(FeatureId.FARM)]).toEqual([false, 0]);
  });

  it('reaps all that is ripe, counts the contest, and says when nothing is', async () => {
    await game.press('activity', '開啟活動 (3001 a1004 r1002 6001-6021)', 'a1010');
    farmer().plant(1, 240100001);
    await game.settle();
    pass(2 * MINUTE);
    const scores = vi.fn();
    Facade.addNotify('FARM_REAP_SUCC', scores, ({ data }) =>
      scores(
        data[0].length,
        data[1].map(({ id }) => id),
      ),
    );
    farmer().allReap();
    await game.settle();
    expect(scores).toHaveBeenCalledWith(3, [10200026]);
    farmer().allReap();
    expect(tip).toHaveBeenCalledWith('沒有可收取的作物');
  });

  it('unlocks plots one after another, and raises them by levels', async () => {
    const marks = () => farmerInfo.farmLandList.map((one) => one.flags);
    expect(marks()).toEqual([2, 2, 2, 0, 2, 4, 0, 0, 0]);
    farmer().unLockLand(6);
    await game.settle();
    expect([land(6).level, land(7).hasFlag(FarmLand.FLAG_UNLOCK)]).toEqual([1, false]);
    farmer().upgradeLand(4);
    expect(confirm).not.toHaveBeenCalled();
    farmer().upgradeLand(1);
    expect(alert.mock.lastCall![0].content).toContain('<#g>6<#n>級可升級');
    farmer().upgradeLand(2);
    expect(confirm.mock.lastCall![0].content).toMatch(/將<#o>2號土地<#n>升至<#o>沃土<#n>？\n.*<#g>\+20%<#n>/);
    confirm.mock.lastCall![0].yesHandler();
    // The sign over the plot takes a second tap before the answer.
    farmer().upgradeLand(2);
    const again = confirm.mock.lastCall![0];
    const price = () => again.offer.write().content.match(/>(\d+)</)[1];
    expect([again.until(), price()]).toEqual([false, '200']);
    await game.settle();
    expect([land(2).level, again.until(), price()]).toEqual([2, true, '600']);
  });

  it('has its locked plots also when the server tells only of the others', async () => {
    const { pos, level } = land(1);
    farmerInfo.dropData();
    const empty = { levelAwardReceiveds: [], plantActived: [], plantCountInfo: {}, plantReapInfo: {}, recordTime: 0 };
    game.answer(3117, { ...empty, farmLands: [{ pos, level }] });
    expect(farmerInfo.farmLandList.map((one) => [one.pos, one.isLocked()])).toEqual(
      [1, 2, 3, 4, 5, 6, 7, 8, 9].map((at) => [at, at > 1]),
    );
    expect([land(2), land(3)].map((one) => one.hasFlag(FarmLand.FLAG_UNLOCK))).toEqual([true, false]);
    game.answer(3101, { pos: 2, level: 1 });
    expect([land(1), land(2), land(3)].map((one) => one.level)).toEqual([level, 1, 0]);
  });

  it('sells crops and no seeds, and counts only crops in the full store', async () => {
    const coins = itemData.getItemNum(COIN);
    farmer().sellFarm([
      itemData
        .getItemPack(25)
        .getItemList()
        .find(({ templateId }) => templateId === RICE)!.id,
    ]);
    await game.settle();
    expect([itemData.getItemNum(RICE), itemData.getItemNum(COIN) - coins]).toEqual([0, 28 * 5]);
    const before = tipsOf(INFO);
    await game.world.step(() => game.world.player('player', '1').bag.give([{ id: MELON, num: 1000 }]));
    await game.settle();
    expect(tipsOf(INFO)).toBe(before + 1);
  });
});

describe('other farms', () => {
  const open = async () => {
    farmer().getFarmList();
    await game.settle();
  };
  const ripe = () => farmerInfo.areaOtherFarmList.flatMap((farm) => farm.farmLandList).filter((one) => one.canSteal());

  it('are marked by what can be done there, and only those of other servers can be stolen from', async () => {
    await open();
    expect([farmerInfo.otherFarmList.length, farmerInfo.areaOtherFarmList.length]).toEqual([4, 4]);
    expect(farmerInfo.areaOtherFarmList.map(({ flags }) => flags)).toContain(1);
    expect(farmerInfo.otherFarmList.some((farm) => farm.hasFlag(1))).toBe(false);
  });

  it('wake a guard with every third theft, who has to be beaten for the loot', async () => {
    await open();
    for (let i = 0; i < 3; i++) {
      const [{ profileId, pos }] = ripe();
      farmer().steal(profileId, pos);
      await game.settle();
      if (i < 2) expect(awards).toHaveBeenCalledTimes(i + 1);
    }
    expect(awards).toHaveBeenCalledTimes(2);
    expect([farmerInfo.fightAward?.length, GameData.fightData.fight?.type]).toEqual([1, 40]);
  });

  it.each([1, 3])('bring the guard also whose bark got lost with the line: theft %i', async (thefts) => {
    await open();
    for (let i = 1; i <= thefts; i++) {
      const [{ profileId, pos }] = ripe();
      if (i === thefts) game.world.faults.aim('cutAfter', 'steal');
      farmer().steal(profileId, pos);
      await game.settle();
    }
    await game.reconnect();
    await game.settle();
    expect(GameData.fightData.fight?.type).toBe(thefts === 3 ? 40 : undefined);
  });

  it('thank a helper', async () => {
    await open();
    const dry = farmerInfo.otherFarmList.concat(farmerInfo.areaOtherFarmList).flatMap((farm) => farm.farmLandList);
    const plot = dry.find((one) => one.hasEventByType(2))!;
    const coins = itemData.getItemNum(COIN);
    farmer().finishEvent(plot, 2);
    await game.settle();
    expect([plot.hasEventByType(2), itemData.getItemNum(COIN) - coins]).toEqual([false, 10]);
  });
});

it.each([
  [{ templateId: 1, dataList: ['沈聽雨', String(RICE)] }, /沈聽雨.*晚香稻/],
  [{ templateId: 3, dataList: ['2', '17', String(RICE)] }, /2號土地.*17斤.*晚香稻/],
  [{ templateId: 4, dataList: ['<b>#r', '2'] }, /&lt;b.*乾旱/],
])('writes the news %j', (log, text) => {
  expect(logText(log)).toMatch(text);
});

it.each([
  [90 * MINUTE, '1小時'],
  [86_400_000, '1天'],
  [59_999, '59秒'],
])('tells that %i ms were %s ago', (ms, text) => {
  expect(ageText(ms)).toBe(text);
});
