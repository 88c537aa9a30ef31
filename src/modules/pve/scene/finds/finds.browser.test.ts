import { beforeEach, expect, it, vi } from 'vitest';
import { GuideView } from '@/component/guide/GuideView';
import { FeatureId } from '@/conf/feature/FeatureId';
import { COPPER, JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { Point, pointer } from '@/engine';
import { PromptData } from '@/model/meta/feature/PromptData';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { CircleTreasureService } from '@/model/service/activity/circle/CircleTreasureService';
import { FestivalDumplingService } from '@/model/service/activity/festival/FestivalDumplingService';
import { FestivalWalkService } from '@/model/service/activity/festival/FestivalWalkService';
import { OpenWeaponService } from '@/model/service/activity/open/OpenWeaponService';
import { GuRumorService } from '@/model/service/common/gu/GuRumorService';
import { type Game, play } from '../../../../../test/play';
import {
  enterScene,
  heroOf,
  SLUICE,
  sceneOf,
  soon,
  standAt,
  talk,
  tapFigure,
  tapGround,
  untilFree,
} from '../../../../../test/sluice';
import { doneIn } from '../../../../../world/features/pve/scenes';

const [MILL, TO_SLUICE] = [1008, 10080001];
const [WINCH, WHEEL, RAFT, PLATE, CIRCLE, CRATE] = [10090011, 10090013, 10090014, 10090015, 10090016, 10090017];
const [CHEST, TOAD, LOCKED, MIMIC] = [10090031, 10090032, 10090033, 10090034];
const [KEEPER, ROBBER, CHILD, STELE, STATUE, SHINE] = [10090041, 10090042, 10090043, 10090044, 10090051, 10090061];
const [TALK, HOLD_GUIDE] = [1009001501, 301];

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true, terse: true });
  // They would lie over the southernmost things of the scene.
  for (const { id } of GameData.promptData.getListByType(PromptData.TYPE_ICON)) GameData.promptData.removePrompt(id);
  vi.spyOn(GameData.promptData, 'addPrompt').mockImplementation(() => {});
});

const point = (id: number) => sceneOf(game).scene!.pointMap[id];
const held = (id: number) => GameData.itemData.getItemNum(id);

async function use(id: number): Promise<void> {
  await tapFigure(game, id);
  await soon(game, () => !heroOf(game).path);
}

async function takeAwards(): Promise<void> {
  await soon(game, () => game.text.includes('點擊'), 'no awards showed');
  await game.pass(1500);
  await game.tapAt(360, 1150);
  await game.pass(1200);
}

async function winFight(): Promise<void> {
  await game.tap(await game.waitFor('開始戰鬥'));
  await game.pass(800);
  await game.tap('繼續挑戰');
  for (let i = 0; i < 100 && GameData.fightData.fight; i++) {
    await game.pass(1500);
    if (game.text.includes('點擊')) await game.tapAt(360, 1150);
  }
  expect(!GameData.fightData.fight, game.text).toBe(true);
}

it('leads from the mill over the bridge, the water and the foot switch, and back by the transport', async () => {
  await enterScene(game, MILL);
  sceneOf(game).standParty({ x: 2420, y: 1600 });
  await game.pass(200);
  await tapFigure(game, TO_SLUICE);
  await soon(game, () => sceneOf(game)?.scene?.templateId === SLUICE);
  await untilFree(game);

  await standAt(game, 800, 960);
  await tapGround(game, 1040, 960);
  await untilFree(game);
  expect(heroOf(game).x).toBeLessThan(890);
  await use(WINCH);
  expect(GameData.questsData.showGear).toBe(true);
  await untilFree(game);
  expect([GameData.questsData.showGear, sceneOf(game).findWay({ x: 1300, y: 960 })]).toEqual([
    false,
    expect.any(Array),
  ]);

  // It moves nothing and says nothing.
  await standAt(game, 1300, 860);
  await use(WHEEL);
  await takeAwards();
  expect(heroOf(game).locked).toBe(false);

  await standAt(game, 1500, 1200);
  expect(sceneOf(game).findWay({ x: 1420, y: 1700 })).toBeNull();
  await use(RAFT);
  await untilFree(game);
  expect(heroOf(game)).toMatchObject({ x: 1420, y: 1640 });

  await tapGround(game, 1700, 1716);
  await talk(game);
  await untilFree(game);
  expect(point(PLATE).y).toBeCloseTo(1772, -0.5);

  await standAt(game, 1960, 1800);
  await use(CIRCLE);
  await untilFree(game);
  expect(heroOf(game)).toMatchObject({ x: 560, y: 1560 });
  expect(doneIn(game.player, SLUICE).gearStatus).toEqual({ [WINCH]: true, [WHEEL]: true, [PLATE]: true });
});

it('opens a gear also when the player leaves while it turns', async () => {
  await standAt(game, 800, 960);
  await use(WINCH);
  expect(GameData.questsData.showGear).toBe(true);
  await enterScene(game, MILL);
  expect([GameData.questsData.showGear, doneIn(game.player, SLUICE).gearStatus]).toEqual([false, { [WINCH]: true }]);
});

