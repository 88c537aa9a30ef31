import { RoleData } from '@/model/meta/look/RoleData';

/** The protagonist as he walks through the maze. "EFFECT_HP_ADD" with what has healed him. */
export class MazeRole extends RoleData {
  /** Nothing attacks him while the scene shows him something. */
  lockFight = false;
  hpPercent = 1;
}
