/*
 * Connects the weapon packs with the services that load and sell them. The list is shown at once
 * if it is already loaded, otherwise it is requested and shown when FESTIVAL_PACKS arrives. Buying
 * may first ask a question, and then goes one of two ways, by payment or by the pack service.
 */
import type { ButtonTabData } from '@/component';
import { onPaper } from '@/component/layout/tokens';
import { JADE } from '@/conf/goods';
import { AlertContext } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import type { FestivalSpecialGift } from '@/model/meta/festival/FestivalSpecialGift';
import { GameData } from '@/model/meta/GameData';
import { FestivalPackService, SPECIAL_GIFT_SEEN } from '@/model/service/activity/festival/FestivalPackService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import type { FestivalSpecialGiftView } from './FestivalSpecialGiftView';

/** What a weapon is worth that the player has already. */
const WORTH = 360;

export class FestivalSpecialGiftViewMediator extends AbstractPopupMediator<FestivalSpecialGiftView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('TAB_SELECTED', this, (tab: ButtonTabData<FestivalSpecialGift>) => view.setGift(tab.data));
    view.buyBtn.on('click', this, this.onBuy);
    this.endReminder(SPECIAL_GIFT_SEEN, () => this.getService(FestivalPackService).checkTips());
    this.showPacks();
  }

  override listNotify(): void {
    super.listNotify();
    // The notice carries the collection it is about, so it is compared with the weapons by
    // identity; packs of another collection leave this view alone.
    this.onNotify('FESTIVAL_PACKS', ({ data }) => data === GameData.festivalData.weapons && this.view.showWeapons());
  }

  override onStartAgain(): void {
    this.showPacks();
  }

  /**
   * An empty list counts as not loaded, so it is requested again each time this runs.
   */
  private showPacks(): void {
    const { weapons } = GameData.festivalData;
    if (weapons.list.length) this.view.showWeapons();
    else this.getService(FestivalPackService).getPacks(weapons);
  }

  private onBuy(): void {
    const { gift } = this.view;
    if (!gift) return;
    // Without `alertBuy` the purchase starts directly. With it, the player is first told that a
    // weapon he owns turns into jade, and only his consent leads to `buy`.
    if (!gift.alertBuy) {
      this.buy(gift);
      return;
    }
    const worth = TextUtil.getSmallPriceText(WORTH, JADE, onPaper.good, true);
    const text = '自選仙武禮包內的仙武均已擁有，重複獲得可分解為{0}，是否確認購買？';
    const question = new AlertContext(GameResource.fill(text, worth), () => this.buy(gift), null, 'center');
    this.askHere(Object.assign(question, { title: '提示', singleton: true }));
  }

  /**
   * A pack with a template is paid for through PaymentService; one without is bought through the
   * pack service, which also needs the collection it belongs to.
   */
  private buy(gift: FestivalSpecialGift): void {
    const template = gift.getTemplate();
    if (template) this.getService(PaymentService).recharge(template);
    else this.getService(FestivalPackService).buyPack(GameData.festivalData.weapons, gift);
  }
}
