/*
 * Paints the mill valley by night. The land is built up in day colours from back to front: sky and
 * stars, meadow and trails, the great stone and the terraces, the stream, then buildings, cliffs
 * and plants. Two layers of dark are laid over that, and the lights and mist follow. This order
 * matters, because light laid before the dark would be dulled by it. The helpers below draw what
 * only this place has; they either lay their picture on the ground themselves or return a prop to
 * be put.
 */
import {
  between,
  blob,
  circle,
  edge,
  oval,
  type Point,
  pick,
  pts,
  type Random,
  rect,
  shape,
  stroked,
  wash,
} from '../../../../art/draw';
import {
  alpha,
  d,
  deck,
  glitter,
  horizon,
  light,
  meadow,
  mist,
  type Palette,
  paving,
  rock,
  times,
  trails,
  water,
} from '../../../../art/places/land';
import { along, Painting } from '../../../../art/places/Painting';
import { bamboo, boulder, bush, crag, leaves, pine, reeds, tree } from '../../../../art/places/plants';
import * as things from '../../../../art/places/things';
import { ink, paper } from '../../../../art/tokens';
import { box } from '../../../../art/walkable';

/** The land is painted as by day, and the night is laid over it: demons are ink, and must be seen against it. */
export const night: Palette = {
  sky: ['#121927', '#3F5566'],
  hill: '#101A28',
  mist: '#9DB4B8',
  disc: '#F6E3AF',
  ground: '#7DA896',
  path: '#D9DCC6',
  leaf: '#2F5A4C',
  shallow: '#8FC0C0',
  deep: '#2F6478',
  blooms: ['#FCF6E8', '#B9C8F0'],
};
/**
 * Also used by the battlefield of this place, so both nights have the same tone.
 */
export const DARK = '#06184A';
const HORIZON = 400;

