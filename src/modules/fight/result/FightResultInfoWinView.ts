import { FightResultWinView } from './FightResultWinView';

/** Where the lines of the details stand: one alone, or the upper and the lower one. */
export const ALONE = 80;
export const UPPER = 60;
export const LOWER = 100;

/** A result with details of its own in place of the name of who was beaten. */
export abstract class FightResultInfoWinView extends FightResultWinView {
  protected override draw(): void {
    super.draw();
    this.infoView.graphics.clear();
    this.drawDetails();
  }

  protected abstract drawDetails(): void;
}
