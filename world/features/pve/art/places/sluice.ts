/*
 * Paints the sluice map: ground and ditch first, then the keeper's yard, the buildings, and the
 * plants in autumn colours. The yard is a small grid for pushing crates, described by YARD and
 * turned into paving, squares and walls by one function. The ditch, its banks, the bridges and the
 * open squares across the water are separate calls with matching coordinates. The yard is built
 * before anything is scattered, since it marks its own area to be kept clear.
 */
import { at, between, edge, type Point, pick, rect, shape, stroked, text, wash } from '../../../../art/draw';
import {
  alpha,
  birds,
  d,
  deck,
  haze,
  horizon,
  lotus,
  meadow,
  mist,
  type Palette,
  paving,
  rock,
  times,
  trails,
  water,
  wood,
} from '../../../../art/places/land';
import { Painting, type Prop } from '../../../../art/places/Painting';
import { bamboo, boulder, bush, leaves, pine, reeds, tree, willow } from '../../../../art/places/plants';
import * as things from '../../../../art/places/things';
import { gold, ink, lacquer, paper } from '../../../../art/tokens';
import { box } from '../../../../art/walkable';

/**
 * Shared with the battlefield of this place and with the picture behind the awards.
 */
export const autumn: Palette = {
  sky: ['#B5CFD2', '#F6ECD0'],
  hill: '#3E5F66',
  mist: '#F7F1E0',
  disc: '#FBF3DA',
  ground: '#CDC48E',
  path: '#F0E4C2',
  leaf: '#6B7A45',
  shallow: '#A9D0C4',
  deep: '#4C868C',
  blooms: ['#E9A23B', '#FCF6E8', '#D9733A'],
};
/**
 * The banks and the yard pick with i % 3, so the list must keep at least three colours.
 */
const STONES = ['#BDBDAA', '#CAC8B4', '#B0B3A3'];

/** The yard: its upper left corner, and squares in which a crate stands or can be pushed. */
const YARD = { x: 1680, y: 660, step: 140, rows: [' ...', '....', ' ...'] };

