/** What people have built and left lying in the places of the story, and the birds that live with them. */
import {
  at,
  between,
  circle,
  column,
  edge,
  glow,
  oval,
  pts,
  type Random,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../draw';
import { type ObjectName, object } from '../object';
import * as scenery from '../scenery';
import { gold, ink, paper, seal } from '../tokens';
import { alpha, d, rock, times, wood } from './land';
import type { Prop } from './Painting';
import { wetMark } from './plants';

/**
 * Shared by the thatch and the haystack, so that a change of these two colours shows on roofs and
 * hay alike.
 */
const STRAW = wash([0, '#E0C27E'], [1, '#A88347']);
/**
 * Light in a cottage window and in the shrine, and also the glow around the ferry's lamp.
 */
const WINDOW = '#FFD98A';

/**
 * Draws the path twice, first in ink and 3.6 wider, then in wood, which leaves an outline of 1.8
 * on both sides. Since the whole path is inked before the wood goes on, poles that cross within
 * one path join without a dark line between them.
 */
const pole = (path: string, width = 7) => stroked(path, ink[900], width + 3.6) + stroked(path, wood.plain, width);
const ripples = (half: number) =>
  stroked(d`M${-half} 4q${half} 16 ${half * 2} 0m${-half * 1.5} 16h${half}`, paper[50], 2.4, alpha(0.6));

/** Under a roof that grows narrow to its ridge. */
const roofed = (body: string, half: number, high: number): Prop => ({
  body,
  half,
  high,
  outline: pts(
    `${-half * 0.6} ${-high}, ${half * 0.6} ${-high}, ${half} ${-high * 0.55}, ${half} 12, ${-half} 12, ${-half} ${-high * 0.55}`,
  ),
});

/**
 * Without `floors` the house counts as having one. A further floor adds 58 to the height before
 * scaling, so two floors at size 1 make 112 + 58 = 170.
 */
export const house = (size: number, seed: number, look: { floors?: number; sign: string; lit?: boolean }) =>
  roofed(scenery.house(0, 0, size, seed, look), 100 * size, (112 + 58 * ((look.floors ?? 1) - 1)) * size);

/** A roof of straw, with its eaves at y = 0. */
function thatch(half: number, high: number): string {
  // The ridge is a little over half as wide as the eaves: 77 to either side where `half` is 138.
  const ridge = half * 0.56;
  // Twelve scallops, drawn from right to left in relative steps of `half / 6`, which add up to
  // `half * 2`. They have to follow the point `half 0` in the outline below, and their number and
  // step must change together, or the left slope starts from the wrong place.
  const fringe = times(12, () => d`q${-half / 12} 13 ${-half / 6} 0`).join('');
  // Straws fan out from ridge to eaves, the middle one (i = 7) upright. The remainders of 3 and 2
  // stagger both ends, so that they form no straight rows.
  const straws = times(
    15,
    (i) => d`M${((i - 7) / 7.5) * ridge} ${8 - high + (i % 3) * 9}L${((i - 7) / 8) * half} ${-6 - (i % 2) * 14}`,
  );
  // The outline goes along the ridge, down the right slope, back along the fringe and up the left
  // slope. The ridge roll comes last because it covers the upper edge of the straw.
  return (
    shape(
      `${d`M${-ridge} ${-high}H${ridge}Q${half * 0.76} ${-high * 0.4} ${half} 0`}${fringe}${d`Q${-half * 0.76} ${-high * 0.4} ${-ridge} ${-high}Z`}`,
      STRAW,
      edge(2.6),
    ) +
    stroked(straws.join(''), '#7A5A2C', 1.6, alpha(0.5)) +
    rect(-ridge - 8, -high - 9, ridge * 2 + 16, 18, '#9A7538', 9, edge(2.4))
  );
}

/**
 * `lit` changes nothing but the colour of the window, so a cottage has the same size and outline
 * by day and by night.
 */
export function cottage(lit = false): Prop {
  // Painted from back to front. The walls reach up to y = -128 and the eaves hang at -122, so the
  // thatch has to come last to hide the top of the wall. The dark strip over the upper 30 of the
  // wall is the shadow below it.
  const body =
    wetMark(150) +
    rect(-112, -14, 224, 16, rock.plain, 3, edge()) +
    rect(-102, -128, 204, 116, '#EADBBB', 0, edge()) +
    rect(-102, -128, 204, 30, ink[900], 0, alpha(0.16)) +
    stroked('M-98 -126V-16M98 -126V-16M-2 -126V-16', wood.dark, 8) +
    rect(22, -104, 54, 92, '#4B2D25', 0, edge()) +
    shape('M22 -104H76V-64H52V-90H46V-64H22Z', '#3F6383', edge(1.6)) +
    rect(-78, -96, 54, 46, lit ? WINDOW : paper[50], 0, `stroke="${wood.dark}" stroke-width="4"`) +
    stroked('M-60 -96v46M-42 -96v46M-78 -73h54', wood.dark, 2) +
    at(0, -122, thatch(138, 92));
  // These are the measures of the finished roof: 122 up to the eaves, 92 of thatch and about half
  // of the ridge roll. `roofed` puts its widest point at 0.55 of 222, which is 122 again, the
  // height of the eaves.
  return roofed(body, 134, 222);
}

/** A fisher's hut on its legs in the water. */
export const stiltHut = (): Prop => ({
  body:
    ripples(120) +
    pole('M-100 0V-60M-36 6V-60M36 6V-60M100 0V-60M-100 -8L-36 -52M100 -8L36 -52') +
    rect(-128, -66, 256, 16, wood.light, 3, edge()) +
    at(0, -64, cottage().body, 0.86),
  half: 128,
  high: 256,
});

/** An open shed in which a hull lies on trestles. */
export function boatShed(): Prop {
  // The order gives the depth: back wall and its boards, trestles, hull, then the posts in front
  // of the hull, and the roof over the tops of the posts. The sign is last because it spans y =
  // -150 to -116 and so crosses the eaves at -136.
  const body =
    wetMark(170) +
    rect(-126, -140, 252, 136, wash([0, '#3A2A24'], [1, '#74563C']), 0, edge()) +
    stroked(times(8, (i) => `M${-98 + i * 28} -138V-8`).join(''), ink[900], 1.6, alpha(0.35)) +
    pole('M-70 0L-52 -44L-34 0M34 0L52 -44L70 0', 5) +
    shape('M-108 -84Q0 -62 112 -92Q92 -36 44 -34H-52Q-94 -40 -108 -84Z', '#C29A66', edge(2.4)) +
    stroked('M-100 -66Q0 -46 102 -72M-56 -74V-36M0 -72V-34M56 -78V-36', wood.dark, 1.8) +
    pole('M-128 2V-140M128 2V-140', 10) +
    at(0, -136, thatch(166, 90)) +
    rect(-44, -150, 88, 34, '#1E1215', 3, `stroke="${gold[300]}" stroke-width="2.4"`) +
    text(0, -133, '船塢', { size: 24, align: 'middle', color: gold[100], gap: 3 });
  // The roof starts at 136, is 90 high and has a ridge roll that rises 9 more, together 235. A
  // change to the thatch above needs a change here too.
  return roofed(body, 158, 236);
}

/** The house of the earth god, as high as a child. */
export const shrine = (): Prop => ({
  body:
    wetMark(74) +
    rect(-54, -20, 108, 22, rock.plain, 3, edge()) +
    rect(-40, -92, 80, 74, rock.light, 0, edge()) +
    shape('M-20 -20V-62A20 20 0 0 1 20 -62V-20Z', '#3A2A24', edge(1.8)) +
    circle(0, -38, 7, WINDOW) +
    stroked('M-31 -78v46M31 -78v46', seal[500], 8) +
    shape(
      'M-68 -100Q-50 -86 -30 -88H30Q50 -86 68 -100Q40 -108 30 -130H-30Q-40 -108 -68 -100Z',
      wash([0, '#4A5660'], [1, '#20262F']),
      edge(),
    ),
  half: 62,
  high: 130,
});

/**
 * `reach` is the radius from which the paddles, both rings, the ripples and the measures of the
 * prop are worked out.
 */
export function waterWheel(reach: number): Prop {
  // Turns copies of a part about the hub at (0, 0), so the part must be drawn where it belongs at
  // angle 0. Sixteen paddles stand 22.5 degrees apart, beginning at 8, which keeps the wheel from
  // looking set square.
  const around = (count: number, part: string) =>
    times(count, (i) => at(0, 0, part, 1, (i * 360) / count + 8)).join('');
  // A circle made of two half arcs, since an SVG arc that ends where it starts draws nothing. It
  // is a path and no `circle` so that `pole` can outline it.
  const ring = (radius: number) =>
    pole(d`M${-radius} 0a${radius} ${radius} 0 1 0 ${radius * 2} 0a${radius} ${radius} 0 1 0 ${-radius * 2} 0`, 9);
  // Paddles lie under the spokes, the spokes under the rings, and the hub covers the middle where
  // the spokes cross.
  const wheel =
    around(16, rect(reach - 30, -9, 40, 18, wood.light, 2, edge(2))) +
    around(4, pole(`M${-reach + 10} 0H${reach - 10}`)) +
    ring(reach - 14) +
    ring(reach * 0.55) +
    circle(0, 0, 20, wood.dark, edge());
  // Seven blobs of foam from x = -66 to 66, whatever the reach. Radii go 15, 12, 9 and start
  // again.
  const spray = times(7, (i) => circle(i * 22 - 66, (i % 2) * 8 - 4, 15 - (i % 3) * 3, paper[50], alpha(0.85))).join(
    '',
  );
  // The hub sits at `14 - reach`, so the wheel dips 14 below the water line: with a reach of 100
  // it is at -86. The foam comes after the wheel and hides where it enters the water.
  return { body: ripples(reach) + at(0, 14 - reach, wheel) + spray, half: reach, high: reach * 2 };
}

/** Stones for a mill, one on the other: `reach` is that of the lower one. */
export function millstones(reach: number, count = 2): Prop {
  // Thickness of one stone. The stones are stacked by it, and the height of the prop counts it
  // once for each stone.
  const thick = reach * 0.3;
  // Built from the bottom up, so that a stone is painted over the face of the one below it.
  const stones = times(count, (i) => {
    // Each further stone is narrower by 0.14 of the reach. For a reach of 100 the lower one has
    // its face at -50 and the next at -80 with a radius of 86; its underside is at -50 again, so
    // it rests on the lower face.
    const [rx, top] = [reach * (1 - i * 0.14), -thick * (i + 1) - reach * 0.2];
    // Grooves run outwards and end 0.3 radians further round, which gives them their slant. The
    // factors for y are about 0.3 of those for x, the same flattening as the oval of the face, and
    // so the ends stay inside it.
    const grooves = times(14, (k) => {
      const angle = (k / 14) * Math.PI * 2;
      return d`M${Math.cos(angle) * rx * 0.26} ${top + Math.sin(angle) * rx * 0.08}L${Math.cos(angle + 0.3) * rx * 0.94} ${top + Math.sin(angle + 0.3) * rx * 0.28}`;
    });
    // The side comes first, with a lower edge that bulges towards the viewer. The face then covers
    // its straight top, and the grooves and the eye go on the face.
    return (
      shape(
        d`M${-rx} ${top}v${thick}A${rx} ${rx * 0.3} 0 0 0 ${rx} ${top + thick}v${-thick}Z`,
        wash([0, rock.plain], [1, rock.dark]),
        edge(),
      ) +
      oval(0, top, rx, rx * 0.3, rock.light, edge()) +
      stroked(grooves.join(''), rock.dark, 2) +
      oval(0, top, rx * 0.16, rx * 0.06, ink[700])
    );
  });
  // For two stones with a reach of 100 this gives 60 + 46 = 106, just enough for the far rim of
  // the upper face at 105.8.
  return { body: wetMark(reach * 1.2) + stones.join(''), half: reach, high: thick * count + reach * 0.46 };
}

/**
 * Here `size` goes into every offset and measure by itself, unlike in `sail`, which scales its
 * finished drawing.
 */
export const boat = (size: number): Prop => ({
  body:
    oval(0, 16 * size, 86 * size, 14 * size, ink[900], alpha(0.2)) +
    at(0, 14 * size, ripples(80 * size)) +
    scenery.boat(0, 0, size),
  half: 92 * size,
  high: 62 * size,
});

/**
 * Drawn at size 1 and scaled as a whole by `at`. `half` and `high` lie outside that call and must
 * be multiplied separately.
 */
export const sail = (size: number): Prop => ({
  body: at(
    0,
    0,
    ripples(40) +
      shape('M-38 -10H42Q30 6 -26 4Z', wood.dark) +
      shape('M-18 -16Q-26 -56 -8 -92L22 -78Q32 -46 26 -16Z', paper[100], 'stroke="#8E7B58"') +
      stroked('M2 -10V-96M-20 -36H27M-18 -58H26', '#8E7B58', 1.6),
    size,
  ),
  half: 42 * size,
  high: 96 * size,
});

/** A square net that is lowered into the water from a long pole. */
export const liftNet = (): Prop => ({
  body:
    ripples(70) +
    shape('M-76 -62Q0 20 76 -62Q0 -40 -76 -62Z', paper[100], `fill-opacity=".4" ${edge(1.4)}`) +
    stroked(
      'M-50 -56Q-24 -10 0 -20Q24 -10 50 -56M-24 -52L0 -20L24 -52M-54 -42Q0 -26 54 -42',
      ink[700],
      1.2,
      alpha(0.6),
    ) +
    pole('M-76 -62Q-50 -130 0 -140Q50 -130 76 -62', 3) +
    pole('M0 -142Q80 -170 170 -70', 5),
  half: 110,
  high: 160,
});

/**
 * The legs come before the plumage, which hides their upper ends.
 */
export const egret = (): Prop => ({
  body:
    ripples(20) +
    stroked('M-2 4V-40M8 2L12 -20L4 -42', ink[700], 2.2) +
    shape(
      'M-36 -36Q-24 -70 6 -68Q16 -72 8 -84Q0 -104 16 -108Q26 -108 26 -100Q12 -98 18 -86Q32 -62 14 -44Q-6 -34 -36 -36Z',
      paper[50],
      edge(1.6),
    ) +
    shape('M25 -105L46 -99L25 -99Z', '#E0A53C', edge(1)) +
    stroked('M-22 -46Q-6 -44 6 -56M12 -107L-4 -104', ink[700], 1.3) +
    circle(20, -103, 1.5, ink[900]),
  half: 30,
  high: 108,
});

/**
 * The ripples come first, so that the belly, which reaches down to y = 6, lies over the water
 * line.
 */
export const goose = (): Prop => ({
  body:
    ripples(30) +
    shape(
      'M-34 -24Q-14 -20 6 -22Q8 -56 22 -54Q32 -52 28 -42Q20 -42 22 -26Q32 2 6 6H-14Q-30 0 -34 -24Z',
      paper[50],
      edge(1.8),
    ) +
    shape('M28 -52L42 -45L27 -42Z', '#E8893A', edge(1.2)) +
    stroked('M-18 -12Q-4 0 10 -10', ink[700], 1.4) +
    circle(22, -48, 1.6, ink[900]),
  half: 36,
  high: 54,
});

/** Poles with things hung out to dry. */
export function rack(...cloths: string[]): Prop {
  // Room of 48 for each cloth and 14 more on either side. Three cloths give 86; none leaves two
  // bare poles 28 apart.
  const half = cloths.length * 24 + 14;
  const hung = cloths.map((color, i) => {
    // Left edge of a cloth 40 wide, with gaps of 8. For three cloths these are -68, -20 and 28, so
    // the last ends at 68, as far from its pole as the first.
    const x = i * 48 - half + 18;
    return (
      shape(
        `M${x} -130h40q-3 44 3 ${84 + (i % 2) * 14}q-22 8 -42 0q4 -44 -1 ${-84 - (i % 2) * 14}Z`,
        color,
        edge(1.8),
      ) + stroked(`M${x + 8} -76h26m-26 8h26`, paper[50], 2.4, alpha(0.7))
    );
  });
  // The cloths follow the poles because they hang over the front of the crossbar, which sticks out
  // 12 beyond `half` at both ends.
  return {
    body: wetMark(half) + pole(`M${-half} 0V-140M${half} 0V-140M${-half - 12} -128H${half + 12}`, 5) + hung.join(''),
    half,
    high: 140,
  };
}

/** A flag on a high pole that says what is to be had. */
export const banner = (words: string): Prop => ({
  body:
    wetMark(26) +
    pole('M-26 0V-290M-34 -270H36', 6) +
    shape('M-16 -266H32Q28 -200 36 -134L10 -148L-14 -132Q-20 -200 -16 -266Z', paper[100], edge(2)) +
    stroked('M-14 -258H30', '#3F6383', 8) +
    column(8, -224, words, { size: 34, color: ink[900] }),
  half: 40,
  high: 290,
});

/** A table under an awning, with three things to sell. */
export const stall = (size: number, awning: string, ...wares: ObjectName[]): Prop => ({
  body: at(
    0,
    0,
    wetMark(76) +
      rect(-66, -34, 132, 36, '#7A4A30', 3, edge(2.4)) +
      stroked('M-62 -34V-112M62 -34V-112', '#4B2D25', 6) +
      shape('M-78 -96L-60 -128H60L78 -96Z', awning, edge(2.6)) +
      stroked('M-34 -126L-42 -98M0 -126V-98M34 -126L42 -98', paper[50], 6, alpha(0.75)) +
      wares.map((name, i) => object(name, -42 + i * 42, -48, 0.78)).join(''),
    size,
  ),
  half: 78 * size,
  high: 128 * size,
});

/**
 * Like `crate`, it takes the middle of its foot as (x, y), so things can be stacked by adding
 * heights.
 */
const sack = (x: number, y: number) =>
  at(
    x,
    y,
    shape(
      'M-26 0Q-36 -30 -10 -48L-16 -60H16L10 -48Q36 -30 26 0Q0 6 -26 0Z',
      wash([0, '#E6D3A8'], [1, '#B99E6C']),
      edge(2),
    ) + stroked('M-11 -47H11', wood.dark, 3.4),
  );

const crate = (x: number, y: number) =>
  at(
    x,
    y,
    rect(-30, -52, 60, 52, wood.light, 2, edge(2)) + stroked('M-23 -45H23V-7H-23ZM-23 -45L23 -7', wood.dark, 2.4),
  );

/**
 * Drawn around its middle, with the foot 24 below, so that `turn` rolls it about its belly. The
 * belly is about 24 wide to each side, and a jar on its side therefore still touches the ground at
 * y.
 */
const jar = (x: number, y: number, turn = 0) =>
  at(
    x,
    y - 24,
    shape('M-14 24Q-36 -6 -12 -22V-30H12V-22Q36 -6 14 24Z', wash([0, '#9A6444'], [1, '#4F3028']), edge(2)) +
      oval(0, -30, 14, 4.6, '#2E2524', edge(1.6)) +
      stroked('M-17 -6Q-16 -14 -9 -17', paper[50], 2.6, alpha(0.5)),
    1,
    turn,
  );

/**
 * The third crate stands at -52, the height of a crate, and so reaches 104. The sack is nearest to
 * the viewer and comes last.
 */
export const cargo = (): Prop => ({
  body: wetMark(88) + crate(-36, -4) + crate(24, 0) + crate(-8, -52) + sack(62, 8),
  half: 82,
  high: 104,
});
/**
 * The sack at the back is painted first, and the two in front cover its foot.
 */
export const sacks = (): Prop => ({
  body: wetMark(64) + sack(0, -14) + sack(-28, 2) + sack(28, 4),
  half: 58,
  high: 72,
});
export const jars = (): Prop => ({ body: wetMark(62) + jar(-4, -12) + jar(-32, 2) + jar(28, 4), half: 56, high: 66 });

/** Jars that somebody has tipped over and licked clean. */
export const spilledJars = (): Prop => ({
  body:
    oval(26, 6, 76, 15, '#8A6A28', alpha(0.55)) +
    oval(40, 3, 26, 4, gold[100], alpha(0.7)) +
    jar(-44, 0) +
    jar(2, 4, 78) +
    jar(-86, 10, -64),
  half: 100,
  high: 56,
});

/** The ferry's steelyard under its three legs. */
export const steelyard = (): Prop => ({
  body:
    wetMark(72) +
    pole('M-60 0L4 -184M60 0L-4 -184M14 -18L0 -170', 6) +
    stroked('M0 -166V-138M-40 -130L-60 -74M-40 -130L-20 -74M48 -146V-116', ink[900], 1.8) +
    pole('M-48 -129L74 -150', 3.4) +
    shape('M-68 -74H-12Q-18 -58 -40 -58Q-62 -58 -68 -74Z', gold[500], edge(2)) +
    shape('M40 -98L43 -116H53L56 -98Z', ink[700], edge(1.6)),
  half: 70,
  high: 184,
});

/**
 * The fence is drawn smaller by 1.4 and scaled up again: for a width of 140 it gets -50 and 100,
 * which become -70 and 140. All three numbers must change together. `half` adds 10 at each end.
 */
export const fence = (width: number): Prop => ({
  body: at(0, 0, scenery.fence(-width / 2.8, 0, width / 1.4), 1.4),
  half: width / 2 + 10,
  high: 54,
});

/**
 * `half` and `high` belong to the fixed scale of 1.6 and are the same whether the lamp burns or
 * not.
 */
export const lampPost = (lit: boolean): Prop => ({ body: scenery.lamp(0, 0, 1.6, lit), half: 30, high: 172 });

/**
 * The curved top peaks at -116, midway between its ends at -104 and its control point at -128,
 * hence `high`.
 */
export const signpost = (words: string): Prop => ({
  body:
    wetMark(36) +
    shape('M-25 2V-104Q0 -128 25 -104V2Z', wash([0, rock.light], [1, rock.plain]), edge()) +
    column(0, -88, words, { size: 27, color: '#3A3A34' }),
  half: 30,
  high: 116,
});

export const haystack = (r: Random): Prop => {
  // The one random choice: the outline, the straws and the pole all follow from this height. The
  // tip of the pole stands 20 above it and is not counted in `high`.
  const high = between(r, 92, 120);
  // Seven straws spread from 15 on either side at the top to 45 at the foot.
  const straws = times(7, (i) => d`M${(i - 3) * 5} ${14 - high}Q${(i - 3) * 15} ${-high * 0.6} ${(i - 3) * 15} -8`);
  return {
    body:
      wetMark(66) +
      pole(d`M0 -20V${-high - 20}`, 3) +
      shape(d`M-54 0Q-58 ${-high * 0.7} 0 ${-high}Q58 ${-high * 0.7} 54 0Q0 14 -54 0Z`, STRAW, edge()) +
      stroked(straws.join(''), '#7A5A2C', 1.6, alpha(0.5)),
    half: 56,
    high,
  };
};

/** Blocks as they come out of the quarry. */
export function blocks(): Prop {
  // (x, y) is the middle of the lower front edge. The front is 44 high and the upper face adds 14,
  // so a block takes up 58.
  const block = ([x, y]: number[]) =>
    rect(x - 38, y - 44, 76, 44, wash([0, rock.plain], [1, rock.dark]), 2, edge(2)) +
    shape(`M${x - 38} ${y - 44}l10 -14h66l0 14Z`, rock.light, edge(2));
  // The order of the points is the order of painting: two blocks on the ground, then the one on
  // top. Its foot is at -48, and 48 + 58 gives the height of 106.
  return { body: wetMark(104) + pts('-42 0, 38 4, -4 -48').map(block).join(''), half: 84, high: 106 };
}

/** The lamp that the ferry is named after. It stands among the people, and the story lights it. */
export function ferryLamp(lit: boolean): string {
  // Light and dark differ in colours and in the glow alone; the shapes stay where they are, so the
  // lamp does not jump when it is lit.
  const skin = lit ? wash([0, '#FFE9A8'], [1, '#F0903C']) : wash([0, '#A7A498'], [1, '#6E6A62']);
  // The glow has to be first, or it would lie over the post and the lantern. It fades to nothing
  // at its rim, which leaves no visible edge.
  const lamp =
    (lit ? circle(44, -188, 64, glow([0, WINDOW, 0.95], [0.5, WINDOW, 0.5], [1, WINDOW, 0])) : '') +
    shape('M-26 4L-20 -30H20L26 4Z', wash([0, rock.light], [1, rock.dark]), edge()) +
    pole('M0 -30V-262M-14 -244L66 -256M0 -214L26 -248', 8) +
    stroked('M44 -250V-226M44 -150v20', lit ? gold[300] : ink[700], 3) +
    shape('M26 -222Q6 -188 26 -154H62Q82 -188 62 -222Z', skin, edge(2.4)) +
    stroked('M24 -224H64M24 -152H64', wood.dark, 7) +
    text(44, -188, '渡', { size: 32, align: 'middle', color: lit ? seal[700] : ink[700] });
  // Scaled about the foot, which stays on the ground. The post, drawn 262 high, ends up about 231
  // high.
  return at(0, 0, lamp, 0.88);
}

/** Precious iron, half in the ground: a lump with veins, or a whole piece of a fallen star. */
export function skyIron(isBig: boolean): string {
  // Glow and veins are the only colours that tell the two kinds apart.
  const [shine, vein] = isBig ? ['#FFB45E', '#FFE2A0'] : ['#8FD0E0', '#D6F1F2'];
  // The bright spots sit on corners where veins meet, at (2, -50) and (-24, -14), and must move
  // with them.
  const lump =
    circle(0, -46, 92, glow([0, shine, 0.75], [0.5, shine, 0.3], [1, shine, 0])) +
    oval(0, 2, 72, 15, ink[900], 'opacity=".35"') +
    shape('M-62 4L-70 -24L-40 -58L-12 -46L8 -88L46 -74L66 -26L56 4Z', wash([0, '#66748A'], [1, '#232B38']), edge(3)) +
    shape('M-40 -58L-12 -46L-24 -14L-52 -20ZM8 -88L46 -74L30 -38L2 -50Z', '#94A6BC', edge(1.8)) +
    stroked('M-58 -4L-24 -14L2 -50L16 -20L50 -10M16 -20L4 2', vein, 4.4) +
    circle(2, -50, 6, '#FFFFFF', 'opacity=".9"') +
    circle(-24, -14, 4, '#FFFFFF', 'opacity=".8"');
  // Both kinds share one drawing; the big one is 1.4 times as large, about 123 high instead of 88.
  return at(0, 0, lump, isBig ? 1.4 : 1);
}
