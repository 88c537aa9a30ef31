/*
 * Moves the view and the map together, by less on each frame, and puts both back to 0 at the end
 * or in quick mode.
 */
import { chance } from '@/engine';
import { AbstractCmd } from './AbstractCmd';

const DECAY = 0.85;

/** The field shakes, and the scene's map below it. */
export class ScreenShakeCmd extends AbstractCmd {
  radius = 0;

  override run(currentTime: number): void {
    const { view, radius } = this;
    const passed = this.frameOf(currentTime) - 1;
    const isOver = this.isLastFrame(currentTime) || view.record.quickEndMode;
    const x = isOver ? 0 : (0.5 - chance()) * radius * DECAY ** passed;
    // The sign flips on each frame: a radius of 10 gives 10, -8.5, 7.225.
    const y = isOver ? 0 : radius * (-DECAY) ** passed;
    view.pos(x, y);
    view.record.mapLayer?.pos(x, y);
  }
}
