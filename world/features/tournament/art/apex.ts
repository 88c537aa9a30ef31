/** The summit above the clouds on which teams of three meet: heaven, earth and man, each on a pillar of its own. */
import { at, circle, type Drawing, edge, oval, random, rect, shape, stroked, text, wash } from '../../../art/draw';
import { hero } from '../../../art/hero';
import { times } from '../../../art/places/land';
import { crag } from '../../../art/places/plants';
import { poster } from '../../../art/poster';
import { disc, fog, mistBand, moods, mountains } from '../../../art/scene';
import { lamp, pine, shadow, stone } from '../../../art/scenery';
import { gold, ink, paper, seal } from '../../../art/tokens';
import { flag, roof } from '../../trial/art/props';

const [WIDTH, HEIGHT] = [720, 1580];
const MIDDLE = WIDTH / 2;
/** Where the three of a team stand. */
const TERRACE = 1096;

/** A pillar with its sign cut into the rock, red as on old mountains. */
function pillar(x: number, foot: number, half: number, high: number, sign: string): string {
  const size = half * 0.92;
  return at(
    x,
    foot,
    crag(random(`apex ${sign}`), half, high).body +
      circle(0, -high * 0.56, size * 0.72, paper[50], 'opacity=".16"') +
      text(0, -high * 0.56, sign, { size, align: 'middle', color: seal[500], rim: paper[50], rimWidth: size / 11 }),
  );
}

const crane = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    shape('M0 0Q-34 -34 -78 -30Q-46 -18 -26 4Z', paper[50], edge(1.8)) +
      shape('M2 -2Q20 -46 66 -58Q46 -30 22 4Z', paper[50], edge(1.8)) +
      shape('M-58 -27L-78 -30L-62 -20ZM52 -50L66 -58L56 -44Z', ink[900]) +
      shape('M-30 8Q0 -8 34 0Q54 -2 70 -12L72 -8Q56 8 34 10Q0 18 -30 8Z', paper[50], edge(1.8)) +
      stroked('M-28 8L-62 16', ink[700], 2.4) +
      circle(68, -11, 3.4, seal[500]) +
      stroked('M71 -11L84 -8', gold[500], 2.6),
    size,
  );

/** Nine steps lead nowhere but here: a gate on the highest pillar. */
const gate = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    [-34, 34].map((px) => rect(px - 5, -62, 10, 64, seal[700], 1, edge(2))).join('') +
      rect(-46, -58, 92, 9, seal[700], 1, edge(1.8)) +
      roof(0, -66, 58, 26),
    size,
  );

export function apexSummit(): Drawing {
  const mood = moods.dusk;
  const body =
    rect(
      0,
      0,
      WIDTH,
      HEIGHT,
      wash([0, '#27365A'], [0.24, '#6A6A92'], [0.4, '#E3A37E'], [0.56, '#F8DDAE'], [1, '#C9B79A']),
    ) +
    times(30, (i) =>
      circle((i * 173) % WIDTH, 24 + ((i * 67) % 300), i % 4 ? 1.4 : 2.6, gold[100], `opacity="${i % 3 ? 0.5 : 0.9}"`),
    ).join('') +
    disc(MIDDLE, 560, 190, moods.dawn, 'apex') +
    mountains(WIDTH, 960, 330, '#6D5A74', 'apex1', { alpha: 0.4, peaks: 5, steep: 1 }) +
    fog(WIDTH, 780, 260, '#FBE7C4', 0.8) +
    pine(MIDDLE + 44, 620, 0.8, mood, 'apex top') +
    pillar(MIDDLE, 1040, 120, 520, '天') +
    gate(MIDDLE - 10, 536, 1.05) +
    mistBand(210, 890, 320, '#FFF3DA', 'apex mid') +
    pine(96, 720, 0.8, mood, 'apex left') +
    pine(622, 700, 0.8, mood, 'apex right') +
    pillar(118, 1080, 100, 420, '地') +
    pillar(604, 1080, 100, 444, '人') +
    crane(250, 470, 0.86) +
    crane(520, 380, 0.62) +
    crane(150, 250, 0.5) +
    mistBand(-80, 940, 360, '#FFF3DA', 'apex1') +
    mistBand(440, 930, 360, '#FFF3DA', 'apex2') +
    fog(WIDTH, 930, 220, '#FFF3DA', 0.95) +
    shape(
      `M-4 ${TERRACE + 24}Q${MIDDLE} ${TERRACE - 44} ${WIDTH + 4} ${TERRACE + 24}V${HEIGHT}H-4Z`,
      wash([0, '#D9CDB2'], [0.16, '#A99C86'], [0.5, '#5E5A5C'], [1, '#2C2D36']),
      edge(2.8),
    ) +
    // A ring for each of the three, joined in the middle.
    oval(MIDDLE, TERRACE + 56, 330, 62, '#EADFC4', `opacity=".5" stroke="${ink[700]}" stroke-width="2"`) +
    [
      [MIDDLE, TERRACE + 66],
      [164, TERRACE + 34],
      [556, TERRACE + 34],
    ]
      .map(
        ([x, y]) =>
          oval(x, y, 92, 20, seal[700], `stroke="${gold[300]}" stroke-width="3" opacity=".9"`) +
          oval(x, y, 76, 14, 'none', `stroke="${gold[500]}" stroke-width="1.6"`),
      )
      .join('') +
    flag(40, TERRACE + 34, 1.25, '三才') +
    flag(652, TERRACE + 34, 1.25, '縱橫', '#3F6383') +
    lamp(24, TERRACE + 90, 1, true) +
    lamp(696, TERRACE + 90, 1, true) +
    stone(96, TERRACE + 112, 0.5, 'apex') +
    stone(640, TERRACE + 118, 0.5, 'apex2');
  return { width: WIDTH, height: HEIGHT, body };
}

/** Three who go together, under their banner. */
export const apexTeam = (): Drawing =>
  poster(
    'apex team',
    moods.dusk,
    { x: 324, y: 104, r: 84 },
    pine(40, 226, 1, moods.dusk, 'apex team') +
      flag(540, 214, 0.9, '盟') +
      shadow(324, 210, 300) +
      at(226, 208, hero(110156), 0.76) +
      at(422, 208, hero(110133), '-0.76 0.76') +
      at(324, 214, hero(110118), 0.82),
  );
