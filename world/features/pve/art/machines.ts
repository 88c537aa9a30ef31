/** What moves in 舊水閘. Each is drawn by how far it has gone, from 0 (shut, whole) to 1 (open, broken), and a beat of time. */
import { at, circle, edge, faded, glow, oval, rect, shape, stroked, text, wash } from '../../../art/draw';
import { machinery } from '../../../art/machinery';
import { alpha, d, rock, times, wood } from '../../../art/places/land';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';

/**
 * The rock gradient shared by the plinth, slab and body shapes below. It has to be called, as
 * `stone()`, wherever a fill is wanted.
 */
const stone = () => wash([0, rock.light], [1, rock.plain]);
/**
 * A whole sine turn for a beat from 0 to 1: 0 at beat 0, 1 at 0.25, -1 at 0.75 and back to 0 at 1,
 * so what swings by it joins up when the beat starts again.
 */
const wave = (beat: number) => Math.sin(beat * 2 * Math.PI);
/**
 * Four points at distance `r`, joined by curves whose control points lie only `r / 8` from the
 * centre on both axes. For `r` = 8 the tips are at 8 and the controls at 1, which pulls the sides
 * in to thin rays.
 */
const star = (r: number) =>
  `M0 ${-r}Q${r / 8} ${-r / 8} ${r} 0Q${r / 8} ${r / 8} 0 ${r}Q${-r / 8} ${r / 8} ${-r} 0Q${-r / 8} ${-r / 8} 0 ${-r}Z`;

/**
 * The wheel is built around 0 0 and only then lifted to its axle at -78, so that it turns about
 * its own centre.
 */
function winch(open: number): string {
  // Each bar runs through the centre from -58 to 58, so four of them at 0, 45, 90 and 135 degrees
  // give eight arms.
  const spoke = (i: number) => at(0, 0, rect(-4, -58, 8, 116, wood.light, 4, edge(1.8)), 1, i * 45);
  // The rim is stroked twice: 13 of ink below 9 of wood leaves an ink line of 2 on either side.
  // The knob sits on the end of the first spoke and changes colour only when `open` reaches 1.
  const wheel =
    times(4, spoke).join('') +
    circle(0, 0, 40, 'none', `stroke="${ink[900]}" stroke-width="13"`) +
    circle(0, 0, 40, 'none', `stroke="${wood.plain}" stroke-width="9"`) +
    at(0, -58, circle(0, 0, 8, open < 1 ? seal[500] : jade[500], edge(1.8)));
  // A full opening is 450 degrees, one turn and a quarter, so the knob starts at the top and ends
  // at the side. The hub comes last to cover the crossing of the spokes.
  return (
    rect(-50, -18, 100, 22, stone(), 4, edge()) +
    shape('M-36 -18L-8 -82H8L36 -18H20L0 -62L-20 -18Z', wood.dark, edge()) +
    at(0, -78, wheel, 1, open * 450) +
    circle(0, -78, 11, gold[300], edge(1.8))
  );
}

/** Two leaves that stand up from the banks, and meet over the water. */
function bridge(open: number): string {
  // Shut, a leaf stands at 1.25 radians, about 72 degrees; open, the angle is 0 and it lies flat.
  const angle = (1 - open) * 1.25;
  // The direction from hinge to tip. `dy` is negative because y grows downwards: shut, it is about
  // 0.32, -0.95, and open 1, 0.
  const [dx, dy] = [Math.cos(angle), -Math.sin(angle)];
  // Seven planks of 21.5 reach 150.5, just past the middle between hinges that stand 150 from it,
  // so no gap shows when the leaves are down.
  const plank = (i: number) => {
    const [from, to] = [i * 21.5, (i + 1) * 21.5];
    // The plank's two long sides stay upright and 100 long at any angle; only its width along the
    // leaf is shortened.
    return shape(
      d`M${from * dx} ${from * dy - 50}L${to * dx} ${to * dy - 50}v100L${from * dx} ${from * dy + 50}Z`,
      i % 2 ? wood.light : '#C29A66',
      edge(1.8),
    );
  };
  const post = (y: number) =>
    rect(-16, y - 130, 14, 134, lacquer[500], 3, edge()) + circle(-9, y - 130, 8, gold[300], edge(1.6));
  // Hangs from near the top of the post to 140 along the leaf, a little short of its tip at 150.
  // It uses the same `dx` and `dy` as the planks and so follows them.
  const chain = (y: number) =>
    stroked(d`M-9 ${y - 126}L${140 * dx} ${140 * dy + y}`, ink[700], 3.4, 'stroke-dasharray="8 4"');
  // Painted from back to front: the far post and chain go under the planks, the near ones over
  // them.
  const leaf =
    post(-50) +
    chain(-50) +
    shape(d`M0 50L${150 * dx} ${150 * dy + 50}v12L0 62Z`, wood.dark, edge(1.8)) +
    times(7, plank).join('') +
    chain(50) +
    post(58);
  // The right leaf is the left one mirrored, so both move alike and a change to one is a change to
  // both.
  return at(-150, 0, leaf) + at(150, 0, leaf, '-1 1');
}

