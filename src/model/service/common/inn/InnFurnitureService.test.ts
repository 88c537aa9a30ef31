/*
 * Runs the furniture service against a simulated game with a player's inn, from the request to the
 * answer and on to the flags, dots and room points. Each test opens its own game and lets it
 * settle before acting. After a request, `game.pass()` gives the answer and the postponed checks
 * time to arrive; expectations that skip it rely on work done at once.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { INN_COPPER, InnFeature, JADE_TREE } from '@/conf/inn/InnConstants';
import { Facade } from '@/core/mvc';
import { uiCalls } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { Furniture } from '@/model/meta/inn/Furniture';
import { FurnitureSkin } from '@/model/meta/inn/FurnitureSkin';
import { UIStatus } from '@/model/meta/UIStatus';
import { dotOf, openInn, shutDoor, wasShown } from '../../../../../test/inn';
import { innOf } from '../../../../../world/features/inn/inn';
import { InnFurnitureService } from './InnFurnitureService';
import { InnService } from './InnService';

/**
 * Named for the part each piece plays here. TOO_DEAR is in fact held back by a level, as its
 * UNLOCK_LEVEL_LOW shows.
 */
const [BOUGHT_NEXT, TOO_DEAR, RAISED, AT_TOP] = [100105, 100106, 100103, 100601];
const [BAMBOO, WHITE_JADE] = [1001901, 1001902];

let service: InnFurnitureService;
const { innData } = GameData;
let game: Awaited<ReturnType<typeof openInn>>;
beforeEach(async () => {
  game = await openInn('player');
  shutDoor();
  await game.pass();
  service = Facade.getService(InnFurnitureService);
});
/**
 * Call it before the action: the array fills as notifications arrive and holds nothing from
 * earlier. The array is also the listener's owner, so two calls don't get in each other's way. The
 * cast merely satisfies the type; other names work too.
 */
const heard = (name: string) => {
  const payloads: unknown[] = [];
  Facade.addNotify(name as 'INN_SKIN_ACTIVE', payloads, ({ data }) => payloads.push(data));
  return payloads;
};

