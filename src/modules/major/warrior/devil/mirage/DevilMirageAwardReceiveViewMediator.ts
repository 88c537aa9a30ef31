import type { AwardItem } from '@/conf/item/AwardItem';
import { Facade } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { middleOf, Point, type Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameUtil } from '@/model/meta/GameUtil';
import { DevilService } from '@/model/service/common/devil/DevilService';
import { AbstractPopupMediator } from '@/view';
import type { DevilMirageAwardReceiveCmd } from '../../../commands';
import type { DevilMirageAwardReceiveView } from './DevilMirageAwardReceiveView';
import { DevilMirageViewMediator } from './DevilMirageViewMediator';

const TIP_COLOR = '#FFF5D4';
const [CELL, ICON] = [88, 72];

declare module '@/core/mvc' {
  interface Notifications {
    XUYU_MIRAGE_CLOSE_AWARD_VIEW: undefined;
  }
}

export class DevilMirageAwardReceiveViewMediator extends AbstractPopupMediator<
  DevilMirageAwardReceiveView,
  DevilMirageAwardReceiveCmd
> {
  override closeOtherPopup = false;
  /** What was asked for. By the time of the answer the view may show the next award. */
  private asked: { award: AwardItem; from: Point }[] = [];

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.receiveBtn.on('click', this, this.onReceive);
    view.buyBtn.on('click', this, () => view.quote.accept(() => this.removed || this.onReceive()));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('DEVIL_MIRAGE_RECEIVE', this.showReceived);
  }

  override onRemove(): void {
    super.onRemove();
    this.notify('XUYU_MIRAGE_CLOSE_AWARD_VIEW');
  }

  private onReceive(): void {
    const { award, awardBox } = this.view;
    if (!award || (award.price && !GameUtil.checkItemConsume(award.price, true, true))) return;
    this.asked = award.awards.map((one, i) => ({
      award: one,
      from: (awardBox.children[i] as Sprite).localToGlobal(new Point(CELL / 2, CELL / 2)),
    }));
    this.getService(DevilService).receiveMirageAward();
  }

  private showReceived(): void {
    const screen = Facade.getMediator(DevilMirageViewMediator)?.view;
    for (const { award, from } of this.asked) {
      const url = AssetsUtil.getItemUrl(award.id);
      if (screen) TipsView.fly(from, middleOf(screen.autoBtn), url, ICON);
      TipsView.showItemTip(award.id, `+${award.num}`, 0, 0, TIP_COLOR);
    }
    this.asked = [];
  }
}
