import { Facade } from '@/core/mvc';
import { loader } from '@/engine';
import { FightRecord } from '@/model/meta/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/services';
import { FightCmd } from '@/modules/fight/commands';
import type { FightView } from '@/modules/fight/core/FightView';
import { fightScripts, scriptedFight } from '../world/game/fight/scripts';
import { simulateFight } from '../world/game/fight/simulateFight';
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
  const view: FightView = await game.open(FightCmd, record);
  while (view.currentTime < frame && !view.destroyed) game.wait(20);
  return view;
}

/** Plays it twice: the first time brings the pictures that it needs on its way. */
export async function showFight(game: Game, name: string, seed: number, frame: number): Promise<FightView> {
  await openFight(game, recordOf(name, seed), frame);
  await game.until(() => !loader.isBusy);
  return openFight(game, recordOf(name, seed), frame);
}
