/*
 * Keeps the shared card data in step with the server and tells the views about it. Public methods
 * send requests, and the handlers bound in onRegister write the answers into the data, raise
 * notices and refresh two tip dots. The price of a turn is loaded separately from the floor: until
 * treasureInited is set, a check of the dot asks for the price, and the answer runs the check
 * again. Prize and floor answers refer to cells and prizes already in the data, so a floor has to
 * be loaded before they have an effect.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { PROPS } from '@/conf/goods';
import { type Answers, Facade, type Notice, Service } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import {
  type CardCellRecord,
  type CardTreasureData,
  CardTreasureItem,
  type CardTreasurePrize,
  type CardTreasureRecord,
  goodsOf,
} from '@/model/meta/activity/CardTreasureData';
import type { FestivalGift, GiftSale } from '@/model/meta/festival/FestivalGift';
import { GameData } from '@/model/meta/GameData';
import type { Fields } from '@/model/meta/Updater';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

const REMOTE = 'cardTreasureRO';
/** One card at a time. */
const ANY = null;

/**
 * Binds the answer codes to their payloads, so that the handlers registered below are typed by
 * code.
 */
declare module '@/core/mvc' {
  interface Answers {
    4751: Fields<FestivalGift>[] | null;
    4752: GiftSale; // a pack was bought
    4753: { treasureConsume: number; treasureConsumeNum: number };
    4754: CardTreasureRecord;
    4755: number; // the prize that was chosen
    4756: Omit<CardCellRecord, 'status'>; // the card that was turned
    4757: CardTreasureRecord; // the next floor
  }
  interface Notifications {
    CARD_TREASURE_GET_DATA: undefined;
    CARD_TREASURE_GET_GIFT_TEMPLATE: undefined;
    CARD_TREASURE_LOTTERY: CardTreasureItem;
    /** Comes before the data know of the next floor. */
    CARD_TREASURE_NEXT_FLOOR: undefined;
    /** Null when it takes the place of another one. */
    CARD_TREASURE_PRIZE: CardTreasurePrize | null;
  }
}

/** The tower of cards: each floor hides a prize that the player has chosen. */
export class CardTreasureService extends Service {
  private get data(): CardTreasureData {
    return GameData.cardTreasureData;
  }

  private get isRunning(): boolean {
    return GameData.activityData.isActivityRunning(ActivityId.CARD_TREASURE);
  }

  override onRegister() {
    super.onRegister();
    this.onRpc(4751, this.setGiftTemplate);
    this.onRpc(4752, this.setBuyGiftSucc);
    this.onRpc(4753, this.setTreasureSimpleData);
    this.onRpc(4754, this.setTreasureData);
    this.onRpc(4755, this.setTreasurePrize);
    this.onRpc(4756, this.setTreasureLotteryResult);
    this.onRpc(4757, this.setTreasureEnterNext);
    this.onNotify('ACTIVITY_START', this.onActivityChange);
    this.onNotify('ACTIVITY_STOP', this.onActivityChange);
    // A refusal that carries a text is left alone; one without it reloads the floor, because a
    // card, a choice or a new floor may have been granted unseen.
    this.onNotify('REQUEST_REFUSED', ({ data: { object, method, text } }) => {
      // The server may have done it, and the answer was lost.
      if (object === REMOTE && !text && ['lottery', 'enterNextFloor', 'changeCardTreasurePrize'].includes(method))
        this.getCardTreasureData();
    });
  }

