import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FormulaUtil } from '@/conf/FormulaUtil';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import type { ClanApply } from '@/model/meta/clan/ClanApply';
import type { ClanMember, ClanMemberRecord } from '@/model/meta/clan/ClanMember';
import { ClanPos } from '@/model/meta/clan/ClanPos';
import type { ClanRecord } from '@/model/meta/clan/ClanRecord';
import { PromptData } from '@/model/meta/feature/PromptData';
import { GameData } from '@/model/meta/GameData';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { ClanApplyListCmd } from '@/modules/clan/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

const APPLY_PROMPT = 1004;
/** How long the prompt tells of a new application. */
const PROMPT_MS = 10 * 60_000;
/** The constant that tells how many lines the log keeps. */
const LOG_LENGTH = 1818;
/** Several applications are answered at once. */
const MANY = 'many';

interface LeaderChange {
  newLeaderName: string;
  oldLeaderId: number;
  newLeaderId: number;
}

declare module '@/core/mvc' {
  interface Answers {
    51612: { applyList: ClanApply[] };
    51613: ClanApply; // a new application
    51614: number; // the player whose application has gone
    /** `profileId`: who has let him in, or appointed him. */
    51615: { clanMemberVO: ClanMemberRecord; profileId: number };
    51616: { clanMemberVO: ClanMemberRecord; profileId: number };
    51617: { profileId: number }; // he has left, or was kicked
    51618: LeaderChange;
    51619: LeaderChange & { operateId: number }; // the leader was impeached
    51620: ClanRecord;
    51621: null; // the announcement is changed
    51622: null; // the name
    51623: null; // the badge
    51624: null; // the call for members has gone out
  }
  interface Notifications {
    /** The member who is gone. */
    CLAN_CLOSE_MANAGE: number;
    /** The member whom somebody else has appointed; none when the player has handed the clan over. */
    CLAN_APPOINT_SUCC: number | undefined;
    CLAN_SHANRANG_SUCC: undefined;
    CLAN_POS_CHANGED: undefined;
    CLAN_HORN_EDIT_SUCC: undefined;
    CLAN_RENAME_SUCC: undefined;
  }
}

/** Running a clan: its applications, its members and their positions, its name, badge, announcement and log. */
export class ClanMemberService extends Service {
  override onRegister(): void {
    super.onRegister();
    this.onRpc(51612, this.setApplyList);
    this.onRpc(51613, this.setApplyAdd);
    this.onRpc(51614, this.setApplyReduce);
    this.onRpc(51615, this.setClanJoin);
    this.onRpc(51616, this.setClanMemberUpdate);
    this.onRpc(51617, this.setClanMemberReduce);
    this.onRpc(51618, this.setLeaderChange);
    this.onRpc(51619, this.setImpeachLeaderSuccess);
    this.onRpc(51620, this.setRecordUpdate);
    this.onRpc(51621, this.setHornEdited);
    this.onRpc(51622, this.setRenamed);
    this.onRpc(51623, this.setBadgeReplaced);
    this.onRpc(51624, this.setRecruitHornSent);
    this.onNotify('CLAN_CHANGED', this.checkHallTipNum);
  }

  override onInitialize(): void {
    super.onInitialize();
    DateUtil.onTimer(this, this.checkPrompt);
    this.checkHallTipNum();
  }

  getApplyList(): void {
    this.rpc('clanRO', 'getApplyList');
  }

  approveApply(profileIds: number[]): void {
    this.rpcOnce('clanRO', 'approveApply', [profileIds], subjectOf(profileIds));
  }

  refuseApply(profileIds: number[]): void {
    this.rpcOnce('clanRO', 'refuseApply', [profileIds], subjectOf(profileIds));
  }

  /** Saves what the caller has written into the clan. */
  updateHandJoin(): void {
    const { clan } = GameData.clanData;
    if (clan) this.rpc('clanRO', 'updateHandJoin', [clan.handJoin]);
  }

  /** In ten thousands. */
  updateApplyFc(showApplyFc: number): void {
    this.rpc('clanRO', 'updateApplyFc', [showApplyFc]);
  }

  updateClanHorn(text: string): void {
    this.rpcLast('clanRO', 'updateClanHorn', [text]);
  }

  rename(name: string): void {
    this.rpcStep('clanRO', 'rename', [name], null);
  }

  replaceBadgeId(badgeId: number): void {
    this.rpcLast('clanRO', 'replaceBadgeId', [badgeId]);
  }

