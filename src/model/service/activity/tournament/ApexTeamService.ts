import { FeatureId } from '@/conf/feature/FeatureId';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import { addInvite, TeamInviteInfo } from '@/model/meta/career/FishTeam';
import { GameData } from '@/model/meta/GameData';
import type { ApexPrompt } from '@/model/meta/tournament/ApexData';
import { type ApexApply, ApexTeam, type ApexTeamRecord } from '@/model/meta/tournament/ApexTeam';
import type { Fields } from '@/model/meta/Updater';
import { afterBanner } from '@/model/service/common/quests/stage';
import { ApexAccusePromptCmd, ApexApplyListCmd, ApexBeInviteCmd, ApexTeamListCmd } from '@/modules/activity/commands';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { ApexService } from './ApexService';

const REMOTE = 'apexRO';
const [APPLICATIONS, INVITATIONS] = [1018, 1020];
/** Between two wishes to become the captain. */
const ACCUSE_REST = 10_000;

const APPLY_REFUSALS: Record<number, string> = {
  1: '隊伍不存在',
  2: '已擁有隊伍',
  3: '申請的隊伍已滿',
  4: '隊伍申請列表達到上限',
  5: '申請的隊伍戰力未達標',
  6: '已在申請列表中',
  7: '申請的隊伍已報名',
  8: '申請的隊伍禁止加入',
};
const APPROVE_REFUSALS: Record<number, string> = { 1: '對方已加入其他隊伍', 2: '當前隊伍已滿' };
const JOIN_REFUSALS: Record<number, string> = { 1: '隊伍已解散', 2: '隊伍已滿', 3: '隊伍禁止人員加入' };

/** News of a team, and what stands in for its name and its captain's. */
const PROMPTS: Record<number, (prompt: ApexPrompt) => string> = {
  1015: ({ leaderName, teamName }) =>
    tell('您已被隊長<#o>{0}<#n>移除出三才縱橫中的隊伍<#o>{1}<#n>，大俠儘快尋找新的隊伍吧！', leaderName, teamName),
  1016: ({ teamName }) =>
    tell('您在三才縱橫中申請加入的隊伍<#o>{0}<#n>，已經通過了您的申請，快去和隊友打個招呼吧', teamName),
  1017: ({ leaderName, teamName }) =>
    tell(
      '您所在的三才縱橫中的隊伍<#o>{0}<#n>，已被隊長<#o>{1}<#n>解散，大俠儘快尋找新的隊伍吧！',
      teamName,
      leaderName,
    ),
};
const tell = (pattern: string, ...names: string[]) => GameResource.fill(pattern, ...names.map(TextUtil.escape));

/** Whatever changes the player's team is answered with its new state. */
const TEAM_REQUESTS = ['approveApply', 'updateHandJoin', 'apexAppoint', 'allRefuseApply'];

declare module '@/core/mvc' {
  interface Answers {
    /** How the player stands. What is left out hasn't changed. */
    21501: { team?: ApexTeamRecord; applyList?: number[]; apexApply?: boolean; openView?: boolean };
    21502: null; // he has no team any more
    21503: ApexTeamRecord[] | null;
    21504: { applyResult: number; teamId: number };
    21505: ApexApply[] | null;
    21506: ApexApply | null;
    21507: ApexTeamRecord; // somebody has joined
    21508: number; // whose application was refused
    21509: { approveId: number; approveResult: number };
    21510: Fields<TeamInviteInfo>;
    21511: { teamId: number; acceptResult: number };
    21512: ApexPrompt;
    21513: null; // the player's new team stands
    21514: null; // the player's new team takes part
    21515: { name: string; profileId: number }; // a teammate wants to be the captain
    21516: number; // the friend who was invited
  }
  interface Notifications {
    APEX_TEAM_UPDATE: undefined;
    APEX_TEAM_LIST_UPDATE: undefined;
    APEX_APPLY_LIST_UPDATE: undefined;
    /** The player has joined a team: invitations are void. */
    APEX_TEAM_NOTIFY_INVITE_VIEW: undefined;
    APEX_CREATE_SUCC: undefined;
    APEX_APPLY_SUCC: undefined;
  }
}

