/** Artifacts as their suits show them, and the disc of stars on which the protagonist's own lie. */
import { at, circle, clipped, type Drawing, glow, rect, stroked, wash } from '../../../art/draw';
import { count, turn } from '../../../art/marks';
import { disc, fog, ground, landscape, moods, mountains } from '../../../art/scene';
import { pine, plum } from '../../../art/scenery';
import { gold, ink, quality } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { partOf, suits } from '../artifacts';
import { artifactThings } from './artifacts';

const suitNamed = (id: string) => suits.find((suit) => suit.id === Number(id));
const thing = (suitId: number, slot: number) => artifactThings[partOf(suitId, slot).icon];

/** A tile with the first two of its artifacts. */
export function tile(id: string): Drawing | null {
  const suit = suitNamed(id);
  if (!suit) return null;
  const [width, height] = [160, 104];
  const { line, deep } = quality[suit.color - 1];
  const view =
    rect(0, 0, width, height, wash([0, ink[900]], [1, deep])) +
    circle(66, 46, 92, glow([0, line, 0.75], [1, line, 0])) +
    mountains(width, 92, 46, ink[900], suit.name, { alpha: 0.45, peaks: 3 }) +
    at(104, 42, thing(suit.id, 3), 0.8) +
    at(56, 42, thing(suit.id, 1), 0.96, -8) +
    rect(0, 62, width, 42, wash([0, ink[900], 0], [0.5, ink[900], 0.85]));
  return { width, height, body: clipped(bitten(1, 1, width - 2, height - 2, 9), view) };
}

/** All four around a light of their quality. */
export function group(id: string): Drawing | null {
  const suit = suitNamed(id);
  if (!suit) return null;
  const { line } = quality[suit.color - 1];
  const places = [
    { x: 210, y: 92, size: 1.7, slot: 1 },
    { x: 96, y: 196, size: 1.5, slot: 4 },
    { x: 324, y: 196, size: 1.5, slot: 2 },
    { x: 210, y: 268, size: 2.1, slot: 3 },
  ];
  return {
    width: 420,
    height: 360,
    body:
      circle(210, 180, 178, glow([0, '#FFF6DC', 0.8], [0.45, line, 0.5], [1, line, 0])) +
      circle(210, 180, 150, 'none', `stroke="${gold[300]}" stroke-width="2.5" opacity=".8"`) +
      circle(210, 180, 138, 'none', `stroke="${gold[300]}" stroke-width="1.5" opacity=".6" stroke-dasharray="4 9"`) +
      places.map(({ x, y, size, slot }) => at(x, y, thing(suit.id, slot), size)).join(''),
  };
}

const drawn = (width: number, alpha = 1) => `stroke="${gold[300]}" stroke-width="${width}" opacity="${alpha}"`;

/** The marks of the hours. */
export function ring(): Drawing {
  const marks = count(48, (i) => {
    const a = (i * Math.PI) / 24;
    const [[x, y], [x2, y2]] = [turn(a, 222), turn(a, i % 4 ? 212 : 202)];
    return stroked(`M${270 + x} ${270 + y}L${270 + x2} ${270 + y2}`, gold[300], i % 4 ? 2 : 4, 'opacity=".8"');
  });
  const stars = count(24, (i) => {
    const [x, y] = turn(i * 2.4, 60 + ((i * 37) % 120));
    return circle(270 + x, 270 + y, 1.6 + (i % 3), '#FFF6DC', 'opacity=".85"');
  });
  return {
    width: 540,
    height: 540,
    body:
      circle(270, 270, 262, glow([0, '#F4D79A', 0.5], [0.7, '#8F7BD0', 0.28], [1, '#8F7BD0', 0])) +
      circle(270, 270, 228, '#3A3160', drawn(3, 0.9)) +
      marks.join('') +
      circle(270, 270, 196, 'none', drawn(2)) +
      stars.join(''),
  };
}

/** The paths between the places of the artifacts. */
export const paths = (): Drawing => ({
  width: 540,
  height: 540,
  body:
    stroked('M270 74L466 270L270 466L74 270Z', gold[300], 3, 'opacity=".75"') +
    stroked('M270 74V466M74 270H466', gold[300], 1.6, 'opacity=".4"') +
    circle(270, 270, 84, wash([0, '#1D1B3A'], [1, '#3B2E58']), drawn(3)),
});

/** Artifacts in the moonlight, over the bag. */
export function shelf(): Drawing {
  const [width, height] = [720, 300];
  const things = suits.flatMap(({ id, color }, i) => {
    const [x, y, size] = [96 + i * 176, 150, 1.5];
    return [
      circle(x, y, 96, glow([0, quality[color - 1].line, 0.7], [1, quality[color - 1].line, 0])),
      at(x, y, thing(id, i + 1), size),
    ];
  });
  return {
    width,
    height,
    body:
      rect(0, 0, width, height, wash([0, '#10142B'], [1, '#4E4A7C'])) +
      disc(360, 110, 84, { ...moods.night, disc: '#F6E3B4' }, 'shelf') +
      mountains(width, 250, 130, '#171A33', 'shelf', { alpha: 0.7, peaks: 5 }) +
      fog(width, 170, 130, '#A9A2CC', 0.6) +
      things.join('') +
      rect(0, 220, width, 80, wash([0, ink[900], 0], [1, ink[900], 0.8])),
  };
}

/** Where a demon waits, before the evening sun. */
export function den(): Drawing {
  const [width, height] = [648, 352];
  const { dusk } = moods;
  return {
    width,
    height,
    body:
      landscape(width, 330, dusk, 'den', 0.6, { x: 164, y: 168, r: 116 }) +
      ground(width, 262, height, dusk, [], 'den') +
      pine(612, 330, 1.5, dusk, 'den') +
      plum(20, 340, 1.3, 'den'),
  };
}

/** A terrace over the clouds at night. */
export function terrace(): Drawing {
  const [width, height] = [720, 1580];
  const stars = count(120, (i) => {
    const [x, y] = [(i * 197) % width, (i * 331) % 900];
    return circle(x, y, 0.8 + (i % 4) * 0.45, '#F4E9D2', `opacity="${0.3 + (i % 5) * 0.13}"`);
  });
  return {
    width,
    height,
    body:
      rect(0, 0, width, height, wash([0, '#10142B'], [0.5, '#2E3A66'], [0.75, '#8A7FA6'], [1, '#3B3157'])) +
      stars.join('') +
      disc(360, 640, 196, { ...moods.night, disc: '#F6E3B4' }, 'artifacts') +
      mountains(width, 930, 320, '#171A33', 'artifacts far', { alpha: 0.4, peaks: 4, steep: 0.9 }) +
      fog(width, 760, 240, '#B9B2D6', 0.55) +
      mountains(width, 1050, 240, '#171A33', 'artifacts near', { alpha: 0.75, peaks: 5 }) +
      fog(width, 940, 260, '#A9A2CC', 0.8) +
      rect(0, 1130, width, 450, wash([0, '#6A6290'], [1, '#2A2545'])),
  };
}
