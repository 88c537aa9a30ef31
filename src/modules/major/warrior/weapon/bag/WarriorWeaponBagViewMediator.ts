import { FeatureId } from '@/conf/feature/FeatureId';
import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { Weapon } from '@/model/meta/weapon/Weapon';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { WeaponService } from '@/model/service/common/weapon/WeaponService';
import { AbstractPopupMediator, openPopup } from '@/view';
import { WarriorWeaponStarUpCmd } from '../../../commands';
import { RULE } from '../weapons';
import { ItemWeaponInfoView } from './ItemWeaponInfoView';
import { ItemWeaponInfoViewMediator } from './ItemWeaponInfoViewMediator';
import type { WarriorWeaponBagView } from './WarriorWeaponBagView';

export class WarriorWeaponBagViewMediator extends AbstractPopupMediator<WarriorWeaponBagView> {
  override onRegister(): void {
    super.onRegister();
    this.view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    this.view.on('ITEM_CLICK', this, this.onUseItem);
  }

  private onUseItem(item: Item): void {
    const context = {
      strengthen: () => WarriorWeaponStarUpCmd.start(item),
      wear: () => this.wear(item),
      unequip: () => this.getService(WeaponService).unequip(item),
    };
    openPopup(ItemWeaponInfoViewMediator, ItemWeaponInfoView, item, context);
  }

  /** Leads to the hero for whom the weapon was made, if the player has him. */
  private wear(item: Item): void {
    const owner = GameData.warriorData.getWarrior(item.getInstance(Weapon)?.getWarriorFormTemplate()?.warriorId ?? 0);
    const warrior = owner?.recruited ? owner : GameData.warriorData.getMajorWarrior();
    this.getService(FeatureService).openFeature(FeatureId.WARRIOR_WEAPONS, new WarriorInfoContext(warrior));
  }
}
