import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { ClientConfig } from '@/conf/ClientConfig';
import { FightConstants } from '@/conf/FightConstants';
import { GameConfig } from '@/conf/GameConfig';
import { AlertContext, AlertView } from '@/core/ui';
import { Texture } from '@/engine';
import type { ActionWith } from '@/model/meta/fight/FightAction';
import type { FightTimeline } from '../FightTimeline';
import { act, alignHeight, effectOf, playOver, playWord, WORD_GAP } from './play';

/** Words of buffs rise in a column. */
const LINE = 24;
const LINE_DELAY = 2;
/** How far it begins above the head: below the number of the blow that has brought the buff, or in its place. */
const ABOVE_NUMBER = 65;
const IN_PLACE = 26;
const WITH_BLOW = 2;

const REFLECTED = 8;
const CLEANSED = 1;

/** For the display of morale. */
const GOES_ON = 2;
const HIGHER = 8;
const GUARDED = 16;
const WORD_LOCK = 8;
const HIGHER_BY = 32;

const wordUrl = (name: string) => `ui/fight/core/${name}.png`;

type BuffAdd = ActionWith<'skillId' | 'warriorId' | 'buff'>;

/** A buff comes over a fighter, with its clip and its words. */
export function translateBuffAdd(fight: FightTimeline, action: BuffAdd) {
  const { skillId, warriorId, buff, fantan, fantanId = 0 } = action;
  const { fighters } = fight.field;
  const fighter = fighters[warriorId];
  const template = GameConfig.getBuffTemplate(buff?.buffId ?? 0);
  if (!template || !fighter) return fight.happen(action);
  const skill = GameConfig.getSkillTemplate(skillId);
  const effect = effectOf(template.effect || GameConfig.getBuffTypeTemplate(template.type)?.addEffect);
  if (effect) playOver(fight, effect, fighter);
  fight.happen(action, () => fighters[warriorId]?.showBuff(buff.buffId));
  fight.hold(fight.regTime + Math.max(0, skill?.buffDelay ?? 0));

  const start = fight.regTime;
  const stacked = fight.buffTexts.get(warriorId) ?? 0;
  const isInPlace = !skill?.attPer || (!skill.hasFlag(WITH_BLOW) && isFromFriend(fight, fighter, action));
  // A buff that makes a giant of him may have done so by now.
  const growth = template.scale > 0 ? (template.scale * fighter.warrior!.scale) / fighter.bodyView.scaleY : 1;
  const head = alignHeight(fighter) * growth;
  template.text.forEach((name, i) => {
    if (!Texture.find(wordUrl(name))) {
      warnOfMissingWord(template.id, name);
      return;
    }
    const y = head - (isInPlace ? IN_PLACE : ABOVE_NUMBER) - (i + stacked) * LINE;
    const at = start + (i + stacked) * LINE_DELAY;
    playWord(fight, fighter, wordUrl(name), FightConstants.effect_buff_text, { at, y, frames: 1 });
  });
  fight.buffTexts.set(warriorId, stacked + template.text.length);

  const mirror = fantan ? fighters[fantanId] : null;
  if (mirror) {
    const y = alignHeight(mirror) + LINE * template.text.length - WORD_GAP;
    playWord(fight, mirror, wordUrl('text_fantan'), FightConstants.effect_fantan, { y, lock: REFLECTED });
    fight.hold(fight.regTime + REFLECTED);
  }
  fight.hold(fight.regTime + Math.max(0, skill?.aftBuffDelay ?? 0));
}

function isFromFriend({ field }: FightTimeline, { warrior }: FightWarriorView, { buff: { source = 0 } }: BuffAdd) {
  return field.fighters[source]?.warrior?.side === warrior!.side;
}

function warnOfMissingWord(buffId: number, name: string) {
  if (!ClientConfig.debug) return;
  AlertView.alert(new AlertContext(`buff:${buffId}的文本特效：${name}图集不存在,请检查配置`));
}

/** It leaves him when what he does against it, or its clip, has taken effect. */
export function translateBuffRemove(fight: FightTimeline, action: ActionWith<'warriorId' | 'buffId'>) {
  const { warriorId, buffId, flag = 0 } = action;
  const fighter = fight.field.fighters[warriorId];
  const type = GameConfig.getBuffTypeTemplate(GameConfig.getBuffTemplate(buffId)?.type ?? 0);
  if (fighter?.warrior && type) {
    const isCleansed = (flag & CLEANSED) > 0;
    if (type.removeAction && !isCleansed) {
      const { bodyAssets } = fighter.warrior;
      const motion =
        FightConstants.getRoleAction(bodyAssets, type.removeAction) ??
        FightConstants.getRoleAction(bodyAssets, 'skill');
      act(fight, fighter, type.removeAction);
      if (motion) fight.hold(fight.regTime + motion.key * motion.speed);
    }
    const effect = effectOf(isCleansed ? 'buff_qingxing' : type.removeEffect);
    if (effect) playOver(fight, effect, fighter);
  }
  fight.happen(action, () => fight.field.fighters[warriorId]?.hideBuff(buffId));
}

export function translateMorale(fight: FightTimeline, action: ActionWith<'warriorId'>) {
  const { warriorId, delta = 0, effect = 0 } = action;
  if (delta !== 0) fight.happen(action, () => fight.field.fighters[warriorId]?.updateMorale());
  const fighter = fight.field.fighters[warriorId];
  if (!fighter) return;
  const y = alignHeight(fighter) - WORD_GAP;
  if (delta === 0) {
    const url = wordUrl('morale_defend');
    if (effect !== GUARDED || !Texture.find(url)) return;
    playWord(fight, fighter, url, FightConstants.effect_buff_text, { y: y - HIGHER_BY });
    return;
  }
  if (effect <= 0) return;
  const isHigher = fighter.hpEndFrame > fight.regTime || effect === HIGHER;
  const place = { y: isHigher ? y - HIGHER_BY : y, top: true, lock: effect & GOES_ON ? 0 : WORD_LOCK };
  if (delta > 0) playWord(fight, fighter, wordUrl('text_morale_up'), FightConstants.effect_morale_up, place);
  else playWord(fight, fighter, wordUrl('text_morale_down'), FightConstants.effect_morale_down, place);
}

export function translateQi(fight: FightTimeline, action: ActionWith<'formationId'>) {
  fight.happen(action);
}
