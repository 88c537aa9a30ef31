/*
 * Plays the permit screens in a running game and checks both what is shown and what the game data
 * holds. Before each test the hook starts a new game and opens the permit through its entry, so
 * every test begins on that screen. The helpers read the shared `game` when they are called, which
 * lets them serve whichever game the hook made last.
 */
import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { VersionForeshowTemplate } from '@/conf/account/VersionForeshowTemplate';
import { JADE } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../test/play';

const FIRST_STAGE = '50181';

let game: Game;
// The hook may use `tap` although it is declared further down, since it runs only after the module
// has been evaluated.
beforeEach(async () => {
  game = await play('player', { whole: true });
  await tap('feature10101');
});

const tap = (...names: string[]) => game.tapInTurn(...names);
const closeAwards = () => game.tapAt(360, 60);
const stage = (id: number) => GameData.permitData.permitTypeMap[id];
/**
 * Packs both flags of a goal into one number: 0 for nothing taken, 1 for the free award, 2 for the
 * paid one, 3 for both.
 */
const taken = (id: number) =>
  stage(id).permitGoalList.map(({ freeReceived, payReceived }) => +freeReceived + 2 * +payReceived);

it('pays the free awards of all met goals, and the others once the stage is bought', async () => {
  expect([taken(1), stage(1).tipNum]).toEqual([[1, 1, 0, 0, 0], 3]);
  await tap('領取');
  await closeAwards();
  expect([taken(1), stage(1).tipNum]).toEqual([[1, 1, 1, 1, 1], 0]);

  await tap('繼續領取');
  expect(game.shows('firstBox')).toBe(true);
  await tap('buyBtn');
  expect(game.shows('firstBox')).toBe(false);
  const jade = game.player.bag.count(JADE);
  await game.press('買下商品', FIRST_STAGE);
  await game.rest();
  // The jade is compared with the count from just before the purchase, so only the gain of 150
  // matters. The five tips are the paid awards, all due at once.
  expect([game.player.bag.count(JADE) - jade, stage(1).isBuy(), stage(1).tipNum]).toEqual([150, true, 5]);
  await tap('領取');
  await closeAwards();
  expect([taken(1), game.shows('領取')]).toEqual([[3, 3, 3, 3, 3], false]);
});

it('asks before it sells a later stage, and leads to the points that are left', async () => {
  await tap('第2階', 'buyHighBtn', 'buyBtn');
  await tap('取消');
  expect(game.shows('firstBox')).toBe(true);
  await tap('closeBtn', '前往');
  await game.waitFor('挑戰');
});

it('walks to a point of the story', async () => {
  const goal = { templateId: 104, complete: false, freeReceived: false, payReceived: false };
  game.player.push(46504, [goal]);
  await game.rest();
  await tap('前往');
  expect([GameData.questsData.pathType, GameData.questsData.pathTarget]).toEqual(['npc', 10080023]);
});

it('offers no gift while there is no version to tell of', async () => {
  vi.spyOn(VersionForeshowTemplate, 'getVersionForeshowTemplate').mockReturnValue(null);
  // Without this the spy would go on answering null in later tests.
  onTestFinished(() => void vi.restoreAllMocks());
  await tap('版本預告');
  expect(game.text).toContain('敬請期待');
  expect(game.text).not.toContain('先睹為快');
});
