/*
 * Plays a new game through to LAST_QUEST with a simulated player and checks the scenes he passed.
 * Commands that want a screen land in a queue through Command.opener, and handle answers them in
 * the place of real popups. Each round settles the game, moves the clock, empties the queue, ends
 * progress bars and fights, and taps the major quest only when nothing has happened for a while.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Command, type Ctor, Facade, type Service } from '@/core/mvc';
import { uiCalls } from '@/core/ui';
import { addLayouts, clock, loader, setFaultSink } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import * as services from '@/model/service/services';
import { FeatureOpenCmd } from '@/modules/common/commands';
import { FightFormationCmd } from '@/modules/fight/commands';
import { GameApp } from '@/view';
import { mapFile } from '../../../../world/features/pve/art/map';
import { playGame } from '../../../../world/playGame';
import { PveSceneCmd } from '../commands';
import optionItem from './NpcOptionItemView.layout';
import options from './NpcOptionView.layout';
import miniMap from './PveSceneMiniMapView.layout';
import { PveSceneView } from './PveSceneView';
import { PveSceneViewMediator } from './PveSceneViewMediator';

const [FERRY, REEDS, MILL] = [1001, 1005, 1008];
const LAST_QUEST = 10000110;
const TICK_MS = 200;
/** A player who has nothing to do for so long taps the quest. */
const IMPATIENT = 15;

addLayouts({ PveSceneMiniMapView: miniMap, NpcOptionView: options, NpcOptionItemView: optionItem });

const { questsData, pveData, fightData, uiStatus } = GameData;
const service = <T extends Service>(cls: Ctor<T>) => Facade.getService(cls);

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // There are no pictures here.
  setFaultSink(() => {});
  GameApp.open();
});

/** What the player does with a screen that has opened: he reads on, and fights as he is told. */
function handle(command: Command): void {
  if (command instanceof PveSceneCmd) {
    const scene = pveData.currScene!;
    loader.cacheRes(scene.getMapUrl(), mapFile(scene.getMapName()));
    // Sent before the new mediator is registered, so only what is already there hears it.
    Facade.notify('PVE_SCENE_REMOVE');
    const view = GameApp.getInstance().addChildAt(new PveSceneView(command.context), 0);
    Facade.registerMediator(new PveSceneViewMediator(view, command));
  } else if (command instanceof FightFormationCmd) {
    const { id } = fightData.fight!.data;
    for (const step of ['startFight', 'quickEnd']) service(services.FightService).rpc('fightRO', step, [id]);
  } else if (command instanceof FeatureOpenCmd) {
    service(services.FeatureService).finishNewFeatures(command.context.map(({ id }) => id));
  } else command.notOpened();
}

it('leads a new player through the first chapter, without a tap that is not on the quest', async () => {
  const game = await playGame('new', ...(Object.values(services) as Ctor<Service>[]));
  const opened: Command[] = [];
  // Must be in place before checkEnterScene, so that a command started there lands in the queue.
  Command.opener = (command) => opened.push(command);
  uiStatus.closeAll();
  service(services.PveService).checkEnterScene(false);

  const scenes: number[] = [];
  let still = 0;
  // At most 2000 rounds of 200 ms, 400 seconds of game time. A story that gets stuck ends at the
  // expectations instead of looping for ever.
  for (let i = 0; i < 2000 && !questsData.finished[LAST_QUEST]; i++) {
    await game.settle();
    clock.advance(TICK_MS);
    still = opened.length || fightData.fight || pveData.currScene?.role?.path ? 0 : still + 1;
    // splice empties the queue first, so a command opened during handling waits for the next
    // round.
    for (const command of opened.splice(0)) handle(command);
    // The second argument is the callback of the progress bar; calling it finishes the bar at
    // once. Other recorded calls are dropped.
    for (const { entry, args } of uiCalls.splice(0)) if (entry === 'ProgressView.show') (args[1] as () => void)();
    if (fightData.fight?.receiveResult) service(services.FightService).playEnd(fightData.fight);
    // The first tap comes in the 16th idle round, after 3.2 seconds. It does not reset the count,
    // so it is repeated each round until something moves.
    if (still > IMPATIENT) service(services.QuestsPathService).pathQuests(questsData.majorQuests!.templateId);
    const { templateId = 0 } = pveData.currScene ?? {};
    // Only a change of scene is noted, so staying adds nothing while a return to FERRY counts
    // again.
    if (templateId && scenes.at(-1) !== templateId) scenes.push(templateId);
  }
  expect(questsData.finished[LAST_QUEST]).toBe(true);
  expect(scenes).toEqual([FERRY, REEDS, FERRY, MILL, FERRY]);
  expect([REEDS, MILL].map((id) => pveData.isScenePass(id))).toEqual([true, true]);
});
