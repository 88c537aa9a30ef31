import { ItemView, ListCell } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { TipsView } from '@/core/ui';
import { Dispatcher, Sprite } from '@/engine';
import { HuntBow } from '@/model/meta/career/HuntBow';

const SIZE = 104;

/** A bow to choose for the hunt. Raises "E_SELECT" with its template's id. */
export class HunterGameBowView extends ListCell<HuntBow> {
  private readonly cell = Object.assign(new ItemView(SIZE, 96), { showNum: false });
  private readonly marks = new Sprite();

  constructor() {
    super();
    this.size(SIZE, SIZE);
    this.cell.mouseEnabled = this.marks.mouseEnabled = false;
    this.addChildren(this.cell, this.marks);
    this.on('click', this, this.onSelect);
  }

  protected draw(bow: HuntBow): void {
    const { graphics } = this.marks;
    bow.onFlagChange(this, this.redraw);
    this.cell.dataSource = bow.getItemTemplate();
    graphics.clear();
    if (!bow.actived) {
      TextureUtil.drawSkin(graphics, 'cellCover', 0, 0, SIZE, SIZE);
      graphics.fillText('未啟動', SIZE / 2, SIZE / 2, {
        font: 'title',
        size: 22,
        color: '#FFFFFF',
        align: 'center',
        valign: 'middle',
      });
    } else if (bow.hasFlag(HuntBow.FLAG_IN_HAND))
      TextureUtil.drawSkin(graphics, 'cellPicked', -2, -2, SIZE + 4, SIZE + 4);
  }

  private onSelect(): void {
    if (!this.dataSource?.actived) TipsView.showAlert('啟動後可使用');
    else Dispatcher.dispatch(this, 'E_SELECT', this.dataSource.templateId);
  }
}
