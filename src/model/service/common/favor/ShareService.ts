import { ClientConfig } from '@/conf/ClientConfig';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import type { ShareNodeTemplate } from '@/conf/favor/favor';
import { ShareBoxTemplate } from '@/conf/favor/ShareBoxTemplate';
import { ShareCommonNodeTemplate } from '@/conf/favor/ShareCommonNodeTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultContext, AwardResultView, TipsView } from '@/core/ui';
import { type Callback, runCallback } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ShareNode } from '@/model/meta/favor/ShareNode';
import { BY_LEVEL, canReceive, hasLevelAwards } from '@/model/meta/favor/shareAwards';
import { GameData } from '@/model/meta/GameData';
import type { ProfileShare } from '@/model/meta/profile/ProfileShare';
import type { ProfileSimpleData } from '@/model/meta/profile/ProfileSimpleData';
import { offer } from '@/model/service/common/quests/stage';
import { ShareFirstCmd, ShareNodeCmd } from '@/modules/major/commands';
import { SDKManager, type ShareText } from '@/platform/SDKManager';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

const AWARDS = 502002;
const MONTH_CARD = 502003;

interface Box {
  type: number;
  feature: number;
  counter: number;
  /** How many openings of a period give the main awards. */
  constant: number;
}
const DAILY_BOX: Box = { type: 1, feature: 5020, counter: CounterId.SHARES, constant: 6601 };
const WEEKLY_BOX: Box = { type: 2, feature: 502004, counter: CounterId.WEEKLY_SHARES, constant: 6603 };

const SURPRISE = 1;
const DRAMA = 2;

declare module '@/core/mvc' {
  interface Answers {
    42001: null; // the game was shared
    42002: number; // how often the daily box has been opened
    42004: Partial<ProfileShare> & { targetId: number };
    42009: Partial<ProfileSimpleData>;
    42011: number; // the month card that was taken
    42012: number; // the award that was taken
    42013: number; // the moment whose award was taken
    42014: null; // the weekly box may have changed
    42015: number; // how often the weekly box has been opened
    42016: null; // all sharing begins anew
    42017: null; // somebody's code was accepted
  }
  interface Notifications {
    SHARE_REFRESH: undefined;
    SHARE_UPDATE: undefined;
    /** The id of the surprise. */
    SURPRISE_FINISH: number;
    WX_SHARE_FIRST_SUCC: undefined;
  }
}

