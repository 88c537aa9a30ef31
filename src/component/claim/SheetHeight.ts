import { ClientConfig } from '@/conf/ClientConfig';
import { type Box, Dispatcher, type List, type Panel, type Sprite, View } from '@/engine';
import { fillParent } from '../control/dress';

/** An `activityPage` as its view has it. */
interface Page {
  headBox: Box;
  pageGround: View;
  paperBox: Box;
}

/**
 * Gives a page's list what a tall stage has to spare, as far as it holds more than is seen; the rest is for the picture. Of
 * several lists in one place that counts which is seen. The page raises "SHEET_HEIGHT" for what stands on its sheet.
 *
 *     this.addChild(new SheetHeight(this, this.listView));
 */
export class SheetHeight extends View {
  private readonly lists: readonly (List | Panel)[];
  /** By how much the sheet is higher than on the lowest stage. */
  private added = 0;

  constructor(
    private readonly page: Page,
    ...lists: (List | Panel)[]
  ) {
    super();
    this.lists = lists;
    this.mouseEnabled = false;
    for (const list of lists) list.on('arrange', this, this.share);
    fillParent(this);
  }

  override changeSize(): void {
    super.changeSize();
    this.share();
  }

  private share(): void {
    if (!this.hasHeight) return;
    // One that is still to be arranged calls this method meanwhile.
    for (const list of this.lists) list.refreshIfStale();
    const { page, lists, height, added: before } = this;
    const lacks = lists.filter(({ visible }) => visible).map((list) => list.contentHeight - list.height + before);
    const added = Math.round(Math.min(Math.max(0, ...lacks), Math.max(0, height - ClientConfig.designHeightMin)));
    if (added !== before) {
      this.added = added;
      page.headBox.bottom += added - before;
      for (const box of this.grown) box.height += added - before;
    }
    Dispatcher.dispatch(this, 'SHEET_HEIGHT', page.paperBox.height);
  }

  /** The sheet, and what lies between it and the lists and doesn't grow by itself. */
  private get grown(): Set<Sprite> {
    const { pageGround, paperBox } = this.page;
    const grown = new Set<Sprite>([pageGround, paperBox]);
    for (const list of this.lists) {
      for (let box: Sprite | null = list; box && box !== paperBox; box = box.parent) {
        if (!(box instanceof View) || Number.isNaN(box.top + box.bottom)) grown.add(box);
      }
    }
    return grown;
  }
}
