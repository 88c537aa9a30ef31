import { ActivityHead, type Gift, GiftCard, GiftGrid, limitText, type Price } from '@/component';
import type { Named } from '@/component/layout';
import { FestivalGift } from '@/model/meta/festival/FestivalGift';
import type { ProfileFestivalData } from '@/model/meta/festival/ProfileFestivalData';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import type layout from './PackView.layout';

const LAMP_FLOWER = 36200001;

export interface PackLook {
  activityId: number;
  picture: string;
  title: string;
  /** The character of the seal. */
  mark: string;
  /** The id of the rule behind the question mark. */
  rule?: number;
  giftsOf(data: ProfileFestivalData): FestivalGift[];
}

export const priceOf = (gift: FestivalGift): Price => gift.getTemplate()?.getPayItemTemplate() ?? gift.consume;

/** Raises "E_BUY_CLICK" with the pack. */
export class FestivalGiftItemView extends GiftCard<FestivalGift> {
  protected override readonly events = { buy: 'E_BUY_CLICK' };

  protected describe(gift: FestivalGift): Gift {
    const { desc: title, awards, left, limitType, limitNum } = gift;
    return {
      title,
      awards,
      price: priceOf(gift),
      limit: limitNum > 0 ? limitText(limitType, left, limitNum) : '不限購',
      soldOut: !gift.checkLimitBuy(),
    };
  }
}

export interface PackView extends Named<typeof layout> {}

/** Packs of the festival, three a line. */
export abstract class PackView extends AbstractFullPopup {
  private readonly grid = new GiftGrid(FestivalGiftItemView);
  private festivalData: ProfileFestivalData | null = null;

  constructor(private readonly look: PackLook) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { activityId, giftsOf, ...look } = this.look;
    const head = this.headBox.addChild(new ActivityHead({ ...look, currency: LAMP_FLOWER }));
    const activity = GameData.activityData.getActivity(activityId);
    head.setTime(activity?.isRunning() ? activity.stopTime : 0);
    this.giftBox.addChild(this.grid);
  }

  /** Follows the packs of this record from now on. */
  setData(festivalData: ProfileFestivalData | null): void {
    this.festivalData = festivalData;
    follow(this, festivalData, this.draw);
    this.draw();
  }

  private draw(): void {
    const gifts = this.festivalData ? this.look.giftsOf(this.festivalData).sort(FestivalGift.sort) : [];
    this.grid.array = [...gifts];
    this.nothingView.visible = !gifts.length;
  }
}
