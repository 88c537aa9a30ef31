import { GameConfig } from '@/conf/GameConfig';
import type { FundGiftItem } from '@/model/meta/activity/FundGiftGroup';
import { GameData } from '@/model/meta/GameData';
import { FundService } from '@/model/service/activity/packs/FundService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { AbstractPopupMediator } from '@/view';
import { FundGiftChooseCmd, FundGiftShowAllCmd } from '../../commands';
import type { FundGiftView } from './FundGiftView';

/** What is paid for a fund, by its kind. */
const SHOP_ITEMS: Record<number, number> = { 1: 11201, 2: 11202 };

export class FundGiftViewMediator extends AbstractPopupMediator<FundGiftView> {
  private readonly service = this.getService(FundService);

  constructor(
    view: FundGiftView,
    private readonly featureId: number,
  ) {
    super(view);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    this.readFund();
    view.buyBtn.on('click', this, this.buy);
    view.showAllBtn.on('click', null, () => view.group && FundGiftShowAllCmd.start(view.group));
    view.on('E_DAILY_BOX', this, this.openDailyBox);
    view.on('GIFT_CLICK', this, ({ template }: FundGiftItem) => this.service.receiveFundGift(template!.id, 0));
    view.on('ITEM_CHOOSE', this, this.choose);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FUND_GIFT_REFRESH', this.readFund);
  }

  override onReconnected(): void {
    this.readFund();
  }

  private readFund(): void {
    this.view.setData(GameData.fundGiftData.getFundGiftGroup(this.featureId));
  }

  private buy(): void {
    const { group } = this.view;
    if (group) this.getService(PaymentService).recharge(GameConfig.getShopItemTemplate(SHOP_ITEMS[group.giftType]));
  }

  private openDailyBox(): void {
    const { group } = this.view;
    if (group && !group.isDailyReceive) this.service.receiveDailyFundGift(group.giftType);
  }

  private choose(day: FundGiftItem): void {
    if (day.canReceive && !day.isReceived) FundGiftChooseCmd.start(day);
  }
}
