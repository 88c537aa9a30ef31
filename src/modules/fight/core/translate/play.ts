import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { FightConstants, type FloatStep } from '@/conf/FightConstants';
import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { EffectTemplate } from '@/conf/look/EffectTemplate';
import { AssetsUtil } from '@/utils/AssetsUtil';
import type { AbstractCmd } from '../cmd/AbstractCmd';
import { AnimationCmd } from '../cmd/AnimationCmd';
import { EffectCmd } from '../cmd/EffectCmd';
import { SoundCmd } from '../cmd/SoundCmd';
import type { FightView } from '../FightView';

const HEAD = 1;
/** Room between a head and the words over it. */
export const WORD_GAP = 18;
const NAME_GAP = 28;
const NAME_TIME = 2;
/** Where blows of clips land that don't say it. */
const USUAL_KEY = 2;

/** Fills a command in and puts it on the timeline. */
export function play<T extends AbstractCmd>(cmd: T, fields: Partial<T> = {}): T {
  Object.assign(cmd, fields);
  cmd.view.timeline.register(cmd);
  return cmd;
}

/** Frames until the clip's blow lands, and until it has ended. */
export const keyTime = ({ key, speed }: EffectTemplate) => key * speed;
export const endTime = ({ total, speed }: EffectTemplate) => total * speed;

export const effectOf = (key: string | undefined) => (key ? GameConfig.getEffectTemplate(key) : null);

/** The clip of a blow, which always has a frame on which it lands. */
export function hurtEffectOf(skill: SkillTemplate | null): EffectTemplate | null {
  const template = effectOf(skill?.hurtEff);
  if (!template || template.key > 0) return template;
  return Object.create(template, { key: { value: USUAL_KEY } });
}

/** How high above his feet something stands on a fighter, as a negative number. */
export function alignHeight({ warrior, bodyView }: FightWarriorView, align = HEAD): number {
  return FightConstants.getAlignPosY(warrior?.bodyAssets ?? 0, align) * bodyView.scaleY;
}

type EffectPlace = Partial<Pick<EffectCmd, 'flip' | 'rangeType' | 'source' | 'cloneId' | 'isHeji'>> & {
  /** Frames that the next action waits; by itself until the blow lands. */
  lock?: number;
};

/** A clip on the field where a fighter stands. */
export function playOver(
  view: FightView,
  at: number,
  template: EffectTemplate,
  fighter: FightWarriorView,
  { lock = keyTime(template), ...more }: EffectPlace,
) {
  const { id, pos } = fighter.warrior!;
  const y = alignHeight(fighter, template.align);
  const fields = { template, parent: view.container, relativeWarriorId: id, pos, y, ...more };
  return play(EffectCmd.create(view, at, 0, lock), fields);
}

/** A clip that goes with a fighter. */
export function playOn(
  view: FightView,
  at: number,
  template: EffectTemplate,
  fighter: FightWarriorView,
  { lock = keyTime(template), ...more }: EffectPlace,
) {
  const y = alignHeight(fighter, template.align);
  const fields = { template, parent: fighter, source: fighter.warrior!.id, y, ...more };
  return play(EffectCmd.create(view, at, 0, lock), fields);
}

export function playSound(view: FightView, at: number, name: string | undefined) {
  if (name) play(SoundCmd.create(view, at), { name });
}

interface WordPlace {
  /** Above the head. */
  y: number;
  top?: boolean;
  duration?: number;
  lock?: number;
}

/** A word or picture floats over where a fighter stands. */
export function playWord(
  view: FightView,
  at: number,
  fighter: FightWarriorView,
  child: AnimationCmd['child'],
  info: readonly FloatStep[],
  { y, top = false, duration = 8, lock = 0 }: WordPlace,
) {
  play(AnimationCmd.create(view, at, duration, lock), {
    info,
    child,
    parent: view.textLayer,
    relativeWarriorId: fighter.warrior?.id ?? 0,
    relativeWarriorStandPos: true,
    relativeWarriorTop: top,
    y,
  });
}

/** The name of a skill over who uses it. Gives the frame on which he begins. */
export function playSkillName(view: FightView, at: number, fighter: FightWarriorView, skill: SkillTemplate): number {
  const role = FightConstants.getRole(fighter.warrior?.bodyAssets ?? 0);
  const height = role ? FightConstants.getAlignPosYByAction(role, 'skill', HEAD) * fighter.bodyView.scaleY : 0;
  const url = AssetsUtil.getSkillNameUrl(skill.icon);
  AssetsUtil.fightSkillPool.putItem(url, view);
  play(AnimationCmd.create(view, at, NAME_TIME, NAME_TIME), {
    info: FightConstants.effect_skill,
    child: url,
    parent: view.textLayer,
    relativeWarriorId: fighter.warrior?.id ?? 0,
    relativeWarriorTop: true,
    y: height - WORD_GAP - NAME_GAP,
  });
  return at + NAME_TIME;
}
