/*
 * Runs the fishing contest of teams: it sends the player's requests and turns the server's answers
 * into changes of contestData, the contest's fishing ground and the fisher's current cast. A team
 * goes from joining through a count to an open round with status 1, and back to status 0 when the
 * round ends, without breaking up. Requests go through rpcOnce and stay open until a handler
 * settles them with answered or forgetAsked, so each way a step can end has to do one of the two.
 * Answers about the team reach every mate, so the handlers tell the player's own profile id from
 * the others. Standings and ranks are passed on to ContestService.
 */
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FishGroundTemplate } from '@/conf/career/career';
import { CounterId } from '@/conf/profile/CounterId';
import { type Notice, Service } from '@/core/mvc';
import { AlertContext, TipsView } from '@/core/ui';
import { askUnless, silencedToday } from '@/model/meta/askUnless';
import { ContestData, type ContestStanding } from '@/model/meta/career/ContestData';
import { FISHING } from '@/model/meta/career/contests';
import {
  addInvite,
  FishTeam,
  FishTeamMember,
  type MemberRecord,
  TeamInviteInfo,
  type TeamRecord,
} from '@/model/meta/career/FishTeam';
import { getFishScore } from '@/model/meta/career/fishScore';
import { GameData } from '@/model/meta/GameData';
import { type HeldRecord, Item } from '@/model/meta/item/Item';
import type { Fields } from '@/model/meta/Updater';
import { askOnArrival } from '@/model/service/common/quests/stage';
import { PveHangUpService } from '@/model/service/pve/pve/PveHangUpService';
import { FishGameCmd, FishInviteListCmd, FishTeamListCmd } from '@/modules/major/commands';
import { type ContestRanks, ContestService } from './ContestService';

const REMOTE = 'fishContestRO';
/**
 * BASKET is the item pack from which setTeamJoin counts the score again, PROMPT the prompt that an
 * invitation raises.
 */
const [BASKET, PROMPT] = [21, 1009];
/**
 * Handed to silencedToday for the question that openFishTimer asks a team that isn't full.
 */
const OPEN_TIP = 'ALERT_TIP_CONTEST_OPEN';

/**
 * Sent for every line cast in the team. The times are kept for the player's own line only.
 */
interface Bite {
  profileId: number;
  biteStartTime: number;
  biteLoseTime: number;
}

declare module '@/core/mvc' {
  interface Answers {
    1660: null; // the player's team is gone
    1661: TeamRecord;
    1662: TeamRecord | null; // the player has joined a team
    1663: null; // the chosen team fishes already
    1664: null; // the chosen team is gone
    1665: null; // the chosen team is full
    1666: TeamRecord[] | null;
    1667: null; // the player has left
    1668: null; // he was put out
    1669: number; // somebody has left
    1670: MemberRecord;
    1671: number; // a team has closed
    1672: { profileId: number; ready: boolean }; // who is ready, or isn't any more
    1673: { finishTime: number }; // the fishing begins
    1674: Bite;
    1675: { fishId: number; catchTime: number }; // a large fish pulls
    1676: { profileId: number; item: HeldRecord; advancedEndTime?: number }; // what somebody of the team has caught
    1677: null; // pulled too late
    1678: string; // the fish got away
    1679: ContestStanding; // the player's place in the contest
    1680: ContestRanks;
    1681: string; // the struggle was won too late
    1682: number; // when strong players were called
    1683: number; // the friend who was invited
    1684: Fields<TeamInviteInfo>;
    1685: { profileId: number; online: boolean };
    1686: TeamRecord | null; // the team that the player is still in
    1687: null; // the fishing is over
    1688: null; // the fishing begins in three seconds
  }
  interface Notifications {
    FISH_CONTEST_END: undefined;
    FISH_CONTEST_EXIT: undefined;
    /** The team that the player wanted to join isn't any more what his list says. */
    FISH_CONTEST_JOIN_REFUSED: undefined;
    FISH_CONTEST_OPEN_FISH: undefined;
    FISH_CONTEST_OPEN_TIMER: undefined;
    FISH_CONTEST_SHOW_ADVANCE: undefined;
    FISH_CONTEST_TEAM_NOTIFY_INVITE_VIEW: undefined;
    FISH_CONTEST_TEAM_POINT_CLOSE_TIP: undefined;
  }
}

