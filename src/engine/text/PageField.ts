import type { Sprite } from '../display/Sprite';
import { Point } from '../geom/Point';
import { pointer } from '../stage/pointer';
import { Stage } from '../stage/Stage';
import type { Font } from './Font';

/** Room that stays free between the field and the keyboard, in pixels of the page. */
const ABOVE_KEYBOARD = 12;

/** How the sprite writes its text, so that the field can take its place unseen. */
export interface FieldLook {
  font: Font;
  size: number;
  color: string;
  align: string;
  /** Left end and baseline of the first line, in the sprite. */
  x: number;
  baseline: number;
  width: number;
  /** From one line to the next. */
  lineHeight: number;
  /** Where the last line ends. */
  bottom: number;
}

export interface FieldOptions {
  multiline: boolean;
  type: 'text' | 'password' | 'number';
  maxChars: number;
  text: string;
}

/** What the player does in the field. */
export interface FieldEvents {
  /** The text has changed; `isFinal` is false while an input method still puts characters together. */
  changed(isFinal: boolean): void;
  entered(): void;
  left(): void;
}

/**
 * A field of the page, laid over the stage while the player writes: only such a field gets the phone's keyboard, an
 * input method's Chinese, and the phone's own menus for copying and pasting.
 */
export class PageField {
  private readonly element: HTMLInputElement | HTMLTextAreaElement;
  private readonly host: HTMLElement;
  private readonly top: number;
  /** From the game's page outwards. A keyboard may lie over the outermost alone, and its frames hear nothing of that. */
  private readonly pages: Window[] = [window];
  private lifted = 0;
  private place = '';

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly sprite: Sprite,
    private readonly look: FieldLook,
    options: FieldOptions,
    private readonly events: FieldEvents,
  ) {
    this.host = canvas.parentElement!;
    this.top = look.baseline - this.baselineInPage();
    this.element = document.createElement(options.multiline ? 'textarea' : 'input');
    this.setUp(options);
    this.element.value = options.text;
    this.listen(options.multiline);
    this.follow();
    this.host.append(this.element);
    this.element.focus({ preventScroll: true });
    this.element.setSelectionRange(options.text.length, options.text.length);
    for (const { frameElement } of this.pages) {
      if (frameElement) this.pages.push(frameElement.ownerDocument.defaultView!);
    }
    for (const { visualViewport } of this.pages) {
      visualViewport?.addEventListener('resize', this.lift);
      visualViewport?.addEventListener('scroll', this.lift);
    }
    this.lift();
  }

  get value(): string {
    return this.element.value;
  }

  /** Puts another text in the field and leaves the caret as far from the end as it was. */
  set value(value: string) {
    const { element } = this;
    if (value === element.value) return;
    const caret = Math.max(0, value.length - element.value.length + (element.selectionEnd ?? 0));
    element.value = value;
    element.setSelectionRange(caret, caret);
  }

  select(): void {
    this.element.select();
  }

  /** Keeps the field over its sprite, which may move with its popup. */
  follow(): void {
    const { x } = this.look;
    const y = this.top;
    const from = this.sprite.localToGlobal(new Point(x, y));
    const to = this.sprite.localToGlobal(new Point(x + 1, y));
    const left = this.canvas.offsetLeft + from.x * Stage.scale;
    const top = this.canvas.offsetTop + from.y * Stage.scale;
    // Scaled as a whole: a small font would make some phones zoom in on the field.
    const place = `translate(${left}px,${top}px) scale(${(to.x - from.x) * Stage.scale})`;
    if (place === this.place) return;
    this.place = place;
    this.element.style.transform = place;
    this.lift();
  }

  close(): void {
    this.element.remove();
    this.raise(0);
    for (const page of this.pages) {
      page.visualViewport?.removeEventListener('resize', this.lift);
      page.visualViewport?.removeEventListener('scroll', this.lift);
      // Some browsers scroll the page themselves and leave it there.
      if (page.scrollY) page.scrollTo(0, 0);
    }
  }

  /** How far below its top a line of the page writes. Read off such a line, since old web views don't tell it of a font. */
  private baselineInPage(): number {
    const line = document.createElement('div');
    const onBaseline = document.createElement('span');
    line.style.cssText = 'position:absolute;visibility:hidden';
    line.style.font = this.look.font.css(this.look.size);
    line.style.lineHeight = `${this.look.lineHeight}px`;
    onBaseline.style.display = 'inline-block';
    line.append(onBaseline);
    this.host.append(line);
    const baseline = onBaseline.getBoundingClientRect().bottom - line.getBoundingClientRect().top;
    line.remove();
    return baseline;
  }

  private setUp({ type, maxChars }: FieldOptions): void {
    const { element, look } = this;
    element.autocomplete = 'off';
    element.spellcheck = false;
    element.setAttribute('autocapitalize', 'off');
    element.enterKeyHint = 'done';
    if (type === 'password') (element as HTMLInputElement).type = 'password';
    // Not the page's own number field: that one hides what it doesn't take for a number.
    if (type === 'number') element.inputMode = 'numeric';
    if (maxChars) element.maxLength = maxChars;
    element.style.cssText =
      'position:absolute;left:0;top:0;margin:0;padding:0;border:0;outline:0;background:none;resize:none;' +
      'transform-origin:0 0;box-sizing:border-box;border-radius:0;user-select:text;-webkit-user-select:text';
    const { style } = element;
    style.font = look.font.css(look.size);
    style.lineHeight = `${look.lineHeight}px`;
    style.color = style.caretColor = look.color;
    style.textAlign = look.align;
    style.width = `${look.width}px`;
    style.height = `${look.bottom - this.top}px`;
  }

  private listen(multiline: boolean): void {
    const { element, events } = this;
    const changed = (e: Event) => events.changed(!(e as InputEvent).isComposing);
    element.addEventListener('input', changed);
    element.addEventListener('compositionend', () => events.changed(true));
    element.addEventListener('blur', () => events.left());
    element.addEventListener('keydown', (event) => {
      const e = event as KeyboardEvent;
      // The game's own keys don't count while writing.
      e.stopPropagation();
      // 229: an input method takes the key to confirm its characters.
      if (e.isComposing || e.keyCode === 229) return;
      if (e.key === 'Escape') events.left();
      if (e.key === 'Enter' && !multiline) events.entered();
    });
  }

  /** Moves the page up as far as the keyboard covers the field. */
  private readonly lift = (): void => {
    const box = this.element.getBoundingClientRect();
    const top = box.top + this.lifted;
    const covered = box.bottom + this.lifted + ABOVE_KEYBOARD - this.visibleBottom;
    this.raise(Math.max(0, Math.min(covered, top)));
  };

  private raise(pixels: number): void {
    if (pixels === this.lifted) return;
    this.host.style.transform = pixels ? `translateY(${-pixels}px)` : '';
    pointer.lastTap.shift((pixels - this.lifted) / Stage.scale);
    this.lifted = pixels;
  }

  /** Where the part of the game's page ends that the player sees. */
  private get visibleBottom(): number {
    let bottom = Number.POSITIVE_INFINITY;
    let pageTop = 0;
    for (const { visualViewport: view, frameElement } of this.pages) {
      if (view) bottom = Math.min(bottom, view.offsetTop + view.height - pageTop);
      if (frameElement) pageTop += frameElement.getBoundingClientRect().top + frameElement.clientTop;
    }
    return bottom;
  }
}
