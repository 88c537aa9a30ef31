/*
 * Draws one slot of a hero, with the worn piece or, if empty, a plus and the name of the slot. The
 * cell is its data source, and redraw takes everything from that cell: red point, selection and
 * item. A tap opens nothing by itself but is dispatched, so that whoever holds the slot decides
 * what follows.
 */
import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher, drawPicture } from '@/engine';
import { SOUL_EQUIP, SoulEquipCell } from '@/model/meta/gear/SoulEquipCell';
import { follow } from '@/model/meta/Updater';
import { SoulItemView } from './SoulItemView';

const PLUS = 34;

/** One of a hero's four slots. A tap raises "ON_CLICK_ITEM" with it. */
export class SoulEquipReplaceItemView extends SoulItemView {
  override showToolTip = false;
  /**
   * A layer of its own, so selecting a slot means showing or hiding it rather than drawing the
   * frame again.
   */
  private readonly selectView = this.addLayer(55);

  constructor(private readonly showsSelection: boolean) {
    super(100, 92);
    TextureUtil.drawSkin(this.selectView.graphics, 'wareLight', 0, 0, this.cellSize, this.cellSize);
  }

  get cellItem(): SoulEquipCell {
    return this.dataSource as SoulEquipCell;
  }

  override onClick(): void {
    Dispatcher.dispatch(this, 'ON_CLICK_ITEM', this.cellItem);
  }

  protected override redraw(): void {
    const { cellItem: cell, cellSize } = this;
    // The slot at pos 3 is named soul3.
    this.name = `soul${cell.pos}`;
    // Where slots are selected for replacing, a chance to forge raises no red point. A piece to
    // wear does so in both cases.
    this.hasRedPoint = cell.hasFlag(SoulEquipCell.FLAG_WEAR | (this.showsSelection ? 0 : SoulEquipCell.FLAG_FORGE));
    this.selectView.visible = this.showsSelection && cell.hasFlag(SoulEquipCell.FLAG_SELECTED);
    // Repeated at each redraw, because the cell may hold another item by then, or none.
    follow(this, cell.item, this.redraw);
    super.redraw();
    if (cell.item) return;
    const { graphics } = this.cellView;
    // The category is SOUL_EQUIP plus the slot's pos. If the configuration lacks it, the name
    // stays blank.
    const name = GameConfig.getItemCategoryTemplate(SOUL_EQUIP + cell.pos)?.name ?? '';
    TextureUtil.drawSkin(graphics, 'row', 0, 0, cellSize, cellSize);
    drawPicture(graphics, skinUrl('plus'), (cellSize - PLUS) / 2, 18, PLUS, PLUS);
    graphics.fillText(name, cellSize / 2, 60, { font: 'title', size: 22, color: onPaper.soft, align: 'center' });
  }
}
