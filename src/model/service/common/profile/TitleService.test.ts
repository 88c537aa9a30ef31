import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { playGame } from '../../../../../world/playGame';
import { TitleService } from './TitleService';

const GREEN = 32300002;

const { profile } = GameData;
const service = () => Facade.getService(TitleService);
const dot = (feature: number) => GameData.featureData.getFeature(feature).displayTipNum;

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));
afterEach(() => void vi.restoreAllMocks());

it('unlocks, wears and loses titles, with a dot while an item waits', async () => {
  const game = await playGame('player', ItemService, TitleService);
  const ask = (method: string, id: number) => {
    service().rpc('profileRO', method, [id]);
    return game.settle();
  };
  expect(dot(FeatureId.TITLES)).toBe(5);
  for (const id of [101, 102, 301, 401, 201]) await ask('activeWarriorTitle', id);
  // The last one is for a week, and more of its items can lengthen that.
  expect(dot(FeatureId.TITLES)).toBe(1);
  game.player.bag.take([{ id: 32200003, num: game.player.bag.count(32200003) }]);
  await game.settle();
  // Two colours wait; they count as one.
  expect(dot(FeatureId.TITLES)).toBe(1);
  await ask('activeWarriorTitleColor', GREEN);
  await ask('activeWarriorTitleColor', GREEN + 1);
  expect(dot(FeatureId.TITLES)).toBe(0);
  expect(game.notices).toContainEqual(['WARRIOR_TITLE_ACTIVE', GREEN]);

  await ask('activeWarriorTitle', 101);
  expect(game.shown('AwardResultView.alert')).toHaveLength(1);

  // The id of this one is that of its item.
  await game.world.step(() => game.player.bag.give([{ id: 32200015, num: 1 }]));
  await game.settle();
  expect(dot(FeatureId.TITLES)).toBe(1);
  await ask('activeWarriorTitle', 32200015);
  expect([dot(FeatureId.TITLES), profile.simpleData.warriorTitleMap[32200015].isActivated()]).toEqual([0, true]);

  for (const id of [101, 102, 201]) await ask('equipWarriorTitle', id);
  await ask('changeWarriorTitleColor', GREEN);
  await game.logInAnew();
  expect([profile.warriorTitle, profile.warriorTitleColor]).toEqual([{ 1: 201, 4: 102 }, GREEN]);

  game.world.advance(7 * 86_400_000);
  await game.settle();
  expect([profile.warriorTitle, profile.simpleData.warriorTitleMap[201].isActivated()]).toEqual([{ 4: 102 }, false]);
  await ask('equipWarriorTitle', 201);
  await ask('unequipWarriorTitle', 102);
  expect(profile.warriorTitle).toEqual({});

  game.answer(2953, { warriorTitle: { 4: 102 } });
  expect([profile.warriorTitle, profile.warriorTitleColor]).toEqual([{ 4: 102 }, GREEN]);
  game.answer(2953, JSON.parse('{ "warriorTitle": null }'));
  expect(profile.warriorTitle).toEqual({});
  expect(game.shown('TipsView.showAlert').at(-1)).toEqual(['稱號尚未啟動']);
});
