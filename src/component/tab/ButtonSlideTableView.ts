import { skinGrid, skinUrl } from '@/component/layout/skins';
import { gold, seal } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, Ease, Point, type PointerEvt, Tween, View } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import type { ButtonSlideData } from './ButtonSlideData';

const BUTTON_WIDTH = 150;
const HEIGHT = 54;
const RIM = 5;
const SLIDE_MS = 180;

/** A strip of names with a slip that slides to the chosen one. Choosing raises "REFRESH_SELECTED" with its type. */
export class ButtonSlideTableView extends View {
  private entries: readonly ButtonSlideData[] = [];
  private index = 0;
  private place = 0;

  constructor() {
    super();
    this.on('click', this, this.onTap);
  }

  setData(entries: readonly ButtonSlideData[]): void {
    this.entries = entries;
    this.index = Math.max(0, Math.min(this.index, entries.length - 1));
    this.size(entries.length * BUTTON_WIDTH + 2 * RIM, HEIGHT);
    this.slip = this.index;
  }

  get selected(): ButtonSlideData | null {
    return this.entries[this.index] ?? null;
  }

  /** Moves to the page of the type, as a tap does, without telling anybody. */
  onGroupSelected(type: unknown): void {
    const index = this.entries.findIndex((entry) => entry.type === type);
    if (index < 0 || index === this.index) return;
    this.index = index;
    Tween.to(this, { slip: index }, SpeedUtil.transformTime(SLIDE_MS), Ease.sineOut);
  }

  /** Where the slip lies, counted in buttons. */
  protected get slip(): number {
    return this.place;
  }

  protected set slip(place: number) {
    this.place = place;
    this.draw();
  }

  private onTap(e: PointerEvt): void {
    const { x } = this.globalToLocal(new Point(e.stageX, e.stageY));
    const entry = this.entries[Math.floor((x - RIM) / BUTTON_WIDTH)];
    if (!entry || entry === this.selected) return;
    this.onGroupSelected(entry.type);
    Dispatcher.dispatch(this, 'REFRESH_SELECTED', entry.type);
  }

  private draw(): void {
    const { graphics, width, entries } = this;
    graphics.clear();
    drawPicture(graphics, skinUrl('plate'), 0, 0, width, HEIGHT, { grid: skinGrid('plate') });
    const left = RIM + this.place * BUTTON_WIDTH;
    drawPicture(graphics, skinUrl('input'), left, RIM, BUTTON_WIDTH, HEIGHT - 2 * RIM, { grid: skinGrid('input') });
    entries.forEach(({ name }, i) => {
      graphics.fillText(name, RIM + (i + 0.5) * BUTTON_WIDTH, HEIGHT / 2, {
        font: 'title',
        size: 24,
        color: i === this.index ? seal[500] : gold[100],
        align: 'center',
        valign: 'middle',
      });
    });
  }
}
