import { expect, it } from 'vitest';
import { clock } from '@/engine';
import { showFight } from './fight';
import { play } from './play';

it('draws two crowds in a few strokes, and skips 3000 frames of them in a moment', { timeout: 120_000 }, async () => {
  const game = await play('player', { height: 1580 });
  const view = await showFight(game, 'crowd', 1, 300);
  view.speed(2);
  for (let i = 0; i < 200; i++) {
    clock.step(1000 / 60);
    game.canvas.draw();
    expect(game.canvas.stats.draws).toBeLessThanOrEqual(40);
  }

  const from = view.currentTime;
  const start = performance.now();
  view.record.quickEndMode = true;
  view.quickEnd();
  const took = (performance.now() - start) / (view.currentTime - from);
  expect(view.currentTime - from).toBeGreaterThan(3000);
  // 200 ms on a machine of its own; this one may have others to serve.
  expect(took * 3000).toBeLessThan(1000);
});
