import { TextTooltip } from '@/component';
import { onDark } from '@/component/layout/tokens';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { attackWord, inheritedAttack, ownAttack } from '../elfLooks';

/** What a spirit's attack is made of. */
export class ElfAttrInfoTooltip extends TextTooltip {
  override setTooltipData(data: unknown): void {
    const elf = data as Item;
    const word = attackWord(elf.getElfTemplate());
    const lines = [
      GameResource.fill('禦靈{0}：<{1}>{2}<#n>', word, onDark.warn, ownAttack(elf)),
      GameResource.fill('繼承主角{0}：<{1}>{2}<#n>', word, onDark.good, inheritedAttack(elf)),
    ];
    super.setTooltipData(lines.join('<br>'));
  }
}
