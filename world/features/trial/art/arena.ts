import { at, circle, clipped, type Drawing, edge, oval, rect, shape, stroked, wash } from '../../../art/draw';
import { type ObjectName, object, objects } from '../../../art/object';
import { landscape, mistBand, moods } from '../../../art/scene';
import { pine, plum } from '../../../art/scenery';
import { gold, ink, lacquer, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { archway, flag, wall, yard } from './props';

const WIDTH = 720;

/** Behind the three best. The lowest stage shows only its lower half. */
export function arenaYard(height = 800): Drawing {
  const mood = moods.dusk;
  const body =
    landscape(WIDTH, 760, mood, 'arena', 0.62, { x: 360, y: 190, r: 170 }) +
    mistBand(-50, 150, 330, mood.mist, 'arena', 0.75) +
    mistBand(470, 70, 300, mood.mist, 'yard', 0.75) +
    pine(60, 560, 1.5, mood, 'arena') +
    plum(668, 560, 1.5, 'arena') +
    wall(WIDTH, 596, 84) +
    yard(WIDTH, 596, 720, '#D9C7A2') +
    oval(360, 690, 340, 70, seal[700], `stroke="${gold[300]}" stroke-width="3"`) +
    archway(360, 600, 2.85, '競技') +
    flag(12, 500, 1.2, '') +
    flag(664, 500, 1.2, '');
  return { width: WIDTH, height, body: rect(0, 0, WIDTH, height, mood.sky[0]) + at(0, height - 720, body) };
}

/** Behind the badge of the player's tier. */
export function tierGround(width = 624, height = 210): Drawing {
  const mood = moods.dusk;
  const view =
    landscape(width, 300, mood, 'tier', 0.6, { x: 170, y: 112, r: 78 }) +
    mistBand(10, 156, 300, mood.mist, 'tier', 0.8) +
    flag(556, 226, 1.15, '武');
  const frame = stroked(bitten(1.5, 1.5, width - 3, height - 3, 13), gold[700], 3);
  return { width, height, body: clipped(bitten(0, 0, width, height, 14), view) + frame };
}

/** A round button with room for its name below it. */
export function arenaEntry(thing: string, width = 120): Drawing | null {
  if (!(thing in objects)) return null;
  const middle = width / 2;
  const ground =
    rect(0, 0, width, 96, ink[900], 0, 'opacity="0"') +
    circle(middle, 33, 28, wash([0, lacquer[500]], [1, lacquer[900]]), `stroke="${gold[300]}" stroke-width="2"`);
  return { width, height: 96, body: ground + object(thing as ObjectName, middle, 33, 0.68) };
}

/** Two teams change places. */
export function swapButton(size = 56): Drawing {
  const arrow = 'M-6 14V-6H-13L0 -19L13 -6H6V14Z';
  const plain = edge(1.6);
  const body =
    circle(0, 0, 26, wash([0, lacquer[500]], [1, lacquer[900]]), `stroke="${gold[300]}" stroke-width="2.4"`) +
    at(-8, 2, shape(arrow, gold[100], plain), 0.72) +
    at(8, -2, shape(arrow, gold[100], plain), 0.72, 180);
  return { width: size, height: size, body: at(size / 2, size / 2, body) };
}
