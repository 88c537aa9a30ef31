import { AwardItem } from '@/conf/item/AwardItem';
import type { Goods } from '@/core/ui';
import { FestivalGift } from '@/model/meta/festival/FestivalGift';
import { type Fields, Updater } from '@/model/meta/Updater';

export interface CardPrizeRecord {
  prizeTemplateId: number;
  itemTemplateId: number;
  itemNum: number;
  highTreasure?: boolean;
}

export interface CardCellRecord {
  /** From 1. */
  pos: number;
  /** Of the prize it is 0, and that of every card that lies face down. */
  awardTemplateId: number;
  /** Needed for the prize alone: any other card that is turned has an award. */
  status?: number;
}

/** A whole floor. */
export interface CardTreasureRecord {
  floor: number;
  maxFloor: number;
  prize: CardPrizeRecord | null;
  prized?: boolean;
  superPrize: CardPrizeRecord | null;
  superPrizeFloor: number;
  prizeList: CardPrizeRecord[];
  /** None above the last one. */
  higherFloorPrizesMap?: Record<number, CardPrizeRecord[]> | null;
  highTreasureFloors?: number[];
  cellList: CardCellRecord[];
  awardMap: Record<number, { itemTemplateId: number; itemNum: number }>;
  /** The ids of the usual awards, in no order that tells anything. */
  randomAwardList?: number[];
  /** How many tools a card costs. */
  consumeNum?: number;
}

/** What a floor offers as its prize. */
export class CardTreasurePrize {
  readonly award: AwardItem;

  constructor(
    readonly prizeTemplateId: number,
    templateId: number,
    num: number,
    /** One of the great ones. */
    readonly highTreasure = false,
  ) {
    this.award = AwardItem.createBy(templateId, num);
  }

  static of({ prizeTemplateId, itemTemplateId, itemNum, highTreasure }: CardPrizeRecord): CardTreasurePrize {
    return new CardTreasurePrize(prizeTemplateId, itemTemplateId, itemNum, highTreasure);
  }
}

/** A card. The board keeps the same ones on all floors. */
export class CardTreasureItem extends Updater {
  static readonly HIDDEN = 0;
  static readonly AWARD = 1;
  static readonly PRIZE = 2;

  pos = 0;
  awardTemplateId = 0;
  status = CardTreasureItem.HIDDEN;
  /** What its face shows. */
  awardItem: AwardItem | null = null;
}

/** The tower of cards. */
export class CardTreasureData extends Updater {
  /** The short state of this run is here. */
  treasureInited = false;
  /** The tool that turns a card. */
  treasureConsume = 0;
  treasureConsumeNum = 1;
  treasureFloor = 0;
  treasureMaxFloor = 0;
  /** Null before the player has chosen. */
  treasurePrize: CardTreasurePrize | null = null;
  /** It was found. */
  treasurePrized = false;
  treasureSuperPrize: CardTreasurePrize | null = null;
  treasurePrizeList: CardTreasurePrize[] = [];
  treasureHigherFloorPrizesMap: Record<number, CardTreasurePrize[]> = {};
  treasureCells: CardTreasureItem[] = [];
  treasureAwardMap: Record<number, AwardItem> = {};
  /** The player turns further cards of this floor without being asked. */
  treasurePrizedNotConfirmNextTime = false;
  giftList: FestivalGift[] = [];
  giftMap: Record<number, FestivalGift> = {};

  setGiftList(records: readonly Fields<FestivalGift>[]): void {
    this.giftList = FestivalGift.fill(this.giftMap, records);
  }

  checkFreeGiftItem(): boolean {
    return this.giftList.some(FestivalGift.isWaiting);
  }

  /** Cards are left to turn. */
  checkHaveAwardCell(): boolean {
    return this.treasureCells.some(({ status }) => status === CardTreasureItem.HIDDEN);
  }

  setFloor(record: CardTreasureRecord): void {
    const { prize, superPrize, higherFloorPrizesMap, awardMap = {}, cellList = [], randomAwardList = [] } = record;
    this.treasurePrize = prize ? CardTreasurePrize.of(prize) : null;
    this.treasurePrized = !!record.prized;
    this.treasureSuperPrize = superPrize ? CardTreasurePrize.of({ ...superPrize, highTreasure: true }) : null;
    this.treasureFloor = record.floor;
    this.treasureMaxFloor = record.maxFloor;
    this.treasurePrizeList = (record.prizeList ?? []).map(CardTreasurePrize.of);
    this.treasureHigherFloorPrizesMap = mapValues(higherFloorPrizesMap ?? {}, (prizes) =>
      prizes.map(CardTreasurePrize.of),
    );
    this.treasureConsumeNum = record.consumeNum || this.treasureConsumeNum;
    this.treasureAwardMap = mapValues(awardMap, (one: Awarded) => AwardItem.createBy(one.itemTemplateId, one.itemNum));
    this.treasurePrizedNotConfirmNextTime = false;
    this.treasureCells = cellList.map((cell, i) => {
      const status = cell.awardTemplateId ? CardTreasureItem.AWARD : CardTreasureItem.HIDDEN;
      // It still lies as on the floor before.
      const card = Object.assign(this.treasureCells[i] ?? new CardTreasureItem(), { status, awardTemplateId: 0 }, cell);
      card.awardItem = prize ? this.awardOf(card) : (this.treasureAwardMap[randomAwardList[i - 1]] ?? null);
      return card;
    });
  }

  /** What a card has turned out to be; null while it lies face down. */
  awardOf({ status, awardTemplateId }: CardTreasureItem): AwardItem | null {
    if (status === CardTreasureItem.PRIZE) return this.treasurePrize?.award ?? null;
    return this.treasureAwardMap[awardTemplateId] ?? null;
  }
}

type Awarded = CardTreasureRecord['awardMap'][number];

const mapValues = <From, To>(map: Record<number, From>, change: (value: From) => To): Record<number, To> =>
  Object.fromEntries(Object.entries(map).map(([key, value]) => [key, change(value)]));

/** The goods of a card, for a popup. */
export const goodsOf = ({ awardItem }: CardTreasureItem): Goods[] =>
  awardItem ? [{ id: awardItem.id, num: awardItem.num }] : [];
