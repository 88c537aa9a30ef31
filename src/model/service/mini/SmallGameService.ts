import { GameConfig } from '@/conf/GameConfig';
import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';

/** Its points stand in a sheet of their own, under ids that the other games use as well. */
const AIR_WAR = 5;

declare module '@/core/mvc' {
  interface Answers {
    44620: number; // the point that was passed
  }
}

/** The highest point that the player has reached in each small game. */
export class SmallGameService extends Service {
  /** The games of the reports under way, the oldest first: an answer names a point, but not its game. */
  private readonly reported: number[] = [];

  override onRegister() {
    super.onRegister();
    this.onRpc(44620, this.setSmallGamePoint);
    this.onNotify('REQUEST_REFUSED', ({ data }) => {
      if (data.object === 'smallGameRO') this.reported.shift();
    });
  }

  /** Reports the point after the stored one; any point while none is stored, or none follows. */
  upSmallGamePoint(gameType: number, pointId: number): void {
    const type = gameOf(gameType, pointId);
    if (!type) return;
    const next = pointAfter(type, GameData.profile.commonData.smallGamePoint[type] ?? 0);
    if (next > 0 && next !== pointId) return;
    this.reported.push(gameType);
    this.rpc('smallGameRO', 'upSmallGameMaxPoint', [gameType, pointId]);
  }

  private setSmallGamePoint(pointId: number) {
    const type = gameOf(this.reported.shift(), pointId);
    if (!type) return;
    const { commonData } = GameData.profile;
    commonData.smallGamePoint = { ...commonData.smallGamePoint, [type]: pointId };
    commonData.update();
  }
}

/** Under which game a point is stored; 0 for one that the sheet doesn't know. */
function gameOf(reportedAs: number | undefined, pointId: number): number {
  return reportedAs === AIR_WAR ? AIR_WAR : (GameConfig.getSmallGameTemplate(pointId)?.type ?? 0);
}

function pointAfter(type: number, pointId: number): number {
  if (type === AIR_WAR) return GameConfig.getAirwarChapterPointTemplate(pointId)?.next ?? 0;
  return GameConfig.getSmallGameTemplate(pointId)?.nextId ?? 0;
}
