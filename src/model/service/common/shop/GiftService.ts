import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { FirstRechargeBubbleTemplate } from '@/conf/shop/FirstRechargeBubbleTemplate';
import { FirstRechargeTemplate } from '@/conf/shop/FirstRechargeTemplate';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultContext, AwardResultView, type Goods, showAwards, TipsView } from '@/core/ui';
import type { Callback } from '@/engine';
import { askUnless, silencedThisLogin } from '@/model/meta/askUnless';
import { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { Gift } from '@/model/meta/shop/Gift';
import { ShareService } from '@/model/service/common/favor/ShareService';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { offer } from '@/model/service/common/quests/stage';
import { FirstRechargeCmd } from '@/modules/common/commands';
import { ZkMiniGameUtil } from '@/platform/ZkMiniGameUtil';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

/** Why a gift code brings nothing. */
const CODE_REFUSALS: Record<number, string> = {
  1001: '禮包碼不存在',
  1002: '禮包碼已過期',
  1003: '禮包碼已被使用',
  1004: '您已領取該禮包',
  1005: '禮包碼無法使用',
  1006: '禮包碼兌換伺服器異常',
  1007: '禮包碼獎勵異常，無法兌換',
  1008: '操作太頻繁，請稍後再試',
};
const UNUSABLE_CODE = 1005;
const ZERO_GIFTS = 10004;
const SUPPLIES = 910107;

/** The first recharge's entry speaks up. */
const BUBBLE = Feature.FLAG_BUBBLE;
const FIRST_TIER = 1;

const SHARE_GIFT = 301;
const { SIDE_BAR: SIDE_BAR_GIFT, COLLECT_HW: COLLECT_GIFT_HW, COLLECT_WX: COLLECT_GIFT_WX } = Gift;
/** With one of these, features anywhere can open. */
const PLATFORM_GIFTS = [COLLECT_GIFT_HW, SIDE_BAR_GIFT, COLLECT_GIFT_WX];

const MINE = 26001;
export const [IRON_PICK, GOLD_PICK] = [33200002, 33200003];

interface GiftRecord {
  templateId: number;
  received: boolean;
  receiveTime: number;
}

declare module '@/core/mvc' {
  interface Answers {
    1601: GiftRecord[];
    1605: Goods[]; // what a gift code has brought
    1606: number; // why a gift code was refused
    4601: number; // the award of a first payment that was taken
    21350: { templateId: number; buyTime: number };
    21351: { templateId: number; returnTime: number };
    23101: { num: number; templateId: number; mineRate: number; mineCount: number };
    30021: { newHandDailyAwardTime: number };
    30022: Goods[]; // the newcomer's daily gift
    30031: number; // when the supplies were bought
    30032: number[]; // the supplies that were taken
    30033: null; // the supplies begin anew
  }
  interface Notifications {
    FIND_MINE_FIND: [num: number, templateId: number, mineRate: number];
    GIFT_CODE_USE_SUCC: undefined;
    NEW_HAND_DAILY_AWARD_REFRESH: undefined;
  }
}

/** Gift packs and the offers that follow a recharge. */
export class GiftService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1601, this.setGiftReceive);
    this.onRpc(1605, this.setGiftCodeSucc);
    this.onRpc(1606, this.setGiftCodeFailed);
    this.onRpc(4601, this.setFirstRechargeAward);
    this.onRpc(21350, this.setZeroGiftBuy);
    this.onRpc(21351, this.setZeroGiftReturn);
    this.onRpc(23101, this.onMineReceive);
    this.onRpc(30021, this.setNewHandGift);
    this.onRpc(30022, this.setNewHandDaily);
    this.onRpc(30032, this.setSupplyGiftReceive);
    this.onRpc(30031, this.setBuySupplyGift);
    this.onRpc(30033, this.resetSupplyGift);
    this.onNotify('PROFILE_LEVEL_UP', this.onLevelUp);
    this.onNotify('PROFILE_FIRST_RECHARGE', this.checkFirstRecharge);
    this.onNotify('ON_SHOW', this.checkSideBar);
  }

  override onInitialize() {
    super.onInitialize();
    DateUtil.onDaily(this, this.checkTips);
    GameData.itemData.getDefaultItem(IRON_PICK).onUpdate(this, this.checkMine);
    this.checkSideBar();
    this.checkTips();
    this.checkMine();
  }

  useGiftCode(code: string): void {
    this.rpcOnce('giftRO', 'useGiftCode', [code]);
  }

  private setGiftCodeSucc(awards: Goods[]) {
    this.answered('useGiftCode');
    showAwards(awards);
    this.notify('GIFT_CODE_USE_SUCC');
  }

  private setGiftCodeFailed(code: number) {
    this.answered('useGiftCode');
    TipsView.showAlert(CODE_REFUSALS[code] ?? CODE_REFUSALS[UNUSABLE_CODE]);
  }

  private setGiftReceive(records: GiftRecord[] = []) {
    if (!records.length) this.answered('receiveGift');
    const { giftData, featureData } = GameData;
    const awards: AwardItem[] = [];
    let closed: Callback = null;
    for (const record of records) {
      this.answered('receiveGift', record.templateId);
      const gift = giftData.getGiftByTemplateId(record.templateId);
      if (!gift) continue;
      gift.change(record);
      giftData.update();
      const { type, awardItems } = gift.getTemplate();
      if (type === SHARE_GIFT) {
        this.getService(ShareService).checkBoxAwardTip();
        closed = () => this.checkWxShare();
        awards.push(...awardItems);
      }
      const feature = gift.getFeature();
      if (feature) featureData.openFeatureList(feature.id);
      if (PLATFORM_GIFTS.includes(gift.templateId)) featureData.openFeatureList();
    }
    if (!awards.length) return;
    const context = new AwardResultContext(awards);
    context.yes = closed;
    AwardResultView.alert(context, closed);
  }

  /** After the first share, the daily box may have another use. */
  private checkWxShare() {
    this.getService(ShareService).checkBoxAwardTip();
  }

  /** The entry speaks up, and its screen opens at the next quiet moment. */
  setFirstRechargeBubble(template: FirstRechargeBubbleTemplate): void {
    const feature = GameData.featureData.getFeature(FeatureId.FIRST_RECHARGE);
    feature.bubbleInfo = template;
    feature.addFlag(BUBBLE);
    feature.update();
    offer('firstRecharge', () => feature.open && feature.hasFlag(BUBBLE) && FirstRechargeCmd.start(true));
  }

  receiveFirstRecharge(templateId: number): void {
    this.rpcOnce('giftRO', 'receiveFirstRecharge', [templateId]);
  }

  private setFirstRechargeAward(templateId: number) {
    this.answered('receiveFirstRecharge', templateId);
    const { giftData } = GameData;
    const template = GameConfig.getFirstRechargeTemplate(templateId);
    if (!template || giftData.firstRechargeReceiveds.includes(templateId)) return;
    giftData.firstRechargeReceiveds = [...giftData.firstRechargeReceiveds, templateId];
    giftData.update();
    GameData.featureData.openFeatureList(FeatureId.FIRST_RECHARGE);
    showAwards(template.awards);
    this.checkFirstRecharge();
  }

  checkFirstRecharge(): void {
    CallLater.add(this, this.doCheckFirstRecharge);
  }

  private doCheckFirstRecharge() {
    const { giftData, featureData } = GameData;
    const tiers = FirstRechargeTemplate.getAllTypes();
    for (const tier of tiers) for (const award of giftData.getFirstRechargeList(tier)) award.update();
    const count = tiers.filter((tier) => giftData.hasAvailableFirstRecharge(tier)).length;
    const feature = featureData.getFeature(FeatureId.FIRST_RECHARGE);
    feature.setTipNum(count);
    // It asks for a payment that has been made.
    if (feature.bubbleInfo && GameData.profile.firstRechargeTimes[FIRST_TIER]) feature.clearBubble();
  }

  private onLevelUp() {
    const { level, firstRechargeTimes } = GameData.profile;
    const bubble = FirstRechargeBubbleTemplate.getTemplateByLevel(level);
    if (bubble?.level === level && !firstRechargeTimes[FIRST_TIER]) this.setFirstRechargeBubble(bubble);
  }

  /** Buys at once, or asks first when it costs jade. */
  buyZeroGift(templateId: number): void {
    const jade = GameConfig.getZeroGiftTemplate(templateId)?.buyDiamond;
    const pay = () => this.rpcOnce('giftRO', 'buyZeroGift', [templateId]);
    const silence = silencedThisLogin(GameData.zeroGiftData, 'buyCheck');
    if (jade) askUnless(silence, payQuestion({ price: () => ({ id: JADE, num: jade }), pay }));
    else pay();
  }

  /** The price of a gift comes back on the day after. */
  receiveZeroGift(templateId: number): void {
    this.rpcOnce('giftRO', 'receiveZeroGift', [templateId]);
  }

  private setZeroGiftBuy(record: Answers[21350]) {
    this.answered('buyZeroGift', record.templateId);
    const gift = this.updateZeroGift(record);
    if (gift) showAwards(gift.getTemplate().awards);
  }

  private setZeroGiftReturn(record: Answers[21351]) {
    this.answered('receiveZeroGift', record.templateId);
    const gift = this.updateZeroGift(record);
    if (gift) showAwards([AwardItem.createBy(JADE, gift.getTemplate().buyDiamond)]);
  }

  private updateZeroGift(record: { templateId: number }) {
    const { zeroGiftData } = GameData;
    const gift = zeroGiftData.getGift(record.templateId);
    if (!gift) return null;
    gift.change(record);
    zeroGiftData.update();
    GameData.featureData.openFeatureList(ZERO_GIFTS);
    this.checkZeroGiftTip();
    return gift;
  }

  private checkZeroGiftTip() {
    const waiting = GameData.zeroGiftData.giftList.filter((gift) => gift.checkTipNum());
    GameData.featureData.getFeature(ZERO_GIFTS).setTipNum(waiting.length);
  }

  receiveNewHandDailyAward(): void {
    this.rpcOnce('giftRO', 'receiveNewHandDailyAward');
  }

  checkNewHandGiftTip(): void {
    CallLater.add(this, this.doCheckNewHandGiftTip);
  }

  private doCheckNewHandGiftTip() {
    const isReceived = DateUtil.isToday(GameData.profile.simpleData.newHandDailyAwardTime);
    GameData.featureData.getFeature(FeatureId.NEWCOMER_GIFTS).setTipNum(isReceived ? 0 : 1);
  }

  private setNewHandGift({ newHandDailyAwardTime }: Answers[30021]) {
    GameData.profile.simpleData.newHandDailyAwardTime = newHandDailyAwardTime;
    this.checkNewHandGiftTip();
  }

  private setNewHandDaily(awards: Goods[]) {
    this.answered('receiveNewHandDailyAward');
    this.setNewHandGift({ newHandDailyAwardTime: DateUtil.now() });
    showAwards(awards);
    this.notify('NEW_HAND_DAILY_AWARD_REFRESH');
  }

  /** Takes all parts of the supplies whose day has come. */
  receiveSupplyGift(): void {
    this.rpcOnce('giftRO', 'receiveSupplyGift');
  }

  checkSupplyGiftTip(): void {
    CallLater.add(this, this.doCheckSupplyGiftTip);
  }

  private doCheckSupplyGiftTip() {
    const gifts = GameData.giftData.getSupplyGiftList();
    for (const gift of gifts) gift.update();
    GameData.featureData.getFeature(SUPPLIES).setTipNum(gifts.some((gift) => gift.available) ? 1 : 0);
  }

  private setSupplyGiftReceive(ids: number[] = []) {
    this.answered('receiveSupplyGift');
    const gifts = ids.flatMap((id) => GameConfig.getSupplyGiftTemplate(id) ?? []);
    if (!gifts.length) return;
    const { simpleData } = GameData.profile;
    simpleData.supplyGiftReceiveds = [...simpleData.supplyGiftReceiveds, ...gifts.map(({ id }) => id)];
    const awards = gifts.flatMap(({ award }) => award ?? []);
    showAwards(AwardItem.mergeAwardItemListSort(awards, true));
    GameData.giftData.update();
    this.checkSupplyGiftTip();
  }

  private setBuySupplyGift(time: number) {
    GameData.profile.simpleData.supplyGiftTime = time;
    GameData.giftData.update();
    this.checkSupplyGiftTip();
  }

  private resetSupplyGift() {
    GameData.profile.simpleData.supplyGiftReceiveds = [];
    this.setBuySupplyGift(0);
  }

  /** Digs with so many picks of a kind. */
  findMine(pickId: number, count: number): void {
    this.rpcOnce('giftRO', 'findMine', [pickId, count], null);
  }

  private onMineReceive({ num, templateId, mineRate: nextRate = 0, mineCount = 0 }: Answers[23101]) {
    this.answered('findMine');
    const { commonData } = GameData.profile;
    const { mineRate } = commonData;
    commonData.change({ mineRate: nextRate, mineCount });
    this.notify('FIND_MINE_FIND', [num, templateId, mineRate]);
    this.checkMine();
  }

  /** Who has an iron pick can dig. */
  private checkMine() {
    GameData.featureData.getFeature(MINE).setTipNum(+(GameData.itemData.getItemNum(IRON_PICK) > 0));
  }

  checkDySideBarGift(): void {
    this.checkPlatformGift(SIDE_BAR_GIFT, 'TIPTIME_DY_SIDE_BAR_GIFT');
  }

  /** Leads to the side bar whoever hasn't come by it. */
  receiveDySideBarGift(): void {
    if (GameData.giftData.cameBySideBar) this.receivePlatformGift(SIDE_BAR_GIFT);
    else ZkMiniGameUtil.openSideBar();
  }

  checkHwCollectGift(): void {
    this.checkPlatformGift(COLLECT_GIFT_HW, 'TIPTIME_HW_COLLECT_GIFT');
  }

  receiveHwCollectGift(): void {
    this.receivePlatformGift(COLLECT_GIFT_HW);
  }

  checkWxCollectGift(): void {
    this.checkPlatformGift(COLLECT_GIFT_WX, 'TIPTIME_WX_COLLECT_GIFT');
  }

  receiveWxCollectGift(): void {
    this.receivePlatformGift(COLLECT_GIFT_WX);
  }

  private checkPlatformGift(id: number, tipKey: string) {
    const { giftData, profile } = GameData;
    const isEarned = id === SIDE_BAR_GIFT && giftData.dySideBarAvailable();
    const isDue = giftData.isPlatformGiftLeft(id) && (isEarned || GameData.checkLocalTipTime(profile.id + tipKey));
    giftData
      .getGiftByTemplateId(id)
      ?.getFeature()
      ?.setTipNum(isDue ? 1 : 0);
  }

  private checkSideBar() {
    if (!ZkMiniGameUtil.isFromSideBar()) return;
    GameData.giftData.cameBySideBar = true;
    GameData.giftData.update();
    this.checkDySideBarGift();
  }

  private receivePlatformGift(id: number) {
    if (GameData.giftData.isPlatformGiftLeft(id)) this.rpcOnce('giftRO', 'receiveGift', [id]);
  }

  private checkTips() {
    this.checkFirstRecharge();
    this.checkNewHandGiftTip();
    this.checkSupplyGiftTip();
    this.checkZeroGiftTip();
    this.checkDySideBarGift();
    this.checkHwCollectGift();
    this.checkWxCollectGift();
  }
}