/**
 * It does not depend on how far it has gone. The ripple widens by 5 on the same wave that moves
 * the raft by 2, so the two keep time.
 */
const raft = (_: number, beat: number) =>
  oval(0, 6, 84 + wave(beat) * 5, 62, 'none', `stroke="${paper[50]}" stroke-width="3" opacity=".6"`) +
  at(
    0,
    wave(beat) * 2,
    times(7, (i) => rect(i * 18 - 63, -54 + (i % 2) * 5, 18, 104, i % 2 ? '#B9B868' : '#CFC982', 9, edge(1.8))).join(
      '',
    ) +
      stroked('M-64 -28H64M-64 30H64', wood.dark, 7) +
      stroked('M54 -30L74 -120', wood.plain, 5) +
      shape('M74 -120l34 10l-39 14Z', seal[500], edge(1.6)),
  );

/** Its figure sinks, so its rim rises as far to stay where it is. */
const plate = (open: number) =>
  at(0, -open * SINK, oval(0, 12, 74, 44, rock.dark, edge()) + oval(0, 12, 62, 35, ink[900])) +
  rect(-58, 0, 116, 12 * (1 - open), rock.plain) +
  oval(0, 12 * (1 - open), 58, 32, rock.plain, edge(1.8)) +
  oval(0, 0, 58, 32, stone(), edge()) +
  at(0, 0, text(0, 0, '踏', { size: 46, color: open < 1 ? seal[500] : jade[500], align: 'middle' }), '1 0.6');

/**
 * Only the beat moves it. The inner ripple swells by 6 across and 3 down, near the proportions of
 * the ovals around it.
 */
const ring = (_: number, beat: number) =>
  oval(0, 0, 84, 50, stone(), edge()) +
  oval(0, 0, 68, 39, jade[700], edge(1.6)) +
  oval(0, 0, 50 + wave(beat) * 6, 28 + wave(beat) * 3, 'none', `stroke="${jade[300]}" stroke-width="4"`) +
  oval(0, 0, 22, 12, '#D8F2E2') +
  times(6, (i) => {
    // The sparks are a sixth of a beat apart and wrap around: at beat 0.5 the fifth has 0.5 + 4/6,
    // which becomes about 0.17.
    const rise = (beat + i / 6) % 1;
    // A spark is gone by the time it has risen 90, so its jump back to the bottom is not seen. Its
    // sideways place hangs on `i` alone, and it climbs straight up.
    return faded(1 - rise, at(Math.cos(i * 2.4) * 46, -rise * 90, shape(star(10), '#E8FFF0')));
  }).join('');

/**
 * The top overlaps the front by 2. The frame is drawn after the crossed braces to cover their
 * ends, and the label after both to cover their crossing.
 */
const crate = () =>
  rect(-56, -48, 112, 96, wood.plain, 4, edge()) +
  rect(-56, -104, 112, 58, wood.light, 4, edge()) +
  stroked('M-28 -104v58M0 -104v58M28 -104v58', wood.dark, 1.8) +
  stroked('M-48 -38L48 40M48 -38L-48 40', wood.dark, 9) +
  rect(-48, -40, 96, 80, 'none', 2, `stroke="${wood.dark}" stroke-width="7"`) +
  rect(-20, -20, 40, 40, paper[100], 3, edge(1.6)) +
  text(0, 0, '推', { size: 28, color: seal[500], align: 'middle' });

function chest(open: number): string {
  // Used for lid and box with the same two x positions, so the bands line up when the chest is
  // shut.
  const bands = (top: number, high: number) =>
    [-36, 24].map((x) => rect(x, top, 12, high, gold[300], 0, edge(1.4))).join('');
  // Drawn with its lower edge at 0, so that squeezing it in height leaves that edge where it is
  // put.
  const lid =
    shape('M-52 0V-14Q-52 -36 -30 -36H30Q52 -36 52 -14V0Z', wash([0, '#9A4630'], [1, '#74301F']), edge()) +
    bands(-36, 36);
  // Its lower edge stays at -46, behind the box that begins at -48. Open, its top is at -70 and
  // the lid's edge at -68, so no gap shows. At 0 it is left out, or a strip 4 high would remain.
  const inside = open > 0 ? rect(-48, -50 - open * 20, 96, open * 20 + 4, lacquer[900], 2, edge(1.6)) : '';
  return (
    inside +
    at(0, -48 - open * 20, lid, `1 ${1 - open * 0.15}`) +
    rect(-52, -48, 104, 52, wash([0, '#8A3C28'], [1, lacquer[500]]), 4, edge()) +
    bands(-48, 52) +
    rect(-11, -50, 22, 26, gold[100], 5, edge(1.6)) +
    circle(0, -37, 3.4, ink[900])
  );
}

