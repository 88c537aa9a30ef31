import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { TrialData } from '@/model/meta/trial/TrialData';
import { AbstractPopup } from '@/view';
import type layout from './TowerPointAwardView.layout';
import { TowerPointAwardViewItem } from './TowerPointAwardViewItem';

export interface TowerPointAwardView extends Named<typeof layout> {}

/** What having passed certain floors brings. */
export class TowerPointAwardView extends AbstractPopup {
  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.recordList.itemRender = TowerPointAwardViewItem;
    new ListEntrance(this.recordList, 'rise');
    this.onUpdate();
  }

  onUpdate(): void {
    const awards = GameData.trialData.getTrialTower(TrialData.TOWER)?.towerPointAwardList ?? [];
    this.nothingView.visible = !awards.length;
    this.recordList.array = awards.sort(
      (a, b) => Number(a.received) - Number(b.received) || a.templateId - b.templateId,
    );
  }
}
