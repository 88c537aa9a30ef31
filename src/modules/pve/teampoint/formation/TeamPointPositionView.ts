import { ListCell, WarriorView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { Ease, Sprite, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { Team, TeamMember } from '@/model/meta/trial/Team';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup } from '@/view';
import type layout from './TeamPointPositionView.layout';

const [WIDTH, HEIGHT, STEP] = [196, 440, 214];
const CELL = { size: 96, y: 52, step: 112 };
const SWAP_MS = 200;

/** A column of the field with who has it. */
class TeamPointPositionViewItem extends ListCell<TeamMember> {
  private readonly nameBox = this.addChild(new Sprite());
  private readonly fcBox = this.addChild(new Sprite());
  private readonly heads = [0, 1, 2].map(() => this.addChild(new WarriorView(CELL.size, CELL.size * 0.92, false)));

  constructor(readonly member: TeamMember) {
    super();
    this.size(WIDTH, HEIGHT);
    this.nameBox.size(WIDTH - 16, 40).pos(8, 8);
    this.fcBox.size(WIDTH - 16, 40).pos(8, HEIGHT - 48);
    this.dataSource = member;
  }

  protected draw({ id, name, fc, team }: TeamMember): void {
    const { graphics } = this;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'row', 0, 0, WIDTH, HEIGHT);
    for (const [row, head] of this.heads.entries()) {
      const [x, y] = [(WIDTH - CELL.size) / 2, CELL.y + row * CELL.step];
      TextureUtil.drawSkin(graphics, 'cellEmpty', x, y, CELL.size, CELL.size);
      const warrior = team.getWarriorsOf(id).find((one) => one.row === row) ?? null;
      head.pos(x, y).visible = !!warrior;
      head.dataSource = warrior;
    }
    const power = GameResource.fill('戰力：<#o>{0}<#n>', GameResource.getLongNumber(fc));
    writeIn(this.nameBox, id > 0 ? TextUtil.escape(name) : '', { align: 'center', font: 'title' });
    writeIn(this.fcBox, id > 0 ? power : '', { align: 'center', size: 20 });
  }
}

export interface TeamPointPositionView extends Named<typeof layout> {}

/** The leader puts the columns of his team into another order. */
export class TeamPointPositionView extends AbstractPopup {
  itemList: TeamPointPositionViewItem[] = [];

  constructor() {
    super(true);
  }

  setData(team: Team): void {
    this.itemList = team
      .getProfilePlayerList()
      .map((member, i) => this.playSp.addChild(new TeamPointPositionViewItem(member)).pos(i * STEP, 0));
  }

  /** The columns that the players have now, from 1, in their new order. Nobody's fill the gaps. */
  get order(): number[] {
    const columns = this.itemList.map(({ member }) => member.team.getColumnOf(member.id));
    const free = [0, 1, 2].filter((column) => !columns.includes(column));
    return columns.map((column) => (column < 0 ? free.shift()! : column) + 1);
  }

  /** Also once they are saved so. */
  get isUnchanged(): boolean {
    return this.order.every((column, i) => column === i + 1);
  }

  swapGroup(a: number, b: number): void {
    const { itemList } = this;
    [itemList[a], itemList[b]] = [itemList[b], itemList[a]];
    for (const index of [a, b]) {
      Tween.clearAll(itemList[index]);
      Tween.to(itemList[index], { x: index * STEP }, SpeedUtil.transformTime(SWAP_MS), Ease.sineInOut);
    }
  }
}
