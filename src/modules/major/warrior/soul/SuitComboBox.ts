import { ButtonTabData, ButtonTabDataList, CommonComboBox } from '@/component';
import { SoulEquipSuitTemplate } from '@/conf/gear/SoulEquipSuitTemplate';
import type { Item } from '@/model/meta/item/Item';
import { suitOf } from './souls';

const ALL = 0;

/** Chooses one set, or all. `onChange` runs when it is another than before. */
export class SuitComboBox extends CommonComboBox {
  selectTypeId = ALL;

  constructor(onChange: () => void) {
    super(160, 50);
    const suits = SoulEquipSuitTemplate.getSuitList().map(({ name, type }) => new ButtonTabData(name, type));
    const entries = new ButtonTabDataList([new ButtonTabData('全部', ALL), ...suits]);
    entries.selectByData(ALL);
    this.setDataList(entries);
    this.comboBtn.name = 'suitBtn';
    this.on('COMBO_BOX_SELECTED', this, ({ data: type }: ButtonTabData<number>) => {
      if (type === this.selectTypeId) return;
      this.selectTypeId = type;
      onChange();
    });
  }

  passes(item: Item): boolean {
    return this.selectTypeId === ALL || this.selectTypeId === suitOf(item);
  }
}
