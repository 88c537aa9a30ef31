import { TipsView } from '@/core/ui';
import type { ForgeMaterial } from '@/model/meta/item/ForgeMaterial';
import { WeaponService } from '@/model/service/common/weapon/WeaponService';
import { AbstractFullPopupMediator, openPopup } from '@/view';
import { WarriorWeaponSelectView } from './WarriorWeaponSelectView';
import { WarriorWeaponSelectViewMediator } from './WarriorWeaponSelectViewMediator';
import type { WarriorWeaponStarUpView } from './WarriorWeaponStarUpView';

export class WarriorWeaponStarUpViewMediator extends AbstractFullPopupMediator<WarriorWeaponStarUpView> {
  override closeWhenFullPopup = false;
  override hideRes = true;
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    this.view.on('WEAPON_ADD_ITEM', this, this.choose);
    this.view.starBtn.on('click', this, this.raise);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WEAPON_STAR_SUCC', () => TipsView.showTextTweenEffect('star_succ'));
  }

  override onReconnected(): void {
    this.view.draw();
  }

  private choose({ item, needNum }: ForgeMaterial): void {
    const { view } = this;
    const sameName = item.templateId === view.starItem.templateId;
    const field = sameName ? 'sameWeaponIdArr' : 'commonWeaponIdArr';
    const select = (ids: number[]) => {
      view[field] = ids;
      view.draw();
    };
    const request = { sameName, color: view.starItem.template.color, chosen: view[field], select };
    const candidates = view.getSameOrNotList(sameName);
    openPopup(WarriorWeaponSelectViewMediator, WarriorWeaponSelectView, candidates, needNum, request);
  }

  /** While something is missing, it leads there. */
  private raise(): void {
    const { starItem, step, shortCell, sameWeaponIdArr, commonWeaponIdArr } = this.view;
    if (!step) return;
    if (shortCell) {
      shortCell.seek();
      return;
    }
    const service = this.getService(WeaponService);
    if (step.nextId) service.upgradeColor(starItem.id, sameWeaponIdArr, commonWeaponIdArr);
    else service.upgradeStar(starItem.id, sameWeaponIdArr, commonWeaponIdArr);
  }
}