it('pushes a box square by square, and keeps it there over a reconnect', async () => {
  await standAt(game, 1600, 1000);
  for (const x of [1890, 2030]) {
    await use(CRATE);
    await untilFree(game);
    expect(point(CRATE)).toMatchObject({ x, y: 870 });
  }
  await game.reconnect();
  expect(point(CRATE).x).toBe(2030);
  expect(sceneOf(game).scene!.map!.findPoint({ x: 2030, y: 870 })).toBe(false);
});

it('opens each kind of box, and frees the hero when one is refused', async () => {
  await game.press('水鬼回到舊水閘');
  await standAt(game, 400, 900);
  const copper = held(COPPER);
  await use(CHEST);
  await takeAwards();
  expect([held(COPPER) - copper, point(CHEST).action]).toEqual([600, 'attack']);
  await use(CHEST);
  await soon(game, () => game.text.includes('裡面空空如也'));
  expect(point(CHEST).available).toBe(false);

  await standAt(game, 400, 1450);
  await use(LOCKED);
  await soon(game, () => game.text.includes('擊敗場景中所有妖怪'));
  expect([heroOf(game).locked, sceneOf(game).getPoint(LOCKED)!.hasEffect('maze_box_lock')]).toEqual([false, true]);

  await standAt(game, 600, 1760);
  for (const _knock of [1, 2]) {
    await use(TOAD);
    await talk(game);
    await game.pass(300);
  }
  expect([held(COPPER) - copper, point(TOAD).available, heroOf(game).locked]).toEqual([608, true, false]);
});

it('wakes the monster in a box, which goes once it is beaten', async () => {
  const signs = () => sceneOf(game).miniMapView.mapContent.contentView.pointView.children.filter((one) => one.visible);
  await standAt(game, 1560, 1190);
  const before = signs().length;
  await use(MIMIC);
  await soon(game, () => point(MIMIC).isGuardPoint());
  await winFight();
  await untilFree(game);
  expect([point(MIMIC).available, signs().length]).toEqual([false, before - 1]);
});

it('breaks the statue only with a full hold, and frees the hero when the line breaks during one', async () => {
  const hold = async (ms: number) => {
    const { x, y } = (await game.waitFor('hammerBtn')).localToGlobal(new Point(62, 62));
    pointer.down(x, y);
    await game.pass(ms);
    return () => pointer.up(x, y);
  };
  delete GameData.profile.simpleData.guide[HOLD_GUIDE];
  await standAt(game, 460, 1760);
  const jade = held(JADE);
  await use(STATUE);
  await talk(game, '砸開它');
  (await hold(600))();
  await talk(game, '再砸一次');
  expect(GameData.pveData.breakStoneFail).toBe(true);

  await game.waitFor('hammerBtn');
  await game.pass(500);
  expect(GuideView.current()?.id).toBe(HOLD_GUIDE);
  const letGo = await hold(80);
  await game.reconnect();
  letGo();
  await untilFree(game);
  expect([game.shows('hammerBtn'), GameData.pveData.oldWeapon]).toEqual([false, 0]);

  await standAt(game, 460, 1760);
  await use(STATUE);
  await talk(game, '砸開它');
  (await hold(1700))();
  await soon(game, () => !point(STATUE).available);
  await game.pass(200);
  expect([held(JADE) - jade, heroOf(game).locked]).toEqual([20, false]);
});

it('collects a shining point, and lets the other one fade', async () => {
  await standAt(game, 520, 760);
  await game.press('流光出現', '15');
  const copper = held(COPPER);
  await game.pass(400);
  await use(SHINE);
  await takeAwards();
  expect(held(COPPER) - copper).toBe(150);
  await game.world.advance(16_000);
  await game.pass(2000);
  expect(sceneOf(game).scene!.playerList).toHaveLength(1);
});

it('has surprises that follow, give up, switch, fight and are read', async () => {
  const { commonData } = GameData.profile;
  const takeChild = async () => {
    await standAt(game, 500, 1040);
    await use(CHILD);
    await talk(game);
    await soon(game, () => commonData.followList.includes(CHILD));
  };
  await takeChild();
  await enterScene(game, MILL);
  await talk(game);
  expect(commonData.followList).not.toContain(CHILD);

  await takeChild();
  await standAt(game, 1500, 1080);
  await use(KEEPER);
  await talk(game, '閘下有什麼？');
  await takeAwards();
  expect([commonData.followList.includes(CHILD), point(KEEPER).getDialogue()]).toEqual([false, 1009004102]);

  await standAt(game, 560, 1400);
  await use(ROBBER);
  await talk(game, '那就打一場');
  await winFight();
  await takeAwards();
  expect(point(ROBBER).available).toBe(false);

  await standAt(game, 2000, 1760);
  await use(STELE);
  await soon(game, () => game.text.includes('閘成於大旱之年'));
  expect(sceneOf(game).scene!.finishSurprise).toEqual([100903, 100902, 100904]);
});

