import { notBuilt } from '@/core/mvc';
import { Item } from '@/model/meta/item/Item';
import { Updater } from '@/model/meta/Updater';

/** A side has so many places for spirits. */
const POSITIONS = 5;

/** One of them, as a slot shows it. */
export interface ElfPosition {
  /** From 1. */
  pos: number;
  /** A spirit acts from it. */
  activate: boolean;
  /** The viewer may see who is there. */
  showElf: boolean;
  /** The spirit's item; 0: none. */
  templateId: number;
  elfItem: Item | null;
}

/** Spirits and where they stand. */
export class ElfData extends Updater {
  positionList: any[] = [];
  selectElfItem: any = null;
  elfMapPhoto: any = null;

  hasElf(): boolean {
    notBuilt('ElfData.hasElf');
    return false;
  }

  /** The first place that is open and empty; 0: none. */
  getPositionPos(): number {
    notBuilt('ElfData.getPositionPos');
    return 0;
  }

  /** What the spirits in their places add to a formation's power. */
  getElfFc(): number {
    notBuilt('ElfData.getElfFc');
    return 0;
  }

  /** All places of a side with the spirits on them. Unless `shown`, they lie face down. */
  createElfPositionList(elfList: readonly { pos: number; templateId: number }[], shown = true): ElfPosition[] {
    return Array.from({ length: POSITIONS }, (_, i) => {
      const pos = i + 1;
      const templateId = elfList.find((elf) => elf.pos === pos)?.templateId ?? 0;
      const elfItem = templateId > 0 ? Item.createBy(templateId, 1) : null;
      return { pos, activate: !!elfItem, showElf: shown, templateId, elfItem };
    });
  }
}
