import { beforeEach, expect, it } from 'vitest';
import { EffectView, GoodsCard } from '@/component';
import { FightLayout } from '@/conf/FightLayout';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { Point, Rect } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { FightService } from '@/model/service/pve/fight/FightService';
import { MazeLevelService } from '@/model/service/pve/maze/MazeLevelService';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import { FightView } from '@/modules/fight/core/FightView';
import { GameApp } from '@/view';
import { type Game, play } from '../../../../../test/play';
import { fillPuzzle } from '../../../../../test/smallGames';
import { openFight } from '../../../../../world/features/fight/fights';
import { MazeScenePointView } from './MazeScenePointView';
import { MazeSceneView } from './MazeSceneView';

const [TUTORIAL, CELLAR] = [2001, 2002];
const [SPOILS, PROPS] = [80, 82];
const [BRANCH_FIGHT, ROBBER] = [14, 10050021];
/** A dialogue. */
const WITH_A_WAY_OUT = 2002004;

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
});

const view = () => game.all(MazeSceneView)[0];
const level = () => view()?.level;
const hero = () => level().role!.roleData!;
const points = () => GameData.mazeData.pointList;
const figureOf = (point: MazePoint) => game.all(MazeScenePointView).find((figure) => figure.point === point)!;

async function enter(maze: number, floor = 1): Promise<void> {
  Facade.getService(MazeService).refreshTheMaze(maze, 1);
  await game.waitFor('exitBtn');
  if (floor > 1) await game.press('迷宮第幾層', String(floor));
  await game.rest(1500);
}

/** Puts the hero near a point, and has the player tap it. */
async function meet(point: MazePoint): Promise<void> {
  hero().setPath(null);
  Object.assign(hero(), { x: point.x - 150, y: point.y + 30, protectTime: 0 });
  level().role!.place();
  level().checkCenter();
  await game.rest(100);
  if (!GameData.fightData.fight) await game.tap(figureOf(point));
  await game.rest();
}

/** Whoever could bring more heroes is asked. */
async function fight(): Promise<void> {
  await game.tap(await game.waitFor('開始戰鬥'));
  await game.rest(800);
  if (game.text.includes('繼續挑戰')) await game.tap('繼續挑戰');
  await endFight();
}

async function endFight(): Promise<void> {
  for (let i = 0; i < 100 && GameData.fightData.fight; i++) {
    await game.pass(1500);
    if (game.text.includes('點擊')) await game.tapAt(360, 1150);
  }
  expect(!GameData.fightData.fight, game.text).toBe(true);
  await game.rest(1500);
}

async function listen(): Promise<void> {
  await game.until(() => game.text.includes('繼續'));
  while (game.text.includes('繼續')) await game.tapAt(360, 1150);
  await game.rest();
}

const middleOf = ({ x, y, width, height }: Rect) => new Point(x + width / 2, y + height / 2);
const isFree = () => !hero().locked && !hero().isPaused && level().contentLayer.mouseEnabled;

it.each([
  [TUTORIAL, 1],
  [CELLAR, 2],
])('has fighters and cells on firm ground in maze %i, level %i, also on another stage', async (maze, floor) => {
  await enter(maze, floor);
  await meet(points().find((point) => point.isPoint())!);
  await game.tap(await game.waitFor('開始戰鬥'));
  await game.rest(800);
  if (game.text.includes('繼續挑戰')) await game.tap('繼續挑戰');
  await game.until(() => !!FightView.instance);
  const inTheAir = () => {
    const { attacker, defender } = GameData.fightData.fight!;
    const fighters = [...attacker.warriorList, ...defender.warriorList];
    const cells = FightView.instance!.getChildAt(0).graphics.cmds.map((cmd) => middleOf(cmd.getBounds(new Rect())));
    expect(cells.length).toBeGreaterThan(14);
    const places = [...fighters.map(({ pos, side }) => FightLayout.getPosition(pos, side)), ...cells];
    return places.filter((place) => !level().contentPanel.hasGround(place));
  };
  expect(inTheAir()).toEqual([]);
  await game.resize(1580);
  expect(inTheAir()).toEqual([]);
});

