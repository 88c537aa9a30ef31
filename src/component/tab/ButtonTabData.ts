import { skinUrl } from '@/component/layout/skins';
import { gold, seal } from '@/component/layout/tokens';
import { Flagable } from '@/model/meta/Flagable';

const WIDTH = 146;
const HEIGHT = 62;

/** A tab: what it says, the value that it stands for, and its looks. Events: "FLAG_CHANGE", "TIP_NUM_CHANGE". */
export class ButtonTabData<T = unknown> extends Flagable {
  static readonly FLAG_SELECTED = 1;
  /** The tab bears a red dot. */
  static readonly FLAG_TIP = 4;

  selectedSkin = skinUrl('tabOn');
  unSelectedSkin = skinUrl('tabOff');
  sizeGrid = '0,20,0,20';
  /** Pictures in place of the label. */
  selectedLabelTex = '';
  unSelectedLabelTex = '';
  fontSize = 26;

  /** Moves the label, its picture, and the picture of the tab. */
  labelOx = 0;
  labelTexOffset = { x: 0, y: 0 };
  textureOffset = { x: 0, y: 0 };
  /** Room that the tab's picture leaves free at its ends. */
  leftOffset = 0;
  rightOffset = 0;

  /** Unread things and the like. */
  tipNum = 0;

  width: number;
  height: number;
  /** Else the list may give it another. */
  readonly hasOwnSize: boolean;

  /** A size below 1 is that of the list, or the usual one. */
  constructor(
    readonly label: string,
    readonly data: T,
    width = 0,
    height = 0,
    labelOx = 0,
    public selectedColor: string = seal[500],
    public unSelectedColor: string = gold[100],
  ) {
    super();
    this.labelOx = labelOx;
    this.hasOwnSize = width > 0 && height > 0;
    this.width = width > 0 ? width : WIDTH;
    this.height = height > 0 ? height : HEIGHT;
  }

  setSkin(selected: string, unSelected: string, sizeGrid = ''): this {
    return Object.assign(this, { selectedSkin: selected, unSelectedSkin: unSelected, sizeGrid });
  }

  setColors(selected: string, unSelected: string): this {
    return Object.assign(this, { selectedColor: selected, unSelectedColor: unSelected });
  }

  setLabelTex(selected: string, unSelected: string): this {
    return Object.assign(this, { selectedLabelTex: selected, unSelectedLabelTex: unSelected });
  }

  /** 1 is a plain red dot; more are told. */
  setTipNum(count: number): this {
    if (count === this.tipNum) return this;
    this.tipNum = count;
    this.event('TIP_NUM_CHANGE');
    return this;
  }

  isSelected(): boolean {
    return this.hasFlag(ButtonTabData.FLAG_SELECTED);
  }
}
