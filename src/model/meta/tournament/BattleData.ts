import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FormulaUtil } from '@/conf/FormulaUtil';
import { GameConfig } from '@/conf/GameConfig';
import { BattleQualityTemplate } from '@/conf/tournament/BattleQualityTemplate';
import { BattleTargetTemplate } from '@/conf/tournament/BattleTargetTemplate';
import { GameData } from '@/model/meta/GameData';
import { numbered } from '@/model/meta/numbered';
import { type FinalsTerms, TournamentData } from './TournamentData';

const FINALS: FinalsTerms = {
  getRoundName: (type) => BattleTargetTemplate.getRoundName(type),
  awards: () => GameConfig.getSheetList('battleRankAward', 'id'),
  cheer: (id) => GameConfig.getSupportTypeTemplate(id),
  inspirePrice: (count) => FormulaUtil.evalBattleInspirePrice(count),
  inspireStep: 5,
};

/** Somebody whom the player may challenge. */
export interface ChallengeMember {
  profileId: number;
  sid: number;
  name: string;
  fc: number;
  /** In the preliminaries. */
  rank: number;
  bodyAssets: number;
  /** His score, by which his quality goes. */
  colorScore?: number;
}

/** A fight of the preliminaries that the player has had. */
export interface PreliminaryRecord {
  /** 1: he has won. */
  result: number;
  /** 8: he was the challenger. */
  type: number;
  targetName: string;
  /** What it brought the challenger, or took from the player who was challenged. */
  score: number;
  colorScore?: number;
}

export const CHALLENGE_STAGE = 2;

/** The area battle: a player's way through its preliminaries, and its finals. */
export class BattleData extends TournamentData {
  /** 0 without a place. */
  myBattlePreRank = 0;
  myBattlePreScore = 0;
  challengeMemberList: ChallengeMember[] = [];
  battleRecordList: PreliminaryRecord[] = [];
  /** The score awards that were received. */
  battleAwardPre: number[] = [];
  /** One can be received. */
  redAwardTip = false;

  /** On these days opponents are challenged, or changed for others. */
  get areChallengesOn(): boolean {
    const activity = GameData.areaActivityData.getAreaActivity(AreaActivityId.AREA_BATTLE);
    return !!activity?.isRunning() && activity.stage === CHALLENGE_STAGE;
  }

  get finals(): FinalsTerms {
    return FINALS;
  }

  setChallengeMemberList(list: ChallengeMember[] | null): void {
    this.challengeMemberList = numbered(list, 'rank');
  }

  setRecordList(list: PreliminaryRecord[] | null): void {
    this.battleRecordList = list ?? [];
  }

  /** What the next award asks for; above the last one that. */
  getNextAwardScore(): number {
    const scores = GameConfig.getSheetList('battlePreAward', 'id').map(({ score }) => score);
    return scores.find((score) => score > this.myBattlePreScore) ?? scores.at(-1) ?? 0;
  }

  /** The quality that belongs to a score. */
  getScoreNameColor(colorScore = 0): number {
    return BattleQualityTemplate.of(colorScore)?.color ?? 1;
  }

  renewPreliminaries(): void {
    this.myBattlePreRank = this.myBattlePreScore = 0;
    this.challengeMemberList = [];
    this.scoreMemberList = [];
    this.battleRecordList = [];
    this.battleAwardPre = [];
    this.redAwardTip = false;
  }
}
