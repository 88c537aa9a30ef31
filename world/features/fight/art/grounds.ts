/** The grounds of fights that belong to no place of the story: each kind of trial has its own. */
import { at, circle, type Drawing, edge, oval, pts, rect, ribbon, shape, stroked, wash } from '../../../art/draw';
import { dimmed, field, fieldPicture, HORIZON, parted } from '../../../art/places/battlefield';
import { alpha, birds, haze, lotus, mist, type Palette, paving, times, water } from '../../../art/places/land';
import type { Painting, Prop } from '../../../art/places/Painting';
import { bamboo, boulder, bush, crag, leaves, pine, plum, tree } from '../../../art/places/plants';
import * as things from '../../../art/places/things';
import { mistBand, moods } from '../../../art/scene';
import { fireflies } from '../../../art/scenery';
import { gold, ink, jade, paper, seal } from '../../../art/tokens';
import { box } from '../../../art/walkable';
import { crystal, morning } from '../../clan/art/places';
import { archway, blade, drum, dummy, flag, wall } from '../../trial/art/props';
import { crown } from '../../trial/art/tree';

const day: Palette = { ...moods.day, shallow: '#BBD8C6', deep: '#5B9396', blooms: [paper[50], '#F5C86A'] };
const dusk: Palette = { ...moods.dusk, shallow: '#E0B78C', deep: '#7C5A5E', blooms: [paper[50], '#E9A08C'] };
const dream: Palette = {
  sky: ['#3A2F63', '#C98FA6'],
  hill: '#2C3158',
  mist: '#D7C6DE',
  disc: '#FBE6B4',
  ground: '#8F9FB8',
  path: '#DCD8E4',
  leaf: '#4B4A7C',
  shallow: '#A9CFD6',
  deep: '#3F6E8C',
  blooms: [paper[50], '#E2A8E0', '#8FE0DA'],
};
const gloom: Palette = {
  sky: ['#1B1222', '#7A3A48'],
  hill: '#1B1222',
  mist: '#A8788A',
  disc: '#D2452B',
  ground: '#8A7480',
  path: '#B8A2A2',
  leaf: '#3C2A3C',
  shallow: '#8A5A68',
  deep: '#3A2230',
  blooms: ['#FF8A5A', '#E9A08C'],
};
const cave: Palette = {
  sky: ['#0E1D24', '#2F5E62'],
  hill: '#0E1D24',
  mist: '#8FC0B4',
  disc: '#BDF3EA',
  ground: '#6F9490',
  path: '#A9C2B4',
  leaf: '#1F4442',
  shallow: '#8FE0DA',
  deep: '#1F5660',
  blooms: ['#BDF3EA', '#F5C86A'],
};

/** Both sides stand within it. */
const YARD = '-60 700, 120 480, 400 440, 640 600, 780 860, 760 1130, 460 1260, 160 1180, -70 960';
const MIDDLE = { x: 352, y: 840 };
const slabs = { light: ['#DAD8C4', '#E4E1CE', '#CFCDB8'], warm: ['#E0C9A4', '#E9D5B2', '#D6BC96'] };

const stands = (body: string, half: number, high: number): Prop => ({ body, half, high });
/** It bears no word: names and buttons lie over it. */
const plainFlag = (color?: string) => stands(flag(0, 0, 1.5, '', color), 40, 250);
const drumOf = () => stands(drum(0, 0, 1.5), 50, 130);

/** In the day light stones would hide the lines of the formation. */
const shaded = (p: Painting) => dimmed(p, '#4A4632', 0.26);

/** On a low stage names and spirits stand before the gate's roof: its board hangs below them. */
const BOARD_HUNG = 54;

/** A yard of flagstones before a wall, whose gate says what is fought for. */
function walled(name: string, colors: Palette, words: string, tones: string[]): Painting {
  const p = field(name, colors);
  p.lay(box(0, 300, 720, 450), wall(720, HORIZON + 56, 62) + archway(470, HORIZON + 66, 1.25, words, BOARD_HUNG));
  paving(p, YARD, tones);
  return p;
}

