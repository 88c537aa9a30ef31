import type { Callback } from '../event/Handler';
import { runCallback } from '../event/Handler';
import type { RichText } from './RichText';

/** As fast as one reads along. */
const MS_PER_CHARACTER = 40;

/** Writes a rich text letter by letter, as people in the story speak. */
export class HtmlTypingText {
  private field: RichText | null = null;
  private done: Callback = null;

  /** Begins with an empty field. The handler runs when all of the text shows, also after `complete`. */
  start(field: RichText, done: Callback = null): void {
    this.destroy();
    this.field = field;
    this.done = done;
    field.showCount = 0;
    field.timerLoop(MS_PER_CHARACTER, this, this.step);
  }

  /** Shows the rest at once, for players who have read enough. */
  complete(): void {
    const { done } = this;
    if (!this.field) return;
    this.destroy();
    runCallback(done);
  }

  /** Stops writing and leaves the whole text, without calling the handler. */
  destroy(): void {
    const { field } = this;
    this.field = null;
    this.done = null;
    if (!field || field.destroyed) return;
    field.clearTimer(this, this.step);
    field.showCount = -1;
  }

  private step(): void {
    const field = this.field!;
    field.showCount++;
    if (field.showCount >= field.textLength) this.complete();
  }
}
