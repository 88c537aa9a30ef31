/** What a place lies on: the far hills, meadows, water, and the ways over them. */
import {
  at,
  between,
  blob,
  circle,
  clipped,
  edge,
  glow,
  oval,
  type Point,
  pick,
  pts,
  rect,
  ribbon,
  shape,
  stroked,
  wash,
} from '../draw';
import { disc, fog, type Mood, mistBand, mountains } from '../scene';
import { ink, paper } from '../tokens';
import { box, isInside } from '../walkable';
import { along, boundsOf, type Painting } from './Painting';

/** The light of a place, with the colours of its water from the shore to the deep. */
export interface Palette extends Mood {
  shallow: string;
  deep: string;
  /** What blooms in the grass. */
  blooms: string[];
}

/**
 * Returns a ready attribute, to be passed where the drawing functions take further attributes at
 * their end.
 */
export const alpha = (value: number) => `opacity="${value}"`;
/**
 * Calls `make` in order from 0 to count - 1. The order matters wherever `make` draws from a seeded
 * Random, and a count of 0 draws nothing and gives an empty list.
 */
export const times = <T>(count: number, make: (i: number) => T): T[] =>
  Array.from({ length: count }, (_, i) => make(i));
/** Path data with whole numbers: a place has tens of thousands. */
export const d = (parts: TemplateStringsArray, ...values: number[]) => String.raw(parts, ...values.map(Math.round));

export const wood = { light: '#B98F5C', plain: '#8F6540', dark: '#5A3A28' };
export const rock = { light: '#C9C6B2', plain: '#9A9F94', dark: '#5C6769' };

/** Sky, the disc, and three rows of peaks whose feet are lost in mist. */
export function horizon(p: Painting, foot: number, colors: Palette, sun: { x: number; y: number; r: number }): void {
  const { width, name } = p;
  // In here `alpha` is a number and hides the function of that name. The peaks follow from the
  // width: 720 wide and 330 apart gives 2, and 240 apart gives 3.
  const row = (y: number, height: number, alpha: number, apart: number, steep: number) =>
    mountains(width, y, height, colors.hill, name + y, { alpha, steep, peaks: Math.round(width / apart) });
  // Painted from far to near: each row is lower and stronger than the one behind it, and the fog
  // between them covers the feet of the row before. For a foot of 390 the rows stand at 350, 390
  // and 420.
  p.lay(
    box(0, 0, width, foot + 60),
    rect(0, 0, width, foot + 80, wash([0, colors.sky[0]], [0.8, colors.sky[1]], [1, colors.mist])) +
      disc(sun.x, sun.y, sun.r, colors, name) +
      row(foot - 40, foot * 0.72, 0.3, 330, 0.9) +
      fog(width, foot - 150, 170, colors.mist, 0.7) +
      row(foot, foot * 0.56, 0.62, 290, 1.15) +
      fog(width, foot - 70, 130, colors.mist, 0.8) +
      row(foot + 30, foot * 0.34, 0.92, 240, 1.5),
  );
}

/** Whatever leads further than this, a path or a lake, is lost in the mist. */
export function haze(p: Painting, y: number, { mist }: Palette): void {
  // The band is 150 high and starts at y - 60, so the mist is full from y - 15 to y + 7.5 and gone
  // at y + 90. It covers only what was laid earlier, so the path or lake has to be painted first.
  const white = wash([0, mist, 0], [0.3, mist], [0.45, mist], [1, mist, 0]);
  p.lay(box(0, y - 60, p.width, y + 90), rect(0, y - 60, p.width, 150, white));
}

/**
 * Birds in a bent row, painted on the sky, which therefore has to be there already.
 */
export function birds(p: Painting, x: number, y: number, count: number): void {
  const wings = times(count, (i) => {
    // The bird nearest to 0.6 of the count flies highest. With 5 birds the drops are 39, 26, 13, 0
    // and 13, before each is moved a little at random.
    const [bx, by] = [x + i * 34 + between(p.r, -8, 8), y + Math.abs(i - count * 0.6) * 13 + between(p.r, -5, 5)];
    return d`M${bx - 11} ${by - 4}q7 -4 11 4q4 -9 12 -7`;
  });
  p.lay(box(x, y, x + count * 34, y + count * 13), stroked(wings.join(''), ink[700], 2.2, alpha(0.7)));
}

