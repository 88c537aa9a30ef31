import type { FestivalContest } from '../festivalContests';
import type { HeightAward, ScoreAward } from '../GoalAward';
import { WareRecord } from './WareRecord';

/** A stage of what grows: its name, and the metres at which it begins and has reached its full size. */
export interface ContestStage {
  stage: number;
  name: string;
  heightGap: { floor: number; ceil: number };
}

/** A server's place. `gameId`: 0 while none holds it. */
export interface ContestServer {
  rank: number;
  gameId: number;
  gameName: string;
  stage: number;
  height: number;
}

/** The snowman and the tree. */
export abstract class ContestRecord extends WareRecord {
  festivalSnowManScore = 0;
  isAutoSnowball = false;
  snowManStageList: ContestStage[] = [];
  snowManStageMap: Record<number, ContestStage> = {};
  snowManSingleAwardList: ScoreAward[] = [];
  snowManSingleAwardMap: Record<number, ScoreAward> = {};
  snowManSingleReceiveds: number[] = [];
  isInitSnowSingle = false;
  snowManTotalAwardList: HeightAward[] = [];
  snowManTotalAwardMap: Record<number, HeightAward> = {};
  snowManTotalReceiveds: number[] = [];
  isInitSnowTotal = false;
  snowManRankList: ContestServer[] = [];
  /** Of the player's own server; 0: it has no place. */
  snowManRank = 0;

  treeScore = 0;
  isAutoTreeDew = false;
  treeStageList: ContestStage[] = [];
  treeStageMap: Record<number, ContestStage> = {};
  treeSingleAwardList: ScoreAward[] = [];
  treeSingleAwardMap: Record<number, ScoreAward> = {};
  treeSingleReceiveds: number[] = [];
  isInitTreeSingle = false;
  treeTotalAwardList: HeightAward[] = [];
  treeTotalAwardMap: Record<number, HeightAward> = {};
  treeTotalReceiveds: number[] = [];
  isInitTreeTotal = false;
  treeRankList: ContestServer[] = [];
  treeRank = 0;

  /** Stages and awards are here, so that its page can be drawn. */
  isContestKnown(contest: FestivalContest): boolean {
    return this[contest.stageList].length > 0 && this[contest.isInitSingle] && this[contest.isInitTotal];
  }

  /** The one that the player is heading for. */
  getNextSingleAward(contest: FestivalContest): ScoreAward | null {
    return this[contest.singleList].find(({ score }) => score > this[contest.score]) ?? null;
  }

  isHaveSingleAward(contest: FestivalContest): boolean {
    return this[contest.singleList].some(({ available }) => available);
  }
}
