// The evening of the draws: lanterns with digits, and a hill where wishes hang in the trees.

import {
  at,
  circle,
  clipped,
  type Drawing,
  edge,
  glow,
  oval,
  pts,
  rect,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { drifting } from '../../../art/heads';
import { hero } from '../../../art/hero';
import { moods } from '../../../art/scene';
import { lamp, ledge, pine, plum } from '../../../art/scenery';
import { gold, ink, lacquer, seal } from '../../../art/tokens';
import { stage, street } from './paintings';

const EDGE = edge(2.6);
const BODY = 'M52 44C18 64 10 96 10 124C10 152 18 184 52 204H148C182 184 190 152 190 124C190 96 182 64 148 44Z';

/** Lit, with room for its digit; or under its cover. */
export function numberLantern(isCovered: boolean): Drawing {
  const fill = isCovered
    ? wash([0, '#B5402E'], [1, '#5E1A16'])
    : wash([0, '#FFF6D8'], [0.5, '#FFDF9A'], [1, '#F2A957']);
  const ribs = 'M70 44Q34 124 70 204M130 44Q166 124 130 204M100 44V204';
  const knot = isCovered
    ? at(100, 124, rect(-22, -22, 44, 44, gold[300], 4, EDGE) + rect(-11, -11, 22, 22, seal[700], 2), 1, 45)
    : '';
  return {
    width: 200,
    height: 270,
    body:
      (isCovered ? '' : circle(100, 124, 98, glow([0, '#FFE39A', 0.9], [1, '#FFC45E', 0]))) +
      stroked('M100 0V30', gold[500], 4) +
      shape(BODY, fill, EDGE) +
      clipped(
        BODY,
        stroked(ribs, isCovered ? '#3E0F0D' : '#E2A45A', 2.4, isCovered ? 'opacity=".8"' : 'opacity=".45"'),
      ) +
      [28, 204].map((y) => rect(48, y, 104, 18, lacquer[500], 5, EDGE) + rect(56, y + 6, 88, 4, gold[300])).join('') +
      pts('84 222, 100 222, 116 222')
        .map(([x]) => stroked(`M${x} 222V258`, seal[500], 5))
        .join('') +
      circle(100, 226, 7, gold[300], EDGE) +
      knot,
  };
}

export const luckyStreet = (mood = moods.night): Drawing =>
  stage(
    'newyear-lucky',
    mood,
    { x: 360, y: 700, r: 190 },
    street(1090, 'lucky-far', [
      [90, 1.1, 1],
      [330, 1.25, 2],
      [600, 1.1, 1],
    ]),
    street(1180, 'lucky', [
      [20, 1.5, 2],
      [690, 1.55, 2],
    ]),
    drifting('newyear-lucky', ['star', 'lantern', 'coin'], '70 220, 180 320, 560 330, 660 210, 400 240'),
    ...pts('170 1190, 560 1190').map(([x, y]) => lamp(x, y, 1.2, true)),
    at(300, 1158, hero(110104), 0.95),
    at(424, 1162, hero(110112), 0.9),
  );

export const wishHill = (mood = moods.night): Drawing =>
  stage(
    'newyear-wish',
    mood,
    { x: 380, y: 560, r: 170 },
    ledge(380, 1150, 1200, mood, 'newyear-wish'),
    plum(70, 1130, 2.5, 'newyear-wish'),
    plum(690, 1120, 2.1, 'newyear-wish-far'),
    pine(600, 1140, 1.1, mood, 'newyear-wish'),
    drifting('newyear-wish', ['letter', 'lantern'], '120 600, 220 700, 600 640, 500 760, 330 820, 660 830'),
    oval(360, 1180, 400, 40, ink[900], 'opacity=".2"'),
  );
