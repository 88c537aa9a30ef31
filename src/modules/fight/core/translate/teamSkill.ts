import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { ClientConfig } from '@/conf/ClientConfig';
import { FightLayout } from '@/conf/FightLayout';
import { Point } from '@/engine';
import type { ActionWith } from '@/model/meta/fight/FightAction';
import { FightTeamSkillEffect } from '../FightTeamSkillEffect';
import type { FightTimeline } from '../FightTimeline';
import { sineOut } from './easing';
import { runTo } from './moves';
import { act, READY } from './play';

const DARKEN = 30;
const DARK = 0.75;
/** Over a scene that still has to be recognised. */
const DARK_OVER_MAP = 0.6;
const BEYOND = 50;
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

const viewsOf = ({ field }: FightTimeline, ids: number[]) => ids.flatMap((id) => field.fighters[id] ?? []);
const alive = ({ field }: FightTimeline) =>
  Object.values(field.fighters).filter(({ warrior }) => warrior && warrior.hp > 0);

/** Those whom the team skill doesn't concern: the casters' own side, and enemies whom it spares. */
function bystanders(fight: FightTimeline, side: number, targetIdList?: number[]): FightWarriorView[] {
  return alive(fight).filter(
    ({ warrior }) => warrior!.side === side || (targetIdList && !targetIdList.includes(warrior!.id)),
  );
}

function setVisible(fight: FightTimeline, fighters: FightWarriorView[], visible: boolean, at: number, lock = 0) {
  const set = () => {
    for (const fighter of fighters) fighter.visible = visible;
  };
  fight.play(set, { at, lock });
}

/** The field darkens, but for those who are lit, or grows light again. */
function darken(fight: FightTimeline, isDark: boolean, lit: number[], at: number, frames: number, lock = 0) {
  const { field, record } = fight;
  const { darkness } = field;
  const most = record.mapLayer ? DARK_OVER_MAP : DARK;
  // It stays while the stage grows.
  const [width, height] = [ClientConfig.width + 2 * BEYOND, ClientConfig.designHeightMax + 2 * BEYOND];
  const shade = (frame: number, isLast: boolean) => {
    const share = sineOut(frame, isDark ? 0 : 1, isDark ? 1 : -1, frames);
    darkness.graphics.clear();
    darkness.visible = isDark || !isLast;
    darkness.alpha = most * share;
    if (darkness.visible) darkness.graphics.drawRect(-BEYOND, -BEYOND, width, height, '#000000');
    const seen = 1 - most * share;
    for (const fighter of Object.values(field.fighters)) {
      // Who has stayed bright doesn't have to come out of the dark.
      if (!isDark) fighter.alpha = Math.max(fighter.alpha, seen);
      else if (!lit.includes(fighter.warrior!.id)) fighter.alpha = seen;
    }
  };
  fight.play(shade, { at, frames, lock });
}

/** The field darkens, the casters step forward, and their picture passes. */
export function translateHeji(
  fight: FightTimeline,
  { warriorIdList, targetIdList, skillId }: ActionWith<'warriorIdList' | 'targetIdList' | 'skillId'>,
) {
  const casters = viewsOf(fight, warriorIdList);
  const side = casters[0]?.warrior?.side;
  if (!side) return;
  const { regTime: start } = fight;
  const hidden = bystanders(fight, side, targetIdList);
  const targets = alive(fight).filter((fighter) => !hidden.includes(fighter));
  const lit = [...warriorIdList, ...targets.map(({ warrior }) => warrior!.id)];
  darken(fight, true, lit, start, DARKEN);
  setVisible(fight, casters, false, start);
  // The others stay until the picture opens: the field is never empty.
  const others = hidden.filter((fighter) => !casters.includes(fighter));
  setVisible(fight, others, false, start + PICTURE_DELAY);

  const places = FightLayout.getHejiPartnerPosList(side, casters.length);
  for (const caster of casters) {
    caster.hideHejiInfo(true);
    const place = caster.warrior!.isMajor() ? FightLayout.getHejiMajorPos(side, casters.length) : places.shift();
    if (place) caster.pos(place.x, place.y).standPoint = place;
  }

  const { field } = fight;
  const show = (frame: number) => {
    field.picture ??= FightTeamSkillEffect.show(viewsOf(fight, warriorIdList), skillId, PICTURE);
    field.picture.update(frame);
  };
  // It covers the whole game, so it must not outlive its scene.
  const end = () => {
    field.picture?.destroy();
    field.picture = null;
  };
  fight.play(show, { at: start + PICTURE_DELAY, frames: PICTURE, lock: PICTURE, end });
}

/** The casters run out of the picture; when it grows light, everybody stands where he belongs. */
export function translateHejiEnd(
  fight: FightTimeline,
  { warriorIdList, targetIdList }: ActionWith<'warriorIdList' | 'targetIdList'>,
) {
  const casters = viewsOf(fight, warriorIdList);
  const side = casters[0]?.warrior?.side;
  if (!side) return;
  const { regTime: start } = fight;
  const fighters = bystanders(fight, side, targetIdList);
  const [near, far] = [2, 5].map((cell) => FightLayout.getPosition(cell, side));
  const back = start + RUN_DELAY + RUN_LOCK;
  for (const caster of casters) {
    const { x, y } = caster;
    const { pos, side: own } = caster.warrior!;
    const away = new Point(x + STEPS_OUT * (far!.x - near!.x), y + STEPS_OUT * (far!.y - near!.y));
    fight.play(() => caster.removeHejiEffect(), { at: start });
    act(fight, caster, READY, '', start + FADE_DELAY);
    runTo(fight, caster, away, { at: start + RUN_DELAY, frames: RUN, lock: RUN_LOCK });
    const fade = (frame: number, isLast: boolean) => {
      caster.alpha = isLast ? 0 : sineOut(frame - 1, 1, -1, FADE);
    };
    fight.play(fade, { at: start + FADE_DELAY, frames: FADE, lock: FADE_LOCK });
    const cell = FightLayout.getPosition(pos, own);
    runTo(fight, caster, cell, { at: back, frames: 1, lock: 0 });
    const rest = () => {
      caster.visible = false;
      caster.hideHejiInfo(false);
    };
    fight.play(rest, { at: back });
  }
  // The others stand in the dark again before the casters have gone: the field is never empty.
  const others = fighters.filter((fighter) => !casters.includes(fighter));
  setVisible(fight, others, true, start + FADE_DELAY);

  darken(fight, false, warriorIdList, back + 1, LIGHTEN, LIGHTEN_LOCK);
  // They come out of the dark with the field, and the next action waits until they can be made out.
  setVisible(fight, fighters, true, back + 1, LIGHTEN_LOCK + FADE);
}
