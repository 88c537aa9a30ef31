import type { FestivalCollection } from '../FestivalCollection';
import { FestivalGift } from '../FestivalGift';
import type { FestivalSpecialGift } from '../FestivalSpecialGift';
import { LoginRecord } from './LoginRecord';

/** The packs of the festival, of its weapons, its golden eggs and its beast, and what the beast's trophies are exchanged for. */
export abstract class WareRecord extends LoginRecord {
  giftList: FestivalGift[] = [];
  giftMap: Record<number, FestivalGift> = {};
  specialGiftList: FestivalSpecialGift[] = [];
  specialGiftMap: Record<number, FestivalSpecialGift> = {};
  goldenEggGiftList: FestivalGift[] = [];
  goldenEggGiftMap: Record<number, FestivalGift> = {};
  monsterGiftList: FestivalGift[] = [];
  monsterGiftMap: Record<number, FestivalGift> = {};

  monsterExchangeList: FestivalCollection[] = [];
  monsterExchangeDic: Record<number, FestivalCollection> = {};

  get checkFreeGiftItem(): boolean {
    return this.giftList.some(FestivalGift.isWaiting);
  }

  get checkFreeMonsterGift(): boolean {
    return this.monsterGiftList.some(FestivalGift.isWaiting);
  }

  getMonsterExchange(templateId: number): FestivalCollection | null {
    return this.monsterExchangeDic[templateId] ?? null;
  }
}
