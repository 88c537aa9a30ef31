/*
 * Checks the hub of the circle's activities in a running game: that each tab leads to a page of
 * its own, and that an empty answer for self-made packs doesn't start an endless round of
 * requests.
 */
import { expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { CircleMakeGiftService } from '@/model/service/activity/circle/CircleMakeGiftService';
import { play } from '../../../../test/play';
import { showSample } from '../../../../test/sample';
import { CircleActivityView } from './CircleActivityView';
import { CircleActivityViewMediator } from './CircleActivityViewMediator';
import samples from './makegift/circleMakeGift.samples';

const PACKS = 5401;

it('leads from the main view to the page of each activity that runs', async () => {
  const game = await play('player', { whole: true });
  await game.tap(await game.waitFor('feature31008'));
  await game.waitFor('tabList');
  const [view] = game.all(CircleActivityView);
  const hub = Facade.getMediators().find((one) => one instanceof CircleActivityViewMediator)!;
  const pages = new Set([hub.current]);
  // The first tab is left out because its page is open already and stands in the set. The copy
  // keeps the view's own list out of the sorting.
  for (const feature of view.sortFeature([...view.tabFeatures]).slice(1)) {
    const before = hub.current;
    view.scrollTo(feature, true);
    await game.tap(await game.waitFor(`feature${feature.id}`));
    // The page must be another one than before and still be in place, so a tab that closes its
    // page at once fails here.
    await game.until(() => hub.current !== before && hub.current?.removed === false, `tab ${feature.id} shows no page`);
    pages.add(hub.current);
  }
  // The set holds objects, so a page shown for two tabs would count once and make this fail.
  expect(pages.size).toBe(view.tabFeatures.length);
  expect(pages.size).toBeGreaterThan(10);
});

it('asks for self-made packs once more when there are none, and then no further', async () => {
  const game = await showSample(samples.packs);
  const service = Facade.getService(CircleMakeGiftService);
  // Each request is answered with an empty list again. If every empty list led to a new request,
  // the count would go on rising.
  const ask = vi.spyOn(service, 'getMakeGiftTemplate').mockImplementation(() => game.player.push(PACKS, []));
  game.player.push(PACKS, []);
  await game.pass(1000);
  expect(ask).toHaveBeenCalledTimes(1);
});
