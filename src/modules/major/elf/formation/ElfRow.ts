import { type ButtonFace, dressButton } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { View } from '@/engine';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { ElfItemView } from '../ElfItemView';
import { skillOf } from '../elfLooks';
import type layout from './ElfRow.layout';

export interface ElfRow extends Named<typeof layout> {}

/** A spirit in a line, with its power, its skill and one button. */
export class ElfRow extends View {
  private readonly cell = new ElfItemView(96, 88);

  constructor(width: number) {
    super();
    this.createView('ElfRow');
    this.width = width;
    this.cellBox.addChild(this.cell);
  }

  /** `vacancy` stands in place of a spirit's name where there is none. */
  show(elf: Item | null, button: ButtonFace | null, vacancy = ''): void {
    const { nameLabel, factLabel } = this;
    const skill = skillOf(elf?.getElfStarTemplate() ?? null);
    this.cell.dataSource = elf;
    nameLabel.text = elf?.template.name ?? vacancy;
    nameLabel.color = elf?.template.getHexColorInBright() ?? onPaper.soft;
    nameLabel.y = elf ? 16 : (this.height - nameLabel.height) / 2;
    factLabel.text = elf ? `戰力 ${GameResource.getLongNumber(elf.getElfFc())}　${skill?.name ?? ''}` : '';
    dressButton(this.actBtn, button);
  }
}
