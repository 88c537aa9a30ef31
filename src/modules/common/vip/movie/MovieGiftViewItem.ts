import { dressButton, type Gift, GiftCard, limitText } from '@/component';
import { GameData } from '@/model/meta/GameData';
import type { MovieGift } from '@/model/meta/shop/MovieGift';
import type { Updater } from '@/model/meta/Updater';
import { SALE } from './sale';

/** A gift for a video, or for goods while those are asked for. Raises "E_BUY" with it. */
export class MovieGiftViewItem extends GiftCard<MovieGift> {
  protected describe(gift: MovieGift): Gift {
    const { awards, consumes, receiveCount } = gift.getTemplate();
    this.button.name = `video${gift.templateId}`;
    return {
      title: awards[0]?.getTemplate().name ?? '',
      awards,
      price: SALE.isOn ? consumes[0] : null,
      limit: limitText('今日剩餘', gift.left, receiveCount),
      soldOut: !gift.buyable,
    };
  }

  protected override alsoFollows(): Updater[] {
    const sale = GameData.activityData.getActivity(SALE.activityId);
    return sale ? [sale] : [];
  }

  /** What is free here takes a video. */
  protected override draw(gift: Gift): void {
    super.draw(gift);
    if (gift.price || gift.soldOut) return;
    dressButton(this.button, { label: '免費' });
    this.button.icon = 'ui/gift/video.png';
  }
}
