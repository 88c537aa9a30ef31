/*
 * Draws a tower in pieces to be stacked, with a sky behind them and a mist for the top, and two
 * small scenes besides. The pieces of a level take their colours from one table by the same
 * lookup, so they match when the caller passes the same level to each. They share a width of 720
 * and the measures below, which keep walls, pillars and foot in line. Each picture is a string
 * painted from back to front, so the order of its parts decides what covers what.
 */
import { at, circle, clipped, type Drawing, edge, glow, rect, shape, stroked, wash } from '../../../art/draw';
import { object } from '../../../art/object';
import { rock, times } from '../../../art/places/land';
import { fog, landscape, type Mood, mistBand, moods } from '../../../art/scene';
import { house, lamp, pine, stone } from '../../../art/scenery';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { yard } from './props';

const WIDTH = 720;
const STOREY = 284;
/**
 * Both walls lie 84 from the edge, so the room is centred on 360. The pillars, at 92, 262, 458 and
 * 628, mirror each other about the same middle, where the guard and the round window have their
 * place.
 */
const [LEFT, RIGHT] = [84, 636];
const PILLARS = [LEFT + 8, 262, 458, RIGHT - 8];
/** From the roof down: under the eave, the floor of the room, the ledge in front of it. */
const [BEAM, FLOOR, LEDGE] = [62, 216, 258];

/**
 * The pairs of colours run from the top down: the first begins the gradient and the second ends
 * it.
 */
interface Style {
  mood: Mood;
  wall: [string, string];
  pillar: string;
  tile: [string, string];
}

/** The first level is the school in the morning; the others lie in the mist, each darker than the last. */
const styles: Style[] = [
  { mood: moods.dawn, wall: ['#F3E4C2', '#D9BF8E'], pillar: '#8A3324', tile: ['#4A5660', '#222932'] },
  { mood: moods.day, wall: ['#CFE0D2', '#86A99A'], pillar: '#2F5E62', tile: ['#3F6A63', '#1D3534'] },
  { mood: moods.dusk, wall: ['#E3C3A4', '#A87A62'], pillar: '#5A2F3F', tile: ['#5B4256', '#2A1D2C'] },
  { mood: moods.night, wall: ['#5E7484', '#2F3F4F'], pillar: '#2A2F47', tile: ['#39455C', '#151B29'] },
];
/**
 * Levels beyond the table begin again: "5" gives 5 % 4 = 1, the second style. `level` has to be a
 * whole number from 0 up, since nothing replaces a style that is not found.
 */
const styleOf = (level: string) => styles[Number(level) % styles.length];

/**
 * The tile lines fan out: 20.2 apart at the top and 23.2 at the bottom, with the middle one, i =
 * 13, almost upright near 360. A different count needs new starting points to stay centred.
 */
const eave = ([light, dark]: Style['tile']) =>
  shape(`M-2 10Q36 46 110 46H610Q684 46 722 10Q668 12 636 -2H84Q52 12 -2 10Z`, wash([0, light], [1, dark]), edge(2.4)) +
  stroked(times(27, (i) => `M${98 + i * 20.2} 2L${58 + i * 23.2} 43`).join(''), '#C6D2CF', 1.3, 'opacity=".35"') +
  stroked('M6 15Q42 49 112 49H608Q678 49 714 15', gold[500], 2.4) +
  [24, 696].map((x) => stroked(`M${x} 26v12`, ink[900], 1.6) + circle(x, 43, 5, gold[300], edge(1.6))).join('');

const lantern = (x: number, y: number, lit: boolean) =>
  (lit ? circle(x, y + 24, 52, glow([0, '#FFD98A', 0.6], [1, '#FFD98A', 0])) : '') +
  stroked(`M${x} ${y}v10M${x} ${y + 40}v10`, ink[900], 2) +
  shape(
    `M${x - 11} ${y + 10}Q${x - 19} ${y + 25} ${x - 11} ${y + 40}H${x + 11}Q${x + 19} ${y + 25} ${x + 11} ${y + 10}Z`,
    lit ? seal[500] : '#5B3A36',
    edge(2),
  ) +
  stroked(`M${x - 4} ${y + 11}q-6 14 0 28M${x + 4} ${y + 11}q6 14 0 28`, lit ? gold[300] : ink[500], 1.2);

