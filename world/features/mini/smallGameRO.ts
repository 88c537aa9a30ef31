import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { rowsOf } from '../../sheets';

const HIGHEST_POINT = 44620;
const AIR_WAR = 5;

/** The points of a game, from its first to its last. */
function pointsOf(gameType: number): number[] {
  const rows =
    gameType === AIR_WAR ? rowsOf('airwarChapterPoint') : rowsOf('smallGame').filter(({ type }) => type === gameType);
  return rows.map(({ id }) => id!);
}

export default remote({
  methods: {
    /** Whoever plays an earlier point again keeps his highest. */
    upSmallGameMaxPoint: takes([int, int], (player, gameType, pointId) => {
      const points = pointsOf(gameType);
      if (!points.includes(pointId)) player.refuse('關卡不存在');
      const highest: Record<number, number> = (player.profile.commonData.smallGamePoint ??= {});
      if (points.indexOf(pointId) > points.indexOf(highest[gameType])) highest[gameType] = pointId;
      player.push(HIGHEST_POINT, highest[gameType]);
    }),
  },
});
