import { CounterId } from '@/conf/profile/CounterId';

import type { Notice } from '@/core/mvc';
import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { InnHawkingService } from '@/model/service/common/inn/InnHawkingService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { AbstractPopupMediator } from '@/view';
import { GUIDE_SHOUT, type InnYaoHeView } from './InnYaoHeView';

const RULE = 1106;

/** After a shout it counts the time up, closes, and leaves the rest to the room. */
export class InnYaoHeViewMediator extends AbstractPopupMediator<InnYaoHeView> {
  override hideWhenShowVip = true;
  /** A shout has succeeded, and the popup is about to close. */
  private yaoheLock = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setCd(GameData.profile.getCd(CounterId.YAOHE));
    view.setData(GameData.innData.inn);
    view.yaoHeBtn.on('click', this, () => this.onYaoHe(false));
    view.autoBtn.on('click', this, () => this.onYaoHe(true));
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    // A quest that a shout completes would play its news over the effect.
    GameData.questsData.lockStatus = true;
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('INN_YAOHE_SUCC', () => (this.yaoheLock = true));
    this.onNotify('INN_SHOW_YAOHE', this.notifyYaohe);
  }

  /** A shout may have counted whose answer was cut off. */
  override onReconnected(): void {
    if (this.yaoheLock) return;
    this.view.setCd(GameData.profile.getCd(CounterId.YAOHE));
    this.view.setData(GameData.innData.inn);
  }

  override onRemove(): void {
    this.getService(QuestsService).checkQuestsStatus();
    super.onRemove();
  }

  private onYaoHe(auto: boolean): void {
    if (this.yaoheLock) return;
    this.getService(InnHawkingService).yaohe(auto);
    this.getService(ProfileService).finishGuide(GUIDE_SHOUT);
  }

  private notifyYaohe({ data: added }: Notice<'INN_SHOW_YAOHE'>): void {
    this.view.addYaoheTime(added, () => this.closeView(added));
  }

  private closeView(added: number): void {
    if (!this.removed) this.removeMediator(this);
    this.notify('INN_SHOW_YAOHE_EFF', added);
  }
}
