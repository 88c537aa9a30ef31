/*
 * Lets a wish to buy a gift or take an award through to the server only if the event allows it,
 * and books the result once it is confirmed. `buy` and `take` change nothing in the event;
 * `onBought` and `onTaken` do, and the owner of the desk has to call them.
 */
import type { Service } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import type { DayEvent } from '@/model/meta/activity/DayEvent';
import { GameUtil } from '@/utils/GameUtil';

/**
 * Serves twice: as the method called on the server, and as the name by which `answered` knows the
 * request that is over.
 */
const BUY = 'buySevenDaysGift';
const TAKE = 'receivedSevenDaysAward';

/** What the player asks of an event with days. What can't be had is refused without a word. */
export class DayEventDesk {
  constructor(
    private readonly service: Service,
    private readonly remote: string,
    readonly event: DayEvent,
  ) {}

  buy(templateId: number): void {
    const gift = this.event.getGifts().find(({ id }) => id === templateId);
    if (!gift || this.event.isBought(gift)) return;
    // A gift without `consumeItem` has no price to check and is asked for at once.
    if (!gift.consumeItem || GameUtil.checkItemConsume(gift.consumeItem)) {
      this.service.rpcOnce(this.remote, BUY, [templateId]);
    }
  }

  take(templateId: number): void {
    const award = this.event.getAwards().find(({ id }) => id === templateId);
    if (award && this.event.isAwardDue(award)) this.service.rpcOnce(this.remote, TAKE, [templateId]);
  }

  onBought(templateId: number): void {
    const gift = this.event.getGifts().find(({ id }) => id === templateId);
    this.service.answered(BUY, templateId);
    this.event.bought = [...this.event.bought, templateId];
    this.event.update();
    // An id that is not among the gifts is booked all the same; the window then gets an empty
    // list.
    AwardResultView.alert({ awardList: gift?.awardItem ?? [] });
  }

  onTaken(templateId: number): void {
    const award = this.event.getAwards().find(({ id }) => id === templateId);
    this.service.answered(TAKE, templateId);
    this.event.taken = [...this.event.taken, templateId];
    this.event.update();
    AwardResultView.alert({ awardList: award?.awardItem ? [award.awardItem] : [] });
  }

  reset(): void {
    this.event.dropData();
    this.event.update();
  }
}
