import { type Claim, type Gift, GiftCard, QuestRow } from '@/component';
import type { DayGiftTemplate } from '@/conf/activity/activity';
import type { DayEvent } from '@/model/meta/activity/DayEvent';
import type { Quests } from '@/model/meta/quests/Quests';

/** Tomorrow's quests only show. */
export class DayQuestRow extends QuestRow {
  protected override describe(quests: Quests): Claim {
    const claim = super.describe(quests);
    return quests.isAcceptable() ? { ...claim, state: 'locked', progress: undefined } : claim;
  }
}

/** The card for the packs of an event. */
export const giftCardOf = (event: DayEvent) =>
  class DayGiftCard extends GiftCard<DayGiftTemplate> {
    protected override describe(gift: DayGiftTemplate): Gift {
      return {
        title: gift.consumeItem ? '特惠禮包' : '每日好禮',
        awards: gift.awardItem,
        price: gift.consumeItem,
        limit: '限購1次',
        soldOut: event.isBought(gift),
        locked: event.today < gift.day,
      };
    }

    protected override alsoFollows() {
      return [event];
    }
  };
