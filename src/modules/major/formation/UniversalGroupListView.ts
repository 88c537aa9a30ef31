import type { Named } from '@/component/layout';
import { PreinstallFormation } from '@/model/meta/fight/PreinstallFormation';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type { UniversalGroupListCmd } from '../commands';
import type layout from './UniversalGroupListView.layout';
import { type ListedFormation, UniversalGroupListViewItem } from './UniversalGroupListViewItem';

export interface UniversalGroupListView extends Named<typeof layout> {}

/** The formations that the player keeps, each with its cells. */
export class UniversalGroupListView extends AbstractPopup {
  constructor(readonly context: UniversalGroupListCmd['context']) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.groupList.itemRender = UniversalGroupListViewItem;
    GameData.formationData.onUpdate(this, this.onUpdate);
    this.onUpdate();
  }

  private onUpdate(): void {
    const { formationData } = GameData;
    const { formationType, isFight } = this.context;
    const formations = isFight ? formationData.getPreinstallFormationList() : formationData.getFormationList();
    for (const formation of formations) formation.setFlag(PreinstallFormation.FLAG_FOR_TYPE, formationType > 0);
    this.groupList.array = formations.map((formation): ListedFormation => ({ formation, isFight }));
  }
}
