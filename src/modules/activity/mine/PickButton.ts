import { ButtonBox, showRedDot, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { Image, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';

const [WIDTH, HEIGHT, PICTURE] = [166, 190, 104];

/** A pick to dig with, and how many the player has. */
export class PickButton extends ButtonBox {
  private readonly nameBox = this.addChild(new Sprite()).pos(8, 118);
  private readonly countBox = this.addChild(new Sprite()).pos(8, 152);
  private isChosen = false;

  constructor(
    readonly itemId: number,
    picture: string,
    private readonly hasDot = false,
  ) {
    super();
    this.size(WIDTH, HEIGHT);
    this.addChild(new Image(picture))
      .size(PICTURE, PICTURE)
      .pos((WIDTH - PICTURE) / 2, 12);
    this.nameBox.size(WIDTH - 16, 34);
    this.countBox.size(WIDTH - 16, 30);
    follow(this, GameData.itemData.getDefaultItem(itemId), this.draw);
    this.draw();
  }

  get chosen(): boolean {
    return this.isChosen;
  }

  set chosen(chosen: boolean) {
    this.isChosen = chosen;
    this.draw();
  }

  private draw(): void {
    const { graphics, isChosen, itemId, nameBox, countBox } = this;
    const held = GameData.itemData.getItemNum(itemId);
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'wareSlip', 0, 0, WIDTH, HEIGHT);
    if (isChosen) TextureUtil.drawSkin(graphics, 'wareLight', 0, 0, WIDTH, HEIGHT);
    writeIn(nameBox, GameConfig.getItemTemplate(itemId)?.name, { font: 'title', size: 26, align: 'center' });
    writeIn(countBox, `<${held ? '#0E9D14' : '#CA1919'}>${held}<#n>`, {
      size: 22,
      color: onPaper.soft,
      align: 'center',
    });
    showRedDot(this, this.hasDot && held > 0, WIDTH - 16, 6);
  }
}
