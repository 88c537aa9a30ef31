import { AwardCell, type Events, RecordCell, Stamp } from '@/component';
import type { Named } from '@/component/layout';
import { ink, onPaper, paper, seal } from '@/component/layout/tokens';
import { AwardItem } from '@/conf/item/AwardItem';
import { stamp } from '@/engine';
import type { PveSceneAward } from '@/model/meta/pve/PveSceneAward';
import type layout from './PveSceneAwardViewItem.layout';

export interface RouteStop {
  award: PveSceneAward;
  index: number;
  next?: PveSceneAward;
  /** Between its card and the next one. */
  gap: number;
}

const MARGIN = 28;
const CELL = 104;
const STEPS = 9;
/** How far the way swings out beside a card before it comes down to the next. */
const SWING = 170;

export interface PveSceneAwardViewItem extends Named<typeof layout> {}

/** A scene of the route with its award, and the way on to the next one. A tap raises "E_PVE_AWARD" with the scene. */
export class PveSceneAwardViewItem extends RecordCell<RouteStop, RouteStop, 'claim'> {
  protected override readonly events: Events<'claim'> = { claim: 'E_PVE_AWARD' };
  private readonly cell = new AwardCell(CELL);
  private readonly stamp = new Stamp(true);

  constructor() {
    super();
    this.createView('PveSceneAwardViewItem');
    this.awardBox.addChild(this.cell);
    this.card.addChild(this.stamp).pos(this.stateLabel.x + this.stateLabel.width / 2, this.stateLabel.y + 18);
    this.card.on('mousedown', null, () => stamp(this.cell));
    this.card.on('click', this, () => this.raise('claim'));
  }

  protected describe(stop: RouteStop): RouteStop {
    return stop;
  }

  protected override payloadOf({ award }: RouteStop): number {
    return award.templateId;
  }

  protected draw({ award, index, next, gap }: RouteStop): void {
    const { card, cell, stateLabel } = this;
    const { id, name, award: goods } = award.getTemplate();
    const isLeft = index % 2 === 0;
    card.x = isLeft ? MARGIN : this.width - MARGIN - card.width;
    this.nameLabel.text = name;
    this.picture.skin = `map/view/${id}.jpg`;
    this.picture.gray = !award.isPass();
    cell.dataSource = goods && AwardItem.create(goods);
    cell.mark = award.received ? 'received' : award.available ? 'due' : 'none';
    // One that is due is taken by the tap, and tells nothing about itself.
    cell.mouseEnabled = !award.available;
    stateLabel.text = award.received ? '' : award.available ? '點擊領取' : '通關可領';
    stateLabel.color = award.available ? onPaper.good : onPaper.soft;
    this.stamp.show(award.received ? '已領取' : '');
    this.routeView.graphics.clear();
    if (next) this.drawWay(isLeft, next.isPass(), gap);
  }

  /** Footsteps, red as far as the player has come. */
  private drawWay(fromLeft: boolean, isWalked: boolean, gap: number): void {
    const { card, height } = this;
    const [x, y] = [fromLeft ? card.x + card.width : card.x, card.y + card.height / 2];
    for (let i = 1; i < STEPS; i++) {
      const angle = ((i / STEPS) * Math.PI) / 2;
      const place = [
        x + (fromLeft ? SWING : -SWING) * Math.sin(angle),
        y + (height + gap - y + 20) * (1 - Math.cos(angle)),
      ] as const;
      this.routeView.graphics.drawCircle(...place, 10, isWalked ? paper[50] : ink[500]);
      this.routeView.graphics.drawCircle(...place, 7, isWalked ? seal[500] : paper[200]);
    }
  }
}
