import { type Claim, ClaimRow, ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { WeaponForgeLevel } from '@/model/meta/weapon/WeaponForgeLevel';
import { WeaponService } from '@/model/service/common/weapon/WeaponService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup, AbstractPopupMediator } from '@/view';
import type layout from './WeaponForgeLevelAwardView.layout';

class WeaponForgeLevelAwardViewItem extends ClaimRow<WeaponForgeLevel> {
  protected override readonly events = { claim: 'RECEIVE' };

  constructor() {
    super({ cellSize: 70, steps: true });
    this.width = 608;
  }

  protected describe(entry: WeaponForgeLevel): Claim {
    const { level, awardList, desc } = entry.getTemplate();
    const isReached = entry.hasFlag(WeaponForgeLevel.REACHED);
    const missing = GameResource.fill('還需<#r>{0}<#n>經驗', entry.getNeedExp());
    return {
      awards: awardList,
      step: { value: level, unit: '級' },
      text: [desc, isReached ? '' : missing].filter(Boolean).join('　') || '已達成',
      state: entry.isDue ? 'due' : isReached ? 'received' : 'locked',
    };
  }
}

export interface WeaponForgeLevelAwardView extends Named<typeof layout> {}

/** The smith's levels with their awards. */
export class WeaponForgeLevelAwardView extends AbstractPopup {
  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.levelList.itemRender = WeaponForgeLevelAwardViewItem;
    new ListEntrance(this.levelList, 'slide');
    this.levelList.array = GameData.weaponData.levelList;
  }
}

export class WeaponForgeLevelAwardViewMediator extends AbstractPopupMediator<WeaponForgeLevelAwardView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('RECEIVE', this, (entry: WeaponForgeLevel) => {
      if (entry.isDue) this.getService(WeaponService).receiveLevelAward(entry.getTemplate());
    });
  }
}
