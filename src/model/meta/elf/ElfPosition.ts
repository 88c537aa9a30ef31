import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';

/** The levels at which the player's own positions open. */
const OPENING_LEVELS = 7456;

/** One of a side's five places for spirits. Who stands there acts in the round of its number. */
export class ElfPosition extends Flagable {
  /** A stronger spirit could stand here. */
  static readonly FLAG_BETTER = 1;

  /** A spirit may act from it. */
  activate = false;
  /** The viewer may see who is there. */
  showElf = false;
  elfItem: Item | null = null;

  /** `pos` counts from 1. */
  constructor(readonly pos = 0) {
    super();
  }

  /** Of the spirit's item; 0: none. */
  get templateId(): number {
    return this.elfItem?.templateId ?? 0;
  }

  /** When the player may use it. Of another's position nobody can tell. */
  getLockDesc(): string {
    const isOwn = GameData.elfData.positionMap[this.pos] === this;
    return isOwn ? `${ConstantTemplate.getValueList(OPENING_LEVELS)[this.pos - 1]}級開啟` : '未開啟';
  }

  /** Stronger than who stands here, and of no lesser colour. */
  isBetter(elf: Item): boolean {
    const { elfItem } = this;
    return !elfItem || (elf.getElfFc() > elfItem.getElfFc() && elf.template.color >= elfItem.template.color);
  }

  /** The player's own positions are never closed again. */
  open(): void {
    if (this.activate) return;
    this.activate = this.showElf = true;
    this.update();
  }
}
