import { FightLayout } from '@/conf/FightLayout';
import { drawPicture, Point, Sprite } from '@/engine';
import { SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';
import { CommonFormationData } from './CommonFormationData';

/** Whole picture of a cell; its middle is the cell's own point. */
export const CELL_PICTURE = { width: 172, height: 128 };
const BAN = 34;
const OPPONENT = { free: 'ui/fight/formation/cell_foe.png', taken: 'ui/fight/formation/cell_foe_taken.png' };

/** A cell of a formation on the stage. It is slanted as the field is. */
export class CommonFormationGrid extends Sprite {
  static readonly formationGrid = 'ui/fight/formation/cell_free.png';
  static readonly formationOnGrid = 'ui/fight/formation/cell_taken.png';
  static readonly formationMouseOverGrid = 'ui/fight/formation/cell_over.png';
  static readonly formationGridUnavailable = 'ui/fight/formation/cell_closed.png';

  formationData: CommonFormationData | null = null;
  /** Marks a cell that the fight forbids. */
  readonly banSp = this.addChild(new Sprite());

  setData(data: CommonFormationData | null): void {
    this.formationData?.offFlagChange(this, this.draw);
    this.formationData = data;
    data?.onFlagChange(this, this.draw);
    this.draw();
  }

  /** Whether a point of the stage lies in the cell. */
  inGrid(point: Point): boolean {
    const { x, y } = this.globalToLocal(new Point(point.x, point.y));
    const side = this.formationData?.side ?? 0;
    const [first, beside, behind] = [0, 1, 3].map((pos) => FightLayout.getPosition(pos, side));
    const [ax, ay] = [beside.x - first.x, beside.y - first.y];
    const [bx, by] = [behind.x - first.x, behind.y - first.y];
    const area = ax * by - ay * bx;
    const along = (x * by - y * bx) / area;
    const across = (ax * y - ay * x) / area;
    return Math.abs(along) <= 0.5 && Math.abs(across) <= 0.5;
  }

  draw(): void {
    const { graphics, banSp, formationData: data } = this;
    const { width, height } = CELL_PICTURE;
    graphics.clear();
    banSp.graphics.clear();
    if (!data) return;
    drawPicture(graphics, this.getGridUrl(data), -width / 2, -height / 2, width, height);
    if (!data.isPosOpen()) drawPicture(banSp.graphics, 'ui/kit/lock.png', -BAN / 2, -BAN / 2 - 3, 30, BAN);
  }

  protected getGridUrl(data: CommonFormationData): string {
    const isTaken = data.hasFlag(CommonFormationData.FLAG_TAKEN);
    if (data.side === SIDE_DEFENDER) return isTaken ? OPPONENT.taken : OPPONENT.free;
    if (data.isPosOpen() && data.hasFlag(CommonFormationData.FLAG_HOVER)) {
      return CommonFormationGrid.formationMouseOverGrid;
    }
    if (isTaken) return CommonFormationGrid.formationOnGrid;
    return data.isPosOpen() ? CommonFormationGrid.formationGrid : CommonFormationGrid.formationGridUnavailable;
  }
}