/** 石磨谷 by night: cliffs all round, a waterfall that drives the mill, the quarry, and the great stone in the ground. */
export function mill(width: number, height: number): Painting {
  const p = new Painting(
    'mill',
    width,
    height,
    '900 690, 1400 680, 1900 700, 2280 720, 2320 1060, 2700 1240, 2800 1520, 2660 1760, 2200 1760, 1900 1660, 1000 1680, 760 1900, 260 1920, 220 1660, 400 1420, 760 1260, 860 1000',
  );
  const { r } = p;
  horizon(p, HORIZON, night, { x: 2080, y: 140, r: 84 });
  // The stars: spots in the top 130 of the sky, about 110 apart, each a dot of radius 1 to 2.4.
  p.lay(
    box(0, 0, width, 200),
    p
      .spots(box(0, 0, width, 130), 110)
      .map(([x, y]) => circle(x, y, between(r, 1, 2.4), paper[50], alpha(0.7)))
      .join(''),
  );
  // The meadow starts 30 above the horizon, at 370.
  meadow(p, HORIZON - 30, night);
  trails(
    p,
    night,
    '-80 1900, 200 1860, 420 1780, 640 1560, 900 1440, 1300 1500, 1800 1510, 2240 1530',
    '900 1440, 1020 1160, 1040 900, 1120 780, 1500 770, 1800 780, 2060 850, 2100 1100, 2040 1340, 2060 1510',
  );
  paving(p, '1150 1270, 1620 1260, 1640 1420, 1400 1450, 1160 1420', ['#AEB5A8', '#BCC1B2', '#A3ACA2']);
  paving(p, '380 1420, 640 1330, 800 1400, 700 1520, 420 1560', ['#AEB5A8', '#BCC1B2', '#A3ACA2']);
  // Laid as ground and not put as a prop, so one can stand on it.
  greatStone(p, 2480, 1510);
  fields(p, 980, 1760);

  // The stream starts at the foot of the fall near y 560 and leaves the map in the south. Its
  // corners are kept for the reeds and boulders along it.
  const stream = water(
    p,
    '1500 560, 1660 520, 1820 570, 1790 660, 1730 720, 1740 880, 1850 1060, 1880 1280, 1830 1420, 1830 1600, 1920 1800, 2060 1980, 2040 2360, 1740 2360, 1800 2020, 1720 1820, 1700 1600, 1700 1400, 1650 1260, 1660 1060, 1620 880, 1610 720, 1520 660',
    night,
  );
  // Takes the moon's colour, so the two change together.
  glitter(p, 1910, 1990, night.disc);
  // The stream runs from about x 1612 to 1737 here, and the boards reach over 40 beyond each bank.
  deck(p, 1570, 730, 1786, 836, 'across');
  // The second crossing, for the lower trail at y 1500; the water lies between x 1700 and 1830.
  deck(p, 1660, 1450, 1876, 1566, 'across');

  p.put(1660, 560, waterfall(330));
  // The two crags stand either side of the fall and slightly lower on the map, at y 576 and 582
  // against its 560.
  p.put(1506, 576, crag(r, 104, 400));
  p.put(1816, 582, crag(r, 104, 370));
  p.put(1430, 1270, things.house(2.2, 5, { floors: 2, sign: '石磨', lit: true }));
  p.put(1750, 1290, things.waterWheel(128));
  p.put(1250, 1340, things.sacks());
  p.put(1590, 1370, things.millstones(62));
  p.put(560, 1270, things.cottage(true));
  p.put(330, 1440, things.blocks());
  p.put(740, 1250, things.millstones(54, 3));
  p.put(220, 1560, things.millstones(70, 1));
  p.put(190, 1760, things.signpost('石磨谷'));
  p.put(1130, 660, things.shrine());
  p.put(2200, 690, things.millstones(60, 1));
  for (const [x, y] of pts('1570 1810, 1650 1930, 860 1990')) p.put(x, y, things.haystack(r));
  for (const x of [1100, 1380]) p.put(x, 1740, things.fence(230));
  for (const [x, y] of pts('2360 1090, 2520 1150, 2680 1220, 2830 1360, 2880 1560'))
    p.put(x, y, boulder(r, 46, between(r, 120, 170)));

  // One list for the posts and for their light, so that a moved lamp takes its glow along.
  const lamps = pts('500 2090, 830 1070, 1940 1400, 1400 680, 2340 930, 1130 1400, 2140 1930');
  for (const [x, y] of lamps) p.put(x, y, things.lampPost(true));

  // Each string is the foot of a row of cliffs, along which a crag is set every 150.
  const cliffs = [
    '-40 760, 300 640, 760 600, 1100 540, 1440 550',
    '1940 560, 2300 560, 2620 720, 3080 860',
    '-40 1260, 200 1120, 480 960, 700 860',
    '2600 980, 3080 1180',
  ];
  // Shifting each foot by up to 20 and varying the size keeps the row from looking like a fence.
  for (const [x, y] of cliffs.flatMap((foot) => along(pts(foot), 150))) {
    p.put(x, y + between(r, -20, 20), crag(r, between(r, 110, 140), between(r, 220, 380)));
  }
  // Pine is listed twice, so it comes up twice as often as bamboo or a tree.
  const wild = (r: Random) =>
    pick(r, [() => pine(r, night), () => pine(r, night), () => bamboo(r, night), () => tree(r, leaves.deep)])();
  for (const grove of [
    box(0, 700, 860, 1000),
    box(0, 1300, 200, 1700),
    box(2350, 700, width, 1000),
    box(2100, 2000, width, height + 160),
    box(0, 2150, 900, height + 160),
    box(2860, 1600, width, 2000),
  ]) {
    p.scatter(grove, 190, wild);
  }
  p.line(stream, 110, (r) => (r() < 0.3 ? reeds(r, 80) : boulder(r, 18 + r() * 18)));
  // Three areas, not one, so that below y 1740 the strip between x 900 and 1960, with the
  // terraces, gets no boulders or bushes.
  for (const wilds of [box(0, 600, width, 1740), box(0, 1740, 900, height), box(1960, 1740, width, height)]) {
    p.scatter(wilds, 170, (r) => (r() < 0.45 ? boulder(r) : bush(r, leaves.deep)));
  }

  // Fades in over the first 8 in 100 of its height and then stays even. On a map 2160 high that
  // would be from y 160 to 320, so the sky keeps its own colours.
  const dark = (depth: number) =>
    rect(0, 160, width, height - 160, wash([0, DARK, 0], [0.08, DARK, depth], [1, DARK, depth]));
  // This layer comes after the last picture laid on the ground. With the veil over it the ground
  // keeps 0.74 × 0.86, about 64 in 100, of its own colour.
  p.lay(box(0, 160, width, height), dark(0.26));
  p.veil(box(0, 160, width, height), dark(0.14));
  // Shifted by 20 and -10 from the foot of the post to sit at the lamp's side.
  for (const [x, y] of lamps) light(p, x + 20, y - 10, 210);
  // The lit windows of the mill, then of the cottage and the shrine; each goes with a thing put
  // above and has to move with it.
  light(p, 1430, 1330, 380);
  light(p, 540, 1330, 240);
  light(p, 1130, 680, 130);
  mist(p, night, '1380 520, 200 720, 2380 700, 2560 1840, 60 1180, 1700 2060');
  return p;
}

