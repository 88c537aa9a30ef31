import { ItemView_70_64 } from '@/component/item/sizes';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { Dispatcher, View } from '@/engine';
import type { ResFind } from '@/model/meta/feature/ResFind';
import { TextureUtil } from '@/utils/TextureUtil';
import { UIUtil } from '@/utils/UIUtil';
import type layout from './ResFindItemView.layout';

const JADE = 10100001;
const ICON_TOP = 66;

export interface ResFindItemView extends Named<typeof layout> {}

/** A resource that was missed yesterday, and what it costs now. */
export class ResFindItemView extends View {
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

  override get dataSource(): ResFind | null {
    return super.dataSource;
  }

  override set dataSource(entry: ResFind | null) {
    this.dataSource?.offUpdate(this, this.draw);
    super.dataSource = entry;
    entry?.onUpdate(this, this.draw);
    if (entry) this.draw();
  }

  override destroy(destroyChildren?: boolean): void {
    this.dataSource = null;
    super.destroy(destroyChildren);
  }

  private draw(): void {
    const { findCount, award } = this.dataSource!;
    const { name, cd } = this.dataSource!.getResFindTemplate();
    this.nameLabel.text = name;
    this.textView.graphics.clear();
    this.infoView.graphics.clear();
    const canFind = findCount > 0;
    // Uses of something have no picture.
    const isCounter = cd > 0;
    this.icon.visible = !isCounter;
    this.icon.dataSource = isCounter ? null : canFind ? award : award.getTemplate();
    if (isCounter && canFind) {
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
    if (canFind) this.drawPrice(this.dataSource!.getResFindTemplate().getConsumeNum(findCount));
  }

  private drawPrice(price: number): void {
    this.resBtn.icon = UIUtil.getSmallItemUrl(JADE);
    this.resBtn.label = String(price);
    const { x, y, width } = this.resBtn;
    TextureUtil.drawTipAlert(this.infoView.graphics, x + width + TextureUtil.TIP_ICON_BUTTON_OFFSET_X, y + 5);
  }
}
