import { FightConstants } from '@/conf/FightConstants';
import { FightLayout } from '@/conf/FightLayout';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import type { ActionWith, ArrivalAction, FightAction, FightResultAction } from '@/model/meta/fight/FightAction';
import { SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';
import { FightSkill } from '@/model/meta/fight/FightSkill';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { EffectCmd } from '../cmd/EffectCmd';
import { FightFormationAssetsPreloadCmd } from '../cmd/FightFormationAssetsPreloadCmd';
import { FightLearnSkillCmd } from '../cmd/FightLearnSkillCmd';
import { FightWaveResultEffectCmd } from '../cmd/FightWaveResultEffectCmd';
import { MajorWaitCmd } from '../cmd/MajorWaitCmd';
import { TalkCmd } from '../cmd/TalkCmd';
import { WarriorDisappearCmd } from '../cmd/WarriorDisappearCmd';
import { WarriorSummonCmd } from '../cmd/WarriorSummonCmd';
import type { FightView } from '../FightView';
import { playArt } from './blows';
import { dismissClones, enlist } from './moves';
import { effectOf, endTime, play } from './play';

const BANNER_DELAY = 4;
const BANNER = 32;
const WON = 1;
const LOST = 2;

const APPEAR = 12;
const APPEAR_LOCK = 24;
const VANISH = 16;
/** The new form begins to show while the old one fades. */
const OVERLAP = 4;

const TALK_LOCK = 8;

export function translateRound(view: FightView, { round }: ActionWith<'round'>) {
  dismissClones(view);
  view.record.actionRound = round;
  view.updateRound();
}

export function translateResult(view: FightView, action: FightResultAction) {
  dismissClones(view);
  view.translateResult(action);
}

/** A wave begins. Between two of them the player may arrange his warriors. */
export function translateWave(view: FightView, { wave, first }: ActionWith<'wave' | 'first'>) {
  const { record } = view;
  view.timeline.settleNumbers();
  record.actionWave = wave;
  record.firstFormationId = first;
  for (const side of [record.defender, record.attacker]) {
    if (!side.warriorList.some(({ hp }) => hp > 0)) side.warriorList = [];
  }
  const pauses = wave > 1 && record.getFightTypeTemplate().pauseFormation;
  if (pauses && !view.timeline.isQuickEnd && !record.replay && !record.review) Facade.notify('FIGHT_PAUSE', record);
  for (const fighter of Object.values(view.warriorMap)) {
    if (!fighter.warrior || fighter.warrior.hp <= 0) continue;
    // No action tells of it, and some of them keep the protagonist out of the player's hands.
    fighter.warrior.buffList = [];
    fighter.removeAllBuff();
  }
  view.initWave();
}

export function translateWaveResult(view: FightView, { result, wave }: ActionWith<'result' | 'wave'>) {
  const { record } = view;
  const won = result > 0;
  record.waveResult = [...(record.waveResult ?? []), won];
  if (record.getFightTypeTemplate().multiple) {
    play(FightWaveResultEffectCmd.create(view, view.timeline.regTime + BANNER_DELAY, BANNER, BANNER), {
      result: won ? WON : LOST,
    });
    view.timeline.settleNumbers();
    record.attacker.qi = record.defender.qi = 0;
  }
  view.updateWave();
  if (record.quickEndMode) return;
  const loading = Math.max(0, view.timeline.regTime + FightConstants.DELAY_WAVE_PRELOAD_DELAY);
  play(FightFormationAssetsPreloadCmd.create(view, loading), { wave });
}

export function translateSummon(view: FightView, { warrior, formationId }: ArrivalAction & ActionWith<'formationId'>) {
  appear(view, enlist(warrior, formationOf(view, formationId)));
}

/** Another form takes a fighter's place. */
export function translateTransform(
  view: FightView,
  { warrior, parentId, formationId }: ArrivalAction & ActionWith<'parentId' | 'formationId'>,
) {
  const { lockTime } = play(WarriorDisappearCmd.create(view, view.timeline.regTime, VANISH, VANISH), {
    warriorId: parentId,
  });
  view.timeline.regTime += lockTime - OVERLAP;
  appear(view, enlist(warrior, formationOf(view, formationId)));
}

/** A fighter divides: his other selves appear beside him. */
export function translateSplit(
  view: FightView,
  { skillId, warriorId, warriorList = [], formationId }: ActionWith<'skillId' | 'warriorId' | 'formationId'>,
) {
  const fighter = view.warriorMap[warriorId];
  if (fighter && !view.record.quickEndMode) {
    view.timeline.regTime = Math.max(
      view.timeline.regTime,
      playArt(view, fighter, GameConfig.getSkillTemplate(skillId)),
    );
  }
  const start = view.timeline.regTime;
  let end = start;
  for (const record of warriorList) {
    view.timeline.regTime = start;
    appear(view, enlist(record, formationOf(view, formationId)));
    end = Math.max(end, view.timeline.regTime);
  }
  view.timeline.regTime = end;
}

const formationOf = ({ record }: FightView, id: number) =>
  id === record.attacker.id ? record.attacker : record.defender;

function appear(view: FightView, warrior: FightWarrior) {
  const { regTime } = view.timeline;
  const { x, y } = FightLayout.getPosition(warrior.pos, warrior.side);
  const template = effectOf('buff_add_2');
  if (template) {
    const flip = warrior.side === SIDE_DEFENDER;
    play(EffectCmd.create(view, regTime, endTime(template)), { template, parent: view.container, x, y, flip });
  }
  play(WarriorSummonCmd.create(view, regTime, APPEAR, APPEAR_LOCK), { warrior });
}

export function translateTalk(view: FightView, { talkList = [] }: FightAction) {
  const delay = Math.max(0, ...talkList.map((talk) => talk.delay ?? 0));
  play(TalkCmd.create(view, view.timeline.regTime + delay, 0, TALK_LOCK), { talkList });
}

export function translateLearnSkill(view: FightView, { skill }: ActionWith<'skill'>) {
  const major = view.record.attacker.getMajorWarrior();
  if (major) play(FightLearnSkillCmd.create(view, view.timeline.regTime), { skill: FightSkill.create(skill, major) });
}

export function translateMajorWait(view: FightView) {
  play(MajorWaitCmd.create(view, view.timeline.regTime));
}
