import { ButtonBox, CLAIM_TOOLTIP_DELAY, hover, ItemView, Stamp, Tooltip } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';

const [WIDTH, HEIGHT, ITEM, SPIRIT] = [210, 250, 104, 190];
const PLATE = { y: 200, width: 150, height: 40 };

/** The prize of a floor, which floats over an altar. A spirit shows itself. */
export class PrizeAltar extends ButtonBox {
  private readonly holder = new Sprite();
  private readonly itemView = new ItemView(ITEM, 96);
  private readonly spirit = new Image();
  private readonly mark = new Stamp(true);

  constructor(label: string) {
    super();
    const { holder, itemView, spirit, mark } = this;
    this.size(WIDTH, HEIGHT);
    this.addChild(new Image('ui/customother/prize_altar.png')).size(WIDTH, HEIGHT);
    this.addChild(holder).pos(WIDTH / 2, 92);
    holder.addChild(itemView).pos(-ITEM / 2, -ITEM / 2);
    holder
      .addChild(spirit)
      .size(SPIRIT, SPIRIT)
      .pos(-SPIRIT / 2, -SPIRIT * 0.6);
    Object.assign(itemView, { showCell: true, tooltipDelay: CLAIM_TOOLTIP_DELAY });
    // It stands in place of its cell, and tells the same.
    spirit.on('mousedown', this, () => Tooltip.getInstance().press(spirit, itemView));
    hover(holder, { x: 0, y: 6, ms: 3600 });
    this.addChild(mark).pos(WIDTH / 2, 96);
    const plate = this.addChild(new Sprite());
    TextureUtil.drawSkin(plate.graphics, 'plate', (WIDTH - PLATE.width) / 2, PLATE.y, PLATE.width, PLATE.height);
    plate.graphics.fillText(label, WIDTH / 2, PLATE.y + PLATE.height / 2, {
      font: 'title',
      size: 24,
      color: gold[100],
      align: 'center',
      valign: 'middle',
    });
  }

  /** Null while none is set. */
  show(prize: AwardItem | null, isFound: boolean): void {
    const kind = GameConfig.getElfTemplate(prize?.id ?? 0);
    this.itemView.dataSource = prize;
    this.itemView.visible = !kind;
    this.spirit.visible = !!kind;
    this.spirit.skin = kind ? AssetsUtil.getElfFigure(kind.assets) : '';
    this.mark.show(isFound ? '已獲得' : '');
  }
}
