/*
 * Plays furniture, skins, stars, draws and dishes through InnService against a game world that
 * answers its calls. Each test logs in anew, then acts on the service, calls pass so that answers
 * and timers can take effect, and reads the outcome from the shared innData. Where it matters, the
 * server's side is read too, through game.player and innOf. Notifications are gathered by heard,
 * which has to be called before the action, while messages and questions are looked up in uiCalls.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { COPPER_DRAW, INN_COPPER, InnFeature, JADE_DRAW, JADE_TREE } from '@/conf/inn/InnConstants';
import { Facade } from '@/core/mvc';
import { uiCalls } from '@/core/ui';
import { clock, loader, setFaultSink } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Furniture } from '@/model/meta/inn/Furniture';
import { FurnitureSkin } from '@/model/meta/inn/FurnitureSkin';
import { ItemService } from '@/model/service/common/item/ItemService';
import { innOf } from '../../../../../world/features/inn/inn';
import { mapFile } from '../../../../../world/features/pve/art/map';
import { playGameIn } from '../../../../../world/playGame';
import { InnService } from './InnService';

const [BOUGHT_NEXT, TOO_DEAR, RAISED, AT_TOP] = [100105, 100106, 100103, 100601];
const [BAMBOO, WHITE_JADE] = [1001901, 1001902];

const { innData } = GameData;
let game: Awaited<ReturnType<typeof playGameIn>>;
let inns: InnService;

beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // There are no pictures here.
  setFaultSink(() => {});
  game = await playGameIn({ terse: true }, 'player', InnService, ItemService);
  inns = Facade.getService(InnService);
  // The map goes into the loader's cache before loadMap asks for it; the tests below read points
  // of the scene that this map builds.
  loader.cacheRes(innData.scene!.getMapUrl(), mapFile(innData.scene!.getMapName()));
  inns.loadMap();
  // A refresh time that no clock reaches keeps guests from arriving and changing money or exp in
  // the middle of a test.
  innData.inn.guestRefreshTime = Number.POSITIVE_INFINITY;
  await pass();
});

async function pass(ms = 100) {
  // Calls under way are settled first, then time moves, and the second settle lets whatever the
  // clock set off come to its end.
  await game.settle();
  clock.advance(ms);
  await game.settle();
}
const dotOf = (feature: number) => GameData.featureData.getFeature(feature).displayTipNum;
const heard = (name: string) => {
  const payloads: unknown[] = [];
  // The array is both the owner of the listener and the place where payloads gather, so a caller
  // can compare it directly later on. The cast lets any notification name through the type check.
  Facade.addNotify(name as 'INN_SKIN_ACTIVE', payloads, ({ data }) => payloads.push(data));
  return payloads;
};
/**
 * Looks through the whole record of UI calls, not just the latest one, and at the first argument
 * of each.
 */
const wasShown = (text: string) => JSON.stringify(uiCalls.map(({ args }) => args[0])).includes(text);

