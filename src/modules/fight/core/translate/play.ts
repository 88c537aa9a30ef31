import { EffectView } from '@/component';
import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { FightConstants, type FloatStep } from '@/conf/FightConstants';
import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { EffectTemplate } from '@/conf/look/EffectTemplate';
import type { Point, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SoundUtil } from '@/media/SoundUtil';
import { SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';
import { getWarriorMinIndex, placeOver } from '../effectPlace';
import type { FightTimeline } from '../FightTimeline';
import { FloatView } from '../FloatView';

export const READY = 'prepare';

const FEET = 0;
const HEAD = 1;
/** Room between a head and the words over it. */
export const WORD_GAP = 18;
const NAME_GAP = 28;
const NAME_TIME = 2;
/** Where blows of clips land that don't say it. */
const USUAL_KEY = 2;
/** For so long a word counts as playing, though it floats on. */
const WORD_FRAMES = 8;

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

/** What the other side does is drawn the other way round. */
export const isTurned = ({ warrior }: FightWarriorView) => warrior?.side === SIDE_DEFENDER;

/** A fighter begins an action, and after it another one. What should have begun earlier shows as far as it would be by now. */
export function act(fight: FightTimeline, fighter: FightWarriorView, action: string, next = READY, at?: number) {
  const { id } = fighter.warrior!;
  fight.play((frame) => fight.field.fighters[id]?.act(action, next, frame - 1), { at });
}

interface Blow {
  at?: number;
  flip?: boolean;
  /** Frames that the next action waits; by itself until the blow lands. */
  lock?: number;
  /** Above 0, it sweeps the row or the column of whom it hits. */
  range?: number;
  /** Whoever strikes stands under it, too. */
  sourceId?: number;
  /** Nobody of the struck side stands before it. */
  isAboveSide?: boolean;
}

/** A clip on the field where a fighter stands. */
export function playOver(fight: FightTimeline, template: EffectTemplate, fighter: FightWarriorView, blow: Blow = {}) {
  const { at, flip = isTurned(fighter), lock = keyTime(template), range = 0, sourceId = 0, isAboveSide } = blow;
  const { id, pos } = fighter.warrior!;
  const height = alignHeight(fighter, template.align);
  const { field } = fight;
  const show = () => {
    const target = field.fighters[id];
    if (!target) return;
    const { x, y } = target.standPoint ?? target;
    const effect = EffectView.create().setData(template.id, false);
    effect.pos(x, y + height).scaleX = flip ? -1 : 1;
    const place = { isOnGround: template.align === FEET, range, pos, isAboveSide, source: field.fighters[sourceId] };
    field.ground.addChildAt(effect, placeOver(field.fighters, target, place));
    field.addEffect(effect, range);
  };
  fight.play(show, { at, lock });
}

/** A clip at a point of the field, before everybody. */
export function playAt(fight: FightTimeline, template: EffectTemplate, { x, y }: Point, flip: boolean) {
  const { field } = fight;
  const show = (frame: number) => {
    if (frame > 1) return;
    const effect = EffectView.create().setData(template.id, false);
    effect.pos(x, y).scaleX = flip ? -1 : 1;
    if (template.align === FEET) field.ground.addChildAt(effect, getWarriorMinIndex(field.ground));
    else field.ground.addChild(effect);
    field.addEffect(effect);
  };
  fight.play(show, { frames: endTime(template) });
}

/** A clip that goes with a fighter. The light of a team skill stays on him until that ends. */
export function playOn(
  fight: FightTimeline,
  template: EffectTemplate,
  fighter: FightWarriorView,
  { at, lock = keyTime(template), isLight = false }: Pick<Blow, 'at' | 'lock'> & { isLight?: boolean } = {},
) {
  const height = alignHeight(fighter, template.align);
  const flip = isTurned(fighter);
  const show = () => {
    if (fighter.destroyed) return;
    const effect = EffectView.create().setData(template.id, false, isLight);
    effect.pos(0, height).scaleX = flip ? -1 : 1;
    fighter.addChildAt(effect, template.align === FEET ? 0 : fighter.numChildren);
    if (isLight) fighter.light(effect);
    else fight.field.addEffect(effect);
  };
  fight.play(show, { at, lock });
}

export function playSound(fight: FightTimeline, name: string | undefined, at?: number) {
  if (name) fight.play(() => SoundUtil.playSound(name), { at });
}

interface Word {
  at?: number;
  /** Above the head. */
  y: number;
  /** It floats above all others. */
  top?: boolean;
  frames?: number;
  lock?: number;
}

/** A word or picture floats over where a fighter stands, even while he dodges. */
export function playWord(
  fight: FightTimeline,
  fighter: FightWarriorView,
  child: string | (() => Sprite),
  curve: readonly FloatStep[],
  { at, y, top = false, frames = WORD_FRAMES, lock = 0 }: Word,
) {
  const { id } = fighter.warrior!;
  const show = (frame: number) => {
    const target = fight.field.fighters[id];
    if (target && frame === 1) float(fight, target.standPoint ?? target, y, child, curve, top);
  };
  fight.play(show, { at, frames, lock });
}

/** The name of a skill over who uses it. Gives the frame on which he begins. */
export function playSkillName(fight: FightTimeline, fighter: FightWarriorView, skill: SkillTemplate): number {
  const { id, bodyAssets } = fighter.warrior!;
  const role = FightConstants.getRole(bodyAssets);
  const height = role ? FightConstants.getAlignPosYByAction(role, 'skill', HEAD) * fighter.bodyView.scaleY : 0;
  const url = AssetsUtil.getSkillNameUrl(skill.icon);
  AssetsUtil.fightSkillPool.putItem(url, fight.field);
  const show = (frame: number) => {
    const caster = fight.field.fighters[id];
    if (!caster || frame > 1) return;
    float(fight, caster, height - WORD_GAP - NAME_GAP, url, FightConstants.effect_skill, true);
  };
  const start = fight.regTime + NAME_TIME;
  fight.play(show, { frames: NAME_TIME, lock: NAME_TIME });
  return start;
}

function float(
  { field }: FightTimeline,
  { x, y }: { x: number; y: number },
  height: number,
  child: string | (() => Sprite),
  curve: readonly FloatStep[],
  top: boolean,
) {
  const view = new FloatView(typeof child === 'string' ? child : child(), curve);
  view.start(x, y + height);
  if (top) field.words.addChild(view);
  else field.words.addChildAt(view, 0);
  field.addEffect(view);
}
