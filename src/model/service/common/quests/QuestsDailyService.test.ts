import { beforeEach, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { progress } from '../../../../../world/features/quests/quests';
import { playGame } from '../../../../../world/playGame';
import { QuestsDailyService } from './QuestsDailyService';
import { QuestsService } from './QuestsService';

const quests = () => Facade.getService(QuestsService);
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

it('renews the quests of the day with the same ids, and their dots with them', async () => {
  const game = await playGame('player', QuestsService, QuestsDailyService);
  const { questsData, featureData, profile } = GameData;
  const ids = questsData.dailyQuestsList.map(({ templateId }) => templateId);
  const daily = featureData.getFeature(FeatureId.DAILY_QUESTS);
  const dots: number[] = [];
  const step = async (run: () => void) => {
    run();
    await game.settle();
    dots.push(daily.displayTipNum);
  };
  await step(() => game.world.step(() => progress(game.player, 'questsFinish')));
  await step(() => quests().hand(71000040));
  await step(() => {
    Facade.getService(QuestsDailyService).receiveDailyQuestsAward(2);
    Facade.getService(QuestsDailyService).receiveDailyQuestsAward(2);
  });
  expect(profile.simpleData.dailyAward).toEqual([1]);
  await step(() => game.world.advance(game.world.clock.untilMidnight() + 1000));
  expect(profile.simpleData.dailyAward).toEqual([]);
  const list = questsData.dailyQuestsList.map(({ templateId, status }) => [templateId, status]);
  expect(list).toEqual(ids.map((id) => [id, 4]));
  expect([dots[0], dots.at(-1)]).toEqual([1, 0]);
});

it('keeps the quests of the day and of the week, done or not, when the operator fills up all tries', async () => {
  const game = await playGame('player', QuestsService, QuestsDailyService);
  const { questsData } = GameData;
  await game.press('quests', '達成任務 (id)', `${questsData.dailyQuestsList[0].templateId}`);
  const listed = () =>
    [...questsData.dailyQuestsList, ...questsData.weekQuestsList].map(({ templateId, status }) => [templateId, status]);
  const before = listed();
  await game.press('item', '各種次數補滿');
  await game.reconnect();
  expect(listed()).toEqual(before);
});

it('ends the search for what was missed also when the server has found nothing', async () => {
  const game = await playGame('player', QuestsDailyService);
  game.answer(44051, { templateIds: null, awards: null });
  expect(game.notices).toContainEqual(['RES_FIND_SUCC', undefined]);
});
