/** A clan in the order of the clans. */
export interface ClanRank {
  id: number;
  rank: number;
  name: string;
  level: number;
  badgeId: number;
  leaderName: string;
}

/** A clan in the order of the clan battles. */
export interface ClanBattleRank {
  rank: number;
  /** 0 for a place that nobody holds. */
  clanId: number;
  clanName: string;
  clanLevel: number;
  chiefName: string;
  battleScore: number;
  badgeId: number;
}
