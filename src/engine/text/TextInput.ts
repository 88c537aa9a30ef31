import type { PointerEvt } from '../stage/PointerEvt';
import { Stage } from '../stage/Stage';
import { clock } from '../time/Clock';
import { BASELINE, Font, LINE_HEIGHT } from './Font';
import { Label } from './Label';
import { splitCharacters } from './lineBreak';
import { type FieldLook, PageField } from './PageField';

/** Room that the page's field needs beyond a line, or it cuts the tails of letters. A share of the size. */
const TAILS = 0.4;

/**
 * A line that the player writes in. Raises "focus" and "blur" as he begins and ends, "input" with every change that he
 * makes, and "enter" when he confirms.
 */
export class TextInput extends Label {
  /** Characters that can be written, as in "0-9a-z"; with a "^" in front, those that can't. Empty: all. */
  restrict = '';
  /** How long the text may become. 0: as long as one likes. */
  maxChars = 0;
  type: 'text' | 'password' | 'number' = 'text';
  editable = true;
  private promptText = '';
  private promptTint = '#7a6248';
  protected field: PageField | null = null;
  private hasFocus = false;
  /** What the field was last known to hold. */
  private written = '';

  constructor() {
    super();
    this.overflow = 'hidden';
    this.on('click', this, this.enter);
    this.on('undisplay', this, this.leave);
  }

  /** Shows as long as nothing is written. */
  get prompt(): string {
    return this.promptText;
  }

  set prompt(text: string) {
    this.promptText = text;
    this.invalidate();
  }

  get promptColor(): string {
    return this.promptTint;
  }

  set promptColor(color: string) {
    this.promptTint = color;
    this.invalidate();
  }

  /** Lines wrap, and "enter" begins a new one instead of confirming. */
  get multiline(): boolean {
    return this.wordWrap;
  }

  set multiline(on: boolean) {
    this.wordWrap = on;
  }

  /** Whether the player writes here. Phones open their keyboard only when this is set while a tap is handled. */
  get focus(): boolean {
    return this.hasFocus;
  }

  set focus(on: boolean) {
    if (on) this.enter();
    else this.leave();
  }

  /** Selects all, so that the next letter replaces it. */
  select(): void {
    this.enter();
    this.field?.select();
  }

  protected override get shownText(): string {
    if (this.field) return this.field.value ? '' : this.promptText;
    const { text } = this;
    if (!text) return this.promptText;
    return this.type === 'password' ? '•'.repeat(text.length) : text;
  }

  protected override get shownColor(): string {
    return this.text ? this.color : this.promptTint;
  }

  protected override invalidate(): void {
    super.invalidate();
    // Only a text that was set from outside goes into the field: any other change would disturb the input method.
    if (!this.field || this.text === this.written) return;
    this.field.value = this.written = this.text;
  }

  private enter(): void {
    if (this.hasFocus || !this.editable || this.disabled || !this.displayedInStage) return;
    if (Stage.focus instanceof TextInput) Stage.focus.leave();
    this.hasFocus = true;
    Stage.focus = this;
    Stage.root.on('mousedown', this, this.onStagePress);
    if (Stage.canvas) this.openField(Stage.canvas);
    this.invalidate();
  }

  private leave(): void {
    if (!this.hasFocus) return;
    this.commit();
    this.hasFocus = false;
    if (Stage.focus === this) Stage.focus = null;
    Stage.root.off('mousedown', this, this.onStagePress);
    Stage.root.off('mouseup', this, this.leave);
    const { field } = this;
    this.field = null;
    clock.clear(this, this, this.follow);
    field?.close();
    this.invalidate();
    this.event('blur');
    Stage.root.event('written');
  }

  private openField(canvas: HTMLCanvasElement): void {
    const { multiline, type, maxChars, text } = this;
    this.written = text;
    this.field = new PageField(
      canvas,
      this,
      this.fieldLook,
      { multiline, type, maxChars, text },
      {
        changed: (isFinal) => (isFinal ? this.commit() : this.invalidate()),
        entered: () => {
          this.commit();
          this.event('enter');
        },
        left: () => this.leave(),
      },
    );
    clock.eachFrame(this, this, this.follow);
  }

  private follow(): void {
    this.field?.follow();
  }

  /** A press elsewhere ends the writing as it is released: the page, which drops back then, would move away under the finger. */
  private onStagePress(e: PointerEvt): void {
    if (!this.contains(e.target)) Stage.root.once('mouseup', this, this.leave);
  }

  /** Takes over what was written. */
  private commit(): void {
    const { field } = this;
    if (!field) return;
    const text = this.clean(field.value);
    field.value = this.written = text;
    if (text === this.text) return;
    this.text = text;
    this.event('input');
  }

  private clean(text: string): string {
    const restrict = this.restrict || (this.type === 'number' ? '0-9' : '');
    if (restrict) {
      const signs = restrict.replace(/[\\[\]]/g, '\\$&');
      text = text.replace(new RegExp(signs.startsWith('^') ? `[${signs.slice(1)}]` : `[^${signs}]`, 'g'), '');
    }
    if (!this.maxChars || text.length <= this.maxChars) return text;
    let kept = '';
    for (const char of splitCharacters(text)) {
      if (kept.length + char.length > this.maxChars) break;
      kept += char;
    }
    return kept;
  }

  private get fieldLook(): FieldLook {
    const { fontSize: size, color, align, valign, leading, width, height, multiline } = this;
    const [top, right, bottom, left] = this.paddings;
    const line = size * LINE_HEIGHT;
    const share = multiline || valign === 'top' ? 0 : valign === 'middle' ? 0.5 : 1;
    const y = top + (height - top - bottom - line) * share;
    return {
      font: Font.get(this.font, this.bold),
      size,
      color,
      align,
      x: left,
      baseline: y + size * BASELINE,
      width: width - left - right,
      lineHeight: line + (multiline ? leading : TAILS * size),
      bottom: multiline ? height - bottom : y + line + (TAILS * size) / 2,
    };
  }
}
