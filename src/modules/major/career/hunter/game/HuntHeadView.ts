import { ListCell } from '@/component';
import { ink } from '@/component/layout/tokens';
import type { PreyCategoryTemplate } from '@/conf/career/career';
import { drawPicture } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { HuntPreyCategoryInfo } from '@/model/meta/career/Hunt';

const SIZE = 66;

/** The head of a kind of prey. */
export class HuntHeadView<Kind = PreyCategoryTemplate> extends ListCell<Kind> {
  constructor() {
    super();
    this.size(SIZE, SIZE);
    this.mouseEnabled = false;
  }

  protected draw(kind: Kind): void {
    this.drawHead(kind as PreyCategoryTemplate);
  }

  protected drawHead({ headId }: PreyCategoryTemplate): void {
    this.graphics.clear();
    drawPicture(this.graphics, AssetsUtil.getHunterUrl(`head_${headId}.png`), 0, 0, SIZE, SIZE);
  }
}

/** With how many of the kind this hunt has brought. */
export class HuntHeadViewWithNum extends HuntHeadView<HuntPreyCategoryInfo> {
  protected override draw(info: HuntPreyCategoryInfo): void {
    this.drawHead(info.getTemplate());
    this.graphics.fillText(String(info.num), SIZE / 2, SIZE - 4, {
      font: 'title',
      size: 26,
      color: '#FFFFFF',
      stroke: ink[900],
      strokeWidth: 6,
      align: 'center',
      valign: 'middle',
    });
  }
}
