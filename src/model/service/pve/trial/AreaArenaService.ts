import { type Answers, notBuilt, Service } from '@/core/mvc';
import { type FightFormationRecord, SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { FightTeam, type FightTeamRecord } from '@/model/meta/fight/FightTeam';
import { GameData } from '@/model/meta/GameData';
import { ArenaSeason } from '@/model/meta/tournament/ArenaSeason';
import { ArenaRankAward } from '@/model/meta/trial/ArenaRankAward';
import type { Fields } from '@/model/meta/Updater';
import { AreaArenaSeasonCmd } from '@/modules/pve/commands';
import { GameUtil } from '@/utils/GameUtil';
import { FightService } from '../fight/FightService';
import { ArenaService } from './ArenaService';
import { announceDeed, countDueAwards } from './ladders';

const AREA_ARENA_FIGHT = 19;
const LADDER = 2;
const RANK_AWARDS = 1005012;
const FIRST_HORN = 13002;

/** The player's defence, and what has changed in the fight that he is arranging. */
interface FormationAnswer extends FightTeamRecord {
  fightId: number;
  formation?: FightFormationRecord;
  formationIndex?: number;
  fightTeam?: FightTeamRecord;
}

declare module '@/core/mvc' {
  interface Answers {
    21054: FormationAnswer;
    21057: { rank: number; arenaSeason?: Fields<ArenaSeason> };
  }
  interface Notifications {
    ARENA_SEASON: undefined;
  }
}

/** The ladder between the servers: the player's defence, his best rank, and how a season has ended. */
export class AreaArenaService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(21054, this.setFormationUpdate);
    this.onRpc(21057, this.setBestRank);
    const fights = this.getService(FightService);
    fights.registerFightEnd(AREA_ARENA_FIGHT, (record: FightRecord) => this.areaFightEnd(record));
  }

  override onInitialize() {
    super.onInitialize();
    GameData.areaArenaData.rankAwardList = ArenaRankAward.listOf(LADDER);
    this.checkArenaRankAwardList();
  }

  checkArenaRankAwardList(): void {
    const { rankAwardList, areaBestRank } = GameData.areaArenaData;
    for (const award of rankAwardList) {
      award.refresh(areaBestRank > 0 && (award.canReceive || award.getTemplate().isReachedBy(areaBestRank)));
    }
    this.checkRankTipNum();
  }

  refreshAreaArena(): void {
    notBuilt('AreaArenaService.refreshAreaArena');
  }

  /** The player has seen how the season ended. */
  clearSeason(): void {
    GameData.areaArenaData.arenaSeason = null;
  }

  private checkRankTipNum() {
    GameUtil.addCallLater(this, this.doCheckRankTipNum);
  }

  private areaFightEnd(record: FightRecord) {
    const { areaArenaData } = GameData;
    const rank = record.getResultAction()?.rank;
    if (rank && rank < areaArenaData.myRank) {
      areaArenaData.myRank = rank;
      areaArenaData.update();
      this.checkArenaRankAwardList();
      this.getService(ArenaService).checkTipNum();
      if (rank === 1) announceDeed(FIRST_HORN);
    }
    this.refreshAreaArena();
    if (areaArenaData.arenaSeason?.count) AreaArenaSeasonCmd.start();
  }

  private setBestRank({ rank, arenaSeason }: Answers[21057]) {
    const { areaArenaData } = GameData;
    areaArenaData.areaBestRank = Math.min(areaArenaData.areaBestRank || rank, rank);
    this.checkArenaRankAwardList();
    this.getService(ArenaService).checkTipNum();
    if (!arenaSeason) return;
    areaArenaData.arenaSeason = new ArenaSeason();
    areaArenaData.arenaSeason.setData(arenaSeason);
    if (areaArenaData.arenaSeason.count > 0) this.notify('ARENA_SEASON');
  }

  private setFormationUpdate(answer: FormationAnswer) {
    const { fightId, formation, formationIndex = 0, fightTeam } = answer;
    const { fightData, areaArenaData } = GameData;
    const { fight } = fightData;
    if (fight?.data.id === fightId) {
      const side = formation ? fight.getSide(formation.playerId) : 0;
      if (side) fight.setFormation(side, formationIndex > 0 ? null : formation!, fightTeam);
      this.notify('FIGHT_FORMATION_UPDATE', side);
    }
    areaArenaData.arenaFightTeam ??= new FightTeam();
    areaArenaData.arenaFightTeam.setData(answer, SIDE_ATTACKER);
    areaArenaData.updateMyFc();
  }

  private doCheckRankTipNum() {
    const { areaArenaData } = GameData;
    countDueAwards(RANK_AWARDS, areaArenaData.rankAwardList);
    areaArenaData.update();
  }
}
