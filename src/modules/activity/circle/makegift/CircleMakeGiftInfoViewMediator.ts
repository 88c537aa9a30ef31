import { ActivityId } from '@/conf/activity/ActivityId';
import type { MakeGiftOption } from '@/model/meta/circle/MakeGift';
import { MakeGiftSlot } from '@/model/meta/circle/MakeGiftSlot';
import { CircleMakeGiftService } from '@/model/service/activity/circle/CircleMakeGiftService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { CircleMakeGiftInfoView } from './CircleMakeGiftInfoView';

export class CircleMakeGiftInfoViewMediator extends ActivityScreenMediator<CircleMakeGiftInfoView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.CIRCLE_MAKE_GIFT;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_SELECT', this, this.onSelect);
    view.on('E_MAKE', this, this.onMake);
    view.nextBtn.on('click', this, this.onNext);
  }

  override listNotify(): void {
    super.listNotify();
    for (const news of ['CIRCLE_MAKE_GIFT_CHANGE', 'CIRCLE_MAKE_GIFT_GET_DATA'] as const) {
      this.onNotify(news, () => this.view.onUpdate());
    }
  }

  override onRemove(): void {
    this.mark(null);
    super.onRemove();
  }

  private onSelect(slot: MakeGiftSlot): void {
    this.mark(slot);
    this.view.onUpdate();
  }

  /** From the last one back to the first. */
  private onNext(): void {
    const { selected, makeGift } = this.view;
    const slots = makeGift.selectAwardList;
    this.onSelect(slots[(selected ? slots.indexOf(selected) + 1 : 0) % slots.length]);
  }

  private onMake({ id, giftGroup }: MakeGiftOption): void {
    this.getService(CircleMakeGiftService).makeGift(this.view.makeGift.id, giftGroup, id);
  }

  private mark(chosen: MakeGiftSlot | null): void {
    for (const slot of this.view.makeGift.selectAwardList) slot.setFlag(MakeGiftSlot.FLAG_SELECTED, slot === chosen);
  }
}