/** A lattice of paper panes between two pillars. */
const lattice = (from: number, to: number, color: string, pane: string) => {
  // The panes run from 34 below the beam to 52 above the floor, from 96 to 164. The 86 in their
  // height is the sum of these two margins, so the three numbers change together.
  const width = to - from;
  const bars = times(3, (i) => `M${from + ((i + 1) * width) / 4} ${BEAM + 34}V${FLOOR - 52}`).join('');
  return (
    rect(from, BEAM + 34, width, FLOOR - BEAM - 86, pane, 2, `stroke="${color}" stroke-width="4"`) +
    stroked(`${bars}M${from} ${BEAM + 62}h${width}M${from} ${FLOOR - 80}h${width}`, color, 2)
  );
};

/** One storey, open to the front. Whoever guards it stands at the middle of its floor. `state`: "lit" or "dark". */
export function towerFloor(level: string, state: string): Drawing {
  const { wall, pillar, tile } = styleOf(level);
  // Only the exact word "lit" lights the room; any other state leaves it dark.
  const lit = state === 'lit';
  const pane = lit ? '#FFE6A8' : '#3B4652';
  // The sheet of shade comes after the room and its lanterns but before the ledge and the eave, so
  // an unlit storey darkens inside while its outside keeps its colour. It begins at 72, where the
  // beam ends. The eave is last, since it has to hang over the beam and the tops of the pillars.
  const body =
    rect(LEFT, BEAM, RIGHT - LEFT, LEDGE - BEAM, wash([0, wall[0]], [1, wall[1]])) +
    lattice(PILLARS[0] + 26, PILLARS[1] - 24, pillar, pane) +
    lattice(PILLARS[2] + 24, PILLARS[3] - 26, pillar, pane) +
    // The round window behind the guard.
    circle(
      360,
      134,
      66,
      lit ? wash([0, '#FFF3CE'], [1, '#F3C873']) : '#2C3641',
      `stroke="${pillar}" stroke-width="7"`,
    ) +
    stroked('M294 134H426M360 68V200', pillar, 2, 'opacity=".35"') +
    shape(
      `M${LEFT} ${FLOOR}H${RIGHT}L${RIGHT + 14} ${LEDGE}H${LEFT - 14}Z`,
      wash([0, '#8C6242'], [1, '#B98A5C']),
      edge(2),
    ) +
    stroked(
      times(9, (i) => `M${LEFT + 30 + i * 61.5} ${FLOOR}L${LEFT + 18 + i * 65} ${LEDGE}`).join(''),
      '#5A3A28',
      1.4,
    ) +
    PILLARS.map(
      (x) =>
        rect(x - 9, BEAM, 18, FLOOR - BEAM + 8, pillar, 0, edge()) +
        rect(x - 4, BEAM, 4, FLOOR - BEAM + 6, paper[50], 0, 'opacity=".16"') +
        rect(x - 13, FLOOR + 2, 26, 12, rock.light, 2, edge(2)),
    ).join('') +
    rect(LEFT - 10, BEAM - 14, RIGHT - LEFT + 20, 24, lacquer[700], 0, edge(2)) +
    stroked(`M${LEFT - 4} ${BEAM - 8}H${RIGHT + 4}M${LEFT - 4} ${BEAM + 5}H${RIGHT + 4}`, gold[500], 1.6) +
    lantern(176, BEAM + 8, lit) +
    lantern(544, BEAM + 8, lit) +
    (lit ? '' : rect(LEFT, BEAM + 10, RIGHT - LEFT, LEDGE - BEAM - 10, ink[900], 0, 'opacity=".5"')) +
    rect(LEFT - 22, LEDGE, RIGHT - LEFT + 44, STOREY - LEDGE, wash([0, rock.light], [1, rock.dark]), 2, edge()) +
    stroked(times(10, (i) => `M${LEFT + 20 + i * 60} ${LEDGE + 2}v22`).join(''), rock.dark, 1.4, 'opacity=".6"') +
    eave(tile);
  return { width: WIDTH, height: STOREY, body };
}

/** Over the highest storey of a level. */
export function towerRoof(level: string): Drawing {
  const { tile, pillar } = styleOf(level);
  // Seventeen tile lines spread from 11 apart under the ridge to 33.8 at the eaves. The ridge is
  // painted after them and covers their upper ends.
  const body =
    shape('M30 168Q150 158 262 74H458Q570 158 690 168Z', wash([0, tile[0]], [1, tile[1]]), edge(2.4)) +
    stroked(times(17, (i) => `M${272 + i * 11} 78L${90 + i * 33.8} 164`).join(''), '#C6D2CF', 1.3, 'opacity=".35"') +
    stroked('M250 74H470', ink[900], 14) +
    stroked('M254 74H466', gold[500], 5) +
    rect(348, 40, 24, 32, pillar, 3, edge(2)) +
    circle(360, 28, 16, gold[300], edge(2)) +
    shape('M360 -4L368 16H352Z', gold[300], edge(2)) +
    [244, 476].map((x) => circle(x, 70, 9, gold[300], edge(2))).join('');
  return { width: WIDTH, height: 170, body };
}

