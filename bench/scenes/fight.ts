/*
 * Simulates a scripted fight and plays its record as a replay in a FightView. The sheets are
 * loaded before the simulation, and the resources of the record before the view is built and
 * started. The scene offers the running view as its root, and one timed call that skips through
 * what is left of the fight.
 */
import '@/model/meta/areas';
import { ClientConfig } from '@/conf/ClientConfig';
import { FightConstants } from '@/conf/FightConstants';
import { GameConfig } from '@/conf/GameConfig';
import { loader } from '@/engine';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { FightView } from '@/modules/fight/core/FightView';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { scriptedFight } from '../../world/features/fight/battle/scripts';
import { simulateFight } from '../../world/features/fight/battle/simulateFight';
import { sheetsAsJson } from '../../world/sheets';
import { type Scene, timed } from './Scene';

const FASTEST = 3;
const SKIPPED = 3000;

/** Nine against nine with three buffs each, at the highest speed. */
export async function fight(): Promise<Scene> {
  ClientConfig.assets = '/assets/';
  AssetsUtil.init();
  AssetsUtil.checkPreLoadingList();
  GameConfig.load(JSON.parse(sheetsAsJson()));

  const data = scriptedFight('crowd', 1);
  // Script and seed are both fixed, so the input of the simulation is the same for each run.
  const actionList = simulateFight({ data, seed: 1, script: 'crowd', choices: [], byHand: false });
  const record = new FightRecord();
  record.setData({ ...data, actionList });
  record.replay = true;
  GameData.fightData.fight = record;
  // Turns the callback of the loader into a promise, so that the view isn't made until the loader
  // has reported back.
  await new Promise<void>((done) => loader.load(AssetsUtil.getFightResources(record), () => done()));

  const view = new FightView(record);
  // The check is put off with callLater and doesn't run inside the event itself.
  view.on('WARRIOR_HP_UPDATE', view, () => view.callLater(view, view.checkFightInfo));
  view.layout();
  view.initAndStart();
  view.speed(FightConstants.getSpeedMap()[FASTEST]);
  return {
    root: view,
    calls: {
      [`a skip of ${SKIPPED} frames`]: {
        limit: 200,
        run() {
          // Has to be read before the skip, which moves currentTime.
          const from = view.currentTime;
          // Its result opens nothing.
          GameData.fightData.fight = null;
          record.quickEndMode = true;
          // Scales the time to SKIPPED frames, however many were left. The left side runs first,
          // so currentTime is read again after the skip: 40 for 1500 frames becomes 40 * 3000 /
          // 1500 = 80.
          return (timed(() => view.quickEnd()) * SKIPPED) / (view.currentTime - from);
        },
      },
    },
  };
}
