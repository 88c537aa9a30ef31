import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { PAYMENT_TOKEN, TEST_TOKEN } from '@/conf/goods';
import type { ShopItemTemplate } from '@/conf/shop/shop';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { clock, reportFault } from '@/engine';
import { GlobalInfo } from '@/model/meta/account/GlobalInfo';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { AlipayQrCodeCmd, WmMiniGamePayCmd } from '@/modules/activity/commands';
import { DebugPayCmd } from '@/modules/debug/commands';
import { SDKManager } from '@/platform/SDKManager';
import { DateUtil } from '@/utils/DateUtil';
import { AfterRechargeService } from './AfterRechargeService';
import { GiftService } from './GiftService';

const TESTER = 1;

/** An answer that takes longer than this (ms) doesn't come any more. */
const ANSWER_TIME = 15_000;
/** After so long the player hears that his order is still on its way. */
const SLOW_TIME = 4000;
/** The publisher's window is open by then. It may also close without a word, and then he may rightly try again. */
const WINDOW_TIME = 10_000;
const PAID = 1;

const NOT_OPEN = '儲值功能尚未開啟';

/** The order, as the SDK wants it. Where a platform takes no payments, it has the picture of a code to scan instead. */
interface PayInfo {
  qrCode?: string;
  qrUrl?: string;
  [field: string]: unknown;
}

interface PayResult {
  /** 1: paid. */
  code: number;
  /** What the player reads. */
  msg: string;
  /** The good of the shop; without it, the one that was ordered last. */
  templateId?: number;
}

declare module '@/core/mvc' {
  interface Answers {
    1033: { todayRecharge: number; totalRecharge: number };
    1041: Record<number, number>; // tier → when it was first paid
    90201: PayInfo;
    90202: PayResult; // comes again with the next login when the client has sent nothing since
  }
  interface Notifications {
    PROFILE_FIRST_RECHARGE: undefined;
    TOVA_PAY_RESULT: PayResult;
  }
}

/** Everything that is bought with money, from any screen. */
export class PaymentService extends Service {
  /** Until when the answer to a purchase is waited for; no other purchase begins meanwhile. */
  private payingUntil = 0;
  /** The good that was ordered last. */
  private ordered = 0;

  override onRegister() {
    super.onRegister();
    this.onRpc(90201, this.setPayInfo);
    this.onRpc(90202, this.setPayResult);
    this.onRpc(1033, this.setProfileRecharge);
    this.onRpc(1041, this.setFirstRechargeUpdate);
    this.onNotify('SOCKET_CLOSE', this.stopPaying);
    this.onNotify('REQUEST_REFUSED', ({ data }) => {
      if (data.object === 'payRO') this.stopPaying();
    });
  }

  /** Every purchase with real money comes this way. */
  recharge(template: ShopItemTemplate | null, num = 1): void {
    const refusal = this.findRefusal();
    if (refusal) TipsView.showAlert(refusal);
    else this.getPayInfo(template, num);
  }

  openRecharge(): void {
    this.getService(FeatureService).openFeature(FeatureId.RECHARGE);
  }

  /** Pays with tokens where the player has enough of them, otherwise through the publisher's SDK. */
  getPayInfo(template: ShopItemTemplate | null, num = 1): void {
    const payItem = template?.getPayItemTemplate();
    if (!template || !payItem || !Number.isInteger(num) || num < 1) {
      reportFault(`${num} of shop item ${template?.id} can't be paid with money`, 'payment');
      return;
    }
    if (this.isPaying()) {
      TipsView.showAlert('訂單處理中，請稍候');
      return;
    }
    // In whole cents first: binary fractions would make 111 of a hundred times 1.1.
    const price = Math.ceil(Math.round(payItem.money * num * 100) / 100);
    const isTester = ClientConfig.debug || GameData.profile.authority === TESTER;
    const token = [PAYMENT_TOKEN, ...(isTester ? [TEST_TOKEN] : [])].find((id) => GameUtil.checkItem(id, price));
    if (token) this.useToken(template.id, num, GameData.itemData.getItemNum(token));
    else this.pay('getPayInfo', template.id, num);
  }