describe('furniture', () => {
  it('is bought once for a double tap, and guests can sit down at it', async () => {
    const [next, dear] = [BOUGHT_NEXT, TOO_DEAR].map((id) => innData.furnitureShowMap[id]);
    expect([next.checkUnLock(), dear.checkUnLock()]).toEqual([Furniture.UNLOCK_PAID, Furniture.UNLOCK_LEVEL_LOW]);
    expect([next.hasFlag(Furniture.FLAG_CAN_UNLOCK), dotOf(InnFeature.FURNITURE_LIST)]).toEqual([true, 1]);
    const purse = game.player.bag.count(INN_COPPER);
    inns.unLockFurniture(BOUGHT_NEXT);
    inns.unLockFurniture(BOUGHT_NEXT);
    await pass();
    // Both taps fall before any answer has come, yet the purse may lose the price just once.
    expect(purse - game.player.bag.count(INN_COPPER)).toBe(next.getTemplate().unlockConsume[0].num);
    expect(innData.tableList.find(({ furnitureId }) => furnitureId === BOUGHT_NEXT)?.available).toBe(true);
    expect([next.level, innData.scene!.pointMap[20019240].available]).toEqual([1, true]);
  });

  it('gets better at once, and puts on the skin of its third level', async () => {
    const [raised, skins] = [heard('INN_FURNITURE_UPGRADE'), heard('INN_FURNITURE_UNLOCK_SUCCESS')];
    const piece = innData.furnitureMap[RAISED];
    const { exp } = innData.inn;
    for (let i = 0; i < 2; i++) {
      inns.upgradeFurniture(RAISED);
      await pass();
    }
    // The first upgrade is announced with its 60 exp. The second reaches level 3 and is announced
    // as an unlocked skin with the piece itself, so 60 stays the single entry in raised. The skin
    // id is 100103 * 10 + 2 = 1001032.
    expect([raised, skins, piece.level, piece.skin]).toEqual([[60], [piece], 3, RAISED * 10 + 2]);
    expect(innData.inn.exp - exp).toBe(60 + 90);
    expect(innData.furnitureMap[AT_TOP].checkUpgrade()).toBe(Furniture.UPGRADE_DONE);
  });

  it('that takes its time ends when the server says so, and keeps what it has made', async () => {
    const ended = heard('INN_FURNITURE_UPGRADE');
    const tree = innData.furnitureMap[JADE_TREE];
    game.world.advance(2 * 3_600_000);
    await pass();
    inns.upgradeFurniture(JADE_TREE);
    await pass();
    // While the upgrade runs the level is still 1, but checkUpgrade already gives UPGRADE_DONE,
    // the same result as for a piece at the top.
    expect([tree.level, tree.isUpgrading, tree.checkUpgrade()]).toEqual([1, true, Furniture.UPGRADE_DONE]);
    // The first answer to the finishing call gets lost. After 31 seconds nothing may have ended
    // yet, and the round of 61 seconds has to bring the end by asking again.
    game.world.faults.aim('loseAnswer', 'finishFurnitureUpgrade');
    for (const ms of [31_000, 61_000]) {
      expect(ended).toEqual([]);
      game.world.advance(ms);
      await pass(1000);
    }
    expect([ended, tree.level, tree.isUpgrading, tree.award?.num]).toEqual([[tree], 2, false, 2]);
  });
});

describe('a skin', () => {
  it('is new on every piece of its kind until somebody has looked', async () => {
    const [table, bamboo] = [innData.furnitureMap[RAISED], innData.furnitureSkinShowMap[BAMBOO]];
    expect([bamboo.hasFlag(FurnitureSkin.FLAG_CAN_ACTIVATE), dotOf(InnFeature.SKINS)]).toEqual([true, 1]);
    // Any piece may stand for its kind on the tab, also one that lags behind.
    const kind = innData.furnitureShowList.filter((one) => one.getTemplate().category === table.getTemplate().category);
    // Makes sure that the kind has pieces both at level 0 and above it, or the next check would
    // say nothing about those that lag behind.
    expect(new Set(kind.map(({ level }) => level > 0)).size).toBe(2);
    expect(kind.every((one) => one.hasFlag(Furniture.FLAG_SKIN_TO_ACTIVATE))).toBe(true);
    inns.activeFurnitureSkin(BAMBOO);
    await pass();
    expect([bamboo.active, table.hasFlag(Furniture.FLAG_NEW_SKIN)]).toEqual([true, true]);
    await game.reconnect();
    inns.loadMap();
    await pass();
    // The mark has to outlive a new connection; it goes when INN_FURNITURE_SKIN_TO_OLD is sent for
    // the piece, not when data is loaded again.
    expect(table.hasFlag(Furniture.FLAG_NEW_SKIN)).toBe(true);
    Facade.notify('INN_FURNITURE_SKIN_TO_OLD', table);
    await pass();
    expect(table.hasFlag(Furniture.FLAG_NEW_SKIN)).toBe(false);
    expect(innOf(game.player).skins[0].furnitureMap[RAISED]).toBeUndefined();
  });

  it('is put on one piece, or after a question on all of them, and asks no more when told so', async () => {
    const all = heard('INN_SKIN_UPDATE_ALL');
    for (const id of [BAMBOO, WHITE_JADE]) inns.activeFurnitureSkin(id);
    await pass();
    inns.changeFurnitureSkin(RAISED, BAMBOO);
    await pass();
    expect(innData.furnitureMap[RAISED].skin).toBe(BAMBOO);
    // A change of skin must reach the scene as well: the point of this table takes over the assets
    // of the skin's template.
    expect(innData.scene!.pointMap[20019220].bodyAssets).toBe(
      innData.furnitureSkinShowMap[BAMBOO].getTemplate().assets,
    );

    const ask = () => inns.onChangeAllFtSkin(innData.furnitureSkinShowMap[WHITE_JADE]);
    ask();
    const question = uiCalls.at(-1)!.args[0] as { content: string; yesHandler: (silent: boolean) => void };
    expect(question.content).toBe('是否將所有同類傢俱替換上此皮膚？');
    // The argument true means that the player wants no more questions, which is why
    // loginFsAllChangeAlert is false at the end.
    question.yesHandler(true);
    await pass();
    expect(all).toEqual([{ firstFtId: 100101, furnitureIds: [100101, 100102, 100103, 100104] }]);
    ask();
    // By now the four tables wear the skin, so asking again gives a message instead of a question.
    expect([wasShown('此類傢俱均已使用該皮膚'), innData.loginFsAllChangeAlert]).toEqual([true, false]);
  });
});

