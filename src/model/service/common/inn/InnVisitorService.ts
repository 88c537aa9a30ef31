import { ActivityId } from '@/conf/activity/ActivityId';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { InnFeature, InnPoint } from '@/conf/inn/InnConstants';
import { type Answers, Service } from '@/core/mvc';
import { clock } from '@/engine';
import { FEAST_LENGTH, FeastItem } from '@/model/meta/activity/FeastItem';
import { GameData } from '@/model/meta/GameData';
import { InnData } from '@/model/meta/inn/InnData';
import { InnMagicShop, type MagicShopRecord } from '@/model/meta/inn/InnMagicShop';
import { type InnNpc, type NpcRecord, NpcType } from '@/model/meta/inn/InnNpc';
import { UIStatus } from '@/model/meta/UIStatus';
import { InnCmd } from '@/modules/common/commands';
import { DateUtil } from '@/utils/DateUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { InnTroubleService } from './InnTroubleService';
import { canAsk, getDoor, isQuestDone, walk } from './room';

const MERCHANT_QUEST = 10000652;
const MEALS = 3;
const FAREWELL = { text: '明天早餐可別忘了', ms: 1500, type: 3 };

/** Visitors who have something for the player: their bit of `GameData.promptFlag`, and the prompt that shows it. */
const NEWS = {
  [NpcType.MERCHANT]: { bit: 4, prompt: 1001 },
  [NpcType.FESTIVAL]: { bit: 8, prompt: 1002 },
  [NpcType.FEAST]: { bit: 16, prompt: 1003 },
};

declare module '@/core/mvc' {
  interface Answers {
    4324: NpcRecord;
    4325: MagicShopRecord | null;
    4326: { id: number }; // a visitor's stay is over
    4342: NpcRecord; // one who makes trouble
  }
  interface Notifications {
    FEAST_NPC_LEAVE: undefined;
  }
}

/** Visitors: they walk in, stand at their places for a while, and walk out. */
export class InnVisitorService extends Service {
  private readonly troubles = this.getService(InnTroubleService);

  override onRegister() {
    super.onRegister();
    this.onRpc(4324, this.setNpcRefresh);
    this.onRpc(4325, this.setMagicShopRefresh);
    this.onRpc(4326, this.setNpcFinish);
    this.onRpc(4342, this.setNpcRefresh);
    this.onNotify('SHOP_BUY', this.checkMagicShopFlag);
    this.onNotify('FESTIVAL_SHOP_BUY', this.checkFestivalShopFlag);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.promptFlag.onFlagChange(this, this.showPrompts);
    GameData.festivalShopData.onUpdate(this, this.checkFestivalShopFlag);
    this.checkPromptFlag();
    this.showPrompts();
  }

  override onUninitialize() {
    super.onUninitialize();
    clock.clear(null, this, this.feastNpcLeave);
  }

  /** The story has introduced him. */
  get isMerchantKnown(): boolean {
    return isQuestDone(MERCHANT_QUEST);
  }

