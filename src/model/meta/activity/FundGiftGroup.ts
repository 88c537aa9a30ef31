import type { FundGiftTemplate, FundGiftTypeTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

const DAYS = 12;

/** How a player stands with a fund. */
export interface FundRecord {
  giftType: number;
  giftId: number;
  isRecharge: boolean;
  /** When its daily box was taken last, ms. */
  dailyReceiveTime: number;
  /** Day → which of its awards was taken. */
  received: Record<number, number>;
}

/** A day of a fund. */
export class FundGiftItem extends Updater {
  constructor(
    private readonly group: FundGiftGroup,
    readonly day: number,
  ) {
    super();
  }

  get template(): FundGiftTemplate | null {
    return GameConfig.getFundGiftTemplate(this.group.giftId * 100 + this.day);
  }

  /** Its day has come for who has bought the fund. */
  get canReceive(): boolean {
    return this.group.isRecharge && this.day <= this.group.passDay;
  }

  get isReceived(): boolean {
    return this.day in this.group.received;
  }

  get receivedIndex(): number {
    return this.group.received[this.day] ?? 0;
  }

  /** One of four awards is chosen. */
  get isChoice(): boolean {
    return this.day % 4 === 1;
  }
}

/** A fund: it is bought once, and pays on each of its days. */
export class FundGiftGroup extends Updater implements FundRecord {
  giftId = 0;
  isRecharge = false;
  dailyReceiveTime = 0;
  received: Record<number, number> = {};

  readonly #activityId: number;
  readonly #giftType: number;
  readonly #gifts = Array.from({ length: DAYS }, (_, i) => new FundGiftItem(this, i + 1));

  constructor(activityId: number, giftType: number) {
    super();
    this.#activityId = activityId;
    this.#giftType = giftType;
    this.giftId = GameConfig.getGroup('fundGiftType', 'type', giftType)[0]?.id ?? 0;
  }

  get giftType(): number {
    return this.#giftType;
  }

  get gifts(): readonly FundGiftItem[] {
    return this.#gifts;
  }

  getTemplate(): FundGiftTypeTemplate | null {
    return GameConfig.getFundGiftTypeTemplate(this.giftId);
  }

  /** The days that have come, from 1 on the fund's first. */
  get passDay(): number {
    return GameData.activityData.getActivity(this.#activityId)?.getPassDay() ?? 0;
  }

  get stopTime(): number {
    return GameData.activityData.getActivity(this.#activityId)?.stopTime ?? 0;
  }

  /** Today's box was taken. */
  get isDailyReceive(): boolean {
    return DateUtil.isToday(this.dailyReceiveTime);
  }

  setGiftReceive(day: number, chooseIndex: number): void {
    this.received = { ...this.received, [day]: chooseIndex };
    this.#gifts[day - 1]?.update();
  }

  /** What waits for the player. */
  checkRedTip(): number {
    return this.#gifts.filter((gift) => gift.canReceive && !gift.isReceived).length + Number(!this.isDailyReceive);
  }
}
