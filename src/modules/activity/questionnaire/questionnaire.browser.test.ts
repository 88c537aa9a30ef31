/*
 * Plays a questionnaire from its feature button to its award. On the way it tries an answer with
 * nothing ticked, a refused answer and two reconnections, and checks the record and the view after
 * them.
 */
import { expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../test/play';
import { QuestionnaireView } from './QuestionnaireView';
import { QuestionOptionView } from './QuestionOptionView';

it('asks along the branch of each answer, and pays once at the end', async () => {
  const game = await play('player', { whole: true });
  const { questionnaire: record } = GameData.profile.activityData;
  const tap = async (name: string) => {
    await game.tap(await game.waitFor(name));
    await game.rest();
  };
  const choose = async (...indexes: number[]) => {
    for (const index of indexes) await game.tap(game.all(QuestionOptionView)[index]);
    await tap('nextBtn');
  };
  // The login has brought no questions.
  record.questionnaireList = [];
  await tap('feature31002');
  await tap('startBtn');
  // No option is ticked, so the mediator sends nothing and currQuestionId stays 0.
  await choose();
  expect(record.currQuestionId).toBe(0);
  game.world.faults.aim('refuse', 'questionnaire');
  await choose(0, 1);
  expect(record.currQuestionId).toBe(0);
  // The ticks outlive the refusal, so another tap on the button is enough to send the same answer.
  await tap('nextBtn');
  const [view] = game.all(QuestionnaireView);
  expect(view.currQuestion?.templateId).toBe(3);
  await game.tap(game.all(QuestionOptionView)[0]);
  await game.reconnect();
  await game.rest();
  // Adds the third option to the first, ticked before the reconnection; the answer '1#3' shows
  // that both counted.
  await choose(2);
  await game.reconnect();
  await game.rest();
  expect([record.questionnaireMap[3].answer, view.currQuestion?.templateId]).toEqual(['1#3', 4]);
  await choose(1);
  await tap('nextBtn');
  expect([record.finishQuestionnaire, game.shows('answerArea')]).toEqual([true, false]);
  await tap('receiveBtn');
  await game.tapAt(360, 60);
  expect([record.questionnaireReceived, GameData.featureData.isFeatureOpen(31002)]).toEqual([true, false]);
});
