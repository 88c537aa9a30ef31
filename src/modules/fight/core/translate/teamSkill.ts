import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { FightLayout } from '@/conf/FightLayout';
import type { ActionWith } from '@/model/meta/fight/FightAction';
import { HejiEffectRemoveCmd } from '../cmd/HejiEffectRemoveCmd';
import { ScreenMaskCmd } from '../cmd/ScreenMaskCmd';
import { TeamSkillEffectCmd } from '../cmd/TeamSkillEffectCmd';
import { WarriorActionCmd } from '../cmd/WarriorActionCmd';
import { WarriorFadeCmd } from '../cmd/WarriorFadeCmd';
import { WarriorHideCmd } from '../cmd/WarriorHideCmd';
import { WarriorMoveCmd } from '../cmd/WarriorMoveCmd';
import { WarriorTeamSkillHideCmd } from '../cmd/WarriorTeamSkillHideCmd';
import type { FightView } from '../FightView';
import { play } from './play';

const DARKEN = 30;
const PICTURE_DELAY = 4;
const PICTURE = 33;

/** The casters run straight ahead, out of the picture. */
const RUN_DELAY = 6;
const RUN = 10;
const RUN_LOCK = 12;
const STEPS_OUT = 5;
const FADE_DELAY = 12;
const FADE = 4;
const FADE_LOCK = 6;
const LIGHTEN = 20;
const LIGHTEN_LOCK = 8;

const viewsOf = (view: FightView, ids: number[]) => ids.flatMap((id) => view.warriorMap[id] ?? []);
const alive = (view: FightView) => Object.values(view.warriorMap).filter(({ warrior }) => warrior && warrior.hp > 0);

/** Those whom the team skill doesn't concern: the casters' own side, and enemies whom it spares. */
function bystanders(view: FightView, side: number, targetIdList?: number[]): FightWarriorView[] {
  return alive(view).filter(
    ({ warrior }) => warrior!.side === side || (targetIdList && !targetIdList.includes(warrior!.id)),
  );
}

/** The field darkens, the casters step forward, and their picture passes. */
export function translateHeji(
  view: FightView,
  { warriorIdList, targetIdList, skillId }: ActionWith<'warriorIdList' | 'targetIdList' | 'skillId'>,
) {
  const casters = viewsOf(view, warriorIdList);
  const side = casters[0]?.warrior?.side;
  if (view.record.quickEndMode || !side) return;
  const { regTime } = view.timeline;
  const hidden = bystanders(view, side, targetIdList);
  const targets = alive(view).filter((fighter) => !hidden.includes(fighter));
  const lit = [...warriorIdList, ...targets.map(({ warrior }) => warrior!.id)];
  play(ScreenMaskCmd.create(view, regTime, DARKEN), { mask: true, warriorList: lit });
  play(WarriorHideCmd.create(view, regTime), { hideWarriorList: casters, hide: true });
  // The others stay until the picture opens: the field is never empty.
  const others = hidden.filter((fighter) => !casters.includes(fighter));
  play(WarriorHideCmd.create(view, regTime + PICTURE_DELAY), { hideWarriorList: others, hide: true });

  const places = FightLayout.getHejiPartnerPosList(side, casters.length);
  for (const caster of casters) {
    caster.hideHejiInfo(true);
    const place = caster.warrior!.isMajor() ? FightLayout.getHejiMajorPos(side, casters.length) : places.shift();
    if (place) caster.pos(place.x, place.y).standPoint = place;
  }
  play(TeamSkillEffectCmd.create(view, regTime + PICTURE_DELAY, PICTURE, PICTURE), {
    teamSkillId: skillId,
    warriorIds: warriorIdList,
  });
}

/** The casters run out of the picture; when it grows light, everybody stands where he belongs. */
export function translateHejiEnd(
  view: FightView,
  { warriorIdList, targetIdList }: ActionWith<'warriorIdList' | 'targetIdList'>,
) {
  const casters = viewsOf(view, warriorIdList);
  const side = casters[0]?.warrior?.side;
  if (view.record.quickEndMode || !side) return;
  const { regTime } = view.timeline;
  const fighters = bystanders(view, side, targetIdList);
  const from = FightLayout.getPosition(2, side);
  const to = FightLayout.getPosition(5, side);
  for (const caster of casters) {
    const { x: startX, y: startY } = caster;
    const warriorId = caster.warrior!.id;
    play(HejiEffectRemoveCmd.create(view, regTime), { warriorId });
    play(WarriorActionCmd.create(view, regTime + FADE_DELAY), { warriorId, action: 'prepare', isHejiEnd: true });
    play(WarriorMoveCmd.create(view, regTime + RUN_DELAY, RUN, RUN_LOCK), {
      warriorView: caster,
      startX,
      startY,
      endX: startX + STEPS_OUT * (to.x - from.x),
      endY: startY + STEPS_OUT * (to.y - from.y),
    });
    const fade = { warriorView: caster, alphaFrom: 1, alphaTo: 0 };
    play(WarriorFadeCmd.create(view, regTime + FADE_DELAY, FADE, FADE_LOCK), fade);
  }
  // The others stand in the dark again before the casters have gone: the field is never empty.
  const others = fighters.filter((fighter) => !casters.includes(fighter));
  play(WarriorHideCmd.create(view, regTime + FADE_DELAY), { hideWarriorList: others, hide: false });

  const back = view.timeline.regTime;
  for (const caster of casters) {
    const { pos, side: own } = caster.warrior!;
    const { x, y } = FightLayout.getPosition(pos, own);
    const place = { warriorView: caster, startX: x, startY: y, endX: x, endY: y };
    play(WarriorMoveCmd.create(view, back, 1), place);
  }
  play(WarriorHideCmd.create(view, back, 1), { hideWarriorList: casters, hide: true });
  play(WarriorTeamSkillHideCmd.create(view, back), { hideWarriorList: casters, hide: false });

  play(ScreenMaskCmd.create(view, back + 1, LIGHTEN, LIGHTEN_LOCK), { mask: false, warriorList: warriorIdList });
  // They come out of the dark with the field, and the next action waits until they can be made out.
  play(WarriorHideCmd.create(view, back + 1, 1, LIGHTEN_LOCK + FADE), {
    hideWarriorList: fighters,
    hide: false,
  });
}