function arena(): Painting {
  const p = walled('arena ground', day, '演武', slabs.light);
  const { r } = p;
  p.put(690, 500, plainFlag());
  p.put(610, 560, drumOf());
  p.put(70, 1230, stands(dummy(0, 0, 1.4, '#B98F5C'), 50, 180));
  p.put(170, 1300, stands(dummy(0, 0, 1.4, '#8F6540'), 50, 180));
  p.put(40, 480, plum(r, '#F7A8B4', 1.2));
  p.put(680, 1350, pine(r, day, 1.5));
  shaded(p);
  return p;
}

/** For those whom the whole world watches. */
function contest(): Painting {
  const p = walled('contest ground', dusk, '論劍', slabs.warm);
  const carpet = ribbon(pts('-60 1010, 190 880, 520 740, 800 640'), [104, 104, 104, 104]);
  p.lay(box(0, 600, 720, 1060), shape(carpet, seal[700], alpha(0.8)) + stroked(carpet, gold[300], 3, alpha(0.8)));
  for (const [x, y] of pts('650 540, 708 640, 40 1150, 120 1240')) p.put(x, y, plainFlag());
  p.put(240, 1320, drumOf());
  p.put(30, 500, things.lampPost(true));
  p.put(680, 1340, things.lampPost(true));
  return p;
}

/** High above the clouds: flagstones between balusters, and peaks no higher than one's feet. */
function terrace(): Painting {
  const p = field('terrace', morning, { x: 200, y: 250, r: 96 });
  const clouds = times(9, (i) =>
    mistBand((i % 3) * 260 - 110, 300 + Math.floor(i / 3) * 42, 330, paper[50], `terrace${i}`, 0.9),
  );
  p.lay(box(0, 270, 720, 480), clouds.join(''));
  paving(p, '-60 480, 200 440, 520 440, 790 480, 790 1680, -60 1680', slabs.light);
  // The last row of the other side stands before it.
  const posts = times(10, (i) => {
    const x = i * 80;
    return rect(x - 8, 388, 16, 74, '#C9C6B2', 3, edge(2)) + circle(x, 382, 10, i % 2 ? '#C9C6B2' : gold[300], edge(2));
  });
  const rail = rect(-10, 404, 740, 12, '#DAD8C4', 0, edge(2)) + rect(-10, 434, 740, 10, '#BAB8A6', 0, edge(2));
  p.lay(box(0, 376, 720, 466), rail + posts.join(''));
  birds(p, 430, 200, 6);
  p.put(650, 510, things.house(1.1, 4, { floors: 3, sign: '試煉' }));
  p.put(70, 1260, things.lampPost(true));
  p.put(690, 1350, pine(p.r, morning, 1.5));
  mist(p, morning, '-140 1360, 460 1420');
  shaded(p);
  return p;
}

function mirage(): Painting {
  const p = field('mirage ground', dream, { x: 240, y: 250, r: 110 });
  const { r } = p;
  parted(p, dream);
  water(p, '430 420, 860 410, 860 600, 680 570, 540 500', dream);
  water(p, '-140 1130, 60 1100, 210 1180, 300 1330, 260 1700, -140 1700', dream);
  haze(p, HORIZON, dream);
  lotus(p, '0 1180, 130 1190, 220 1320, 0 1360');
  p.put(660, 470, crystal(r));
  p.put(700, 660, crystal(r));
  p.put(40, 1110, crystal(r));
  p.put(690, 1330, plum(r, '#E2A8E0', 1.6));
  p.veil(box(0, 0, 720, 1580), fireflies(720, 420, 1380, 40, '#F0C7F2'));
  mist(p, dream, '-120 520, 420 1290');
  return p;
}

