import { type Gift, GiftCard, limitText, type Price } from '@/component';
import type { CircleActivityData } from '@/model/meta/circle/CircleActivityData';
import type { CircleTeamWorkGift } from '@/model/meta/circle/CircleTeamWorkGift';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GiftShopView } from '../../GiftShopView';

const ACTIVITY = 1015;

export const priceOf = (gift: CircleTeamWorkGift): Price =>
  gift.getShopItemTemplate()?.getPayItemTemplate() ?? gift.consume;

export class CircleTeamWorkGiftViewItem extends GiftCard<CircleTeamWorkGift> {
  protected override readonly events = { buy: 'E_CIRCLE_TEAM_WORK_CLICK' };

  protected describe(gift: CircleTeamWorkGift): Gift {
    const { desc: title, awards, limitType, limitNum, left } = gift;
    return {
      ...{ title, awards, price: priceOf(gift), soldOut: !gift.checkLimitBuy() },
      limit: limitNum > 0 ? limitText(limitType === 1 ? '本期限購' : limitType, left, limitNum) : '不限購',
    };
  }
}

/** The packs beside the common purchases. Raises "E_CIRCLE_TEAM_WORK_CLICK" with the pack. */
export class CircleTeamWorkGiftView extends GiftShopView {
  private data: CircleActivityData | null = null;

  constructor() {
    const picture = 'ui/bg/circle/team_work.jpg';
    super({ card: CircleTeamWorkGiftViewItem, picture, title: '同心禮包', mark: '輪', currency: 36400001 });
  }

  setData(data: CircleActivityData | null): void {
    this.data = data;
    follow(this, data, this.draw);
    if (data) this.draw();
  }

  private draw(): void {
    this.setActivity(GameData.areaActivityData.getAreaActivity(ACTIVITY));
    this.setGifts(this.data?.circleTeamWorkGiftList ?? [], (a, b) => a.order - b.order || a.id - b.id);
  }
}
