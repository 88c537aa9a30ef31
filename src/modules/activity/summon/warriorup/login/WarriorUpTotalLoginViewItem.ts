import { AwardCell, RecordCell, Stamp, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { WarriorUpLoginTemplate } from '@/conf/summon/summon';
import { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { ClaimState } from '@/model/meta/summon/WarriorUpType';
import { GameResource } from '@/utils/GameResource';

interface Day {
  state: ClaimState;
  days: number;
  award: AwardItem;
}

const [WIDTH, HEIGHT, HEAD] = [148, 228, 46];
const CELL = 96;
/** The chosen card stands out so far. */
const LIFT = 8;

/** The award of a day. A tap raises "CLICK" with it. */
export class WarriorUpTotalLoginViewItem extends RecordCell<WarriorUpLoginTemplate, Day, 'choose'> {
  protected override readonly events = { choose: 'CLICK' };
  private readonly ground = this.addChild(new Sprite());
  private readonly dayBox = this.addChild(new Sprite())
    .size(WIDTH - 16, HEAD)
    .pos(8, 0);
  private readonly award = this.addChild(new AwardCell(CELL)).pos((WIDTH - CELL) / 2, 78);
  private readonly stamp = this.addChild(new Stamp(true)).pos(WIDTH / 2, 126);
  private isSelected = false;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.award.mouseEnabled = false;
    this.on('click', this, () => this.raise('choose'));
  }

  set selected(selected: boolean) {
    this.isSelected = selected;
    this.redraw();
  }

  protected describe(template: WarriorUpLoginTemplate): Day {
    const state = GameData.upData.typeDic[template.type].getLoginState(template);
    return { state, days: template.days, award: template.awardItems[0] };
  }

  protected override alsoFollows({ type }: WarriorUpLoginTemplate) {
    return [GameData.upData.typeDic[type]];
  }

  protected draw({ state, days, award }: Day): void {
    const { graphics } = this.ground;
    const caption = GameResource.fill('第{0}天', GameResource.getCNDigits(days));
    this.name = `day${days}`;
    this.ground.y = this.isSelected ? -LIFT : 0;
    graphics.clear();
    TextureUtil.drawSkin(graphics, state === 'due' ? 'wareCardDue' : 'wareCard', 0, 0, WIDTH, HEIGHT);
    if (this.isSelected) TextureUtil.drawSkin(graphics, 'wareLight', 0, 0, WIDTH, HEIGHT);
    writeIn(this.dayBox, caption, { on: 'dark', font: 'title', color: gold[100], align: 'center' });
    this.award.dataSource = award;
    this.award.mark = state === 'unreached' ? 'none' : state;
    this.stamp.show(state === 'received' ? '已領取' : '');
  }
}
