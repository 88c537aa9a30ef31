import { skins, skinUrl } from '@/component/layout/skins';
import { seal } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, type IListRenderer, Sprite } from '@/engine';
import type { Avatar } from '@/model/meta/Avatar';
import type { AvatarBox } from '@/model/meta/AvatarBox';
import { TextureUtil } from '@/utils/TextureUtil';

const SIZE = 128;

/** A head or a frame in a list. It follows its entry. */
export abstract class DecorationCell<Entry extends Avatar | AvatarBox> extends Sprite implements IListRenderer {
  protected abstract readonly tapEvent: string;
  private entry: Entry | null = null;

  constructor() {
    super();
    this.size(SIZE, SIZE);
    this.on('click', this, () => this.entry && Dispatcher.dispatch(this, this.tapEvent, this.entry.templateId));
  }

  override get dataSource(): Entry | null {
    return this.entry;
  }

  override set dataSource(entry: Entry | null) {
    this.unfollow();
    this.entry = entry;
    entry?.onUpdate(this, this.draw);
    entry?.onFlagChange(this, this.draw);
    this.draw();
  }

  setListIndex(_index: number): void {}

  override destroy(destroyChildren = true): void {
    this.unfollow();
    super.destroy(destroyChildren);
  }

  protected abstract drawEntry(entry: Entry): void;
  protected abstract isUsed(entry: Entry): boolean;

  protected drawCentred(url: string, size: number): void {
    drawPicture(this.graphics, url, (SIZE - size) / 2, (SIZE - size) / 2, size, size);
  }

  private unfollow(): void {
    this.entry?.offUpdate(this, this.draw);
    this.entry?.offFlagChange(this, this.draw);
  }

  private draw(): void {
    const { graphics, entry } = this;
    graphics.clear();
    if (!entry) return;
    this.drawEntry(entry);
    if (entry.hasFlag(1)) graphics.drawRect(3, 3, SIZE - 6, SIZE - 6, null, seal[500], 4);
    if (this.isUsed(entry)) {
      const { width, height } = skins.checkOn;
      drawPicture(graphics, skinUrl('checkOn'), SIZE - width, SIZE - height);
    }
    if (entry.isEnable()) TextureUtil.drawTipAlert(graphics, SIZE - 25, 25);
  }
}
