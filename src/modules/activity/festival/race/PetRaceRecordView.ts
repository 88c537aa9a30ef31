import { AbstractFullTabPopup, FeatureWith_128 } from '@/component';

/** The player's bets, and the rank of all who bet. */
export class PetRaceRecordView extends AbstractFullTabPopup {
  readonly featureId = 50182001;
  override readonly ground = {
    501820012: 'ui/bg/result_podium.png',
  };

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = FeatureWith_128;
  }
}
