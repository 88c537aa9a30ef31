import { VersionForeshowTemplate } from '@/conf/account/VersionForeshowTemplate';
import { VersionTemplate } from '@/conf/account/VersionTemplate';
import { ClientConfig } from '@/conf/ClientConfig';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { CURRENCIES, PROPS } from '@/conf/goods';
import { VipGiftTemplate } from '@/conf/shop/VipGiftTemplate';
import type { Answers } from '@/core/mvc';
import { AwardResultContext, AwardResultView, type Goods, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { FairySound } from '@/model/meta/profile/FairySound';
import { DeliveryGiftService } from '@/model/service/common/shop/DeliveryGiftService';
import { DateUtil } from '@/utils/DateUtil';
import { GameUtil } from '@/utils/GameUtil';
import { type GameClubProof, getGameClubData, hasGameClub, openGameClub } from '@/utils/gameClub';
import { ProfileFeatures } from './ProfileFeatures';

const DREAM_PREVIEW = 100105;
const TITLES = 100304;
const VIP = 910102;
const VERSION_FORESHOW = 1010105;
const FAIRY_SOUNDS = 180010105;
const GAME_CLUB = 31013;

const VIP_GIFT_TIP = 'LOCAL_VIP_LEVEL_GIFT_DAY_TIP';
const GAME_CLUB_TIP = 'LOCAL_GAME_CLUB_SIGN_TIP';

/** VIP level from which gifts are bought with money. */
const MONEY_GIFT_LEVEL = 901;

interface TitleRecord {
  templateId: number;
  /** Left out for a title that never ends. */
  expireTime?: number;
  /** Every title's time, when others have changed with it. */
  warriorTitleTime?: Record<number, number>;
}

declare module '@/core/mvc' {
  interface Answers {
    1034: { vip?: number };
    1040: number[]; // the VIP levels whose gifts were taken
    1046: number; // the VIP gift that was bought
    1434: Goods[]; // what an apparel that was owned already has become
    2204: null; // the offer of a new hero is over
    2951: TitleRecord;
    2952: number; // the colour of titles that was unlocked
    2953: { warriorTitle?: Record<number, number>; warriorTitleColor?: number };
    2954: number; // the title that has run out
    2955: Record<number, number>; // title → its time
    2956: Goods[]; // what a title that was owned already has become
    22001: number[]; // the pieces of music that are activated
    22002: { place: number; templateId: number };
    22003: number; // the piece that was heard to its end
    29001: number; // the dream preview whose award was taken
    44003: null; // the game club has news
    44099: null; // the award of the version's foreshow was taken
    44402: null; // the game club was visited
  }
  interface Notifications {
    /** Its template. */
    FAIRY_SOUND_LISTENED: number;
    PROFILE_VIP_UPDATE: undefined;
    VERSION_FORESHOW_RECEIVE: undefined;
    VIP_LEVEL_GIFT_FRESH: undefined;
    VIP_RECEIVE_UPDATE: undefined;
    /** The colour of the title. */
    WARRIOR_TITLE_ACTIVE: number;
    WARRIOR_TITLE_CHANGE: undefined;
  }
}

/** What the player has of titles, music, VIP gifts and previews, with their red dots. */
export abstract class ProfileRecords extends ProfileFeatures {
  /** Kind of tap → when one was last told of. */
  private readonly logCheck: Record<number, number> = {};

  override onRegister() {
    super.onRegister();
    this.onRpc(1034, this.setVipUpdate);
    this.onRpc(1040, this.setVipActiveList);
    this.onRpc(1046, this.setVipLevelGiftList);
    this.onRpc(1434, this.setApparelConsume);
    this.onRpc(2204, this.setWarriorNewClose);
    this.onRpc(2951, this.setWarriorTitleActivate);
    this.onRpc(2952, this.setWarriorTitleColorActivate);
    this.onRpc(2953, this.setWarriorTitleChange);
    this.onRpc(2954, this.setWarriorTitleExpired);
    this.onRpc(2955, this.setWarriorTitleTime);
    this.onRpc(2956, this.setWarriorTitleConsume);
    this.onRpc(22001, this.setFairySounds);
    this.onRpc(22002, this.setFairySound);
    this.onRpc(22003, this.setFairySoundFinished);
    this.onRpc(29001, this.setDreamInfoPreviewAward);
    this.onRpc(44099, this.setVersionForeshowReceive);
    this.onRpc(44402, this.setGameClubEntry);
    this.onRpc(44003, this.setGameClubInfo);
  }

  override onInitialize() {
    super.onInitialize();
    // A server may leave out an empty list.
    GameData.profile.commonData.vipLevelGiftList ??= [];
    GameData.profile.simpleData.checkWarriorTitleList();
    GameData.itemData.getItemPack(CURRENCIES).onUpdate(this, this.checkVipTip);
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.checkWarriorTitle);
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.checkFairySound);
    GameData.profile.on('GAME_CLUB_ENTER', this, this.onClickGameClub);
    DateUtil.onDaily(this, this.checkRecords);
    this.checkRecords();
  }

  override onUninitialize() {
    GameData.itemData.getItemPack(CURRENCIES).offUpdate(this, this.checkVipTip);
    GameData.itemData.getItemPack(PROPS).offUpdate(this, this.checkWarriorTitle);
    GameData.itemData.getItemPack(PROPS).offUpdate(this, this.checkFairySound);
    GameData.profile.off('GAME_CLUB_ENTER', this, this.onClickGameClub);
    DateUtil.offDaily(this, this.checkRecords);
    super.onUninitialize();
  }

  /** Takes what a VIP level brings, once. */
  receiveActiveGift(vip: number): void {
    this.rpcOnce('profileRO', 'receiveActiveGift', [vip]);
  }

  buyVipGift(giftId: number): void {
    this.rpcOnce('profileRO', 'buyVipGift', [giftId]);
  }

  checkVipTip(): void {
    GameUtil.addCallLater(this, this.doCheckVipTip);
  }

  private doCheckVipTip() {
    const { vip, commonData } = GameData.profile;
    const { vipActiveList, vipLevelGiftList } = commonData;
    const isWaiting = ({ id, needLevel }: VipGiftTemplate) =>
      needLevel <= vip && !!vipLevelGiftList && !vipLevelGiftList.includes(id);

    // A level may bring privileges alone.
    let count = GameConfig.getSheetList('vip', 'id').filter(
      ({ id, awardList }) => id <= vip && awardList.length > 0 && !vipActiveList.includes(id),
    ).length;
    if (GameData.checkLocalTipTime(VIP_GIFT_TIP)) {
      const isPayable = ({ consumeItem }: VipGiftTemplate) => !consumeItem || GameUtil.checkItemConsume(consumeItem);
      count += VipGiftTemplate.getGiftListByType(1).filter((gift) => isWaiting(gift) && isPayable(gift)).length;
    }
    if (vip >= ConstantTemplate.getIntValue(MONEY_GIFT_LEVEL)) {
      count += VipGiftTemplate.getGiftListByType(2).filter((gift) => !gift.shopId && isWaiting(gift)).length;
    }
    GameData.featureData.getFeature(VIP).setTipNum(count);
  }

  /** Who has paid too little for the first level may be told nothing of it. */
  private setVipUpdate({ vip = 0 }: Answers[1034]) {
    const { profile, featureData } = GameData;
    const before = profile.vip;
    profile.vip = vip;
    profile.event('PROFILE_VIP_UPDATE');
    if (vip === before) return;
    this.notify('PROFILE_VIP_UPDATE');
    this.checkVipTip();
    featureData.openFeatureList();
    this.checkNewFeatureEject(false);
    this.getService(DeliveryGiftService).checkDeliveryGift();
  }

  private setVipActiveList(levels: number[] = []) {
    this.answered('receiveActiveGift');
    const { commonData } = GameData.profile;
    commonData.vipActiveList = levels;
    commonData.update();
    this.checkVipTip();
    this.notify('VIP_RECEIVE_UPDATE');
  }

  private setVipLevelGiftList(giftId: number) {
    this.answered('buyVipGift', giftId);
    const gift = GameConfig.getVipGiftTemplate(giftId);
    if (!gift) return;
    const { commonData } = GameData.profile;
    commonData.vipLevelGiftList = [...(commonData.vipLevelGiftList ?? []), giftId];
    commonData.update();
    this.showAwards(gift.awards);
    this.checkVipTip();
    this.notify('VIP_LEVEL_GIFT_FRESH');
  }

  /** Spends an item on the title, or on more time for it. */
  activeWarriorTitle(templateId: number): void {
    this.rpcOnce('profileRO', 'activeWarriorTitle', [templateId]);
  }

  equipWarriorTitle(templateId: number): void {
    this.rpcOnce('profileRO', 'equipWarriorTitle', [templateId]);
  }

  unequipWarriorTitle(templateId: number): void {
    this.rpcOnce('profileRO', 'unequipWarriorTitle', [templateId]);
  }

  activeWarriorTitleColor(colorId: number): void {
    this.rpcOnce('profileRO', 'activeWarriorTitleColor', [colorId]);
  }

  changeWarriorTitleColor(colorId: number): void {
    this.rpcOnce('profileRO', 'changeWarriorTitleColor', [colorId]);
  }

  checkWarriorTitle(): void {
    GameUtil.addCallLater(this, this.doCheckWarriorTitle);
  }

  private doCheckWarriorTitle() {
    const { warriorTitleList, warriorTitleColors } = GameData.profile.simpleData;
    let count = 0;
    for (const title of warriorTitleList) {
      if (title.isActivable() || title.canAddTime()) count++;
      title.update();
    }
    const isNewColor = ({ id, original }: { id: number; original: boolean }) =>
      !original && !warriorTitleColors.includes(id) && GameUtil.checkItem(id, 1);
    if (!count && GameConfig.getSheetList('warriorTitleColor', 'id').some(isNewColor)) count = 1;
    GameData.featureData.getFeature(TITLES).setTipNum(count);
  }

  private setWarriorTitleActivate({ templateId, expireTime = 0, warriorTitleTime }: TitleRecord) {
    this.answered('activeWarriorTitle', templateId);
    const { simpleData } = GameData.profile;
    if (!GameConfig.getWarriorTitleTemplate(templateId)) return;
    simpleData.warriorTitlesMap = { ...simpleData.warriorTitlesMap, [templateId]: expireTime };
    if (warriorTitleTime) this.setWarriorTitleTime(warriorTitleTime);
    simpleData.warriorTitleMap[templateId]?.update();
    simpleData.event('WARRIOR_TITLE_UPDATE');
    this.checkWarriorTitle();
    TipsView.showAlert('啟動成功');
  }

  private setWarriorTitleColorActivate(colorId: number) {
    this.answered('activeWarriorTitleColor', colorId);
    const { simpleData } = GameData.profile;
    if (!GameConfig.getWarriorTitleColorTemplate(colorId)) return;
    simpleData.warriorTitleColors = [...new Set([...(simpleData.warriorTitleColors ?? []), colorId])];
    simpleData.event('WARRIOR_TITLE_COLOR_UPDATE');
    this.checkWarriorTitle();
    this.notify('WARRIOR_TITLE_ACTIVE', colorId);
  }

  private setWarriorTitleChange(worn: Answers[2953]) {
    for (const method of ['equipWarriorTitle', 'unequipWarriorTitle', 'changeWarriorTitleColor']) this.answered(method);
    const { profile } = GameData;
    profile.setData(worn);
    profile.update();
    GameData.pveData.currScene?.refreshOwnName();
    this.notify('WARRIOR_TITLE_CHANGE');
  }

  private setWarriorTitleExpired(templateId: number) {
    const { profile } = GameData;
    const { simpleData } = profile;
    const { [templateId]: expired, ...others } = simpleData.warriorTitlesMap ?? {};
    if (expired === undefined) return;
    simpleData.warriorTitlesMap = others;
    simpleData.warriorTitleMap[templateId]?.update();
    simpleData.event('WARRIOR_TITLE_UPDATE');
    this.checkWarriorTitle();
    const worn = Object.entries(profile.warriorTitle);
    const left = worn.filter(([, id]) => id !== templateId);
    if (left.length < worn.length) this.setWarriorTitleChange({ warriorTitle: Object.fromEntries(left) });
  }

  private setWarriorTitleTime(times: Record<number, number>) {
    const { simpleData } = GameData.profile;
    simpleData.warriorTitlesMap = { ...simpleData.warriorTitlesMap, ...times };
    simpleData.event('WARRIOR_TITLE_UPDATE');
    this.checkWarriorTitle();
  }

  /** The item's title was there for good already, so it became something else. */
  private setWarriorTitleConsume(awards: Goods[]) {
    this.answered('activeWarriorTitle');
    this.showAwards(awards);
  }

  private setApparelConsume(awards: Goods[]) {
    this.notify('ITEM_USE_SUCC');
    this.showAwards(awards);
  }

  /** How long the player has listened, in ms, told when he stops. */
  updateFairySoundTotalTime(totalPlayTime: number): void {
    this.rpc('profileRO', 'updateFairySoundTotalTime', [totalPlayTime]);
  }

  checkFairySound(): void {
    GameUtil.addCallLater(this, this.doCheckFairySound);
  }

  private doCheckFairySound() {
    const { simpleData } = GameData.profile;
    simpleData.checkFairySoundList();
    const ready = simpleData.fairySoundList.filter((sound) => sound.hasFlag(FairySound.FLAG_READY));
    for (const sound of simpleData.fairySoundList) sound.update();
    GameData.featureData.getFeature(FAIRY_SOUNDS).setTipNum(ready.length);
  }

  activeFairySound(id: number): void {
    this.rpcOnce('profileRO', 'activeFairySound', [id]);
  }

  /** From now on it is the music of that place. */
  useFairySound(place: number, id: number): void {
    this.rpcOnce('profileRO', 'useFairySound', [place, id], place);
  }

  /** The player has heard a piece to its end. */
  finishFairySound(id: number): void {
    this.rpc('profileRO', 'finishFairySound', [id]);
  }

  private setFairySounds(activateds: number[] = []) {
    this.answered('activeFairySound');
    GameData.profile.simpleData.fairySoundActivateds = activateds;
    this.showFairySounds();
  }

  private setFairySound({ place, templateId }: Answers[22002]) {
    this.answered('useFairySound', place);
    const { simpleData } = GameData.profile;
    simpleData.fairySound = { ...simpleData.fairySound, [place]: templateId };
    this.showFairySounds();
  }

  private showFairySounds() {
    this.doCheckFairySound();
    GameData.profile.simpleData.event('FAIRY_SOUND_UPDATE');
  }

  private setFairySoundFinished(templateId: number) {
    const { simpleData } = GameData.profile;
    const counts = simpleData.fairySoundListenedCountMap;
    simpleData.fairySoundListenedCountMap = { ...counts, [templateId]: (counts?.[templateId] ?? 0) + 1 };
    const sound = simpleData.fairySoundMap[templateId];
    if (!sound) return;
    sound.update();
    this.notify('FAIRY_SOUND_LISTENED', templateId);
  }

  receiveDreamInfoPreviewAward(templateId: number): void {
    const { featureData, profile } = GameData;
    if (!featureData.isFeatureOpen(DREAM_PREVIEW) || profile.simpleData.dreamInfoPreviewReceiveds.includes(templateId))
      return;
    this.rpcOnce('profileRO', 'receiveDreamInfoPreviewAward', [templateId]);
  }

  receiveVersionForeshow(): void {
    this.rpcOnce('profileRO', 'receiveVersionForeshow');
  }

  checkDreamInfoPreviewTip(): void {
    GameUtil.addCallLater(this, this.doCheckDreamInfoPreviewTip);
  }

  checkVersionForeshowTip(): void {
    GameUtil.addCallLater(this, this.doCheckVersionForeshowTip);
  }

  private doCheckDreamInfoPreviewTip() {
    const received = GameData.profile.simpleData.dreamInfoPreviewReceiveds ?? [];
    const waiting = GameConfig.getSheetList('dreamInfoPreview', 'id').filter(({ id }) => !received.includes(id));
    GameData.featureData.getFeature(DREAM_PREVIEW).setTipNum(waiting.length);
  }

  private doCheckVersionForeshowTip() {
    const foreshow = VersionForeshowTemplate.getVersionForeshowTemplate();
    if (!foreshow) return;
    const received = GameData.profile.simpleData.versionForeshowReceivedIds ?? [];
    GameData.featureData.getFeature(VERSION_FORESHOW).setTipNum(received.includes(foreshow.versionHornId) ? 0 : 1);
  }

  private setDreamInfoPreviewAward(templateId: number) {
    this.answered('receiveDreamInfoPreviewAward', templateId);
    const preview = GameConfig.getDreamInfoPreviewTemplate(templateId);
    if (!preview) return;
    const { simpleData } = GameData.profile;
    simpleData.dreamInfoPreviewReceiveds = [...(simpleData.dreamInfoPreviewReceiveds ?? []), templateId];
    simpleData.update();
    this.showAwards(preview.awards);
    this.checkDreamInfoPreviewTip();
  }

  private setVersionForeshowReceive() {
    this.answered('receiveVersionForeshow');
    const foreshow = VersionForeshowTemplate.getVersionForeshowTemplate();
    if (!foreshow || !VersionTemplate.getVersionTemplate()) return;
    const { simpleData } = GameData.profile;
    simpleData.versionForeshowReceivedIds = [...(simpleData.versionForeshowReceivedIds ?? []), foreshow.versionHornId];
    this.showAwards(foreshow.awards);
    this.checkVersionForeshowTip();
    this.notify('VERSION_FORESHOW_RECEIVE');
  }

  /** Asks the server for the club's quests. Platforms with a club of their own vouch for the player first. */
  getGameClubData(): void {
    if (hasGameClub()) getGameClubData((...proof) => this.syncGameClubData(...proof));
    else if (ClientConfig.debug) this.syncGameClubData('', '', '');
  }

  entryGameClub(): void {
    if (hasGameClub()) openGameClub(() => GameData.profile.event('GAME_CLUB_ENTER'));
  }

  checkGameClubSign(): void {
    GameUtil.addCallLater(this, this.doCheckGameClubSign);
  }

  private onClickGameClub() {
    this.rpc('profileRO', 'entryGameClub');
  }

  private syncGameClubData(...proof: GameClubProof) {
    this.rpc('profileRO', 'syncGameClubData', proof);
  }

  private doCheckGameClubSign() {
    const { featureData, questsData } = GameData;
    if (!featureData.isFeatureOpen(GAME_CLUB)) return;
    let count = 0;
    if (hasGameClub()) {
      if (GameData.checkLocalTipTime(GAME_CLUB_TIP)) count++;
      if (questsData.gameClubQuestsList.some((quests) => quests.isCompassable())) count++;
    }
    featureData.getFeature(GAME_CLUB).setTipNum(count);
  }

  /** A visit counts for the club's quests. */
  private setGameClubEntry() {
    this.getGameClubData();
  }

  private setGameClubInfo() {
    this.checkGameClubSign();
  }

  /** Tells the operator which buttons are used, by players who are still new to the game and not too often. */
  logProfileClick(type: number, extraId = 0, extraName = ''): void {
    const template = GameConfig.getLogClickTypeTemplate(type);
    if (!template) return;
    const { levelReq, openDay, checkTime } = template;
    const isOld =
      (levelReq > 0 && GameData.profile.level > levelReq) ||
      (openDay > 0 && GameData.globalInfo.getOpenDay() > openDay);
    const now = DateUtil.now();
    if ((isOld && !ClientConfig.debug) || (this.logCheck[type] ?? 0) + checkTime * 1000 > now) return;
    this.logCheck[type] = now;
    this.rpc('profileRO', 'logProfileClick', [type, extraId, extraName]);
  }

  private setWarriorNewClose() {
    GameData.profile.simpleData.warriorNewClosed = true;
    GameData.featureData.openFeatureList();
    GameData.profile.simpleData.update();
  }

  private checkRecords() {
    this.checkVipTip();
    this.checkWarriorTitle();
    this.checkFairySound();
    this.checkDreamInfoPreviewTip();
    this.checkVersionForeshowTip();
    this.checkGameClubSign();
  }

  protected showAwards(awards: Goods[]) {
    if (awards?.length) AwardResultView.alert(new AwardResultContext(awards));
  }
}
