import { type Gift, GiftCard, limitText, type Price } from '@/component';
import { ActivityId } from '@/conf/activity/ActivityId';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameData } from '@/model/meta/GameData';
import type { LimitLotteryGift } from '@/model/meta/summon/LimitLotteryGift';
import { groundOf, LIMIT_POOL, type WarriorLottery } from '@/model/meta/summon/WarriorLottery';
import { follow } from '@/model/meta/Updater';
import { poolOf } from '@/model/service/common/summon/WarriorLotteryService';
import { GiftShopView } from '../../shared/GiftShopView';
import { FeaturedHero } from '../FeaturedHero';
import { limitForms } from './limitForms';

/** The wished partner stands on the water of the pool's painting, larger on higher stages. */
const HERO = { x: 430, y: -92, scale: [0.66, 0.9], banner: [650, -600, 0.64] } as const;
/** Below the water's edge. */
const PICTURE_FOOT = 1060;

export const priceOf = (gift: LimitLotteryGift): Price =>
  gift.getShopItemTemplate()?.getPayItemTemplate() ?? gift.getTemplate().consume;

class LimitLotteryGiftViewItem extends GiftCard<LimitLotteryGift> {
  protected override readonly events = { buy: 'E_LIMIT_BUY' };

  protected describe(gift: LimitLotteryGift): Gift {
    const { desc: title, award, limitType, limitNum } = gift.getTemplate();
    const left = limitNum - gift.realBought;
    return {
      title,
      price: priceOf(gift),
      soldOut: !gift.checkLimitBuy(),
      awards: award.length ? award : (gift.getShopItemTemplate()?.otherAwards ?? []),
      limit: limitNum > 0 ? limitText(limitType === 1 ? '本期限購' : limitType, left, limitNum) : '不限購',
    };
  }
}

/** The packs beside the limited pool. Raises "E_LIMIT_BUY" with the pack. */
export class LimitLotteryGiftView extends GiftShopView {
  private lottery: WarriorLottery | null = null;
  private readonly hero: FeaturedHero;

  constructor() {
    const { id } = poolOf(LIMIT_POOL).getItemCost(1);
    super({
      card: LimitLotteryGiftViewItem,
      picture: groundOf(LIMIT_POOL),
      title: '限定禮包',
      mark: '召',
      currency: id,
      pictureFoot: PICTURE_FOOT,
    });
    const [low, high] = HERO.scale;
    const scale = low + (high - low) * ClientConfig.heightShare;
    this.hero = new FeaturedHero('limitLottery', { ...HERO, scale, banner: [...HERO.banner] });
  }

  override createChildren(): void {
    super.createChildren();
    this.head.scene.addChild(this.hero);
  }

  setData(lottery: WarriorLottery): void {
    this.lottery = lottery;
    follow(this, lottery, this.draw);
    this.draw();
  }

  private draw(): void {
    const wish = GameData.warriorData.formMap[this.lottery?.meetWarriorFormId ?? 0];
    this.setActivity(GameData.activityData.getActivity(ActivityId.LIMIT_LOTTERY));
    this.hero.show(wish ?? limitForms()[0] ?? null);
    this.setGifts(
      this.lottery?.limitGiftList ?? [],
      (a, b) => a.getTemplate().order - b.getTemplate().order || a.templateId - b.templateId,
    );
  }
}