/** Whatever fell into the hands of the one who lives here. */
const bones = (): Prop =>
  stands(
    oval(0, 4, 74, 14, ink[900], alpha(0.25)) +
      times(5, (i) => {
        const rib = `M${i * 22 - 50} 2Q${i * 22 - 66} ${-70 - (i % 3) * 12} ${i * 22 - 22} ${-86 - (i % 3) * 10}`;
        return stroked(rib, ink[900], 11) + stroked(rib, '#E9DFC8', 7);
      }).join('') +
      at(66, -14, circle(0, 0, 21, '#E9DFC8', edge()) + circle(-7, 0, 5, ink[900]) + circle(8, 0, 5, ink[900])),
    90,
    100,
  );

function lair(): Painting {
  const p = field('lair', gloom, { x: 230, y: 240, r: 130 });
  const { r } = p;
  parted(p, gloom);
  water(p, '-140 1140, 80 1110, 220 1200, 300 1360, 260 1700, -140 1700', gloom);
  p.put(40, 470, crag(r, 90, 170));
  p.put(700, 560, crag(r, 100, 230));
  p.put(590, 500, plum(r, '#6B2438', 1.5));
  p.put(80, 1120, bones());
  p.put(270, 1300, boulder(r));
  p.put(680, 1330, plum(r, '#6B2438', 1.7));
  dimmed(p, '#1B1222', 0.42);
  p.veil(box(0, 0, 720, 1580), fireflies(720, 430, 1380, 34, '#FF8A5A'));
  return p;
}

/** Five discs around one: metal, wood, water, fire and earth. */
function spiritCircle(): Painting {
  const p = field('spirit circle', day, { x: 230, y: 260, r: 92 });
  const { x, y } = MIDDLE;
  const ring = (reach: number, color: string, width: number, more = '') =>
    oval(0, 0, reach, reach * 0.62, 'none', `stroke="${color}" stroke-width="${width}" ${more}`);
  const discs = ['#DDB973', '#7DB661', '#5FA3DA', '#E94B3C', '#A97A4C'].map((color, i) => {
    const angle = ((i * 72 - 90) * Math.PI) / 180;
    const [dx, dy] = [Math.cos(angle) * 330, Math.sin(angle) * 205];
    return oval(dx, dy + 6, 54, 34, ink[900], alpha(0.25)) + oval(dx, dy, 52, 32, color, edge(2.4));
  });
  p.lay(
    box(0, 560, 720, 1120),
    at(
      x,
      y,
      oval(0, 12, 440, 276, ink[900], alpha(0.16)) +
        oval(0, 0, 436, 270, wash([0, '#E4E1CE'], [1, '#C2C1AC']), edge(2.6)) +
        ring(400, gold[500], 4) +
        ring(330, jade[500], 5, 'stroke-dasharray="30 12" opacity=".6"') +
        ring(190, gold[500], 3) +
        discs.join(''),
      1,
      16,
    ),
  );
  p.put(690, 470, pine(p.r, day, 1.4));
  p.put(60, 1290, boulder(p.r));
  p.put(150, 1330, bush(p.r, leaves.fresh, '#F5C86A'));
  p.put(690, 1360, bamboo(p.r, day, 1.2));
  shaded(p);
  return p;
}

function swordArray(): Painting {
  const p = field('sword array', dusk, { x: 210, y: 250, r: 110 });
  parted(p, dusk);
  const swords = pts('470 440, 560 470, 640 520, 700 600, 30 1080, 90 1170, 180 1240, 290 1300, 690 1320, 600 1370');
  for (const [i, [x, y]] of swords.entries()) {
    p.put(x, y, stands(oval(0, 2, 26, 7, ink[900], alpha(0.25)) + blade(0, 0, 1, (i % 3) * 9 - 9), 24, 196));
  }
  return p;
}

