import { AreaActivityId } from '@/conf/activity/ActivityId';
import { isSettled } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { GoldenHouseService } from '@/model/service/activity/draw/GoldenHouseService';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { GoldenHouseSelectView } from './GoldenHouseSelectView';

export class GoldenHouseSelectViewMediator extends ActivityScreenMediator<GoldenHouseSelectView> {
  override closeOtherPopup = false;

  protected override get activity() {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.GOLDEN_HOUSE);
  }

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_CHOOSE', this, this.onConfirm);
  }

  private onConfirm(index: number): void {
    const { id } = this.view.bigAwardList[index];
    const isSet = isSettled(id === GameData.goldenHouseData.selectBigAwardId);
    if (!isSet) this.getService(GoldenHouseService).selectBigAwardId(id);
    this.removeMediator(this);
  }
}
