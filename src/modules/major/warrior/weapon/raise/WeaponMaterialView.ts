import { CostCell } from '@/component';
import { COPPER } from '@/conf/goods';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { Dispatcher } from '@/engine';
import { ForgeMaterial } from '@/model/meta/item/ForgeMaterial';
import { GameResource } from '@/utils/GameResource';

/** Weapons of one name, and any weapon of a quality. */
const [WEAPON, ANY_WEAPON] = [2101, 2102];

/** A part of what a weapon's next step takes. A tap on weapons raises "WEAPON_ADD_ITEM": the player chooses which. */
export class WeaponMaterialView extends CostCell {
  /** Of copper it tells only what is taken. */
  constructor(cellSize?: number, contentSize?: number) {
    super(cellSize, contentSize, {
      line: (_held, need, cost) =>
        cost instanceof ConsumeItem && cost.id === COPPER
          ? GameResource.getLongNumber(need, GameResource.TEN_THOUSAND)
          : null,
    });
  }

  get isFodder(): boolean {
    const { cost } = this;
    return cost instanceof ForgeMaterial && [WEAPON, ANY_WEAPON].includes(cost.item.getTemplate().category);
  }

  override seek(): void {
    if (this.isFodder) Dispatcher.dispatch(this, 'WEAPON_ADD_ITEM', this.cost);
    else super.seek();
  }

  /** Weapons that were chosen can be chosen anew. */
  protected override get leadsOn(): boolean {
    return this.isFodder || super.leadsOn;
  }
}
