import { TextTooltip } from '@/component';
import { onDark } from '@/component/layout/tokens';
import type { ElfStarTemplate } from '@/conf/elf/elf';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { attackWord, inheritedAttack, majorAttack } from '../elfLooks';

export interface Inheritance {
  elf: Item;
  starTemplate: ElfStarTemplate;
}

/** What a spirit inherits from the protagonist at one of its stars. */
export class ElfAttrExtendsTooltip extends TextTooltip {
  override setTooltipData(data: unknown): void {
    const { elf, starTemplate } = data as Inheritance;
    const kind = elf.getElfTemplate();
    const word = attackWord(kind);
    const lines = [
      GameResource.fill('當前主角{0}為：<{1}>{2}<#n>', word, onDark.warn, Math.ceil(majorAttack(kind))),
      GameResource.fill('當前可繼承{0}為：<{1}>{2}<#n>', word, onDark.good, inheritedAttack(elf, starTemplate)),
    ];
    super.setTooltipData(lines.join('<br>'));
  }
}
