import { qualityIndex } from '@/component/growth/qualityIndex';
import type { SkinName } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, jade, paper, quality } from '@/component/layout/tokens';
import { drawLoaded, drawPicture, measureTextWidth } from '@/engine';
import type { Flagable } from '@/model/meta/Flagable';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { LayoutButtonBox } from '../list/LayoutButtonBox';
import { WarriorElement } from './WarriorElement';
import { WarriorGradeView } from './WarriorGradeView';

const ELEMENT = 36;
const RIM = 9;
const NAME_SIZE = 27;
const STAR = { size: 22, step: 19 };
const LEGEND_SCALE = 0.72;
const TAG = { height: 28, size: 19 };

export interface CardFace {
  form: WarriorFormState;
  picture: string;
  name: string;
  /** What the player lacks is grey. */
  isOwned: boolean;
  hasRedDot: boolean;
}

/** A hero on a card of his quality, with element, legend mark and name. Subclasses write the line below the name. */
export abstract class HeroCard<Entry extends Flagable> extends LayoutButtonBox {
  private readonly pictureView = this.addLayer(10);
  protected readonly markView = this.addLayer(20);
  protected readonly textView = this.addLayer(40);
  private readonly legendView = this.addLayer(45).addChild(new WarriorGradeView());
  private readonly elementView = this.addLayer(50);
  private readonly redView = this.addLayer(60);

  constructor(width: number, height: number) {
    super();
    this.size(width, height);
    this.legendView.scale(LEGEND_SCALE).pos(RIM - 3, RIM + ELEMENT + 5);
  }

  override get dataSource(): Entry | null {
    return super.dataSource;
  }

  override set dataSource(entry: Entry | null) {
    this.dataSource?.offAllCaller(this);
    super.dataSource = entry;
    entry?.onUpdate(this, this.refresh);
    entry?.onFlagChange(this, this.refresh);
    this.redraw();
  }

  /** Draws anew before the next picture. */
  refresh(): void {
    this.callLater(this, this.redraw);
  }

  protected abstract describe(entry: Entry): CardFace;

  /** Adds what this kind of card tells beyond its face. */
  protected abstract drawMore(entry: Entry): void;

  /** In the middle of the line below the name. */
  protected drawStars(form: WarriorFormState): void {
    const count = form.getAwakenStar();
    const step = Math.min(STAR.step, (this.width - 2 * RIM - STAR.size) / Math.max(1, count - 1));
    const left = (this.width - STAR.size - step * (count - 1)) / 2;
    for (let i = 0; i < count; i++) {
      drawPicture(this.markView.graphics, form.getStarUrl(30), left + i * step, this.height - 37, STAR.size, STAR.size);
    }
  }

  /** Into the upper right corner. */
  protected drawCorner(text: string): void {
    const style = { font: 'body', size: 21, bold: true, color: paper[50], stroke: ink[900], align: 'right' } as const;
    this.textView.graphics.fillText(text, this.width - RIM - 2, RIM + 4, style);
  }

  /** A slip at the right edge, above the name. */
  protected drawTag(text: string, color = jade[500]): void {
    const width = measureTextWidth(text, TAG.size, 'title') + 16;
    const [x, y] = [this.width - width - (RIM - 3), this.height - 112];
    this.markView.graphics.drawRect(x, y, width, TAG.height, color, paper[100], 1.5);
    const style = { font: 'title', size: TAG.size, color: paper[50], align: 'center', valign: 'middle' } as const;
    this.textView.graphics.fillText(text, x + width / 2, y + TAG.height / 2, style);
  }

  private redraw(): void {
    const { dataSource: entry, width, height, pictureView, markView, textView, redView } = this;
    for (const layer of [pictureView, markView, textView, redView]) layer.graphics.clear();
    if (!entry) return;
    const { form, picture, name, isOwned, hasRedDot } = this.describe(entry);
    const grade = qualityIndex(form.getColor());
    this.paint(picture, quality[grade].deep);
    pictureView.gray = !isOwned;
    const frame = `cardFrame${isOwned ? grade : 'Off'}` as SkinName;
    TextureUtil.drawSkin(markView.graphics, frame, 0, 0, width, height);
    const size = Math.min(
      NAME_SIZE,
      Math.floor((NAME_SIZE * (width - 2 * RIM)) / measureTextWidth(name, NAME_SIZE, 'title')),
    );
    const color = isOwned ? paper[50] : paper[300];
    textView.graphics.fillText(name, width / 2, height - 59, {
      font: 'title',
      size,
      color,
      align: 'center',
      valign: 'middle',
    });
    this.legendView.setData(form);
    this.showElement(form.template.elementType);
    if (hasRedDot) TextureUtil.drawTipAlert(redView.graphics, width - 8, 7);
    this.drawMore(entry);
  }

  /** His name is written for a painting: on a slow line it stands on the ground of his quality first. */
  private paint(picture: string, ground: string): void {
    const { width, height } = this;
    const { graphics } = this.pictureView;
    const draw = () => graphics.drawTexture(picture, 0, 0, width, height);
    const drawGround = () => TextureUtil.drawCardGround(graphics, width, height, ground);
    drawLoaded(graphics, [picture], draw, undefined, drawGround);
  }

  private showElement(id: number): void {
    const [shown] = this.elementView.children as WarriorElement[];
    if (shown?.id === id) return;
    shown?.destroy();
    this.elementView
      .addChild(new WarriorElement(id))
      .scale(ELEMENT / WarriorElement.size)
      .pos(RIM, RIM);
  }
}
