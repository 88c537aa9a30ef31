import { JADE } from '@/conf/goods';
import { InnIncome } from '@/conf/inn/InnConstants';
import { type Notice, Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { Point } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { InnService } from '@/model/service/common/inn/InnService';
import { InnTillService } from '@/model/service/common/inn/InnTillService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import type { InnInfoShowView } from './InnInfoShowView';

export class InnInfoShowViewMediator extends AbstractPopupMediator<InnInfoShowView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('AWARD_CLICK', this, (kind: number) => this.getService(InnTillService).receiveFurnitureAward(kind));
    view.awardBtn.clickHandler = () => this.rise();
    view.pathBtn.clickHandler = () => this.notify('INN_SHOW_GRADE');
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('INN_INFO_AWARD_RECEIVE', this.onCollected);
  }

  /** While an answer is missing, the inn may have risen already: then a new login tells, and not what it lacks for the next level. */
  private rise(): void {
    if (Service.isBehind() || this.hasAll()) this.getService(InnService).upgradeInnLevel();
  }

  /** The service knows the top level and the quest; what else is missing is told here. */
  private hasAll(): boolean {
    const { inn } = GameData.innData;
    const { exp = 0, consumes = [] } = inn.getTemplate() ?? {};
    if (inn.exp >= exp) return GameUtil.checkItemConsumeList(consumes, true, true);
    TipsView.showAlert(GameResource.fill('評價值達到{0}才能升級', exp));
    return false;
  }

  /** The room lets copper fly from its till, which nobody sees now. */
  private onCollected({ data: kind }: Notice<'INN_INFO_AWARD_RECEIVE'>): void {
    const item = this.view.items.find((one) => one.kind === kind);
    if (!item) return;
    const from = item.localToGlobal(new Point(70, item.height / 2));
    TipsView.showResFlyEffect(kind === InnIncome.JADE ? JADE : item.itemId, from, null);
  }
}
