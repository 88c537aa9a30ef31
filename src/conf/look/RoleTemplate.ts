import { Template } from '@/conf/Template';
import { Line2D } from '@/utils/Line2D';
import { Vector2f } from '@/utils/Vector2f';

const DIRECTIONS = [1, 2, 3, 4, 5, 6, 7, 8];
/** Whoever walks this far off a direction, to either side, still counts as going there. */
const LEEWAY = 75;

/** Direction 1 is up, and they count clockwise; angle 0 is to the right. */
const angleOf = (dir: number) => (dir * 45 + 225) % 360;
const turn = (angle: number) => (angle + 360) % 360;

type Place = { x: number; y: number };

/** One action of a figure. */
export interface ActionMeasures {
  key: number;
  total: number;
  speed: number;
  nameX: number;
  nameY: number;
  /** Where the figures stand that this one carries, by the addresses of their pictures. */
  childOffset?: Record<string, Place>;
}

/** The measures of a figure in scenes and fights, by the address of its pictures. */
export class RoleTemplate extends Template {
  /** Each direction with its opposite. */
  static readonly REVERSE_DIR_MAP: Readonly<Record<number, number>> = Object.fromEntries(
    DIRECTIONS.map((dir) => [dir, ((dir + 3) % 8) + 1]),
  );

  /** The headings that lead in a direction, in degrees, from one to the other; they may run over 360. */
  static readonly ROLE_ANGLE_RANGE: Readonly<Record<number, { from: number; to: number }>> = Object.fromEntries(
    DIRECTIONS.map((dir) => [dir, { from: turn(angleOf(dir) - LEEWAY), to: turn(angleOf(dir) + LEEWAY) }]),
  );

  id = '';
  /** How near others come to it. */
  rf = 0;
  /** Top of its body. */
  ry = 0;
  /** Height of its body. */
  rh = 0;
  /** It looks the same from all sides. */
  singleDir = false;
  /** It hides what stands behind it. */
  block = false;
  /** The ends of the line on which a block stands, as seen from its foot. */
  leftVertex: Place = { x: -1, y: 0 };
  rightVertex: Place = { x: 1, y: 0 };
  actionMap: Record<string, ActionMeasures> = {};

  /** The line on which it stands when its foot is there, from left to right. */
  getBlockLine(x: number, y: number): Line2D {
    const [left, right] = [this.leftVertex, this.rightVertex].map((end) => new Vector2f(x + end.x, y + end.y));
    return new Line2D(left, right);
  }

  /** The heading from the first place to the second, in degrees from 0 to 360. */
  static getAngle(x1: number, y1: number, x2: number, y2: number): number {
    return turn((Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI);
  }

  /** The direction, 1 to 8, from the first place to the second. */
  static getDirection(x1: number, y1: number, x2: number, y2: number): number {
    return ((Math.round(RoleTemplate.getAngle(x1, y1, x2, y2) / 45) + 2) % 8) + 1;
  }

  /** The place so far away in a direction; a negative distance leads backwards. */
  static getPointDirectionTo(x: number, y: number, dir: number, distance: number): Vector2f {
    const angle = (angleOf(dir) * Math.PI) / 180;
    return new Vector2f(x + Math.cos(angle) * distance, y + Math.sin(angle) * distance);
  }
}
