import { ClientConfig } from '@/conf/ClientConfig';
import { FightConstants } from '@/conf/FightConstants';
import { GameConfig } from '@/conf/GameConfig';
import { AlertContext, AlertView } from '@/core/ui';
import { Texture } from '@/engine';
import type { ActionWith } from '@/model/meta/fight/FightAction';
import { SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';
import { BuffAddCmd } from '../cmd/BuffAddCmd';
import { BuffRemoveCmd } from '../cmd/BuffRemoveCmd';
import { MoraleCmd } from '../cmd/MoraleCmd';
import { QiCmd } from '../cmd/QiCmd';
import { WarriorActionCmd } from '../cmd/WarriorActionCmd';
import type { FightView } from '../FightView';
import { alignHeight, effectOf, play, playOver, playWord, WORD_GAP } from './play';

/** Words of buffs rise in a column. */
const LINE = 24;
const LINE_DELAY = 2;
/** How far it begins above the head: below the number of the blow that has brought the buff, or in its place. */
const ABOVE_NUMBER = 65;
const IN_PLACE = 26;
const WITH_BLOW = 2;

const REFLECTED = 8;
const CLEANSED = 1;
const READY = 'prepare';

/** For the display of morale. */
const GOES_ON = 2;
const HIGHER = 8;
const GUARDED = 16;
const WORD_LOCK = 8;
const HIGHER_BY = 32;

const wordUrl = (name: string) => `ui/fight/core/${name}.png`;

/** A buff comes over a fighter, with its clip and its words. */
export function translateBuffAdd(view: FightView, action: ActionWith<'skillId' | 'warriorId' | 'buff'>) {
  const { skillId, warriorId, buff, fantan, fantanId } = action;
  const { record } = view;
  const fighter = view.warriorMap[warriorId];
  const template = GameConfig.getBuffTemplate(buff?.buffId ?? 0);
  if (record.quickEndMode || !template || !fighter?.warrior) return;
  const skill = GameConfig.getSkillTemplate(skillId);

  const effect = effectOf(template.effect || GameConfig.getBuffTypeTemplate(template.type)?.addEffect);
  if (effect) playOver(view, view.timeline.regTime, effect, fighter, { flip: fighter.warrior.side === SIDE_DEFENDER });
  play(BuffAddCmd.create(view, view.timeline.regTime, 0, Math.max(0, skill?.buffDelay ?? 0)), { action });

  const start = view.timeline.regTime;
  const stacked = record.buffOffset?.[warriorId] ?? 0;
  const fromFriend = buff.source !== undefined && view.warriorMap[buff.source]?.warrior?.side === fighter.warrior.side;
  const isInPlace = !skill?.attPer || (!skill.hasFlag(WITH_BLOW) && fromFriend);
  const head = alignHeight(fighter) * (template.scale > 0 ? template.scale : 1);
  template.text.forEach((name, i) => {
    if (!Texture.find(wordUrl(name))) {
      warnOfMissingWord(template.id, name);
      return;
    }
    const y = head - (isInPlace ? IN_PLACE : ABOVE_NUMBER) - (i + stacked) * LINE;
    const at = start + (i + stacked) * LINE_DELAY;
    playWord(view, at, fighter, wordUrl(name), FightConstants.effect_buff_text, { y, duration: 0 });
  });

  let lock = Math.max(0, skill?.aftBuffDelay ?? 0);
  const mirror = fantan && fantanId !== undefined ? view.warriorMap[fantanId] : null;
  if (mirror) {
    const y = alignHeight(mirror) + LINE * template.text.length - WORD_GAP;
    playWord(view, view.timeline.regTime, mirror, wordUrl('text_fantan'), FightConstants.effect_fantan, {
      y,
      lock: REFLECTED,
    });
    lock += REFLECTED;
  }
  if (record.buffOffset) record.buffOffset[warriorId] = stacked + template.text.length;
  // Once more, since the words hold the next action, but not the buff.
  play(BuffAddCmd.create(view, view.timeline.regTime, 0, lock), { action });
}

function warnOfMissingWord(buffId: number, name: string) {
  if (!ClientConfig.debug) return;
  AlertView.alert(new AlertContext(`buff:${buffId}的文本特效：${name}图集不存在,请检查配置`));
}

export function translateBuffRemove(view: FightView, action: ActionWith<'warriorId' | 'buffId'>) {
  const { warriorId, buffId, flag = 0 } = action;
  const fighter = view.warriorMap[warriorId];
  const type = GameConfig.getBuffTypeTemplate(GameConfig.getBuffTemplate(buffId)?.type ?? 0);
  if (fighter?.warrior && type && !view.record.quickEndMode) {
    const flip = fighter.warrior.side === SIDE_DEFENDER;
    const isCleansed = (flag & CLEANSED) > 0;
    if (type.removeAction && !isCleansed) {
      const { bodyAssets } = fighter.warrior;
      const motion =
        FightConstants.getRoleAction(bodyAssets, type.removeAction) ??
        FightConstants.getRoleAction(bodyAssets, 'skill');
      const lock = motion ? motion.key * motion.speed : 0;
      const fields = { warriorId, action: type.removeAction, nextAction: READY };
      play(WarriorActionCmd.create(view, view.timeline.regTime, 0, lock), fields);
    }
    const effect = effectOf(isCleansed ? 'buff_qingxing' : type.removeEffect);
    if (effect) playOver(view, view.timeline.regTime, effect, fighter, { flip });
  }
  play(BuffRemoveCmd.create(view, view.timeline.regTime), { action });
}

export function translateMorale(view: FightView, { warriorId, delta = 0, effect = 0 }: ActionWith<'warriorId'>) {
  const fighter = view.warriorMap[warriorId];
  if (!fighter?.warrior) return;
  const { regTime } = view.timeline;
  const y = alignHeight(fighter) - WORD_GAP;
  if (delta === 0) {
    const url = wordUrl('morale_defend');
    if (effect !== GUARDED || !Texture.find(url)) return;
    playWord(view, regTime, fighter, url, FightConstants.effect_buff_text, { y: y - HIGHER_BY });
    return;
  }
  play(MoraleCmd.create(view, regTime, 0, 0), { warriorId, delta });
  if (view.record.quickEndMode || effect <= 0) return;
  const [name, curve] =
    delta > 0
      ? ['text_morale_up', FightConstants.effect_morale_up]
      : ['text_morale_down', FightConstants.effect_morale_down];
  const isHigher = fighter.hpEndFrame > regTime || effect === HIGHER;
  const lock = effect & GOES_ON ? 0 : WORD_LOCK;
  playWord(view, regTime, fighter, wordUrl(name as string), curve as typeof FightConstants.effect_morale_up, {
    y: isHigher ? y - HIGHER_BY : y,
    top: true,
    lock,
  });
}

export function translateQi(view: FightView, { formationId, delta = 0 }: ActionWith<'formationId'>) {
  play(QiCmd.create(view, view.timeline.regTime, 0, 0), { formationId, delta });
}
