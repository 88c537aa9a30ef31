/** Who flies in the air war: the hero on his sword, seen from behind, and demons that have learnt to fly. */

import { mask } from '../../../art/demon';
import { at, blob, circle, edge, glow, oval, pts, random, ribbon, shape, stroked, wash } from '../../../art/draw';
import { machinery } from '../../../art/machinery';
import { count, turn } from '../../../art/marks';
import { gold, ink, paper, seal } from '../../../art/tokens';

const EDGE = edge();
const black = wash([0, '#0F1118'], [0.7, '#1C202B'], [1, '#2B3140']);
const haze = 'opacity=".32"';
const PINK = '#E4573A';

/** -1 to 1 and back, once a beat. */
const swing = (beat: number, phase = 0) => Math.sin((beat + phase) * 2 * Math.PI);
/**
 * Starts a new random series from the seed on every call, so a demon keeps the same mask in each
 * frame. The mask does not depend on the beat; movement comes from the place that is passed in.
 */
const face = (seed: string, x: number, y: number, size: number, long = false) =>
  at(x, y, mask(random(seed), long), size);
/**
 * Seven drops that loop with the beat. `width` is the full spread around the middle and `from` the
 * height at which they start.
 */
const drops = (seed: string, beat: number, width: number, from: number) => {
  const r = random(seed);
  return count(7, () => {
    // Three numbers are taken for each drop, in this order and without regard to the beat. Every
    // frame therefore finds the same places, sizes and phases; one more call of `r` in between
    // would shift all later drops.
    const [x, size, phase] = [(r() - 0.5) * width, 1.5 + r() * 3.5, r()];
    // Runs from 0 up to 1 and wraps. At beat 0.75 and phase 0.5 it is 0.25: the drop is 8.5 units
    // above `from`, at 0.85 of its size and with opacity 0.525. It has faded to nothing when it
    // starts over, so the jump back is not seen.
    const fall = (beat + phase) % 1;
    return circle(x, from - fall * 34, size * (1 - fall * 0.6), '#1C202B', `opacity="${0.7 * (1 - fall)}"`);
  }).join('');
};

/** Both wings; `flap` from 0 (folded) to 1 (spread). */
const wings = (y: number, flap: number, wing: string) =>
  [-1, 1].map((side) => at(0, y, wing, `${side * (0.62 + 0.38 * flap)} ${1 + 0.12 * (1 - flap)}`)).join('');

function moth(_: number, beat: number): string {
  // Brings the swing from -1..1 into the 0..1 that `wings` expects: 0.5 at beat 0, 1 at a quarter,
  // 0 at three quarters. `wings` makes of 0.5 a width of 0.81 and a height of 1.06.
  const flap = (swing(beat) + 1) / 2;
  // Drawn once, for the right side, with its root near x = 0. `wings` mirrors it with a negative
  // width, so a root far from 0 would tear both wings off the body.
  const wing =
    shape(blob(pts('4 -8, 34 -46, 78 -50, 92 -22, 70 2, 26 8')), black) +
    shape(blob(pts('4 4, 40 6, 62 26, 46 48, 20 36')), black) +
    circle(60, -24, 13, '#9C74D6') +
    circle(60, -24, 6, ink[900]) +
    circle(40, 24, 7, '#9C74D6', 'opacity=".8"') +
    stroked('M10 -8Q40 -30 78 -38M12 6Q34 16 48 30', '#4B4F66', 2);
  return (
    drops('moth', beat, 90, 0) +
    wings(-62, flap, wing) +
    shape(ribbon(pts('0 -92, 0 -62, 0 -30, 0 -8'), [18, 30, 22, 2]), black) +
    face('airmoth', -2, -84, 0.62)
  );
}

function lantern(_: number, beat: number): string {
  const sway = swing(beat) * 7;
  // `i` delays each arm by 0.17 of a beat against its neighbour, so that a wave runs through the
  // six of them. For x = -40 and i = 0 at a quarter beat, `end` is -48 + 10 = -38 and the tip
  // hangs at -31.
  const arm = (x: number, i: number) => {
    const end = x * 1.2 + swing(beat, i * 0.17) * 10;
    return shape(
      ribbon(pts(`${x} -52, ${x * 1.1 - sway} -34, ${end} -16, ${end + sway} 0`), [9, 7, 5, 0.5]),
      '#1C202B',
    );
  };
  // The arms come before the body, which hides their upper ends at -52.
  return (
    circle(0, -88, 78, glow([0, '#FFB45E', 0.5], [1, '#FFB45E', 0])) +
    [-40, -24, -8, 8, 24, 40].map(arm).join('') +
    shape(
      blob(pts('-52 -56, -56 -96, -30 -132, 0 -140, 30 -132, 56 -96, 52 -56, 24 -46, 0 -50, -24 -46')),
      wash([0, '#141722'], [0.62, '#3A2530'], [1, '#D9682F']),
    ) +
    stroked('M-36 -58Q-42 -96 -16 -128M36 -58Q42 -96 16 -128M0 -52V-132', '#F2A24B', 2.2, 'opacity=".7"') +
    shape('M-14 -138H14L9 -150H-9Z', seal[700], EDGE) +
    face('airlantern', -2, -90, 0.72)
  );
}