  /** Calls the feast's host while a meal can be had, and lets him go when the day has none left. */
  checkFeastNpc(): void {
    const { featureData, innData, uiStatus } = GameData;
    if (!featureData.isFeatureOpen(InnFeature.FEAST)) return;
    if ((!innData.room?.map || uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_FEAST)) && isFeastDay()) return;
    this.checkFeastFlag();
    const { isServed, isComing } = mealsOfToday();
    const host = innData.getNpcByType(NpcType.FEAST);
    if (isServed) {
      if (!host?.isAvailable() && canAsk()) this.rpc('feastRO', 'refreshNpc', [true]);
    } else if (!isComing && host?.isAvailable()) {
      this.notify('FEAST_NPC_LEAVE');
      host.say(FAREWELL.text, FAREWELL.ms, FAREWELL.type);
      clock.once(null, SpeedUtil.transformTime(FAREWELL.ms), this, this.feastNpcLeave);
    }
  }

  /** Finds out which visitors have something for the player. */
  checkPromptFlag(): void {
    this.checkMagicShopFlag();
    this.checkFestivalShopFlag();
    this.checkFeastFlag();
  }

  /** Those who were here before the inn began to run stand at their places. */
  placeVisitors(): void {
    for (const npc of GameData.innData.innNpcList) if (npc.isAvailable()) this.letIn(npc, true);
  }

  /** The merchant may be announced before his time. */
  checkMagicNpc(): void {
    const merchant = GameData.innData.getNpcByType(NpcType.MERCHANT);
    if (merchant?.isAvailable() && !this.isHere(merchant)) this.letIn(merchant);
  }

  /** Sends out the first visitor whose time is over, and takes away those who have reached the door. */
  doCheckNpcExit(): void {
    for (const npc of GameData.innData.innNpcList) {
      npc.move();
      if (npc.leave ? npc.path : !npc.isDue()) {
        if (!npc.path && !npc.leave) npc.turn(npc.getPointTemplate()?.dir ?? npc.dir);
      } else if (npc.leave || !this.isHere(npc) || npc.getTroubleTemplate()?.isSudden()) this.npcExit(npc);
      else {
        this.sendOut(npc);
        break;
      }
    }
    this.troubles.checkTroubleRed();
  }

  private setNpcRefresh(record: NpcRecord) {
    const npc = GameData.innData.setNpc(record);
    if (npc.npcType !== NpcType.MERCHANT || npc.isAvailable()) this.letIn(npc);
    this.troubles.checkTroubleRed();
  }

  private isHere(npc: InnNpc): boolean {
    return GameData.innData.room?.getPlayer(npc.id) === npc;
  }

  private letIn(npc: InnNpc, atOnce = false) {
    const { room } = GameData.innData;
    const place = npc.getPointTemplate();
    if (!room || !place) return;
    const walks = !atOnce && !npc.getTroubleTemplate()?.isSudden();
    if (!walks) npc.standAt(place);
    if (!this.isHere(npc)) {
      if (walks) npc.standAt(getDoor() ?? place);
      room.playerEnter(npc);
    }
    npc.act('stand');
    if (walks) walk(npc, place, InnData.GROUND_SEAT);
    this.checkPromptFlag();
  }

  private sendOut(npc: InnNpc) {
    const exit = npc.npcType === NpcType.FEAST ? GameConfig.getPvePointTemplate(InnPoint.WAITERS) : getDoor();
    npc.leave = true;
    npc.troubleId = 0;
    npc.update();
    walk(npc, exit ?? npc, InnData.GROUND_SEAT);
    this.checkPromptFlag();
  }

  private npcExit(npc: InnNpc) {
    GameData.innData.room?.playerExit(npc.id, true);
    GameData.innData.removeNpc(npc);
    this.checkPromptFlag();
  }

  private feastNpcLeave() {
    GameData.innData.getNpcByType(NpcType.FEAST)?.stayFor(0);
    this.rpc('feastRO', 'refreshNpc', [false]);
    this.doCheckNpcExit();
  }

  private setNpcFinish({ id }: Answers[4326]) {
    GameData.innData.innNpcMap[id]?.stayFor(0);
    this.doCheckNpcExit();
  }

  private setMagicShopRefresh(record: MagicShopRecord | null) {
    GameData.innData.innMagicShop = record && new InnMagicShop(record);
    this.checkMagicShopFlag();
  }

  private checkMagicShopFlag() {
    const shop = GameData.innData.innMagicShop;
    const hasGift = !!shop?.isAlive() && shop.showFreeItemIsCanBuy();
    this.setNews(NpcType.MERCHANT, hasGift && this.isMerchantKnown);
  }

  private checkFestivalShopFlag() {
    const { activityData, festivalShopData } = GameData;
    this.setNews(
      NpcType.FESTIVAL,
      activityData.isActivityRunning(ActivityId.FESTIVAL_SHOP) && !festivalShopData.isSoldOut(),
    );
  }

  private checkFeastFlag() {
    this.setNews(NpcType.FEAST, mealsOfToday().isServed);
  }

  private setNews(type: keyof typeof NEWS, hasNews: boolean) {
    const { promptFlag, innData } = GameData;
    const isHere = innData.isRunning && !!innData.getNpcByType(type)?.isAvailable();
    promptFlag.setFlag(NEWS[type].bit, hasNews && isHere);
  }

  private showPrompts() {
    const { promptFlag, promptData } = GameData;
    for (const [type, { bit, prompt }] of Object.entries(NEWS)) {
      if (promptFlag.hasFlag(bit)) promptData.addPrompt(prompt, () => InnCmd.start({ npcType: Number(type) }));
      else promptData.removePrompt(prompt);
    }
  }
}

/** A meal can be had now; another is still to come. */
function mealsOfToday(): { isServed: boolean; isComing: boolean } {
  const statuses = GameData.profile.activityData.feasts.feastItemList.map(({ feastStatus }) => feastStatus);
  const next = statuses.indexOf(FeastItem.STATUS_NEXT);
  const begun = next < 0 ? statuses : statuses.slice(0, next);
  const isServed = begun.includes(FeastItem.STATUS_EXPIRED) || begun.includes(FeastItem.STATUS_RECEIVABLE);
  return { isServed, isComing: next >= 0 };
}

/** The day's meals have begun and aren't all over. */
function isFeastDay(): boolean {
  const feast = GameData.activityData.getActivity(ActivityId.FEAST);
  return !!feast?.isRunning() && DateUtil.now() - feast.launchTime < MEALS * ConstantTemplate.getIntValue(FEAST_LENGTH);
}
