/*
 * Plays the festival in a simulated world and reads the results from the features and the
 * profile's record. `start` begins a game at a fixed time with the services the festival needs;
 * the tests then press the world's buttons or move its clock and compare icons, day counts and red
 * dots.
 */
import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ElfService } from '@/model/service/common/elf/ElfService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { playGameIn } from '../../../../world/playGame';
import { ActivityService } from './ActivityService';
import { FestivalService } from './FestivalService';

const DAY = 86_400_000;
/** A Wednesday, which is the world's first day and the festival's third. */
const NOON = Date.UTC(2027, 0, 6, 4);
const [HALL, SEVEN_LOGIN, HOLIDAY] = [5018, 501801, 501806];

const record = GameData.profile.festivalData;
const feature = (id: number) => GameData.featureData.getFeature(id);

async function start(account = 'player') {
  const game = await playGameIn(
    { now: NOON },
    account,
    ...[ActivityService, FestivalService, ItemService, ElfService, ProfileService],
  );
  // Makes the change in the world and waits for the game to settle, so that an expectation does
  // not run ahead of the news.
  const after = async (change: () => unknown) => {
    game.world.step(change);
    await game.settle();
  };
  const service = Facade.getService(FestivalService);
  return { ...game, after, service };
}

it('dresses the hall and its events for the festival that is on', async () => {
  const game = await start();
  expect([feature(HALL).open, feature(HALL).icon]).toEqual([true, '5018_newyear']);
  await game.press('festival', '節慶 (種類 圖案)', '2 midautumn');
  // The last id keeps an empty icon. Had `updateFestival` handled it, joining nothing with the
  // linkage would have given `midautumn`.
  expect([HALL, SEVEN_LOGIN, 50180701].map((id) => feature(id).icon)).toEqual([
    '5018_midautumn',
    '501801_midautumn',
    '',
  ]);
  await game.press('festival', '節慶 (種類 圖案)', '0 gone');
  // With festival 0 `updateFestival` returns early, so the icon of the festival before remains.
  expect(feature(HALL).icon).toBe('5018_midautumn');
});

it('counts the days of logging in from the launch, and again from the next one', async () => {
  const game = await start();
  // A function, as the values have to be read anew once the day has passed.
  const days = () => [record.sevenLoginDay, record.sevenLoginReceiveList, feature(SEVEN_LOGIN).displayTipNum];
  expect(days()).toEqual([3, [600101], 1]);
  await game.after(() => game.world.advance(DAY));
  expect(days()).toEqual([4, [600101], 1]);
});

it('offers the holiday once a day', async () => {
  const game = await start();
  await game.press('activity', '開啟活動 (3001 a1004 r1002 6001-6021)', '6006');
  expect([feature(HOLIDAY).displayTipNum, record.lightenTemplate?.featureList.length]).toEqual([1, 4]);
});