function crow(_: number, beat: number): string {
  const flap = (swing(beat) + 1) / 2;
  // Five feathers from the root outwards. Each starts 14 further out, and its tip hangs 5 higher
  // than the last, from 34 down to 14, which gives the wing its slanting lower edge.
  const feathers = count(5, (i) =>
    shape(
      ribbon(
        pts(`${14 + i * 14} ${-14 + i * 2}, ${34 + i * 16} ${8 + i}, ${46 + i * 17} ${34 - i * 5}`),
        [20, 15, 0.5],
      ),
      black,
    ),
  ).join('');
  // The upper bone of the wing is added after the feathers and covers where they begin.
  const wing = feathers + shape(ribbon(pts('0 -6, 34 -32, 78 -36, 112 -12'), [26, 26, 18, 1]), black);
  return (
    drops('crow', beat, 120, 4) +
    wings(-70, flap, wing) +
    [-12, 0, 12].map((x) => shape(ribbon(pts(`${x / 3} -44, ${x} -18, ${x * 1.8} 2`), [14, 11, 0.5]), black)).join('') +
    shape(blob(pts('-24 -78, 0 -100, 24 -78, 18 -46, 0 -34, -18 -46')), black) +
    stroked('M-10 -60L-4 -48M10 -60L4 -48', PINK, 3) +
    face('aircrow', -2, -88, 0.76, true)
  );
}

function kite(_: number, beat: number): string {
  // How far joint `i` of the tail is blown aside. The reach grows from 6 at the top to 26 at the
  // sixth joint, and each joint lags 0.16 of a beat behind the one above, so the wave travels
  // down.
  const wave = (i: number) => swing(beat, i * 0.16) * (6 + i * 4);
  const tail = count(6, (i) => `${wave(i)} ${-46 + i * 11}`).join(', ');
  // Takes place and height from the same formulas as the tail, or the bow would come loose from
  // it. The sideways shift serves as its angle too.
  const bow = (i: number) =>
    at(wave(i), -46 + i * 11, shape('M0 0L-12 -6L-12 6ZM0 0L12 -6L12 6Z', i % 2 ? '#4FB39F' : PINK, EDGE), 1, wave(i));
  // The tail begins at -46, above the kite's lower tip at -40, and the kite is painted over it, so
  // the join is hidden.
  return (
    shape(ribbon(pts(tail), [8, 7, 6, 5, 4, 1]), '#1C202B') +
    [2, 4].map(bow).join('') +
    shape('M0 -160L62 -104L0 -40L-62 -104Z', black, EDGE) +
    shape('M0 -160L62 -104L0 -92ZM0 -40L-62 -104L0 -92Z', '#2A5C56', 'opacity=".75"') +
    stroked('M0 -160V-40M-62 -104H62', '#4FB39F', 3) +
    stroked('M-62 -104q-14 12 -10 28M62 -104q14 12 10 28', PINK, 4) +
    face('airkite', -2, -106, 0.7)
  );
}

