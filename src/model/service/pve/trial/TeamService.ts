import { Channel } from '@/conf/ChannelConstants';
import { FormationPosTemplate } from '@/conf/fight/FormationPosTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { TeamPointTemplate } from '@/conf/trial/TeamPointTemplate';
import { type Answers, Service } from '@/core/mvc';
import { type Goods, TipsView } from '@/core/ui';
import { runCallback } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { addInvite, TeamInviteInfo } from '@/model/meta/career/FishTeam';
import { SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import type { FightWarrior, FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { HeroMoves } from '@/model/meta/fight/HeroMoves';
import { GameData } from '@/model/meta/GameData';
import { Team, type TeamDetail, type TeamMemberRecord, type TeamRecord } from '@/model/meta/trial/Team';
import type { Fields } from '@/model/meta/Updater';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { ChatService } from '@/model/service/common/social/ChatService';
import { PveHangUpService } from '@/model/service/pve/pve/PveHangUpService';
import { TeamPointFormationCmd, TeamPointInviteCmd, TeamPointJoinCmd } from '@/modules/pve/commands';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { FightService } from '../fight/FightService';
import { TeamPointService } from './TeamPointService';
import { findPlace } from './teamPlaces';

const REMOTE = 'teamRO';
const { TEAM_ALL_POINT } = TeamPointTemplate;
const [TEAM_FIGHT, PROMPT] = [21, 1006];
const NO_ATTEMPT = '隊伍內成員皆無挑戰次數，無法開戰';

type Invitation = Fields<TeamInviteInfo> & { templateId: number };

declare module '@/core/mvc' {
  interface Answers {
    14001: TeamRecord[] | null;
    14002: TeamRecord; // a team is new, or has changed
    14003: number; // a team is dismissed
    14004: TeamDetail; // the player has come into a team
    14006: { warriorList: FightWarriorRecord[]; cal?: boolean }; // `cal`: the columns have changed places
    14007: { profileId: number; ready: boolean }; // who is ready, or isn't any more
    14010: number; // a team has begun to fight
    14011: null; // the player has left
    14012: null; // he was put out
    14013: number; // somebody has left
    14014: TeamMemberRecord & { warriorList?: FightWarriorRecord[] };
    14015: number; // the team to join is gone
    14016: null; // the team to join is full, or the one to which a friend was invited
    14018: null; // the fight of the team to join isn't open
    14019: null; // the team to join fights
    14020: number; // the friend who was invited
    14021: Invitation;
    14023: number; // when strong players were called
    14024: null; // the player hasn't come so far
    14025: null; // the friend hasn't
    14026: null; // the friend has a team
    14027: null; // nobody has an attempt left
    14028: { id: number; attackCdCount: number; helpCdCount: number };
    14029: { name: string; awards: Goods[] }; // what a fight has brought somebody else
  }
  interface Notifications {
    FORMATION_TIME: undefined;
    FORMATION_WARRIOR_DELETE: FightWarrior[];
    TEAM_CAL_TEXT: undefined;
    TEAM_DISMISSED: undefined;
    TEAM_FIGHT_END: undefined;
    /** The team that the player wanted to join isn't any more what his list says. */
    TEAM_JOIN_REFUSED: undefined;
    TEAM_KICKED: undefined;
    TEAM_NOTIFY_INVITE_VIEW: undefined;
  }
}

/** Fights for three players: the teams that can be joined, and the player's own. */
export class TeamService extends Service {
  /** The server may still have the player in a team that he has left, or hasn't heard of, and let him into no other one. */
  private isLeaving = false;
  private readonly points = this.getService(TeamPointService);

  override onRegister() {
    super.onRegister();
    this.onRpc(14001, this.setTeamInfo);
    this.onRpc(14002, this.setTeamUpdate);
    this.onRpc(14003, this.setTeamClose);
    this.onRpc(14004, this.setTeamJoin);
    this.onRpc(14006, this.setTeamChangePosition);
    this.onRpc(14007, this.setTeamMemberReady);
    this.onRpc(14010, this.setTeamFight);
    this.onRpc(14011, this.setTeamExit);
    this.onRpc(14012, this.setTeamKicked);
    this.onRpc(14013, this.setTeamMemberExit);
    this.onRpc(14014, this.setTeamMemberJoin);
    this.onRpc(14015, this.setTeamJoinErrorNotExists);
    this.onRpc(14016, this.setTeamFull);
    this.onRpc(14018, () => this.refuseJoin('該關卡暫未開啟'));
    this.onRpc(14019, () => this.refuseJoin('隊伍正在戰鬥中'));
    this.onRpc(14020, this.setTeamInviteFriend);
    this.onRpc(14021, this.setTeamInviteBeFriend);
    this.onRpc(14023, this.setInviteDalao);
    this.onRpc(14024, () => this.refuseJoin('您尚未解鎖該關卡'));
    this.onRpc(14025, () => this.refuseInvitation('對方尚未解鎖該關卡'));
    this.onRpc(14026, () => this.refuseInvitation('對方已有隊伍'));
    this.onRpc(14027, this.setNoCdAlert);
    this.onRpc(14028, this.updateTeamCd);
    this.onRpc(14029, this.setOtherAward);
    this.onNotify('TEAM_POINT_REFRESH_GROUP', this.onNewCaves);
    this.onNotify('RECONNECTED', this.onReconnected);
    this.onNotify('REQUEST_REFUSED', ({ data: { object, method } }) => {
      if (object !== REMOTE) return;
      if (['createTeam', 'joinTeam'].includes(method)) this.isLeaving = !this.data.team;
      // The team may be in a fight of which the player hasn't heard, and which keeps him from the next.
      if (['initTeamFight', 'ready'].includes(method)) this.findFight();
    });
    const fights = this.getService(FightService);
    fights.registerFightStart(TEAM_FIGHT, () => this.answered('initTeamFight'));
    fights.registerFightEnd(TEAM_FIGHT, (record: FightRecord) => this.teamPointAutoEnd(record));
  }

  private get data() {
    return GameData.teamPointData;
  }

  /** Those of the chosen group whose monsters have that level. */
  getTeamListLevel(level: number, opens = true): void {
    const { data } = this;
    const isAsked = ({ group }: TeamPointTemplate) =>
      (data.currentGroup === TEAM_ALL_POINT || data.currentGroup === group) && data.pointGroupMap[group]?.isOpen;
    const points = GameConfig.getSheetList('teamPoint', 'id').filter(
      (point) =>
        isAsked(point) &&
        (level === TEAM_ALL_POINT || point.getPvePointTemplate().level === level) &&
        point.level <= GameData.profile.level &&
        (point.pre <= 0 || data.isTeamPointPass(point.pre)),
    );
    this.askTeams(
      points.map(({ id }) => id),
      opens,
    );
  }

  getTeamList(point: number, opens = true): void {
    this.askTeams([point], opens);
  }

  /**
   * Those that the player has chosen: one level or all of them, in one cave or in all. The answer opens the list; when the
   * open list asks for itself, it may be closed by then, and stays so.
   */
  getCurrentTeamList(opens = true): void {
    this.getTeamListLevel(monsterLevelOf(this.data.currentPoint), opens);
  }

  private askTeams(points: number[], opens: boolean): void {
    const args = [points, this.data.currentGroup];
    if (opens) this.rpcLast(REMOTE, 'getTeamList', args, null, true);
    else this.rpc(REMOTE, 'getTeamList', args);
  }

  createTeam(point: number): void {
    this.finishLeaving();
    this.rpcOnce(REMOTE, 'createTeam', [point], null);
  }

  joinTeamById(teamId: number, point: number): void {
    this.finishLeaving();
    this.rpcOnce(REMOTE, 'joinTeam', [teamId, point], null);
  }

  joinTeamByInvite(teamId: number, point: number): void {
    this.joinTeamById(teamId, point);
    this.data.currentPoint = point;
    this.refuseInvite(teamId);
  }

  refuseInvite(teamId: number): void {
    const { data } = this;
    const first = data.inviteList.findIndex((invite) => invite.teamId === teamId);
    data.inviteList = data.inviteList.filter((_, i) => i !== first);
    data.event('INVITE_LIST_UPDATE');
  }

  private setTeamInfo(records: TeamRecord[] | null) {
    const { data } = this;
    const opens = this.opensFor('getTeamList');
    data.teamList = (records ?? []).map(teamOf).sort(teamListSort);
    if (opens && !data.team && !GameData.fightData.fight) TeamPointJoinCmd.start();
    data.update();
  }

  private setTeamUpdate(record: TeamRecord) {
    const { data } = this;
    const known = data.teamList.find(({ id }) => id === record.id);
    if (known) {
      known.setTeam(record);
      known.update();
      return;
    }
    const { teamTemplateId: point } = record;
    const { currentPoint, currentGroup, teamList } = data;
    if (currentPoint !== TEAM_ALL_POINT && monsterLevelOf(currentPoint) !== monsterLevelOf(point)) return;
    const group = GameConfig.getTeamPointTemplate(point)?.group;
    if (group && currentGroup !== TEAM_ALL_POINT && currentGroup !== group) return;
    const index = currentPoint === TEAM_ALL_POINT ? getLastTeamIndexByPointId(teamList, point) : -1;
    teamList.splice(index < 0 ? teamList.length : index, 0, teamOf(record));
    data.event('TEAM_LIST_UPDATE');
  }

  private setTeamClose(id: number) {
    const { data } = this;
    if (data.teamList.some((team) => team.id === id)) {
      data.teamList = data.teamList.filter((team) => team.id !== id);
      data.event('TEAM_LIST_UPDATE');
    }
    if (data.team?.id !== id) return;
    data.clearTeam = true;
    this.notify('TEAM_DISMISSED');
    this.afterLoss('隊伍已解散');
  }

  /** In a fight the player reads it later. */
  private afterLoss(text: string): void {
    if (GameData.fightData.fight) {
      this.data.alertHandler = () => TipsView.showAlert(text);
      return;
    }
    TipsView.showAlert(text);
    this.getCurrentTeamList();
  }

  private setTeamFight(id: number) {
    const team = this.data.teamList.find((one) => one.id === id);
    if (!team) return;
    team.fighting = true;
    team.update();
  }

  private setTeamJoinErrorNotExists(id: number) {
    this.refuseJoin('隊伍不存在');
    this.setTeamClose(id);
  }

  private refuseJoin(why: string): void {
    this.answered('joinTeam');
    this.answered('createTeam');
    TipsView.showAlert(why);
    this.notify('TEAM_JOIN_REFUSED');
  }

  private setTeam(team: Team | null): void {
    const { data } = this;
    if (data.team === team) return;
    data.team = team;
    data.clearTeam = false;
    // What the old team was asked has no answer any more.
    this.forgetAsked('ready', 'kickOut', 'inviteFriend', 'changePosition', 'changeColPos', 'initTeamFight');
    data.event('TEAM_CHAT_UPDATE');
  }

  /** Drops a team that was dismissed. */
  dropClosedTeam(): void {
    if (this.data.clearTeam) this.setTeam(null);
  }

  exitTeam(): void {
    this.isLeaving = true;
    this.rpc(REMOTE, 'exitTeam');
    this.setTeam(null);
  }

  private finishLeaving(): void {
    if (this.isLeaving) this.rpc(REMOTE, 'exitTeam');
  }

  kickOut(profileId: number): void {
    this.rpcOnce(REMOTE, 'kickOut', [profileId]);
  }

  inviteFriend(profileId: number, point: number): void {
    this.rpcOnce(REMOTE, 'inviteFriend', [profileId, point]);
  }

  /** Calls for strong players. */
  inviteDalao(): void {
    this.rpcOnce(REMOTE, 'inviteDalao', [], null);
  }

  /** One of the player's heroes comes to a cell, or leaves with a negative one. True when the server was asked. */
  changePosition(warrior: { templateId: number } | null, position: number): boolean {
    const { team } = this.data;
    if (!warrior || !team) return false;
    const place = findPlace(team, GameData.profile.id, warrior.templateId, position);
    if ('refusal' in place) {
      TipsView.showAlert(...place.refusal);
      return false;
    }
    if (team.self) team.self.autoAttack = false;
    this.rpcLast(REMOTE, 'changePosition', [warrior.templateId, place.pos]);
    return true;
  }

  changeColPos(order: number[]): void {
    const show = (places: readonly number[]) => {
      this.data.team?.reorder(places);
      this.notify('FIGHT_FORMATION_UPDATE', SIDE_ATTACKER);
    };
    this.rpcOrder({ remote: REMOTE, method: 'changeColPos', show }, order);
  }

  ready(): void {
    const { team } = this.data;
    if (team && this.hasWarrior(team)) this.rpcLast(REMOTE, 'ready', [!team.self?.ready], null);
  }

  initTeamFight(point: number): void {
    const { team } = this.data;
    if (GameData.fightData.fight || !team) return;
    if (team.playerList.some(({ isSelf, ready }) => !isSelf && !ready)) TipsView.showAlert('新加入隊友未準備');
    else if (!team.hasAttempt()) TipsView.showAlert(NO_ATTEMPT);
    else if (this.isMissed('initTeamFight', null)) this.findFight();
    else if (this.hasWarrior(team)) this.rpcOnce(REMOTE, 'initTeamFight', [point], null);
  }

  get moves(): HeroMoves {
    const asked = this.getAsked('changePosition') as [number, number][];
    return new HeroMoves(asked.map(([templateId, pos]) => ({ templateId, pos, team: 0 })));
  }

  private hasWarrior(team: Team): boolean {
    if (this.getAsked('changePosition').length || team.getColumnOf(GameData.profile.id) >= 0) return true;
    TipsView.showAlert('你還未上陣夥伴', '至少上陣一個夥伴');
    return false;
  }

  private setTeamJoin(record: TeamDetail) {
    this.answered('createTeam');
    this.answered('joinTeam');
    const team = new Team();
    team.setTeamDetail(record);
    this.setTeam(team);
    this.getService(QuestsPathService).stopPath();
    TeamPointFormationCmd.start();
    this.notify('TEAM_NOTIFY_INVITE_VIEW');
    if (GameData.profile.commonData.hangUpStartTime > 0) this.getService(PveHangUpService).changeHangUpStatus(false);
  }

  /** Its formation has gone. A server that has kept his place would let him into no other team. */
  private onReconnected() {
    if (!this.data.team) return;
    this.exitTeam();
    TipsView.showAlert('連線中斷，已離開隊伍');
    // Its leader may have begun just before.
    this.findFight();
  }

  private findFight() {
    if (Service.isConnected()) this.getService(FightService).findFight();
  }

  private setTeamExit() {
    this.isLeaving = false;
    this.setTeam(null);
  }

  private setTeamKicked() {
    this.setTeam(null);
    this.notify('TEAM_KICKED');
    this.afterLoss('你已被踢出隊伍');
  }

  private setTeamChangePosition({ warriorList: told = [], cal }: { warriorList: FightWarriorRecord[]; cal?: boolean }) {
    const { team } = this.data;
    if (cal) this.answered('changeColPos');
    if (!team) return;
    const warriorList = this.isAsked('changeColPos', null) ? team.orderAsHere(told) : told;
    const isOwnMove = !isByMate(team.warriorList, warriorList);
    const stays = (warrior: FightWarrior) =>
      warriorList.some((one) => one.templateId === warrior.templateId && one.profileId === warrior.profileId);
    this.removeWarriors(
      team,
      team.warriorList.filter((warrior) => !stays(warrior)),
    );
    team.setWarriorList(warriorList);
    if (isOwnMove) {
      this.answeredUpTo('changePosition', ([templateId, pos]) => {
        const warrior = team.getWarriorByTemplateId(templateId as number, GameData.profile.id);
        return (warrior?.pos ?? FormationPosTemplate.FORMATION_POS_NONE) === pos;
      });
    }
    this.notify('FIGHT_FORMATION_UPDATE', SIDE_ATTACKER);
    if (cal) {
      TipsView.showAlert(team.isLed ? '換列成功' : '隊長已交換陣列');
      if (team.isLed) this.notify('TEAM_CAL_TEXT');
    }
    team.update();
  }

  private setTeamMemberReady({ profileId, ready = false }: { profileId: number; ready: boolean }) {
    if (profileId === GameData.profile.id) this.answered('ready');
    const { team } = this.data;
    const member = team?.getPlayerById(profileId);
    if (!team || !member) return;
    member.ready = ready;
    member.update();
    team.checkReady();
    team.update();
  }

  private setTeamMemberExit(profileId: number) {
    this.answered('kickOut', profileId);
    const { team } = this.data;
    if (!team) return;
    team.playerList = team.playerList.filter(({ id }) => id !== profileId);
    team.checkReady();
    if (team.isLed) this.notify('FORMATION_TIME');
    this.removeWarriors(team, team.getWarriorsOf(profileId));
    team.update();
  }

  private removeWarriors(team: Team, gone: FightWarrior[]): void {
    for (const warrior of gone) team.removeWarrior(warrior);
    if (gone.length) this.notify('FORMATION_WARRIOR_DELETE', gone);
  }

  private setTeamMemberJoin({ warriorList, ...record }: TeamMemberRecord & { warriorList?: FightWarriorRecord[] }) {
    const { team } = this.data;
    if (!team || team.getPlayerById(record.id)) return;
    if (warriorList) {
      team.setWarriorList([...team.warriorList, ...warriorList] as FightWarriorRecord[]);
      team.update();
      this.notify('FIGHT_FORMATION_UPDATE', SIDE_ATTACKER);
    }
    team.playerList = [...team.playerList, team.addPlayer(record)];
    team.checkReady();
    team.update();
  }

  private setNoCdAlert() {
    this.answered('initTeamFight');
    TipsView.showAlert(NO_ATTEMPT);
  }

  private updateTeamCd({ id, attackCdCount = 0, helpCdCount = 0 }: Answers[14028]) {
    const member = this.data.team?.playerList.find((one) => one.id === id && !one.isSelf);
    if (member) Object.assign(member, { attackCdCount, helpCdCount }).update();
  }

  private setOtherAward({ name, awards = [] }: { name: string; awards: Goods[] }) {
    const goods = awards.map(({ id, num }) => `<#o>[${GameConfig.getItemTemplate(id)?.name ?? ''}]<#n>×${num}`);
    const line = GameResource.fill('{0}獲得了{1}', TextUtil.escape(name), goods.join('、'));
    this.getService(ChatService).sendLocalMsg(Channel.TEAM, line);
  }

  private setTeamInviteFriend(profileId: number) {
    this.answered('inviteFriend', profileId);
    this.data.inviteFriendMap[profileId] = DateUtil.now();
    GameData.relationData.friendList.find((friend) => friend.profileId === profileId)?.update();
    TipsView.showAlert('邀請已發出');
  }

  private setTeamFull() {
    if (this.data.team) this.refuseInvitation('隊伍人數已滿');
    else this.refuseJoin('隊伍人數已滿');
  }

  private refuseInvitation(why: string): void {
    this.answered('inviteFriend');
    TipsView.showAlert(why);
  }

  private setInviteDalao(time: number) {
    this.answered('inviteDalao');
    GameData.profile.activityData.lastTeamPointDalaoTime = time;
    this.data.update();
    TipsView.showAlert('已發出召集');
  }

  private setTeamInviteBeFriend(record: Invitation) {
    const { data } = this;
    data.inviteList = addInvite(Object.assign(new TeamInviteInfo(), record), data.inviteList);
    data.event('INVITE_LIST_UPDATE');
    GameData.promptData.addPrompt(PROMPT, () => this.onInvited());
  }

  private onInvited(): void {
    GameData.promptData.removePrompt(PROMPT);
    TeamPointInviteCmd.start();
  }

  private teamPointAutoEnd(record: FightRecord): void {
    const { data, points } = this;
    points.finishFight(record);
    this.dropClosedTeam();
    if (data.team) data.team.update();
    else {
      this.getCurrentTeamList();
      const { alertHandler } = data;
      data.alertHandler = null;
      runCallback(alertHandler);
    }
    points.checkTeamPointEject(true);
    this.notify('TEAM_FIGHT_END');
  }

  /** No team stays for another day's caves. */
  private onNewCaves(): void {
    if (!this.data.team) return;
    this.exitTeam();
    TipsView.showAlert('副本狀態更新');
    this.notify('TEAM_KICKED');
  }
}

/** Where the heroes of the player stand, or those of his mates. */
const placesOf = (warriors: readonly FightWarriorRecord[], isOwn: boolean) =>
  warriors
    .filter(({ profileId }) => (profileId === GameData.profile.id) === isOwn)
    .map(({ templateId, pos = 0 }) => `${templateId} ${pos}`)
    .sort()
    .join();

const isByMate = (before: readonly FightWarriorRecord[], after: readonly FightWarriorRecord[]) =>
  placesOf(before, true) === placesOf(after, true) && placesOf(before, false) !== placesOf(after, false);

function teamOf(record: TeamRecord): Team {
  const team = new Team();
  team.setTeam(record);
  return team;
}

/** The hardest fights first; then full teams, strong leaders, and who has waited longest. */
function teamListSort(a: Team, b: Team): number {
  const isFull = ({ playerNum }: Team) => Number(playerNum >= Team.MOST);
  return (
    (b.getTemplate()?.level ?? 0) - (a.getTemplate()?.level ?? 0) ||
    isFull(b) - isFull(a) ||
    (b.leader?.fc ?? 0) - (a.leader?.fc ?? 0) ||
    a.createTime - b.createTime
  );
}

/** The chosen fight stands for all of its level. */
const monsterLevelOf = (point: number) =>
  GameConfig.getTeamPointTemplate(point)?.getPvePointTemplate().level ?? TEAM_ALL_POINT;

/** Behind the other teams of that fight, or before those of easier ones; -1: at the end. */
function getLastTeamIndexByPointId(teams: readonly Team[], point: number): number {
  const afterOwn = teams.findIndex(
    ({ teamTemplateId }, i) => i > 0 && teams[i - 1].teamTemplateId === point && teamTemplateId !== point,
  );
  const level = GameConfig.getTeamPointTemplate(point)?.level ?? 0;
  return afterOwn >= 0 ? afterOwn : teams.findIndex((team) => (team.getTemplate()?.level ?? 0) < level);
}