  /** Calls for members in the world's chat, for jade. */
  sendRecruitHorn(): void {
    const price = () => ({ id: JADE, num: FormulaUtil.evalClanRecruitGold() });
    const text = '花費{0}，在世界頻道發佈仙盟招募公告？';
    const pay = () => this.sendRecruitHornSure();
    AlertView.confirm(payQuestion({ price, text, pay }, { wordWrap: false }));
  }

  sendRecruitHornSure(): void {
    this.rpcOnce('clanRO', 'sendRecruitHornSure');
  }

  /** Gives a position to somebody who stands below the player. */
  clanAppoint(member: ClanMember, pos: number, confirm = true): void {
    const { clanData, profile } = GameData;
    const { clan } = clanData;
    const position = GameConfig.getClanPosTemplate(pos);
    if (!clan || !position || member.clanPos >= profile.clanPos) return;
    const room = clan.getTemplate();
    // He doesn't stand in his own way back while another position is on its way to him.
    const others = (held: number) => held - Number(member.clanPos === pos);
    if (pos === ClanPos.LEADER) this.changeLeader(member);
    else if (pos === ClanPos.ELDER && others(clan.elder) === room?.elder) TipsView.showAlert('長老人數已達上限！');
    else if (pos === ClanPos.ELITE && others(clan.elite) === room?.elite) TipsView.showAlert('精銳人數已達上限！');
    else if (!confirm) this.rpcLast('clanRO', 'clanAppoint', [member.profileId, pos]);
    else {
      const color = `<${position.getColorTemplate()?.brightHexColor ?? '#c'}>`;
      const question = about(member, '確定將<#g>[{0}]#n的職位調整為{1}[{2}]#n？', color, position.name);
      ask(question, () => this.clanAppoint(member, pos, false));
    }
  }

  changeLeader(member: ClanMember, confirm = true): void {
    if (!confirm) this.rpcOnce('clanRO', 'changeLeader', [member.profileId], null);
    else ask(about(member, '確定將盟主職位轉讓給<#g>[{0}]#n嗎？'), () => this.changeLeader(member, false));
  }

  kickOut(member: ClanMember, confirm = true): void {
    if (!confirm) this.rpcOnce('clanRO', 'kickOut', [member.profileId]);
    else ask(about(member, '確定將<#g>[{0}]#n踢出仙盟？'), () => this.kickOut(member, false));
  }

  private setApplyList({ applyList = [] }: Answers[51612]) {
    this.changeApplications(applyList.length, applyList);
  }

  private setApplyAdd(apply: ClanApply) {
    const { clanData } = GameData;
    if (!clanData.isOfficer) return;
    clanData.applyTime = DateUtil.now() + PROMPT_MS;
    this.changeApplications(clanData.applyNum + 1, clanData.clan?.applyList?.concat(apply));
  }

  private setApplyReduce(profileId: number) {
    const { applyNum, clan, isOfficer } = GameData.clanData;
    for (const method of ['approveApply', 'refuseApply']) {
      for (const subject of [profileId, MANY]) this.answered(method, subject);
    }
    if (!isOfficer) return;
    const others = clan?.applyList?.filter((apply) => apply.profileId !== profileId);
    this.changeApplications(Math.max(0, applyNum - 1), others);
  }

  private changeApplications(count: number, list: ClanApply[] | null = null) {
    const { clanData } = GameData;
    if (!clanData.clan) return;
    clanData.applyNum = count;
    clanData.clan.applyList = list;
    clanData.clan.update();
    clanData.update();
    this.checkHallTipNum();
    this.checkPrompt();
  }

  private setClanJoin({ clanMemberVO, profileId }: Answers[51615]) {
    const { clan } = GameData.clanData;
    if (!clan) return;
    clan.members++;
    clan.addMember(clanMemberVO);
    clan.update();
    if (profileId === GameData.profile.id) TipsView.showAlert('同意加入仙盟成功');
  }

  private setClanMemberReduce({ profileId }: Answers[51617]) {
    const { clan } = GameData.clanData;
    this.answered('kickOut', profileId);
    if (!clan) return;
    clan.members--;
    clan.removeMember(profileId);
    clan.update();
    this.notify('CLAN_CLOSE_MANAGE', profileId);
  }

