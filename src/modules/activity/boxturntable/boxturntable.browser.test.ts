/*
 * Plays the box turntable in a running game, from the tap on a button to the closed awards popup.
 * The first test spends boxes from the bag and compares counts. The second goes through a box that
 * was sent and a draw that is replayed, and watches that awards don't come twice.
 */
import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { BagCmd } from '@/modules/common/commands';
import { type Game, play } from '../../../../test/play';
import { BoxTurntableView } from './BoxTurntableView';

/**
 * Reads the bag afresh at each call, so a count kept earlier can be compared with a later one.
 */
const boxes = () => GameData.itemData.getItemNum(35000101);

async function closeAwards(game: Game) {
  await game.until(() => AwardResultView.isShown(), 'no awards came');
  await game.pass(1500);
  await game.tapAt(360, 40);
  await game.until(() => !AwardResultView.isShown());
}

it('opens from the bag, and spins for one box or ten', async () => {
  const game = await play();
  await game.open(BagCmd);
  const item = GameData.itemData.getDefaultItem(35000101);
  const before = boxes();
  Facade.notify('ITEM_OPEN_INFO', item);
  await game.pass(600);
  await game.tap(await game.waitFor('使用'));
  await game.tap(await game.waitFor('openBtn'));
  await closeAwards(game);
  await game.tap('tenBtn');
  await closeAwards(game);
  // One box and then ten: the count must have dropped by 11, and the screen must show the number
  // that is left.
  expect([before - boxes(), game.text]).toEqual([11, expect.stringContaining(`剩餘：${boxes()}`)]);
});

it('opens a box that was sent, once, and replays a draw; who leaves in mid-spin has his awards once', async () => {
  const game = await play();
  await game.press('送來寶箱');
  await game.waitFor('openBtn');
  // What has opened by itself takes taps once it has been seen.
  await game.pass(2000);
  await game.tap('openBtn');
  await game.pass(1000);
  expect(game.all(BoxTurntableView)[0].move).toBe(true);
  // The light is still moving, so the awards come from the mediator's onRemove and not from
  // OPEN_BOX_END.
  await game.tap('closeBtn');
  await closeAwards(game);
  await game.press('重播合服心願匣');
  await game.waitFor('openBtn');
  await closeAwards(game);
  await game.tap('openBtn');
  await game.pass(6000);
  // The replayed awards were closed above; the tap after them must bring nothing.
  expect(AwardResultView.isShown()).toBe(false);
});
