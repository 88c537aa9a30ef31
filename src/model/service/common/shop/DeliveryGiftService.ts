import type { DeliveryGiftTemplate } from '@/conf/shop/shop';
import { Command, Facade, Service } from '@/core/mvc';
import { AwardResultContext, AwardResultView, GameApp, GuideView } from '@/core/ui';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { DeliveryGift } from '@/model/meta/shop/DeliveryGift';
import { UIStatus } from '@/model/meta/UIStatus';
import { isStageTaken, offer } from '@/model/service/common/quests/stage';
import { DeliveryGiftCmd } from '@/modules/common/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

const FEATURE = 16001;
const TIP = 'LOCAL_DELIVERY_GIFT_TIP';
const SOON_MS = 1000;

type GiftRecord = Partial<DeliveryGift> & { templateId: number };

const showsFirstRecharge = () => GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_FIRST_RECHARGE);

/** Their screen takes further packs as tabs. */
const arePacksOpen = () => Facade.getMediators().some(({ command }) => command instanceof DeliveryGiftCmd);

declare module '@/core/mvc' {
  interface Answers {
    6001: GiftRecord;
    6002: GiftRecord;
  }
  interface Notifications {
    DELIVERY_GIFT_BUY_SUCC: DeliveryGiftTemplate;
  }
}

/** Gift packs that something in play triggers. */
export class DeliveryGiftService extends Service {
  /** Packs that the server was asked for today: the checks run at every used item. */
  private readonly asked = new Set<number>();

  override onRegister() {
    super.onRegister();
    this.onRpc(6001, this.setGiftTrigger);
    this.onRpc(6002, this.setGiftAward);
    this.onNotify('PROFILE_LEVEL_UP', () => this.checkDeliveryGift());
    this.onNotify('GUIDE_HIDE', this.checkDeliveryGiftSoon);
    this.onNotify('CLOSE_AWARD_VIEW', this.checkDeliveryGiftBought);
  }

  override onInitialize() {
    super.onInitialize();
    this.asked.clear();
    DateUtil.onDaily(this, this.onDaily);
    DateUtil.onTimer(this, this.checkGiftAvailable);
    this.checkGiftTip();
  }

  override onUninitialize() {
    clock.clear(null, this, this.checkDeliveryGiftEject);
    super.onUninitialize();
  }

  /** Asks for the packs that the player has come to. `events`: features, opponents, tower floors or items just met. */
  checkDeliveryGift(events: readonly number[] = []): void {
    const reached = GameData.deliveryGiftData.deliveryGiftList.filter(
      (gift) => !gift.triggerTime && !this.asked.has(gift.templateId) && gift.isReached(events),
    );
    if (!reached.length) return;
    const ids = reached.map(({ templateId }) => templateId);
    for (const id of ids) this.asked.add(id);
    this.rpc('deliveryGiftRO', 'triggerGift', [ids]);
  }

  /** The first pack that hasn't popped up waits for its moment. Where packs are shown already it comes at once. */
  checkDeliveryGiftEject(): void {
    if (arePacksOpen()) this.ejectNext();
    else if (GameData.deliveryGiftData.getShowGiftList().some((gift) => !gift.ejected))
      offer('pack', () => this.ejectNext());
  }

  /** After a purchase any pack comes that is left. */
  private ejectNext(isBuyEject = false) {
    const { deliveryGiftData } = GameData;
    if (showsFirstRecharge()) return;
    const isFree = (gift: DeliveryGift) => isBuyEject || (!gift.ejected && !deliveryGiftData.buyGiftStatus);
    const next = deliveryGiftData.deliveryGiftList.find(
      (gift) => gift.triggerTime > 0 && isFree(gift) && this.canEjectGift(gift, isBuyEject),
    );
    if (next) this.setGiftEject(next.templateId, isBuyEject);
    if (isBuyEject) deliveryGiftData.buyGiftStatus = false;
  }

