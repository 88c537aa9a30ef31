/** People and demons in the cuts that screens show. */
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  line,
  type Point,
  polygon,
  pts,
  random,
  rect,
  shape,
  stroked,
  wash,
} from './draw';
import { type Being, beingOf, draw } from './figure';
import { heroHead } from './hero';
import { lookOf } from './look';
import { objects } from './object';
import { gold, ink, paper, quality, seal } from './tokens';
import { bitten } from './ui';

const picture = (width: number, height: number, body: string): Drawing => ({ width, height, body });

/** Where a being's head is, and how much room it needs against a bare one. */
function faceOf(being: Being): { x: number; y: number; room: number } {
  const { kind, id, form } = being;
  if (['hero', 'bare', 'held', 'lit'].includes(kind)) return heroHead(id);
  const [x, y] =
    kind === 'demon'
      ? { brute: [18, -124], serpent: [26, -130], weaver: [18, -98], wraith: [10, -146] }[form]
      : [0, kind === 'spirit' ? -100 : -90];
  return { x, y, room: 1.26 };
}

/** The sky behind a head, and what hangs in it. */
const skies = {
  day: { sky: ['#C9D3C8', '#EADBBB'], disc: seal[500] },
  night: { sky: ['#1F2743', '#55577F'], disc: '#F4D98E' },
  water: { sky: ['#8FBBC2', '#DDE7D6'], disc: '#FBF8EA' },
};

/** Round portrait before a disc; rings around it are skins. */
export function head(id: string, size = 96): Drawing {
  const being = beingOf(id);
  const r = size / 2;
  const { x, y, room } = faceOf(being);
  const scale = r / (36.5 * room);
  const { sky, disc } = skies[(being.kind === 'hero' && lookOf(being.id).sky) || 'day'];
  const body =
    circle(r, r, r, wash([0, sky[0]], [1, sky[1]])) +
    circle(r * 1.35, r * 0.8, r * 0.62, disc, 'opacity=".85"') +
    at(r * 0.96 - x * scale, r * 1.04 - y * scale, draw(being), scale);
  return picture(size, size, clipped(`M0 ${r}a${r} ${r} 0 1 0 ${size} 0a${r} ${r} 0 1 0 ${-size} 0Z`, body));
}

/** All of a small creature, in a square. */
export const whole = (id: string, size: number): Drawing =>
  picture(size, size, at(size / 2, size * 0.95, draw(beingOf(id)), size / 202));

const TORN = polygon(
  pts(
    '-34 -36, -8 -41, 3 -35, 30 -39, 37 -14, 31 -5, 39 6, 22 13, 24 24, 8 26, 2 39, -14 33, -33 37, -39 10, -33 0, -40 -14',
  ),
);

/** As an item: the card that brings him, or with `torn` a piece of one. */
export function likeness(id: string, size: number, torn: boolean): Drawing {
  const being = beingOf(id);
  const { x, y, room } = faceOf(being);
  const scale = 1.02 / room;
  const outline = torn ? TORN : bitten(-32, -41, 64, 80, 7);
  const face =
    rect(-48, -48, 96, 96, wash([0, '#C9D3C8'], [1, '#EADBBB'])) +
    at(-1 - x * scale, -1 - y * scale, draw(being), scale);
  const edge = stroked(outline, ink[900], 6.4) + stroked(outline, torn ? paper[50] : gold[300], 3.2);
  const shard = torn ? at(-27, 25, objects.shard, 0.56) : '';
  return picture(size, size, at(size / 2, size / 2, clipped(outline, face) + edge + shard, size / 96, torn ? 0 : -5));
}

/** Against most people. Where one fills his picture, the largest are drawn smaller, and a child larger. */
const sizeOf = ({ kind, id }: Being) => (kind === 'hero' ? (lookOf(id).size ?? 1) : 1);

/** Whole figure for half the stage, its feet near the lower edge. */
export function body(id: string): Drawing {
  const being = beingOf(id);
  return picture(640, 760, at(310, 740, draw(being, { pen: 1.3 }), 3.2 / Math.max(1, sizeOf(being))));
}

/** Speaker of a dialogue, from the belt up. Demons are as wide as they are high, so more of them shows. */
export function bust(id: string): Drawing {
  const being = beingOf(id);
  const figure = draw(being, { pen: 1.3 });
  return picture(
    480,
    560,
    being.kind === 'hero' ? at(226, 862, figure, 3.8 / sizeOf(being)) : at(236, 630, figure, 2.4),
  );
}

/** Picture of a card, without its frame, name and stars. The disc has the colour of the quality. */
export function card(id: string, grade: number, width = 166, height = 284): Drawing {
  const being = beingOf(id);
  const { line: color, deep } = quality[grade] ?? quality[0];
  const scale = Math.max(width / 166, height / 284);
  const ridge = (top: number, seed: string) => {
    const r = random(seed + id);
    const p = Array.from({ length: 9 }, (_, i): Point => [(i / 8) * 166, top - between(r, 0, 44)]);
    return `${line(p)}V284H0Z`;
  };
  const markup =
    rect(0, 0, 166, 284, wash([0, '#EFE5CB'], [0.7, '#D9CAA4'])) +
    rect(0, 0, 166, 284, color, 0, 'opacity=".22"') +
    circle(96, 96, 60, wash([0, color], [1, deep])) +
    shape(ridge(176, 'far'), deep, 'opacity=".3"') +
    shape(ridge(214, 'near'), deep, 'opacity=".5"') +
    at(72, 372, draw(being), 1.62 / sizeOf(being)) +
    rect(0, 170, 166, 114, wash([0, deep, 0], [0.42, deep, 0.94], [1, ink[900]]));
  // Nothing may show in the bitten corners of the frame.
  const outline = bitten(1, 1, width - 2, height - 2, 13);
  return picture(width, height, clipped(outline, at((width - 166 * scale) / 2, 0, markup, scale)));
}
