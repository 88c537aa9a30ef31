/*
 * Adds buying and taking to the daily red dot of `DailyService`, for an event that the subclass
 * names together with its remote. Requests leave the event as it is. The subclass calls
 * `setBought` or `setTaken` when one has succeeded, and both pass through `changed`, which tells
 * the watchers and has the dot counted.
 */
import { AwardResultView } from '@/core/ui';
import type { DayEvent } from '@/model/meta/activity/DayEvent';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { DailyService } from './DailyService';

const BUY = 'buySevenDaysGift';
const TAKE = 'receivedSevenDaysAward';

/** What the player asks of an event with days. What can't be had is refused without a word. */
export abstract class DayEventService extends DailyService {
  protected abstract readonly event: DayEvent;
  protected abstract readonly remote: string;

  buy(templateId: number): void {
    const gift = this.event.getGifts().find(({ id }) => id === templateId);
    if (!gift || this.event.isBought(gift)) return;
    if (!gift.consumeItem || GameUtil.checkItemConsume(gift.consumeItem)) this.rpcOnce(this.remote, BUY, [templateId]);
  }

  take(templateId: number): void {
    const award = this.event.getAwards().find(({ id }) => id === templateId);
    if (award && this.event.isAwardDue(award)) this.rpcOnce(this.remote, TAKE, [templateId]);
  }

  protected override dependsOn() {
    // Read by the base in `onInitialize`, so `event` must be there by then. A change of the points
    // item counts the dot again.
    return [GameData.itemData.getDefaultItem(this.event.rules.points)];
  }

  protected override onDaily() {
    // Does more than the base: the watchers of the event are told of the new day as well.
    this.changed();
  }

  protected setBought(templateId: number): void {
    const gift = this.event.getGifts().find(({ id }) => id === templateId);
    // Must name the same method and id as the request in `take` or `buy`, or that request is not
    // the one marked as answered.
    this.answered(BUY, templateId);
    this.event.bought = [...this.event.bought, templateId];
    this.changed();
    AwardResultView.alert({ awardList: gift?.awardItem ?? [] });
  }

  protected setTaken(templateId: number): void {
    const award = this.event.getAwards().find(({ id }) => id === templateId);
    this.answered(TAKE, templateId);
    this.event.taken = [...this.event.taken, templateId];
    this.changed();
    AwardResultView.alert({ awardList: award?.awardItem ? [award.awardItem] : [] });
  }

  /**
   * Comes after the lists have been changed, since the watchers read them at once.
   */
  protected changed(): void {
    this.event.update();
    this.checkTip();
  }
}
