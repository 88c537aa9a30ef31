import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import type { FestivalGameRank } from '@/model/meta/festival/FestivalGameRank';
import { GameData } from '@/model/meta/GameData';
import type { PlayerRank } from '@/model/meta/rank/PlayerRank';

/** What the ranks of the festival's games differ in. */
export interface GameRank {
  /** The frame, whose children are the two tabs. */
  featureId: number;
  activityId: number;
  getData(): FestivalGameRank | null;
  /** How far a player has come. */
  reached(player: PlayerRank): string;
}

export const airWarRank: GameRank = {
  featureId: 50181101,
  activityId: ActivityId.FESTIVAL_AIR_WAR,
  getData: () => GameData.festivalData.games.getAirWar,
  reached: ({ score }) => GameConfig.getAirwarPointTemplate(score)?.name ?? '',
};

export const removeFloorRank: GameRank = {
  featureId: 50180701,
  activityId: ActivityId.FESTIVAL_REMOVE_FLOOR,
  getData: () => GameData.festivalData.games.removeFloor,
  reached: ({ content }) => content,
};
