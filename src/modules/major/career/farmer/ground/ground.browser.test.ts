import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Image, Point, type Sprite, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../../../test/play';
import { farmerOf } from '../../../../../../world/features/career/farmer';
import { FarmerCmd } from '../../../commands';
import { FarmOtherListView } from '../visit/FarmOtherListView';
import { FarmerGroundSeedView } from './FarmerGroundSeedView';
import { FarmerGroundView } from './FarmerGroundView';

it('shows a seed whose answer the line has taken along', async () => {
  const game = await play('player');
  await game.open(FarmerCmd, GameData.featureData.getFeature(FeatureId.FARM));
  const [{ landMap }] = game.all(FarmerGroundView);
  const plot = farmerOf(game.player).plots.find(({ level, plant }) => level > 0 && !plant)!;
  const seedling = landMap[plot.pos].children.find(
    (child) => child instanceof Image && child.skin.includes('seedling'),
  )!;
  expect(seedling.visible).toBe(false);
  Object.assign(plot, { plant: 1, startTime: game.world.clock.now() });
  await game.reconnect();
  expect(seedling.visible).toBe(true);
});

it.each(['land1', 'otherBtn'])('keeps what %s opens at the foot of a stage that changes its height', async (name) => {
  const game = await play('player', { height: 1580 });
  await game.open(FarmerCmd, GameData.featureData.getFeature(FeatureId.FARM));
  await game.tap(name);
  const [page] = game.all<Sprite>(name === 'land1' ? FarmerGroundSeedView : FarmOtherListView);
  const foot = () => Stage.height - page.localToGlobal(new Point(0, page.height)).y;
  const before = foot();
  game.resize(1280);
  expect(foot()).toBe(before);
});
