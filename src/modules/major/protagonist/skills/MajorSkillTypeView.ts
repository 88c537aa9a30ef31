import { skinGrid, skinUrl } from '@/component/layout/skins';
import { drawPicture, List, View } from '@/engine';
import { AssetsUtil } from '@/utils/AssetsUtil';
import type { MajorSkillGroup } from './MajorSkillGroup';
import { MajorSkillTypeViewItem } from './MajorSkillTypeViewItem';

const WIDTH = 668;
const TITLE = { width: 420, height: 52 };
const [COLUMN, LINE] = [334, 122];
const GAP = { x: 8, y: 6 };
const MARGIN = 4;

/** A group of skills under its title, in two columns. It is as high as they are. */
export class MajorSkillTypeView extends View {
  readonly skillList = this.addChild(new List());

  constructor() {
    super();
    Object.assign(this.skillList, {
      x: MARGIN,
      y: TITLE.height,
      width: WIDTH,
      repeatX: 2,
      spaceX: GAP.x,
      spaceY: GAP.y,
    });
    this.skillList.itemRender = MajorSkillTypeViewItem;
  }

  /** Lines that the skills don't fill keep their frames. */
  setData({ type, skillList }: MajorSkillGroup, leastLines = 0): void {
    const { graphics } = this;
    const lines = Math.max(leastLines, Math.ceil(skillList.length / 2));
    const height = lines * LINE;
    Object.assign(this.skillList, { height, array: skillList });
    this.size(WIDTH, TITLE.height + height);
    graphics.clear();
    drawPicture(graphics, AssetsUtil.getMajorSkillType(type), (WIDTH - TITLE.width) / 2, 0, TITLE.width, TITLE.height);
    for (let i = skillList.length; i < 2 * lines; i++) {
      const [x, y] = [MARGIN + (i % 2) * COLUMN, TITLE.height + Math.floor(i / 2) * LINE];
      drawPicture(graphics, skinUrl('well'), x, y, COLUMN - GAP.x, LINE - GAP.y, {
        grid: skinGrid('well'),
        alpha: 0.4,
      });
    }
  }
}
