import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { AlertContext } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { BankService, CLASSIC, HONOUR } from '@/model/service/activity/open/BankService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { SDKManager } from '@/platform/SDKManager';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { BankView } from './BankView';

const TIP_KEY = 'LOCAL_BANK_ACTIVITY';

export class BankViewMediator extends ActivityScreenMediator<BankView> {
  override hideRes = true;
  protected override readonly activityId = ActivityId.BANK;

  override onRegister(): void {
    const { view } = this;
    const service = this.getService(BankService);
    SDKManager.trackSdkActivity();
    view.setData(GameData.profile.activityData.bank);
    view.classic.buyBtn.on('click', this, this.askForClassic);
    view.honour.buyBtn.on('click', this, () => this.buy(HONOUR));
    view.on('E_BANK_GIFT_RECEIVE', this, (day: number) => service.bankReceiveAward(day));
    super.onRegister();
    this.endReminder(TIP_KEY, () => service.checkTip());
  }

  /** Whoever has paid still gets his days. */
  protected override setActivityStop(): void {
    if (!GameData.profile.activityData.bank.isBuyBankGift()) super.setActivityStop();
  }

  private askForClassic(): void {
    const text = '錢莊僅能選擇其中一檔購買<br>將無法繼續購買榮耀禮包，是否確定？';
    const question = new AlertContext(text, () => this.buy(CLASSIC), null, 'center');
    question.title = '購買';
    this.askHere(question);
  }

  private buy(tier: number): void {
    const template = GameConfig.getShopItemTemplate(tier);
    if (template?.getPayItemTemplate() && !GameData.profile.activityData.bank.isBuyBankGift()) {
      this.getService(PaymentService).recharge(template);
    }
  }
}
