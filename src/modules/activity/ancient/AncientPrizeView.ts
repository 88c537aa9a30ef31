import { ButtonBox, CLAIM_TOOLTIP_DELAY, hover, ItemView, Stamp } from '@/component';
import { gold } from '@/component/layout/tokens';
import { Image, Sprite } from '@/engine';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import { TextureUtil } from '@/utils/TextureUtil';

const [WIDTH, HEIGHT, ITEM] = [210, 250, 104];
const PLATE = { y: 200, width: 150, height: 40 };

/** The prize of the floor, which floats over an altar. */
export class AncientPrizeView extends ButtonBox {
  private readonly holder = new Sprite();
  private readonly itemView = new ItemView(ITEM, 96);
  private readonly mark = new Stamp(true);

  constructor() {
    super();
    const { holder, itemView, mark } = this;
    this.size(WIDTH, HEIGHT);
    this.addChild(new Image('ui/ancient/altar.png')).size(WIDTH, HEIGHT);
    this.addChild(holder).pos(WIDTH / 2, 92);
    holder.addChild(itemView).pos(-ITEM / 2, -ITEM / 2);
    Object.assign(itemView, { showCell: true, tooltipDelay: CLAIM_TOOLTIP_DELAY });
    hover(holder, { x: 0, y: 6, ms: 3600 });
    this.addChild(mark).pos(WIDTH / 2, 96);
    const label = this.addChild(new Sprite());
    TextureUtil.drawSkin(label.graphics, 'plate', (WIDTH - PLATE.width) / 2, PLATE.y, PLATE.width, PLATE.height);
    label.graphics.fillText('本層大獎', WIDTH / 2, PLATE.y + PLATE.height / 2, {
      ...{ font: 'title', size: 24, color: gold[100], align: 'center', valign: 'middle' },
    });
  }

  /** Null while none is set. */
  show(prize: AwardItem | null, isFound: boolean): void {
    this.itemView.dataSource = prize;
    this.mark.show(isFound ? '已獲得' : '');
  }
}
