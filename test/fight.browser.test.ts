import { expect, it, onTestFinished, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { LoadingView } from '@/core/ui';
import { clock, liveObjects, loader, type Sprite, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FightView } from '@/modules/fight/core/FightView';
import { showFight } from './fight';
import { play } from './play';

it('draws two crowds in a few strokes, and skips all the rest sooner than it shows three seconds', {
  timeout: 300_000,
}, async () => {
  const game = await play('player', { height: 1580 });
  const view = await showFight(game, 'crowd', 1, 300);
  view.timeline.speed(2);
  const start = performance.now();
  for (let i = 0; i < 200; i++) {
    clock.step(1000 / 60);
    game.canvas.draw();
    expect(game.canvas.stats.draws).toBeLessThanOrEqual(40);
  }
  const shown = performance.now();
  view.record.quickEndMode = true;
  view.timeline.quickEnd();
  const skipped = performance.now();
  expect([view.record.course.round, view.record.hasPlayed()]).toEqual([60, true]);
  expect(skipped - shown).toBeLessThan(shown - start);
});

const spritesIn = (sprite: Sprite): Sprite[] => [sprite, ...sprite.children.flatMap(spritesIn)];

function listenersOf(node: any): number {
  const lists: unknown[][] = [...(node.listeners?.values() ?? [])];
  return lists.reduce((sum, list) => sum + list.length, 0);
}

it('has as much of everything after a hundred fights as after the first ones', { timeout: 300_000 }, async () => {
  // While the clock on the wall runs, news come and connections time out, each with things of its own.
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const game = await play('player', { runs: false });
  /** Left in the line-up, among buffs, and in the middle of a team skill's picture. */
  const frames = [15, 60, 320];
  const fight = async (i: number) => {
    await showFight(game, 'arts', 1, frames[i % frames.length]);
    game.canvas.draw();
  };
  const count = async () => {
    await fight(2);
    await game.until(() => !loader.isBusy);
    Facade.notify('FIGHT_END');
    await game.rest(3000);
    const sprites = spritesIn(Stage.root);
    const heard = [...sprites, (Facade as any).notices, GameData.fightData, GameData.featureData, GameData.profile];
    const listeners = heard.reduce((sum, node) => sum + listenersOf(node), 0);
    return {
      sprites: sprites.length,
      listeners,
      ...liveObjects(),
    };
  };
  for (let i = 0; i < frames.length; i++) await fight(i);
  const before = await count();
  for (let i = 0; i < 100; i++) await fight(i);
  // As on a slow network, where a fight's screen keeps the player waiting.
  LoadingView.show(0, 1, '');
  LoadingView.hide();
  const after = await count();
  // Unused pictures may have gone.
  const grown = Object.entries(after).filter(([what, now]) => now > before[what as keyof typeof before]);
  expect(grown, JSON.stringify(before)).toEqual([]);
});

it('keeps all taps from the scene below it', async () => {
  const game = await play('player', { whole: true });
  await game.press('演示戰鬥', 'waves 1');
  await game.until(() => FightView.instance, 'the fight never came');
  await game.rest();
  await game.tapAt(360, 300);
  await game.pass(200);
  expect(GameData.pveData.currScene!.role!.path).toBeNull();
});
