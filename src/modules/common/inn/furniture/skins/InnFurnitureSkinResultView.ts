import { ResultPopup } from '@/component';
import { onPaper } from '@/component/layout/tokens';
import { Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { FurnitureSkin } from '@/model/meta/inn/FurnitureSkin';
import { AbstractPopupMediator } from '@/view';

const [WIDTH, HEIGHT] = [420, 308];
const NAME = { width: 500, height: 40 };

/** A skin is now active. */
export class InnFurnitureSkinResultView extends ResultPopup {
  constructor(private readonly skin: FurnitureSkin) {
    super({ title: '啟動成功' });
  }

  override createChildren(): void {
    super.createChildren();
    const { templateId } = this.skin;
    const picture = new Sprite().size(WIDTH, HEIGHT);
    picture.addChild(new Image(AssetsUtil.getInnfurnitureSkinUrl(templateId))).size(WIDTH, HEIGHT);
    const name = new Sprite().size(NAME.width, NAME.height);
    name.graphics.fillText(`${this.skin.getTemplate().name}外觀`, NAME.width / 2, NAME.height / 2, {
      font: 'title',
      size: 32,
      color: onPaper.text,
      align: 'center',
      valign: 'middle',
    });
    this.stack(picture, name);
  }
}

export class InnFurnitureSkinResultViewMediator extends AbstractPopupMediator<InnFurnitureSkinResultView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;
}