/** Grass from the mist down, in soft swells. */
export function meadow(p: Painting, top: number, colors: Palette): void {
  const { width, height, r } = p;
  // The stops of a wash are shares of its height, so 110 pixels are turned into a share here. The
  // mist is then full about 50 pixels below `top` and has become ground after 176, however high
  // the picture is; there must be at least that much room below `top`.
  const fade = 110 / (height - top);
  const green = wash([0, colors.mist, 0], [fade * 0.45, colors.mist], [fade * 1.6, colors.ground], [1, colors.ground]);
  // `box` takes two corners, while `rect` takes a corner and a size; hence `height` here and
  // `height - top` in the next line.
  const whole = box(0, top, width, height);
  p.lay(whole, rect(0, top, width, height - top, green));
  for (const [x, y] of p.spots(box(0, top + 150, width, height), 330)) {
    const [half, rise] = [between(r, 130, 260), between(r, 26, 52)];
    // The crest stays an open line: closed with Z it is filled, but stroked as it is, so that no
    // line runs along the bottom of the swell.
    const crest = d`M${x - half} ${y}C${x - half * 0.5} ${y - rise * 0.3} ${x - half * 0.4} ${y - rise} ${x} ${y - rise}S${x + half * 0.5} ${y - rise * 0.2} ${x + half} ${y}`;
    const tone = r() < 0.7 ? colors.leaf : colors.mist;
    p.lay(
      box(x - half, y - rise, x + half, y + 70),
      oval(x, y + 10, half * 1.2, 80, glow([0, tone, 0.2], [1, tone, 0])) +
        shape(`${crest}Z`, wash([0, colors.leaf, 0.26], [1, colors.leaf, 0])) +
        stroked(crest, colors.leaf, 1.8, alpha(0.26)),
    );
  }
  // One to three tufts of three blades at each spot, and flowers at about a quarter of them.
  for (const [x, y] of p.spots(box(0, top + 130, width, height), 104)) {
    const blades = times(1 + Math.floor(r() * 3), (i) => {
      const [tx, ty, s] = [x + i * 15, y + between(r, -7, 7), between(r, 8, 15)];
      return d`M${tx} ${ty}q-2 ${-s * 0.6} -8 ${-s}M${tx} ${ty}v${-s * 1.3}M${tx} ${ty}q3 ${-s * 0.6} 9 ${-s * 0.9}`;
    });
    // Drawn from `r` even where no flowers follow. Whoever moves or drops a draw changes
    // everything that is painted after it, since the whole place shares one Random.
    const bloom = pick(r, colors.blooms);
    const flowers = r() < 0.24 ? times(5, (i) => circle(x + i * 9 - 8, y - between(r, 8, 24), 3.4, bloom)) : [];
    // A single point is enough as the area, because `lay` adds 60 on each side and a tuft with its
    // flowers stays within that.
    p.lay([[x, y]], stroked(blades.join(''), colors.leaf, 2, alpha(0.5)) + flowers.join(''));
  }
}

/** Water that grows deeper from its shore, which runs clockwise. */
export function water(p: Painting, outline: string, colors: Palette): Point[] {
  // The direction counts: `flood` pushes each point out to the left of its way to block the bank.
  // Against the clock the blocked area would shrink into the water instead.
  const shore = pts(outline);
  const rim = blob(shore);
  const waves = p.spots(shore, 96).map(([x, y]) => {
    const l = between(p.r, 10, 20);
    return p.r() < 0.6 ? d`M${x} ${y}q${l / 2} -6 ${l} 0t${l} 0` : d`M${x} ${y}h${l * 3}m${-l * 2} 8h${l * 1.4}`;
  });
  // Each stroke lies half outside the rim and is clipped there, so they reach 75, 48 and 25
  // inwards. Near the shore all three overlap and cover about 0.66 of the deep colour, further in
  // 0.51, then 0.3.
  const shallows = [150, 96, 50].map((width) => stroked(rim, colors.shallow, width, alpha(0.3)));
  // Of the banks one sees only those that look this way.
  const bank = at(0, 13, stroked(rim, colors.mist, 4, alpha(0.85))) + at(0, 3, stroked(rim, '#7C7355', 15));
  // The two strokes of leaf and path colour come first, so that the water covers their inner
  // halves and only a soft margin is left on the land. What lies in the water is clipped to the
  // rim.
  p.flood(
    shore,
    stroked(rim, colors.leaf, 54, alpha(0.14)) +
      stroked(rim, colors.path, 24, alpha(0.75)) +
      shape(rim, colors.deep) +
      clipped(rim, shallows.join('') + stroked(waves.join(''), colors.mist, 2.2, alpha(0.5)) + bank) +
      stroked(rim, ink[700], 2, alpha(0.55)),
  );
  // The first point comes again at the end, so that `line` also follows the stretch that closes
  // the shore.
  return [...shore, shore[0]];
}

