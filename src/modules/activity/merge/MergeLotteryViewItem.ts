import { AwardCell, hover } from '@/component';
import type { MergeLotteryTemplate } from '@/conf/activity/activity';
import { Image, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';

const USUAL = { picture: 'ui/mergeactivity/lantern.png', width: 190, height: 240, cell: 88, cellY: -8 };
const GREAT = { picture: 'ui/mergeactivity/lantern_big.png', width: 240, height: 300, cell: 104, cellY: -10 };
const BOB = { x: 0, y: 11, ms: 4000 };

/** A lantern with its award. Its own point is its middle. */
export class MergeLotteryViewItem extends Sprite {
  readonly itemView: AwardCell;

  constructor(
    readonly template: MergeLotteryTemplate,
    x: number,
    y: number,
    phase: number,
  ) {
    super();
    const { picture, width, height, cell, cellY } = template.bigAward ? GREAT : USUAL;
    this.addChild(new Image(picture)).pos(-width / 2, -height / 2);
    this.itemView = this.addChild(new AwardCell(cell)).pos(-cell / 2, cellY - cell / 2);
    this.itemView.dataSource = template.awardItem;
    hover(this.pos(x, y), { ...BOB, phase });
    this.draw();
  }

  draw(): void {
    const isWon = GameData.profile.activityData.mergeLottery.mergeLotteryAward.includes(this.template.id);
    this.itemView.mark = isWon ? 'received' : 'none';
  }
}
