import type { Answers } from '@/core/mvc';
import type { RechargeLotteryData, RingRecord } from '@/model/meta/activity/RechargeLotteryData';
import type { RingKind } from '@/model/meta/activity/rechargeLotteries';
import { GameData } from '@/model/meta/GameData';
import { type Draw, DrawService } from './DrawService';

/** One draw at a time. */
const ANY = null;

export interface RingDraw extends Draw {
  /** Where on the board the light stops. */
  index: number;
  /** How the ring stands afterwards: with another board once both grand prizes are gone. */
  record: RingRecord;
}

/** The answers of each ring: how it stands, a draw, and a payment. */
export type RingCodes = { state: 53101; draw: 53102; money: 53103 } | { state: 53111; draw: 53112; money: 53113 };

declare module '@/core/mvc' {
  interface Answers {
    53101: RingRecord;
    53102: Omit<RingDraw, 'index'> & { index?: number };
    53103: { rechargeMoney?: number; lotteryCount?: number }; // a payment has been counted
    53111: RingRecord;
    53112: Answers[53102];
    53113: { rechargeMoney?: number; lotteryCount?: number };
  }
  interface Notifications {
    /** The screen of the ring takes the draw and shows it. */
    RECHARGE_LOTTERY_DRAW: { ring: RingKind; draw: RingDraw };
  }
}

/** A ring of prizes whose draws come with payments. */
export abstract class RingService extends DrawService<RingDraw> {
  protected abstract readonly ring: RingKind;
  protected abstract readonly remote: string;
  protected abstract readonly codes: RingCodes;

  abstract get data(): RechargeLotteryData;

  override onRegister() {
    super.onRegister();
    const { codes } = this;
    this.onRpc(codes.state, this.setState);
    this.onRpc(codes.draw, this.setDraw);
    this.onRpc(codes.money, this.setMoney);
    // Another run has another board, and nobody sends it unasked.
    this.onActivity(this.ring.activityId, { start: this.getRechargeLotteryInfo });
    this.onNotify('REQUEST_REFUSED', ({ data }) => {
      // The server may have drawn, and the answer was lost.
      if (data.object === this.remote && !data.text && data.method === 'lottery') this.getRechargeLotteryInfo();
    });
  }

  override onInitialize() {
    super.onInitialize();
    this.checkRingTip();
  }

  getRechargeLotteryInfo(): void {
    this.rpc(this.remote, 'getRechargeLotteryInfo');
  }

  lottery(): void {
    if (!this.isDrawing && !this.data.locked) this.rpcOnce(this.remote, 'lottery', [], ANY);
  }

  protected settle({ record }: RingDraw) {
    this.setState(record);
  }

  private setState(record: RingRecord) {
    if (this.waiting) {
      this.waiting.record = record;
      return;
    }
    this.data.change(record);
    this.checkRingTip();
  }

  private setDraw(answer: Answers[53102]) {
    const draw = { index: 0, ...answer };
    this.answered('lottery');
    this.hold(draw, () => this.notify('RECHARGE_LOTTERY_DRAW', { ring: this.ring, draw }));
  }

  private setMoney({ rechargeMoney = 0, lotteryCount = 0 }: { rechargeMoney?: number; lotteryCount?: number }) {
    if (this.waiting) Object.assign(this.waiting.record, { rechargeMoney, lotteryCount });
    this.data.setMoney(rechargeMoney, lotteryCount);
    this.data.update();
    this.checkRingTip();
  }

  private checkRingTip() {
    GameData.featureData.getFeature(this.ring.featureId).setTipNum(this.data.lotteryCount);
  }
}
