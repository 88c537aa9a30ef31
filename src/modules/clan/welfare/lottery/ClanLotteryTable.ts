import { TextureUtil } from '@/component/layout/TextureUtil';
import { Sprite } from '@/engine';
import { ClanLotteryData, type LotteryStatus } from '@/model/meta/clan/ClanLotteryData';
import { DataUtil } from '@/utils/DataUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { ClanLotteryCardView } from './ClanLotteryCardView';

const COLUMNS = 3;
const STEP = { x: 204, y: 276 };
/** Marks the place of a card that isn't there. */
const SLOT = { inset: 12, width: 166, height: 238 };
const PILE = { x: STEP.x, y: STEP.y / 2 };
/** Cards that turn one after the other begin so many ticks apart. */
const TICKS_APART = 4;
/** Before a new deal is shown, and while it lies open. */
const PAUSE = { beforeMs: 200, shownMs: 400 };

const NEXT: Record<LotteryStatus, LotteryStatus> = {
  STATUS_WAIT_DEAL: 'STATUS_DEALING',
  STATUS_DEALING: 'STATUS_WAIT_TURN',
  STATUS_WAIT_TURN: 'STATUS_TURNING',
  STATUS_TURNING: 'STATUS_WAIT_TURN',
  STATUS_TURN_END: 'STATUS_WAIT_START',
  STATUS_WAIT_START: 'STATUS_SHOWING',
  STATUS_SHOWING: 'STATUS_CLOSING',
  STATUS_CLOSING: 'STATUS_DEALING',
};

const placeOf = (pos: number) => ({ x: STEP.x * ((pos - 1) % COLUMNS), y: STEP.y * Math.floor((pos - 1) / COLUMNS) });
/** The edges of the lower cards show. */
const pileOf = (pos: number) => ({ x: PILE.x + 3 * pos - 10, y: PILE.y + 3 * pos - 10 });

/** The six cards, and how they get from one status to the next: each ends when all that it has moved lies still. */
export class ClanLotteryTable extends Sprite {
  /** By their positions. */
  cards: ClanLotteryCardView[] = [];

  constructor(private readonly data: ClanLotteryData) {
    super();
    for (const { x, y } of ClanLotteryData.POSITIONS.map(placeOf)) {
      TextureUtil.drawSkin(this.graphics, 'bandDark', x + SLOT.inset, y + SLOT.inset, SLOT.width, SLOT.height);
    }
    this.on('CARD_TURN_STATUS_CHANGE', this, this.onTurned);
    this.on('CARD_MOVE_STATUS_CHANGE', this, this.onMoved);
  }

  /** Lays the cards as the deal stands, whatever they were doing. */
  lay(): void {
    const { data } = this;
    this.clearAllTimers();
    for (const card of this.cards) card.destroy();
    this.cards = ClanLotteryData.POSITIONS.map((pos) => {
      const { x, y } = data.isDealt ? placeOf(pos) : pileOf(pos);
      return this.addChildAt(new ClanLotteryCardView(pos, data.lotteryPosMap[pos]), 0).pos(x, y);
    });
    data.turnList = [];
    this.enter(data.isDealt ? 'STATUS_WAIT_TURN' : 'STATUS_WAIT_DEAL');
  }

  /** A new deal has come. The first is only dealt; any later one is shown before. */
  startDeal(): void {
    if (this.data.isStatus('STATUS_WAIT_DEAL')) this.checkNextStatus();
    else if (this.data.isStatus('STATUS_WAIT_TURN')) this.enter('STATUS_TURN_END');
    else this.lay();
  }

  /** Turns the card of the next answer that waits, when the table is free. */
  turn(): void {
    const { data } = this;
    if (!data.isStatus('STATUS_WAIT_TURN')) return;
    const next = data.turnList.shift();
    if (!next || !this.cards[next.pos - 1]?.isFaceDown) return;
    this.checkNextStatus();
    this.cards[next.pos - 1].select(next.award);
  }

  private checkNextStatus(): void {
    this.enter(NEXT[this.data.status]);
  }

  private enter(status: LotteryStatus): void {
    const { cards, data } = this;
    data.setStatus(status);
    const isOffered = data.isStatus('STATUS_WAIT_TURN', 'STATUS_TURNING');
    for (const card of cards) card.setPrice(isOffered && !data.lotteryPosMap[card.position] ? data.turnPrice : null);
    switch (status) {
      case 'STATUS_TURN_END':
        this.turnInRow(cards.filter(({ isFaceUp }) => isFaceUp));
        this.onTurned();
        break;
      case 'STATUS_WAIT_START':
        // Only now: until here the drawn cards showed the awards of the deal before.
        data.randomAwardList = mixed(data.lotteryAwardList);
        for (const card of cards) card.setAward(data.randomAwardList[card.position - 1] ?? 0);
        this.pause(PAUSE.beforeMs);
        break;
      case 'STATUS_SHOWING':
        this.turnInRow(cards);
        break;
      case 'STATUS_CLOSING':
        for (const card of cards) card.turnOver();
        break;
      case 'STATUS_DEALING':
        for (const card of cards) card.moveTo(placeOf(card.position));
        break;
      case 'STATUS_WAIT_TURN':
        this.turn();
    }
  }

  private onTurned(): void {
    const { cards, data } = this;
    if (data.isStatus('STATUS_TURNING')) this.checkNextStatus();
    else if (data.isStatus('STATUS_SHOWING') && cards.every(({ isFaceUp }) => isFaceUp)) this.pause(PAUSE.shownMs);
    else if (!cards.every(({ isFaceDown }) => isFaceDown)) return;
    else if (data.isStatus('STATUS_TURN_END')) this.checkNextStatus();
    else if (data.isStatus('STATUS_CLOSING')) for (const card of cards) card.moveTo(pileOf(card.position));
  }

  private onMoved(): void {
    if (this.cards.every(({ isFaceDown }) => isFaceDown)) this.checkNextStatus();
  }

  private turnInRow([first, ...others]: ClanLotteryCardView[]): void {
    first?.turnOver();
    if (others.length) this.frameOnce(TICKS_APART, this, this.turnInRow, [others]);
  }

  private pause(ms: number): void {
    this.timerOnce(SpeedUtil.transformTime(ms), this, this.checkNextStatus);
  }
}

function mixed(awards: readonly number[]): number[] {
  const left = [...awards];
  return awards.map(() => left.splice(DataUtil.random(0, left.length - 1), 1)[0]);
}
