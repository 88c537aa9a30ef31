import { AwardTile, type Tile } from '@/component';
import type { FundGiftItem } from '@/model/meta/activity/FundGiftGroup';
import { GameResource } from '@/utils/GameResource';

const WIDTH = 604;
const GAP = 8;
const CARD = (WIDTH - 2 * GAP) / 3;
const LEFT = 22;
/** More would show the foot of the line before the one to which the strip is led. */
const TOP = 2;
/** Of a card without a button. */
const STATELESS = 170;

/** A day of a fund. */
abstract class FundDay extends AwardTile<FundGiftItem> {
  constructor(readonly day: FundGiftItem) {
    super(day.isChoice ? { form: 'wide', width: WIDTH } : { width: CARD });
    this.name = `day${day.day}`;
  }

  protected describe({ day, isChoice, template }: FundGiftItem): Tile {
    return {
      caption: GameResource.fill('第{0}天', GameResource.getCNDigits(day)),
      note: isChoice ? '以下獎勵4選1' : '',
      awards: template?.awards ?? [],
      state: 'waiting',
    };
  }
}

/** Raises "GIFT_CLICK" with a day that is due, or "ITEM_CHOOSE" where one of its awards is chosen. */
export class FundGiftItemView extends FundDay {
  protected override readonly events = { claim: this.day.isChoice ? 'ITEM_CHOOSE' : 'GIFT_CLICK' };

  protected override describe(gift: FundGiftItem): Tile {
    return {
      ...super.describe(gift),
      taken: gift.isChoice ? gift.receivedIndex : undefined,
      state: gift.isReceived ? 'received' : gift.canReceive ? 'due' : 'waiting',
    };
  }
}

/** The same without its state, for who wants to know what the fund holds. */
export class FundGiftItemView_Show extends FundDay {
  constructor(day: FundGiftItem) {
    super(day);
    this.height = STATELESS;
  }

  protected override describe(gift: FundGiftItem): Tile {
    return { ...super.describe(gift), label: '' };
  }
}

/** Puts the days below each other: a choice takes a line of its own, three others share one. */
export function placeDays<Cell extends FundDay>(days: readonly FundGiftItem[], Cell: new (day: FundGiftItem) => Cell) {
  let y = TOP;
  return days.map((day, i) => {
    const cell = new Cell(day);
    const column = day.isChoice ? 0 : (i % 4) - 1;
    cell.pos(LEFT + Math.round(column * (CARD + GAP)), y).dataSource = day;
    if (day.isChoice || column === 2) y += cell.height + GAP;
    return cell;
  });
}
