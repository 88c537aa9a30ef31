import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultView, CdBuyCountView, type Goods, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { GuMuNews } from '@/model/meta/gu/GuMu';
import { GuMuInfo, type GuMuInfoRecord, type InvitationRecord } from '@/model/meta/gu/GuMuInfo';
import { alertBuyLimit } from '@/model/service/pve/trial/buyLimitAlert';
import { GuMuBornInfoCmd, GuMuFriendCmd, GuMuInvitedCmd } from '@/modules/major/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { GuRumorService } from './GuRumorService';

export const INVITATIONS = 1010;
const CARDS = 8;
export const BAG_LIMIT = 7013;
/** By how much a lucky breeding brings more, in percent. */
const LUCK = 50;

declare module '@/core/mvc' {
  interface Answers {
    1492: GuMuNews;
    1493: { guMuVO?: GuMuNews; awardItems?: Goods[]; superRate?: boolean } | null;
    1494: { lastSendTime: number; info: GuMuInfoRecord }; // offered to all
    1495: GuMuInfoRecord[]; // who is out for a partner
    1496: string; // why there was no match
    1497: GuMuNews; // matched
    1499: number; // the new day's mood
    1500: number; // whom the player has invited
    1501: number; // how many invitations wait
    1502: GuMuNews; // somebody has taken the player's invitation
    1503: number; // whose invitation is gone; 0: all
    1504: number; // he whom the player invites breeds already
    1505: GuMuNews; // the breeding was abandoned
    1506: GuMuInfoRecord[]; // the friends' gu mothers
    1507: GuMuNews; // the breeding has ended at once
    1508: number; // the level whose award was taken
    1509: InvitationRecord[]; // the invitations, to show
    1510: string; // why the name was refused
    1511: { name: string; changeNameCount: number };
    1513: number; // breedings that were bought
    1517: number; // the player himself can't invite now
    1518: boolean; // nothing to withdraw: the offer has ended, or it was taken
    1520: null; // withdrawn
    1528: InvitationRecord[]; // the invitations have changed
    1529: number; // he whom the player invites has no breedings left
  }
  interface Notifications {
    GU_MU_BORN_CHANGE: undefined;
    GU_MU_BORN_SEND_SUCC: undefined;
    GU_MU_CANCEL_FAIL: boolean;
    GU_MU_CANCEL_SUCC: undefined;
    GU_MU_INVITE_LIST_REFRESH: undefined;
    GU_MU_MATCH_SUCC: undefined;
    GU_MU_MOOD_REFRESH: number;
    GU_MU_RENAME_SUCC: undefined;
  }
}

