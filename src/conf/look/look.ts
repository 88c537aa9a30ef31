import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { EffectTemplate } from './EffectTemplate';
import { RoleTemplate } from './RoleTemplate';

/** The first hero, whose figure and face are the player's own until he has chosen others. */
export const OWN_FIGURE = 110101;

/** A figure: how it is drawn and where it stands. */
export class AssetsTemplate extends Template {
  id = 0;
  /** Names its pictures, and its measures in the sheet "role". */
  url = '';
  /** Names its pictures with empty hands, for one who may hold another weapon than his own. */
  bareUrl = '';
  /** How fast it walks; 0: as most do. */
  speed = 0;
  /** How far a switch sinks under the hero. */
  offsetDistance = 0;
  /** It moves on joints. */
  bones = false;
  /** How large it stands beside others. */
  scale = 1;
  /** For each kind of screen: where a jointed figure is moved to, and its size in percent. */
  bonesConfig: { offsetMap: Record<string, { x: number; y: number; scale: number }> } = { offsetMap: {} };
}

/** Music or an effect. */
export class SoundTemplate extends Template {
  id = 0;
  url = '';
  /** The music grows quiet while it plays. */
  lightenMusic = false;
}

export const lookSheets = {
  getAssetsTemplate: sheet(() => AssetsTemplate),
  getEffectTemplate: sheet(() => EffectTemplate),
  getRoleTemplate: sheet(() => RoleTemplate),
  getSoundTemplate: sheet(() => SoundTemplate),
};
