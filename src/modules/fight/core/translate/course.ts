import { FightBubbleView } from '@/component/fight/FightBubbleView';
import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { FightConstants } from '@/conf/FightConstants';
import { FightLayout } from '@/conf/FightLayout';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { AssetsUtil } from '@/media/AssetsUtil';
import {
  type ActionWith,
  type ArrivalAction,
  type FightAction,
  FightOp,
  type FightTalk,
} from '@/model/meta/fight/FightAction';
import { SIDE_ATTACKER, SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';
import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import type { FightTimeline } from '../FightTimeline';
import { FightWaveResultEffect } from '../FightWaveResultEffect';
import { playArt } from './blows';
import { sineInOut } from './easing';
import { dismissClones } from './moves';
import { effectOf, playAt } from './play';
import { vanish } from './presence';

const BANNER_DELAY = 4;
const BANNER = 32;

const APPEAR = 12;
const APPEAR_LOCK = 24;
const VANISH = 16;
/** The new form begins to show while the old one fades. */
const OVERLAP = 4;

const TALK_LOCK = 8;
/** What somebody says stands above his bars. */
const BUBBLE_Y = -36;

export function translateRound(fight: FightTimeline, action: ActionWith<'round'>) {
  dismissClones(fight);
  fight.happen(action);
}

/** Whoever was struck last falls first. */
export function translateResult(fight: FightTimeline, action: FightAction) {
  dismissClones(fight);
  const { end } = fight;
  fight.happen(action, () => fight.screen.openResult(), end);
  fight.hold(end);
}

/** A wave begins. Between two of them the player may arrange his warriors. */
export function translateWave(fight: FightTimeline, action: ActionWith<'wave' | 'first'>) {
  const { record, field } = fight;
  const begin = () => {
    const pauses = action.wave > 1 && record.getFightTypeTemplate().pauseFormation;
    if (pauses && !record.replay && !record.review) Facade.notify('FIGHT_PAUSE', record);
    for (const fighter of Object.values(field.fighters)) if (fighter.warrior!.hp > 0) fighter.removeAllBuff();
  };
  fight.happen(action, begin);
}

export function translateWaveResult(fight: FightTimeline, action: ActionWith<'result' | 'wave'>) {
  const { record } = fight;
  fight.happen(action);
  if (record.course.multiple) showBanner(fight, action.result > 0);
  const load = () => {
    const { attackerTeam, defenderTeam } = record;
    const own = attackerTeam?.formationList[action.wave];
    const others = defenderTeam?.formationList[action.wave];
    if (own) AssetsUtil.preLoadFightFormation(own, SIDE_ATTACKER);
    if (others) AssetsUtil.preLoadFightFormation(others, SIDE_DEFENDER);
  };
  fight.play(load, { at: fight.regTime + FightConstants.DELAY_WAVE_PRELOAD_DELAY });
}

/** A banner tells who has won the wave. */
function showBanner(fight: FightTimeline, won: boolean) {
  let banner: FightWaveResultEffect | null = null;
  const show = (frame: number) => {
    banner ??= FightWaveResultEffect.show(won, BANNER);
    banner.update(frame);
  };
  fight.play(show, { at: fight.regTime + BANNER_DELAY, frames: BANNER, lock: BANNER, end: () => banner?.destroy() });
}

export function translateSummon(fight: FightTimeline, action: ArrivalAction) {
  fight.happen(action);
  appear(fight, action.warrior, action.formationId);
}

/** Another form takes a fighter's place. */
export function translateTransform(fight: FightTimeline, action: ArrivalAction & ActionWith<'parentId'>) {
  const { parentId, warrior, formationId } = action;
  fight.happen({ op: FightOp.DISAPPEAR, warriorId: parentId });
  vanish(fight, parentId, { frames: VANISH, lock: VANISH });
  fight.hold(fight.regTime + VANISH - OVERLAP);
  fight.happen({ ...action, op: FightOp.SUMMON });
  appear(fight, warrior, formationId);
}

/** A fighter divides: his other selves appear beside him. */
export function translateSplit(fight: FightTimeline, action: ActionWith<'skillId' | 'warriorId'>) {
  const { skillId, warriorId, warriorList = [], formationId } = action;
  const fighter = fight.field.fighters[warriorId];
  if (fighter) playArt(fight, fighter, GameConfig.getSkillTemplate(skillId));
  fight.happen(action);
  const start = fight.regTime;
  for (const one of warriorList) fight.hold(fight.aside(start, () => appear(fight, one, formationId)));
}

/** Somebody whom the course has let join his side shows on his cell. */
function appear(fight: FightTimeline, { id = 0, pos = 0 }: FightWarriorRecord, formationId?: number) {
  const { field, screen, record } = fight;
  const side = formationId === record.attacker.id ? SIDE_ATTACKER : SIDE_DEFENDER;
  const cell = FightLayout.getPosition(pos, side);
  const template = effectOf('buff_add_2');
  if (template) playAt(fight, template, cell, side === SIDE_DEFENDER);
  const fadeIn = (frame: number, isLast: boolean) => {
    const warrior = record.course.getWarriorById(id);
    if (frame === 1 && warrior) {
      field.enter(warrior, cell);
      screen.checkFightInfo();
    }
    const fighter = field.fighters[id];
    if (!fighter) return;
    fighter.alpha = isLast ? 1 : sineInOut(frame, 0, 1, APPEAR);
    field.adjustDepth();
  };
  fight.play(fadeIn, { frames: APPEAR, lock: APPEAR_LOCK });
}

/** Fighters speak: in bubbles, or in a dialogue for which the fight stands still. */
export function translateTalk(fight: FightTimeline, action: FightAction) {
  const { talkList = [] } = action;
  const delay = Math.max(0, ...talkList.map((talk) => talk.delay ?? 0));
  const talk = () => {
    for (const one of talkList) {
      if (one.dialogue?.length) fight.screen.startDialogue(one.dialogue);
      else for (const fighter of speakers(fight, one)) speak(fight, fighter, one.talk ?? '');
    }
  };
  const at = fight.regTime + delay;
  fight.happen(action, talk, at);
  fight.hold(at + TALK_LOCK);
}

function speakers({ field }: FightTimeline, { targetId = 0, target = 0 }: FightTalk): FightWarriorView[] {
  const { fighters } = field;
  if (targetId) return fighters[targetId] ? [fighters[targetId]] : [];
  return Object.values(fighters).filter(({ warrior }) =>
    target ? warrior?.templateId === target : warrior?.isMajor(),
  );
}

function speak({ field }: FightTimeline, fighter: FightWarriorView, text: string) {
  fighter.hideBubble();
  const bubble = new FightBubbleView(text, fighter, 0, BUBBLE_Y);
  fighter.fightBubble = bubble;
  bubble.liftTo(field.words);
  bubble.show();
}

/** The protagonist can use the skill when its card has been seen, or at once when nobody will see it. */
export function translateLearnSkill(fight: FightTimeline, action: ActionWith<'skill'>) {
  const { record, screen } = fight;
  let isTold = false;
  const tell = () => {
    isTold = true;
    screen.learnSkill(action);
  };
  fight.play(tell, { end: () => isTold || record.course.take(action) });
}

/** The fight waits for the player; by itself, it chooses for him. */
export function translateMajorWait(fight: FightTimeline) {
  fight.play(() => fight.screen.checkAutoSelectSkill());
}
