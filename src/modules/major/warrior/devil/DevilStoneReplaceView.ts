import type { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { GearReplaceView } from '../GearReplaceView';

const PACKS = [9, 10];

/** All stones that a slot could take. */
export class DevilStoneReplaceView extends GearReplaceView {
  protected readonly emptyText = '這一格還空著';

  constructor(readonly slot: WarriorDevilStone) {
    super(PACKS);
  }

  get worn(): Item | null {
    return this.slot.item;
  }

  protected get place(): string {
    const { pos, warrior } = this.slot;
    return GameResource.fill('{0}的第{1}格', warrior.getFormTemplate().name, pos);
  }

  protected fits({ template }: Item): boolean {
    return template.isDevilStone;
  }
}
