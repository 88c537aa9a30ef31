/*
 * Gives a figure its new depth and has the view arrange its fighters again, only in the run whose
 * time equals the start time.
 */
import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { AbstractCmd } from './AbstractCmd';

/** A fighter comes before others, or goes behind them. */
export class WarriorDepthCmd extends AbstractCmd {
  warriorView: FightWarriorView | null = null;
  depth = 0;

  override run(currentTime: number): void {
    if (currentTime !== this.regTime || !this.warriorView) return;
    // Set before the view arranges, or the old depth would count.
    this.warriorView.depth = this.depth;
    this.view.adjustDepth();
  }

  override recover(): void {
    super.recover();
    this.warriorView = null;
    this.depth = 0;
  }
}
