import { RecordCell, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper, seal } from '@/component/layout/tokens';
import { Image, Sprite } from '@/engine';

interface Recipe {
  name: string;
  picture: string;
  isSelected: boolean;
  /** Others are pale. */
  isKnown: boolean;
}

const [WIDTH, HEIGHT, ICON] = [196, 62, 46];

/** A recipe to cook by. */
export abstract class RecipeTab<Source> extends RecordCell<Source, Recipe, 'select'> {
  static readonly PITCH = HEIGHT + 6;
  private readonly icon = new Image();
  private readonly nameBox = new Sprite();

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.icon.size(ICON, ICON).pos(8, (HEIGHT - ICON) / 2);
    this.nameBox.size(WIDTH - ICON - 24, HEIGHT).pos(ICON + 14, 0);
    this.addChildren(this.icon, this.nameBox);
    this.on('click', this, this.onClick);
  }

  protected onClick(): void {
    this.raise('select');
  }

  protected draw({ name, picture, isSelected, isKnown }: Recipe): void {
    const { graphics, icon, nameBox } = this;
    graphics.clear();
    TextureUtil.drawSkin(graphics, isSelected ? 'rowOwn' : 'row', 0, 0, WIDTH, HEIGHT);
    icon.skin = picture;
    icon.alpha = isKnown ? 1 : 0.5;
    writeIn(nameBox, name, { size: 22, color: isSelected ? seal[500] : isKnown ? onPaper.text : onPaper.soft });
  }
}
