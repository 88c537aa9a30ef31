import { skinGrid, skinUrl } from '@/component/layout/skins';
import { drawPicture, List, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { MajorSkillGroup } from './MajorSkillGroup';
import { DescribedSkillItem, MajorSkillTypeViewItem } from './MajorSkillTypeViewItem';

const WIDTH = 668;
const TITLE = { width: 420, height: 52 };
const [COLUMN, LINE] = [334, 122];
const GAP = { x: 8, y: 6 };
const MARGIN = 4;

/** A group of skills under its title, in two columns, or in one that describes them. It is as high as they are. */
export class MajorSkillTypeView extends View {
  readonly skillList = this.addChild(new List());

  constructor() {
    super();
    Object.assign(this.skillList, {
      x: MARGIN,
      y: TITLE.height,
      width: WIDTH,
      spaceX: GAP.x,
      spaceY: GAP.y,
    });
  }

  setData({ type, skillList }: MajorSkillGroup, describes = false): void {
    const { graphics } = this;
    const columns = describes ? 1 : 2;
    const lines = Math.ceil(skillList.length / columns);
    const height = lines * LINE;
    this.skillList.itemRender = describes ? DescribedSkillItem : MajorSkillTypeViewItem;
    Object.assign(this.skillList, { height, repeatX: columns, array: skillList });
    this.size(WIDTH, TITLE.height + height);
    graphics.clear();
    drawPicture(graphics, AssetsUtil.getMajorSkillType(type), (WIDTH - TITLE.width) / 2, 0, TITLE.width, TITLE.height);
    // A place that is left over keeps its frame.
    for (let i = skillList.length; i < columns * lines; i++) {
      const [x, y] = [MARGIN + (i % 2) * COLUMN, TITLE.height + Math.floor(i / 2) * LINE];
      drawPicture(graphics, skinUrl('well'), x, y, COLUMN - GAP.x, LINE - GAP.y, {
        grid: skinGrid('well'),
        alpha: 0.4,
      });
    }
  }
}
