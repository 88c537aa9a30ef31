import type { Named } from '@/component/layout';
import { View } from '@/engine';
import { fillParent } from '../control/dress';
import { Stamp } from '../control/Stamp';
import { dressPrice, type Price } from '../ware/price';
import { passColumns } from './columns';
import type { PassLevelRow } from './PassLevelRow';
import type layout from './PassTrack.layout';

const GAP = 8;
const LOCK_ROOM = 38;

export interface PassTrack extends Named<typeof layout> {}

/**
 * The levels of a pass under the heads of their columns, with the next milestone pinned below. It fills the box that it is
 * added to. The mediator listens to `buyHighBtn` and to the rows' events.
 */
export class PassTrack<Source = unknown> extends View {
  /** The next milestone. */
  readonly preview: PassLevelRow<Source>;
  private readonly boughtStamp = new Stamp(true);
  private isMilestone: ((level: Source) => boolean) | null = null;
  private hasScrolled = false;

  constructor(row: new () => PassLevelRow<Source>, { free = '免費', paid = '天級' } = {}) {
    super();
    this.createView('PassTrack');
    const { awardList, buyBox } = this;
    this.freeLabel.text = free;
    this.paidLabel.text = paid;
    buyBox.addChild(this.boughtStamp).pos(buyBox.width / 2, buyBox.height / 2);
    this.preview = this.addChild(
      Object.assign(new row(), { isPreview: true, visible: false, left: 2, right: 2, bottom: 2 }),
    );
    awardList.itemRender = row;
    awardList.vScrollBar?.on('change', this, this.pinMilestone);
    fillParent(this);
  }

  override createChildren(): void {
    super.createChildren();
    const { level, free, paid } = passColumns(this.width, this.preview.hasGoal);
    this.levelLabel.pos(level.x + 4, 0).width = level.width;
    this.freeLabel.pos(free.x, 0).width = free.width;
    this.highLock.x = paid.x + 2 * GAP;
    this.paidLabel.x = this.highLock.x + LOCK_ROOM;
  }

  /** Without `isMilestone`, as at the highest level, nothing is pinned and the rows take the room. */
  setLevels(levels: readonly Source[], isMilestone: ((level: Source) => boolean) | null = null): void {
    const { awardList, preview } = this;
    this.isMilestone = isMilestone;
    preview.visible = !!isMilestone && levels.some(isMilestone);
    awardList.bottom = preview.visible ? preview.height + 2 * GAP : 0;
    awardList.array = [...levels];
    this.pinMilestone();
  }

  setPrice(price: Price, bought: boolean): void {
    dressPrice(this.buyHighBtn, price);
    this.buyHighBtn.visible = this.highLock.visible = !bought;
    this.boughtStamp.show(bought ? '已購買' : '');
  }

  /** Jumps there the first time, and glides from then on. */
  scrollTo(index: number): void {
    if (this.hasScrolled) this.awardList.tweenTo(index);
    else this.awardList.scrollTo(index);
    this.hasScrolled = true;
  }

  /** The first that isn't wholly in sight; beyond the last milestone that one stays. */
  private pinMilestone(): void {
    const { awardList, isMilestone, preview } = this;
    if (!isMilestone) return;
    const levels: Source[] = awardList.array;
    const milestones = levels.filter(isMilestone);
    const { cellHeight, spaceY, height, vScrollBar } = awardList;
    const seen = Math.floor(((vScrollBar?.position ?? 0) + height + spaceY) / cellHeight);
    const next = milestones.find((level) => levels.indexOf(level) >= seen) ?? milestones.at(-1) ?? null;
    if (next !== preview.dataSource || !vScrollBar?.isMoving) preview.dataSource = next;
  }

  override changeSize(): void {
    super.changeSize();
    this.callLater(this, this.pinMilestone);
  }
}