/** Three players gather in a team: by its number, from the list, or invited by somebody who is there. */
export class ApexTeamService extends Service {
  private readonly data = GameData.apexData;

  override onRegister() {
    super.onRegister();
    this.onRpc(21501, this.setTeamInfo);
    this.onRpc(21502, this.setTeamGone);
    this.onRpc(21503, this.setTeamList);
    this.onRpc(21504, this.setApplyResult);
    this.onRpc(21505, this.setApexApplyList);
    this.onRpc(21506, this.setApexApply);
    this.onRpc(21507, this.setJoinTeam);
    this.onRpc(21508, this.setRefuseApply);
    this.onRpc(21509, this.setApproveFailed);
    this.onRpc(21510, this.setTeamInviteBeFriend);
    this.onRpc(21511, this.setAcceptInviteResult);
    this.onRpc(21512, this.setApexPrompt);
    this.onRpc(21513, this.setCreated);
    this.onRpc(21514, this.setApplied);
    this.onRpc(21515, this.setWishToLead);
    this.onRpc(21516, this.setInvited);
  }

  override onInitialize() {
    super.onInitialize();
    if (GameData.featureData.isFeatureOpen(FeatureId.APEX)) this.getApexChat();
  }

  /** With `opens` the answer opens the list. */
  getTeamList(opens = true): void {
    this.rpcToOpen(REMOTE, 'getTeamList', [], opens);
  }

  apexCreateTeam(name: string, limitId: number): void {
    this.rpcOnce(REMOTE, 'apexCreateTeam', [name, limitId], null);
  }

  apexApplyTeam(teamId: number): void {
    this.rpcOnce(REMOTE, 'apexApplyTeam', [teamId]);
  }

  exitTeam(): void {
    this.rpcOnce(REMOTE, 'exitTeam', [], null);
  }

  dissolveTeam(): void {
    this.rpcOnce(REMOTE, 'dissolveTeam', [], null);
  }

  /** The captain enrols all three. */
  applyApex(): void {
    this.rpcOnce(REMOTE, 'applyApex', [], null);
  }

  /** The invitation stays until the server has answered. */
  joinTeamByInvite(teamId: number): void {
    if (this.data.myTeam) TipsView.showAlert('已擁有隊伍');
    else this.rpcOnce(REMOTE, 'apexjoinTeamByInvite', [teamId]);
  }

  /** The answer opens the applications. */
  getApexApplyList(): void {
    this.rpcOnce(REMOTE, 'getApexApplyList', [], null);
  }

  approveApply(profileId: number): void {
    this.rpcOnce(REMOTE, 'approveApply', [profileId]);
  }

  refuseApply(profileId: number): void {
    this.rpcOnce(REMOTE, 'refuseApply', [profileId]);
  }

  allRefuseApply(): void {
    this.rpcOnce(REMOTE, 'allRefuseApply', [], null);
  }

  updateHandJoin(): void {
    this.rpcOnce(REMOTE, 'updateHandJoin', [], null);
  }

  changeFcLimit(limitId: number): void {
    this.rpcLast(REMOTE, 'changeFcLimit', [limitId]);
  }

  inviteFriend(profileId: number): void {
    this.rpcOnce(REMOTE, 'inviteFriend', [profileId]);
  }

  /** Asks the captain for his place. */
  apexAccuse(): void {
    const { data } = this;
    const rest = data.lastAccuseTime + ACCUSE_REST - DateUtil.now();
    if (rest > 0) {
      TipsView.showAlert(GameResource.fill('申請過於頻繁，請{0}秒後再試', Math.ceil(rest / 1000)));
      return;
    }
    this.rpc(REMOTE, 'apexAccuse');
    data.lastAccuseTime = DateUtil.now();
    TipsView.showAlert('申請成功');
  }

