// Places at which a player was once stuck for good.

import { afterEach, describe, expect, it, vi } from 'vitest';
import { type Command, type Ctor, Facade } from '@/core/mvc';
import { loader, runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ClanForestSceneCmd } from '@/modules/clan/commands';
import { MainCmd } from '@/modules/common/commands';
import { ServerInfoCmd } from '@/modules/login/commands';
import { MazeSceneCmd, PveHangUpSceneCmd, PveSceneCmd } from '@/modules/pve/commands';
import { currentFight, openFight } from '../world/features/fight/fights';
import type { Harm } from '../world/game/Faults';
import { rowsOf } from '../world/sheets';
import { type Game, play } from './play';

const ROBBER = 10050021;

afterEach(() => void vi.restoreAllMocks());

const isOpen = (cls: Function) => Facade.getMediators().some(({ command }) => command instanceof cls);
const standsInScene = (game: Game) =>
  game.until(() => isOpen(MainCmd) && isOpen(PveSceneCmd) && !isOpen(ServerInfoCmd), 'the scene never came');

async function begin(): Promise<Game> {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  return play('player', { login: true });
}

async function tapLogin(game: Game): Promise<void> {
  await game.until(() => game.shows('okBtn'), 'the notice never came');
  await game.rest();
  await game.tap('okBtn');
  await game.tap('loginBtn');
}

/** The script doesn't come until what is given back has been called. */
function holdScript(script: string): () => void {
  const loadScript = loader.loadScript.bind(loader);
  const spy = vi.spyOn(loader, 'loadScript').mockImplementation((name, done) => {
    if (name === script) queueMicrotask(() => runCallback(done, false));
    else loadScript(name, done);
  });
  return () => spy.mockRestore();
}

describe('a login', () => {
  it.each<[Harm, string, text: string]>([
    ['refuse', 'loginPlatform', '操作失敗'],
    ['loseAnswer', 'loginPlatform', '登入失敗'],
    ['cutAfter', 'loginPlatform', '網路連接失敗'],
    ['refuse', 'selectProfile', '操作失敗'],
    ['loseAnswer', 'selectProfile', '登入失敗'],
  ])('can be tried again after %s at %s', async (harm, method, text) => {
    const game = await begin();
    game.world.faults.aim(harm, method);
    await tapLogin(game);
    await game.waitForText(text);
    await game.tap('loginBtn');
    await standsInScene(game);
  });

  it.each<Harm>(['refuse', 'loseAnswer'])('after a loss leaves the next try to the player: %s', async (harm) => {
    const game = await play('player', { whole: true });
    GameData.quicklyLoginKey = '';
    game.world.faults.aim(harm, 'loginPlatform');
    for (const connection of [...game.world.connections]) connection.cut();
    await game.until(() => game.shows('reconnectBtn'), 'the lantern turns for ever');
    await game.tap('reconnectBtn');
    await game.until(() => !game.shows('reconnectBtn') && GameData.tryReconnect === 0);
  });
});

describe('the first scene', () => {
  it('comes when the connection is lost between the profile and it', async () => {
    const game = await begin();
    game.world.faults.aim('cutBefore', 'enter');
    await tapLogin(game);
    await standsInScene(game);
  });

  it.each<Harm>(['refuse', 'loseAnswer'])('is asked for again after %s', async (harm) => {
    const game = await begin();
    game.world.faults.aim(harm, 'enter');
    await tapLogin(game);
    await game.waitForText('進入場景失敗');
    await game.rest();
    await game.tap('重試');
    await standsInScene(game);
  });

  it.each([PveSceneCmd, MainCmd])('is tried again when the script of $name has not come', async (command) => {
    const letCome = holdScript(new command().script);
    const game = await begin();
    await tapLogin(game);
    await game.waitForText('網路連接失敗');
    letCome();
    await game.rest();
    await game.tap('重試');
    await standsInScene(game);
    expect(game.app.surfaceLayer.numChildren).toBeGreaterThan(0);
  });

  it('is not reached past a server screen whose script has not come', async () => {
    const letCome = holdScript(new ServerInfoCmd().script);
    const game = await begin();
    await game.waitForText('網路連接失敗');
    await game.rest();
    await game.tap('重試');
    await game.rest();
    letCome();
    await game.tap('重試');
    await game.until(() => isOpen(ServerInfoCmd));
    expect(game.world.lines.join()).not.toContain('has come');
  });
});

