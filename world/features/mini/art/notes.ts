/** Tiles of the music board: a note of the old scale on ink, and paper that wants no finger on it. */
import { circle, type Drawing, faded, glow, rect, shape, stroked, text, wash } from '../../../art/draw';
import { moods, mountains } from '../../../art/scene';
import { bamboo } from '../../../art/scenery';
import { gold, ink, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

const [WIDTH, HEIGHT] = [180, 291];
/**
 * The common centre of discs, signs and the bend of the strings, a little above the true middle.
 */
const MIDDLE = HEIGHT / 2 - 8;
const NOTES = [...'宮商角徵羽'];

/**
 * Parts are painted in the order given, so later ones cover earlier ones.
 */
const tile = (...parts: string[]): Drawing => ({ width: WIDTH, height: HEIGHT, body: parts.join('') });
/**
 * The inset counts on both sides: 9 leaves a frame of 162 by 273.
 */
const rim = (inset: number, color: string, width: number) =>
  stroked(bitten(inset, inset, WIDTH - 2 * inset, HEIGHT - 2 * inset, 14), color, width);
/** The strings on which it sounds. */
const strings = (color: string, bend = 0) =>
  [-2, -1, 0, 1, 2]
    .map(
      (i) =>
        `M${WIDTH / 2 + i * 26} 26Q${WIDTH / 2 + i * 26 + bend * (i % 2 ? 7 : -7)} ${MIDDLE} ${WIDTH / 2 + i * 26} ${HEIGHT - 26}`,
    )
    .map((d) => stroked(d, color, 1.5, 'opacity=".4"'))
    .join('');

/**
 * The strings come before the disc, which hides their middle behind the sign. The index picks the
 * sign, 0 being the first.
 */
const note = (index: number) =>
  tile(
    rect(0, 0, WIDTH, HEIGHT, wash([0, '#2B303D'], [1, '#12151D'])),
    strings(gold[500]),
    circle(WIDTH / 2, MIDDLE, 56, glow([0, '#3E4658'], [1, '#1A1D26'])),
    circle(WIDTH / 2, MIDDLE, 52, 'none', `stroke="${gold[500]}" stroke-width="2.6"`),
    text(WIDTH / 2, MIDDLE, NOTES[index], { size: 58, align: 'middle', color: gold[100] }),
    rim(9, gold[500], 2.4),
    rim(16, ink[500], 1.4),
  );

/** The first tile: what it says is written on it. */
const start = () =>
  tile(
    rect(0, 0, WIDTH, HEIGHT, wash([0, seal[500]], [1, seal[700]])),
    strings(paper[50]),
    rim(9, paper[100], 2.6),
    rim(17, seal[300], 1.6),
  );

/**
 * The same strings, now bent: neighbours swing seven units to opposite sides. The rings grow
 * thinner but stronger towards the centre, from width 3 at opacity 0.4 to width 1.8 at 0.8.
 */
const sounded = () =>
  tile(
    rect(0, 0, WIDTH, HEIGHT, wash([0, '#EADBBB'], [1, '#D9C79D'])),
    strings('#8A5A38', 1),
    [76, 58, 40]
      .map((r, i) =>
        circle(
          WIDTH / 2,
          MIDDLE,
          r,
          'none',
          `stroke="${gold[700]}" stroke-width="${3 - i * 0.6}" opacity="${0.4 + i * 0.2}"`,
        ),
      )
      .join(''),
    circle(WIDTH / 2, MIDDLE, 9, seal[500]),
    rim(9, gold[500], 1.6),
  );

/**
 * Odd numbers show mountains, even ones bamboo, which stands on the right for 0 and on the left
 * for the others. The number is also part of the name handed to the scenery, to tell the tiles
 * apart.
 */
const sheet = (index: number) =>
  tile(
    rect(0, 0, WIDTH, HEIGHT, wash([0, paper[50]], [1, '#F3E9D2'])),
    index % 2
      ? mountains(WIDTH, HEIGHT - 8, 110, '#3C5A62', `note${index}`, { alpha: 0.2, peaks: 2 })
      : faded(0.2, bamboo(index ? 40 : 140, HEIGHT - 8, 0.9, moods.day, `note${index}`)),
    stroked(`M0 0H${WIDTH}V${HEIGHT}H0Z`, '#A98C5C', 1.6, 'opacity=".6"'),
  );

/**
 * The cross is written for a tile 180 wide: its x values lie evenly around 90, while its height
 * follows the middle.
 */
const missed = () =>
  tile(
    rect(0, 0, WIDTH, HEIGHT, wash([0, '#E8705A'], [1, '#A62A17'])),
    shape(
      `M58 ${MIDDLE - 44}L90 ${MIDDLE - 12}L122 ${MIDDLE - 44}L134 ${MIDDLE - 32}L102 ${MIDDLE}L134 ${MIDDLE + 32}L122 ${MIDDLE + 44}L90 ${MIDDLE + 12}L58 ${MIDDLE + 44}L46 ${MIDDLE + 32}L78 ${MIDDLE}L46 ${MIDDLE - 32}Z`,
      paper[50],
      'opacity=".9"',
    ),
    rim(9, paper[100], 2),
  );

/**
 * The keys are the kinds named in the picture's address; for a kind that isn't here musicTile
 * gives null. Only note and sheet look at the number.
 */
const tiles: Record<string, (index: number) => Drawing> = { note, start, sounded, sheet, missed };

/** By kind and number: "note_3". */
export const musicTile = (name: string, index: string): Drawing | null => tiles[name]?.(Number(index)) ?? null;