/** 舊水閘 in autumn: a ditch from the sluice down, another one that cuts off an island, and the keeper's walled yard. */
export function sluice(width: number, height: number): Painting {
  const p = new Painting(
    'sluice',
    width,
    height,
    '320 600, 900 620, 1640 620, 1640 1130, 2240 1130, 2260 1860, 1240 1900, 860 1880, 200 1860, 140 1400, 150 800',
  );
  const { r } = p;
  horizon(p, 330, autumn, { x: 1380, y: 150, r: 84 });
  birds(p, 620, 130, 7);
  meadow(p, 300, autumn);
  trails(
    p,
    autumn,
    '380 300, 420 600, 460 820, 680 950, 1200 960, 1480 980, 1620 880',
    '460 820, 440 1200, 560 1540, 520 1760',
    '1300 970, 1420 1220',
    '1420 1660, 1700 1770, 2080 1780',
  );
  paving(p, '680 760, 900 740, 900 1060, 700 1040', STONES);
  paving(p, '1180 640, 1440 650, 1420 800, 1180 820', STONES);
  paving(p, '220 1660, 460 1650, 470 1820, 230 1820', STONES);

  water(p, '760 320, 1040 316, 1340 320, 1300 440, 1160 520, 920 520, 780 440', autumn);
  haze(p, 330, autumn);
  // Runs south, then sends a broad arm east and continues south. The land below that arm is the
  // island.
  const ditch = water(
    p,
    '940 480, 1140 480, 1140 700, 1140 1000, 1140 1220, 1200 1300, 1600 1300, 2100 1300, 2600 1300, 2600 1580, 2100 1580, 1600 1580, 1200 1580, 1150 1680, 1170 2300, 930 2300, 940 1600, 940 1000, 940 700',
    autumn,
  );
  lotus(p, '1760 1350, 2200 1340, 2240 1520, 1800 1530');
  lotus(p, '970 1640, 1110 1640, 1110 1900, 970 1900');
  // The stones stand 6 outside the water on both sides, at x 934 and 1146. The length is 640,
  // exactly ten stones of 64.
  for (const x of [904, 1146]) p.lay(box(x, 560, x + 30, 1200), bank(x, 560, 640));
  // The two landings of the crossing to the island, one on each bank.
  deck(p, 1366, 1216, 1474, 1296, 'down');
  deck(p, 1366, 1584, 1474, 1664, 'down');
  // Crosses the ditch where the trail meets it; the water lies from x 940 to 1140, with 50 to
  // spare on each side.
  p.square(box(890, 910, 1190, 1010));
  // Joins the two landings and overlaps each by 26, so no gap is left between boards and square.
  p.square(box(1366, 1270, 1474, 1610));

  yard(p);
  p.put(1040, 590, gate());
  p.put(1470, 590, things.cottage(false));
  p.put(1900, 590, things.house(1.9, 3, { floors: 1, sign: '閘房' }));
  p.put(2220, 590, things.cargo());
  p.put(250, 610, things.signpost('舊水閘'));
  p.put(680, 580, willow(r, 1.1));
  p.put(2010, 1470, things.boat(1.1));
  p.put(1660, 1420, things.egret());
  p.put(1030, 1330, things.egret());

  // Begins at the fifth corner, 1140 1220, so no reeds grow along the ditch's head or the straight
  // eastern bank above it.
  p.line(ditch.slice(4), 120, (r) => reeds(r, between(r, 50, 84)));
  for (const grove of [
    box(0, 480, 200, height),
    box(2280, 480, width + 40, height),
    box(0, 2020, width, height + 160),
  ]) {
    // The autumn tree is listed twice and so comes up twice as often as pine or bamboo. The picked
    // function is called at the end.
    p.scatter(grove, 170, (r) =>
      pick(r, [
        () => tree(r, leaves.autumn),
        () => tree(r, leaves.autumn),
        () => pine(r, autumn),
        () => bamboo(r, autumn),
      ])(),
    );
  }
  p.scatter(box(0, 460, width, height), 150, (r) => (r() < 0.4 ? boulder(r) : bush(r, leaves.autumn)));
  mist(p, autumn, '120 400, 1560 380, 1900 1940, 40 1900');
  return p;
}

/** Dressed stones along the ditch. */
const bank = (x: number, y: number, long: number) =>
  times(long / 64, (i) => rect(x, y + i * 64, 30, 64, STONES[i % 3], 4, edge(1.6))).join('');

/**
 * Works from YARD alone: with its present numbers the grid runs from 1680 660 to 2240 1080. A dot
 * in rows is an open square, and a blank is covered by the wall drawn further down, so the rows
 * and the walls have to be changed together.
 */
function yard(p: Painting): void {
  const { x, y, step, rows } = YARD;
  const [right, bottom] = [x + 4 * step, y + 3 * step];
  // Column -1 is allowed and gives the square west of the grid: cell(-1, 1) runs from 1540 800 to
  // 1680 940.
  const cell = (column: number, row: number): Point[] =>
    box(x + column * step, y + row * step, x + (column + 1) * step, y + (row + 1) * step);
  // Needs only the outline's first corner, which has to be the upper left one.
  const flag = ([[left, top]]: Point[], i: number) =>
    rect(left + 3, top + 3, step - 6, step - 6, STONES[i % 3], 8, edge(1.6)) +
    rect(left + 16, top + 16, step - 32, step - 32, 'none', 4, `stroke="${rock.plain}" stroke-width="2"`);
  // One more lies before the gate, with a stone behind it: a crate that is pushed out again stops there.
  const cells = [
    cell(-1, 1),
    ...rows.flatMap((line, row) => [...line].flatMap((mark, column) => (mark === '.' ? [cell(column, row)] : []))),
  ];
  // The stop stone, 30 wide, just west of the outer square; block closes the ground and the next
  // line paints it.
  p.block(box(x - step - 30, y + step, x - step, y + 2 * step));
  p.lay(cell(-1, 1), wall(x - step - 30, y + step, 30, step));
  // Eleven squares in all, ten from the rows and the outer one; each is both painted and marked
  // from the same outline.
  cells.forEach((outline, i) => {
    p.lay(outline, flag(outline, i));
    p.square(outline);
  });
  // The north wall ends at 2270, flush with the outer side of the east wall. The two western
  // blocks fill the blank squares above and below, and between them stays the gate, one square
  // high.
  p.lay(
    box(x - 40, y - 60, right + 40, bottom + 50),
    wall(x - 40, y - 50, 4 * step + 70, 50) +
      wall(right, y, 30, 3 * step) +
      wall(x - 40, y, step + 40, step) +
      wall(x - 40, bottom - step, step + 40, step) +
      wall(x - 40, bottom, 4 * step + 70, 46),
  );
  // Only the body is used, so the sacks lie on the wall block as part of the ground picture; the
  // jars are done likewise.
  p.lay(cell(0, 0), at(x + 50, y + 96, things.sacks().body));
  p.lay(cell(0, 2), at(x + 50, bottom - 40, things.jars().body));
  // A net of spots 40 apart over yard and walls, set before the bushes and boulders are scattered
  // across the map.
  p.keepClear(p.spots(box(x - 60, y - 40, right + 40, bottom + 50), 40));
}