/** The disc once more, broken up by the waves. */
export function glitter(p: Painting, x: number, y: number, color: string): void {
  // Six bars, 15 apart, that narrow downwards: half of the first is 70 and of the last 20, each
  // times 0.7 to 1.2.
  const bars = times(6, (i) => {
    const half = (70 - i * 10) * between(p.r, 0.7, 1.2);
    return d`M${x - half + between(p.r, -14, 14)} ${y + i * 15}h${half * 2}`;
  });
  p.lay(box(x - 90, y, x + 90, y + 90), stroked(bars.join(''), color, 6, alpha(0.55)));
}

/** Trodden paths that run into each other, with ruts and pebbles. */
export function trails(p: Painting, colors: Palette, ...ways: string[]): void {
  const { r } = p;
  const paths = ways.map(pts);
  // Drawn once for each point, before the layers, so that all three layers of a path have the same
  // bends and differ only by `more`.
  const widths = paths.map((path) => path.map(() => between(r, 96, 128)));
  // Layer by layer over all paths, not path by path. Otherwise the margin of a later path would
  // cut across an earlier one where they meet.
  for (const [more, fill, look] of [
    [26, colors.leaf, alpha(0.13)],
    [6, '#8E7B58', alpha(0.35)],
    [0, colors.path, ''],
  ] as const) {
    paths.forEach((path, i) => {
      const band = widths[i].map((width) => width + more);
      const end = circle(...path.at(-1)!, band.at(-1)! / 2, fill, look);
      // The 30 here and the 60 that `lay` adds make 90, enough for half of the widest band, (128 +
      // 26) / 2 = 77.
      p.lay(
        [...path.map(([x, y]): Point => [x - 30, y - 30]), ...path.map(([x, y]): Point => [x + 30, y + 30])],
        shape(ribbon(path, band), fill, look) + end,
      );
    });
  }
  // These places keep `scatter` and `line` from growing anything over the path, but only if they
  // are called after this. What `put` sets up is not held back by them.
  const steps = paths.flatMap((path) => along(path, 48));
  p.keepClear(steps);
  for (const [x, y] of steps) {
    const [px, py] = [x + between(r, -30, 30), y + between(r, -30, 30)];
    const mark =
      r() < 0.5
        ? stroked(d`M${px - 18} ${py}q16 -5 34 1m-24 12q9 -3 18 0`, '#8E7B58', 2, alpha(0.35))
        : oval(px, py, 7, 4, '#8E7B58', alpha(0.35)) + oval(px + 14, py + 5, 4, 2.6, '#8E7B58', alpha(0.3));
    p.lay([[px, py]], mark);
  }
}

/** Flagstones in rows; towards the rim grass has taken their place. */
export function paving(p: Painting, outline: string, tones: string[]): void {
  const { r } = p;
  const area = pts(outline);
  const { left, right, top, bottom } = boundsOf(area);
  // The first tone is also the ground beneath the stones and shows in the joints, so `tones` must
  // not be empty.
  p.lay(area, stroked(blob(area), tones[0], 30, alpha(0.35)) + shape(blob(area), tones[0], alpha(0.8)));
  for (let y = top; y < bottom; y += 38) {
    for (let x = left - between(r, 0, 60), width = 0; x < right; x += width) {
      // Has to be set before the `continue`: the loop moves on by `width`, which starts at 0, so a
      // skipped first stone would otherwise hold it in place for ever.
      width = between(r, 58, 104);
      // The middle of the stone decides, so that the rim stays ragged. Of the stones inside, a few
      // are left out at random.
      if (!isInside(area, x + width / 2, y + 19) || r() < 0.06) continue;
      const joint = `stroke="#6F6A58" stroke-opacity=".4" stroke-width="1.6"`;
      p.lay(box(x, y, x + width, y), rect(x + 2, y + 2, width - 4, 34, pick(r, tones), 8, joint));
    }
  }
}

/** A wall of dressed stones that holds the land against the water. */
export function quay(p: Painting, left: number, right: number, y: number): void {
  // The stones are stretched to fit exactly: 500 gives 7 of about 71.4 each. Below 35 the count is
  // 0, and only the wet strip and the line of foam are drawn.
  const count = Math.round((right - left) / 70);
  const width = (right - left) / count;
  const stones = times(count, (i) => {
    const x = left + i * width;
    return (
      rect(x, y + 12, width, 30, wash([0, rock.plain], [1, rock.dark]), 0, edge(1.6)) +
      rect(x, y - 10, width, 24, i % 3 ? rock.light : '#BAB8A6', 4, edge(1.6))
    );
  });
  const wet = rect(left, y + 40, right - left, 22, ink[900], 0, alpha(0.16));
  // This only paints. Where one can walk is left to `flood` and the other calls.
  p.lay(
    box(left, y, right, y + 40),
    wet + stones.join('') + stroked(`M${left} ${y + 45}H${right}`, paper[50], 3, alpha(0.7)),
  );
}

