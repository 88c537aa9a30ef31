import { GameConfig } from './GameConfig';
import type { RoleTemplate } from './look/RoleTemplate';

const FEET = 0;
const HEAD = 1;

/** A moment of a floating picture: how far it has moved from its place, its size and how much of it shows. */
export interface FloatStep {
  /** Ticks since its start. */
  at: number;
  x?: number;
  y: number;
  scale: number;
  alpha: number;
}

/** Springs up, stays to be read, and rises while it fades. */
const word = (stay: number, rise: number): readonly FloatStep[] => [
  { at: 0, y: 10, scale: 0.6, alpha: 0 },
  { at: 3, y: -4, scale: 1.15, alpha: 1 },
  { at: 5, y: 0, scale: 1, alpha: 1 },
  { at: 5 + stay, y: 0, scale: 1, alpha: 1 },
  { at: 11 + stay, y: -rise, scale: 1, alpha: 0 },
];

/** Bursts out of the blow, and stays until it has been read. */
const number = (burst: number, top: number): readonly FloatStep[] => [
  { at: 0, y: top + 24, scale: 0.5, alpha: 0.4 },
  { at: 2, y: top - 8, scale: burst, alpha: 1 },
  { at: 5, y: top, scale: 1, alpha: 1 },
  { at: 14, y: top - 6, scale: 1, alpha: 1 },
  { at: 20, y: top - 40, scale: 1, alpha: 0 },
];

/** Numbers that the fights of server and client share. */
export class FightConstants {
  /** Frames from the end of a wave until the fighters of the next one are loaded. */
  static readonly DELAY_WAVE_PRELOAD_DELAY = 4;

  /** The digits of numbers over fighters. */
  static readonly HP_ART = {
    harm: 'ui/number/white_red_40.png',
    critical: 'ui/number/yellow_brown_52.png',
    healed: 'ui/number/green_40.png',
  };

  /** How words and pictures float over a fighter. */
  static readonly effect_hp = number(1.2, 0);
  static readonly effect_critical = number(1.7, -10);
  static readonly effect_morale_up = word(8, 40);
  static readonly effect_morale_down = word(8, -24);
  static readonly effect_buff_text = word(10, 30);
  static readonly effect_defend = word(8, 30);
  static readonly effect_niepan = word(12, 40);
  static readonly effect_fantan = word(8, 30);
  static readonly effect_skill = word(14, 16);

  /** How much faster than real time each of the fight speeds 1, 2 and 3 is. */
  static getSpeedMap(): Readonly<Record<number, number | undefined>> {
    return { 1: 1, 2: 1.5, 3: 2 };
  }

  /** Arenas and tournaments: the other side belongs to a player. */
  private static readonly PVP_TYPES = [3, 15, 16, 19, 26, 27, 36, 38, 42, 43];

  static isPvp(type: number): boolean {
    return FightConstants.PVP_TYPES.includes(type);
  }

  /** The measures of a figure. */
  static getRole(bodyAssets: number): RoleTemplate | null {
    return GameConfig.getRoleTemplate(GameConfig.getAssetsTemplate(bodyAssets)?.url ?? '');
  }

  static getRoleAction(bodyAssets: number, action: string): RoleTemplate['actionMap'][string] | null {
    return FightConstants.getRole(bodyAssets)?.actionMap[action] ?? null;
  }

  /** How far above the feet an effect stands on a body of usual size, as a negative number: 0 feet, 1 head, 2 middle. */
  static getAlignPosY(bodyAssets: number, align: number): number {
    const role = FightConstants.getRole(bodyAssets);
    return role ? FightConstants.getAlignPosYByAction(role, 'stand', align) : 0;
  }

  /** The same while the body is in an action. */
  static getAlignPosYByAction(role: RoleTemplate, action: string, align: number): number {
    if (align === FEET) return 0;
    const { nameX = 0, nameY = role.ry } = role.actionMap[action] ?? {};
    if (align === HEAD) return nameY;
    return nameX === 0 ? nameY + role.rh / 2 : role.ry + role.rh / 2;
  }
}
