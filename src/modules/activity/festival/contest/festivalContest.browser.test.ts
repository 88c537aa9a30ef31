/*
 * Runs the same course for both contests: one use by hand, growth from others up to a new stage,
 * then a run that the contest's end must stop. Items held before and after tell how often it was
 * really used.
 */
import { expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../../test/play';
import { FestivalView } from '../FestivalView';
import { FestivalContestView } from './FestivalContestView';

/**
 * For each contest, what is pressed to let it grow and to finish it.
 */
const names = { snowMan: ['別人堆高雪人', '堆雪人結算'], tree: ['別人澆高節慶樹', '節慶樹結算'] };

for (const name of ['snowMan', 'tree'] as const) {
  const contest = GameData.festivalData[name];
  const { featureId, itemId } = contest.rules;
  const [grow, finish] = names[name];
  const held = () => GameData.itemData.getItemNum(itemId);

  it(`feeds the ${name} once for a double tap, and by itself until the contest is over`, async () => {
    const game = await play('player', { whole: true });
    await game.tap('feature5018');
    await game.rest();
    const { tabList } = game.all(FestivalView)[0];
    // Brings the contest's tab into the list's visible part before it is tapped.
    tabList.scrollTo(tabList.array.findIndex(({ id }) => id === featureId));
    await game.tap(await game.waitFor(`feature${featureId}`));
    await game.rest();
    const view = game.all(FestivalContestView)[0];
    const before = held();
    // Both clicks come without a pause, so the second meets a use still under way.
    for (let i = 0; i < 2; i++) view.useBtn.event('click');
    await game.pass(1000);
    expect(before - held()).toBe(1);

    await game.press(grow, '100');
    await game.pass(2000);
    expect(game.text).toContain(contest.stageOf(3)!.name);

    await game.tap('continueBox');
    await game.tap('useBtn');
    await game.pass(1500);
    // One item went by hand, so more than 4 in all means the run spent at least four.
    expect([view.isAuto, before - held() > 4]).toEqual([true, true]);
    await game.press(finish);
    // Counted after the finish; an equal number later shows that the run has stopped.
    const left = held();
    await game.pass(1500);
    expect([view.isAuto, held()]).toEqual([false, left]);
    // There is nothing left to feed.
    expect(view.useBtn.children.some(({ name, visible }) => name === 'redDot' && visible)).toBe(false);
  });
}
