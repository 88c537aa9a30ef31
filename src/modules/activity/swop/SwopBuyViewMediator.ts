import { jadeForMissing } from '@/component';
import type { SwopTemplate } from '@/conf/activity/swop';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import type { SwopBuyView } from './SwopBuyView';
import { SwopMediator } from './SwopMediator';

export class SwopBuyViewMediator extends SwopMediator<SwopBuyView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('E_RECEIVE', this, this.receive);
    this.endReminder(view.swop.rules.seen, () => this.service.checkTip());
  }

  /** Aura that is missing costs jade, after a question. */
  private receive(award: SwopTemplate): void {
    const price = () => jadeForMissing(award.consumeItem ? [award.consumeItem] : []);
    const pay = () => this.service.receive(award.id);
    if (price().num) this.askHere(payQuestion({ price, text: '靈氣不足，是否使用{0}抵扣？', pay }));
    else pay();
  }
}
