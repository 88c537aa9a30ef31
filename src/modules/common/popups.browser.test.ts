import { expect, it } from 'vitest';
import { COPPER } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { FeatureOpenCmd, ItemPathCmd } from '@/modules/common/commands';
import { play } from '../../../test/play';

it('leads the player to where a thing comes from, and brings back whoever lacked it when he stays', async () => {
  const game = await play();
  const heard: string[] = [];
  Facade.addNotify('ITEM_PATH', heard, () => heard.push('ITEM_PATH'));
  await game.open(ItemPathCmd, COPPER);
  expect(game.text).toContain('前往江湖遊歷獲取');
  await game.tap('前往');
  expect([heard, game.shows('pathList')]).toEqual([['ITEM_PATH'], false]);

  ItemPathCmd.start(COPPER, () => heard.push('reopened'));
  await game.until(() => game.shows('pathList'));
  await game.rest();
  await game.tap('closeBtn');
  expect([heard, game.shows('pathList')]).toEqual([['ITEM_PATH', 'reopened'], false]);
});

it('announces new features one after the other, and tells the server of each', async () => {
  const game = await play();
  const { commonData, features } = GameData.profile;
  commonData.ejectedFeatureList = features.filter((id) => id !== 1004 && id !== 1002);
  Facade.getService(FeatureService).checkNewFeatureEject();
  for (const name of ['夥伴', '客棧']) {
    await game.until(() => game.shows('nameLabel'));
    await game.rest();
    expect([game.find('nameLabel').text, commonData.ejectedFeature]).toEqual([name, expect.any(Number)]);
    await game.tapAt(360, 1200);
  }
  expect([
    Facade.getMediators().some(({ command }) => command instanceof FeatureOpenCmd),
    commonData.ejectedFeature,
  ]).toEqual([false, null]);
});