  /** Makes a teammate the captain. */
  apexAppoint(profileId: number): void {
    this.rpcOnce(REMOTE, 'apexAppoint', [profileId], null);
  }

  /** The captain answers once his fight is over, unless another one leads by then. After a login his team isn't known at once. */
  private setWishToLead(wish: Answers[21515]) {
    afterBanner(wish, () => {
      if (this.data.myTeam?.isLed !== false) ApexAccusePromptCmd.start(wish);
    });
  }

  /** What the team has said before, or those who look for one. */
  getApexChat(): void {
    this.rpc(REMOTE, 'getApexChat');
  }

  /** News of teams, and applications that wait for the captain. */
  showPrompts(): void {
    const { promptData, profile } = GameData;
    const { myTeam } = this.data;
    for (const prompt of profile.activityData.apexPromptList)
      promptData.addPrompt(prompt.promptId, () => this.openPrompt(prompt));
    if (myTeam?.isLed && myTeam.applyNum > 0) promptData.addPrompt(APPLICATIONS, () => this.getApexApplyList());
    else promptData.hidePrompt(APPLICATIONS);
  }

  private openPrompt(prompt: ApexPrompt): void {
    const { activityData } = GameData.profile;
    const { promptId } = prompt;
    const news = new AlertContext(PROMPTS[promptId](prompt), () => this.getService(ApexService).getApexInfo());
    news.yesLabel = '前往';
    AlertView.confirm(news);
    GameData.promptData.removePrompt(promptId);
    activityData.apexPromptList = activityData.apexPromptList.filter((one) => one.promptId !== promptId);
    this.rpc(REMOTE, 'finishApexPrompt', [promptId]);
  }

  dropInvite(teamId: number): void {
    const { data } = this;
    const index = data.inviteList.findIndex((invite) => invite.teamId === teamId);
    if (index >= 0) data.setInviteList(data.inviteList.toSpliced(index, 1));
  }

  /** The same object stays, since screens follow it. */
  takeTeam(record: ApexTeamRecord): void {
    const { data } = this;
    const isNew = data.myTeam?.teamId !== record.teamId;
    data.myTeam ??= new ApexTeam();
    data.myTeam.change(record);
    if (isNew) this.getApexChat();
  }

  teamChanged(): void {
    this.data.update();
    this.notify('APEX_TEAM_UPDATE');
    this.recount();
  }

  private setTeamInfo({ team, applyList, apexApply, openView }: Answers[21501]) {
    for (const request of TEAM_REQUESTS) this.answered(request);
    const { data } = this;
    if (team) this.takeTeam(team);
    this.answeredUpTo('changeFcLimit', ([id]) => id === data.myTeam?.limitFcId);
    if (applyList) data.applyTeamList = applyList;
    if (apexApply !== undefined) data.apexApply = apexApply;
    const apex = this.getService(ApexService);
    if (openView) apex.hub.show(apex.answered('getApexInfo'));
    this.teamChanged();
  }

  private setTeamGone() {
    this.answered('exitTeam');
    this.answered('dissolveTeam');
    const { data } = this;
    data.apexApply = false;
    if (!data.myTeam) return;
    data.myTeam = null;
    this.getApexChat();
    this.teamChanged();
  }

  private setTeamList(records: Answers[21503]) {
    const opens = this.opensFor('getTeamList');
    const { data } = this;
    data.teamList = (records ?? []).map((record) => ApexTeam.of(record));
    data.update();
    if (opens) ApexTeamListCmd.start();
    this.notify('APEX_TEAM_LIST_UPDATE');
  }

