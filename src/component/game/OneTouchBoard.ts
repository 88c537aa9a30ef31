import { TextureUtil } from '@/component/layout/TextureUtil';
import type { OneTouchTemplate } from '@/conf/mini/mini';
import type { Place } from '@/core/ui';
import { Dispatcher, Point, Sprite, Stage, View } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { Line2D } from '@/utils/Line2D';
import { gameSounds } from './gameSounds';
import { OneTouchLine } from './OneTouchLine';
import { OneTouchPointView } from './OneTouchPointView';

const [SIDE, INSET] = [648, 24];
/** So near to a point the finger reaches it. */
const REACH = 40;

/**
 * A figure to draw in one stroke. Raises "E_FINISH" when its last line is lit, and "E_DEAD_END" when none leads on: the screen
 * says what that means.
 */
export class OneTouchBoard extends View {
  readonly pointList: OneTouchPointView[] = [];
  readonly lineList: OneTouchLine[] = [];
  /** Where the stroke stands. */
  currPoint: OneTouchPointView | null = null;
  isFinish = false;

  private readonly area = this.addChild(new Sprite()).pos(INSET, INSET);
  private readonly lineSp = this.area.addChild(new Sprite());
  private readonly downLineSp = this.area.addChild(new OneTouchLine());
  private readonly pointSp = this.area.addChild(new Sprite());
  /** The finger's last place, while it is down. */
  private finger: Place | null = null;

  constructor() {
    super();
    this.size(SIDE, SIDE);
    TextureUtil.drawSkin(this.graphics, 'board', 0, 0, SIDE, SIDE);
    this.on('mousedown', this, this.onPress);
    this.on('undisplay', this, this.mouseUp);
  }

  setFigure({ editorInfo: { pointList, lineList } }: Pick<OneTouchTemplate, 'editorInfo'>): void {
    this.mouseUp();
    for (const old of [...this.pointList.splice(0), ...this.lineList.splice(0)]) old.destroy();
    this.currPoint = null;
    this.isFinish = false;
    for (const { start, end } of lineList) {
      const line = this.lineSp.addChild(new OneTouchLine());
      line.setLine(start, end, false);
      this.lineList.push(line);
    }
    for (const [port, place] of pointList.entries()) {
      this.pointList.push(this.pointSp.addChild(new OneTouchPointView(port, place)));
    }
  }

  /** Shows the figure as it looks when it is done. */
  lightAll(): void {
    for (const line of this.lineList) light(line, true);
    this.isFinish = true;
  }

  /** The stroke begins anew. */
  onReset(): void {
    if (this.isFinish) return;
    this.currPoint?.hideEff();
    this.currPoint = null;
    for (const line of this.lineList) if (line.isActivate) light(line, false);
    this.mouseUp();
  }

  /** The finger lets go, or is made to. */
  mouseUp(): void {
    if (!this.finger) return;
    this.finger = null;
    this.downLineSp.visible = false;
    Stage.root.off('mousemove', this, this.onMove);
    Stage.root.off('mouseup', this, this.mouseUp);
  }

  private onPress(): void {
    if (this.isFinish || !this.pointList.length || this.checkOver()) return;
    this.finger = this.place();
    Stage.root.on('mousemove', this, this.onMove);
    Stage.root.once('mouseup', this, this.mouseUp);
    const [point] = this.reached(this.finger);
    if (point) this.selectPoint(point);
    this.drawFinger();
  }

  /** A press on a point begins the stroke there, or goes on to it. */
  private selectPoint(point: OneTouchPointView): void {
    if (this.lineList.some(({ isActivate }) => isActivate)) {
      this.linkPoint(point);
      return;
    }
    if (this.currPoint === point) return;
    this.currPoint = point;
    SoundUtil.playTemplate(gameSounds.pick);
  }

  /** A quick finger leaps over points, so its whole way counts. */
  private onMove(): void {
    const before = this.finger!;
    this.finger = this.place();
    for (const point of this.reached(before, this.finger)) if (this.finger) this.linkPoint(point);
    this.drawFinger();
  }

  /** The points that lie on the finger's way, in its order. */
  private reached(from: Place, to = from): OneTouchPointView[] {
    const way = new Line2D(from, to);
    const along = ({ vector2f: { x, y } }: OneTouchPointView) =>
      (x - from.x) * (to.x - from.x) + (y - from.y) * (to.y - from.y);
    return this.pointList.filter(({ vector2f }) => way.isOn(vector2f, REACH)).sort((a, b) => along(a) - along(b));
  }

  /** Lights the line to a point. Of several between the two, only the first counts. */
  private linkPoint(point: OneTouchPointView): void {
    const { currPoint } = this;
    if (!currPoint || currPoint === point) return;
    const line = this.lineList.find((one) => one.line.isOn(currPoint.vector2f) && one.line.isOn(point.vector2f));
    if (!line || line.isActivate) return;
    currPoint.hideEff();
    this.currPoint = point;
    point.showEff();
    light(line, true);
    SoundUtil.playTemplate(gameSounds.stroke);
    this.checkFinish();
    this.checkOver();
  }

  private checkFinish(): void {
    if (!this.lineList.every(({ isActivate }) => isActivate)) return;
    this.isFinish = true;
    this.mouseUp();
    Dispatcher.dispatch(this, 'E_FINISH');
  }

  /** Whether the stroke has run into a dead end. */
  private checkOver(): boolean {
    const { currPoint } = this;
    if (this.isFinish || !currPoint) return false;
    if (this.lineList.some(({ isActivate, line }) => !isActivate && line.isOn(currPoint.vector2f))) return false;
    this.mouseUp();
    SoundUtil.playTemplate(gameSounds.deadEnd);
    Dispatcher.dispatch(this, 'E_DEAD_END');
    return true;
  }

  private place(): Place {
    return this.area.globalToLocal(new Point(Stage.mouseX, Stage.mouseY));
  }

  private drawFinger(): void {
    const { downLineSp, currPoint, finger } = this;
    downLineSp.visible = !!currPoint && !!finger;
    if (currPoint && finger) downLineSp.setLine(currPoint.vector2f, finger, true);
  }
}

function light(line: OneTouchLine, isActivate: boolean): void {
  line.setLine(line.line.getPointA(), line.line.getPointB(), isActivate);
}
