import { onPaper } from '@/component/layout/tokens';
import { AlertContext, AlertView } from '@/core/ui';
import type { LuckyWheelGift } from '@/model/meta/activity/LuckyWheelGift';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { TextUtil } from '@/utils/TextUtil';
import { ActivityScreenMediator } from '../ActivityScreenMediator';
import type { LuckyWheelGiftCmd } from '../commands';
import type { LuckyWheelGiftView } from './LuckyWheelGiftView';
import { activityOf, serviceOf } from './wheelOf';

export class LuckyWheelGiftViewMediator extends ActivityScreenMediator<LuckyWheelGiftView, LuckyWheelGiftCmd> {
  override closeOtherPopup = false;
  override hideRes = true;

  protected get activity() {
    return activityOf(this.command.context);
  }

  private get service() {
    return serviceOf(this.command.context);
  }

  override onRegister(): void {
    super.onRegister();
    this.view.setData(this.service.data);
    this.view.on('E_LUCKY_BUY', this, this.onBuy);
    this.view.layout();
  }

  private onBuy(gift: LuckyWheelGift): void {
    const { consume } = gift.getTemplate();
    const shopItem = gift.getShopItemTemplate();
    if (!gift.checkLimitBuy()) return;
    if (shopItem) this.getService(ProfileService).recharge(shopItem);
    else if (!consume) this.service.buyGift(gift);
    else if (!GameUtil.checkItemConsume(consume, true, true)) return;
    else if (this.service.data.loginLuckyWheelGift) this.confirm(gift, consume);
    else this.buySure(gift);
  }

  private confirm(gift: LuckyWheelGift, { id, num }: { id: number; num: number }): void {
    const price = TextUtil.getSmallPriceText(num, id, onPaper.good, true);
    const question = new AlertContext(
      GameResource.getResource('是否花費{0}購買該商品', price),
      (checkBox: boolean) => this.buySure(gift, checkBox),
      null,
      'center',
    );
    question.title = '購買';
    question.check = true;
    question.checkText = '本次登入期間不再提示';
    AlertView.confirm(question);
  }

  /** `checkBox`: he doesn't want to be asked again. */
  private buySure(gift: LuckyWheelGift, checkBox = true): void {
    this.service.data.loginLuckyWheelGift = !checkBox;
    this.service.buyGift(gift);
  }
}
