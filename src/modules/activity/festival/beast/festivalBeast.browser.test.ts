/*
 * Plays the beast's page in a whole game and checks it through taps, the bag and the shared
 * record. Each case opens the page anew, sets up the bag where it matters, lets game time pass and
 * then compares. Covered are single and automatic throws, the question about stronger
 * firecrackers, the taking of awards, and the growth of objects over many throws.
 */
import { expect, it } from 'vitest';
import { AwardBox } from '@/component/claim/AwardBox';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Sprite } from '@/engine';
import { liveObjects } from '@/engine/liveObjects';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../../test/play';
import { FestivalView } from '../FestivalView';
import { FestivalMonsterView } from './FestivalMonsterView';

const [SMALL, ROCKET] = [36207001, 36207003];
const record = GameData.festivalData.beast;
const held = (id: number) => GameData.itemData.getItemNum(id);
const openPage = async () => {
  const game = await play('player', { whole: true });
  await game.tap('feature5018');
  await game.rest();
  // The tab is scrolled into sight before it is tapped, as it may lie outside the visible part of
  // the list.
  const { tabList } = game.all(FestivalView)[0];
  tabList.scrollTo(tabList.array.findIndex(({ id }) => id === FeatureId.FESTIVAL_BEAST));
  await game.tap(await game.waitFor(`feature${FeatureId.FESTIVAL_BEAST}`));
  await game.rest();
  return game;
};
const view = (game: Game) => game.all(FestivalMonsterView)[0];

const countNodes = (node: Sprite): number => node.children.reduce((sum, child) => sum + countNodes(child), 1);

/**
 * Sets the count rather than adding to it: all that is held is taken first, so `num` 0 leaves
 * none.
 */
const give = async (game: Game, id: number, num: number) => {
  game.world.step(() => {
    game.player.bag.take([{ id, num: held(id) }]);
    if (num) game.player.bag.give([{ id, num }]);
  });
  await game.rest();
};

it('throws once for a double tap, and at a weak beast asks for stronger firecrackers', async () => {
  const game = await openPage();
  const before = held(SMALL);
  await game.press('下一擲令年獸虛弱');
  for (let i = 0; i < 2; i++) await game.tap('attBtn');
  await game.pass(3000);
  // Two taps cost one firecracker, and once the beast has fallen the choice has moved to the
  // strongest.
  expect([before - held(SMALL), view(game).isWeak, record.monsterSelectAtt]).toEqual([1, true, ROCKET]);
  await game.tap(`banger${SMALL}`);
  await game.tap('comboBtn');
  await game.pass(1000);
  await game.tap('前往更換');
  await game.pass(1000);
  // Going to change only points at the rocket: nothing more was thrown, and the small one is still
  // chosen.
  expect([before - held(SMALL), record.monsterSelectAtt]).toEqual([1, SMALL]);
});

it('throws by itself until nothing is left, and then leads to more', async () => {
  const game = await openPage();
  // Three small ones and two rockets, all others emptied, so the run has to switch kinds before it
  // ends.
  for (const id of record.monsterAttItems) await give(game, id, id === SMALL ? 3 : id === ROCKET ? 2 : 0);
  await game.tap('autoCheckBox');
  await game.tap('attBtn');
  await game.pass(4000);
  expect([held(SMALL), held(ROCKET), view(game).isAuto]).toEqual([0, 0, false]);
  expect(game.text).toContain('年獸禮包');
});

it('shows at once that an award was taken', async () => {
  const game = await openPage();
  const due = () => game.all(AwardBox).filter(({ stop }) => stop?.state === 'due');
  // Without this, a page with no award due would pass the last check for nothing.
  expect(due()).not.toEqual([]);
  await game.tap(due()[0]);
  await game.rest();
  expect(due()).toEqual([]);
});

it('keeps as many objects and timers after 200 throws as after five', async () => {
  const game = await openPage();
  await give(game, ROCKET, 300);
  const throwAll = async (count: number) => {
    for (let left = count; left > 0; left--) {
      // Chosen anew before each throw, since the page changes the choice when the beast falls or
      // rises.
      view(game).event('BANGER_SELECT', ROCKET);
      await game.tap(view(game).isWeak ? 'comboBtn' : 'attBtn');
      await game.pass(1200);
    }
    // Lets the last effects run out, so that only what stays behind is counted.
    await game.pass(6000);
    const { timers, tweens } = liveObjects();
    return timers + tweens + countNodes(game.app);
  };
  // Measured after five throws, so what the first ones set up for good is not counted as growth.
  // One object left behind by each of the other 195 would go far beyond the 30 allowed.
  const before = await throwAll(5);
  // Stars wink, and an award may have begun to glow.
  expect((await throwAll(195)) - before).toBeLessThan(30);
});
