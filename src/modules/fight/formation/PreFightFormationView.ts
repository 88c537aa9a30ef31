import { FightFormationAndTitleView } from './FightFormationAndTitleView';

/** Before a fight of a tournament's preliminaries: kept line-ups hold the player's own heroes, who don't take part. */
export class PreFightFormationView extends FightFormationAndTitleView {
  override createChildren(): void {
    super.createChildren();
    this.openGroupBtn.visible = false;
  }
}