/** Planks on posts, to be walked across the picture or up and down it. */
export function deck(
  p: Painting,
  left: number,
  top: number,
  right: number,
  bottom: number,
  leads: 'across' | 'down',
  /** People walk as far as this. */
  end = bottom,
): void {
  const { r } = p;
  const tone = () => pick(r, [wood.light, '#AD8352', '#C29A66']);
  const [width, height] = [right - left, bottom - top];
  // Planks of about 23, fitted to the whole length. Across, they stand side by side; down, they
  // lie one below the other.
  const count = Math.round((leads === 'across' ? width : height) / 23);
  const planks = times(count, (i) => {
    const over = between(r, 0, 7);
    const look = `stroke="${wood.dark}" stroke-width="1.8"`;
    return leads === 'across'
      ? rect(left + (i * width) / count, top - over, width / count, height + over * 1.4, tone(), 2, look)
      : rect(left - over, top + (i * height) / count, width + over * 2, height / count, tone(), 2, look);
  });
  // The point is the foot of the post, and `high` goes up from it.
  const post = ([x, y]: Point, high: number) =>
    rect(x - 7, y - high, 14, high + 4, wood.dark, 4, edge(1.8)) + oval(x, y - high + 3, 6, 3.4, wood.light);
  // `along` leaves out the last point of a line, so it is added here; otherwise the far end would
  // have no post.
  const row = (from: Point, to: Point) => [...along([from, to], 90), to];
  const feet = row([left + 10, bottom + 34], [right - 10, bottom + 34]);
  const posts =
    leads === 'across'
      ? row([left + 10, top], [right - 10, top])
      : [left - 6, right + 6].flatMap((x) => row([x, top + 50], [x, bottom]));
  // Each rope sags from the post before to this one. It is used only across: going down, the list
  // holds the left side and then the right, and one rope would span the deck between them.
  const rope = posts.slice(1).map(([x, y], i) => d`M${posts[i][0]} ${y - 34}Q${x - 40} ${y - 14} ${x} ${y - 34}`);
  // The order makes the depth: shadow, lower posts, beam, planks over them, then rope and upper
  // posts. The deck has to come after the water, which would cover it.
  p.bridge(
    box(left, top + 8, right, end - 8),
    rect(left + 8, bottom, width, 30, ink[900], 8, alpha(0.2)) +
      feet.map((foot) => post(foot, 40)).join('') +
      rect(left, bottom - 4, width, 16, wood.dark, 2, edge(1.8)) +
      planks.join('') +
      (leads === 'across' ? stroked(rope.join(''), '#D9C08A', 3.4) : '') +
      posts.map((foot) => post(foot, 44)).join(''),
  );
}

/** Leaves that float, some with a flower. */
export function lotus(p: Painting, outline: string): void {
  const { r } = p;
  for (const [x, y] of p.spots(pts(outline), 58)) {
    const w = between(r, 18, 32);
    // The large arc leaves a wedge open on the right, the notch of the leaf.
    const leaf = d`M${x} ${y}l${w * 0.9} ${-w * 0.2}a${w} ${w * 0.46} 0 1 0 0 ${w * 0.36}Z`;
    const petals = 'M0 0Q-18 -4 -16 -18Q-4 -14 0 0Q4 -14 16 -18Q18 -4 0 0Q-10 -14 0 -26Q10 -14 0 0Z';
    const flower = at(x - 4, y, shape(petals, wash([0, '#E9909A'], [1, paper[50]]), 'stroke="#A8525A"'));
    const green = pick(r, ['#6F9E6A', '#86AE72', '#5A8B62']);
    p.lay([[x, y]], shape(leaf, green, 'stroke="#2F5545" stroke-width="1.4"') + (r() < 0.22 ? flower : ''));
  }
}

/** Bands of mist that lie still, each given by its upper left corner. */
export function mist(p: Painting, colors: Palette, places: string): void {
  for (const [x, y] of pts(places)) {
    // The box is 420 wide, so that even the widest band of 400 fits.
    p.veil(box(x, y, x + 420, y + 120), mistBand(x, y, between(p.r, 300, 400), colors.mist, `${x}`, 0.62));
  }
}

/** What a lantern or a window throws on the ground before it. */
export function light(p: Painting, x: number, y: number, reach: number): void {
  const warm = glow([0, '#FFDF9A', 0.62], [0.5, '#FFC977', 0.26], [1, '#FFC266', 0]);
  // Half as high as it is wide, so that it lies flat. It is laid, so it lights the ground painted
  // before it and stays beneath whatever stands.
  p.lay(box(x - reach, y - reach, x + reach, y + reach), oval(x, y, reach, reach * 0.5, warm));
}
