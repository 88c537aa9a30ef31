import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { Template } from '@/conf/Template';
import type { TeamPointGroupTemplate } from './trial';

/** A fight for three players. */
export class TeamPointTemplate extends Template {
  /** Stands for all fights, and for all groups of them. */
  static readonly TEAM_ALL_POINT = -1;

  id = 0;
  point = 0;
  group = 0;
  pre = 0;
  level = 0;
  limitDay = 0;
  showItems: AwardItem[] = [];
  actualItems: AwardItem[] = [];

  getPvePointTemplate(): PvePointTemplate {
    return GameConfig.getPvePointTemplate(this.point)!;
  }

  getGroupTemplate(): TeamPointGroupTemplate | null {
    return GameConfig.getTeamPointGroupTemplate(this.group);
  }
}
