/** The pieces with their own plain data as records, and things to fill them with. */
import {
  AwardTile,
  type Claim,
  type ClaimLook,
  ClaimRow,
  type Exchange,
  ExchangeRow,
  type Gift,
  GiftCard,
  GoodsCard,
  type PassLevel,
  PassLevelRow,
  type Tile,
  type Ware,
} from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { List, type Sprite, View } from '@/engine';
import { Quests } from '@/model/meta/quests/Quests';

export const JADE = 10100001;
const GOODS = [10100021, 10300019, 10100011, 10100111, 10100151, 10300018, JADE, 10100071, 10300014, 10100035];
const DAILY = 2;
const WEEKLY = 3;

export const award = (i: number) => AwardItem.createBy(GOODS[i % GOODS.length], [10, 2, 30_000, 5, 1, 60][i % 6]);
export const awards = (count: number, from = 0) => Array.from({ length: count }, (_, i) => award(from + i));
export const jade = (num: number) => ConsumeItem.createBy(JADE, num);

/** Daily quests in these states, by rising ids. */
export function questsIn(...states: number[]): Quests[] {
  const templates = GameConfig.getSheetList('quests', 'id').filter(({ type }) => type === DAILY || type === WEEKLY);
  return states.map((status, i) => Object.assign(new Quests(), { templateId: templates[i].id, status, num: i % 2 }));
}

export const plainRow = (look?: ClaimLook) =>
  class extends ClaimRow<Claim> {
    constructor() {
      super(look);
    }

    protected describe(claim: Claim): Claim {
      return claim;
    }
  };

export class PlainTile extends AwardTile<Tile> {
  protected describe(tile: Tile): Tile {
    return tile;
  }
}

export class PlainGift extends GiftCard<Gift> {
  protected describe(gift: Gift): Gift {
    return gift;
  }
}

export class PlainGoods extends GoodsCard<Ware> {
  protected describe(ware: Ware): Ware {
    return ware;
  }
}

export class PlainExchange extends ExchangeRow<Exchange> {
  protected describe(exchange: Exchange): Exchange {
    return exchange;
  }
}

export class PlainLevel extends PassLevelRow<PassLevel> {
  protected describe(level: PassLevel): PassLevel {
    return level;
  }
}

export function listOf(cell: new () => Sprite, records: unknown[], width: number, height: number): List {
  const list = new List().size(width, height);
  return Object.assign(list, { vScrollBarSkin: '', spaceY: 8, margin: '2,2,2,2', itemRender: cell, array: records });
}

/** A box for a piece that fills one. */
export function boxWith(piece: Sprite, width: number, height: number): View {
  const box = new View().size(width, height);
  box.addChild(piece);
  return box;
}

/** Thirty levels, of which so many are reached, and the free awards of the first are taken. */
export const passLevels = (reached: number, bought: boolean): PassLevel[] =>
  Array.from({ length: 30 }, (_, i) => {
    const state = i >= reached ? 'waiting' : i ? 'due' : 'received';
    return {
      level: i + 1,
      reached: i < reached,
      milestone: i % 5 === 4,
      bought,
      free: { awards: awards(1, i), state },
      paid: { awards: awards(i === 3 ? 5 : 2, i + 3), state },
    };
  });