function eye(_: number, beat: number): string {
  const breath = 1 + swing(beat) * 0.04;
  const look = swing(beat, 0.2) * 6;
  // Nine puffs stand 2π/9, about 0.698, apart, and one beat turns the ring by 0.7. At the end of a
  // beat each puff is almost exactly where its neighbour was, so the loop closes without a visible
  // jump. Changing the count means changing 0.7 as well.
  const puff = count(9, (i) => {
    const [x, y] = turn((i / 9) * 2 * Math.PI + beat * 0.7, 46);
    return circle(x, y * 0.86, 25, '#171B26');
  }).join('');
  // Directions of length 1 over the upper half circle, stretched to an inner oval of 42 by 24 and
  // an outer one of 56 by 40. The middle lash, i = 3, runs from (0, -24) to (0, -40).
  const lashes = count(7, (i) => {
    const [x, y] = turn(Math.PI + (i / 6) * Math.PI, 1);
    return stroked(`M${x * 42} ${y * 24}L${x * 56} ${y * 40}`, '#E9DCBF', 3.4);
  }).join('');
  // `breath` scales everything inside `at` around the eye's own middle, between 0.96 and 1.04. The
  // drops stay outside it and keep their size.
  return (
    drops('eye', beat, 100, 0) +
    at(
      0,
      -76,
      circle(0, 0, 82, glow([0, '#2B3140', 0.6], [1, '#2B3140', 0])) +
        puff +
        shape('M-46 0Q0 -42 46 0Q0 34 -46 0Z', wash([0, '#FBF4E2'], [1, '#D9C79C']), EDGE) +
        circle(look, -2, 17, '#FFC53A', EDGE) +
        oval(look, -2, 4.6, 14, ink[900]) +
        circle(look - 6, -9, 3.4, paper[50]) +
        lashes,
      breath,
    )
  );
}

/** A storm with more faces than it needs. */
function cloud(_: number, beat: number): string {
  // The first eight points go round the rim and the last three fill the middle. The pale puffs
  // further down take `slice(0, 8)`, so a new rim point belongs among the first and the slice must
  // grow with it.
  const puffs = pts('-78 -70, -52 -112, -10 -134, 40 -124, 80 -86, 64 -50, 14 -38, -42 -42, 0 -86, -34 -80, 42 -84');
  // The index makes the seed and the delay of each face, so a new order gives the faces other
  // masks.
  const faces: [x: number, y: number, size: number][] = [
    [-2, -96, 1.05],
    [-62, -76, 0.6],
    [60, -80, 0.64],
    [-26, -46, 0.5],
    [32, -48, 0.52],
  ];
  // Sideways and upward drift have different delays for each puff, so the cloud churns instead of
  // moving as one piece. The lightning's opacity runs between 0 and 1 and is gone at three
  // quarters of a beat.
  return (
    circle(0, -86, 124, glow([0, '#4B3069', 0.5], [1, '#4B3069', 0])) +
    puffs
      .map(([x, y], i) => circle(x + swing(beat, i * 0.13) * 3, y + swing(beat, i * 0.21) * 3, 37, '#171B26'))
      .join('') +
    puffs
      .slice(0, 8)
      .map(([x, y], i) => circle(x * 1.14, y + 6 + swing(beat, i * 0.3) * 5, 16, '#2B3140', haze))
      .join('') +
    stroked(
      'M-96 -60l12 18l-10 6l14 22M96 -58l-12 16l10 8l-12 20',
      '#B98AE0',
      3.4,
      `opacity="${0.5 + 0.5 * swing(beat)}"`,
    ) +
    faces.map(([x, y, size], i) => face(`aircloud${i}`, x, y + swing(beat, i * 0.23) * 3, size)).join('')
  );
}

/** It covers the sky, and what it rains is ink. */
function roc(_: number, beat: number): string {
  const flap = (swing(beat) + 1) / 2;
  // Seven quills, each with a blue line laid along it. The tips rise by 8 from one to the next,
  // from 62 to 14, so the longest hang nearest the body.
  const quills = count(
    7,
    (i) =>
      shape(
        ribbon(
          pts(`${12 + i * 13} ${-20 + i * 2}, ${30 + i * 14} ${18 + i * 2}, ${36 + i * 15} ${62 - i * 8}`),
          [22, 18, 0.5],
        ),
        black,
      ) + stroked(`M${18 + i * 13} ${-8 + i * 2}L${34 + i * 15} ${50 - i * 7}`, '#3C5E86', 1.8, 'opacity=".8"'),
  ).join('');
  const wing = quills + shape(ribbon(pts('0 0, 26 -38, 72 -52, 118 -26'), [34, 38, 28, 1]), black);
  const tail = [-26, -13, 0, 13, 26].map((x) =>
    shape(ribbon(pts(`${x / 3} -60, ${x} -26, ${x * 1.7} 6`), [18, 16, 0.5]), black),
  );
  return (
    circle(0, -96, 120, glow([0, '#27486B', 0.5], [1, '#27486B', 0])) +
    drops('roc', beat, 190, 6) +
    tail.join('') +
    wings(-96, flap, wing) +
    shape(blob(pts('-32 -104, 0 -138, 32 -104, 26 -62, 0 -44, -26 -62')), black) +
    stroked('M-16 -84L-6 -64M16 -84L6 -64M0 -88V-62', PINK, 3.6) +
    face('airroc', -3, -118, 1.05, true) +
    stroked('M-30 -136Q-44 -160 -30 -178M30 -136Q44 -160 30 -178', gold[300], 4)
  );
}

