import { Facade } from '@/core/mvc';
import { loader } from '@/engine';
import { FightRecord } from '@/model/meta/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/services';
import { FightCmd } from '@/modules/fight/commands';
import { FightView } from '@/modules/fight/core/FightView';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { fightScripts, scriptedFight } from '../world/game/fight/scripts';
import { simulateFight } from '../world/game/fight/simulateFight';
import { openScript } from '../world/game/fights';
import type { Game } from './play';

/** A whole fight of the world by its name, to be watched. */
function recordOf(name: string, seed: number): FightRecord {
  if (!Object.hasOwn(fightScripts, name)) throw new Error(`no fight is called ${name}`);
  const data = scriptedFight(name, GameData.profile.id);
  const actionList = simulateFight({ data, seed, script: name, choices: [], byHand: false });
  const record = new FightRecord();
  record.setData({ ...data, actionList });
  record.replay = true;
  return record;
}

/** Real time passes, but none of the game's: a picture that is drawn for the first time takes longer than any fight. */
async function loaded(): Promise<void> {
  while (loader.isBusy) await new Promise((done) => setTimeout(done, 5));
}

/** Ends the fight that shows, and plays the one that `open` brings until it has come far enough. */
async function playUntil(game: Game, open: () => unknown, isThere: (view: FightView) => boolean): Promise<FightView> {
  Facade.getService(FightService).exitFight();
  Facade.notify('FIGHT_END');
  await open();
  await game.until(() => FightView.instance, 'the fight never came');
  const view = FightView.instance!;
  for (await loaded(); !view.destroyed && !isThere(view); await loaded()) game.wait(20);
  return view;
}

/** Opens one of them, and lets it play to a frame. */
export function showFight(game: Game, name: string, seed: number, frame: number): Promise<FightView> {
  const record = recordOf(name, seed);
  const open = async () => {
    GameData.fightData.fight = record;
    await new Promise<void>((done) => loader.load(AssetsUtil.getFightResources(record), () => done()));
    FightCmd.start(record);
  };
  return playUntil(game, open, ({ currentTime }) => currentTime >= frame);
}

/** The same on the server, up to the player's first choice. */
export function showChoice(game: Game, name: string, seed: number): Promise<FightView> {
  const open = async () => {
    game.world.step(() => openScript(game.player, name, seed));
    await game.settle();
    await loaded();
  };
  return playUntil(game, open, ({ record }) => record.isPaused());
}
