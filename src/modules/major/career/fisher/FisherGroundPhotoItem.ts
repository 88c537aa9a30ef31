import { ItemView_104_96, ListCell } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, onDark } from '@/component/layout/tokens';
import { AwardItem } from '@/conf/item/AwardItem';
import { TipsView } from '@/core/ui';
import { drawPicture, Sprite } from '@/engine';
import { FishPhoto } from '@/model/meta/career/FishGround';

const SIZE = 104;
/** Inside the frame, over the diamonds of its grade. */
const STRIP = { x: 7, y: 66, height: 26 };

/** A fish of a water. One that was never caught there keeps itself hidden, unless the water is known for it. */
export class FisherGroundPhotoItem extends ListCell<FishPhoto> {
  private readonly cell = this.addChild(Object.assign(new ItemView_104_96(), { showNum: false }));
  private readonly marks = this.addChild(new Sprite());

  constructor() {
    super();
    this.size(SIZE, SIZE);
    this.marks.mouseEnabled = false;
    this.on('click', this, this.onTap);
  }

  protected draw(photo: FishPhoto): void {
    const { cell, marks } = this;
    const { name, itemTemplateId } = photo.getTemplate();
    const { isActive, isSpecial } = photo;
    const { graphics } = marks;
    const isShown = isActive || isSpecial;
    photo.onFlagChange(this, this.redraw);
    cell.visible = isShown;
    cell.dataSource = isShown ? AwardItem.create({ id: itemTemplateId, num: 1 }) : null;
    this.graphics.clear();
    graphics.clear();
    if (!isShown) {
      TextureUtil.drawSkin(this.graphics, 'cellEmpty', 0, 0, SIZE, SIZE);
      drawPicture(graphics, 'ui/fish/hidden_fish.png', 4, 4, 96, 96);
      return;
    }
    if (!isActive) TextureUtil.drawSkin(graphics, 'cellCover', 0, 0, SIZE, SIZE);
    graphics.drawRect(STRIP.x, STRIP.y, SIZE - 2 * STRIP.x, STRIP.height, ink[900], null, 0);
    graphics.fillText(name, SIZE / 2, STRIP.y + STRIP.height / 2, {
      font: 'body',
      size: 20,
      color: onDark.text,
      align: 'center',
      valign: 'middle',
    });
    if (isSpecial) drawPicture(graphics, 'ui/fish/special.png', -4, -4, 46, 30);
    if (photo.hasFlag(FishPhoto.FLAG_NEW)) drawPicture(graphics, 'ui/custom/new.png', SIZE - 32, -12, 42, 42);
  }

  private onTap(): void {
    if (!this.dataSource?.isActive) TipsView.showAlert('想知道這是什麼魚就先釣到它吧！');
  }
}