describe('furniture', () => {
  it('is bought once for a double tap, and guests can sit down at it', async () => {
    const [next, dear] = [BOUGHT_NEXT, TOO_DEAR].map((id) => innData.furnitureShowMap[id]);
    expect([next.checkUnLock(), dear.checkUnLock()]).toEqual([Furniture.UNLOCK_PAID, Furniture.UNLOCK_LEVEL_LOW]);
    expect([next.hasFlag(Furniture.FLAG_CAN_UNLOCK), dotOf(InnFeature.FURNITURE_LIST)]).toEqual([true, 1]);
    const purse = game.player.bag.count(INN_COPPER);
    // In the room it would be put up before the player's eyes.
    GameData.uiStatus.removeSceneFlag(UIStatus.SCENE_FLAG_INN);
    service.unLockFurniture(BOUGHT_NEXT);
    // Sent while the first request is still open; the purse below must have paid a single price.
    service.unLockFurniture(BOUGHT_NEXT);
    await game.pass();
    expect(purse - game.player.bag.count(INN_COPPER)).toBe(next.getTemplate().unlockConsume[0].num);
    expect(innData.tableList.find(({ furnitureId }) => furnitureId === BOUGHT_NEXT)?.available).toBe(true);
    // The point is available because the service itself put the piece up, the room not being
    // shown.
    expect([next.level, innData.scene!.pointMap[20019240].available]).toEqual([1, true]);
  });

  it('gets better at once, and puts on the skin of its third level', async () => {
    const [raised, skins] = [heard('INN_FURNITURE_UPGRADE'), heard('INN_FURNITURE_UNLOCK_SUCCESS')];
    const piece = innData.furnitureMap[RAISED];
    const { exp } = innData.inn;
    for (let i = 0; i < 2; i++) {
      service.upgradeFurniture(RAISED);
      await game.pass();
    }
    // Two upgrades, yet one entry in each list: the first announces its 60 experience, the second
    // brings a skin and is announced as an unlock instead. The skin's id is 100103 × 10 + 2 =
    // 1001032.
    expect([raised, skins, piece.level, piece.skin]).toEqual([[60], [piece], 3, RAISED * 10 + 2]);
    // The second upgrade's 90 counts as well, although no notification carried it.
    expect(innData.inn.exp - exp).toBe(60 + 90);
    expect(innData.furnitureMap[AT_TOP].checkUpgrade()).toBe(Furniture.UPGRADE_DONE);
  });

  it('calls for the player also when a piece can only be raised, as long as he can pay for it', async () => {
    const { FLAG_CAN_UNLOCK, FLAG_NEW_SKIN, FLAG_CAN_UPGRADE } = Furniture;
    const due = () =>
      [FLAG_CAN_UNLOCK, FLAG_NEW_SKIN, FLAG_CAN_UPGRADE].map((flag) =>
        innData.furnitureShowList.some((piece) => piece.hasFlag(flag)),
      );
    // With everything affordable bought, the dot can rest on nothing but an upgrade.
    for (const piece of innData.furnitureShowList)
      if (piece.hasFlag(FLAG_CAN_UNLOCK)) service.unLockFurniture(piece.templateId);
    await game.pass();
    expect([due(), dotOf(InnFeature.FURNITURE_LIST)]).toEqual([[false, false, true], 1]);
    // Without copper no upgrade can be paid for, so the last reason for the dot goes.
    game.world.step(() => game.player.bag.drop([INN_COPPER]));
    await game.pass();
    expect([due(), dotOf(InnFeature.FURNITURE_LIST)]).toEqual([[false, false, false], 0]);
  });

  it('that takes its time ends when the server says so, and keeps what it has made', async () => {
    const ended = heard('INN_FURNITURE_UPGRADE');
    const tree = innData.furnitureMap[JADE_TREE];
    // Gives the tree two hours to produce something; the award of 2 at the end must outlast the
    // upgrade.
    game.world.advance(2 * 3_600_000);
    await game.pass();
    service.upgradeFurniture(JADE_TREE);
    await game.pass();
    // The level stays at 1 while the time runs, and a second upgrade is refused with the same
    // result as at the top level.
    expect([tree.level, tree.isUpgrading, tree.checkUpgrade()]).toEqual([1, true, Furniture.UPGRADE_DONE]);
    // The first report gets no answer, so the upgrade can end only if the service reports again.
    game.world.faults.aim('loseAnswer', 'finishFurnitureUpgrade');
    // After 31 seconds the upgrade is over and reported in vain. Another 61 seconds exceed the 60
    // seconds that the service waits before it repeats itself.
    for (const ms of [31_000, 61_000]) {
      expect(ended).toEqual([]);
      game.world.advance(ms);
      await game.pass(1000);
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
    // Two different values mean that the kind has both owned and unowned pieces, so the next check
    // covers both.
    expect(new Set(kind.map(({ level }) => level > 0)).size).toBe(2);
    expect(kind.every((one) => one.hasFlag(Furniture.FLAG_SKIN_TO_ACTIVATE))).toBe(true);
    service.activeFurnitureSkin(BAMBOO);
    await game.pass();
    expect([bamboo.active, table.hasFlag(Furniture.FLAG_NEW_SKIN)]).toEqual([true, true]);
    // What the client remembered is replaced by the server's data, so the flag can last only if
    // the server keeps it too.
    await game.reconnect();
    Facade.getService(InnService).loadMap();
    await game.pass();
    expect(table.hasFlag(Furniture.FLAG_NEW_SKIN)).toBe(true);
    Facade.notify('INN_FURNITURE_SKIN_TO_OLD', table);
    await game.pass();
    expect(table.hasFlag(Furniture.FLAG_NEW_SKIN)).toBe(false);
    // Looks into the server's own record: the mark is gone there as well, and would not return
    // with the next login.
    expect(innOf(game.player).skins[0].furnitureMap[RAISED]).toBeUndefined();
  });

  it('has a dot until the player has left the furniture', async () => {
    const canActivate = () =>
      innData.furnitureSkinShowList.filter((skin) => skin.hasFlag(FurnitureSkin.FLAG_CAN_ACTIVATE));
    for (const { templateId } of canActivate()) service.activeFurnitureSkin(templateId);
    await game.pass();
    // Nothing is left to activate, so the dot now rests on FLAG_NEW alone.
    expect([canActivate(), dotOf(InnFeature.SKINS)]).toEqual([[], 1]);
    Facade.notify('INN_FURNITURE_VIEW_CLOSE');
    // No pass is needed, as closing the view works out this dot at once.
    expect(dotOf(InnFeature.SKINS)).toBe(0);
  });

  it('is put on one piece, or after a question on all of them, and asks no more when told so', async () => {
    const all = heard('INN_SKIN_UPDATE_ALL');
    for (const id of [BAMBOO, WHITE_JADE]) service.activeFurnitureSkin(id);
    await game.pass();
    service.changeFurnitureSkin(RAISED, BAMBOO);
    await game.pass();
    expect(innData.furnitureMap[RAISED].skin).toBe(BAMBOO);
    expect(innData.scene!.pointMap[20019220].bodyAssets).toBe(
      innData.furnitureSkinShowMap[BAMBOO].getTemplate().assets,
    );

    const ask = () => service.onChangeAllFtSkin(innData.furnitureSkinShowMap[WHITE_JADE]);
    ask();
    // The question is the latest call to the interface; its handler is run by hand in place of a
    // tap on yes.
    const question = uiCalls.at(-1)!.args[0] as { content: string; yesHandler: (silent: boolean) => void };
    expect(question.content).toBe('是否將所有同類傢俱替換上此皮膚？');
    // True also switches the question off for this login.
    question.yesHandler(true);
    await game.pass();
    // RAISED is among the four although it wore another skin, and the first id is that of the
    // first record.
    expect(all).toEqual([{ firstFtId: 100101, furnitureIds: [100101, 100102, 100103, 100104] }]);
    ask();
    // Every owned piece wears the skin by now, so an alert takes the place of the question.
    expect([wasShown('此類傢俱均已使用該皮膚'), innData.loginFsAllChangeAlert]).toEqual([true, false]);
  });
});
