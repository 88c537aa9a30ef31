import { Flagable } from '@/model/meta/Flagable';
import type { Item } from '@/model/meta/item/Item';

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