it('offers what events have put into the scene: ore, a rumour, a walk, a treasure, and a guest for a dumpling', async () => {
  const { openWeaponData, guData, circleTreasureData: hunt, featureData } = GameData;
  const asked = (service: any, method: string) =>
    vi.spyOn(Facade.getService<any>(service), method).mockImplementation(() => {});
  const isOpen = featureData.isFeatureOpen.bind(featureData);
  vi.spyOn(featureData, 'isFeatureOpen').mockImplementation((id) => [501823, 3100807].includes(id) || isOpen(id));

  const pickMine = asked(OpenWeaponService, 'pickMine');
  const ore = { name: '玄鐵', assets: GameData.pveData.currScene!.role!.bodyAssets };
  const place = { scene: SLUICE, x: 560, y: 760 };
  openWeaponData.mineObject = {
    7: {
      id: 7,
      available: true,
      getPointTemplate: () => place,
      getTypeTemplate: () => ore,
      isOverTime: () => false,
    } as never,
  };
  await standAt(game, 520, 1040);
  sceneOf(game).scene!.updateMines();
  await use(-7);
  await soon(game, () => pickMine.mock.calls.length);
  openWeaponData.mineRecordObject = { 7: {} as never };
  await use(-7);
  await soon(game, () => game.text.includes('不可重複開採'));
  expect(pickMine.mock.calls).toEqual([[7]]);

  const findGuRumor = asked(GuRumorService, 'findGuRumor');
  const figure = Object.assign(new RoleData(), { id: 9001, x: 420, y: 900, bodyAssets: ore.assets });
  figure.pointType = RoleData.TYPE_RUMOUR;
  const template = { hide: true, randomDialogue: () => TALK };
  guData.guRumorMap = { 3: { id: 3, getRoleData: () => figure, getTemplate: () => template } as never };
  sceneOf(game).scene!.playerEnter(figure);
  await use(figure.id);
  await talk(game);
  expect(findGuRumor.mock.calls).toEqual([[3]]);
  await game.tap(await game.waitFor('closeBtn'));
  await game.rest();

  const finishWalk = asked(FestivalWalkService, 'finishFestivalWalk');
  const walk = { id: 5, day: 1, scene: SLUICE, pos: { x: 440, y: 1200 }, dramaId: 0, dialogueId: TALK };
  const { walks } = GameData.festivalData;
  const { festivalWalkMap } = walks;
  walks.festivalWalkMap = { 5: { hasFlag: () => false, getTemplate: () => walk } as never };
  await tapGround(game, 420, 1180);
  await game.tap(await game.waitFor('offerBtn'));
  await talk(game);
  expect(finishWalk.mock.calls).toEqual([[5]]);
  walks.festivalWalkMap = festivalWalkMap;

  const dig = asked(CircleTreasureService, 'pickCircleTreasure');
  const treasure = { id: 2, scene: SLUICE, pointX: 520, pointY: 800, getTypeTemplate: () => ({ radius: 120 }) };
  Object.assign(hunt, { openUseAlert: true, treasureList: [treasure] });
  Facade.notify('CIRCLE_TREASURE_SHOW');
  await game.tap(await game.waitFor('compassBtn'));
  expect(hunt.lastUseTime).toBeGreaterThan(0);
  await soon(game, () => game.text.includes('寶物在'));
  await soon(game, () => !game.shows('pointer'));
  await tapGround(game, 520, 860);
  await game.tap(await game.waitFor('offerBtn'));
  await soon(game, () => dig.mock.calls.length);
  expect(dig.mock.calls).toEqual([[2]]);
  await soon(game, () => !sceneOf(game).circleTreasureView);
  // Whoever stands on one needn't take a step.
  Facade.notify('CIRCLE_TREASURE_SHOW');
  expect(sceneOf(game).circleTreasureView).toBeTruthy();
  Object.assign(hunt, { openUseAlert: false, treasureList: [] });
  Facade.notify('CIRCLE_TREASURE_SHOW');

  const give = asked(FestivalDumplingService, 'receiveDumplingNpcAward');
  await game.world.step(() => game.player.bag.give([{ id: 23010002, num: 1 }], true));
  const guest = { received: false, type: 1, dialogues: [], compareDumpling: () => TALK };
  GameData.festivalData.dumplings.dumplingDialogueMap = { [KEEPER]: guest as never };
  await standAt(game, 1500, 1080);
  await use(KEEPER);
  await game.tap(await game.waitFor('贈送餃子'));
  await game.tap(await game.waitFor('okBtn'));
  await talk(game);
  expect([give.mock.calls, heroOf(game).locked]).toEqual([[[KEEPER]], false]);
});

it('takes the awards of passed scenes from the main view, one and then all', async () => {
  const received = () => GameData.pveData.pveSceneAwardList.map((award) => award.received);
  await soon(game, () => sceneOf(game));
  await game.pass(500);
  await game.tap('sceneAwardBtn');
  await game.tap(await game.waitFor('點擊領取'));
  await takeAwards();
  expect(received().filter(Boolean)).toHaveLength(2);
  await game.tap('receiveBtn');
  expect([received(), GameData.featureData.getFeature(FeatureId.SCENE_AWARD).displayTipNum]).toEqual([
    [true, true, true, true],
    0,
  ]);
});
