import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark, onPaper } from '@/component/layout/tokens';
import { AssetsPool, Dispatcher, type DrawOptions, drawPicture, type IListRenderer, Sprite } from '@/engine';
import { Avatar } from '@/model/meta/profile/Avatar';
import type { AvatarBox } from '@/model/meta/profile/AvatarBox';
import { GameResource } from '@/utils/GameResource';

const WIDTH = 136;
const HEIGHT = 164;
/** Of the picture; the name stands below it. */
const MIDDLE_Y = 68;
const LONGEST_NAME = 6;
const CENTRED = { align: 'center', valign: 'middle' } as const;

/** Pictures that nothing else shows go with the page. */
const pictures = new AssetsPool();

/** A head or a frame in a list. It follows its entry. */
export abstract class DecorationCell<Entry extends Avatar | AvatarBox> extends Sprite implements IListRenderer {
  protected abstract readonly tapEvent: string;
  private entry: Entry | null = null;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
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

  protected abstract drawEntry(entry: Entry): void;
  protected abstract isUsed(entry: Entry): boolean;

  protected drawCentred(url: string, size: number, options?: DrawOptions): void {
    pictures.putItem(url, this);
    drawPicture(this.graphics, url, (WIDTH - size) / 2, MIDDLE_Y - size / 2, size, size, options);
  }

  private unfollow(): void {
    this.entry?.offUpdate(this, this.draw);
    this.entry?.offFlagChange(this, this.draw);
  }

  private draw(): void {
    const { graphics, entry } = this;
    graphics.clear();
    if (!entry) return;
    const isSelected = entry.hasFlag(Avatar.FLAG_SELECTED);
    TextureUtil.drawSkin(graphics, isSelected ? 'rowOwn' : 'row', 2, 2, WIDTH - 4, HEIGHT - 4);
    this.drawEntry(entry);
    const name = GameResource.getShortStr(entry.getItemTemplate()?.name ?? '', LONGEST_NAME);
    const color = entry.expired ? onPaper.soft : onPaper.text;
    graphics.fillText(name, WIDTH / 2, HEIGHT - 22, { font: 'title', size: 20, color, ...CENTRED });
    if (entry.expired) TextureUtil.drawSkin(graphics, 'lock', WIDTH - 46, MIDDLE_Y + 22);
    else if (this.isUsed(entry)) {
      TextureUtil.drawSkin(graphics, 'levelTag', WIDTH / 2 - 38, MIDDLE_Y + 32, 76, 26);
      graphics.fillText('使用中', WIDTH / 2, MIDDLE_Y + 45, { font: 'body', size: 18, color: onDark.text, ...CENTRED });
    }
    if (entry.isEnable()) TextureUtil.drawTipAlert(graphics, WIDTH - 20, 20);
  }
}
