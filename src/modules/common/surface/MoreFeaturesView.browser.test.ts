import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { showSample } from '../../../../test/sample';
import { SurfaceViewMediator } from './SurfaceViewMediator';
import samples from './surface.samples';

it('folds what does not fit behind one button, which has their red dots and leads to them', async () => {
  const game = await showSample(samples.crowded);
  const { rightArea, moreView } = Facade.getMediator(SurfaceViewMediator)!.view;
  const { featureData } = GameData;
  expect(rightArea.children.filter(({ x, y, height }) => x < 0 || y + height > rightArea.height)).toEqual([]);
  expect(game.shows('feature5007')).toBe(false);

  for (const feature of Object.values(featureData.featureDic)) feature.setTipNum(0);
  expect(moreView.hasTip).toBe(false);
  featureData.getFeature(29003).setTipNum(1);
  expect(moreView.hasTip).toBe(true);

  await game.tap('moreBtn');
  await game.rest();
  expect(game.shows('feature5007')).toBe(true);
  // On the scene.
  await game.tapAt(250, 20);
  expect(game.shows('feature5007')).toBe(false);
  await game.tap('moreBtn');
  await game.rest();
  await game.tap('feature5007');
  await game.tap(await game.waitFor('backBtn'));
  await game.rest();
  expect([game.shows('moreBtn'), game.shows('feature5007')]).toEqual([true, false]);
});
