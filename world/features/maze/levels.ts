/** The levels of the mazes, laid out by hand: letters are rooms, and what stands between them joins them. */
import type { GearRecord } from '@/model/meta/maze/MazeGear';
import type { RowOf } from '../../game/sheet';
import { FIGURE } from './art/figures';

/** The size of a room, and how long the way of a platform is. */
const [ROOM, LANE] = [1024, 560];
/** Beyond the rooms, so that the hero stands in the middle of the screen also at their rims. */
const RIM = { x: 220, y: 420 };
/** The platform lies so far from the landing; the client knows the same measure. */
const BERTH = 76;

/** What joins two rooms: a way, one with a gap that a bridge can close, a platform. */
const WAYS: Record<string, string> = { '-': '1', '|': '1', '=': '2', '~': '3' };

interface Layout {
  maze: number;
  level: number;
  look: string;
  weather: number;
  plan: string[];
}

const [MIST, REED_DOWN] = [4, 5];

const layouts: Layout[] = [
  { maze: 2001, level: 1, look: 'reed', weather: REED_DOWN, plan: ['  C  ', '  |  ', 'A-B-D'] },
  { maze: 2001, level: 2, look: 'reed', weather: REED_DOWN, plan: ['A-B', '| |', 'C-D'] },
  { maze: 2002, level: 1, look: 'mill', weather: MIST, plan: ['  F    ', '  |    ', 'A-B~D-E', '  |    ', '  C    '] },
  { maze: 2002, level: 2, look: 'mill', weather: MIST, plan: ['  C H  ', '  | |  ', 'A-B-E-F', '  |    ', '  D=G  '] },
  { maze: 2002, level: 3, look: 'mill', weather: MIST, plan: ['A D', '| |', 'B-C'] },
];

const idOf = ({ maze, level }: Layout, letter: string) => maze * 100 + level * 10 + letter.charCodeAt(0) - 64;

function layOut(layout: Layout) {
  const { plan, maze, level, look, weather } = layout;
  const markAt = (row: number, column: number) => plan[row]?.[column] ?? ' ';
  // A platform keeps the columns on its two sides apart.
  const laneBefore = (column: number) => plan.some((row) => row[column - 1] === '~');
  const left = (column: number): number =>
    column < 2 ? RIM.x : left(column - 2) + ROOM + (laneBefore(column) ? LANE : 0);
  const rooms: RowOf<'mazeRoom'>[] = [];
  const gears: GearRecord[] = [];
  for (let row = 0; row < plan.length; row += 2) {
    for (let column = 0; column < plan[row].length; column += 2) {
      const letter = markAt(row, column);
      if (letter === ' ') continue;
      const around = [
        markAt(row - 1, column),
        markAt(row, column + 1),
        markAt(row + 1, column),
        markAt(row, column - 1),
      ];
      const ways = around.map((mark) => WAYS[mark] ?? '0').join('');
      const id = idOf(layout, letter);
      const [ox, oy] = [left(column), RIM.y + (row / 2) * ROOM];
      const size = { width: ROOM, height: ROOM };
      rooms.push({
        id,
        maze,
        level,
        map: `maze_${look}_${ways}_${id}`,
        ox,
        oy,
        ...size,
        weathers: [weather],
        defaultWeahter: weather,
      });
      if (around[1] !== '~') continue;
      const y = oy + ROOM / 2;
      const [start, end] = [ox + ROOM + BERTH, ox + ROOM + LANE - BERTH];
      gears.push({ index: gears.length, start: { x: start, y }, end: { x: end, y }, bodyAssets: FIGURE.platform });
    }
  }
  return { maze, level, rooms, gears };
}

const levels = layouts.map(layOut);

export const roomRows = levels.flatMap(({ rooms }) => rooms);

export const gearsOf = (maze: number, level: number): GearRecord[] =>
  levels.find((one) => one.maze === maze && one.level === level)!.gears;

/** A place in a room, counted from its middle. */
export function inRoom(room: number, dx: number, dy: number) {
  const { ox = 0, oy = 0 } = roomRows.find(({ id }) => id === room)!;
  return { x: ox + ROOM / 2 + dx, y: oy + ROOM / 2 + dy };
}