  override onInitialize() {
    super.onInitialize();
    // Goods won or spent elsewhere change whether a turn can be paid, so a change of this pack
    // repeats the check.
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.checkCardTreasure);
    DateUtil.onDaily(this, this.getGiftTemplate);
    this.getGiftTemplate();
    this.checkCardTreasure();
    this.checkGift();
  }

  getGiftTemplate(): void {
    if (this.isRunning) this.rpc(REMOTE, 'getGiftTemplate');
  }

  /** One that is free or costs goods. */
  buyGift({ id }: FestivalGift): void {
    // The answer is matched by the pack's id, whereas lottery passes ANY and so has one pending
    // call for the whole floor.
    this.rpcOnce(REMOTE, 'buyGift', [id]);
  }

  /** The whole floor. */
  getCardTreasureData(): void {
    this.rpc(REMOTE, 'getCardTreasureData');
  }

  changeCardTreasurePrize(prizeTemplateId: number): void {
    // The player may change his mind before an answer comes; setTreasurePrize settles these calls
    // by comparing their argument with the confirmed id.
    this.rpcLast(REMOTE, 'changeCardTreasurePrize', [prizeTemplateId]);
  }

  /** Turns a card. */
  lottery({ pos }: CardTreasureItem): void {
    this.rpcOnce(REMOTE, 'lottery', [pos], ANY);
  }

  enterNextFloor(): void {
    this.rpcOnce(REMOTE, 'enterNextFloor', [], ANY);
  }

  checkGift(): void {
    CallLater.add(this, this.doCheckGift);
  }

  /**
   * Works in three states: not running clears the flag and puts the dot out, running without a
   * price asks for it and leaves the dot as it is, and running with a price compares it with the
   * bag.
   */
  checkCardTreasure(): void {
    const { data } = this;
    if (!this.isRunning) Object.assign(data, { treasureInited: false, treasureFloor: 0 });
    else if (!data.treasureInited) {
      // The answer sets treasureInited and calls this method again, so the dot is set on that
      // second pass.
      this.rpc(REMOTE, 'getCardTreasureSimpleData');
      return;
    }
    // With a price of 3 and 5 in the bag this is true and the tip number becomes 1; with 2 in the
    // bag it becomes 0.
    const isPayable =
      this.isRunning && GameData.itemData.checkItemIsEnough(data.treasureConsume, data.treasureConsumeNum);
    GameData.featureData.getFeature(FeatureId.CARD_TREASURE).setTipNum(+isPayable);
  }

  private onActivityChange({ data: { id } }: Notice<'ACTIVITY_START' | 'ACTIVITY_STOP'>) {
    if (id !== ActivityId.CARD_TREASURE) return;
    // The news of a stop may come when the next run is on, whose first card has another price.
    this.data.treasureInited = false;
    // Does nothing after a real stop, since the request is sent only while the activity runs.
    this.getGiftTemplate();
    this.checkGift();
    this.checkCardTreasure();
  }

  private setGiftTemplate(records: Fields<FestivalGift>[] | null) {
    // A null answer empties the list, which also takes away the free pack's dot.
    this.data.setGiftList(records ?? []);
    this.data.update();
    this.checkGift();
    this.notify('CARD_TREASURE_GET_GIFT_TEMPLATE');
  }

  private setBuyGiftSucc(sale: GiftSale) {
    // Settles the pending call before the pack is looked up, so an unknown id doesn't leave it
    // open.
    this.answered('buyGift', sale.id);
    const gift = this.data.giftMap[sale.id];
    if (gift) {
      gift.setSold(sale);
      AwardResultView.alert({ awardList: gift.award });
      this.notify('CARD_TREASURE_GET_GIFT_TEMPLATE');
    }
    this.checkGift();
  }

  private setTreasureSimpleData(record: { treasureConsume: number; treasureConsumeNum: number }) {
    // The price and the flag have to be in place before the check below; with the flag still false
    // the check would ask for the price again, without end.
    this.data.setData(record);
    this.data.treasureInited = true;
    this.checkCardTreasure();
  }

  private setTreasureData(record: CardTreasureRecord) {
    this.data.setFloor(record);
    this.notify('CARD_TREASURE_GET_DATA');
  }

  private setTreasurePrize(prizeTemplateId: number) {
    const { data } = this;
    this.answeredUpTo('changeCardTreasurePrize', ([id]) => id === prizeTemplateId);
    const prize = data.treasurePrizeList.find((one) => one.prizeTemplateId === prizeTemplateId);
    if (!prize) return;
    // Has to be read before the assignment, which would make each choice look like a replacement.
    const isFirst = !data.treasurePrize;
    data.treasurePrize = prize;
    this.notify('CARD_TREASURE_PRIZE', isFirst ? prize : null);
  }

  /** The data know it at once, also when nobody looks on. */
  private setTreasureLotteryResult(record: Answers[4756]) {
    const { data } = this;
    this.answered('lottery');
    const card = data.treasureCells.find(({ pos }) => pos === record.pos);
    if (card) {
      const { AWARD, PRIZE } = CardTreasureItem;
      // The record has no status of its own: an awardTemplateId that is set means a common award,
      // and zero means the prize.
      Object.assign(card, { ...record, status: record.awardTemplateId ? AWARD : PRIZE });
      // Looked up after the record was merged, because awardOf reads the card as it now stands.
      card.awardItem = data.awardOf(card);
      // Once the prize is found this stays true, whatever later cards on the floor hold.
      data.treasurePrized ||= card.status === CardTreasureItem.PRIZE;
      // A listening view gets the card and shows the award in its own time; without one the popup
      // comes at once, so the win isn't passed over in silence.
      if (Facade.isHeard('CARD_TREASURE_LOTTERY')) this.notify('CARD_TREASURE_LOTTERY', card);
      else AwardResultView.alert({ awardList: goodsOf(card) });
    }
    this.checkCardTreasure();
  }

  private setTreasureEnterNext(record: CardTreasureRecord) {
    this.answered('enterNextFloor');
    // Told before the new record is written, so listeners can still read the old floor;
    // setTreasureData then replaces it and raises its own notice.
    this.notify('CARD_TREASURE_NEXT_FLOOR');
    this.setTreasureData(record);
  }

  /**
   * Runs through CallLater, and reads the packs and the state of the activity at that time, not at
   * the time of the request.
   */
  private doCheckGift() {
    GameData.featureData
      .getFeature(FeatureId.CARD_TREASURE_GIFTS)
      .setTipNum(+(this.isRunning && this.data.checkFreeGiftItem()));
  }
}
