import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { seal } from '@/component/layout/tokens';
import { Command } from '@/core/mvc';
import { Button, Dispatcher, type IListRenderer, Sprite } from '@/engine';
import { ButtonTabData } from './ButtonTabData';

/** The stroke under the name of the open page. */
const MARK_WIDTH = 36;
const PADDING = '0,10,0,10';
/** The closed slip is lower than the open one, and hangs at the foot of the same box. */
const CLOSED_PADDING = '10,10,0,10';

/** Cell of a list of tabs. A tap raises "TAB_SELECTED" with the tab's data; the screen then selects it. */
export class ButtonTab extends Button implements IListRenderer {
  /** What a tap raises. */
  protected readonly tapEvent: string = 'TAB_SELECTED';
  private readonly mark = this.addChild(new Sprite());
  private tab: ButtonTabData | null = null;

  constructor() {
    super();
    this.on('click', this, this.onTab);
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
    tab.onUpdate(this, this.refresh);
    this.refresh();
  }

  /** Room around the label. */
  protected get padding(): string {
    const tab = this.tab!;
    return !tab.isSelected() && tab.unSelectedSkin === skinUrl('tabOff') ? CLOSED_PADDING : PADDING;
  }

  protected override draw(): void {
    const { tab, width, height } = this;
    if (!tab) return;
    const { leftOffset, rightOffset, textureOffset, labelOx } = tab;
    const { face } = this;
    face.pos(leftOffset + textureOffset.x, textureOffset.y);
    this.drawSkin(width - leftOffset - rightOffset, height);
    if (tab.isSelected() && tab.selectedSkin === skinUrl('tabOn')) {
      face.graphics.drawRect((width - MARK_WIDTH) / 2, height - 12, MARK_WIDTH, 4, seal[500]);
    }
    const start = labelOx - face.x;
    const art = this.picture(tab.isSelected() ? tab.selectedLabelTex : tab.unSelectedLabelTex);
    if (!art) {
      this.drawLabel(start, start + width);
      return;
    }
    const { x, y } = tab.labelTexOffset;
    const left = start + (width - art.sourceWidth) / 2 + x;
    face.graphics.drawTexture(art, left, (height - art.sourceHeight) / 2 + y - face.y);
  }

  private refresh(): void {
    const tab = this.tab!;
    const { width, height, unSelectedSkin, selectedSkin, unSelectedColor, selectedColor, tipNum } = tab;
    this.size(width, height);
    this.label = tab.label;
    this.labelSize = tab.fontSize;
    this.labelPadding = this.padding;
    this.skin = unSelectedSkin;
    this.selectedSkin = selectedSkin;
    this.sizeGrid = tab.sizeGrid;
    this.labelColors = `${unSelectedColor},,${selectedColor}`;
    this.selected = tab.isSelected();
    const { graphics } = this.mark;
    graphics.clear();
    if (tipNum > 1) TextureUtil.drawTipNum(graphics, width - 14, 6, tipNum);
    else if (tipNum || tab.hasFlag(ButtonTabData.FLAG_TIP)) TextureUtil.drawTipAlert(graphics, width - 14);
  }

  private onTab(): void {
    const { tab } = this;
    if (!tab) return;
    if (!tab.isSelected()) Command.turnPage(this);
    Dispatcher.dispatch(this, this.tapEvent, tab);
  }
}
