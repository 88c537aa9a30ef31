import type { SwopTemplate } from '@/conf/activity/swop';
import { JADE } from '@/conf/goods';
import { AlertContext } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { TextUtil } from '@/utils/TextUtil';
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
    const send = () => this.service.receive(award.id);
    const price = priceOfMissing(award);
    if (!price) {
      send();
      return;
    }
    const jade = TextUtil.getSmallPriceText(price, JADE, '#0E9D14', true);
    const text = GameResource.fill('靈氣不足，是否使用{0}抵扣？', jade);
    // More aura may have come while the question stood.
    const pay = () => void (GameUtil.checkMoney(priceOfMissing(award), true) && send());
    this.askHere(new AlertContext(text, pay, null, 'center'));
  }
}

/** In jade. */
function priceOfMissing({ consumeItem: cost }: SwopTemplate): number {
  if (!cost) return 0;
  const missing = Math.max(0, cost.num - GameData.itemData.getItemNum(cost.id));
  return missing * (cost.getTemplate().price?.num ?? 0);
}
