import { AwardCell, ListCell } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, onDark } from '@/component/layout/tokens';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Sprite } from '@/engine';

const SIZE = 104;

interface FinishAward {
  awardItem: AwardItem;
  /** What brings it has been reached. */
  isFinish: boolean;
  received: boolean;
}

/** An award of the ending alert: covered while it is out of reach, ticked once it is taken. */
export class DreamFinishAwardView extends ListCell<FinishAward> {
  private readonly itemView = this.addChild(new AwardCell(SIZE));
  private readonly cover = this.addChild(new Sprite());

  constructor() {
    super();
    this.size(SIZE, SIZE);
    const { graphics } = this.cover;
    const style = {
      font: 'title',
      size: 24,
      color: onDark.text,
      stroke: ink[900],
      align: 'center',
      valign: 'middle',
    } as const;
    TextureUtil.drawSkin(graphics, 'wareCover', 0, 0, SIZE, SIZE);
    graphics.fillText('未達成', SIZE / 2, SIZE / 2 - 6, style);
  }

  protected draw({ awardItem, isFinish, received }: FinishAward): void {
    this.itemView.dataSource = awardItem;
    this.itemView.mark = received ? 'received' : 'none';
    this.cover.visible = !isFinish;
  }
}
