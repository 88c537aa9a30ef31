import { ResolveView } from '@/component';
import type { Named } from '@/component/layout';
import { ElfLevelTemplate } from '@/conf/elf/elf';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { ElfItemView } from '../ElfItemView';
import { elfColors } from '../elfLooks';
import type layout from './ElfResolveView.layout';

export interface ElfResolveView extends Named<typeof layout> {}

/** The tab on which spare spirits become experience. */
export class ElfResolveView extends ResolveView {
  constructor() {
    super({
      source: GameData.elfData,
      colors: elfColors().reverse(),
      yields: ElfLevelTemplate.EXPERIENCE,
      counter: '隻',
      emptyText: '沒有閒置的禦靈',
      cell: ElfItemView,
    });
  }

  protected listItems(): Item[] {
    return GameData.elfData.getSpareElfList();
  }

  protected worthOf(elf: Item): number {
    return elf.getElfItemExp() * elf.num;
  }
}
