import type { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';
import { numbered } from '@/model/meta/numbered';
import { Updater } from '@/model/meta/Updater';
import { FinalsGroup } from './FinalsGroup';
import type { Inspire, MatchRecords, Side } from './FinalsRecords';
import type { FinalsRound } from './FinalsRound';
import { FinalsTree } from './FinalsTree';

/** Who has reached the finals: a player, or a team with its captain's look. */
export interface Finalist {
  id: number;
  name: string;
  /** Teams have none. */
  sid?: number;
  fc: number;
  bodyAssets: number;
  avatar: number;
  avatarBox: number;
  /** The name of a team's captain. */
  leader?: string;
  /** Who else is in the team. */
  mates?: Pick<Finalist, 'name' | 'bodyAssets' | 'avatar' | 'avatarBox'>[];
  /** So many take him for the champion. */
  count: number;
}

/** One of the best three of the last run. */
export interface WorshipPlayer extends Omit<Finalist, 'count'> {
  finalsRank: number;
  worshipCount: number;
}

/** A place in the preliminaries: a player's, or a team's with its captain's look. */
export interface ScoreMember {
  /** 0: nobody holds the place. */
  id: number;
  name: string;
  rank: number;
  score: number;
  fc: number;
  bodyAssets: number;
  avatar: number;
  avatarBox: number;
  /** The player's own team. */
  isSelf?: boolean;
}

/** What a place in the finals brings: 1 is the last 32, 6 the champion. */
export interface FinalsAward {
  id: number;
  awardItems: AwardItem[];
}

/** What is particular about the finals of a tournament. */
export interface FinalsTerms {
  getRoundName(type: number): string;
  awards(): FinalsAward[];
  /** A way to cheer for a finalist, and for how many it counts. */
  cheer(id: number): { count: number } | null;
  /** In jade, after so many. */
  inspirePrice(count: number): number;
  /** By how many percent one inspire raises attack and defence. */
  inspireStep: number;
}

const PODIUM = [1, 2, 3];
const GROUP_NAMES = ['赤霄組', '純鈞組', '承影組', '湛盧組'];

/** What the three tournaments between the servers have in common: their finals, and the best of the last ones. */
export abstract class TournamentData extends Updater {
  finalsTree = new FinalsTree();
  finalsGroupList = GROUP_NAMES.map((name, i) => new FinalsGroup(i + 1, name, () => this.ownId));
  /** The finalists, those with the best place in the preliminaries first. */
  championRankList: Finalist[] = [];
  /** Whom the player takes for the champion; 0 until he has guessed. */
  battleChampinId = 0;
  /** The player's own matches, the last one first. */
  myMatches: MatchRecords[] = [];
  /** By the rounds of the bracket. */
  offlineInspireList: Inspire[] = [];
  /** The match on which the player looks on. */
  finalsRound: FinalsRound | null = null;

  /** Null while there is nobody to worship. */
  worshipPlayer: WorshipPlayer | null = null;
  top3List: WorshipPlayer[] = [];

  /** Of the preliminaries, in the order of their places. */
  scoreMemberList: ScoreMember[] = [];

  /** The run to which all of this belongs. */
  runCount = -1;

  abstract get finals(): FinalsTerms;

  /** A team has its side and its partners together, and some things are up to whoever has recruited one. */
  get isShared(): boolean {
    return false;
  }

  get ownId(): number {
    return GameData.profile.id;
  }

  /** As the records of the finals name him. */
  get ownSide(): Side {
    const { name, sid } = GameData.profile;
    return { name, sid };
  }

  setScoreMemberList(list: ScoreMember[] | null): void {
    this.scoreMemberList = numbered(list, 'score');
  }

  /** By place. One that nobody holds has an entry without a player. */
  getPlayerMapTop3(): Record<number, ScoreMember> {
    const nobody = { id: 0, name: '', score: 0, fc: 0, bodyAssets: 0, avatar: 0, avatarBox: 0 };
    return Object.fromEntries(
      PODIUM.map((rank) => [rank, this.scoreMemberList.find((one) => one.rank === rank) ?? { ...nobody, rank }]),
    );
  }

  /** The node where the player's match is fought now, or 0. */
  get ownMatch(): number {
    const { ownId } = this;
    if (!ownId) return 0;
    return this.finalsTree.find(
      (node) => node.isFought && [node.left, node.right].some((one) => one?.winnerId === ownId),
    );
  }

  /** The player may still become the champion. Only the answer for himself says whether he was in, and he may have lost since. */
  get inFinals(): boolean {
    const { finalsTree, ownId } = this;
    const lostAt = finalsTree.find(
      ({ left, right, winnerId }) =>
        winnerId > 0 && winnerId !== ownId && [left, right].some((side) => side?.winnerId === ownId),
    );
    return finalsTree.inFinals && !lostAt;
  }

  getFinalist(id: number): Finalist | null {
    return this.championRankList.find((one) => one.id === id) ?? null;
  }

  /** Finds the groups in the tree: the first and the third meet in the left semi-final. */
  updateGroupList(): void {
    const { root } = this.finalsTree;
    if (!root) return;
    for (const group of this.finalsGroupList) {
      const half = group.type === 1 || group.type === 3 ? root.left : root.right;
      group.node = (group.type <= 2 ? half?.left : half?.right) ?? null;
      group.updateInGroup(FinalsGroup.FLAG_IN_GROUP);
    }
  }

  /** The one that the player has chosen, else his own, else the first. */
  getShowGroup(): FinalsGroup {
    const { FLAG_SELECTED, FLAG_IN_GROUP } = FinalsGroup;
    const marked = (flag: number) => this.finalsGroupList.find((group) => group.hasFlag(flag));
    return marked(FLAG_SELECTED) ?? marked(FLAG_IN_GROUP) ?? this.finalsGroupList[0];
  }

  /** The finals of another run begin with nothing of the last one. */
  renewFinals(): void {
    this.finalsTree = new FinalsTree();
    for (const group of this.finalsGroupList) Object.assign(group, { node: null, flags: 0 });
    this.championRankList = [];
    this.myMatches = [];
    this.offlineInspireList = [];
    this.battleChampinId = 0;
    this.finalsRound = null;
  }
}
