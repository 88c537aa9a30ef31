import { beforeEach, describe, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Activity } from '@/model/meta/activity/Activity';
import { RegionActivity } from '@/model/meta/activity/RegionActivity';
import { GameData } from '@/model/meta/GameData';

const sheet = (...rows: [id: number, more?: object][]) => ({ feature: rows.map(([id, more]) => ({ id, ...more })) });
const tree = () => GameData.featureData;

beforeEach(() => {
  GameData.drop();
  GameConfig.load(
    sheet(
      [19001],
      [1900105, { order: 2 }],
      [1900106, { order: 1, level: 10 }],
      [190010501],
      [5018, { activity: 9 }],
      [501801],
      [7001, { released: false }],
      [8001, { openDay: 3 }],
    ),
  );
  GameData.profile.features = [19001, 1900105, 1900106, 190010501, 5018, 501801, 7001, 8001];
  tree().openFeatureList();
});

it('opens what is listed, reached, released and running, and nothing below a closed feature', () => {
  const open = () =>
    Object.values(tree().featureDic)
      .filter((f) => f.open)
      .map((f) => f.id);
  expect(open()).toEqual([19001, 1900105, 190010501]);

  const festival = new Activity();
  festival.status = Activity.RUNNING;
  GameData.activityData.activityMap[9] = festival;
  GameData.profile.level = 10;
  GameData.globalInfo.openTime = Date.now() - 2 * 86_400_000;
  const heard = vi.fn();
  tree().on('FEATURE_UPDATE', null, heard);
  tree().openFeatureList();
  expect(open()).toEqual([5018, 8001, 19001, 501801, 1900105, 1900106, 190010501]);
  expect(
    tree()
      .getFeature(19001)
      .openChildren.map((f) => f.id),
  ).toEqual([1900106, 1900105]);

  tree().disabledFeatures = [1900105];
  tree().openFeatureList(1900105);
  expect([tree().isFeatureOpen(190010501), tree().getFeature(190010501).display]).toEqual([false, false]);
  expect(heard).toHaveBeenCalledTimes(2);
});

it.each<[what: string, parent: object, own: object, says: string]>([
  ['the level of what it lies in', { level: 22 }, {}, '22級開啟'],
  ['its own level, when that is higher', { level: 22 }, { level: 34 }, '34級開啟'],
  ['what else its parent waits for', { level: 5, openDay: 3 }, { level: 5 }, '開服第3天開啟'],
  ['an inn that is still too small', {}, { innLevel: 4 }, '客棧4級開啟'],
  ['nothing that would help, as long as it is not written', { released: false, level: 22 }, {}, '敬請期待'],
  ['an event that is not on', { activity: 9, level: 5 }, {}, '暫未開放'],
])('tells of a closed feature %s', (_, parent, own, says) => {
  GameConfig.load(sheet([19001, parent], [1900105, own]));
  GameData.profile.level = 5;
  GameData.globalInfo.openTime = Date.now();
  tree().openFeatureList();
  expect(tree().getFeature(1900105).getLockDesc()).toBe(says);
});

it('finds the parent also of a part with one digit more', () => {
  GameConfig.load(sheet([10050108], [100501081], [1005010811]));
  tree().openFeatureList();
  expect([tree().getFeature(1005010811).parent?.id, tree().getFeature(100501081).parent?.id]).toEqual([
    100501081, 10050108,
  ]);
});

it('takes the children that a hub names, and shows it only with one of them', () => {
  GameConfig.load(
    sheet(
      [5007, { hub: true, children: [5002, 29001] }],
      [500701],
      [5002, { areaActivity: 9 }],
      [29001, { regionActivity: 9 }],
    ),
  );
  GameData.profile.features = [5007, 500701, 5002, 29001];
  tree().openFeatureList();
  expect([tree().getFeature(5007).display, tree().getFeature(500701).parent]).toEqual([false, null]);

  GameData.regionActivityData.activityMap[9] = Object.assign(new RegionActivity(), { status: Activity.RUNNING });
  tree().openFeatureList(29001);
  expect(tree().getFeature(5007).openChildren).toEqual([tree().getFeature(29001)]);
});

describe('red dots', () => {
  it('light every button above, and nothing behind a lock', () => {
    const top = tree().getFeature(19001);
    const redrawn = vi.fn();
    top.onUpdate(top, redrawn);
    tree().getFeature(190010501).setTipNum(2);
    expect([top.displayTipNum, redrawn.mock.calls.length]).toEqual([2, 1]);

    GameData.profile.features = [19001, 190010501];
    tree().openFeatureList(1900105);
    expect([top.displayTipNum, tree().getFeature(190010501).displayTipNum]).toEqual([0, 0]);
    GameData.profile.features = [19001, 1900105, 190010501];
    tree().openFeatureList();
    expect([top.displayTipNum, redrawn.mock.calls.length]).toEqual([2, 3]);
  });

  it('keep the second count to the feature itself', () => {
    const leaf = tree().getFeature(1900105);
    leaf.selfTipNum = 3;
    expect([leaf.selfTipNum, leaf.displayTipNum, tree().getFeature(19001).displayTipNum]).toEqual([3, 0, 0]);
  });
});
