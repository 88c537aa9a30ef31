import { Button, Dispatcher, Sprite } from '@/engine';
import { TextureUtil } from '@/utils/TextureUtil';
import { ButtonTabData } from './ButtonTabData';

/** Cell of a list of text tabs. A tap raises "TAB_SELECTED" with the tab's data; the screen then selects it. */
export class ButtonTab extends Button {
  private readonly mark = this.addChild(new Sprite());
  private tab: ButtonTabData | null = null;

  constructor() {
    super();
    this.on('click', this, () => Dispatcher.dispatch(this, 'TAB_SELECTED', this.tab));
  }

  override get dataSource(): ButtonTabData | null {
    return this.tab;
  }

  override set dataSource(tab: ButtonTabData | null) {
    this.tab?.offAllCaller(this);
    this.tab = tab;
    if (!tab) return;
    tab.on('FLAG_CHANGE', this, this.refresh);
    tab.on('TIP_NUM_CHANGE', this, this.refresh);
    this.size(tab.width, tab.height);
    this.label = tab.label;
    this.labelSize = tab.fontSize;
    this.labelPadding = '0,10,0,10';
    this.skin = tab.unSelectedSkin;
    this.selectedSkin = tab.selectedSkin;
    this.sizeGrid = tab.sizeGrid;
    this.labelColors = `${tab.unSelectedColor},,${tab.selectedColor}`;
    this.refresh();
  }

  override destroy(destroyChildren?: boolean): void {
    this.tab?.offAllCaller(this);
    super.destroy(destroyChildren);
  }

  private refresh(): void {
    const tab = this.tab!;
    this.selected = tab.isSelected();
    this.mark.graphics.clear();
    if (tab.tipNum > 0 || tab.hasFlag(ButtonTabData.FLAG_TIP)) {
      TextureUtil.drawTipAlert(this.mark.graphics, tab.width - 14);
    }
  }
}