it('goes on with a fight in which the connection was lost, and then lets the player leave', async () => {
  await enter(TUTORIAL);
  await meet(points().find((point) => point.isPoint())!);
  await game.tap(await game.waitFor('開始戰鬥'));
  await game.rest(800);
  if (game.text.includes('繼續挑戰')) await game.tap('繼續挑戰');
  await game.until(() => game.all(FightView)[0], 'the fight never came');
  await game.reconnect();
  await game.rest();
  expect(game.all(FightView)).toHaveLength(1);
  await endFight();
  expect([game.all(MazeSceneView).length, isFree(), GameData.mazeData.killPointNum]).toEqual([1, true, 1]);
  await game.tapInTurn('exitBtn', '確定');
  await game.until(() => !level(), 'the maze never closed');
});

it.each([
  [
    'another fight opens',
    () => {
      game.world.step(() => openFight(game.player, BRANCH_FIGHT, ROBBER));
      return game.settle();
    },
  ],
  ['the connection is lost', () => game.reconnect()],
])('stands again after %s while it fades into a fight', async (_, strike) => {
  await enter(TUTORIAL);
  const fights = Facade.getService(FightService);
  Facade.getService(MazeLevelService).attackMonster(points().find((point) => point.isPoint())!.id);
  await game.until(() => fights.isFightComing());
  await strike();
  await game.rest(1500);
  await game.tap(await game.waitFor('backBtn'));
  await game.rest(1500);
  const { mainUI } = view().panels;
  expect([isFree(), mainUI.alpha, level().dynamicLayer.alpha, fights.isFightComing()]).toEqual([true, 1, 1, false]);
  await game.tapInTurn('exitBtn', '確定');
  await game.until(() => !level(), 'the maze never closed');
});

it('fights a guard, who leaves his spoils, and keeps the wounds', async () => {
  await enter(TUTORIAL);
  const guard = points().find((point) => point.isPoint())!;
  await meet(guard);
  await fight();
  expect([isFree(), figureOf(guard), level().dropItemList.length]).toEqual([true, undefined, 3]);
  const { warriorList, killPointNum } = GameData.mazeData;
  expect([killPointNum, warriorList.some(({ hp, totalHp }) => hp < totalHp)]).toEqual([1, true]);
  const spoils = GameData.itemData.getItemPack(SPOILS).itemCount;
  expect(spoils).toBeGreaterThan(0);
  await game.pass(4500);
  expect(level().dropItemList).toEqual([]);
});

it('tells of a goal that a fight has reached after the fight', async () => {
  await enter(TUTORIAL);
  await meet(points().find((point) => point.isPoint())!);
  await game.tap(await game.waitFor('開始戰鬥'));
  await game.rest(800);
  if (game.text.includes('繼續挑戰')) await game.tap('繼續挑戰');
  const isReached = () => GameData.mazeData.getShowTargetList().some(({ available }) => available);
  await game.until(() => !!FightView.instance && isReached(), 'the fight never counted');
  await game.pass(1500);
  expect([!!GameData.fightData.fight, game.text.includes('任務完成')]).toEqual([true, false]);
  await endFight();
  await game.until(() => game.text.includes('任務完成'), 'nobody told of the goal');
});

it('reaches a guard from every side', async () => {
  await enter(CELLAR, 2);
  const guard = named('守橋石怪');
  for (const [dx, dy] of [
    [97, 149],
    [-151, 83],
    [-113, -127],
    [171, -61],
    [33, 181],
    [160, 7],
  ]) {
    Object.assign(hero(), { x: guard.x + dx, y: guard.y + dy, protectTime: 0 });
    level().role!.place();
    level().checkCenter();
    await game.rest(100);
    await game.tap(figureOf(guard));
    await game.tap(await game.waitFor('backBtn'));
    await game.rest(1500);
  }
});

it('asks before the boss, and lets the hero go who declines or leaves', async () => {
  await enter(CELLAR, 3);
  const boss = points().find((point) => point.isBoss())!;
  await meet(boss);
  expect(game.text).toContain('挑戰迷宮首領後將無法放棄迷宮，是否確認挑戰？');
  await game.tap('cancelBtn');
  await game.rest(1500);
  expect([isFree(), GameData.fightData.fight]).toEqual([true, null]);
  await meet(boss);
  await game.tap('yesBtn');
  await game.tap(await game.waitFor('backBtn'));
  await game.rest(1500);
  expect([isFree(), GameData.fightData.fight, level().dynamicLayer.alpha]).toEqual([true, null, 1]);
});

