/*
 * Shows a poem as a row of pictures, one for each column. Loading comes first, since the row can
 * be centred only when the sizes are known; then the base class brings the columns in one by one,
 * leaves them for reading and goes on.
 */
import { Image, loader, Texture } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { WordsView } from './WordsView';

const GAP = 16;
const LIFT = 80;
const READING_MS = 4000;

/** A poem, column by column from the right. */
export class PoemView extends WordsView<Image> {
  protected override lengthOf(column: Image): number {
    return column.height;
  }

  protected override startDialogue(): void {
    const poem = this.template?.poem;
    if (!poem?.value) {
      this.nextDialogue();
      return;
    }
    // Pictures count from 1: a `value` of 3 asks for 1, 2 and 3.
    const urls = Array.from({ length: poem.value }, (_, i) => AssetsUtil.getPoemUrl(poem.key, i + 1));
    // Sizes are known, and columns placed, once every picture has come or failed.
    loader.load(urls, () => this.createPome(urls));
  }

  private createPome(urls: string[]): void {
    // The view may have closed while the pictures were loading.
    if (this.destroyed) return;
    const columns = urls.flatMap((url) => {
      const texture = Texture.find(url);
      if (!texture) return [];
      AssetsUtil.commonPool.putItem(url, this);
      return this.addChild(new Image(url)).size(texture.sourceWidth, texture.sourceHeight);
    });
    // Two columns of 60 make 136 with the gap: the first stands at x = 8, the second, to its left,
    // at -68.
    const width = columns.reduce((sum, column) => sum + column.width + GAP, -GAP);
    const height = Math.max(0, ...columns.map((column) => column.height));
    let right = width / 2;
    for (const column of columns) {
      column.pos(right - column.width, -height / 2 - LIFT);
      right -= column.width + GAP;
    }
    this.display(columns);
  }

  protected override afterLines(): void {
    this.stay(READING_MS, () => this.fadeLines(this.nextDialogue));
  }
}
