import { FightConstants } from '@/conf/FightConstants';
import { Facade } from '@/core/mvc';
import { loader } from '@/engine';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/services';
import { DialogueCmd } from '@/modules/common/commands';
import { FightCmd, FightResultCmd } from '@/modules/fight/commands';
import { FightView } from '@/modules/fight/core/FightView';
import { fightScripts, scriptedFight } from '../world/features/fight/battle/scripts';
import { simulateFight } from '../world/features/fight/battle/simulateFight';
import { openScript } from '../world/features/fight/fights';
import type { Game } from './play';

const STEP_MS = 20;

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

/** Waits at the pace of real time, so that the connection lives on and no load is given up. A fight stands still meanwhile. */
async function loaded(game: Game): Promise<void> {
  if (!loader.isBusy) return;
  const view = FightView.instance;
  view?.timeline.stop();
  while (loader.isBusy && FightView.instance === view) {
    await new Promise((done) => setTimeout(done, STEP_MS));
    game.wait(STEP_MS);
  }
  if (view && !view.destroyed) view.timeline.speed(FightConstants.getSpeedMap()[view.record.fightSpeed]);
}

/** The fight stands still until it has been read. */
async function endDialogue(game: Game): Promise<void> {
  const dialogue = () => Facade.getMediators().find(({ command }) => command instanceof DialogueCmd);
  await game.until(() => dialogue() || !GameData.fightData.fight?.talking, 'the dialogue never came');
  const open = dialogue();
  if (open) Facade.removeMediator(open);
}

/** Ends the fight that shows, and plays the one that `open` brings until it has come far enough. */
async function playUntil(game: Game, open: () => unknown, isThere: (view: FightView) => boolean): Promise<FightView> {
  Facade.getService(FightService).exitFight();
  Facade.notify('FIGHT_END');
  await open();
  await loaded(game);
  await game.until(() => FightView.instance, 'the fight never came');
  const view = FightView.instance!;
  for (await loaded(game); !view.destroyed && !isThere(view); await loaded(game)) {
    if (view.record.talking) await endDialogue(game);
    game.wait(STEP_MS);
  }
  // Nothing was drawn on the way, so pictures may have been let go that are wanted now.
  game.canvas.draw();
  await loaded(game);
  return view;
}

/** Opens one of them, and lets it play to a frame. */
export function showFight(game: Game, name: string, seed: number, frame: number): Promise<FightView> {
  const open = () => {
    GameData.fightData.fight = recordOf(name, seed);
    FightCmd.start(GameData.fightData.fight);
  };
  return playUntil(game, open, ({ timeline }) => timeline.currentTime >= frame);
}

const openOnServer = (game: Game, name: string, seed: number) => () => {
  game.world.step(() => openScript(game.player, name, seed));
  return game.settle();
};

/** The same on the server, up to the player's first choice, or to what comes before it. */
export const showChoice = (
  game: Game,
  name: string,
  seed: number,
  isThere: (view: FightView) => boolean = ({ record }) => record.isPaused(),
): Promise<FightView> => playUntil(game, openOnServer(game, name, seed), isThere);

/** The same on the server, up to its result. */
export const showEnd = (game: Game, name: string, seed: number): Promise<FightView> =>
  playUntil(game, openOnServer(game, name, seed), () =>
    Facade.getMediators().some(({ command }) => command instanceof FightResultCmd),
  );