it('lets him go on who breaks off the talk before a fight', async () => {
  await enter(TUTORIAL);
  const guard = points().find((point) => point.isPoint())!;
  const talkative = Object.create(guard.getPointTemplate(), { fightStartDialogue: { value: WITH_A_WAY_OUT } });
  guard.getPointTemplate = () => talkative;
  await meet(guard);
  await game.tap(await game.waitFor('先離開'));
  await game.rest(1500);
  expect([isFree(), GameData.fightData.fight]).toEqual([true, null]);
  await meet(guard);
  await game.tap(await game.waitFor('修復石門'));
  await game.waitFor('開始戰鬥');
});

it.each([
  ['refuses the fight', 'refuse', 1500],
  ['never answers', 'loseAnswer', 11_000],
] as const)('lets him go on when the server %s', async (_, harm, ms) => {
  await enter(TUTORIAL);
  for (const call of ['attackMonster', 'checkFightExist']) game.world.faults.aim(harm, call);
  await meet(points().find((point) => point.isPoint())!);
  await game.pass(ms);
  expect([isFree(), game.text.includes('開始戰鬥')]).toEqual([true, false]);
});

it('lets him go home whose run has ended while the way there was shut', async () => {
  await enter(CELLAR);
  game.world.faults.refuse('場景繁忙', 'enter');
  await game.tapInTurn('exitBtn', '放棄迷宮', 'yesBtn');
  await game.rest();
  expect(GameData.mazeData.getOpenMaze()).toBeNull();
  await game.tapInTurn('achieveBtn', 'closeBtn');
  await game.tap('exitBtn');
  await game.until(() => !game.all(MazeSceneView).length);
});

it('opens a box once, and one that waits for the last monster only then', async () => {
  await enter(CELLAR, 2);
  const [box, waiting] = points().filter((point) => point.isBox());
  await meet(waiting);
  expect(waiting.boxOpen).toBe(0);
  expect(isFree()).toBe(true);
  await meet(box);
  await game.pass(3000);
  expect([box.boxOpen, isFree()]).toEqual([1, true]);
  expect(GameData.itemData.getItemPack(SPOILS).itemCount).toBe(2);
});

const named = (name: string) => points().find((point) => point.getPointTemplate().name === name)!;

/** Whether the hero could walk there from where he stands. */
function leadsTo(point: MazePoint): boolean {
  const end = GameData.mazeData.findPath(hero().x, hero().y, point.x, point.y)?.at(-1);
  return !!end && Math.hypot(end.x - point.x, end.y - point.y) < 200;
}

it('knocks at a box, which turns into a monster and goes after him', async () => {
  await enter(CELLAR);
  const mimic = points().find((point) => point.getPointTemplate().collect === 2)!;
  await meet(mimic);
  await listen();
  await game.until(isFree);
  expect([mimic.boxClick, mimic.boxOpen]).toEqual([1, 0]);
  await meet(mimic);
  const monster = GameData.mazeData.pointMap[mimic.id];
  expect([monster === mimic, monster.isAlive()]).toEqual([false, true]);
  await fight();
  expect([monster.isAlive(), figureOf(monster), isFree()]).toEqual([false, undefined, true]);
});

it('pulls a lever, and the stones in the way are gone', async () => {
  await enter(CELLAR);
  const behind = points().find((point) => point.isSpring())!;
  await meet(named('機關'));
  expect(leadsTo(behind)).toBe(false);
  await game.until(() => named('落石').hasFlag(1) && isFree());
  expect([leadsTo(behind), level().lockCenter]).toEqual([true, false]);
});

it('opens a gate whose picture is put together, and keeps it shut for who leaves it', async () => {
  await enter(CELLAR, 2);
  const gate = named('石門');
  await meet(gate);
  await game.tap(await game.waitFor('修復石門'));
  await game.waitFor('puzzleList');
  await game.tap('closeBtn');
  expect([gate.hasFlag(1), isFree(), game.text.includes('石門尚未修復')]).toEqual([false, true, true]);
  await meet(gate);
  await game.tap(await game.waitFor('修復石門'));
  await game.waitFor('puzzleList');
  await fillPuzzle(game, 9);
  await game.waitForText('拼圖完成');
  await game.pass(1500);
  // Nobody could see it yet.
  expect(level().getMazePointView(gate.id)!.alpha).toBe(1);
  await game.tapAt(360, 1260);
  await game.until(() => gate.hasFlag(1) && isFree());
  await game.pass(1500);
  expect(gate.isBlocking()).toBe(false);
});

