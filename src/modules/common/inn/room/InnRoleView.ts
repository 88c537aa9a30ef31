import { RoleView } from '@/component';
import { INN_COPPER, InnRoleType } from '@/conf/inn/InnConstants';
import { Dispatcher, type Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GuestStatus } from '@/model/meta/inn/InnGuestData';
import { InnNpc } from '@/model/meta/inn/InnNpc';
import type { InnRole } from '@/model/meta/inn/InnRole';
import { dishUrl, drawThought, drawTroubleSign } from './signs';
import { toss } from './toss';

/** Everybody here is drawn from this side, and mirrored: a full room would else hold five times as many pictures. */
const INN_CLIP_DIR = 4;

/** How much lower the head of somebody who sits is. */
const SEATED = 24;
const HAND_HEIGHT = 80;
const PAYMENT = { size: 40, ms: 520, rise: 70 };

/** A guest, one of the staff or a visitor, with what he wants and says. One who has business with the player raises "POINT_CLICK". */
export class InnRoleView extends RoleView {
  constructor() {
    super();
    this.enableButtonProxy();
  }

  override get roleData(): InnRole | null {
    return this.role as InnRole | null;
  }

  override roleUpdate(): void {
    const role = this.roleData;
    if (!role || this.destroyed) return;
    super.roleUpdate();
    const { status, isSeated } = role.innGuestData;
    const isWaiting = role.pointType === InnRoleType.GUEST && status === GuestStatus.WAITING;
    // The others would take the taps that are meant for what they pass.
    this.content.mouseEnabled = this.nameView.mouseEnabled = isWaiting || role instanceof InnNpc;
    this.drawBubble(this.nameView.y + (role.name ? 0 : SEATED) + (isSeated ? SEATED : 0));
  }

  override drawStatus(): void {
    const { graphics } = this.statusView;
    const role = this.roleData;
    graphics.clear();
    if (role instanceof InnNpc && role.makesTrouble) drawTroubleSign(graphics);
    if (role?.pointType !== InnRoleType.GUEST) return;
    const { status, recipe, isAngry } = role.innGuestData;
    if (isAngry) drawThought(graphics, 'ui/inn/angry.png', 34);
    else if (status === GuestStatus.WAITING) drawThought(graphics, 'ui/inn/order.png', 36, SEATED);
    else if (status === GuestStatus.ORDERING) drawThought(graphics, 'ui/inn/ordering.png', 36, SEATED);
    else if (status === GuestStatus.HUNGRY) drawThought(graphics, dishUrl(recipe), 40, SEATED);
  }

  /** Throws his payment to a point of the layer, and raises "TIP_FLAY_END" with himself when it is there. */
  addTipEffect(to: { x: number; y: number }, layer: Sprite): void {
    const from = { x: this.x, y: this.y - HAND_HEIGHT };
    toss(layer, { ...PAYMENT, url: AssetsUtil.getItemUrl(INN_COPPER), from, to }, () => {
      if (!this.destroyed) Dispatcher.dispatch(this, 'TIP_FLAY_END', this);
    });
  }

  protected override get tapEvent(): string {
    return 'POINT_CLICK';
  }

  protected override getClipDir(): number {
    return INN_CLIP_DIR;
  }
}