/** What the lowest storey stands on. */
export function towerFoot(level: string): Drawing {
  const { mood } = styleOf(level);
  // Each step is 32 wider and 18 lower than the one before, and stays centred: the first is 312
  // wide from 204, the sixth 472 from 124. They are 20 high, so neighbours overlap by 2 and no gap
  // shows.
  const step = (i: number) =>
    rect(LEFT + 120 - i * 16, i * 18, RIGHT - LEFT - 240 + i * 32, 20, i % 2 ? rock.plain : rock.light, 0, edge(2));
  const body =
    shape('M-4 34Q120 12 360 14T724 34V134H-4Z', mood.ground, edge(2)) +
    rect(LEFT - 40, 0, RIGHT - LEFT + 80, 40, wash([0, rock.plain], [1, rock.dark]), 0, edge(2)) +
    times(6, step).join('') +
    pine(104, 66, 0.6, mood, `foot${level}`) +
    lamp(34, 92, 0.9, true) +
    lamp(672, 92, 0.9, true) +
    stone(664, 84, 0.8, 4) +
    mistBand(-60, 100, 300, mood.mist, `foot${level}`, 0.8) +
    mistBand(430, 108, 300, mood.mist, `foot${level}b`, 0.8);
  // The line on which the tower stands is 0 in `body` and so lies 70 below the top of the picture.
  // The space above it is for the pine and the lamps.
  return { width: WIDTH, height: 200, body: at(0, 70, body) };
}

export function towerSky(level: string): Drawing {
  const { mood } = styleOf(level);
  // Six bands of mist, by turns at the left and the right, 210 apart from 240 down to 1290. The
  // index in the seed keeps them from sharing one.
  const body =
    landscape(WIDTH, 1580, mood, `tower${level}`, 0.66, { x: 560, y: 330, r: 130 }) +
    times(6, (i) => mistBand(i % 2 ? 440 : -120, 240 + i * 210, 330, mood.mist, `sky${level}${i}`, 0.6)).join('');
  return { width: WIDTH, height: 1580, body };
}

/** Hides where the storeys end that are known so far. */
export const towerMist = (level: string): Drawing => ({
  width: WIDTH,
  height: 220,
  body: at(0, 0, fog(WIDTH, -110, 330, styleOf(level).mood.mist, 1)),
});

/** Behind the guard of a floor, where it is told about. */
export function towerGuardGround(level: string, width = 200, height = 202): Drawing {
  const { mood } = styleOf(level);
  // Laid out like `stageGround` in sword.ts, with the same disc and the same yard from 168 down.
  // These numbers are fixed and suit the default size. The landscape is a fifth taller than the
  // picture, and the clipping below removes the rest.
  const view =
    landscape(width, height * 1.2, mood, `guard${level}`, 0.62, { x: 100, y: 84, r: 62 }) +
    yard(width, 168, height, mood.path) +
    mistBand(-30, 140, 130, mood.mist, level, 0.7);
  // Inset by 1, half the stroke, so that the line is not cut at the edge; its corners are 1
  // smaller than those of the clipping to run along them.
  const frame = stroked(bitten(1, 1, width - 2, height - 2, 9), gold[700], 2);
  return { width, height, body: clipped(bitten(0, 0, width, height, 10), view) + frame };
}

/** The tower by night, and what it yields. */
export function towerProduce(width = 648, height = 300): Drawing {
  const mood = moods.dusk;
  // The landscape is 390 high for a picture of 300, so its lowest part falls outside. The chest
  // and the jade follow the house and the pines and lie in front of them, and the mist closes the
  // scene.
  const body =
    landscape(width, height * 1.3, mood, 'produce', 0.6, { x: 330, y: 120, r: 92 }) +
    pine(92, 280, 1.2, mood, 'produce') +
    house(330, 276, 1.15, 'produce', { floors: 3, lit: true, sign: '試煉' }) +
    pine(560, 286, 1, mood, 'produce2') +
    object('chest', 480, 254, 1.1) +
    object('jade', 428, 268, 0.7) +
    object('jade', 532, 272, 0.6) +
    mistBand(-40, 268, 300, mood.mist, 'produce', 0.8);
  return { width, height, body };
}
