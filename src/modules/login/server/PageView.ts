import type { Named } from '@/component/layout';
import { AssetsPool, loader, Sprite, type Texture } from '@/engine';
import { AbstractPopup } from '@/view';
import type { pageFrame } from './pageFrame';

const pictures = new AssetsPool();

export interface PageView extends Named<ReturnType<typeof pageFrame>> {}

/** A paper of several pages, each a picture. They show together as soon as the last one is here. */
export abstract class PageView extends AbstractPopup {
  private readonly content = new Sprite();

  protected abstract get pages(): string[];

  override createChildren(): void {
    super.createChildren();
    this.pagePanel.addChild(this.content);
  }

  /** Asks for the next page that is missing, or draws them all. */
  draw(): void {
    const { content, pagePanel, pages } = this;
    for (const url of pages) pictures.putItem(url, this);
    const missing = pages.find((url) => !loader.getRes(url));
    if (missing) {
      loader.load(missing, (texture: Texture | null) => {
        if (texture && !this.destroyed) this.draw();
      });
      return;
    }
    let width = 0;
    let height = 0;
    content.graphics.clear();
    for (const url of pages) {
      const page: Texture = loader.getRes(url);
      content.graphics.drawTexture(page, 0, height);
      width = Math.max(width, page.sourceWidth);
      height += page.sourceHeight;
    }
    content.size(width, height);
    content.x = (pagePanel.width - width) / 2;
    pagePanel.refresh();
  }
}
