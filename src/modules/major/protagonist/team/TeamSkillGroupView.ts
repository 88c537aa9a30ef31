import { ListCell, showRedDot } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { gold, paper } from '@/component/layout/tokens';
import { Dispatcher, drawPicture } from '@/engine';
import type { TeamSkillGroup } from '@/model/meta/warrior/TeamSkill';

const [WIDTH, HEIGHT] = [82, 74];
const DISC = 66;
const NUMERALS = '一二三四五六七八九十';

export interface ShownGroup extends TeamSkillGroup {
  isSelect: boolean;
}

/** The number of a group. A tap on one that isn't selected raises "SELECT_GROUP" with it. */
export class TeamSkillGroupView extends ListCell<ShownGroup> {
  constructor() {
    super();
    this.size(WIDTH, HEIGHT).on('click', this, this.onClick);
  }

  protected draw({ num, isSelect, isEnough }: ShownGroup): void {
    const { graphics } = this;
    const [x, y] = [WIDTH / 2, HEIGHT / 2];
    this.name = `group${num}`;
    graphics.clear();
    drawPicture(graphics, skinUrl(isSelect ? 'stepOn' : 'featureRound'), x - DISC / 2, y - DISC / 2, DISC, DISC);
    const color = isSelect ? paper[50] : gold[100];
    graphics.fillText(NUMERALS[num - 1] ?? String(num), x, y, {
      font: 'title',
      size: 28,
      color,
      align: 'center',
      valign: 'middle',
    });
    showRedDot(this, isEnough, WIDTH - 16, 14);
  }

  private onClick(): void {
    const group = this.dataSource;
    if (group && !group.isSelect) Dispatcher.dispatch(this, 'SELECT_GROUP', group.num);
  }
}
