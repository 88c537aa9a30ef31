import { FilterRow } from '@/component';
import { FormationWarriorCell } from '@/component/formation/FormationWarriorCell';
import type { Named } from '@/component/layout';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { AbstractPopup } from '@/view';
import type layout from './XuyuMirageWarriorView.layout';

/** A tap tells about the hero. */
class XuyuMirageWarriorViewItem extends FormationWarriorCell {
  constructor() {
    super();
    this.tooltipDelay = 0;
  }

  protected override showsHp(): boolean {
    return true;
  }

  protected override lifeOf(warrior: FightWarrior | Warrior): number {
    return warrior instanceof Warrior ? warrior.xuyuHp : 1;
  }
}

export interface XuyuMirageWarriorView extends Named<typeof layout> {}

/** What the mirage has left of the heroes' energy, the fallen last. */
export class XuyuMirageWarriorView extends AbstractPopup {
  readonly elementList = FilterRow.ofElements();

  override createChildren(): void {
    super.createChildren();
    this.elementBox.addChild(this.elementList);
    this.warriorList.itemRender = XuyuMirageWarriorViewItem;
    this.selectElement();
  }

  /** Without an element, everybody. */
  selectElement(type = 0): void {
    this.elementList.selectId = type;
    this.warriorList.array = GameData.warriorData.recruitedList
      .filter((warrior) => this.elementList.passes(warrior.getElementType()))
      .sort((a, b) => Number(b.xuyuHp > 0) - Number(a.xuyuHp > 0));
  }
}