function sacredTree(): Painting {
  const p = field('sacred tree', morning, { x: 230, y: 260, r: 120 });
  const { r } = p;
  parted(p, morning);
  const bark = wash([0, '#8A5F40'], [1, '#4A2F20']);
  const trunk =
    'M575 -10Q560 260 566 372Q540 470 410 522Q510 536 588 504Q566 586 506 646Q616 604 654 526Q690 604 800 620V-10Z';
  p.lay(
    box(340, 0, 720, 700),
    shape(trunk, bark, edge(2.6)) +
      stroked('M604 180Q590 300 566 430M640 160Q640 300 640 450M688 180Q700 320 736 440', '#3C2519', 3, alpha(0.5)) +
      stroked('M566 332Q646 372 734 332', ink[900], 17) +
      stroked('M566 332Q646 372 734 332', seal[500], 12),
  );
  const canopy = pts('470 150, 560 110, 650 160, 720 110, 520 220, 620 230, 720 240, 410 210, 690 300, 570 290');
  p.veil(box(340, 0, 720, 360), canopy.map(([x, y], i) => crown(x, y, 2, i % 2 ? 1 : -1)).join(''));
  p.put(40, 1140, bush(r, ['#FFE28A', '#D48A2C'], seal[500]));
  p.put(150, 1250, things.shrine());
  p.put(680, 1350, tree(r, ['#FFE28A', '#D48A2C'], 0.7));
  p.veil(box(0, 0, 720, 1580), fireflies(720, 420, 1380, 44, '#FFD65A'));
  shaded(p);
  return p;
}

function clanCamp(): Painting {
  const p = field('clan camp', morning, { x: 220, y: 270, r: 90 });
  const { r } = p;
  parted(p, morning);
  p.put(610, 500, things.house(1.15, 7, { floors: 2, sign: '仙盟' }));
  p.put(460, 470, plainFlag());
  p.put(706, 590, plainFlag());
  p.put(60, 1120, plainFlag('#3F6383'));
  p.put(150, 1220, drumOf());
  p.put(250, 1310, things.fence(150));
  p.put(690, 1350, pine(r, morning, 1.4));
  shaded(p);
  return p;
}

function street(): Painting {
  const p = field('street', dusk, { x: 180, y: 270, r: 84 });
  paving(p, '-60 880, 200 740, 520 590, 790 480, 790 760, 560 900, 240 1060, -60 1180', slabs.warm);
  p.put(560, 480, things.house(1.2, 3, { floors: 2, sign: '客棧', lit: true }));
  p.put(400, 440, things.lampPost(true));
  p.put(690, 590, things.jars());
  p.put(70, 1250, things.jars());
  p.put(170, 1300, things.cargo());
  p.put(680, 1350, things.lampPost(true));
  return p;
}

function cavern(): Painting {
  const p = field('cavern', cave, { x: 230, y: 240, r: 70 });
  const { r } = p;
  parted(p, cave);
  const teeth = times(13, (i) => {
    const [x, long] = [i * 62 - 20, 170 + ((i * 53) % 120)];
    return `M${x - 44} -10Q${x - 22} ${long * 0.7} ${x - 6} ${long}Q${x + 14} ${long * 0.7} ${x + 44} -10Z`;
  });
  p.lay(box(0, 0, 720, 300), shape(teeth.join(''), wash([0, '#0A1418'], [1, '#1F4442']), edge(2)));
  water(p, '-140 1140, 80 1110, 220 1200, 300 1360, 260 1700, -140 1700', cave);
  for (const [x, y, half, high] of [
    [20, 470, 90, 250],
    [470, 430, 80, 160],
    [600, 470, 90, 260],
    [710, 560, 90, 330],
  ]) {
    p.put(x, y, crag(r, half, high));
  }
  p.put(640, 600, crystal(r));
  p.put(270, 1290, crystal(r));
  p.put(690, 1340, boulder(r));
  dimmed(p, '#0A1820', 0.4);
  p.veil(box(0, 0, 720, 1580), fireflies(720, 420, 1380, 36, '#BDF3EA'));
  return p;
}

const grounds: Record<string, () => Painting> = {
  arena,
  contest,
  tower: terrace,
  mirage,
  lair,
  spirits: spiritCircle,
  swords: swordArray,
  tree: sacredTree,
  clan: clanCamp,
  street,
  cave: cavern,
};

/** Null for the open road, where all other fights happen. */
export function fightGround(name: string): Drawing | null {
  const ground = grounds[name]?.();
  return ground ? fieldPicture(ground) : null;
}