it('opens a gate at a tap once its picture is whole, though the server has refused or never heard of it', async () => {
  await enter(CELLAR, 2);
  const gate = () => named('石門');
  await meet(gate());
  await game.tap(await game.waitFor('修復石門'));
  await game.waitFor('puzzleList');
  game.world.faults.aim('refuse', 'finishGame');
  await fillPuzzle(game, 9);
  await game.waitForText('拼圖完成');
  await game.pass(1500);
  await game.tapAt(360, 1260);
  await game.rest();
  game.world.faults.aim('cutBefore', 'finishGame');
  await meet(gate());
  await game.reconnect();
  expect([gate().hasFlag(1), isFree()]).toEqual([false, true]);
  await meet(gate());
  // What lies behind it shows first.
  await game.pass(1500);
  await game.tapAt(360, 1260);
  await game.until(() => gate().hasFlag(1) && isFree());
});

it.each([
  ['機關', 1, 'openSwitch'],
  ['石門', 2, 'finishGame'],
] as const)('shows %s as opened once the server refuses to open it again', async (name, floor, method) => {
  await enter(CELLAR, floor);
  const point = () => named(name);
  game.world.faults.aim('loseAnswer', method);
  Facade.getService(MazeLevelService)[method](point().id);
  await game.rest(16_000);
  expect(point().hasFlag(1)).toBe(false);
  await meet(point());
  await game.until(() => point().hasFlag(1) && isFree());
  expect(game.all(MazeSceneView).length).toBe(1);
});

it('frees the box that has waited for the last monster', async () => {
  await enter(CELLAR);
  const [guard, ...others] = points().filter((point) => point.isAlive());
  for (const other of others) other.addFlag(1);
  const box = level().getMazePointView(points().find((point) => point.isPastBox())!.id)!;
  expect(box.hasEffect('maze_box_lock')).toBe(true);
  await meet(guard);
  await fight();
  await game.until(isFree);
  expect([box.hasEffect('maze_box_lock'), level().lockCenter]).toEqual([false, false]);
});

/** The camera goes there. */
async function findExit(): Promise<void> {
  const exit = GameData.mazeData.getExit()!;
  Object.assign(hero(), { x: exit.x - 300, y: exit.y, protectTime: Number.MAX_SAFE_INTEGER });
  level().role!.place();
  await game.until(() => hero().locked, 'the exit was never shown');
}

it.each([300, 1100])('shows the exit and then the bridge, won %i ms later, and frees the hero', async (gap) => {
  await enter(CELLAR, 2);
  const [guard, bridge] = [named('守橋石怪'), named('吊橋')];
  await findExit();
  game.wait(gap);
  Facade.notify('MAZE_OPEN_SWITCH', guard.id);
  await game.pass(12_000);
  expect([bridge.hasFlag(1), isFree(), GameData.mazeData.role?.lockFight]).toEqual([true, true, false]);
});

it('frees the hero after a fight that has come while the camera was on its way to the exit', async () => {
  await enter(CELLAR, 2);
  await findExit();
  Facade.getService(MazeLevelService).attackMonster(named('守橋石怪').id);
  await game.tap(await game.waitFor('backBtn'));
  await game.pass(3000);
  expect([isFree(), GameData.mazeData.role?.lockFight, level().lockCenter]).toEqual([true, false, false]);
});

it('takes the bridge over from whoever has guarded it', async () => {
  await enter(CELLAR, 2);
  const bridge = named('吊橋');
  await meet(named('守橋石怪'));
  await fight();
  await game.until(() => bridge.hasFlag(1) && isFree());
  expect([named('守橋石怪').isAvailable(), bridge.isBlocking(), level().getMazePointView(bridge.id)!.alpha]).toEqual([
    false,
    false,
    1,
  ]);
});

it('looks at the exit that he finds on his way, and no longer says that he is on it', async () => {
  await enter(CELLAR, 2);
  const { mazeData } = GameData;
  const { width, height, sceneList } = mazeData;
  const exit = mazeData.getExit()!;
  const { surfaceLayer } = GameApp.getInstance();
  const signs = () => surfaceLayer.children.filter((sprite) => sprite instanceof EffectView).length;
  for (const room of sceneList) room.entered = true;
  hero().protectTime = Number.MAX_SAFE_INTEGER;
  Facade.notify('MAZE_NAVIGATE', { mouseX: exit.x, mouseY: exit.y, width, height });
  expect(signs()).toBe(1);
  await game.until(() => exit.hasFlag(MazePoint.FLAG_FOUND) && isFree(), 'he never came back from the exit');
  expect([!!hero().path, signs()]).toEqual([false, 0]);
});

