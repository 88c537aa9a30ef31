import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { FormationTypeTemplate } from './fight';

/** How fights of one kind go. */
export class FightTypeTemplate extends Template {
  /** Callbacks under this key hear of fights of every kind. */
  static readonly FIGHT_TYPE_ALL = 0;

  id = 0;
  name = '';
  bg = '';
  sound = 0;
  formationType = 0;
  speed = 0;
  speedUpEnable = false;
  /** The formation stays open until the player starts. */
  pauseFormation = false;
  multiple = false;
  manualFight = false;
  giveUpEnable = false;
  posElf = false;
  defElf = false;
  quickEndEnable = false;
  quickEndRound = 0;
  quickEndLevel = 0;
  quickEndVip = 0;
  autoFight = false;

  getFormationTypeTemplate(): FormationTypeTemplate | null {
    return GameConfig.getFormationTypeTemplate(this.formationType);
  }
}
