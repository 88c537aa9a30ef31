// A guide outlasts whatever interrupts it: afterwards it goes on, or begins again.

import { expect, it } from 'vitest';
import { GuideView } from '@/component/guide/GuideView';
import { placeOf } from '@/component/guide/reach';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { pointer } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ProfileSimpleData } from '@/model/meta/profile/ProfileSimpleData';
import { Quests } from '@/model/meta/quests/Quests';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { takeLead } from '@/model/service/common/quests/stage';
import type { Store } from '../world/game/Memory';
import { type Game, play } from './play';
import { differences } from './rough/goods';

/** Looks at which the finger may be away, since a screen opens. */
const PATIENCE = 8;
const LOOK_MS = 400;
/** Who stands still for so long is shown the way. */
const LONG_MS = 6500;
/** It asks for clothes, and is handed in by itself. */
const GEAR_QUEST = 10000130;
const EQUIPMENT = 10040101;

const { simpleData } = GameData.profile;
const groupOf = ProfileSimpleData.getGuideGroup;
const timesDone = (game: Game, guide: number) => game.player.profile.simpleData.guide?.[guide] ?? 0;

/** As for a player who has never seen it. */
async function begin(game: Game, guide: number): Promise<void> {
  game.player.profile.simpleData.guide = { ...simpleData.guide, [guide]: 0 };
  simpleData.guide[guide] = 0;
  GuideView.check();
  await game.rest();
}

/** Gives the step at which the finger points now. */
async function seek(game: Game, guide: number): Promise<number> {
  for (let i = 0; i < PATIENCE; i++) {
    const step = GuideView.current();
    if (step && groupOf(step.id) === guide) return step.id;
    await game.pass(LOOK_MS);
  }
  throw new Error(`the finger of ${guide} is gone, after ${GuideView.lastGuideTemplateId}:\n${game.text}`);
}

it.each([
  ['the forge', 12401, [12401, 12403, 12405, 12406, 12407]],
  ['a partner far down in the list', 11401, [11401, 11403]],
  ['furniture', 13101, [13101, 13102, 13104]],
  ['a formation', 24001, [24001, 24003, 24005, 24006, 24007]],
  ['an artifact', 15701, [15701, 15703, 15705, 15706]],
])('leads to %s though the line breaks at each tap', async (_, guide, way) => {
  const game = await play('player', { whole: true });
  await begin(game, guide);
  const steps: number[] = [];
  while (!timesDone(game, guide)) {
    steps.push(await seek(game, guide));
    const { x, y, width, height } = placeOf(GuideView.lastGuideTarget!);
    pointer.down(x + width / 2, y + height / 2);
    game.wait(60);
    pointer.up(x + width / 2, y + height / 2);
    await game.reconnect();
  }
  expect([steps, differences(game.player)]).toEqual([way, []]);
});

it.each([
  ['the tower', 'tower', 12201, [12205, 12206]],
  ['the wardrobe', 'dress', 11801, [11803, 11805]],
])('leads to %s when a quest sends the player there, though he has seen it before', async (_, path, guide, way) => {
  const game = await play('player', { whole: true });
  const isShown = () => groupOf(GuideView.current()?.id ?? 0) === guide;
  const times = timesDone(game, guide);
  const before = isShown();
  Facade.getService(QuestsPathService).startPath(path);
  const steps: number[] = [];
  while (timesDone(game, guide) === times) {
    await game.rest();
    steps.push(await seek(game, guide));
    await game.tap(GuideView.lastGuideTarget!);
  }
  expect([before, steps, isShown()]).toEqual([false, way, false]);
});

it('begins again when the page was loaded anew in its middle', async () => {
  let saved: string | null = null;
  const store: Store = {
    read: async () => saved,
    write: async (text) => void (saved = text),
    setAside: async () => {},
  };
  const guide = 15701;
  const before = await play('player', { whole: true, store });
  await begin(before, guide);
  for (let i = 0; i < 2; i++) {
    await seek(before, guide);
    await before.tap(GuideView.lastGuideTarget!);
  }
  const game = await play('player', { whole: true, store });
  expect(await seek(game, guide)).toBe(guide);
});

it('leads who stands about elsewhere back to his quest, page by page, and nobody who has work to do there', async () => {
  const game = await play('player', { whole: true });
  const [TO_WORK, FROM_WORK] = [11001, 11101];
  // On no way, which he would take up again by himself.
  takeLead();
  simpleData.guide[TO_WORK] = simpleData.guide[FROM_WORK] = 0;
  const follow = (status: number) => {
    GameData.questsData.updateQuests({ templateId: GEAR_QUEST, status });
    GuideView.check();
  };
  follow(Quests.STATUS_ACCEPTED);
  await game.tap('feature1004');
  Facade.getService(FeatureService).openFeature(EQUIPMENT);
  await game.rest();
  await game.pass(LONG_MS);
  expect([TO_WORK, FROM_WORK]).not.toContain(GuideView.current()?.id);
  follow(Quests.STATUS_COMPASSABLE);
  const way: string[] = [];
  for (let i = 0; i < 2; i++) {
    await game.pass(LONG_MS);
    expect(GuideView.current()?.id).toBe(FROM_WORK);
    way.push(GuideView.lastGuideTarget!.name);
    await game.tap(GuideView.lastGuideTarget!);
  }
  expect([way, GameData.featureData.selectedNavigate]).toEqual([['backBtn', 'feature1001'], FeatureId.SCENE]);
});
