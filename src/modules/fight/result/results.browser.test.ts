/*
 * Plays the end of fights in a running game and checks what taps and a lost connection do to the
 * screen, the fight and the bag. `open` has the world show a result, then `opened` waits for its
 * view, stops the countdown and lets the opening pass. `ended` waits until GameData holds no
 * fight. The tests share `game`, which each sets anew before it opens anything.
 */
import { expect, it, vi } from 'vitest';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { Point } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { type Game, play } from '../../../../test/play';
import { showDefeat, showVictory } from '../../../../world/features/fight/fightSamples';
import { FightResultViewMediator } from './FightResultViewMediator';

const BRANCH = 14;
const OPENING_MS = 1500;

let game: Game;
/**
 * Gives nothing while no result mediator is registered, which the tests take as the sign that the
 * screen has closed.
 */
const result = (): any => Facade.getMediator(FightResultViewMediator)?.view;
const opened = async () => {
  await game.until(result, 'the result never opened');
  // Time runs on while pictures are drawn, and they may be slow.
  result().countDown = Number.POSITIVE_INFINITY;
  await game.rest(OPENING_MS);
};
const open = async (won: boolean) => {
  game.world.step(() => (won ? showVictory(game.player, BRANCH, 5, 0) : showDefeat(game.player, BRANCH, 0)));
  await opened();
};
const ended = () => game.until(() => !GameData.fightData.fight, 'the fight never ended');

it('closes with a tap anywhere but on its pictures and cards', async () => {
  game = await play();
  const taps: [won: boolean, where: string, x: number, y: number, closes: boolean][] = [
    [true, 'the hero', 360, 330, false],
    [true, 'the title of the details', 360, 636, false],
    [true, 'the title of the awards', 360, 836, false],
    [true, 'between two awards', 302, 930, false],
    [true, 'beside the title', 30, 40, true],
    [true, 'beside the button', 60, 1130, true],
    [true, 'below it all', 360, 1260, true],
    [true, 'the button', 360, 1130, true],
    [false, 'the hero', 360, 330, false],
    [false, 'beside the title', 30, 40, true],
    [false, 'beside the button', 60, 1100, true],
  ];
  for (const [won, where, x, y, closes] of taps) {
    // A tap that closes nothing leaves the screen to the next row, so the first five rows share
    // one victory. The outcome may therefore change only after a row that closes, or the tap would
    // land on the wrong screen.
    if (!result()) await open(won);
    const at = result().mainView.localToGlobal(new Point(x, y));
    await game.tapAt(at.x, at.y);
    expect(!result(), where).toBe(closes);
    if (closes) await ended();
  }
});

it('shows the fight once more, and brings its awards once', async () => {
  game = await play();
  const before = game.player.bag.count(JADE);
  await open(true);
  await game.tap('replayBtn');
  // The replay ends with a result of its own, which needs the same waiting and a stopped
  // countdown.
  await opened();
  expect(result().record.review).toBe(true);
  await game.tap('confirmBtn');
  await ended();
  expect(game.player.bag.count(JADE) - before).toBe(1);
});

it('leads from a defeat to a way to grow stronger, when the fight has ended', async () => {
  game = await play();
  // Keeps the fight as it stands at the moment of the call: null beside the id proves that it was
  // cleared before the feature was asked for.
  const asked: unknown[] = [];
  vi.spyOn(Facade.getService(FeatureService), 'openFeature').mockImplementation(
    (id) => asked.push([id, GameData.fightData.fight]) as any,
  );
  await open(false);
  const way = result().strongerList.getCell(1);
  const { featureId } = way.dataSource;
  // Its name stands below the picture.
  const { x, y } = way.localToGlobal(new Point(way.width / 2, way.height + 16));
  await game.tapAt(x, y);
  await game.rest();
  expect(asked).toEqual([[featureId, null]]);
});

it('stays while the connection is lost, and asks for the awards when it is back', async () => {
  game = await play('player', { whole: true });
  const before = game.player.bag.count(JADE);
  await open(true);
  const view = result();
  await game.world.restart(0);
  // The loss has to be noticed first. Waiting for 0 alone could succeed before any attempt to
  // reconnect has begun.
  await game.until(() => GameData.tryReconnect > 0);
  await game.until(() => GameData.tryReconnect === 0);
  await game.rest(1000);
  await game.until(() => !game.app.loadingLayer.numChildren, 'the scene never came back');
  // Compares identity, so a screen that was closed and opened again would not pass.
  expect(result()).toBe(view);
  await game.tap('confirmBtn');
  await ended();
  expect(game.player.bag.count(JADE) - before).toBe(1);
});
