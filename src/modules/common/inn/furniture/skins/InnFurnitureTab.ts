import { showRedDot } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { gold, onPaper } from '@/component/layout/tokens';
import { FurnitureSkinTemplate } from '@/conf/inn/FurnitureSkinTemplate';
import { CATEGORY_NAMES } from '@/conf/inn/InnConstants';
import { Dispatcher, drawPicture, Image, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { Furniture } from '@/model/meta/inn/Furniture';

const SIZE = { width: 130, height: 118 };
const PICTURE = { width: 108, height: 79 };

/** Stands for all furniture of a kind. A tap raises "ON_SELECTED" with its best piece. */
export class InnFurnitureTab extends View {
  private readonly picture = this.addChild(new Image());

  constructor() {
    super();
    this.size(SIZE.width, SIZE.height);
    this.picture.size(PICTURE.width, PICTURE.height).pos((SIZE.width - PICTURE.width) / 2, 6);
    this.on('click', this, () => this.dataSource && Dispatcher.dispatch(this, 'ON_SELECTED', this.dataSource));
  }

  override get dataSource(): Furniture | null {
    return super.dataSource;
  }

  override set dataSource(furniture: Furniture | null) {
    this.dataSource?.offAllCaller(this);
    super.dataSource = furniture;
    furniture?.onFlagChange(this, this.draw);
    furniture?.onUpdate(this, this.draw);
    if (furniture) this.draw();
  }

  private draw(): void {
    const { graphics, picture } = this;
    const furniture = this.dataSource!;
    const isOpen = furniture.hasFlag(Furniture.FLAG_SELECTED);
    const { category } = furniture.getTemplate();
    const ground = isOpen ? 'rowOwn' : 'board';
    const skin = FurnitureSkinTemplate.getFurnitureSkinTemplate(furniture.templateId, 1)?.id ?? 0;
    graphics.clear();
    drawPicture(graphics, skinUrl(ground), 0, 0, SIZE.width, SIZE.height, { grid: skinGrid(ground) });
    graphics.fillText(CATEGORY_NAMES[category] ?? furniture.getTemplate().name, SIZE.width / 2, 100, {
      font: 'title',
      size: 23,
      color: isOpen ? onPaper.text : gold[100],
      align: 'center',
      valign: 'middle',
    });
    picture.skin = AssetsUtil.getInnfurnitureSkinUrl(skin);
    this.gray = furniture.level <= 0;
    showRedDot(this, furniture.hasFlag(Furniture.FLAG_SKIN_TO_ACTIVATE), SIZE.width - 8, 10);
  }
}