/** A low wall seen from above, with its face to the south. */
const wall = (x: number, y: number, wide: number, deep: number) =>
  rect(x, y, wide, deep, rock.dark, 3, edge()) +
  rect(x, y, wide, deep - 16, wash([0, '#AEB2A2'], [1, rock.plain]), 3, edge()) +
  stroked(
    times(Math.floor(wide / 46), (i) => d`M${x + 23 + i * 46} ${y + deep - 16}v16`).join(''),
    ink[900],
    1.4,
    alpha(0.6),
  );

/** Two piers, the board between them, and the water that comes through below it. */
function gate(): Prop {
  // Courses are 40 high, and the upright joints alternate between 20 and 44 from the left, as in
  // laid masonry.
  const pier = (x: number) =>
    rect(x, -190, 64, 200, wash([0, rock.light], [1, rock.plain]), 4, edge()) +
    stroked(
      times(4, (i) => d`M${x} ${-150 + i * 40}h64M${x + 20 + (i % 2) * 24} ${-150 + i * 40}v40`).join(''),
      rock.dark,
      1.8,
    );
  // Painted from back to front: water, boards, lifting rods, then the piers, which cover the ends
  // of the boards by 2 on each side, and last the roof and the name board.
  const body =
    rect(-96, -40, 192, 60, wash([0, '#7FB5B0'], [1, '#F0F6EE'])) +
    stroked(times(9, (i) => d`M${i * 21 - 84} ${-34 + (i % 3) * 8}v30`).join(''), paper[50], 3.4) +
    times(5, (i) => rect(-98, -164 + i * 25, 196, 25, i % 2 ? wood.plain : wood.light, 2, edge(1.8))).join('') +
    stroked('M-56 -230V-50M56 -230V-50', ink[700], 6) +
    pier(-160) +
    pier(96) +
    rect(-140, -250, 18, 62, lacquer[500], 2, edge()) +
    rect(122, -250, 18, 62, lacquer[500], 2, edge()) +
    shape(
      'M-196 -250Q-150 -256 -124 -300H124Q150 -256 196 -250Q180 -236 150 -236H-150Q-180 -236 -196 -250Z',
      ink[700],
      edge(),
    ) +
    stroked(times(11, (i) => d`M${i * 22 - 110} -296L${i * 28 - 140} -240`).join(''), ink[500], 2) +
    rect(-58, -234, 116, 42, lacquer[700], 4, `stroke="${gold[300]}" stroke-width="2"`) +
    text(0, -213, '安瀾', { size: 28, color: gold[100], align: 'middle' });
  // The half width covers the piers, which end at 160, but not the eaves, which reach out to 196.
  // The height is that of the ridge.
  return { body, half: 170, high: 300 };
}
