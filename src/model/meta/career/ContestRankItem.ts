import { PlayerRank } from '@/model/meta/rank/PlayerRank';

/** A place in the rank of a contest. */
export class ContestRankItem extends PlayerRank {}
