// Wherever the sheets send a player, a screen has to wait for him.
import { beforeEach, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemPath } from '@/model/meta/item/ItemPath';

import { Quests } from '@/model/meta/quests/Quests';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import * as services from '@/model/service/services';
import { playGame } from '../world/playGame';

const NOT_BUILT = '功能尚未開放';

let game: Awaited<ReturnType<typeof playGame>>;
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGame('player', ...Object.values(services));
});

/** What a tap has set going: a screen, a request, a walk or a scene. Nothing, when it only says that there is none. */
async function follow(tap: () => void): Promise<boolean> {
  const before = game.opened.length + game.calls.length + game.notices.length;
  const tips = game.shown('TipsView.showAlert').length;
  tap();
  await game.settle();
  const says = game.shown('TipsView.showAlert').slice(tips).flat();
  return game.opened.length + game.calls.length + game.notices.length > before && !says.includes(NOT_BUILT);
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
    if (!(await follow(() => Facade.getService(ProfileService).openFeature(id)))) lost.push(id);
  }
  expect(lost).toEqual([]);
});

it('goes to each place that an item names as its source', async () => {
  const quests = Facade.getService(QuestsService);
  const lost: string[] = [];
  for (const entry of new Set(GameConfig.getSheetList('item', 'id').flatMap(({ path }) => path))) {
    const path = ItemPath.create(entry);
    const kind = path?.pathTemplate?.path;
    const goes = !!kind && (await follow(() => quests.startPath(kind, path.getTarget())));
    if (!path || (kind && !goes)) lost.push(entry);
  }
  expect(lost).toEqual([]);
});

it('goes for each quest that offers a way', async () => {
  const quests = Facade.getService(QuestsService);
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