  /** Pays with tokens, after a question when `showAlert` is set. */
  useToken(templateId: number, num: number, remainNum: number, showAlert = true): void {
    if (!showAlert) {
      if (!this.isPaying()) this.pay('useToken', templateId, num);
      return;
    }
    const context = new AlertContext(
      '是否使用道具消費？',
      () => this.useToken(templateId, num, remainNum, false),
      null,
      'center',
    );
    context.leading = 12;
    context.singleton = true;
    AlertView.confirm(context);
  }

  /** Why the player can't pay now; empty when he can. */
  private findRefusal(): string {
    const { globalInfo, account } = GameData;
    if (!globalInfo.hasFlag(GlobalInfo.FLAG_PAY_OPEN)) return NOT_OPEN;
    if (account.isUnknown()) return '檢測當前帳號未進行實名認證，禁止儲值，請儘快完成實名認證';
    if (account.isJuvenile()) return '檢測到當前帳戶為未成年帳號，遊戲禁止18歲以下用戶儲值';
    const isOpen = ClientConfig.userInfo ? GameUtil.rechargeOn() : ClientConfig.bankAvailable();
    return isOpen ? '' : NOT_OPEN;
  }

  private pay(method: string, templateId: number, num: number) {
    this.ordered = templateId;
    this.payingUntil = DateUtil.now() + ANSWER_TIME;
    clock.once(null, SLOW_TIME, this, this.tellSlow);
    this.rpc('payRO', method, [templateId, num]);
  }

  private tellSlow() {
    TipsView.showAlert('網路較慢，訂單仍在確認，請稍候');
  }

  private isPaying(): boolean {
    return DateUtil.now() < this.payingUntil;
  }

  private stopPaying() {
    this.payingUntil = 0;
    clock.clear(null, this, this.tellSlow);
  }

  /** The payment itself begins. */
  private setPayInfo(info: PayInfo) {
    this.stopPaying();
    if (info.qrCode) AlipayQrCodeCmd.start(info.qrCode);
    else if (info.qrUrl) WmMiniGamePayCmd.start({ url: info.qrUrl });
    else if (ClientConfig.debug) DebugPayCmd.start(info);
    else this.openWindow(info);
  }

  /** Until the publisher's window covers the game, another tap would open a second order. */
  private openWindow(info: PayInfo) {
    const wait = () => {
      this.payingUntil = DateUtil.now() + WINDOW_TIME;
    };
    wait();
    // The server may hear a little later of what was paid.
    SDKManager.pay(info, (isPaid) => (isPaid && this.payingUntil ? wait() : this.stopPaying()));
  }

  /** It may also come long after, with its screen closed or the game loaded anew. */
  private setPayResult(result: PayResult) {
    this.stopPaying();
    const { code, msg, templateId = this.ordered } = result;
    const good = code === PAID ? GameConfig.getShopItemTemplate(templateId)?.name : '';
    TipsView.showAlert(good ? `${msg}：${good}` : msg);
    this.notify('TOVA_PAY_RESULT', result);
  }

  /** What the player has paid by now; it comes after every purchase. One with tokens may have no other answer. */
  private setProfileRecharge(totals: Answers[1033]) {
    this.stopPaying();
    const { profile } = GameData;
    profile.activityData.change(totals);
    profile.update();
    this.notify('PROFILE_FIRST_RECHARGE');
  }

  private setFirstRechargeUpdate(times: Record<number, number> = {}) {
    GameData.profile.firstRechargeTimes = times;
    GameData.profile.update();
    this.getService(GiftService).checkFirstRecharge();
    this.getService(AfterRechargeService).triggerAfterRechargeGift();
  }
}
