import { GameConfig } from '@/conf/GameConfig';
import { Flagable } from '@/model/meta/Flagable';
import { ContestExchange } from './ContestExchange';
import type { ContestRankItem } from './ContestRankItem';
import { ContestBoardInfo, ContestFlipInfo } from './contestRounds';
import type { FishTeam, TeamInviteInfo } from './FishTeam';

export type ExchangeRecord = Pick<ContestExchange, 'templateId' | 'count' | 'exchangeTime'>;

/** Where a player stands in a contest. */
export interface ContestStanding {
  rank?: number;
  score?: number;
  /** The share of the players down to him, from 0 to 1. */
  rankPercent?: number;
}

const ON_PODIUM = 3;
/** Beyond these places a player reads his share of all. */
const COUNTED_PLACES = 20;

/** A share in percent, with a decimal where it isn't whole. */
export function getRankPercent(share: number): string {
  const percent = share * 100;
  return Number.isInteger(percent) ? String(percent) : percent.toFixed(1);
}

/** The career contests. Events: "TEAM_LIST_UPDATE" and "INVITE_LIST_UPDATE". */
export class ContestData extends Flagable {
  /** The player's own team is on its way: the list of teams keeps still. */
  static readonly FLAG_CREATING = 1;

  fishTeam: FishTeam | null = null;
  teamList: FishTeam[] = [];
  /** The newest first. */
  inviteList: TeamInviteInfo[] = [];
  /** What the player has fished for in this round. */
  currScore = 0;
  /** When he has last called for strong players; ms. */
  lastContestDalaoTime = 0;
  /** A contest was left open: whether it goes on has to be asked. */
  checkLock = false;

  /** The player in the running contest. 0: he isn't ranked. */
  contestRank = 0;
  contestScore = 0;
  contestRankPercent = 0;
  rankList: ContestRankItem[] = [];
  /** The answer about his place opens the info screen, with this feature of it. */
  openInfo = false;
  contestInfoFeature = 0;

  /** Ids of the login awards that were taken, and the day of the contest as it was last looked up. */
  dailyLoginReceived: number[] = [];
  dailyLoginTotalDay = 0;

  /** What the server has told; `initExchanges` deals it out. */
  exchangeList: ExchangeRecord[] = [];
  exchangeMap: Record<number, ContestExchange> = {};

  contestFlipInfo = new ContestFlipInfo();
  puzzleInfo = new ContestBoardInfo();
  /** The next puzzle; 0: the first one. */
  puzzleId = 0;

  get teamMap(): Record<number, FishTeam> {
    return Object.fromEntries(this.teamList.map((team) => [team.id, team]));
  }

  get exchangeTypeMap(): Record<number, ContestExchange[]> {
    const types: Record<number, ContestExchange[]> = {};
    for (const exchange of Object.values(this.exchangeMap)) {
      const { resetType } = exchange.getTemplate();
      (types[resetType] ??= []).push(exchange);
    }
    return types;
  }

  /** One for each row of the sheet. Those of an open shop stay. */
  initExchanges(): void {
    for (const { id: templateId } of GameConfig.getSheetList('contestExchange', 'id')) {
      const { count = 0, exchangeTime = 0 } = this.exchangeList.find((one) => one.templateId === templateId) ?? {};
      const exchange = (this.exchangeMap[templateId] ??= new ContestExchange(templateId));
      exchange.change({ count, exchangeTime });
    }
  }

  setStanding({ rank = 0, score = 0, rankPercent = 0 }: ContestStanding): void {
    Object.assign(this, { contestRank: rank, contestScore: score, contestRankPercent: rankPercent });
  }

  /** His place, as he reads it: a number up to the twentieth, then his share of all. */
  getPlace(): number | string {
    const { contestRank, contestRankPercent } = this;
    return contestRank > COUNTED_PLACES ? `${getRankPercent(contestRankPercent)}%` : contestRank;
  }

  /** Those below the podium. */
  getPlayerList(): ContestRankItem[] {
    return this.rankList.filter(({ rank }) => rank > ON_PODIUM);
  }

  getPlayerMapTop3(): Record<number, ContestRankItem> {
    return Object.fromEntries(this.rankList.filter(({ rank }) => rank <= ON_PODIUM).map((one) => [one.rank, one]));
  }
}
