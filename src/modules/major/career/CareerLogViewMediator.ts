import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopupMediator } from '@/view';
import type { CareerLogView } from './CareerLogView';

/** Asks for the records whenever the tab is chosen. Leaving it marks them as read. */
export class CareerLogViewMediator extends AbstractPopupMediator<CareerLogView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(view.look.rule));
    this.ask();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.view.look.log.update, () => this.view.drawLogs());
  }

  override onReconnected(): void {
    this.ask();
  }

  override onRemove(): void {
    const { log, info, service } = this.view.look;
    GameData.setLocalValue(log.key, DateUtil.now());
    info().recordLogTip = false;
    log.check(this.getService(service));
    super.onRemove();
  }

  private ask(): void {
    const { log, service } = this.view.look;
    log.ask(this.getService(service));
  }
}
