import { skinUrl } from '@/component/layout/skins';
import { gold, seal } from '@/component/layout/tokens';
import { Flagable } from '@/model/meta/Flagable';

/** A text tab: what it says, and the value that it stands for. */
export class ButtonTabData<T = any> extends Flagable {
  static readonly FLAG_SELECTED = 1;
  static readonly FLAG_TIP = 4;

  selectedSkin = skinUrl('tabOn');
  unSelectedSkin = skinUrl('tabOff');
  sizeGrid = '0,20,0,20';
  selectedColor = seal[500];
  unSelectedColor = gold[100];
  fontSize = 26;
  tipNum = 0;

  constructor(
    readonly label: string,
    readonly data: T,
    readonly width = 146,
    readonly height = 62,
  ) {
    super();
  }

  setSkin(selected: string, unSelected: string, sizeGrid = ''): this {
    Object.assign(this, { selectedSkin: selected, unSelectedSkin: unSelected, sizeGrid });
    return this;
  }

  setColors(selected: string, unSelected: string): this {
    Object.assign(this, { selectedColor: selected, unSelectedColor: unSelected });
    return this;
  }

  /** Above 0 the tab bears a red dot. */
  setTipNum(count: number): this {
    this.tipNum = count;
    this.event('TIP_NUM_CHANGE');
    return this;
  }

  isSelected(): boolean {
    return this.hasFlag(ButtonTabData.FLAG_SELECTED);
  }
}