describe('whoever has closed the game', () => {
  const idleScene = rowsOf('pveScene').find(({ hangUp }) => hangUp)!.id;

  it.each<
    [where: string, scene: Ctor<Command>, way: [remote: string, method: string, ...args: unknown[]][], cut?: string]
  >([
    [
      'in the forest of his clan',
      ClanForestSceneCmd,
      [
        ['clanRO', 'refreshForest', 1],
        ['clanRO', 'enterForest'],
      ],
    ],
    [
      'in a maze',
      MazeSceneCmd,
      [
        ['mazeRO', 'refreshTheMaze', 2001, 1],
        ['mazeRO', 'enter', 2001, 1],
      ],
    ],
    [
      'where he idles gets in again though the line breaks on his way, and',
      PveHangUpSceneCmd,
      [['pveRO', 'enterHangUpScene', idleScene, false]],
      'areaGetChatMsg',
    ],
  ])('%s finds himself there again', async (_, scene, way, cut) => {
    const game = await begin();
    const before = await game.world.client('player');
    for (const call of way) await before.call(...call);
    before.close();
    if (cut) game.world.faults.aim('cutBefore', cut);
    await tapLogin(game);
    await game.until(() => isOpen(scene) && !isOpen(ServerInfoCmd), 'he never got there');
  });
});

describe('the start of a fight', () => {
  async function start(harm: Harm) {
    const game = await play('player', { whole: true });
    game.world.step(() => openFight(game.player, 14, ROBBER));
    const startBtn = await game.waitFor('startBtn');
    const record = GameData.fightData.fight!;
    game.world.faults.aim(harm, 'startFight');
    await game.tap(startBtn);
    await game.rest();
    await game.tap('繼續挑戰');
    return { game, record };
  }

  it.each<Harm>(['cutBefore', 'cutAfter', 'loseAnswer'])('brings its actions once after %s', async (harm) => {
    const { game, record } = await start(harm);
    await game.until(() => record.actionList.length, 'the fighters stand for ever');
    await game.settle();
    expect(record.actionList).toHaveLength(currentFight(game.player)!.sent);
  });

  it('leads back to the scene when it is refused', async () => {
    const { game } = await start('refuse');
    await game.until(() => !GameData.fightData.fight && GameData.uiStatus.navigatorFlag.visible, 'the fight stays');
    await game.settle();
    expect(currentFight(game.player)).toBeNull();
  });
});

it('leaves the achievements for the trials, whose way on is the navigation bar', async () => {
  const game = await play('player', { whole: true });
  await game.tapInTurn('feature18001');
  Facade.getService(FeatureService).openFeature(1005);
  await game.rest();
  await game.tapInTurn('feature1001');
  expect(GameData.featureData.selectedNavigate).toBe(1001);
});

describe("the phone's back key", () => {
  const screens = () => Facade.getMediators().map(({ constructor: cls }) => cls.name);

  it.each([
    ['achievements', 18001, 'fairySoundBtn'],
    ['what the player has spent', 29001, '前往'],
    ['the golden house', 31012, 'shopBtn'],
  ])('leads back through %s', async (_, feature, button) => {
    const game = await play('player', { whole: true });
    const scene = screens();
    Facade.getService(FeatureService).openFeature(feature);
    await game.rest();
    const hub = screens();
    await game.tapInTurn(button);
    expect(screens()).not.toEqual(hub);
    for (const before of [hub, scene]) {
      dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
      await game.rest();
      expect(screens()).toEqual(before);
    }
  });
});
