import type { Service } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import type { DayEvent } from '@/model/meta/activity/dayEvents';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/utils/GameUtil';

const BUY = 'buySevenDaysGift';
const TAKE = 'receivedSevenDaysAward';

/** What the player asks of an event with days. What can't be had is refused without a word. */
export class DayEventDesk {
  constructor(
    private readonly service: Service,
    private readonly remote: string,
    private readonly event: DayEvent,
  ) {}

  buy(templateId: number): void {
    const gift = this.event.getGifts().find(({ id }) => id === templateId);
    if (!gift || this.event.isBought(gift)) return;
    if (!gift.consumeItem || GameUtil.checkItemConsume(gift.consumeItem)) {
      this.service.rpcOnce(this.remote, BUY, [templateId]);
    }
  }

  take(templateId: number): void {
    const award = this.event.getAwards().find(({ id }) => id === templateId);
    if (award && this.event.isAwardDue(award)) this.service.rpcOnce(this.remote, TAKE, [templateId]);
  }

  onBought(templateId: number): void {
    const { bought } = this.event.rules;
    const gift = this.event.getGifts().find(({ id }) => id === templateId);
    this.service.answered(BUY, templateId);
    this.note(bought, templateId);
    AwardResultView.alert({ awardList: gift?.awardItem ?? [] });
  }

  onTaken(templateId: number): void {
    const { taken } = this.event.rules;
    const award = this.event.getAwards().find(({ id }) => id === templateId);
    this.service.answered(TAKE, templateId);
    this.note(taken, templateId);
    AwardResultView.alert({ awardList: award?.awardItem ? [award.awardItem] : [] });
  }

  reset(): void {
    const { bought, taken } = this.event.rules;
    Object.assign(GameData.profile.activityData, { [bought]: [], [taken]: [] });
  }

  private note(list: DayEvent['rules']['bought' | 'taken'], templateId: number): void {
    const { activityData: record } = GameData.profile;
    record[list] = [...record[list], templateId];
  }
}