/** The gu mother: her name, her mood and her levels, and how she breeds with other players'. */
export class GuMotherService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1492, this.setGuMuUpdate);
    this.onRpc(1493, this.setReceiveSucc);
    this.onRpc(1494, this.sendGuMuInfoSucc);
    this.onRpc(1495, this.setGuMuInfoList);
    this.onRpc(1496, this.setGuMuMatchFail);
    this.onRpc(1497, this.setGuMuMatchSucc);
    this.onRpc(1499, this.setGuMuMood);
    this.onRpc(1500, this.setInviteSucc);
    this.onRpc(1501, this.setGuMuInvited);
    this.onRpc(1502, this.setGuMuMatchSucc);
    this.onRpc(1503, this.removeInviteInfo);
    this.onRpc(1504, this.setInviteUnavailable);
    this.onRpc(1505, this.setAbandon);
    this.onRpc(1506, this.setFriendGuList);
    this.onRpc(1507, this.setFastFinish);
    this.onRpc(1508, this.setGuMuLevelAward);
    this.onRpc(1509, this.setInvitedList);
    this.onRpc(1510, this.setGumuNameInvalid);
    this.onRpc(1511, this.setRenameChange);
    this.onRpc(1513, this.setBuyCountSucc);
    this.onRpc(1517, this.setInviteUnavailableSelf);
    this.onRpc(1518, this.setCancelGuFail);
    this.onRpc(1520, this.setCancelGuMuSucc);
    this.onRpc(1528, this.setInvitedListOpen);
    this.onRpc(1529, this.setInviteTargetNoCD);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.profile.getCd(CounterId.GU_BREEDINGS).onUpdate(this, this.checkGuMuTip);
    DateUtil.onTimer(this, this.checkGuMuTip);
    this.checkGuMuTip();
    this.checkGuMuInvited();
  }

  checkGuMuTip(): void {
    CallLater.add(this, this.doCheckGuMuTip);
  }

  /** True when no more cards fit into the bag. */
  checkGuBagLimit(alert = true): boolean {
    const isFull = GameData.itemData.getItemPack(CARDS).itemCount >= ConstantTemplate.getIntValue(BAG_LIMIT);
    if (isFull && alert) TipsView.showAlert('靈蠱背包已達上限，先前往合成吧！');
    return isFull;
  }

  /** A prompt at the side of the scene, for as long as invitations wait unseen. */
  private checkGuMuInvited() {
    const { guMu } = GameData.guData;
    guMu.invitePrompt = guMu.inviteNum > 0;
    if (guMu.invitePrompt) GameData.promptData.addPrompt(INVITATIONS, () => this.openInvitedList());
    else GameData.promptData.removePrompt(INVITATIONS);
  }

  private doCheckGuMuTip() {
    const { featureData, guData, profile } = GameData;
    const { guMu } = guData;
    let count = 0;
    if (!guMu.isBeingBorn()) {
      if (guMu.hasMatch && guMu.nextBornTime > 0) count++;
      if (profile.getCd(CounterId.GU_BREEDINGS).getValue() > 0) count++;
      if (guMu.inviteInfos.length || guMu.inviteNum > 0) count++;
    }
    featureData.getFeature(FeatureId.GU_MOTHER).setTipNum(count);
    guMu.checkLevelTipNum();
  }

  renameGuMu(name: string): void {
    this.rpcStep('guRO', 'renameGuMu', [name], null);
  }

  receiveGuMuLevelAward(level: number): void {
    this.rpcOnce('guRO', 'receiveGuMuLevelAward', [level]);
  }

  /** Further breedings for today. */
  openBuyCountView(): void {
    const cd = GameData.profile.getCd(CounterId.GU_BREEDINGS);
    const pattern = '消耗{0}，購買<#g>{1}<#n>次培育次數';
    if (cd.getBuyCount() < cd.getVipBuyCount()) {
      CdBuyCountView.buy(cd, (count: number) => this.buyCdCount(count), null, pattern);
    } else alertBuyLimit(cd);
  }

  buyCdCount(count: number): void {
    const price = GameData.profile.getCd(CounterId.GU_BREEDINGS).getPriceByBuyCount(count);
    if (GameUtil.checkItem(JADE, price, true, true)) this.rpcOnce('guRO', 'buyCount', [count], null);
  }

  private setBuyCountSucc(count: number) {
    this.answered('buyCount');
    TipsView.showAlert(GameResource.fill('成功購買{0}次培育次數', count));
  }

  private setGuMuUpdate(record: GuMuNews) {
    const { guMu } = GameData.guData;
    guMu.change(record);
    this.checkGuMuTip();
  }

  private setGuMuMood(mood: number) {
    const { guMu } = GameData.guData;
    guMu.mood = mood;
    guMu.update();
    this.notify('GU_MU_MOOD_REFRESH', mood);
  }

  private setGuMuLevelAward(level: number) {
    const { guMu } = GameData.guData;
    const award = guMu.levelMap[level];
    this.answered('receiveGuMuLevelAward', level);
    if (!award) return;
    if (!guMu.levelAwardReceiveds.includes(level)) guMu.levelAwardReceiveds.push(level);
    guMu.checkLevelTipNum();
    guMu.update();
    AwardResultView.alert({ awardList: AwardItem.generate(award.getTemplate().awards) });
    this.checkGuMuTip();
  }

  private setGumuNameInvalid(why: string) {
    this.answered('renameGuMu');
    TipsView.showAlert(why);
  }

  private setRenameChange(change: Answers[1511]) {
    const { guMu } = GameData.guData;
    this.answered('renameGuMu');
    Object.assign(guMu, change);
    guMu.update();
    this.notify('GU_MU_RENAME_SUCC');
  }

  getGuInfoList(opens = true): void {
    this.rpcToOpen('guRO', 'getGuInfoList', [], opens);
  }

  match({ id }: GuMuInfo): void {
    this.rpcOnce('guRO', 'match', [id], null);
  }

  /** Offers her to all whose own one has at least that level. */
  sendGuMuInfo(limit: number): void {
    this.rpcOnce('guRO', 'sendGuMuInfo', [limit], null);
  }

  cancelGuMuMsg(): void {
    this.rpcOnce('guRO', 'cancelGuMuMsg');
  }

  fastFinish(): void {
    this.rpcOnce('guRO', 'fastFinish');
  }

  receiveGuMuAward(): void {
    this.rpcOnce('guRO', 'receiveGuMuAward');
  }

  private setGuMuInfoList(records: GuMuInfoRecord[] = []) {
    const { guData } = GameData;
    const opens = this.opensFor('getGuInfoList');
    guData.guMuInfos = records.map(GuMuInfo.create);
    guData.update();
    if (opens) GuMuBornInfoCmd.start();
  }

  private sendGuMuInfoSucc({ lastSendTime, info }: Answers[1494]) {
    const { guData } = GameData;
    this.answered('sendGuMuInfo');
    guData.removeGuMuInfo(info.id);
    guData.guMuInfos.unshift(GuMuInfo.create(info));
    guData.guMu.lastSendTime = lastSendTime;
    guData.guMu.update();
    TipsView.showAlert('發佈成功');
    this.notify('GU_MU_BORN_SEND_SUCC');
  }

  private setCancelGuMuSucc() {
    this.answered('cancelGuMuMsg');
    GameData.guData.removeGuMuInfo(GameData.profile.id);
    this.notify('GU_MU_CANCEL_SUCC');
  }

  private setCancelGuFail(isWithdrawn: boolean) {
    this.answered('cancelGuMuMsg');
    this.notify('GU_MU_CANCEL_FAIL', isWithdrawn);
  }

  private setGuMuMatchFail(why: string) {
    this.answered('match');
    this.answered('operateGuMuInvite');
    TipsView.showAlert(why);
  }

  private setGuMuMatchSucc(record: GuMuNews) {
    this.answered('match');
    this.answered('operateGuMuInvite');
    this.setGuMuUpdate(record);
    this.notify('GU_MU_MATCH_SUCC');
  }

  private setFastFinish(record: GuMuNews) {
    this.answered('fastFinish');
    this.setGuMuUpdate(record);
  }

  private setAbandon(record: GuMuNews) {
    this.setGuMuUpdate(record);
    TipsView.showAlert('培育已中止');
    this.notify('GU_MU_BORN_CHANGE');
  }

  private setReceiveSucc(answer: Answers[1493]) {
    this.answered('receiveGuMuAward');
    if (answer) {
      if (answer.guMuVO) this.setGuMuUpdate(answer.guMuVO);
      this.showBorn(AwardItem.generate(answer.awardItems ?? []), !!answer.superRate);
      this.notify('GU_MU_BORN_CHANGE');
    }
    this.checkGuMuTip();
    this.getService(GuRumorService).checkGuRumorTip();
  }

  private showBorn(awardList: AwardItem[], isLucky: boolean) {
    const content = isLucky ? GameResource.fill('本次培育幸運爆發，產出+{0}%', LUCK) : '';
    const show = () =>
      // Nobody is left to see it after a logout.
      GameData.inited &&
      AwardResultView.alert({ awardList: awardList.sort(AwardItem.sortCommonAwardItem), content, notMerge: true });
    if (!isLucky) show();
    else TipsView.showTextTweenEffect('luck_boom', { end: show });
  }

  getFriendGuList(): void {
    this.rpcOnce('guRO', 'getFriendGuList');
  }

  sendGuMuInfoToFriend({ id }: GuMuInfo): void {
    this.rpcOnce('guRO', 'sendGuMuInfoToFriend', [id]);
  }

  openInvitedList(): void {
    this.rpcOnce('guRO', 'openInvitedList');
  }

  clearInviteList(): void {
    this.rpcOnce('guRO', 'clearInviteList');
  }

  /** Answers an invitation. */
  operateGuMuInvite(targetId: number, yes: boolean): void {
    if (yes) {
      if (this.checkGuBagLimit()) return;
      if (!GameData.guData.guMu.received) {
        TipsView.showAlert('您已處於培育中！');
        return;
      }
      if (GameData.profile.getCd(CounterId.GU_BREEDINGS).getValue() <= 0) {
        TipsView.showAlert('今日培育次數不足');
        return;
      }
    }
    this.rpcOnce('guRO', 'operateGuMuInvite', [targetId, yes]);
  }

  private setFriendGuList(records: GuMuInfoRecord[] = []) {
    const { guData } = GameData;
    const isAwaited = this.answered('getFriendGuList');
    guData.friendGuList = records.map(GuMuInfo.create);
    guData.update();
    if (isAwaited) GuMuFriendCmd.start();
  }

  private setInviteSucc(id: number) {
    this.inviteEnded(id, '邀請已發送');
  }

  private setInviteUnavailable(id: number) {
    this.inviteEnded(id, '對方的蠱母正在培育中');
  }

  private setInviteUnavailableSelf(id: number) {
    this.inviteEnded(id, '您的蠱母暫時無法發出邀請');
  }

  private setInviteTargetNoCD(id: number) {
    this.inviteEnded(id, '對方今日培育次數不足');
  }

  private inviteEnded(id: number, text: string) {
    this.answered('sendGuMuInfoToFriend', id);
    TipsView.showAlert(text);
  }

  private setGuMuInvited(inviteNum: number) {
    const { guMu } = GameData.guData;
    guMu.inviteNum = inviteNum;
    this.checkGuMuInvited();
    guMu.update();
    this.checkGuMuTip();
  }

  private setInvitedList(records: InvitationRecord[] = []) {
    const isAwaited = this.answered('openInvitedList');
    this.setInvitedListOpen(records);
    if (!isAwaited) return;
    if (records.length) GuMuInvitedCmd.start();
    else TipsView.showAlert('邀請已過期！');
  }

  /** The list has changed; it opens only when it was asked for. */
  private setInvitedListOpen(records: InvitationRecord[] = []) {
    const { guMu } = GameData.guData;
    guMu.setInviteInfos(records);
    guMu.inviteNum = 0;
    this.checkGuMuInvited();
    this.invitesChanged();
  }

  private removeInviteInfo(id: number) {
    const { guMu } = GameData.guData;
    if (id) this.answered('operateGuMuInvite', id);
    else this.answered('clearInviteList');
    guMu.inviteInfos = id ? guMu.inviteInfos.filter(({ profileId }) => profileId !== id) : [];
    this.invitesChanged();
  }

  private invitesChanged() {
    GameData.guData.guMu.update();
    this.checkGuMuTip();
    this.notify('GU_MU_INVITE_LIST_REFRESH');
  }
}
