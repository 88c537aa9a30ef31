import type { Notice } from '@/core/mvc';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { askUnless, silencedToday } from '@/model/meta/askUnless';
import { GameData } from '@/model/meta/GameData';
import type { GuMuInfo } from '@/model/meta/gu/GuMuInfo';
import { GuMotherService } from '@/model/service/common/gu/GuMotherService';
import { GuMuBornAcceptCmd } from '@/modules/major/commands';
import { AbstractPopupMediator, openPopup } from '@/view';
import type { GuMuBornInfoView } from './GuMuBornInfoView';
import { GuMuBornSendView } from './GuMuBornSendView';
import { GuMuBornSendViewMediator } from './GuMuBornSendViewMediator';

const CANCEL_TIP = 'ALERT_TIP_GU_MU_CANCEL_TIP';

export class GuMuBornInfoViewMediator extends AbstractPopupMediator<GuMuBornInfoView> {
  override closeWhenPopup = false;
  private readonly service = this.getService(GuMotherService);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    view.setData(GameData.guData);
    view.on('GUMU_BORN_MATCH', this, this.choose);
    view.on('GUMU_BORN_CANCEL', this, this.withdraw);
    view.controls.inviteBtn.on('click', service, service.getFriendGuList);
    view.controls.sendBtn.on('click', null, () => openPopup(GuMuBornSendViewMediator, GuMuBornSendView));
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GU_MU_BORN_SEND_SUCC', () => this.view.draw());
    this.onNotify('GU_MU_CANCEL_SUCC', () => this.view.draw());
    this.onNotify('GU_MU_CANCEL_FAIL', this.onCancelFail);
    this.onNotify('GU_MU_MATCH_SUCC', this.closeHandler);
  }

  override onReconnected(): void {
    this.service.getGuInfoList(false);
  }

  private choose(info: GuMuInfo): void {
    if (info.isOverTime) {
      TipsView.showAlert('資訊已過期');
      GameData.guData.removeGuMuInfo(info.id);
    } else GuMuBornAcceptCmd.start(info);
  }

  private withdraw(): void {
    const { service } = this;
    const question = new AlertContext('是否確認要撤銷發佈資訊？', () => service.cancelGuMuMsg(), null, 'center');
    askUnless(silencedToday(CANCEL_TIP), question);
  }

  private onCancelFail({ data }: Notice<'GU_MU_CANCEL_FAIL'>): void {
    const text = data ? '您發佈的蠱母資訊已撤銷' : '您的蠱母正在培育中';
    AlertView.alert(AlertContext.onlyWay(text, () => !this.removed && this.closeHandler()));
  }
}