  private setClanMemberUpdate({ clanMemberVO: record, profileId: operator }: Answers[51616]) {
    const { clanData, profile } = GameData;
    const isOwn = record.profileId === profile.id;
    const { profileId, clanPos } = record;
    this.answeredWish('clanAppoint', ([id, pos]) => id === profileId && pos === clanPos, profileId);
    if (isOwn) this.takePosition(record.clanPos);
    if (!clanData.clan?.getMemberById(record.profileId)) return;
    clanData.clan.addMember(record);
    if (isOwn) this.notify('CLAN_POS_CHANGED');
    if (operator === profile.id) return;
    this.notify('CLAN_APPOINT_SUCC', record.profileId);
  }

  private setLeaderChange(change: LeaderChange) {
    this.answered('changeLeader');
    if (!this.replaceLeader(change) || change.oldLeaderId !== GameData.profile.id) return;
    TipsView.showAlert('轉讓成功');
    this.notify('CLAN_APPOINT_SUCC');
    this.notify('CLAN_SHANRANG_SUCC');
  }

  private setImpeachLeaderSuccess(change: Answers[51619]) {
    if (this.replaceLeader(change) && change.operateId === GameData.profile.id) TipsView.showAlert('彈劾成功');
  }

  /** False without a clan. */
  private replaceLeader({ newLeaderName, oldLeaderId, newLeaderId }: LeaderChange): boolean {
    const { clan } = GameData.clanData;
    if (!clan) return false;
    const seat = (profileId: number, clanPos: number) => {
      if (profileId === GameData.profile.id) this.takePosition(clanPos);
      const member = clan.getMemberById(profileId);
      member?.change({ clanPos });
    };
    clan.leaderId = newLeaderId;
    clan.leaderName = newLeaderName;
    seat(oldLeaderId, ClanPos.MEMBER);
    seat(newLeaderId, ClanPos.LEADER);
    clan.setMemberUpdate();
    clan.update();
    return true;
  }

  /** The applications come and go with the position that may answer them. */
  private takePosition(clanPos: number) {
    const { clanData, profile } = GameData;
    if (profile.clanPos === clanPos) return;
    profile.clanPos = clanPos;
    profile.update();
    if (clanData.isOfficer) this.getApplyList();
    else this.changeApplications(0, []);
    this.notify('CLAN_CHANGED');
  }

  private setRecordUpdate(record: ClanRecord) {
    const { clan } = GameData.clanData;
    if (!clan) return;
    const newestFirst = [record, ...clan.recordList].sort((a, b) => b.createTime - a.createTime);
    clan.recordList = newestFirst.slice(0, ConstantTemplate.getIntValue(LOG_LENGTH));
  }

  private setHornEdited() {
    this.answeredUpTo('updateClanHorn', ([horn]) => horn === GameData.clanData.clan?.horn);
    this.notify('CLAN_HORN_EDIT_SUCC');
  }

  private setRenamed() {
    this.answered('rename');
    this.notify('CLAN_RENAME_SUCC');
  }

  private setBadgeReplaced() {
    this.answeredUpTo('replaceBadgeId', ([id]) => id === GameData.clanData.clan?.badgeId);
    this.notify('CLAN_MANAGE_CLOSE');
  }

  private setRecruitHornSent() {
    this.answered('sendRecruitHornSure');
    TipsView.showAlert('招募公告已發佈');
  }

  private checkHallTipNum() {
    CallLater.add(this, this.doCheckHallTipNum);
  }

  private doCheckHallTipNum() {
    const { clanData, featureData } = GameData;
    featureData.getFeature(FeatureId.CLAN_MEMBERS).setTipNum(clanData.isOfficer ? clanData.applyNum : 0);
  }

  private checkPrompt() {
    const { clanData, promptData } = GameData;
    const isDue = clanData.isOfficer && clanData.applyNum > 0 && DateUtil.now() < clanData.applyTime;
    const shows = promptData.getListByType(PromptData.TYPE_ICON).some(({ id }) => id === APPLY_PROMPT);
    if (!isDue) promptData.removePrompt(APPLY_PROMPT);
    else if (!shows) promptData.addPrompt(APPLY_PROMPT, () => ClanApplyListCmd.start());
  }
}

const ask = (question: string, yes: () => void) => AlertView.confirm(new AlertContext(question, yes, null, 'center'));

/** Fills a question, with the member's name at its first place. */
const about = ({ name }: ClanMember, question: string, ...more: string[]) =>
  GameResource.fill(question, TextUtil.escape(name), ...more);

/** Another officer may answer other applications meanwhile. */
const subjectOf = (profileIds: number[]) => (profileIds.length === 1 ? profileIds[0] : MANY);
