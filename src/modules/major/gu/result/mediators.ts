import { RoleBonesView } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import { TipsView } from '@/core/ui';
import { Point, type Sprite } from '@/engine';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator, GameApp } from '@/view';
import type { GuActivateView, GuStarUpgradeView, GuTalentView } from './results';

/** Where the wash page has the badge of the talent, from the left and from the foot. */
const BADGE = { x: 133, foot: 555 };
/** How many lights burst, how far they spread, and how long they burst, fly and wait. */
const BURST = { count: 80, width: 500, burstMs: 100, flyMs: 320 };

declare module '@/core/mvc' {
  interface Notifications {
    /** The gu that was presented. */
    GU_ACTIVATE_CLOSE: number;
  }
}

/** They lie over the page where they were earned. */
export class GuResultMediator<V extends Sprite & { layout(): void }> extends AbstractPopupMediator<V> {
  override hideRes = true;
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.on(RoleBonesView.E_CLOSE, this, this.closeHandler);
  }
}

export class GuActivateViewMediator extends GuResultMediator<GuActivateView> {
  override onRemove(): void {
    this.notify('GU_ACTIVATE_CLOSE', this.view.guId);
    super.onRemove();
  }
}

export class GuStarUpgradeViewMediator extends GuResultMediator<GuStarUpgradeView> {
  override onRemove(): void {
    super.onRemove();
    this.getService(ProfileService).updateProfileFc();
  }
}

export class GuTalentViewMediator extends GuResultMediator<GuTalentView> {
  override closeHandler(): void {
    const { view } = this;
    const from = view.lightCircleBg.localToGlobal(new Point());
    const to = { x: BADGE.x, y: ClientConfig.height - BADGE.foot };
    TipsView.showFlyEffect(from, to, null, GameApp.getInstance().popupLayer, BURST);
    super.closeHandler();
  }
}
