import { Point } from '@/engine';
import { ClientConfig } from './ClientConfig';

const ATTACKER = 8;
/** Cell from which a side's elf flies in. */
const ELF = 10;
const ELF_FROM = 620;

/** From one cell to the next one behind it, seen from the player's side, and to its neighbour on the right. */
const ROW = new Point(64, 84);
const COLUMN = new Point(108, -46);
const COLUMN_LENGTH = Math.hypot(COLUMN.x, COLUMN.y);
/** Of a cell, without its very tips. */
const CORNERS = [-0.4, 0.4].flatMap((row) =>
  [-0.4, 0.4].map((col) => new Point(ROW.x * row + COLUMN.x * col, ROW.y * row + COLUMN.y * col)),
);
/** One pixel towards the player's side. Flatter than the rows run: figures strike sideways, so they must meet side by side. */
const AHEAD = new Point(0.92, 0.39);

/** The front left cells of the player and of the other side, on the shortest stage. */
const OWN_FRONT = new Point(294, 790);
const OTHER_FRONT = new Point(210, 590);
const SHORTEST = 1280;

/** Where those stand who strike together, in order: before the others, then in the gaps. */
const PARTNER_CELLS = [0, 2, 3, 5, 4, 6, 8, 7];
const PARTNER_STEP = 24;
const LEADER_STEP = 40;

/**
 * The field of every fight and formation: two slanted grids, the player's low on the right and the other's high on the left.
 * A cell is row × 3 + column; row 0 is the front. Side 8 is the player's, 4 the other one.
 */
export class FightLayout {
  static getPosition(pos: number, side: number): Point {
    if (pos === ELF) return FightLayout.getPositionFront(4, side, -ELF_FROM);
    const own = side === ATTACKER;
    const front = own ? OWN_FRONT : OTHER_FRONT;
    const row = Math.floor(pos / 3) * (own ? 1 : -1);
    const col = pos % 3;
    const lower = (ClientConfig.height - SHORTEST) / 2;
    return new Point(front.x + ROW.x * row + COLUMN.x * col, front.y + ROW.y * row + COLUMN.y * col + lower);
  }

  /** Whether a cell lies on ground. One of its corners may hang over. */
  static hasFooting(pos: number, side: number, hasGround: (place: Point) => boolean): boolean {
    const middle = FightLayout.getPosition(pos, side);
    if (!hasGround(middle)) return false;
    const firm = CORNERS.filter(({ x, y }) => hasGround(new Point(middle.x + x, middle.y + y)));
    return firm.length >= CORNERS.length - 1;
  }

  /** So many pixels before a cell, towards the enemy. `offset`: pixels to the right along the row, for one who finds the place taken. */
  static getPositionFront(pos: number, side: number, distance: number, offset = 0): Point {
    const point = FightLayout.getPosition(pos, side);
    const ahead = side === ATTACKER ? -distance : distance;
    const aside = (Number(offset) || 0) / COLUMN_LENGTH;
    return point.setTo(point.x + AHEAD.x * ahead + COLUMN.x * aside, point.y + AHEAD.y * ahead + COLUMN.y * aside);
  }

  /** The protagonist's place in a team skill; without partners he needs no room before them. */
  static getHejiMajorPos(side: number, count: number): Point {
    return FightLayout.getPositionFront(1, side, count > 1 ? LEADER_STEP : PARTNER_STEP);
  }

  /** The places of the others, in order. */
  static getHejiPartnerPosList(side: number, count: number): Point[] {
    return PARTNER_CELLS.slice(0, count).map((pos) => FightLayout.getPositionFront(pos, side, PARTNER_STEP));
  }
}
