/*
 * Checks the button that folds away entries for which the main view has no room. The tests start
 * from the scene sample and look at what stands in the right area, what the opened panel shows,
 * and how it gets on with late gift packs and guide hints.
 */
import { expect, it } from 'vitest';
import { FeatureLayoutUtil } from '@/component';
import { Facade } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { Point, Rect, type Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { showSample } from '../../../../test/sample';
import { DeliveryGiftView } from '../deliveryGift/DeliveryGiftView';
import { SurfaceViewMediator } from './SurfaceViewMediator';

const FOLDED = 5013;
const OTHER_ACTIVITY = 5011;
const OFFER = 24001;
const PARTNERS = 1004;
const AMONG_OTHERS = 5014;

it('folds what does not fit behind one button, which has their red dots and leads to them in groups', async () => {
  const game = await showSample({ from: 'scene' });
  const { rightArea, moreView } = Facade.getMediator(SurfaceViewMediator)!.view;
  const { featureData } = GameData;
  // Lists the entries that stick out on the left or at the bottom; an empty list proves that the
  // rest was really folded.
  expect(rightArea.children.filter(({ x, y, height }) => x < 0 || y + height > rightArea.height)).toEqual([]);
  expect(game.shows(`feature${FOLDED}`)).toBe(false);

  // Clears the red dots of all features first, so that the one set below is the only reason for
  // hasTip to turn true.
  for (const feature of Object.values(featureData.featureDic)) feature.setTipNum(0);
  expect(moreView.hasTip).toBe(false);
  featureData.getFeature(FOLDED).setTipNum(1);
  expect(moreView.hasTip).toBe(true);

  await game.tap('moreBtn');
  await game.rest();
  expect(game.shows(`feature${FOLDED}`)).toBe(true);
  const groupOf = (feature: number) => FeatureLayoutUtil.featureMap[feature].parent;
  // Compares the parents themselves: 5011 must stand in the same group as 5013, and 24001 in
  // another.
  expect([groupOf(OTHER_ACTIVITY), groupOf(OFFER)].map((group) => group === groupOf(FOLDED))).toEqual([true, false]);
  // On the scene.
  await game.tapAt(360, 100);
  expect(game.shows(`feature${FOLDED}`)).toBe(false);
  await game.tap('moreBtn');
  await game.rest();
  await game.tap(`feature${FOLDED}`);
  await game.tap(await game.waitFor('backBtn'));
  await game.rest();
  // Coming back from the feature finds the panel shut again, with its button in place.
  expect([game.shows('moreBtn'), game.shows(`feature${FOLDED}`)]).toEqual([true, false]);
});

it('stays open when a pack comes that nobody has asked for, which shows once it is shut', async () => {
  const game = await showSample({ from: 'scene' });
  await game.tap('moreBtn');
  await game.press('送出限時禮包', '1');
  await game.pass(90_000);
  // Gives whether the panel is open, told by an entry that shows only there, and whether a gift
  // pack is on the screen.
  const seen = () => [game.shows(`feature${FOLDED}`), game.all(DeliveryGiftView).length > 0];
  const before = seen();
  // A tap on the scene shuts the panel, after which the waiting pack may come up.
  await game.tapAt(360, 100);
  await game.pass(90_000);
  expect([before, seen()]).toEqual([
    [true, false],
    [false, true],
  ]);
});

it('is left free by a hint also when it opens while the hero walks', async () => {
  const game = await showSample({ from: 'scene' });
  const { view } = Facade.getMediator(SurfaceViewMediator)!;
  const { uiStatus } = GameData;
  // Entries and hint have different parents, so their places can be compared only in global
  // coordinates.
  const placeOf = (sprite: Sprite) => {
    const { x, y } = sprite.localToGlobal(new Point());
    return new Rect(x, y, sprite.width, sprite.height);
  };
  TipsView.showGuideTip(game.find(`feature${PARTNERS}`), '有人想與你同行，去看看。');
  await game.rest();
  // Makes the view count as walking: the flag alone isn't enough, as the listeners hear of it
  // through update.
  uiStatus.groundFlag.add(view);
  uiStatus.update();
  await game.tap(await game.waitFor('unfoldBtn'));
  await game.tap('moreBtn');
  await game.rest();
  const entries = Object.values(FeatureLayoutUtil.featureMap).filter((entry) => view.moreView.contains(entry));
  // Gives the names of the entries that the hint's words overlap, so a failing test tells which
  // ones are covered.
  const covered = () => {
    const words = placeOf(TipsView.guideTipView!.getChildAt(0));
    return entries.filter((entry) => !words.intersection(placeOf(entry)).isEmpty).map(({ name }) => name);
  };
  // The first value guards the second: without any entries, nothing could be covered and the check
  // would prove nothing.
  expect([entries.length > 0, covered()]).toEqual([true, []]);
  // Among the entries there is hardly room for words.
  TipsView.showGuideTip(game.find(`feature${AMONG_OTHERS}`), '點這裡。');
  await game.rest();
  expect(covered()).toEqual([]);
});