const toad = () =>
  rect(-56, -16, 112, 20, rock.plain, 4, edge()) +
  oval(-38, -26, 20, 14, jade[500], edge()) +
  oval(38, -26, 20, 14, jade[500], edge()) +
  oval(0, -52, 46, 38, wash([0, jade[300]], [1, jade[500]]), edge()) +
  [-22, 22].map((x) => circle(x, -86, 13, jade[300], edge()) + circle(x, -86, 5, ink[900])).join('') +
  stroked('M-32 -62Q0 -46 32 -62', ink[900], 3) +
  circle(0, -46, 12, gold[300], edge(1.6)) +
  rect(-4, -50, 8, 8, ink[900]);

/**
 * The three characters stand one below the other, 36 apart, at -130, -94 and -58. The green patch
 * comes last, to lie over the stone's lower corner.
 */
const stele = () =>
  rect(-54, -22, 108, 26, rock.plain, 5, edge()) +
  shape('M-38 -22V-136Q-38 -168 0 -168Q38 -168 38 -136V-22Z', stone(), edge()) +
  [...'水閘記']
    .map((word, i) => text(0, -130 + i * 36, word, { size: 30, color: ink[700], align: 'middle' }))
    .join('') +
  shape('M-38 -22V-58Q-24 -48 -22 -34Q-6 -34 0 -22Z', '#6E8F5A', alpha(0.8));

/** An ox that keeps the water down. Its pieces fly apart and come to lie around its base. */
function statue(broken: number): string {
  // Sideways a piece moves evenly, downwards with the square as in a fall, and the sine adds a hop
  // of 26 that is gone again at the end. The head at 0.5 is at -5, 21 - 26 = -5; at 1 it lies at
  // -10, 84, shrunk to 0.7. At 0 nothing is shifted, turned or shrunk.
  const piece = (dx: number, dy: number, turn: number, body: string) =>
    at(dx * broken, dy * broken ** 2 - Math.sin(broken * Math.PI) * 26, body, 1 - broken * 0.3, turn * broken);
  const head =
    shape('M-26 -150Q-56 -156 -50 -188Q-38 -168 -18 -168M26 -150Q56 -156 50 -188Q38 -168 18 -168', paper[200], edge()) +
    shape('M-30 -170H30L22 -112Q0 -100 -22 -112Z', stone(), edge()) +
    stroked('M-20 -148l12 4M20 -148l-12 4', ink[900], 3.4) +
    circle(0, -106, 9, 'none', `stroke="${gold[500]}" stroke-width="4"`);
  // The left half, with a jagged inner edge. The right one is its mirror image, so the two edges
  // do not fit each other.
  const half =
    shape('M0 -130Q-46 -130 -50 -76L-46 -26H-4L6 -62L-8 -90Z', stone(), edge()) +
    stroked('M-24 -70V-26', rock.dark, 2.4);
  // While `broken` is exactly 0, an extra stone shape without an edge fills the gap between the
  // halves and hides the crack. The head is drawn last, over both.
  return (
    rect(-62, -28, 124, 32, rock.plain, 5, edge()) +
    text(0, -12, '鎮水', { size: 20, color: ink[700], align: 'middle' }) +
    piece(-30, 6, -50, half) +
    piece(30, 8, 54, at(0, 0, half, '-1 1') + (broken ? '' : shape('M0 -130L-8 -90L6 -62L-4 -26H8V-130Z', stone()))) +
    piece(-10, 84, 16, head)
  );
}

/**
 * 2.094 is a third of a full turn, so within one beat each small star moves to where the next one
 * began, and the circling has no jump.
 */
const shine = (_: number, beat: number) =>
  at(
    0,
    -52 + wave(beat) * 5,
    circle(0, 0, 56, glow([0, '#FFE9A0', 0.95], [1, '#FFD978', 0])) +
      shape(star(34 + wave(beat) * 5), paper[50], `stroke="${gold[500]}" stroke-width="2"`) +
      times(3, (i) =>
        at(Math.cos((beat + i) * 2.094) * 38, Math.sin((beat + i) * 2.094) * 30, shape(star(10), gold[100], edge(1))),
      ).join(''),
  );

/**
 * How far the plate's figure goes down. The table hands it on as `sink` and `plate` lifts the rim
 * by the same share: at 0.5 both are 6. It must stand above the table, which reads it at once.
 */
const SINK = 12;

/**
 * `lively` marks the entries whose drawing reads the beat, and a new one that does needs it too.
 * The key `circle` draws `ring`, as the name `circle` is taken by the import.
 */
const machines = {
  winch: { draw: winch, high: 140 },
  bridge: { draw: bridge, high: 60, wide: 190 },
  raft: { draw: raft, high: 60, reach: 80, lively: true },
  plate: { draw: plate, high: 30, sink: SINK },
  circle: { draw: ring, high: 60, reach: 80, lively: true },
  crate: { draw: crate, high: 110 },
  chest: { draw: chest, high: 100 },
  toad: { draw: toad, high: 104 },
  stele: { draw: stele, high: 170 },
  statue: { draw: statue, high: 190 },
  shine: { draw: shine, high: 100, lively: true },
};

export const { FIGURE, assetsRows, roleRows, frames } = machinery('thing_sluice_', 610901, machines);
