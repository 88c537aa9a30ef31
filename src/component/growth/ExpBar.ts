import { type SkinName, skinGrid, skinUrl } from '@/component/layout/skins';
import { lacquer, onDark, onPaper } from '@/component/layout/tokens';
import { type Callback, Dispatcher, drawPicture, runCallback, Sprite, View } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { EffectView } from '../clip/EffectView';
import { ProgressSequence } from '../decoration/ProgressSequence';

const TOP_TEXT = '已達到最高等級';
const HEIGHT = 26;
/** A fill lies so far inside its ground. */
const INSET = 3;
/** The glow comes up over the first pixels of a fill. */
const GLOW_RAMP = 36;

export interface ExpBarOptions {
  /** The experience that fills a level. Nothing, or 0, at the top. */
  need: (level: number) => number | null | undefined;
  /** With the label. */
  width?: number;
  /** Stands left of the bar: a pattern such as "等級 {0}", or what writes the level. */
  label?: string | ((level: number) => string);
  /** The room that the label has. */
  labelWidth?: number;
  /** The label stands on dark ground. */
  dark?: boolean;
  /** The time for a whole level. */
  levelMs?: number;
  topText?: string;
  /** The bar is empty at the top, and not full. */
  emptyAtTop?: boolean;
}

interface Standing {
  level: number;
  exp: number;
}

/**
 * The experience within a level, on a bar that can run through many levels, up or down. While it runs it raises "EXP_LEVEL"
 * with each level that it comes to.
 */
export class ExpBar extends View {
  private readonly glowLayer = this.addChild(new Sprite());
  private readonly textLayer = this.addChild(new Sprite());
  private shown: Standing = { level: 1, exp: 0 };
  private real: Standing | null = null;
  private sequence: ProgressSequence | null = null;
  private glow: EffectView | null = null;
  /** Nothing shows before the first level is known. */
  private isSet = false;

  constructor(private readonly options: ExpBarOptions) {
    super();
    this.size(options.width ?? 520, HEIGHT);
  }

  /** What shows just now. */
  get level(): number {
    return this.shown.level;
  }

  get exp(): number {
    return this.shown.exp;
  }

  get isRunning(): boolean {
    return !!this.sequence;
  }

  /** Stands there at once. A run ends without a word. */
  show(level: number, exp: number): void {
    this.stop();
    this.isSet = true;
    this.shown = { level, exp };
    this.draw();
  }

  /** From now on the bar is a preview, in green, and this is what has really been reached. Null ends that. */
  showReal(level: number | null, exp = 0): void {
    this.real = level === null ? null : { level, exp };
    this.draw();
  }

  /** Runs on from what shows. A run that is under way gives way to it, without its end. */
  runTo(level: number, exp: number, done: Callback = null): void {
    if (!this.isSet) this.show(level, exp);
    this.sequence?.clear();
    const sequence = this.plan(this.shown, { level, exp });
    this.sequence = sequence;
    sequence.start(this, (_filled: boolean, complete: boolean) => {
      const isNew = sequence.level !== this.level;
      this.shown = { level: sequence.level, exp: sequence.value };
      if (complete) this.stop();
      this.draw();
      if (isNew) Dispatcher.dispatch(this, 'EXP_LEVEL', this.level);
      if (complete) runCallback(done);
    });
  }

  override changeSize(): void {
    super.changeSize();
    this.draw();
  }

  private needOf(level: number): number {
    return this.options.need(level) ?? 0;
  }

  /** A part of a level takes its part of the time, unless it is the whole run: that would be over before it is seen. */
  private plan(from: Standing, to: Standing): ProgressSequence {
    const sequence = new ProgressSequence();
    const levelMs = SpeedUtil.transformTime(this.options.levelMs ?? 200);
    const add = (level: number, start: number, end: number) => {
      const need = this.needOf(level);
      const part = need && Math.min(1, Math.abs(end - start) / need);
      sequence.add(start, end, need, level, levelMs * (from.level === to.level ? Math.ceil(part) : part));
    };
    const isUp = to.level > from.level;
    let { level, exp } = from;
    while (level !== to.level) {
      const need = this.needOf(level);
      if (isUp && !need) break;
      add(level, exp, isUp ? need : 0);
      level += isUp ? 1 : -1;
      exp = isUp ? 0 : this.needOf(level);
    }
    add(level, exp, to.exp);
    return sequence;
  }

  private stop(): void {
    this.sequence?.clear();
    this.sequence = null;
    this.glow?.disappear();
    this.glow = null;
  }

  /** Where the bar begins. */
  private get barX(): number {
    const { label, labelWidth = 114 } = this.options;
    return label ? labelWidth : 0;
  }

  private draw(): void {
    if (!this.isSet) return;
    const { graphics, barX, real, level, exp } = this;
    const need = this.needOf(level);
    graphics.clear();
    drawPicture(graphics, skinUrl('barBg'), barX - 1, -1, this.width - barX + 2, HEIGHT + 2, {
      grid: skinGrid('barBg'),
    });
    const isPreview = !!real && (real.level !== level || real.exp !== exp);
    const filled = this.drawFill(
      isPreview ? 'barFillGreen' : 'barFill',
      need ? exp / need : Number(!this.options.emptyAtTop),
    );
    if (isPreview && real.level === level && need) this.drawFill('barFill', real.exp / need);
    this.placeGlow(filled);
    this.write(need);
  }

  /** Gives its width. */
  private drawFill(skin: SkinName, share: number): number {
    if (share <= 0) return 0;
    const height = HEIGHT - 2 * INSET;
    // One that is narrower than its round ends would lose its form.
    const width = Math.max(height + 4, (this.width - this.barX - 2 * INSET) * Math.min(1, share));
    drawPicture(this.graphics, skinUrl(skin), this.barX + INSET, INSET, width, height, { grid: skinGrid(skin) });
    return width;
  }

  private placeGlow(filled: number): void {
    if (!this.sequence) return;
    this.glow ??= this.glowLayer.addChild(EffectView.create()).setData('progress_run', true, true);
    this.glow.pos(this.barX + filled - INSET, HEIGHT / 2).alpha = Math.min(1, filled / GLOW_RAMP);
  }

  private write(need: number): void {
    const { label, dark, topText = TOP_TEXT } = this.options;
    const { graphics } = this.textLayer;
    const count = (value: number) => GameResource.getLongNumber(Math.round(value));
    graphics.clear();
    graphics.fillText(
      need ? `${count(this.exp)}/${need % 1 ? need : GameResource.getLongNumber(need)}` : topText,
      (this.barX + this.width) / 2,
      HEIGHT / 2,
      {
        font: 'body',
        size: 20,
        bold: true,
        color: onDark.text,
        stroke: lacquer[900],
        align: 'center',
        valign: 'middle',
      },
    );
    if (!label) return;
    const text = typeof label === 'string' ? GameResource.fill(label, this.level) : label(this.level);
    const color = dark ? onDark.text : onPaper.text;
    graphics.fillText(text, 0, HEIGHT / 2, { font: 'title', size: 26, color, valign: 'middle' });
  }
}
