/** The pictures of the protagonist's skills. */
import {
  at,
  circle,
  clipped,
  type Drawing,
  faded,
  pts,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { beingOf, draw } from '../../../art/figure';
import { type ObjectName, objects } from '../../../art/object';
import { landscape, type Mood, mistBand, moods } from '../../../art/scene';
import { ledge, pine, plum } from '../../../art/scenery';
import { gold, ink, jade, lacquer, onPaper, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { row } from '../../../sheets';
import { firstForms, PROTAGONIST } from '../heroes';

const line = (color: string, width: number) => `stroke="${color}" stroke-width="${width}"`;

const figure = (warriorId: number, action: 'attack' | 'skill', pen: number) =>
  draw(beingOf(String(firstForms.find((form) => form.warriorId === warriorId)!.assets)), { action, moment: 0.35, pen });

const framed = (width: number, height: number, view: string): Drawing => ({
  width,
  height,
  body: clipped(bitten(0, 0, width, height, 14), view) + stroked(bitten(2, 2, width - 4, height - 4, 13), gold[700], 4),
});

const moodOf = (id: string): Mood => [moods.dusk, moods.dawn, moods.night, moods.day][(Number(id) + 1) % 4];

/** The first group of a team skill strikes before the disc. The left half is for its name. */
export function teamBanner(id: string): Drawing | null {
  const group = row('teamSkill', Number(id), 0)?.groups?.[0];
  if (!group) return null;
  const [w, h] = [680, 300];
  const mood = moodOf(id);
  const figures = group.map((hero, i) =>
    at(404 + (i * 170) / (group.length - 1), 322 - 10 * i, figure(hero, i ? 'skill' : 'attack', 1.6), 1.3),
  );
  return framed(
    w,
    h,
    landscape(w, h * 1.1, mood, `team${id}`, 0.66, { x: 510, y: 130, r: 104 }) +
      mistBand(10, 190, 320, mood.mist, id, 0.7) +
      figures.reverse().join(''),
  );
}

/** Behind the figures of its detail. Short stages cut off the top. */
export function teamGround(id: string): Drawing {
  const [width, height] = [720, 1100];
  const mood = moodOf(id);
  const view =
    landscape(width, height, mood, `team${id}`, 0.74, { x: 384, y: 640, r: 200 }) +
    mistBand(-60, 800, 340, mood.mist, id, 0.7) +
    mistBand(460, 720, 320, mood.mist, `${id}b`, 0.6);
  return { width, height, body: fadingFoot(width, height, 0.93, view) };
}

/** Fades into the page from there on down, a share of the height. */
function fadingFoot(width: number, height: number, from: number, view: string): string {
  const fade = rect(0, 0, width, height, wash([from, '#FFF'], [1, '#FFF', 0]));
  return `<mask id="foot">${fade}</mask><g mask="url(#foot)">${view}</g>`;
}

/** Over his skills: he practises on a ledge. */
export function practice(): Drawing {
  const [width, height] = [720, 560];
  const mood = moods.dawn;
  const view =
    landscape(width, height, mood, 'practice', 0.7, { x: 500, y: 260, r: 130 }) +
    ledge(560, 366, 340, mood, 3) +
    pine(70, 500, 1.5, mood, 8) +
    plum(696, 364, 1, 5) +
    at(520, 364, figure(PROTAGONIST, 'attack', 1.8), 0.98) +
    mistBand(110, 390, 260, mood.mist, 'practice', 0.8);
  return { width, height, body: fadingFoot(width, height, 0.86, view) };
}

export const colorHead = (): Drawing =>
  framed(616, 160, landscape(616, 190, moods.night, 'titles', 0.62, { x: 530, y: 54, r: 32 }));

/** The name of a group of skills, between two strokes of the brush. */
export function groupTitle(type: string): Drawing {
  const stroke = circle(52, 0, 4, seal[500]) + shape(ribbon(pts('62 0, 120 1, 206 0'), [6, 3.4, 0.5]), seal[500]);
  const name = text(3, 0, row('skillType', Number(type))?.name ?? '', {
    size: 30,
    align: 'middle',
    color: onPaper.text,
    gap: 6,
  });
  return { width: 420, height: 52, body: at(210, 26, stroke + at(0, 0, stroke, '-1 1') + name) };
}

const trends: Record<string, [glyph: string, color: string]> = {
  1: ['攻', seal[700]],
  2: ['控', '#27486B'],
  3: ['輔', jade[700]],
};

export function trendMark(trend: string): Drawing | null {
  if (!trends[trend]) return null;
  const [glyph, color] = trends[trend];
  const body =
    circle(15, 15, 13.5, color, line(gold[300], 1.6)) +
    text(15, 15, glyph, { size: 18, align: 'middle', color: paper[50] });
  return { width: 30, height: 30, body };
}

/** An empty position has the shape of the skills that it takes. */
export function socket(kind: string): Drawing {
  const rim = `${line(gold[500], 2.5)} stroke-dasharray="7 5"`;
  const ground = wash([0, ink[900]], [1, lacquer[900]]);
  return {
    width: 96,
    height: 96,
    body: faded(0.9, kind === '1' ? circle(48, 48, 43, ground, rim) : rect(8, 8, 80, 80, ground, 0, rim)),
  };
}

const attributeThings: Record<string, ObjectName> = {
  hp: 'heart',
  phyAtt: 'sword',
  magAtt: 'fire',
  phyDef: 'shield',
  magDef: 'orb',
  agi: 'boots',
  luck: 'dice',
  cr: 'bolt',
  absDmg: 'fang',
};

export const attributeIcon = (key: string): Drawing | null =>
  attributeThings[key] ? { width: 32, height: 32, body: at(16, 16, objects[attributeThings[key]], 32 / 66) } : null;
