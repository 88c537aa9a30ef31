import { GoodsCard, RoleBonesView, Shelves, type Ware, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { XuyuMirageEventShopItemTemplate } from '@/conf/trial/trial';
import { AlertContext, AlertView } from '@/core/ui';
import { Dispatcher, Ease, Tween } from '@/engine';
import type { XuyuMirageEvent } from '@/model/meta/trial/XuyuMirageEvent';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup } from '@/view';
import type layout from './XuyuMirageShopView.layout';

const MERCHANT = 110108;

class XuyuMirageShopViewItem extends GoodsCard<XuyuMirageEventShopItemTemplate> {
  protected describe({ awardItem, consume }: XuyuMirageEventShopItemTemplate): Ware {
    return { award: awardItem!, price: consume };
  }
}

export interface XuyuMirageShopView extends Named<typeof layout> {}

/** The merchant of the mirage, who sells one good and goes. Raises "E_BUY" with it, or "E_ABANDON". */
export class XuyuMirageShopView extends AbstractPopup {
  override closeAnyWhere = false;

  constructor(private readonly xuyuMirageEvent: XuyuMirageEvent) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const role = this.roleBox.addChild(new RoleBonesView());
    role.setData(MERCHANT);
    const speech = '小子，相遇是種緣分！這裡有些寶貝，但你只能選<#r>一種<#n>交換。寶貝雖好，知足為妙！';
    writeIn(this.speechView, speech, { size: 24, wraps: true });
    writeIn(this.noteView, '注：僅能購買<#r>1種<#n>珍寶', { size: 22, align: 'center' });
    const shelves = this.shopBox.addChild(new Shelves(XuyuMirageShopViewItem, 3));
    const { shopIds = [] } = this.xuyuMirageEvent.getTemplate() ?? {};
    shelves.array = shopIds.map((id) => GameConfig.getXuyuMirageEventShopItemTemplate(id)).filter((one) => !!one);
    this.bubble.scale(0);
    const [grow, wait] = [240, 200].map((ms) => SpeedUtil.transformTime(ms));
    Tween.to(this.bubble, { scaleX: 1, scaleY: 1 }, grow, Ease.backOut, null, wait);
  }

  override onClose(): void {
    const text = '關閉介面後商人將會離開，是否確認關閉？';
    AlertView.confirm(new AlertContext(text, () => this.confirmClose(), false, 'center'));
  }

  /** After a purchase. */
  leave(): void {
    super.onClose();
  }

  private confirmClose(): void {
    if (this.destroyed) return;
    Dispatcher.dispatch(this, 'E_ABANDON');
    this.leave();
  }
}
