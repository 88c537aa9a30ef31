import { Facade } from '@/core/mvc';
import { loader } from '@/engine';
import { FightRecord } from '@/model/meta/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/services';
import { FightCmd } from '@/modules/fight/commands';
import type { FightView } from '@/modules/fight/core/FightView';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { fightScripts, scriptedFight } from '../world/game/fight/scripts';
import { simulateFight } from '../world/game/fight/simulateFight';
import { openScript } from '../world/game/fights';
import type { Game } from './play';

/** A whole fight of the world by its name, to be watched. */
export function recordOf(name: string, seed = 1): FightRecord {
  if (!Object.hasOwn(fightScripts, name)) throw new Error(`no fight is called ${name}`);
  const data = scriptedFight(name, GameData.profile.id);
  const actionList = simulateFight({ data, seed, script: name, choices: [], byHand: false });
  const record = new FightRecord();
  record.setData({ ...data, actionList });
  record.replay = true;
  return record;
}

/** Opens it, and lets it play to a frame. */
export async function openFight(game: Game, record: FightRecord, frame = 0): Promise<FightView> {
  Facade.getService(FightService).exitFight();
  Facade.notify('FIGHT_END');
  GameData.fightData.fight = record;
  // Drawing so many pictures for the first time may take longer than a player should wait.
  await new Promise<void>((done) => loader.load(AssetsUtil.getFightResources(record), () => done()));
  const view: FightView = await game.open(FightCmd, record);
  while (view.currentTime < frame && !view.destroyed) game.wait(20);
  return view;
}

/** Plays it twice: the first time brings the pictures that it needs on its way. */
export async function showFight(game: Game, name: string, seed: number, frame: number): Promise<FightView> {
  await openFight(game, recordOf(name, seed), frame);
  while (loader.isBusy) await new Promise((done) => setTimeout(done, 20));
  return openFight(game, recordOf(name, seed), frame);
}

/** The same on the server, up to the player's first choice. */
export async function showChoice(game: Game, name: string, seed: number): Promise<void> {
  Facade.getService(FightService).exitFight();
  Facade.notify('FIGHT_END');
  game.world.step(() => openScript(game.player, name, seed));
  await game.until(() => GameData.fightData.fight?.isPaused());
  await game.rest();
}
