import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { SevenDayLoginService } from '@/model/service/activity/welfare/SevenDayLoginService';
import { SDKManager } from '@/platform/SDKManager';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { SevenDayLoginView } from './SevenDayLoginView';

const LAST_DAY = 7;

export class SevenDayLoginViewMediator extends ActivityScreenMediator<SevenDayLoginView> {
  override closeWhenPopup = false;
  override hideRes = true;
  protected override readonly activityId = ActivityId.SEVEN_DAY_LOGIN;

  override onRegister(): void {
    const { view } = this;
    SDKManager.trackSdkActivity();
    view.setData(GameData.profile.activityData.sevenDayLogin);
    view.on('RECEIVE_BTN_CLICK', this, this.receive);
    view.sevenDayBtn.on('click', this, () => this.receive(LAST_DAY));
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SEVEN_DAY_LOGIN_CLOSE', () => this.removeMediator(this));
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }

  private receive(day: number): void {
    this.getService(SevenDayLoginService).receiveSevenDayLogin(day);
  }
}