it('heals at a spring and with drugs, but not the dead', async () => {
  await enter(CELLAR);
  await game.press('迷宮夥伴全員受傷');
  const [first, second] = GameData.mazeData.warriorList;
  const before = first.hp;
  await meet(points().find((point) => point.isSpring())!);
  expect(first.hp).toBeGreaterThan(before);
  await game.press('迷宮夥伴全員受傷');
  const [service, pack] = [Facade.getService(MazeLevelService), GameData.itemData.getItemPack(PROPS)];
  const { id, num } = pack.getItemByTemplateId(80100002)!;
  for (let tap = 0; tap < 2; tap++) service.cure(second.templateId, id, 1);
  await game.settle();
  expect([second.hpPercent > 0.6, pack.getItemCount(80100002)]).toEqual([true, num - 1]);
  await game.press('迷宮夥伴全員陣亡');
  service.cure(second.templateId, id, 1);
  await game.settle();
  expect([second.hp, game.text.includes('當前夥伴已陣亡')]).toEqual([0, true]);
});

it('takes one blessing from an altar, and is free also when that is refused', async () => {
  await enter(CELLAR);
  const altar = points().find((point) => point.isAltar())!;
  game.world.faults.refuse('祭壇沒有回應', 'selectMazeBuff');
  for (const buffs of [0, 1]) {
    expect(game.shows('buffListView')).toBe(false);
    await meet(altar);
    await game.tap(await game.waitFor('選擇'));
    await game.rest();
    expect([GameData.mazeData.buffList.length, game.text.includes('祭壇祝福'), isFree()]).toEqual([buffs, false, true]);
  }
  await meet(altar);
  expect(game.text).not.toContain('祭壇祝福');
});

it('buys from a trader, claims the target for it, and finds both in the bags', async () => {
  await enter(CELLAR);
  const trader = points().find((point) => point.isTrader())!;
  const salves = GameData.itemData.getItemPack(PROPS).getItemCount(80100001);
  await meet(trader);
  await listen();
  await game.until(() => game.all(GoodsCard)[0]);
  await game.rest();
  await game.tap(game.all(GoodsCard).find(({ data }) => data?.award.id === 80100001)!.button);
  await game.rest();
  await game.tap(await game.waitFor('確定'));
  await game.rest();
  expect(GameData.itemData.getItemPack(PROPS).getItemCount(80100001)).toBe(salves + 2);
  await game.tap('closeBtn');
  await game.tap(await game.waitFor('questsBg'));
  await game.tap(await game.waitFor('領取'));
  await game.rest();
  expect(GameData.mazeData.targetList.filter(({ received }) => received)).toHaveLength(1);
  expect(GameData.itemData.getItemPack(SPOILS).itemCount).toBe(2);
  await game.tapAt(360, 1150);
  await game.rest();
  await game.tap('closeBtn');
  const taps: string[] = [];
  for (const tap of ['POINT_CLICK', 'STATUS_CLICK']) view().on(tap, null, () => taps.push(tap));
  await game.tap(figureOf(trader).statusView);
  expect(taps).toHaveLength(1);
});

it('beats the boss, leaves by the exit that he has guarded, and takes the spoils home', async () => {
  await enter(CELLAR, 3);
  await meet(points().find((point) => point.isBoss())!);
  await game.tap('yesBtn');
  await fight();
  await game.until(isFree);
  const jade = GameData.itemData.getItemNum(JADE);
  const found = GameData.itemData.getItemPack(SPOILS).getItemCount(JADE);
  view().pathNpcRole(GameData.mazeData.getExit()!);
  await game.tap(await game.waitFor('離開迷宮'));
  await game.until(() => !GameData.mazeData.getOpenMaze());
  await game.rest();
  expect(GameData.itemData.getItemNum(JADE)).toBeGreaterThanOrEqual(jade + found);
  expect([SPOILS, PROPS].map((pack) => GameData.itemData.getItemPack(pack).itemCount)).toEqual([0, 0]);
});
