import { AreaActivityId } from '@/conf/activity/ActivityId';
import { type Answers, Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { FightTeam, type FightTeamRecord } from '@/model/meta/fight/FightTeam';
import { GameData } from '@/model/meta/GameData';
import { AreaArenaPlayer, type AreaArenaPlayerRecord } from '@/model/meta/tournament/AreaArenaPlayer';
import { ArenaSeason } from '@/model/meta/tournament/ArenaSeason';
import { ArenaRankAward } from '@/model/meta/trial/ArenaRankAward';
import type { Fields } from '@/model/meta/Updater';
import { AreaArenaSeasonCmd } from '@/modules/pve/commands';
import { FightService, type FormationAnswer } from '../fight/FightService';
import { ArenaService } from './ArenaService';
import { announceDeed } from './ladders';

const AREA_ARENA_FIGHT = 19;
const LADDER = 2;
const FIRST_HORN = 13002;

/** The player's defence, and what has changed in the fight that he is arranging. */
type DefenceAnswer = FightTeamRecord & FormationAnswer;

/** The player's rank, and whom he may challenge now. */
interface LadderAnswer {
  myRank: number;
  playerList: AreaArenaPlayerRecord[];
}

declare module '@/core/mvc' {
  interface Answers {
    21051: LadderAnswer;
    21052: LadderAnswer; // after a refresh
    21053: FightTeamRecord; // the groups, as they were saved or put into order
    21054: DefenceAnswer;
    21055: AreaArenaPlayerRecord; // one of the opponents has changed
    21057: { rank: number; arenaSeason?: Fields<ArenaSeason> };
    21058: FightTeamRecord;
    21059: AreaArenaPlayerRecord[]; // the best, from the first on
    21060: null; // the player has fewer heroes than groups
    21062: FightTeamRecord; // as 21053, for a save that makes way for a change of the order
    21063: null; // the opponent's server can't be reached
    3410: number; // the rank award that was taken
  }
  interface Notifications {
    AREA_ARENA_GET_FORMATION: undefined;
    AREA_ARENA_SYNC_FORMATION: undefined;
    AREA_ARENA_SYNC_FORMATION_AUTO: undefined;
    ARENA_SEASON: undefined;
  }
}

/** The ladder between the servers: the player's defence, his best rank, and how a season has ended. */
export class AreaArenaService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(21051, this.setPlayerList);
    this.onRpc(21052, this.setPlayerList);
    this.onRpc(21053, this.syncAreaArenaFormation);
    this.onRpc(21054, this.setFormationUpdate);
    this.onRpc(21055, this.setAreaArenaPlayerRefresh);
    this.onRpc(21057, this.setBestRank);
    this.onRpc(21058, this.setAreaArenaFormation);
    this.onRpc(21059, this.setAreaArenaRankList);
    this.onRpc(21060, this.setWarriorNotEnough);
    this.onRpc(21062, this.syncAreaArenaFormationAuto);
    this.onRpc(21063, this.setServerOffline);
    this.onRpc(3410, this.setArenaRankAwardList);
    this.onActivity(AreaActivityId.AREA_ARENA, { start: this.forgetPlayers }, 'AREA_');
    const fights = this.getService(FightService);
    fights.registerFightEnd(AREA_ARENA_FIGHT, (record: FightRecord) => this.areaFightEnd(record));
  }

  override onInitialize() {
    super.onInitialize();
    GameData.areaArenaData.rankAwardList = ArenaRankAward.listOf(LADDER);
    this.checkArenaRankAwardList();
  }

  checkArenaRankAwardList(): void {
    const { areaArenaData } = GameData;
    const { rankAwardList, areaBestRank } = areaArenaData;
    for (const award of rankAwardList) {
      award.refresh(areaBestRank > 0 && (award.canReceive || award.getTemplate().isReachedBy(areaBestRank)));
    }
    areaArenaData.update();
    this.getService(ArenaService).checkTipNum();
  }

  /** The player's rank, his opponents and his groups. */
  getAreaArena(): void {
    this.rpc('arenaRO', 'getAreaPlayerList');
    this.getFormation();
  }

  /** Other opponents. */
  refreshAreaArena(): void {
    this.rpc('arenaRO', 'refreshAreaPlayerList');
  }

  getRankList(): void {
    this.rpc('arenaRO', 'getAreaRankList');
  }

  getRecordList(): void {
    this.rpc('arenaRO', 'getAreaRecordList');
  }

  getFormation(): void {
    this.rpc('arenaRO', 'getAreaFormation');
  }

  /** All groups in one text: nine templates each. */
  syncAreaFormation(formationList: string): void {
    this.rpcLast('arenaRO', 'syncAreaFormation', [formationList], null);
  }

  /** The same, before the player changes their order. */
  syncAreaFormationAuto(formationList: string): void {
    this.rpcLast('arenaRO', 'syncAreaFormationAuto', [formationList], null);
  }

  get isSaving(): boolean {
    return this.isAsked('syncAreaFormation', null) || this.isAsked('syncAreaFormationAuto', null);
  }

  /** Each group is named by the place that it had, from 1. */
  changeAreaFormationOrder(order: number[]): void {
    const show = (places: readonly number[]) => {
      GameData.areaArenaData.arenaFightTeam!.reorder(places);
      this.notify('FIGHT_TEAMS_MOVED');
    };
    this.rpcOrder({ remote: 'arenaRO', method: 'changeAreaFormationOrder', show }, order);
  }

  /** The player has seen how the season ended. */
  clearSeason(): void {
    GameData.areaArenaData.arenaSeason = null;
    this.rpc('arenaRO', 'clearAreaSeason');
  }

  /** With the new season come other opponents, once the player looks. */
  private forgetPlayers() {
    GameData.areaArenaData.playerList = [];
  }

  private setPlayerList({ myRank = 0, playerList = [] }: LadderAnswer) {
    const { areaArenaData } = GameData;
    areaArenaData.myRank = myRank;
    areaArenaData.playerList = playerList.map(AreaArenaPlayer.create);
    areaArenaData.update();
  }

  private setAreaArenaPlayerRefresh(record: AreaArenaPlayerRecord) {
    const player = GameData.areaArenaData.playerList.find(({ id }) => id === record.id);
    // Nobody fights him any more when the answer leaves that out.
    player?.change({ attacklocked: false, ...record });
  }

  private setAreaArenaRankList(players: AreaArenaPlayerRecord[] = []) {
    GameData.areaArenaData.rankList = players.map(AreaArenaPlayer.create);
    GameData.areaArenaData.update();
  }

  private setWarriorNotEnough() {
    this.attackFailed('夥伴不足，每隊至少需要1個夥伴');
  }

  private setServerOffline() {
    this.attackFailed('對手所在的伺服器暫時離線，請稍後再試');
  }

  private attackFailed(why: string) {
    this.getService(FightService).startFailed();
    TipsView.showAlert(why);
  }

  private setAreaArenaFormation(team: FightTeamRecord) {
    this.setFightTeam(team);
    this.notify('AREA_ARENA_GET_FORMATION');
  }

  private syncAreaArenaFormation(team: FightTeamRecord) {
    const isSave = this.isAsked('syncAreaFormation', null);
    if (!isSave) this.answered('changeAreaFormationOrder');
    this.setFightTeam(team);
    if (isSave) this.endSave('syncAreaFormation');
    this.notify('AREA_ARENA_SYNC_FORMATION');
  }

  private syncAreaArenaFormationAuto(team: FightTeamRecord) {
    this.setFightTeam(team);
    this.endSave('syncAreaFormationAuto');
    this.notify('AREA_ARENA_SYNC_FORMATION_AUTO');
  }

  private endSave(method: string) {
    this.answeredUpTo(method, ([text]) => GameData.areaArenaData.arenaFightTeam!.standsSo(text));
  }

  private setFightTeam(team: FightTeamRecord) {
    const { areaArenaData } = GameData;
    const own = (areaArenaData.arenaFightTeam ??= new FightTeam());
    own.setData(this.isAsked('changeAreaFormationOrder', null) ? own.orderAsHere(team) : team, SIDE_ATTACKER);
    areaArenaData.updateMyFc();
  }

  private setArenaRankAwardList(templateId: number) {
    this.getService(ArenaService).setArenaRankAwardList(templateId);
    this.checkArenaRankAwardList();
  }

  private areaFightEnd(record: FightRecord) {
    const { areaArenaData } = GameData;
    const rank = record.getResultAction()?.rank;
    if (rank && rank < areaArenaData.myRank) {
      areaArenaData.myRank = rank;
      this.checkArenaRankAwardList();
      if (rank === 1) announceDeed(FIRST_HORN);
    }
    this.refreshAreaArena();
    if (areaArenaData.arenaSeason?.count) AreaArenaSeasonCmd.start();
  }

  private setBestRank({ rank = 0, arenaSeason }: Answers[21057]) {
    const { areaArenaData } = GameData;
    areaArenaData.areaBestRank = Math.min(areaArenaData.areaBestRank || rank, rank || Infinity);
    this.checkArenaRankAwardList();
    if (!arenaSeason) return;
    areaArenaData.arenaSeason = new ArenaSeason();
    areaArenaData.arenaSeason.setData(arenaSeason);
    if (areaArenaData.arenaSeason.count > 0) this.notify('ARENA_SEASON');
  }

  private setFormationUpdate(answer: DefenceAnswer) {
    this.getService(FightService).setFormationUpdate(answer);
    // The kept teams come along, unless the answer tells of the fight alone.
    if (answer.formationList) this.setFightTeam(answer);
  }
}
