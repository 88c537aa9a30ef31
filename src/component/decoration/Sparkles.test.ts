/*
 * Advances the engine's clock by hand and looks at sparkles, a title's sweep and the motions
 * between the steps. Each case hangs its sprites on one screen, which is replaced afterwards.
 * Chance is swapped for a fixed source where it would blur times or places.
 */
import { afterEach, expect, it } from 'vitest';
import { clock, Sprite, Stage, setSources } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { LightSpotItem } from './LightSpotItem';
import { drift, hover, swing, turnForever } from './motions';
import { Sparkles } from './Sparkles';
import { TitleSweep } from './TitleSweep';

let screen = new Sprite();
const show = <S extends Sprite>(sprite: S) => Stage.root.addChild(screen).addChild(sprite);

afterEach(() => {
  screen.destroy();
  screen = new Sprite();
  SpeedUtil.setSpeedRate(1);
});

/** Chance gives its least: no delays, and always the first of a choice. */
const withoutChance = () => setSources({ chance: () => 0 });

it.each([
  [1, { peak: 0.5 }, [0.5, 1]],
  [2, { peak: [0.6, 1] }, [0.6, 1]],
] as const)('winks at speed %d to its peak and back, in a period that keeps its time', (speed, { peak }, lit) => {
  withoutChance();
  SpeedUtil.setSpeedRate(speed);
  const sparkles = show(new Sparkles([{ ...Sparkles.SHOP, points: [[5, 5]], period: 2000, peak }]));
  // All six draws of the round fall on the one star; the first lights it, and the others leave it
  // alone. At speed 2 its 600 ms to the peak take 300.
  clock.advance(600 / speed);
  const [star] = sparkles.children;
  expect([star.scaleX, star.alpha]).toEqual(lit);
  // Speed doesn't shorten the period: at 1900 ms the star still rests, at 2100 the second round
  // has lit it.
  clock.advance(1900 - 600 / speed);
  expect(star.visible).toBe(false);
  clock.advance(200);
  expect([star.visible, sparkles.children]).toEqual([true, [star]]);
});

it('scatters an area the same way for the same seed', () => {
  let draws = 0;
  setSources({ chance: () => (draws++ * 0.618) % 1 });
  const places = (seed: number) => {
    const sparkles = show(Sparkles.shop({ x: 10, y: 20, width: 100, height: 50, number: 12, seed }));
    // A point has an image only once it has been lit, so 30 rounds of six draws give all 12 their
    // turn.
    clock.advance(30_000);
    return sparkles.children.map(({ x, y }) => [x, y]).sort(([a], [b]) => a - b);
  };
  expect(places(3)).toEqual(places(3));
  expect(places(3)).not.toEqual(places(4));
  expect(places(3).filter(([x, y]) => x >= 10 && x <= 110 && y >= 20 && y <= 70)).toHaveLength(12);
});

it.each([
  [[0], [0, 0, 0]],
  [
    [0, 100],
    [100, 0, 100],
  ],
])('drops spots at %j, at the same point twice only when there is no other', (xs, dropped) => {
  withoutChance();
  const sparkles = show(
    Sparkles.shop(
      [],
      xs.map((x) => [x, 0] as const),
    ),
  );
  const seen = dropped.map(() => {
    clock.advance(200);
    // With chance at its least a spot lives 1200 ms, so the last one is gone before the next drops
    // after 3000.
    const spot = sparkles.children.find((child) => child instanceof LightSpotItem);
    clock.advance(2800);
    return spot?.x;
  });
  expect(seen).toEqual(dropped);
});

it('sweeps a title at its own pace, then pauses for two seconds', () => {
  SpeedUtil.setSpeedRate(3);
  const sweep = TitleSweep.over(show(new Sprite().size(400, 60)));
  const seen = [1700, 200, 1800, 200].map((ms) => {
    clock.advance(ms);
    return sweep.visible;
  });
  expect(seen).toEqual([true, false, false, true]);
});

it('brings a cloud back at the far edge', () => {
  const cloud = show(new Sprite().size(100, 40));
  drift(cloud, 2, 600);
  // At 1960 ms the cloud lacks 2 pixels to be wholly past the left edge; 80 ms later it is 2 in
  // from 600.
  clock.advance(1960);
  expect(cloud.x).toBeCloseTo(-98);
  clock.advance(80);
  expect(cloud.x).toBeCloseTo(598);
});

it('moves nothing on a hidden screen, and leaves no timer behind', () => {
  const timers = clock.count;
  const moved = [swing, hover, drift, (halo: Sprite) => turnForever(halo, 900)].map((move) => {
    const sprite = show(new Sprite().size(50, 50));
    move(sprite);
    return sprite;
  });
  const sweep = TitleSweep.over(show(new Sprite().size(400, 60)));
  const sparkles = show(Sparkles.shop({ width: 9, height: 9, number: 3 }, [[0, 0]]));
  const moving = () => moved.filter(({ x, rotation }) => x || rotation).length;
  // The first round has begun by now, and its stars wait out their delays. Each checks again
  // whether it is seen, so none lights up.
  screen.visible = false;
  clock.advance(3500);
  expect([moving(), sweep.visible, sparkles.children.some((child) => child.visible)]).toEqual([0, false, false]);
  screen.visible = true;
  clock.advance(500);
  expect(moving()).toBe(4);
  screen.destroy();
  expect(clock.count).toBeLessThanOrEqual(timers);
});