/** The fishing contest of teams. */
export class FishContestService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1660, this.setTargetIsExist);
    this.onRpc(1661, this.setTeamUpdate);
    this.onRpc(1662, this.setTeamJoin);
    // The three refusals differ in their words alone, and the answers themselves carry nothing.
    this.onRpc(1663, () => this.setTeamRefused('隊伍已開始比拼'));
    this.onRpc(1664, () => this.setTeamRefused('隊伍不存在'));
    this.onRpc(1665, () => this.setTeamRefused('隊伍人數已滿'));
    this.onRpc(1666, this.setTeamInfo);
    this.onRpc(1667, this.setTeamExit);
    this.onRpc(1668, this.setTeamKicked);
    this.onRpc(1669, this.setTeamMemberExit);
    this.onRpc(1670, this.setTeamMemberJoin);
    this.onRpc(1671, this.setTeamClose);
    this.onRpc(1672, this.setTeamMemberReady);
    this.onRpc(1673, this.setOpenFish);
    this.onRpc(1674, this.setStartFish);
    this.onRpc(1675, this.setCatchBig);
    this.onRpc(1676, this.setFishAward);
    this.onRpc(1677, this.setFishBiteOver);
    this.onRpc(1678, this.setCatchLose);
    this.onRpc(1679, this.setFishRankData);
    this.onRpc(1680, this.setFishRankList);
    // Shares its handler with 1678: either way the fish is lost and the answer says why.
    this.onRpc(1681, this.setCatchLose);
    this.onRpc(1682, this.setInviteDalao);
    this.onRpc(1683, this.setTeamInviteFriend);
    this.onRpc(1684, this.setTeamInviteBeFriend);
    this.onRpc(1685, this.setMemberOnline);
    // Coming back to a team is handled like joining one, and null here means that there is none.
    this.onRpc(1686, this.setTeamJoin);
    this.onRpc(1687, this.setContestEnd);
    this.onRpc(1688, this.setOpenTimer);
    this.onNotify('REQUEST_REFUSED', this.onRefused);
  }

  /** A team outlives the login, and its player may join no other. */
  override onInitialize() {
    super.onInitialize();
    const isOn = GameData.areaActivityData.isActivityRunning(AreaActivityId.FISH_CONTEST);
    // The service only registers the question here; it is put later, on arrival.
    if (isOn) askOnArrival('fishTeam', this.data, () => this.checkTeamExist());
  }

  private get data() {
    return GameData.contestData;
  }

  private get fisher() {
    return GameData.careerData.fisherInfo;
  }

  /**
   * Its advancedEndTime belongs to the team's round: it is set on joining and by a catch, and goes
   * back to 0 on leaving and at the end of the round.
   */
  private get ground() {
    return this.fisher.allFishGroundMap[FishGroundTemplate.CONTEST_ID];
  }

  /** Asks where the player stands. The answer opens the info screen of the contest. */
  getFishRankData(): void {
    // The same flag as for hunters and farmers; ContestService.setStanding uses it up.
    this.data.openInfo = true;
    this.rpcOnce(REMOTE, 'getFishRankData', [], null);
  }

  getFishRankList(): void {
    this.rpcOnce(REMOTE, 'getFishRankList', [], null);
  }

  private setFishRankData(standing: ContestStanding) {
    const isAwaited = this.answered('getFishRankData');
    // By now another contest may be on. Then the standing is dropped, though the request has been
    // settled.
    if (GameData.globalInfo.contestType === FISHING) this.getService(ContestService).setStanding(standing, isAwaited);
  }

  private setFishRankList(ranks: ContestRanks) {
    const isAwaited = this.answered('getFishRankList');
    if (GameData.globalInfo.contestType === FISHING) this.getService(ContestService).showRanks(ranks, isAwaited);
  }

  /** Asks for the teams and follows them. With `opens` the answer opens their list. */
  enterTeamChannel(opens = true): void {
    // The wish to open is asked back in setTeamInfo with opensFor.
    this.rpcToOpen(REMOTE, 'enterTeamChannel', [], opens);
  }

  exitTeamChannel(): void {
    this.rpc(REMOTE, 'exitTeamChannel');
  }

  createTeam(): void {
    if (!this.mayEnter()) return;
    // Set before the request, because the new team may show up as an update before the answer.
    // Meanwhile setTeamUpdate adds teams without the event. setTeamInfo and onRefused take the
    // flag off.
    this.data.addFlag(ContestData.FLAG_CREATING);
    this.rpcOnce(REMOTE, 'createTeam', [], null);
  }

  joinTeam(team: FishTeam): void {
    // These checks look at the copy in the list, which can be out of date. The server decides, and
    // says no with 1663, 1664 or 1665.
    if (this.data.fishTeam) TipsView.showAlert('隊伍中不可操作');
    else if (team.playerNum >= FishTeam.MOST) TipsView.showAlert('隊伍人數已滿');
    else if (team.isOpenGame()) TipsView.showAlert('隊伍已開始比拼');
    else if (this.mayEnter()) this.rpcOnce(REMOTE, 'joinTeam', [team.id], null);
  }

  /** Answers an invitation. */
  joinTeamById(teamId: number): void {
    // Only the id is known here, so whether the team is full or fishing is left to the server. If
    // the player may not enter, the invitation stays in the list.
    if (!this.mayEnter()) return;
    this.rpcOnce(REMOTE, 'joinTeam', [teamId], null);
    // Dropped at once and not on the answer, so it is gone even if the team then refuses him.
    this.dropInvite(teamId);
  }

  refuseInvite(teamId: number): void {
    this.rpc(REMOTE, 'refuseInvite', [teamId]);
    this.dropInvite(teamId);
  }

  inviteFriend(profileId: number): void {
    // Settled by the friend's id that comes back with 1683, so several friends can be awaited side
    // by side.
    this.rpcOnce(REMOTE, 'inviteFriend', [profileId]);
  }

  /** Calls for strong players. */
  inviteDalao(): void {
    this.rpcOnce(REMOTE, 'inviteDalao', [], null);
  }

  exitTeam(): void {
    this.rpcOnce(REMOTE, 'exitTeam', [], null);
  }

  kickOut(profileId: number): void {
    // Settled in setTeamMemberExit by the id of whoever has left.
    this.rpcOnce(REMOTE, 'kickOut', [profileId]);
  }

  setReady(ready: boolean): void {
    this.rpcOnce(REMOTE, 'setReady', [ready], null);
  }

  /** The leader begins. */
  openFishTimer(): void {
    const { fishTeam } = this.data;
    if (!fishTeam) return;
    // The first obstacle wins: tries, then readiness, then size. A full team goes on at once, a
    // smaller one by way of the question below.
    if (this.triesLeft <= 0) TipsView.showAlert('釣魚次數不足');
    else if (!fishTeam.checkReady()) TipsView.showAlert('有玩家尚未準備');
    else if (fishTeam.playerNum >= FishTeam.MOST) this.confirmOpenFishTimer();
    else {
      const text = '隊伍人數越多，觸發龍魚仙境越容易，是否確認開啟挑戰？';
      askUnless(silencedToday(OPEN_TIP), new AlertContext(text, () => this.confirmOpenFishTimer(), null, 'center'));
    }
  }

  private confirmOpenFishTimer(): void {
    this.rpcOnce(REMOTE, 'openFishTimer', [], null);
  }

  /** The leader's count is over. */
  openFish(): void {
    this.rpcOnce(REMOTE, 'openFish', [], null);
  }

  private get triesLeft(): number {
    return GameData.profile.getCd(CounterId.FISH_CONTEST).getValue();
  }

  /**
   * Not a silent test: it tells the player why he can't enter, so call it only when he really
   * tries to. Being in a team is named before having no tries.
   */
  private mayEnter(): boolean {
    if (this.data.fishTeam) TipsView.showAlert('隊伍中不可操作');
    else if (this.triesLeft <= 0) TipsView.showAlert('釣魚次數不足');
    else return true;
    return false;
  }

  private dropInvite(teamId: number): void {
    // Removes every invitation to that team, whoever sent it. The event goes out even if there was
    // none.
    this.data.inviteList = this.data.inviteList.filter((invite) => invite.teamId !== teamId);
    this.data.event('INVITE_LIST_UPDATE');
  }

  private setTeamInfo(records: TeamRecord[] | null) {
    const opens = this.opensFor('enterTeamChannel');
    const { data } = this;
    const known = data.teamMap;
    // A team that is known already keeps its object and is filled anew, so whoever holds it sees
    // the new state. Teams that the answer doesn't name drop out, and null empties the list.
    data.teamList = FishTeam.sort((records ?? []).map((record) => teamFrom(record, known[record.id])));
    data.update();
    // The whole list has just come, so single teams may be announced again.
    data.removeFlag(ContestData.FLAG_CREATING);
    if (opens) FishTeamListCmd.start();
  }

  private setTeamUpdate(record: TeamRecord) {
    const { data } = this;
    // The player's own team can be another object than the one in the list, so both are brought up
    // to date.
    if (data.fishTeam?.id === record.id) teamFrom(record, data.fishTeam).update();
    const known = data.teamMap[record.id];
    if (known) {
      // Filled in place, without sorting the list again.
      teamFrom(record, known).update();
      return;
    }
    // A team that the list doesn't know yet is sorted in.
    data.teamList = FishTeam.sort([...data.teamList, teamFrom(record)]);
    if (!data.hasFlag(ContestData.FLAG_CREATING)) data.event('TEAM_LIST_UPDATE');
  }

  private setTeamRefused(why: string) {
    // Settled first, so that he can try another team.
    this.answered('joinTeam');
    TipsView.showAlert(why);
    this.notify('FISH_CONTEST_JOIN_REFUSED');
  }

  /** The list goes on, with the teams that have come meanwhile, unless he is in one and hasn't heard of it. */
  private onRefused({ data: { object, method } }: Notice<'REQUEST_REFUSED'>) {
    if (object !== REMOTE || !['createTeam', 'joinTeam'].includes(method)) return;
    this.data.removeFlag(ContestData.FLAG_CREATING);
    this.data.event('TEAM_LIST_UPDATE');
    // The refusal may come because an earlier request did succeed and its answer was lost. If he
    // is in a team, 1686 brings it and setTeamJoin takes over.
    this.checkTeamExist();
  }

  private setTeamJoin(record: TeamRecord | null) {
    // Whichever of the three was asked, a team or the word that there is none answers them all.
    for (const method of ['checkTeamExist', 'createTeam', 'joinTeam']) this.answered(method);
    const { data, ground } = this;
    if (!record) {
      this.setTargetIsExist();
      return;
    }
    data.fishTeam = teamFrom(record, data.fishTeam ?? undefined);
    data.fishTeam.update();
    // He may have left another team in the middle of its round.
    const fish = data.fishTeam.isOpenGame() ? GameData.itemData.getItemPack(BASKET).getItemList() : [];
    // Counted from the basket, because currScore isn't part of the record. Two fish worth 10 and
    // 20 make 30. In a team whose round isn't open the list is empty and the score 0.
    data.currScore = fish.reduce((sum, item) => sum + getFishScore(item), 0);
    // Without a time in the record this becomes 0, so nothing is left of an earlier team.
    ground.advancedEndTime = record.advancedEndTime ?? 0;
    // Comes after the team, score and end time are set, so the game starts with the values of this
    // team.
    FishGameCmd.start(ground);
    this.notify('FISH_CONTEST_TEAM_NOTIFY_INVITE_VIEW');
    // Joining a team ends a hang-up that is still running.
    if (GameData.profile.commonData.hangUpStartTime > 0) this.getService(PveHangUpService).changeHangUpStatus(false);
  }

  private setTeamClose(teamId: number) {
    const { data } = this;
    if (data.teamMap[teamId]) {
      data.teamList = data.teamList.filter((team) => team.id !== teamId);
      // Sent only if the list has really lost a team.
      data.event('TEAM_LIST_UPDATE');
    }
    // Checked apart from the list, because the player's own team needn't be in it.
    if (data.fishTeam?.id === teamId) this.leaveTeam();
  }

  private setTeamExit() {
    this.answered('exitTeam');
    this.leaveTeam();
  }

  private setTeamKicked() {
    // No request is settled here, since he asked for nothing.
    this.leaveTeam();
    TipsView.showAlert('您已被請離隊伍');
  }

  /**
   * The common way out after leaving, being put out, the team's closing or its being gone. The
   * score is left alone; setTeamJoin counts it anew for the next team.
   */
  private leaveTeam(): void {
    this.data.fishTeam = null;
    this.ground.advancedEndTime = 0;
    this.notify('FISH_CONTEST_EXIT');
  }

  private setTeamMemberExit(profileId: number) {
    const { fishTeam } = this.data;
    if (!fishTeam) return;
    // If the player left by himself there is nothing to settle, and the rest is the same.
    this.answered('kickOut', profileId);
    fishTeam.playerList = fishTeam.playerList.filter(({ id }) => id !== profileId);
    fishTeam.update();
  }

  private setTeamMemberJoin(record: MemberRecord) {
    const { fishTeam } = this.data;
    // Somebody who is in the team already is passed over. A second entry would make playerNum too
    // high, and the present one keeps its flags.
    if (!fishTeam || fishTeam.getPlayerById(record.id)) return;
    const member = new FishTeamMember(fishTeam);
    member.setData(record);
    fishTeam.playerList = [...fishTeam.playerList, member];
    fishTeam.update();
  }

  private setTeamMemberReady({ profileId, ready }: { profileId: number; ready: boolean }) {
    // A mate's change comes by the same answer and mustn't settle the player's own request.
    if (profileId === GameData.profile.id) this.answered('setReady');
    this.changeMember(profileId, { ready });
  }

  /** Whoever leaves the game has no line out any more. */
  private setMemberOnline({ profileId, online }: { profileId: number; online: boolean }) {
    // Taken off before changeMember, whose update then shows both changes together.
    if (!online) this.data.fishTeam?.getPlayerById(profileId)?.removeFlag(FishTeamMember.FLAG_CASTING);
    this.changeMember(profileId, { online });
  }

  private changeMember(profileId: number, change: Partial<FishTeamMember>): void {
    const { fishTeam } = this.data;
    const member = fishTeam?.getPlayerById(profileId);
    if (!member) return;
    // The member and the team are both updated, so that listeners of either one hear of it. An
    // unknown id changes nothing.
    Object.assign(member, change).update();
    fishTeam!.update();
  }

  private setInviteDalao(time: number) {
    this.answered('inviteDalao');
    this.data.lastContestDalaoTime = time;
    this.data.update();
    TipsView.showAlert('已發出召集');
  }

  private setTeamInviteFriend(profileId: number) {
    this.answered('inviteFriend', profileId);
    TipsView.showAlert('邀請已發出');
  }

  private setTeamInviteBeFriend(record: Fields<TeamInviteInfo>) {
    const { data } = this;
    const invite = new TeamInviteInfo();
    invite.setData(record);
    data.inviteList = addInvite(invite, data.inviteList);
    data.event('INVITE_LIST_UPDATE');
    // The invitation doesn't break in on the player: the list opens when he follows the prompt,
    // which is taken away then.
    GameData.promptData.addPrompt(PROMPT, () => this.onInvited());
  }

  private onInvited(): void {
    GameData.promptData.removePrompt(PROMPT);
    FishInviteListCmd.start();
  }

  startFish(): void {
    this.rpcOnce(REMOTE, 'startFish', [], null);
  }

  catchFish(): void {
    this.rpcOnce(REMOTE, 'catchFish', [], null);
  }

  catchBigFish(): void {
    this.rpcOnce(REMOTE, 'catchBigFish', [], null);
  }

  /**
   * Answered like the other ways to lose a fish: setCatchLose ends the cast and forgets the
   * request.
   */
  catchFishLose(): void {
    this.rpcOnce(REMOTE, 'catchFishLose', [], null);
  }

  /** The count begins for all. The leader may ask for another one when it comes to nothing. */
  private setOpenTimer() {
    this.answered('openFishTimer');
    this.notify('FISH_CONTEST_OPEN_TIMER');
  }

  private setOpenFish({ finishTime }: { finishTime: number }) {
    // The start of the round answers all three. Somebody who asks when it has begun already gets
    // the same answer, and his request would otherwise stay open. It comes before the look at the
    // team, so it holds without one as well.
    this.forgetAsked('openFishTimer', 'openFish', 'setReady');
    const { fishTeam } = this.data;
    if (!fishTeam) return;
    // Status 1 is an open round; setContestEnd puts it back to 0.
    Object.assign(fishTeam, { status: 1, finishTime }).update();
    this.notify('FISH_CONTEST_OPEN_FISH');
  }

  private setStartFish({ profileId, biteStartTime, biteLoseTime }: Bite) {
    const { fishTeam } = this.data;
    if (!fishTeam) return;
    if (profileId !== GameData.profile.id) {
      // For a mate it is enough to show that his line is out. The bite is his own affair.
      fishTeam.getPlayerById(profileId)?.addFlag(FishTeamMember.FLAG_CASTING);
      return;
    }
    this.answered('startFish');
    this.fisher.currentFishBiteTime = biteStartTime;
    this.fisher.currentFishBiteLoseTime = biteLoseTime;
    this.fisher.update();
    this.notify('FISH_START');
  }

  private setCatchBig({ fishId, catchTime }: { fishId: number; catchTime: number }) {
    // With a large fish the cast goes on, so only this request is settled; the rest waits for
    // resetFisherInfo.
    this.answered('catchFish');
    Object.assign(this.fisher, { currentFishId: fishId, currentFishCatchTime: catchTime }).update();
    this.notify('FISH_GAME_START');
  }

  private setFishAward({
    profileId,
    item: record,
    advancedEndTime,
  }: {
    profileId: number;
    item: HeldRecord;
    advancedEndTime?: number;
  }) {
    const { data } = this;
    // The time comes only with a catch that brings the advanced phase. It belongs to the ground,
    // so it is set even when the catcher isn't found in the team.
    if (advancedEndTime) Object.assign(this.ground, { advancedEndTime, showAdvance: true });
    const member = data.fishTeam?.getPlayerById(profileId);
    if (!member) return;
    if (advancedEndTime) Object.assign(member, { isAdvance: true }).update();
    if (profileId !== GameData.profile.id) {
      // A line that came up empty has no templateId, and the 0 says so.
      member.fishItemId = record.templateId ?? 0;
      // The line is in again, so one flag takes the place of the other.
      member.addFlag(FishTeamMember.FLAG_CAUGHT);
      member.removeFlag(FishTeamMember.FLAG_CASTING);
      this.notify('FISH_CONTEST_SHOW_ADVANCE');
      return;
    }
    // An item that is known is filled anew in place. Otherwise a new one serves for the score and
    // the notice, and isn't added to itemData here.
    const item = GameData.itemData.getItemById(record.id) ?? new Item();
    item.setData(record);
    // Added up fish by fish: 30 and a fish worth 12 make 42. setTeamJoin can rebuild the sum from
    // the basket.
    data.currScore += getFishScore(item);
    // Before the notice, so a listener finds no cast under way and can start the next one at once.
    this.resetFisherInfo();
    this.notify('FISH_AWARD', { item, isNew: false });
  }

  private setFishBiteOver() {
    this.resetFisherInfo();
    this.notify('FISH_BITE_OVER');
  }

  private setCatchLose(why: string) {
    this.resetFisherInfo();
    this.notify('FISH_CATCH_LOSE', why);
  }

  private setContestEnd() {
    const { fishTeam } = this.data;
    if (!fishTeam) return;
    fishTeam.status = 0;
    for (const member of fishTeam.playerList) {
      // The two flags are joined by bitwise or, so one call clears both.
      member.removeFlag(FishTeamMember.FLAG_CASTING | FishTeamMember.FLAG_CAUGHT);
      // Neither carries over: for the next round the members have to report ready again.
      member.ready = member.isAdvance = false;
    }
    this.ground.advancedEndTime = 0;
    // A cast that was still out ends with the round, and its requests with it.
    this.resetFisherInfo();
    fishTeam.update();
    this.notify('FISH_CONTEST_END');
    // Cleared after the notice, so that a listener can still read the final score.
    this.data.currScore = 0;
  }

  private resetFisherInfo(): void {
    // A cast can end by an award, a bite missed or a fish lost, and the answer doesn't tell which
    // request led to it. Forgetting all four leaves none to block the next cast.
    this.forgetAsked('startFish', 'catchFish', 'catchBigFish', 'catchFishLose');
    this.fisher.resetCurrentFishInfo();
  }

  /** Another scene has opened: it asks anew. */
  resetContestLocker(): void {
    // Only settles the old question, so that the next checkTeamExist is sent and not held back as
    // asked already.
    this.answered('checkTeamExist');
  }

  checkTeamExist(): void {
    this.rpcOnce(REMOTE, 'checkTeamExist', [], null);
  }

  private unLockTeamCheck() {
    this.data.checkLock = false;
  }

  /**
   * Reached by 1660 and, through setTeamJoin, by a null 1662 or 1686.
   */
  private setTargetIsExist() {
    this.answered('checkTeamExist');
    this.unLockTeamCheck();
    // Without a team on the client there is nothing to leave, and FISH_CONTEST_EXIT isn't sent.
    if (this.data.fishTeam) this.leaveTeam();
  }
}

/**
 * Fills the given team, or a new one if it is undefined. A null wouldn't bring in the default,
 * which is why setTeamJoin turns null into undefined first.
 */
function teamFrom(record: TeamRecord, team = new FishTeam()): FishTeam {
  team.setTeam(record);
  return team;
}
