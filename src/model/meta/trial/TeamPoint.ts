import { GameConfig } from '@/conf/GameConfig';
import type { TeamPointTemplate } from '@/conf/trial/TeamPointTemplate';
import type { TeamPointGroupTemplate } from '@/conf/trial/trial';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';

/** A fight for three players, as it stands for this one. */
export class TeamPoint extends Flagable {
  /** The last news of it was that the player has passed it. */
  static readonly FLAG_PASSED_NOW = 2;

  pass = false;
  /** The player may fight it. */
  unlock = false;

  constructor(readonly templateId = 0) {
    super();
  }

  getTemplate(): TeamPointTemplate {
    return GameConfig.getTeamPointTemplate(this.templateId)!;
  }

  getNextPoint(): TeamPoint | null {
    return (
      Object.values(GameData.teamPointData.pointMap).find((one) => one.getTemplate().pre === this.templateId) ?? null
    );
  }

  checkUnlock(): void {
    const { pre, level, limitDay } = this.getTemplate();
    const { profile, globalInfo, teamPointData } = GameData;
    const isNext = !pre || teamPointData.isTeamPointPass(pre);
    this.unlock = isNext && profile.level >= level && globalInfo.getOpenDay() >= limitDay;
  }
}

/** The fights against one family of monsters. */
export class TeamPointGroup extends Flagable {
  static readonly FLAG_SELECTED = 1;

  isOpen = false;

  constructor(readonly templateId = 0) {
    super();
  }

  getTemplate(): TeamPointGroupTemplate {
    return GameConfig.getTeamPointGroupTemplate(this.templateId)!;
  }
}
