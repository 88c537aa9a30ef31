// Wherever the sheets send a player, a screen has to wait for him.

import { beforeEach, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemPath } from '@/model/meta/item/ItemPath';
import { Quests } from '@/model/meta/quests/Quests';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import * as services from '@/model/service/services';
import { playGame } from '../world/playGame';

/** Raised by every path, also by one that ends at once. */
const IDLE = ['PATH_STOP', 'PATH_GUIDE_UPDATE', 'NAVIGATE_CLICK', 'FEATURE_UPDATE'];

let game: Awaited<ReturnType<typeof playGame>>;
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGame('player', ...Object.values(services));
});

/** Whether a tap has set something going: a screen, a request or a walk. */
async function follow(tap: () => void): Promise<boolean> {
  const done = () =>
    game.opened.length + game.calls.length + game.notices.filter(([name]) => !IDLE.includes(name)).length;
  const before = done();
  tap();
  await game.settle();
  return done() > before;
}

it('opens each feature that has a button or that a way leads to', async () => {
  const shown = GameConfig.getSheetList('feature', 'id')
    .filter(({ pos }) => pos)
    .map(({ id }) => id);
  const named = GameConfig.getSheetList('questsPath', 'path').map(({ feature }) => feature);
  const counters = GameConfig.getSheetList('cd', 'id').map(({ feature }) => feature);
  const lost: number[] = [];
  for (const id of new Set([...shown, ...named, ...counters])) {
    if (!id) continue;
    const feature = GameData.featureData.getFeature(id);
    // Its activity may rest today.
    feature.open = true;
    if (!(await follow(() => Facade.getService(FeatureService).openFeature(id)))) lost.push(id);
  }
  expect(lost).toEqual([]);
});

it('goes to each place that an item names as its source', async () => {
  const quests = Facade.getService(QuestsPathService);
  const lost: [entry: string, lock?: string, told?: string][] = [];
  for (const entry of new Set(GameConfig.getSheetList('item', 'id').flatMap(({ path }) => path))) {
    const path = ItemPath.create(entry);
    const kind = path?.pathTemplate?.path;
    const tips = game.shown('TipsView.showAlert').length;
    const goes = !!kind && (await follow(() => quests.startPath(kind, path.getTarget())));
    const [told] = game.shown('TipsView.showAlert').slice(tips);
    if (!path || (kind && !goes)) lost.push([entry, path?.getLockDesc(), told?.[0]]);
  }
  // He has played for too long for this one. Its line in a list says so, and so does a tap on its link.
  expect(lost).toEqual([['1#newLottery', '新手召喚已結束', '新手召喚已結束']]);
});

it('goes for each quest that offers a way', async () => {
  const quests = Facade.getService(QuestsPathService);
  const { questsData } = GameData;
  const lost: string[] = [];
  for (const { id, needType } of GameConfig.getSheetList('quests', 'id')) {
    if (!GameConfig.getQuestsTypeTemplate(needType)?.canPath) continue;
    const record = Object.assign(new Quests(), { templateId: id, status: Quests.STATUS_ACCEPTED });
    questsData.questsDic = { ...questsData.questsDic, [id]: record };
    if (!(await follow(() => quests.followQuests(id)))) lost.push(`${id} ${needType}`);
  }
  expect(lost).toEqual([]);
});

it('leads on along each side line of the story that is not done', async () => {
  const quests = Facade.getService(QuestsPathService);
  const lines = Object.values(GameData.questsSeeInfoData.questsSeeInfoMap).filter((line) => line.isDoing());
  const lost: string[] = [];
  for (const line of lines) {
    if (!(await follow(() => quests.followQuests(line.getQuests()!.templateId)))) lost.push(line.getQuestsName());
  }
  expect(lines.length).toBeGreaterThan(1);
  expect(lost).toEqual([]);
});
