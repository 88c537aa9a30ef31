/** The map of the trials: rocks that float over a sea of mist, one for each. */
import { demon } from '../../../art/demon';
import {
  at,
  between,
  blob,
  circle,
  clipped,
  type Drawing,
  edge,
  faded,
  glow,
  oval,
  type Point,
  polygon,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { hero } from '../../../art/hero';
import { rock, times } from '../../../art/places/land';
import { disc, fog, mistBand, moods, mountains } from '../../../art/scene';
import { bamboo, house, lamp, pine, plum, stone } from '../../../art/scenery';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';
import { archway, blade, drum, flag, ring, roof } from './props';
import { crown } from './tree';

/**
 * `trialPlace` moves the middle of the rock's top to (180, 240), so a sight may reach 180 to each
 * side and 240 up. The deepest tooth of a rock can reach 116 down, which just fits into the 120
 * left below.
 */
const SIZE = 360;
/** The middle of a rock's top. */
const GROUND = 240;
const BLUE = '#3F6383';
const { day, dawn } = moods;

/** A rock that floats. The middle of its top lies at the origin. */
export function island(seed: string, half: number, grass = ['#A9BC7C', '#6F9463']): string {
  // The teeth and then the rim draw from this one generator, so another number of teeth would
  // change the rim as well.
  const r = random(`island${seed}`);
  const teeth = times(11, (i): Point => {
    // `across` runs from 1 to -1, so `depth` is nothing at both ends and greatest in the middle,
    // where i = 5 gives 108 × 0.85 to 1, about 92 to 108. Even teeth keep less of theirs, which
    // makes the edge jagged.
    const across = 1 - i / 5;
    const depth = (1 - Math.abs(across) ** 2.4) * 108 * (i % 2 ? between(r, 0.85, 1) : between(r, 0.64, 0.8));
    return [across * half * 0.97, 8 + depth];
  });
  const under = polygon(teeth);
  const cracks = teeth
    .slice(1, -1)
    .map(([x, y], i) =>
      shape(
        ribbon(pts(`${x * 1.08} 10, ${x * 1.06 + 3} ${y * 0.55}, ${x} ${y}`), [16, 9, 0.5]),
        i % 2 ? ink[900] : paper[50],
        'opacity=".2"',
      ),
    );
  const rim = times(12, (i): Point => {
    const angle = (i / 12) * 2 * Math.PI;
    return [Math.cos(angle) * half, Math.sin(angle) * half * 0.2 + between(r, -3, 3)];
  });
  // Later parts cover earlier ones: the darker rim, 7 lower, gives the turf its thickness, and the
  // grass goes last to hide where stone and cracks begin.
  return (
    shape(under, wash([0, '#35606A'], [0.6, '#5E8580'], [1, '#B7AE8C']), edge(2)) +
    clipped(under, cracks.join('')) +
    at(0, 7, shape(blob(rim), '#35573A', edge(2))) +
    shape(blob(rim), wash([0, grass[0]], [1, grass[1]]), edge(2))
  );
}

const duellists = (y: number, left: number, right: number) =>
  at(-36, y, hero(left), 0.4) + at(36, y, hero(right), '-0.4 0.4');

/**
 * The arch is ink 24 wide under stone 20 wide, so ink shows at both sides and in the gaps. Its
 * circle is about 553 round and a dash with its gap takes 46.1, which makes twelve whole stones;
 * another radius needs other dashes.
 */
const mirageGate = () =>
  circle(0, -92, 118, glow([0, '#AE7FDB', 0.7], [0.7, '#AE7FDB', 0.3], [1, '#AE7FDB', 0])) +
  circle(0, -92, 80, wash([0, '#2B2350'], [1, '#9C74D6'])) +
  circle(30, -132, 16, gold[100]) +
  faded(0.75, house(-4, -44, 0.5, 'mirage', { floors: 2, lit: true })) +
  mistBand(-70, -62, 140, '#E4CFF7', 'mirage', 0.8) +
  circle(0, -92, 88, 'none', `stroke="${ink[900]}" stroke-width="24"`) +
  circle(0, -92, 88, 'none', `stroke="${rock.light}" stroke-width="20" stroke-dasharray="44 2.1"`) +
  times(3, (i) => rect(-36 - i * 9, -10 + i * 9, 72 + i * 18, 9, rock.light, 0, edge(1.6))).join('');

/**
 * The trunk is the first spine and takes the four widths, the branches take the three: one width
 * for each point.
 */
const sacredTree = () =>
  circle(0, -130, 104, glow([0, '#FFD65A', 0.75], [0.7, '#FFD65A', 0.25], [1, '#FFD65A', 0])) +
  ['0 8, -8 -40, 6 -84, -2 -150', '2 -64, -40 -100, -84 -112', '2 -70, 44 -106, 88 -120']
    .map((spine, i) => shape(ribbon(pts(spine), i ? [18, 12, 4] : [62, 34, 26, 8]), '#5A3A28', edge(2)))
    .join('') +
  pts('0 -190, -56 -166, 58 -168, -94 -122, 96 -126, -4 -140')
    .map(([x, y], i) => crown(x, y, 1, i % 2 ? -1 : 1))
    .join('') +
  stroked('M-23 -40Q-6 -30 11 -40', seal[500], 6);

/** What stands on each rock, by the id of its feature. */
const sights: Record<string, () => string> = {
  // The stage has its foot at 16 and its floor 38 higher, so the duellists stand at -22. If the
  // ring moves, that number must follow, here and wherever the two are paired.
  10050101: () =>
    archway(0, -42, 1, '競技') +
    flag(-132, -2, 0.95, '武') +
    ring(0, 16, 1, seal[500]) +
    duellists(-22, 3, 8) +
    drum(124, 10, 0.85),
  10050104: () =>
    archway(0, -42, 1.08, '群英') +
    flag(-138, -2, 1, '南', BLUE) +
    flag(116, -2, 1, '北') +
    ring(0, 16, 1, BLUE) +
    duellists(-22, 11, 5),
  10050102: () =>
    pine(-108, 0, 0.72, day, 'tower') +
    house(4, 10, 0.88, 'tower', { floors: 4, sign: '試煉' }) +
    plum(112, 6, 0.62, 'tower') +
    stone(-84, 22, 0.42, 3),
  10050103: () => bamboo(-112, 2, 0.8, day, 'mirage') + mirageGate() + lamp(112, 10, 0.75, true),
  // The large blade is 203 long with its pommel, so it reaches -10 - 1.08 × 203, about -229, and
  // barely stays below the top edge at -240.
  10050107: () =>
    circle(0, -120, 96, glow([0, '#C4E2F7', 0.95], [1, '#C4E2F7', 0])) +
    blade(-66, 0, 0.56, -14) +
    blade(70, -2, 0.62, 12) +
    blade(0, -10, 1.08) +
    stone(0, 10, 1, 'sword') +
    blade(-116, 10, 0.38, -24) +
    blade(116, 12, 0.4, 20) +
    stone(48, 20, 0.42, 7),
  10050106: () =>
    shape(
      'M-104 -4Q-112 -86 -62 -128Q-36 -196 8 -176Q50 -190 72 -122Q116 -84 106 -4Z',
      wash([0, '#4F8A7C'], [1, rock.plain]),
      edge(2),
    ) +
    stroked('M-62 -128q-14 40 -10 72M72 -122q10 34 6 60M8 -176q-10 20 -6 36', ink[900], 2, 'opacity=".4"') +
    shape('M-50 -4Q-54 -104 0 -108Q54 -104 50 -4Z', ink[900]) +
    [-15, 15].map((x) => oval(x, -78, 8, 4.5, '#FFD65A')).join('') +
    roof(0, -128, 44, 20) +
    rect(-26, -124, 52, 22, lacquer[900], 2, `stroke="${gold[300]}" stroke-width="1.6"`) +
    text(0, -113, '同行', { size: 16, align: 'middle', color: gold[100] }) +
    at(-78, 16, hero(4), 0.44) +
    at(80, 16, hero(9), '-0.44 0.44') +
    at(-8, 24, hero(2), 0.44),
  10050108: () => sacredTree() + lamp(-104, 10, 0.6, true) + stone(92, 16, 0.5, 5),
  21001: () =>
    oval(0, 0, 108, 20, wash([0, jade[700]], [1, '#5B9CC4']), edge(2)) +
    at(-6, 6, demon(21, 0.3, 'serpent'), 0.98) +
    stroked('M-84 4q10 -8 20 0t20 0M36 8q10 -8 20 0t20 0', paper[50], 2.4) +
    flag(-136, 4, 0.95, '潛龍', jade[500]) +
    stone(120, 12, 0.5, 2),
  13001: () =>
    circle(0, -120, 100, glow([0, '#FCF6E8', 0.95], [1, '#FCF6E8', 0])) +
    blade(0, -34, 0.95) +
    blade(-54, -4, 0.6, -8) +
    blade(54, -4, 0.6, 8) +
    // The way into the chat floats over the left end of this rock.
    flag(-114, 0, 0.95, '品劍') +
    flag(96, 0, 0.95, '論道', BLUE) +
    ring(0, 16, 1, seal[500]) +
    duellists(-22, 5, 12),
};

/** The rocks on which there is no trial. */
const wilds: Record<string, () => string> = {
  // What grows here keeps close to the middle, because `trialPlace` shrinks a wild rock to 130 ×
  // 0.66, about 86 to each side, but leaves what stands on it at full size.
  3: () => bamboo(-14, 2, 0.8, day, 'wild') + stone(40, 8, 0.5, 1),
  4: () => pine(-8, 2, 0.8, day, 'wild') + stone(44, 8, 0.4, 4),
  5: () => plum(8, 2, 0.78, 'wild') + stone(-40, 8, 0.46, 6),
};

/**
 * Whole-number keys come out of an object in rising order, whatever their order above: 3, 4, 5,
 * 13001, 21001, then the ids from 10050101 up.
 */
export const trialPlaces = Object.keys({ ...sights, ...wilds });

export function trialPlace(id: string): Drawing | null {
  const sight = sights[id] ?? wilds[id];
  // An id in neither table has no picture, and the caller must expect the null.
  if (!sight) return null;
  const ground = wilds[id] ? at(0, 0, island(id, 130), 0.66) : island(id, 156);
  // Odd ids have their mist on the left, from -170, even ones on the right, from 10: 10050101
  // left, 10050102 right. It is painted last, over the rock and the sight.
  const mist = mistBand(Number(id) % 2 ? -170 : 10, wilds[id] ? 26 : 50, 160, day.mist, id, 0.85);
  return { width: SIZE, height: SIZE, body: at(SIZE / 2, GROUND, ground + sight() + mist) };
}

export function trialMap(width = 720, height = 1580): Drawing {
  // Lower ranges are stronger, with alpha rising from 0.2 to 0.65. Each is followed by fog that
  // veils its foot before the next is painted, so the order matters. The feet are fixed and do not
  // follow `height`; the last lies below the default picture.
  const ranges = [560, 780, 1000, 1230, 1470, 1640].map(
    (foot, i) =>
      mountains(width, foot, 300, day.hill, `trial${i}`, { alpha: 0.2 + 0.09 * i, peaks: 3 + (i % 2), steep: 1.1 }) +
      fog(width, foot - 150, 260, dawn.mist, 0.92),
  );
  const birds = pts('330 330, 362 312, 384 340, 412 322').map(([x, y]) =>
    stroked(`M${x - 10} ${y - 4}q6 -3 10 4q4 -7 10 -4`, ink[700], 2),
  );
  return {
    width,
    height,
    body:
      rect(0, 0, width, height, wash([0, '#A9C4C2'], [0.3, '#EFE6CC'], [1, '#DCE2D0'])) +
      disc(190, 400, 108, dawn, 'trial') +
      birds.join('') +
      ranges.join(''),
  };
}

export const trialCloud = (seed: string): Drawing => ({
  width: 380,
  height: 110,
  body: mistBand(0, 2, 340, paper[50], `cloud${seed}`, 0.75),
});
