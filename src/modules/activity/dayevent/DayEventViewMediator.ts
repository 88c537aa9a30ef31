import type { ButtonTabData } from '@/component';
import type { DayGiftTemplate } from '@/conf/activity/activity';
import type { Command } from '@/core/mvc';
import { GameUtil } from '@/model/meta/GameUtil';
import type { DayEventService } from '@/model/service/activity/DayEventService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { AbstractPopupMediator } from '@/view';
import type { DayEventView, DayStop } from './DayEventView';

export abstract class DayEventViewMediator<
  K extends Command<unknown> | undefined = Command<unknown> | undefined,
> extends AbstractPopupMediator<DayEventView, K> {
  protected abstract readonly service: DayEventService;

  override onRegister(): void {
    const { view } = this;
    const quests = this.getService(QuestsService);
    super.onRegister();
    view.on('DAY_TAB_SELECT', null, (day: number) => view.onSelectDayTab(day));
    view.on('TAB_SELECTED', null, (tab: ButtonTabData<number>) => view.onSelectQuestsTab(tab.data));
    view.on('E_HAND', null, (templateId: number) => quests.hand(templateId));
    view.on('E_PATH', null, (templateId: number) => this.getService(QuestsPathService).pathQuests(templateId));
    view.on('E_CLICK', null, ({ id, state }: DayStop) => state === 'due' && this.service.take(id));
    view.on('E_BUY', this, this.onBuy);
  }

  /** The service refuses without a word, so the price is told here. */
  private onBuy({ id, consumeItem }: DayGiftTemplate): void {
    if (!consumeItem || GameUtil.checkItemConsume(consumeItem, true, true)) this.service.buy(id);
  }
}
