import { FightResultWinView } from './FightResultWinView';

/** A fight in the maze has nothing to tell but its awards. */
export class FightResultMazeWinView extends FightResultWinView {
  protected override draw(): void {
    this.infoImg.visible = this.warriorList.visible = false;
    super.draw();
  }
}
