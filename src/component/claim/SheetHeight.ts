import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { type Box, Dispatcher, type List, type Panel, type Sprite, View } from '@/engine';
import { fillParent } from '../control/dress';

/** An `activityPage` as its view has it. */
interface Page extends Sprite {
  headBox: Box;
  /** None where the ground fills the stage. */
  pageGround?: View;
  paperBox: Box;
}

/**
 * Gives a page's list what a tall stage has to spare, as far as it holds more than is seen; the rest is for the picture. Of
 * several lists in one place that counts which is seen. The page raises "SHEET_HEIGHT" for what stands on its sheet.
 *
 *     this.addChild(new SheetHeight(this.listView));
 *
 * What shows on a tab does the same for the page around it, which has its height back when the tab changes.
 */
export class SheetHeight extends View {
  private readonly lists: readonly (List | Panel)[];
  private page: Page | null = null;
  /** By how much the sheet is higher than on the lowest stage, and what has grown with it. */
  private added = 0;
  private grown = new Set<Sprite>();

  constructor(...lists: (List | Panel)[]) {
    super();
    this.lists = lists;
    this.mouseEnabled = false;
    for (const list of lists) list.on('arrange', this, this.share);
    fillParent(this);
    // A tab keeps its height when the stage changes its own. By then the page around it has the new one.
    Facade.addNotify('RESIZE', this, () => this.callLater(this, this.share));
  }

  override changeSize(): void {
    super.changeSize();
    this.share();
  }

  override destroy(destroyChildren?: boolean): void {
    super.destroy(destroyChildren);
    if (!this.page?.destroyed) this.grow(0);
  }

  private share(): void {
    if (!this.hasHeight || this.destroyed) return;
    const page = (this.page ??= pageAround(this));
    if (!page) return;
    const lacks = this.lists
      .filter(({ visible }) => visible)
      .map((list) => list.contentHeight - list.height + this.added);
    const spare = Math.max(0, page.height - ClientConfig.designHeightMin);
    this.grow(Math.round(Math.min(Math.max(0, ...lacks), spare)));
    Dispatcher.dispatch(this, 'SHEET_HEIGHT', page.paperBox.height);
  }

  private grow(added: number): void {
    const { page, added: before } = this;
    if (!page || added === before) return;
    if (!this.grown.size) this.grown = this.boxesOf(page);
    this.added = added;
    page.headBox.bottom += added - before;
    for (const box of this.grown) if (!box.destroyed) box.height += added - before;
  }

  /** The sheet, and what lies between it and the lists and doesn't grow by itself. */
  private boxesOf({ pageGround, paperBox }: Page): Set<Sprite> {
    const boxes = new Set<Sprite>([paperBox]);
    if (pageGround) boxes.add(pageGround);
    for (const list of this.lists) {
      for (let box: Sprite | null = list; box && box !== paperBox; box = box.parent) {
        if (!(box instanceof View) || Number.isNaN(box.top + box.bottom)) boxes.add(box);
      }
    }
    return boxes;
  }
}

function pageAround(view: Sprite): Page | null {
  for (let node = view.parent; node; node = node.parent) if ('paperBox' in node) return node as Page;
  return null;
}