  private setApplyResult({ applyResult, teamId }: Answers[21504]) {
    this.answered('apexApplyTeam', teamId);
    const refusal = APPLY_REFUSALS[applyResult];
    TipsView.showAlert(refusal ?? '申請成功');
    if (refusal) return;
    const { data } = this;
    data.applyTeamList = [...data.applyTeamList, teamId];
    data.teamMap[teamId]?.update();
  }

  private setApexApplyList(list: Answers[21505]) {
    const isAwaited = this.answered('getApexApplyList');
    const { myTeam } = this.data;
    if (!myTeam) return;
    myTeam.applyList = list ?? [];
    myTeam.update();
    if (!isAwaited) return;
    ApexApplyListCmd.start();
    GameData.promptData.hidePrompt(APPLICATIONS);
  }

  private setApexApply(apply: Answers[21506]) {
    if (!apply) return;
    this.data.myTeam?.addApply(apply);
    this.applicationsChanged();
  }

  private setJoinTeam(record: ApexTeamRecord) {
    for (const request of ['approveApply', 'apexApplyTeam', 'apexjoinTeamByInvite']) this.answered(request);
    const { data } = this;
    this.takeTeam(record);
    this.dropInvite(record.teamId);
    for (const { profileId } of record.memberList ?? []) data.myTeam?.dropApply(profileId);
    data.applyTeamList = [];
    data.teamList = data.teamList.filter(({ teamId }) => teamId !== record.teamId);
    this.teamChanged();
    this.notify('APEX_TEAM_LIST_UPDATE');
    this.notify('APEX_TEAM_NOTIFY_INVITE_VIEW');
  }

  private setRefuseApply(profileId: number) {
    this.answered('refuseApply', profileId);
    this.answered('allRefuseApply');
    this.data.myTeam?.dropApply(profileId);
    this.applicationsChanged();
  }

  private setApproveFailed({ approveId, approveResult }: Answers[21509]) {
    this.answered('approveApply', approveId);
    this.data.myTeam?.dropApply(approveId);
    const refusal = APPROVE_REFUSALS[approveResult];
    if (refusal) TipsView.showAlert(refusal);
    this.applicationsChanged();
  }

  private applicationsChanged(): void {
    this.data.myTeam?.update();
    this.notify('APEX_APPLY_LIST_UPDATE');
    this.recount();
  }

  /** The tournament's red dots and prompts go by the team, too. */
  private recount(): void {
    const apex = this.getService(ApexService);
    apex.checkApexPrompt();
    apex.checkApexTip();
  }

  private setTeamInviteBeFriend(record: Fields<TeamInviteInfo>) {
    const { data } = this;
    const invite = new TeamInviteInfo();
    invite.setData(record);
    data.setInviteList(addInvite(invite, data.inviteList));
    GameData.promptData.addPrompt(INVITATIONS, () => this.onInvited());
  }

  private onInvited(): void {
    GameData.promptData.removePrompt(INVITATIONS);
    ApexBeInviteCmd.start();
  }

  private setAcceptInviteResult({ teamId, acceptResult }: Answers[21511]) {
    this.answered('apexjoinTeamByInvite', teamId);
    this.dropInvite(teamId);
    const refusal = JOIN_REFUSALS[acceptResult];
    if (refusal) TipsView.showAlert(refusal);
  }

  private setApexPrompt(prompt: ApexPrompt) {
    const { activityData } = GameData.profile;
    const others = activityData.apexPromptList.filter(({ promptId }) => promptId !== prompt.promptId);
    activityData.apexPromptList = [...others, prompt];
    this.getService(ApexService).checkApexPrompt();
  }

  private setCreated() {
    this.answered('apexCreateTeam');
    this.notify('APEX_CREATE_SUCC');
  }

  private setApplied() {
    this.answered('applyApex');
    TipsView.showAlert('報名成功');
    this.notify('APEX_APPLY_SUCC');
  }

  private setInvited(profileId: number) {
    this.answered('inviteFriend', profileId);
    TipsView.showAlert('邀請已發出');
  }
}
