import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onPaper, seal } from '@/component/layout/tokens';
import { Button, Image, List, type PointerEvt, Stage, View } from '@/engine';
import { ButtonTab } from '../tab/ButtonTab';
import type { ButtonTabData } from '../tab/ButtonTabData';
import type { ButtonTabDataList } from '../tab/ButtonTabDataList';

const WIDTH = 198;
const HEIGHT = 50;
const ROW = 46;
const RIM = 6;
const MOST_ROWS = 7;
const ARROW_INSET = 38;
const ARROW_HEIGHT = 16;

const SELECTED = 'COMBO_BOX_SELECTED';

/** The view around the box may have tabs of its own, which must not be taken for these. */
class ComboEntry extends ButtonTab {
  protected override readonly tapEvent = SELECTED;

  constructor() {
    super();
    this.labelFont = 'body';
  }
}

/** Shows the chosen entry; a tap opens the others below. Raises "COMBO_BOX_SELECTED" with the tab data of the entry. */
export class CommonComboBox extends View {
  readonly comboBtn = this.addChild(new Button(skinUrl('input')));
  private readonly arrow = this.addChild(new Image(skinUrl('comboArrow')));
  /** The opened entries and their ground. */
  readonly selectBg = this.addChild(new Image(skinUrl('input')));
  readonly selectList = this.selectBg.addChild(new List());
  /** Pictures of the button while the entries show, and while they don't. */
  btnOpenUrl = '';
  btnCloseUrl = '';
  private entries: ButtonTabDataList | null = null;

  constructor(width = WIDTH, height = HEIGHT) {
    super();
    const { comboBtn, selectBg, selectList } = this;
    comboBtn.sizeGrid = skinGrid('input')!;
    comboBtn.labelFont = 'body';
    comboBtn.labelSize = 24;
    comboBtn.labelColors = onPaper.text;
    comboBtn.on('click', this, this.onComboClick);
    this.arrow.mouseEnabled = false;
    selectBg.sizeGrid = skinGrid('input')!;
    selectBg.visible = false;
    selectList.pos(RIM, RIM);
    selectList.itemRender = ComboEntry;
    selectList.vScrollBarSkin = '';
    selectList.repeatX = 1;
    this.on(SELECTED, this, this.onSelect);
    this.size(width, height);
  }

  override changeSize(): void {
    super.changeSize();
    this.comboBtn.size(this.width, this.height);
    this.arrow.pos(this.width - ARROW_INSET, (this.height - ARROW_HEIGHT) / 2);
    this.selectBg.y = this.height;
  }

  /** The entry that is selected in the list shows on the button. */
  setDataList(list: ButtonTabDataList): void {
    this.entries = list;
    const width = this.width - 2 * RIM;
    for (const tab of list.itemList) {
      if (!tab.hasOwnSize) Object.assign(tab, { width, height: ROW });
      // Entries are lines on the open sheet, unless they bring their own looks.
      if (tab.selectedSkin === skinUrl('tabOn')) tab.setSkin('', '').setColors(seal[500], onPaper.text);
    }
    const height = list.itemList[0]?.height ?? ROW;
    const rows = Math.min(MOST_ROWS, list.itemList.length);
    this.selectList.size(width, rows * height);
    this.selectBg.size(this.width, rows * height + 2 * RIM);
    this.selectList.array = list.itemList;
    this.showChosen();
  }

  /** Opens the entries, or closes them. */
  onComboClick(): void {
    if (this.selectBg.visible) {
      this.closeSelectBg();
      return;
    }
    this.selectBg.visible = true;
    if (this.btnOpenUrl) this.comboBtn.skin = this.btnOpenUrl;
    // They hang over what stands below the box.
    this.parent?.setChildIndex(this, this.parent.numChildren - 1);
    Stage.root.on('mousedown', this, this.onPress);
  }

  closeSelectBg(): void {
    this.selectBg.visible = false;
    if (this.btnCloseUrl) this.comboBtn.skin = this.btnCloseUrl;
    Stage.root.off('mousedown', this, this.onPress);
  }

  private onPress(e: PointerEvt): void {
    if (!this.contains(e.target)) this.closeSelectBg();
  }

  private onSelect(tab: ButtonTabData): void {
    this.closeSelectBg();
    this.entries?.select(tab);
    this.showChosen();
  }

  private showChosen(): void {
    const { entries } = this;
    this.comboBtn.label = (entries?.selected ?? entries?.itemList[0])?.label ?? '';
  }
}
