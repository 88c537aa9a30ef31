import { expect, it } from 'vitest';
import { FeatureLayoutUtil } from '@/component';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { showSample } from '../../../../test/sample';
import { SurfaceViewMediator } from './SurfaceViewMediator';

const FOLDED = 5013;
const OTHER_ACTIVITY = 5011;
const OFFER = 24001;

it('folds what does not fit behind one button, which has their red dots and leads to them in groups', async () => {
  const game = await showSample({ from: 'scene' });
  const { rightArea, moreView } = Facade.getMediator(SurfaceViewMediator)!.view;
  const { featureData } = GameData;
  expect(rightArea.children.filter(({ x, y, height }) => x < 0 || y + height > rightArea.height)).toEqual([]);
  expect(game.shows(`feature${FOLDED}`)).toBe(false);

  for (const feature of Object.values(featureData.featureDic)) feature.setTipNum(0);
  expect(moreView.hasTip).toBe(false);
  featureData.getFeature(FOLDED).setTipNum(1);
  expect(moreView.hasTip).toBe(true);

  await game.tap('moreBtn');
  await game.rest();
  expect(game.shows(`feature${FOLDED}`)).toBe(true);
  const groupOf = (feature: number) => FeatureLayoutUtil.featureMap[feature].parent;
  expect([groupOf(OTHER_ACTIVITY), groupOf(OFFER)].map((group) => group === groupOf(FOLDED))).toEqual([true, false]);
  // On the scene.
  await game.tapAt(360, 100);
  expect(game.shows(`feature${FOLDED}`)).toBe(false);
  await game.tap('moreBtn');
  await game.rest();
  await game.tap(`feature${FOLDED}`);
  await game.tap(await game.waitFor('backBtn'));
  await game.rest();
  expect([game.shows('moreBtn'), game.shows(`feature${FOLDED}`)]).toEqual([true, false]);
});
