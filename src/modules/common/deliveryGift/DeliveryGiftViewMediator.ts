import type { ButtonTabData } from '@/component';
import { AwardResultContext, AwardResultView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { DeliveryGift } from '@/model/meta/shop/DeliveryGift';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { DeliveryGiftService } from '@/model/service/common/shop/DeliveryGiftService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { AbstractPopupMediator } from '@/view';
import type { DeliveryGiftCmd } from '../commands';
import type { DeliveryGiftView } from './DeliveryGiftView';

export class DeliveryGiftViewMediator extends AbstractPopupMediator<DeliveryGiftView, DeliveryGiftCmd> {
  // It pops up once, in the middle of play: only the player sends it away, and it disturbs nothing.
  override closeOtherPopup = false;
  override closeWhenPopup = false;
  override closeWhenDialogueCreate = false;
  override closeWhenDramaCreate = false;
  override closeWhenNavigateSelect = false;
  override closeWhenScene = false;
  override closeWhenClean = false;

  /** The pack has popped up, and a tap may still be meant for what lay there before. */
  private isUnasked = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('TAB_SELECTED', this, ({ data }: ButtonTabData<DeliveryGift>) => this.choose(data));
    view.buyBtn.on('click', this, this.buy);
    this.onStartAgain(this.command.context);
    this.endReminder('LOCAL_DELIVERY_GIFT_TIP', () => this.getService(DeliveryGiftService).checkGiftTip());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('DELIVERY_GIFT_BUY_SUCC', ({ data: template }) => {
      this.removeMediator(this);
      AwardResultView.alert(new AwardResultContext(template.awardList));
    });
  }

  override onStartAgain(gift: DeliveryGift | undefined): void {
    const gifts = GameData.deliveryGiftData.getShowGiftList();
    const first = gift ?? gifts[0];
    this.isUnasked = !!gift;
    this.view.createTabList(gifts);
    if (first) this.choose(first);
  }

  private choose(gift: DeliveryGift): void {
    this.view.setGift(gift);
    if (gift.ejected) return;
    gift.ejected = true;
    this.getService(DeliveryGiftService).giftEject([gift.templateId]);
  }

  private buy(): void {
    const { gift } = this.view;
    if (!gift) return;
    const template = gift.getTemplate();
    const { consume } = template;
    const pay = () => this.getService(DeliveryGiftService).buyGift(gift.templateId);
    if (gift.isExpired()) TipsView.showAlert('禮包已過期');
    else if (!consume) this.getService(PaymentService).recharge(template.getShopItemTemplate());
    else if (!GameUtil.checkItemConsume(consume, true, true)) this.removeMediator(this);
    else if (this.isUnasked) this.askHere(payQuestion({ price: () => consume, pay }));
    else pay();
  }
}
