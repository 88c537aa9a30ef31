import { FeatureId } from '@/conf/feature/FeatureId';
import { AlertContext, AlertView } from '@/core/ui';
import { LightenTemplate } from '@/model/meta/festival/LightenTemplate';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { XuyuMirageService } from '@/model/service/pve/trial/XuyuMirageService';
import { AbstractPopupMediator } from '@/view';
import { XuyuMirageDoubleAwardCmd } from '../../commands';
import type { XuyuMirageResetView } from './XuyuMirageResetView';

export class XuyuMirageResetViewMediator extends AbstractPopupMediator<XuyuMirageResetView> {
  override onRegister(): void {
    super.onRegister();
    this.view.yesBtn.on('click', this, this.onYes);
    this.view.pathBuy.on('click', this, this.buyDouble);
  }

  /** During the festival a run can also be finished at one tap. */
  private onYes(): void {
    if (!LightenTemplate.checkOneKeyFinishByFeatureId(FeatureId.MAZE)) {
      this.reset();
      return;
    }
    const text = '大俠，現在正在<#g>輕鬆假日<#n>期間，可選擇<#g>一鍵完成<#n>須臾幻境，是否前往<#g>輕鬆假日<#n>？';
    const context = new AlertContext(
      text,
      () => this.reset(),
      () => this.goToHoliday(),
    );
    AlertView.confirm(Object.assign(context, { yesLabel: '重置關卡', cancelLabel: '前往', closeRunCancel: false }));
  }

  private buyDouble(): void {
    XuyuMirageDoubleAwardCmd.start();
    this.view.onClose();
  }

  private reset(): void {
    this.getService(XuyuMirageService).resetXuyuMirageData();
    this.view.onClose();
  }

  private goToHoliday(): void {
    this.getService(FeatureService).openFeature(FeatureId.FESTIVAL_HOLIDAY);
    this.view.onClose();
  }
}
