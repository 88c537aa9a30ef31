import { Updater } from '@/model/meta/Updater';
import type { HeightAward, ScoreAward } from './GoalAward';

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

export interface ContestRules {
  activityId: number;
  featureId: number;
  /** What makes it grow. */
  itemId: number;
  /** The numbers of the constants: metres for one contribution, and metres of a new one. */
  metres: number;
  startHeight: number;
  /** What the server calls the requests. `single` and `total`: for an award of the player's own share, and of the height. */
  requests: { stages: string; check: string; use: string; single: string; total: string; rank: string };
}

/** Something that all players of a server grow, in contest with the others. */
export class FestivalContest extends Updater {
  /** What the player's own server has come to: metres, and the stage. */
  height = 0;
  stage = 0;
  stageList: ContestStage[] = [];

  /** What the player has contributed. */
  score = 0;
  /** He feeds it by holding the button once. */
  isAuto = false;
  singleList: ScoreAward[] = [];
  singleMap: Record<number, ScoreAward> = {};
  singleReceiveds: number[] = [];
  totalList: HeightAward[] = [];
  totalMap: Record<number, HeightAward> = {};
  totalReceiveds: number[] = [];
  /** The awards have come. */
  isInit = false;
  /** It is settled and gives nothing more, though its activity may still run. */
  isOver = false;

  rankList: ContestServer[] = [];
  /** Of the player's own server; 0: it has no place. */
  rank = 0;

  /** Kept apart from the fields, which a new login empties. */
  readonly #rules: ContestRules;

  constructor(rules: ContestRules) {
    super();
    this.#rules = rules;
  }

  get rules(): ContestRules {
    return this.#rules;
  }

  /** Stages and awards are here, so that its page can be drawn. */
  get isKnown(): boolean {
    return this.stageList.length > 0 && this.isInit;
  }

  /** The one that the player is heading for. */
  get nextSingleAward(): ScoreAward | null {
    return this.singleList.find(({ score }) => score > this.score) ?? null;
  }

  get hasSingleAward(): boolean {
    return this.singleList.some(({ available }) => available);
  }

  stageOf(id: number): ContestStage | null {
    return this.stageList.find(({ stage }) => stage === id) ?? null;
  }

  /** The height doesn't come with the player, and what he has ticked stays. */
  override dropValues(): void {
    const { height, stage, isAuto } = this;
    super.dropValues();
    Object.assign(this, { height, stage, isAuto });
  }
}

export const contestRules = {
  snowMan: {
    activityId: 6009,
    featureId: 501808,
    itemId: 36201011,
    metres: 7122,
    startHeight: 7124,
    requests: {
      stages: 'getSnowManStageList',
      check: 'checkSnowManTips',
      use: 'useSnowBall',
      single: 'receiveSnowManSingleAward',
      total: 'receiveSnowManTotalAward',
      rank: 'getSnowManRankList',
    },
  },
  tree: {
    activityId: 6020,
    featureId: 501822,
    itemId: 36201012,
    metres: 7128,
    startHeight: 7130,
    requests: {
      stages: 'getTreeStageList',
      check: 'checkTreeTips',
      use: 'useTreeDew',
      single: 'receiveTreeSingleAward',
      total: 'receiveTreeTotalAward',
      rank: 'getTreeRankList',
    },
  },
} satisfies Record<string, ContestRules>;
