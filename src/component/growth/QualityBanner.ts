import { paper, quality } from '@/component/layout/tokens';
import { bannerUrl, LEGEND_LIGHTS } from '@/conf/addresses';
import { drawPicture, Sprite, splitCharacters, View } from '@/engine';
import { EffectView } from '../clip/EffectView';
import { StarView } from '../warrior/StarView';
import { WarriorElement } from '../warrior/WarriorElement';
import { WarriorGradeView } from '../warrior/WarriorGradeView';
import { qualityIndex } from './qualityIndex';

const WIDTH = 80;
const LEAST_HEIGHT = 186;
const GRID = '24,24,24,24';
const PADDING = 20;
/** The name's characters get smaller where it would else be longer than this. */
const NAME = { size: 44, least: 26, lead: 1.15, room: 250 };
const GRADE_LINE = 46;
const ELEMENT = 44;
const STAR = { size: 30, room: 210 };
/** The legend mark caps the banner, and takes this much of it. */
const LEGEND_ROOM = 10;

export interface BannerData {
  name: string;
  /** The quality, 1 to 7. */
  color: number;
  /** Below the banner. `total` counts the dark ones too; `skin` is a picture of 30. */
  stars?: { lit: number; total?: number; skin?: string };
  element?: number;
  /** 'lesser': it has the mark without the light around the banner. */
  legend?: boolean | 'lesser';
}

/** Hangs beside a large figure: its name from top to bottom on the colour of its quality. It grows with the name. */
export class QualityBanner extends View {
  private readonly cloth = this.addChild(new Sprite());
  private readonly starView = this.addChild(new StarView());
  private readonly legendView = this.addChild(new WarriorGradeView());
  private elementView: WarriorElement | null = null;
  private superEffect: EffectView | null = null;

  constructor() {
    super();
    const { starView, legendView } = this;
    Object.assign(starView, { vertical: true, gray: 'ui/custom/star_30_gray_2.png', centerX: 0 });
    legendView.pos((WIDTH - legendView.width) / 2, -legendView.height / 2);
    this.size(WIDTH, LEAST_HEIGHT).visible = false;
  }

  /** Null: there is nothing to name, and nothing shows. */
  setData(data: BannerData | null): void {
    this.visible = !!data;
    this.showLegend(data?.legend);
    if (!data) return;
    const height = this.drawCloth(data);
    this.showElement(data.element ?? 0, height - PADDING - ELEMENT + 2);
    this.height = height + this.showStars(data.stars, height);
  }

  /** Gives its height. */
  private drawCloth({ name, color, element, legend }: BannerData): number {
    const { graphics } = this.cloth;
    const glyphs = splitCharacters(name);
    const size = Math.floor(Math.max(NAME.least, Math.min(NAME.size, NAME.room / NAME.lead / glyphs.length)));
    const step = size * NAME.lead;
    const top = PADDING + (legend ? LEGEND_ROOM : 0);
    const foot = GRADE_LINE + (element ? ELEMENT + 6 : 0) + PADDING - 4;
    const height = Math.max(LEAST_HEIGHT, Math.round(top + glyphs.length * step + 10 + foot));
    const first = top + (height - foot - 10 - top - (glyphs.length - 1) * step) / 2;
    const style = { font: 'title', color: paper[50], align: 'center', valign: 'middle' } as const;
    const index = qualityIndex(color);
    graphics.clear();
    drawPicture(graphics, bannerUrl(index + 1), 0, 0, WIDTH, height, { grid: GRID });
    glyphs.forEach((glyph, i) => {
      graphics.fillText(glyph, WIDTH / 2, first + i * step, { ...style, size });
    });
    const { grade, pale } = quality[index];
    graphics.fillText(`${grade}品`, WIDTH / 2, height - foot + GRADE_LINE / 2, { ...style, size: 24, color: pale });
    return height;
  }

  private showElement(id: number, y: number): void {
    if (this.elementView?.id !== id) {
      this.elementView?.destroy();
      this.elementView = id ? this.addChild(new WarriorElement(id)).scale(ELEMENT / WarriorElement.size) : null;
    }
    this.elementView?.pos((WIDTH - ELEMENT) / 2, y);
  }

  /** Gives the height that they add. Many of them overlap. */
  private showStars(stars: BannerData['stars'], top: number): number {
    const { starView } = this;
    const { lit = 0, total = 0, skin = 'ui/custom/star_30.png' } = stars ?? {};
    const count = Math.max(lit, total);
    const gap = Math.min(0, Math.floor(STAR.room / Math.max(1, count)) - STAR.size);
    Object.assign(starView, { star: lit, total, skin, gap, y: top + 12 }).show();
    return count && 12 + count * (STAR.size + gap) - gap;
  }

  private showLegend(legend: BannerData['legend']): void {
    const shines = legend === true;
    this.legendView.show(!!legend);
    if (shines === !!this.superEffect) return;
    this.superEffect?.recover();
    this.superEffect = shines ? EffectView.create().setData(LEGEND_LIGHTS.around, true, true) : null;
    if (this.superEffect) this.addChildAt(this.superEffect, this.getChildIndex(this.legendView)).pos(WIDTH / 2, 0);
  }
}