  /** What has just ended mostly leads on at once: a pack waits until it is seen whether it does. */
  checkDeliveryGiftSoon(): void {
    clock.once(null, SOON_MS, this, this.checkDeliveryGiftEject);
  }

  /** Tells the server which packs have popped up. */
  giftEject(ids: number[]): void {
    if (ids.length) this.rpc('deliveryGiftRO', 'giftEject', [ids]);
  }

  buyGift(templateId: number): void {
    this.rpcOnce('deliveryGiftRO', 'buyGift', [templateId]);
  }

  checkGiftTip(): void {
    CallLater.add(this, this.doCheckGiftTip);
  }

  private doCheckGiftTip() {
    GameData.featureData.getFeature(FEATURE).setTipNum(GameData.checkLocalTipTime(TIP) ? 1 : 0);
  }

  private checkGiftAvailable() {
    CallLater.add(this, this.doCheckGiftAvailable);
  }

  private doCheckGiftAvailable() {
    const { featureData, deliveryGiftData } = GameData;
    // The entry goes with the last pack.
    if (featureData.isFeatureOpen(FEATURE) && !deliveryGiftData.getShortestTimeGift())
      featureData.openFeatureList(FEATURE);
  }

  private onDaily() {
    this.asked.clear();
    this.checkDeliveryGift();
    this.checkGiftTip();
  }

  /** Nothing that the player is doing may be covered. */
  private canEjectGift(gift: DeliveryGift, isBuyEject = false): boolean {
    const { featureData, questsData, warriorData } = GameData;
    return (
      featureData.isFeatureOpen(FEATURE) &&
      !isStageTaken() &&
      !questsData.isPathLock() &&
      !questsData.pathQuests &&
      !warriorData.fosterUpgrade &&
      GuideView.current()?.mask !== 1 &&
      GameApp.getInstance().pveSceneExit &&
      (isBuyEject || arePacksOpen() || !GameApp.getInstance().hasPopup) &&
      !gift.isExpired() &&
      !gift.received
    );
  }

  private setGiftTrigger(record: GiftRecord) {
    const gift = this.updateGift({ ejected: false, received: false, ...record });
    if (!gift) return;
    this.checkDeliveryGiftEject();
    this.checkGiftTip();
  }

  private setGiftAward(record: GiftRecord) {
    this.answered('buyGift', record.templateId);
    if (!GameData.deliveryGiftData.getDeliveryGiftByTemplateId(record.templateId)) return;
    GameData.deliveryGiftData.buyGiftStatus = true;
    const gift = this.updateGift(record)!;
    const template = gift.getTemplate();
    // The packs' screen shows the awards; but a payment may arrive after the player has closed it.
    const isWatched = arePacksOpen();
    this.notify('DELIVERY_GIFT_BUY_SUCC', template);
    if (!isWatched) AwardResultView.alert(new AwardResultContext(template.awardList));
  }

  private updateGift(record: GiftRecord): DeliveryGift | null {
    const { deliveryGiftData, featureData } = GameData;
    const gift = deliveryGiftData.getDeliveryGiftByTemplateId(record.templateId);
    if (!gift) return null;
    gift.change(record);
    deliveryGiftData.update();
    featureData.openFeatureList(FEATURE);
    return gift;
  }

  private checkDeliveryGiftBought() {
    if (GameData.deliveryGiftData.buyGiftStatus) this.ejectNext(true);
  }

  private setGiftEject(templateId: number, isBuyEject = false) {
    const gift = GameData.deliveryGiftData.getDeliveryGiftByTemplateId(templateId);
    if (!gift || (gift.ejected && !isBuyEject)) return;
    // Also where it takes the place of the pack that the player looks at.
    Command.offer(() => DeliveryGiftCmd.start(gift));
    const fresh = this.getFreshGifts();
    for (const one of fresh) one.ejected = true;
    this.giftEject(fresh.map((one) => one.templateId));
  }

  /** On offer, and never popped up. */
  private getFreshGifts(): DeliveryGift[] {
    return GameData.deliveryGiftData.getShowGiftList().filter((gift) => !gift.ejected);
  }
}
