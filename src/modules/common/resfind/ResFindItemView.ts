import { ItemView_70_64 } from '@/component/item/sizes';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { ListCell } from '@/component/list/ListCell';
import { dressPrice } from '@/component/ware/price';
import { JADE } from '@/conf/goods';
import { Dispatcher } from '@/engine';
import type { ResFind } from '@/model/meta/feature/ResFind';
import type layout from './ResFindItemView.layout';

const ICON_TOP = 66;

export interface ResFindItemView extends Named<typeof layout> {}

/** A resource that was missed yesterday, and what it costs now. */
export class ResFindItemView extends ListCell<ResFind> {
  /** With the resource. */
  static readonly FIND_RES = 'FIND_RES';

  private readonly icon = new ItemView_70_64();

  constructor() {
    super();
    this.createView('ResFindItemView');
    this.addChild(this.icon).pos((this.width - this.icon.width) / 2, ICON_TOP);
    this.resBtn.on('click', null, () =>
      Dispatcher.dispatch(this, ResFindItemView.FIND_RES, this.dataSource?.templateId),
    );
  }

  protected override draw(entry: ResFind): void {
    const { findCount, award } = entry;
    const { name, cd } = entry.getResFindTemplate();
    this.nameLabel.text = name;
    this.textView.graphics.clear();
    this.infoView.graphics.clear();
    const canFind = findCount > 0;
    // Uses of something have no picture.
    const isCounter = cd > 0;
    this.icon.visible = !isCounter;
    this.icon.dataSource = isCounter ? null : award.num ? award : award.getTemplate();
    if (isCounter && award.num) {
      this.textView.graphics.fillText(`${name}+${award.num}`, this.width / 2, 100, {
        font: 'body',
        size: 24,
        color: onPaper.text,
        align: 'center',
        valign: 'middle',
      });
    }
    this.resBtn.visible = canFind;
    this.foundView.visible = !canFind;
    if (canFind) this.drawPrice(entry.getResFindTemplate().getConsumeNum(findCount));
  }

  private drawPrice(price: number): void {
    dressPrice(this.resBtn, { id: JADE, num: price });
    const { x, y, width } = this.resBtn;
    TextureUtil.drawTipAlert(this.infoView.graphics, x + width + TextureUtil.TIP_ICON_BUTTON_OFFSET_X, y + 5);
  }
}