/** The player's own hero. He looks where he flies, so that one sees his back. */
function hero(_: number, beat: number): string {
  const sway = swing(beat) * 5;
  const flutter = swing(beat, 0.3) * 6;
  const cloth = wash([0, '#D9A044'], [0.6, '#C08A35'], [1, '#5E3F1E']);
  const sword =
    circle(0, -66, 78, glow([0, '#E8FBFF', 0.75], [0.6, '#BFEFFF', 0.3], [1, '#BFEFFF', 0])) +
    shape('M0 -196L11 -168V-22H-11V-168Z', wash([0, '#FFFFFF'], [0.5, '#CDE9F4'], [1, '#7FB6D9']), EDGE) +
    stroked('M0 -182V-26', '#7FB6D9', 2) +
    shape('M-25 -24H25L18 -11H-18Z', gold[300], EDGE) +
    shape('M-5 -11H5V14H-5Z', seal[700], EDGE) +
    circle(0, 18, 5, gold[300], EDGE);
  // `sway` is multiplied by the side, so both arms open and close together: at 5 the cuffs stand
  // at -57 and 57. The hand uses the same term and stays on its cuff.
  const sleeves = [-1, 1].map((side) => {
    const spine = `${side * 14} -100, ${side * 36} -86, ${side * 52 + sway * side} -60`;
    return (
      shape(ribbon(pts(spine), [14, 19, 17]), cloth, EDGE) + circle(side * 53 + sway * side, -55, 6, '#F0C9A0', EDGE)
    );
  });
  // Listed from right to left because it continues the robe's outline, which goes over the
  // shoulders and down the right side. The other direction would make the outline cross itself.
  const hem = `${38 + sway} -22, ${12 + flutter / 2} -30, ${-12 + flutter / 2} -28, ${-38 + sway} -20`;
  // Here `sway` and `flutter` are added without the side, so that both ribbons blow the same way.
  const ribbons = [-1, 1].map((side) =>
    shape(
      ribbon(pts(`${side * 4} -126, ${side * 16 + sway} -106, ${side * 20 - flutter} -80`), [7, 8, 5]),
      seal[500],
      EDGE,
    ),
  );
  // The sword is at the back; the robe then covers the upper ends of the sleeves, and the hair
  // covers the collar. The ribbons come last so that they fall over hair and robe.
  return (
    sword +
    sleeves.join('') +
    shape(blob(pts(`-20 -104, 0 -112, 20 -104, 26 -66, ${hem}, -26 -66`)), cloth, EDGE) +
    stroked('M-25 -68Q0 -59 25 -68', paper[100], 8) +
    shape(
      blob(
        pts(
          '-17 -122, -22 -138, -12 -140, -14 -156, -3 -146, 3 -160, 8 -146, 18 -152, 15 -138, 23 -134, 17 -120, 8 -104, -8 -104',
        ),
      ),
      '#20222C',
      EDGE,
    ) +
    stroked('M-18 -128Q0 -121 18 -128', seal[500], 6) +
    ribbons.join('')
  );
}

const flyers = machinery('thing_flying_', 611301, {
  moth: { draw: moth, high: 122, reach: 44, lively: true },
  lantern: { draw: lantern, high: 150, reach: 46, lively: true },
  crow: { draw: crow, high: 130, wide: 150, reach: 46, lively: true },
  kite: { draw: kite, high: 160, reach: 48, lively: true },
  eye: { draw: eye, high: 150, reach: 52, lively: true },
  cloud: { draw: cloud, high: 176, wide: 140, reach: 78, lively: true },
  roc: { draw: roc, high: 190, wide: 170, reach: 70, lively: true },
  hero: { draw: hero, high: 150, reach: 14, lively: true },
});

/**
 * The figure table goes out as `FLYER`; its `hero` entry is read below, so that key must stay in
 * the list above.
 */
export const { FIGURE: FLYER, roleRows } = flyers;
export const flyerFrames = flyers.frames;

/** The number under which the game knows the hero on his sword. */
const HERO = 7010116;
/**
 * The hero's row is copied with `HERO` as its id, and the rest pass through as they are.
 * `FLYER.hero` keeps its old number, so it no longer finds a row in this list.
 */
export const assetsRows = flyers.assetsRows.map((row) => (row.id === FLYER.hero ? { ...row, id: HERO } : row));
