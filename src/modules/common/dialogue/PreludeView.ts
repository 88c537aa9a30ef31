/*
 * Shows the text of a dialogue detail by detail, each cut into centred lines that fade in, stay
 * and fade out together. `detailIndex` walks through one dialogue; after its last detail the base
 * class moves on to the next dialogue, where the index starts from 0 again.
 */
import { ClientConfig } from '@/conf/ClientConfig';
import type { DialogueDetail } from '@/conf/pve/DialogueTemplate';
import type { RichText } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { replaceDialogue, splitLines } from './dialogueText';
import { WordsView } from './WordsView';

const WHITE = '#FFFFFF';
const SIZE = 40;
const GAP = 12;
const MARGIN = 40;
const EMPTY_MS = 100;
const READING_MS = 1600;

/** The story begins, or a chapter ends: a few lines before hills in the night. */
export class PreludeView extends WordsView<RichText> {
  protected override lengthOf(line: RichText): number {
    return line.contextWidth;
  }

  protected override startDialogue(): void {
    this.detailIndex = 0;
    const detail = this.template?.detailList[0];
    this.createPrelude(detail, this.dialogueIndex === 0);
  }

  /** Words that are missing end it all. */
  createPrelude(detail: DialogueDetail | undefined, init: boolean): void {
    const text = detail?.left || detail?.right;
    if (!text) {
      // At the very start the view stays 100 ms, scaled by `SpeedUtil`, before it hides; later on
      // it hides at once.
      if (init) this.timerOnce(SpeedUtil.transformTime(EMPTY_MS), this, this.hide);
      else this.hide();
      return;
    }
    const lines = splitLines(text).map((pattern) => {
      // Cut first: a name may hold the sign that parts the lines.
      const words = replaceDialogue(pattern);
      const line = this.addChild(TextUtil.createHtmlDivElement(SIZE, true, WHITE));
      Object.assign(line.style, { width: ClientConfig.width - MARGIN * 2, font: 'title' });
      line.innerHTML = TextUtil.parse(words, WHITE);
      return line;
    });
    const height = lines.reduce((sum, line) => sum + line.contextHeight + GAP, -GAP);
    let y = -Math.floor(height / 2);
    for (const line of lines) {
      // Centred by the width of the words themselves, not by that of the box, which is wider for
      // short lines.
      line.pos(-line.contextWidth / 2, y);
      y += line.contextHeight + GAP;
    }
    this.display(lines);
  }

  protected override afterLines(): void {
    // The old lines are destroyed before the callback runs, so the next detail finds the view free
    // of them.
    this.stay(READING_MS, () => this.fadeLines(this.onLineDisappearEnd));
  }

  private onLineDisappearEnd(): void {
    this.detailIndex++;
    const detail = this.template?.detailList[this.detailIndex];
    if (detail) this.createPrelude(detail, false);
    else this.nextDialogue();
  }
}
