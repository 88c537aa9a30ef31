import { FormationNumTemplate } from '@/conf/fight/FormationNumTemplate';
import { GameData } from '@/model/meta/GameData';
import { FightFormationView } from '../FightFormationView';
import { FightFormationPveWarrior } from './FightFormationPveWarrior';

/** The line-up against the boss of a limited hero event, of those whom the event lends. Its guest counts as one of them. */
export class FightPveWarriorFormationView extends FightFormationView {
  override createChildren(): void {
    super.createChildren();
    this.warriorListView.itemRender = FightFormationPveWarrior;
    // The player's own groups hold none of them.
    this.openGroupBtn.visible = false;
  }

  override getMaxNum(): number {
    return FormationNumTemplate.getCurrentLevelMax(GameData.profile.level);
  }

  protected override isListed(): boolean {
    return true;
  }

  protected override getPlacedNum(): number {
    return this.attFormation.warriorList.length;
  }
}