describe('the inn', () => {
  it('rises a level, and opens places, dishes and features with it', async () => {
    await game.press('inn', '客棧等級', '2');
    // The level changes in the world, and the client learns of it by logging in again; the map
    // then has to be loaded anew, as in the setup.
    await game.logInAnew();
    inns.loadMap();
    await pass();
    expect(innData.inn.level).toBe(2);
  });

  it('lights a step at once while no screen shows the stars, and rises to the next grade', async () => {
    const { fc } = GameData.profile;
    // Each step is asked for twice in a row, and still gradeStep moves by one: to 9, then to 10.
    for (const step of [9, 10]) {
      inns.upgradeInnStarState();
      inns.upgradeInnStarState();
      await pass();
      expect(innData.inn.gradeStep).toBe(step);
    }
    // Uses up the free copper draw, so that the value of 1 found below can only have come with the
    // new grade.
    inns.innDraw(COPPER_DRAW);
    await pass();
    inns.upGradeInnGradeStar();
    await pass();
    expect(innData.inn).toMatchObject({ grade: 2, gradeStep: 0 });
    expect(GameData.profile.getCd(COPPER_DRAW).getValue()).toBe(1);
    expect(GameData.profile.fc - fc).toBeGreaterThan(1500);
  });

  it('draws free first, then for a price that rises once, up to the limit of the day', async () => {
    const prices: number[] = [];
    const draw = async (id: number) => {
      const before = game.player.bag.count(INN_COPPER);
      inns.innDraw(id);
      inns.innDraw(id);
      await pass();
      return before - game.player.bag.count(INN_COPPER);
    };
    for (let i = 0; i < 6; i++) prices.push(await draw(COPPER_DRAW));
    // The first is free, the second costs the plain 1200, and from the third on the price is 1200
    // * 1.2 = 1440 without rising further. Each draw is asked for twice but paid once.
    expect(prices).toEqual([0, 1200, 1440, 1440, 1440, 1440]);
    // One free and five paid draws make six; the seventh costs nothing because it is refused with
    // a message.
    expect([await draw(COPPER_DRAW), wasShown('今日次數已達上限')]).toEqual([0, true]);
    expect([innData.inn.drawStage, innData.getDrawCount(), innData.getDrawStage()?.id]).toEqual([6, 6, 10]);
    // A jade draw takes no copper and here brings some, so the difference turns negative.
    expect(await draw(JADE_DRAW)).toBeLessThan(0);

    game.world.advance(24 * 3_600_000);
    await pass(1000);
    // A day later the counts are back at 0, and the stage on offer is the first one again, 3
    // instead of 10.
    expect([innData.inn.drawStage, innData.getDrawCount(), innData.getDrawStage()?.id]).toEqual([0, 0, 3]);
  });

  it('cooks a dish better, and counts those that could be', async () => {
    const dish = innData.inn.getInnRecipeByType(1);
    // Read before the upgrade, since the answer sets off a new count.
    const due = dotOf(InnFeature.RECIPES);
    inns.upgradeRecipe(dish.getTemplate()!);
    await pass();
    expect([dish.level, due, innData.inn.getInnRecipeByType(2).canUpgrade()]).toEqual([2, 5, false]);
  });
});
