import { ItemView_40_36, RecordCell, writeIn } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { GameConfig } from '@/conf/GameConfig';
import { Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { SupplementPhoto } from '@/model/meta/festival/SupplementPhoto';

const [WIDTH, HEIGHT] = [204, 298];
const NAME = { x: 8, y: 10, width: WIDTH - 16, height: 40 };
const DISH = { size: 130, middle: 130 };
const ITEMS = { y: 230, pitch: 46, size: 40, most: 4 };
const LOCK = { width: 36, height: 41 };

interface Photo {
  id: number;
  name: string;
  state: 'locked' | 'due' | 'activated';
  /** The fish, and the first seasonings. */
  items: number[];
}

/** The photo of a recipe. A tap activates it, once it is there. */
export class FestivalSupplementPhotoItem extends RecordCell<SupplementPhoto, Photo, 'activate'> {
  protected override readonly events = { activate: 'SUPPPLE_PHOTO_CLICK' };
  private readonly nameBox = new Sprite();
  private readonly dish = new Image();
  private readonly cells = Array.from({ length: ITEMS.most }, () => new ItemView_40_36());
  private readonly lockView = new Sprite();
  private readonly cover = new Sprite();

  constructor() {
    super();
    const { nameBox, dish, cells, lockView, cover } = this;
    const lock = new Image(skinUrl('lock'));
    const [condition, call] = [new Sprite().size(WIDTH, 56), new Sprite().size(WIDTH, 40)];
    this.size(WIDTH, HEIGHT);
    nameBox.size(NAME.width, NAME.height).pos(NAME.x, NAME.y);
    dish.size(DISH.size, DISH.size).pos((WIDTH - DISH.size) / 2, DISH.middle - DISH.size / 2);
    cells.forEach((cell, i) => {
      cell.pos((WIDTH - (ITEMS.most - 1) * ITEMS.pitch - ITEMS.size) / 2 + i * ITEMS.pitch, ITEMS.y);
    });
    lock.size(LOCK.width, LOCK.height).pos((WIDTH - LOCK.width) / 2, DISH.middle - LOCK.height / 2);
    writeIn(condition, '烹飪出完美<br>菜肴後解鎖', { size: 20, color: '#797979', align: 'center' });
    lockView.addChildren(lock, condition.pos(0, 220));
    TextureUtil.drawSkin(cover.graphics, 'veil', 0, 0, WIDTH, HEIGHT);
    writeIn(call, '點擊啟動', { on: 'dark', font: 'title', size: 30, align: 'center' });
    TextureUtil.drawTipAlert(cover.graphics, WIDTH - 12, 12);
    cover.addChild(call.pos(0, HEIGHT / 2 - 36));
    // Else a tap would tell of what lies below it.
    cover.mouseEnabled = true;
    this.addChildren(nameBox, dish, ...cells, lockView, cover);
    this.on('click', this, () => this.data?.state === 'due' && this.raise('activate'));
  }

  protected describe({ id, name, mainId, selectIds, hasSupple, activated }: SupplementPhoto): Photo {
    const state = activated ? 'activated' : hasSupple ? 'due' : 'locked';
    return { id, name, state, items: [mainId, ...selectIds.slice(0, ITEMS.most - 1)] };
  }

  protected override payloadOf({ id }: SupplementPhoto): number {
    return id;
  }

  protected draw({ id, name, state, items }: Photo): void {
    const isLocked = state === 'locked';
    this.name = `photo${id}`;
    this.graphics.clear();
    TextureUtil.drawSkin(this.graphics, 'row', 0, 0, WIDTH, HEIGHT);
    writeIn(this.nameBox, name, { font: 'title', size: 22, align: 'center', color: isLocked ? '#797979' : '#81511C' });
    this.dish.skin = AssetsUtil.getSupplementUrl(`supple_${id}`);
    this.dish.alpha = isLocked ? 0.3 : 1;
    this.cells.forEach((cell, i) => {
      cell.visible = !isLocked;
      cell.dataSource = GameConfig.getItemTemplate(items[i]);
    });
    this.lockView.visible = isLocked;
    this.cover.visible = state === 'due';
  }
}
