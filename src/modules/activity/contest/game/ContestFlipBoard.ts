import { gameSounds } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import type { Place } from '@/core/ui';
import { Dispatcher, View } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import type { ContestFlipInfo } from '@/model/meta/career/contestRounds';
import { ContestFlipViewItem } from './ContestFlipViewItem';

const [SIDE, MARGIN, STEP, COLUMNS] = [648, 16, 156, 4];
const MIDDLE: Place = { x: 250, y: 250 };
/** Between two creels that close before a deal, and two that set out. */
const [CLOSE_MS, DEAL_MS] = [64, 18];

const placeOf = ({ place }: ContestFlipViewItem): Place => ({
  x: MARGIN + STEP * ((place - 1) % COLUMNS),
  y: MARGIN + STEP * Math.floor((place - 1) / COLUMNS),
});

/**
 * Sixteen creels with pairs of fish. Raises "FLIP_DEALT" when they can be opened, and "FLIP_FINISH" when all are paired. Its
 * round tells how far it is.
 */
export class ContestFlipBoard extends View {
  readonly itemList: ContestFlipViewItem[] = [];
  /** Open, and without another one to compare it with. */
  private single: ContestFlipViewItem | null = null;

  constructor(private readonly info: ContestFlipInfo) {
    super();
    this.size(SIDE, SIDE);
    TextureUtil.drawSkin(this.graphics, 'board', 0, 0, SIDE, SIDE);
    if (!info.flipCardList.length) info.refreshFlipPosList();
    for (const [i, fish] of info.flipCardList.entries()) {
      const item = this.addChild(new ContestFlipViewItem(i + 1));
      const { x, y } = placeOf(item);
      item.pos(x, y).on('mousedown', this, this.onTap, [item]);
      item.setFish(fish);
      this.itemList.push(item);
    }
    // Whoever has left in the middle of a round begins anew.
    info.openingList = [];
    info.setStatus('STATUS_WAIT_START');
  }

  /** What is open closes, all gather in the middle, and go out again with other fish. */
  deal(): void {
    this.next();
    this.turnOver([...this.itemList]);
  }

  /** The time is up. */
  stop(): void {
    this.single = null;
    this.info.setStatus('STATUS_TURN_END');
  }

  /** Waits for the next round. The pairs stay open to be seen. */
  waitStart(): void {
    const { info } = this;
    info.firstInfo = false;
    info.openingList = [];
    this.next();
  }

  private next(): void {
    this.info.setStatus(this.info.nextStatus);
  }

  private turnOver([item, ...rest]: ContestFlipViewItem[]): void {
    if (!item) {
      this.next();
      this.waitDeal();
    } else if (item.isTurn) {
      item.close();
      this.timerOnce(CLOSE_MS, this, this.turnOver, [rest]);
    } else this.turnOver(rest);
  }

  private waitDeal(): void {
    SoundUtil.playTemplate(gameSounds.deal);
    this.moveAll(
      () => MIDDLE,
      () => this.refreshItemList(),
    );
  }

  private refreshItemList(): void {
    const { info } = this;
    this.next();
    info.refreshFlipPosList();
    for (const [i, item] of this.itemList.entries()) {
      item.shut();
      item.setFish(info.flipCardList[i]);
    }
    this.next();
    SoundUtil.playTemplate(gameSounds.deal);
    this.moveAll(placeOf, () => {
      this.next();
      Dispatcher.dispatch(this, 'FLIP_DEALT');
    });
  }

  private moveAll(goal: (item: ContestFlipViewItem) => Place, done: () => void): void {
    let moving = this.itemList.length;
    for (const [i, item] of this.itemList.entries()) {
      item.moveTo(goal(item), i * DEAL_MS, () => --moving === 0 && done());
    }
  }

  private onTap(item: ContestFlipViewItem): void {
    const { info } = this;
    if (!info.isStatus('STATUS_WAIT_TURN', 'STATUS_TURNING') || item.isTurn) return;
    info.openingList.push(item.place);
    info.setStatus('STATUS_TURNING');
    SoundUtil.playTemplate(gameSounds.open);
    item.open(() => this.onOpened(item));
  }

  /** Two that are open are compared. The player may open the next one meanwhile. */
  private onOpened(item: ContestFlipViewItem): void {
    const { info, single } = this;
    if (!info.isStatus('STATUS_TURNING', 'STATUS_WAIT_TURN')) return;
    this.single = single ? null : item;
    if (!single) return;
    if (single.templateId === item.templateId) this.pairUp(single, item);
    else this.miss(single, item);
  }

  private pairUp(...pair: ContestFlipViewItem[]): void {
    SoundUtil.playTemplate(gameSounds.pair);
    for (const item of pair) item.celebrate();
    this.settle(pair);
    if (this.itemList.every(({ isTurn }) => isTurn) && !this.info.openingList.length)
      Dispatcher.dispatch(this, 'FLIP_FINISH');
  }

  private miss(...pair: ContestFlipViewItem[]): void {
    SoundUtil.playTemplate(gameSounds.miss);
    for (const item of pair)
      item.shake(() => this.info.isStatus('STATUS_TURN_END') || item.close(() => this.settle([item])));
  }

  private settle(items: ContestFlipViewItem[]): void {
    const { info } = this;
    info.openingList = info.openingList.filter((place) => !items.some((item) => item.place === place));
    if (info.isStatus('STATUS_TURNING') && !info.openingList.length) this.next();
  }
}