/** Sharing the game, and the awards for it. */
export class ShareService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(42001, this.setShareSucc);
    this.onRpc(42002, (count) => this.setBoxAwardReceive(DAILY_BOX, count));
    this.onRpc(42015, (count) => this.setBoxAwardReceive(WEEKLY_BOX, count));
    this.onRpc(42004, this.setShareInfoUpdate);
    this.onRpc(42009, this.setSyncWelfare);
    this.onRpc(42011, this.setMonthCardReceive);
    this.onRpc(42012, this.setAwardReceive);
    this.onRpc(42013, this.setNodeAward);
    this.onRpc(42014, this.setGroupShareSucc);
    this.onRpc(42016, this.resetShareData);
    this.onRpc(42017, this.setShareCodeActivated);
    this.onNotify('SURPRISE_FINISH', ({ data }) => this.checkShareNode(SURPRISE, data));
  }

  override onInitialize() {
    super.onInitialize();
    const { featureData, profile } = GameData;
    featureData.getFeature(WEEKLY_BOX.feature).onUpdate(this, this.checkWeekBoxAwardTip);
    profile.getCd(WEEKLY_BOX.counter).onUpdate(this, this.checkWeekBoxAwardTip);
    featureData.getFeature(DAILY_BOX.feature).onUpdate(this, this.checkBoxAwardTip);
    profile.getCd(DAILY_BOX.counter).onUpdate(this, this.checkBoxAwardTip);
    DateUtil.onDaily(this, this.checkBoxAwardTip);
    DateUtil.onWeek(this, this.checkWeekBoxAwardTip);
    this.checkBoxAwardTip();
    this.checkWeekBoxAwardTip();
    this.checkShareAwardTip();
    this.checkShareMonthCardTip();
    this.checkShareNodeActivated();
  }

  /** `done` runs when the player has shared. Of the kinds, only the first goes through the publisher's SDK. */
  share(done: Callback, data: ShareText, kind = 1): void {
    if (ClientConfig.debug) {
      runCallback(done);
      TipsView.showAlert('分享成功！');
    } else if (kind === 1) SDKManager.share(done, data);
  }

  /** Any of the common texts. */
  shareCommon(done: Callback): void {
    this.share(done, textOf(ShareCommonNodeTemplate.getRandomTemplate()));
  }

  /** For the daily box. */
  toShare(): void {
    this.shareCommon(() => this.rpcOnce('shareRO', 'share', [], null));
  }

  /** For the weekly box. */
  toShareGroup(): void {
    this.shareCommon(() => this.rpcOnce('shareRO', 'shareGroup', [], null));
  }

  shareNode(node: ShareNode): void {
    this.share(() => this.receiveNodeAward(node), textOf(node.getTemplate()));
  }

  /** Also without sharing, where the SDK can't share. */
  receiveNodeAward(node: ShareNode): void {
    if (node.actived && !node.isReceived()) this.rpcOnce('shareRO', 'receiveNodeAward', [node.templateId]);
  }

  /** For what those who joined have reached. */
  receiveAward(id: number): void {
    this.rpcOnce('shareRO', 'receiveAward', [id]);
  }

  /** Takes the player's part of a month card that somebody who joined has bought. */
  receiveMonthCard(id: number): void {
    this.rpcOnce('shareRO', 'receiveMonthCard', [id]);
  }

  activeShareNode(node: ShareNode): void {
    node.actived = true;
    node.update();
    this.checkShareNodeActivated();
  }

  /** Offers to share the moment that the player has just come to. */
  checkShareNode(type: number, target: number): void {
    const { shareData } = GameData;
    const node = shareData.getShareNodeByType(type, target);
    const wasActive = node?.actived;
    this.checkShareNodeActivated();
    if (!node || wasActive || !(SDKManager.isShareOpen() || ClientConfig.debug)) return;
    if (node.getTemplate().onlyShow) return;
    offer('shareNode', () => {
      ShareNodeCmd.start(node);
      this.activeShareNode(node);
    });
  }

  /** Tells a new player once that sharing brings a gift. */
  offerFirstShare(): void {
    offer('firstShare', () => GameData.profile.isFirstShare() && ShareFirstCmd.start());
  }

  checkBoxAwardTip(): void {
    CallLater.add(this, this.doCheckBoxAwardTip);
  }

  checkWeekBoxAwardTip(): void {
    CallLater.add(this, this.doCheckWeekBoxAwardTip);
  }

  checkShareAwardTip(): void {
    CallLater.add(this, this.doCheckShareAwardTip);
  }

  checkShareMonthCardTip(): void {
    CallLater.add(this, this.doCheckShareMonthCardTip);
  }

  checkShareNodeActivated(): void {
    CallLater.add(this, this.doCheckShareNodeActivated);
  }

  private doCheckBoxAwardTip() {
    checkBox(DAILY_BOX);
  }

  private doCheckWeekBoxAwardTip() {
    checkBox(WEEKLY_BOX);
  }

  private doCheckShareAwardTip() {
    const { featureData } = GameData;
    if (!featureData.isFeatureOpen(AWARDS)) return;
    const awards = GameConfig.getSheetList('shareAward', 'id');
    featureData
      .getFeature(AWARDS)
      .setTipNum(awards.filter((award) => canReceive(award) && (award.type !== BY_LEVEL || hasLevelAwards())).length);
  }

  private doCheckShareMonthCardTip() {
    const { featureData, profile } = GameData;
    if (!featureData.isFeatureOpen(MONTH_CARD)) return;
    const waiting = profile.simpleData.shareMonthCardList.filter(({ received }) => !received);
    featureData.getFeature(MONTH_CARD).setTipNum(waiting.length);
  }

  private doCheckShareNodeActivated() {
    const { shareData, featureData } = GameData;
    for (const node of shareData.nodeList) {
      if (node.actived || !isPlayed(node.getTemplate())) continue;
      node.actived = true;
      node.update();
    }
    const count = shareData.nodeList.filter((node) => node.actived && !node.isReceived()).length;
    if (SDKManager.isShareOpen() || !ClientConfig.debug) {
      featureData.getFeature(FeatureId.SHARED_PICTURES).selfTipNum = featureData.getFeature(
        FeatureId.CHAPTERS,
      ).selfTipNum = count;
    } else featureData.getFeature(FeatureId.SHARED_PICTURES).setTipNum(count);
  }

  private setShareSucc() {
    this.answered('share');
    const wasFirst = GameData.profile.isFirstShare();
    GameData.profile.shared = true;
    if (wasFirst) this.notify('WX_SHARE_FIRST_SUCC');
    this.checkBoxAwardTip();
  }

  private setGroupShareSucc() {
    this.answered('shareGroup');
    this.checkWeekBoxAwardTip();
  }

  private setBoxAwardReceive({ type, constant, counter }: Box, openCount: number) {
    const { profile } = GameData;
    const cd = profile.getCd(counter);
    const box = ShareBoxTemplate.getTemplateByLevel(profile.level, type);
    const isMain = cd.getValue() >= cd.getMax() - ConstantTemplate.getIntValue(constant);
    if (box) AwardResultView.alert(new AwardResultContext(isMain ? box.awardItems : box.otherAwards));
    profile.simpleData.shareBoxOpenCount = openCount;
    profile.simpleData.event('SHARE_INFO_UPDATE');
    if (type === DAILY_BOX.type) this.checkBoxAwardTip();
    else this.checkWeekBoxAwardTip();
  }

  private setShareInfoUpdate(record: Answers[42004]) {
    GameData.profile.simpleData.setShare(record);
    this.notify('SHARE_UPDATE');
    this.checkShareAwardTip();
  }

  /** Those of the player's records of shares that have changed. */
  private setSyncWelfare(records: Partial<ProfileSimpleData>) {
    const { simpleData } = GameData.profile;
    simpleData.setData(records);
    simpleData.event('SHARE_INFO_UPDATE');
    this.notify('SHARE_UPDATE');
    this.checkShareAwardTip();
    this.checkShareMonthCardTip();
  }

  private resetShareData() {
    this.setSyncWelfare({
      shareBoxOpenCount: 0,
      shareInfoList: [],
      shareAwardTotalReceivedMap: {},
      shareMonthCardList: [],
    });
  }

  private setShareCodeActivated() {
    this.setSyncWelfare({ shareCodeActived: true });
  }

  private setMonthCardReceive(id: number) {
    this.answered('receiveMonthCard', id);
    const { simpleData } = GameData.profile;
    const card = simpleData.shareMonthCardList.find((one) => one.id === id);
    if (!card) return;
    card.received = true;
    simpleData.event('SHARE_INFO_UPDATE');
    this.checkShareMonthCardTip();
  }

  private setAwardReceive(id: number) {
    this.answered('receiveAward', id);
    const award = GameConfig.getShareAwardTemplate(id);
    if (!award) return;
    const { simpleData } = GameData.profile;
    const times = simpleData.shareAwardTotalReceivedMap;
    simpleData.shareAwardTotalReceivedMap = { ...times, [id]: (times[id] ?? 0) + 1 };
    AwardResultView.alert(new AwardResultContext(award.awards));
    this.notify('SHARE_REFRESH');
    this.checkShareAwardTip();
  }

  private setNodeAward(id: number) {
    this.answered('receiveNodeAward', id);
    const { shareData, profile } = GameData;
    const node = shareData.nodeList.find(({ templateId }) => templateId === id);
    if (!node) return;
    profile.simpleData.shareNodeReceiveds = [...profile.simpleData.shareNodeReceiveds, id];
    const { awardItem } = node.getTemplate();
    if (awardItem) AwardResultView.alert(new AwardResultContext([awardItem]));
    node.update();
    shareData.update();
    this.checkShareNodeActivated();
  }
}

/** Also in an earlier login. */
function isPlayed({ type, target }: ShareNodeTemplate): boolean {
  const { profile, pveData } = GameData;
  if (type === DRAMA) return profile.simpleData.finishDrama.includes(target);
  const point = GameConfig.getPvePointTemplate(GameConfig.getPveSurpriseTemplate(target)?.pointId ?? 0);
  return type === SURPRISE && !!pveData.getScene(point?.scene ?? 0)?.finishSurprise.includes(target);
}

/** The sheets name a picture by its key; the SDK needs its address. */
function textOf({ title, imageUrl }: ShareText): ShareText {
  return { title, imageUrl: AssetsUtil.getShareIcon(imageUrl) };
}

function checkBox({ feature, counter }: Box) {
  const { featureData, profile } = GameData;
  const isDue = featureData.isFeatureOpen(feature) && profile.getCd(counter).getValue() > 0;
  featureData.getFeature(feature).setTipNum(isDue ? 1 : 0);
}
