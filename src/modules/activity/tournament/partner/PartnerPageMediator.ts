import { ClientConfig } from '@/conf/ClientConfig';
import { TipsView } from '@/core/ui';
import { type ApexWarrior, EQUIP, WEAPON } from '@/model/meta/tournament/ApexWarrior';
import type { PartnerService } from '@/model/service/activity/tournament/PartnerService';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopupMediator } from '@/view';
import { effectOf } from './growths';
import { BELOW_WORDS } from './PartnerActivationView';
import type { PartnerPageView } from './PartnerPageView';

/** Taps rest so long while an activation shows. */
const LOCK_MS = 1000;

/** Raises a partner in the one way of its page. */
export abstract class PartnerPageMediator extends AbstractPopupMediator<PartnerPageView> {
  private lockedTime = 0;
  /** For whom the last answer is. The player may look at another one by now. */
  private asked: ApexWarrior | null = null;

  protected abstract readonly service: PartnerService;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.upBtn.on('click', this, this.upgrade);
    if (view.kind === EQUIP) view.chainBtn.on('click', this, () => this.openChain(view.warrior));
    if (view.kind === WEAPON) view.chainBtn.on('click', this, () => this.openWeapon(view.warrior));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.service.notices.raised, ({ data }) => this.onShowEffect(data === true));
  }

  protected abstract openChain(partner: ApexWarrior): void;

  /** Only some tournaments arm their partners. */
  protected openWeapon(_partner: ApexWarrior): void {}

  private upgrade(): void {
    const { warrior, kind } = this.view;
    if (DateUtil.now() < this.lockedTime || !this.service.upgrade(kind, warrior)) return;
    this.asked = warrior;
    this.lockedTime = DateUtil.now() + LOCK_MS;
  }

  private onShowEffect(isActivated: boolean): void {
    const { warrior, kind } = this.view;
    const activation = isActivated && warrior === this.asked && warrior.data.getWarriorActivateTemplate(kind, warrior);
    const place = activation ? { y: ClientConfig.height / 2 + BELOW_WORDS } : {};
    TipsView.showTextTweenEffect(effectOf(warrior, kind), place);
    if (activation) this.view.showActivation(activation);
    else this.lockedTime = 0;
  }
}
