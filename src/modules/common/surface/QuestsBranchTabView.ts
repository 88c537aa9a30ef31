/*
 * Draws one tab of the branch panel from its tab data and passes a tap on with that data. The view
 * keeps no state of its own: selection, the mark for new quests and the number for the red dot are
 * read from the tab at each draw, and a change of flags or number asks for a new one.
 */
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, seal } from '@/component/layout/tokens';
import type { ButtonTabData } from '@/component/tab/ButtonTabData';
import { Dispatcher, drawPicture, type PointerEvt, Sprite } from '@/engine';

const NEW_MARK = 30;

/** A tab of the branch panel. Raises "TAB_SELECTED" with it. */
export class QuestsBranchTabView extends Sprite {
  /** One of the tab's quests is new. */
  static readonly FLAG_NEW = 8;

  constructor(readonly tab: ButtonTabData<number>) {
    super();
    this.size(tab.width, tab.height);
    this.on('click', this, (e: PointerEvt) => {
      e.stopPropagation();
      Dispatcher.dispatch(this, 'TAB_SELECTED', tab);
    });
    tab.onFlagChange(this, this.refresh);
    tab.on('TIP_NUM_CHANGE', this, this.refresh);
    this.refresh();
  }

  private refresh(): void {
    // Puts the drawing off, so that several changes in a row needn't each draw at once.
    this.callLater(this, this.draw);
  }

  private draw(): void {
    const { graphics, tab } = this;
    const { width, height, label, tipNum } = tab;
    const selected = tab.isSelected();
    graphics.clear();
    TextureUtil.drawSkin(graphics, selected ? 'input' : 'veil', 1, 0, width - 2, height);
    const style = { font: 'title', size: 20, align: 'center', valign: 'middle' } as const;
    graphics.fillText(label, width / 2, height / 2, { ...style, color: selected ? seal[500] : gold[100] });
    if (tab.hasFlag(QuestsBranchTabView.FLAG_NEW)) {
      // The mark is centred on its point: half of 30 is taken off on both axes, so its top is at 8
      // - 15 = -7, above the tab's edge.
      const x = width + TextureUtil.TIP_CIRCLE_ICON_BUTTON_OFFSET_X - NEW_MARK / 2;
      drawPicture(graphics, 'ui/custom/new.png', x, 8 - NEW_MARK / 2, NEW_MARK, NEW_MARK);
    }
    if (tipNum > 0) TextureUtil.drawTipAlert(graphics, width + TextureUtil.TIP_ICON_BUTTON_OFFSET_X, 5);
  }
}