/** It falls between two cliffs into its own foam. */
function waterfall(high: number) {
  // Y counts upward from the foot as negative. With a height of 330 the first streak runs from
  // -316 to -217, leaves a gap of 26, and goes on from -191 to -92.
  const streaks = times(9, (i) => d`M${i * 13 - 52} ${-high + 14 + (i % 3) * 30}v${high * 0.3}m0 26v${high * 0.3}`);
  // The foam is largest in the middle, radius 24, and shrinks by 3 with each step to 12 at the
  // ends.
  const foam = times(9, (i) => circle(i * 22 - 88, 6 + (i % 2) * 10, 24 - Math.abs(i - 4) * 3, paper[50], alpha(0.9)));
  const body =
    shape(d`M-160 0V${30 - high}L-60 ${-high}H60L160 ${30 - high}V0Z`, wash([0, '#3F6668'], [1, '#2A3F48']), edge()) +
    shape(
      d`M-56 ${-high}Q0 ${-high - 14} 56 ${-high}Q72 ${-high * 0.5} 74 10H-74Q-72 ${-high * 0.5} -56 ${-high}Z`,
      wash([0, '#8FC0C0'], [1, '#F0F6EE']),
    ) +
    stroked(streaks.join(''), paper[50], 3.4, alpha(0.8)) +
    foam.join('');
  // The half width matches the rock's foot, which runs from -160 to 160.
  return { body, half: 160, high };
}

/** A millstone as wide as a yard, sunk into the ground until one can walk on it. */
function greatStone(p: Painting, x: number, y: number): void {
  const [rx, ry] = [270, 180];
  // Eight fields of grooves, each turned against the one before.
  const grooves = times(32, (i) => {
    // Four parallel grooves make a field and every field is turned by 45 degrees. Groove 5 belongs
    // to the second field, at an offset of 0.16.
    const [angle, off] = [(Math.floor(i / 4) * Math.PI) / 4, (i % 4) * 0.16];
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    // Turns the point on a circle of radius 1 and only then stretches it to the oval, so the
    // grooves are flattened just like the stone.
    const on = (out: number) => d`${x + (out * cos - off * sin) * rx} ${y + (out * sin + off * cos) * ry}`;
    // Starts outside the hub of radius 0.17 and ends on a circle of about 0.94. For an offset of
    // 0.16 that is from 0.26 to 0.92.
    return `M${on(Math.max(0.22, off + 0.1))}L${on(Math.sqrt(0.88 - off ** 2))}`;
  });
  p.lay(
    box(x - rx, y - ry, x + rx, y + ry),
    oval(x, y + 14, rx + 22, ry + 16, ink[900], alpha(0.2)) +
      oval(x, y + 14, rx, ry, rock.dark, edge(2.6)) +
      oval(x, y, rx, ry, wash([0, '#D5D6C6'], [1, '#B2B8AC']), edge(2.6)) +
      stroked(grooves.join(''), rock.dark, 4, alpha(0.6)) +
      oval(x, y, rx * 0.17, ry * 0.17, rock.plain, edge(2)),
  );
}

/** Terraces of ripe grain, one below the other. */
function fields(p: Painting, left: number, top: number): void {
  for (const row of [0, 1, 2]) {
    // Each terrace is 112 deep and the next begins 138 lower, which leaves a path between them.
    const [x, y, long] = [left + [30, -30, 20][row], top + row * 138, [470, 560, 660][row]];
    const rim = (dy: number) =>
      times(6, (i): Point => [x + (long * i) / 5 + dy * 0.2, y + dy + Math.sin(i * 1.2) * 16]);
    // The lower rim is reversed so that the outline runs round the bed and does not cross itself.
    const bed = [...rim(10), ...rim(122).reverse()];
    const ears = p
      .spots(bed, 27)
      .map(([ex, ey]) => d`M${ex} ${ey}q0 -18 8 -26M${ex} ${ey}q-2 -12 -8 -20`)
      .join('');
    // The fill covers the inner half of the 16 wide stroke, so a bank of 8 remains round the bed.
    p.lay(bed, stroked(blob(bed), '#5F6A4C', 16) + shape(blob(bed), '#A8A262') + stroked(ears, '#E6D58E', 3));
  }
}
