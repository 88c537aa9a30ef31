import { ItemView_88_80 } from '@/component/item/sizes';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ListCell } from '@/component/list/ListCell';
import { Sprite } from '@/engine';
import type { MailAttachment } from '@/model/meta/mail/Mail';

const SIZE = 88;
const TICK = 52;

/** Something that came with a letter, and whether it has been taken. */
export class MailMsgViewItem extends ListCell<MailAttachment> {
  private readonly itemView = this.addChild(new ItemView_88_80());
  private readonly takenMark = this.addChild(new Sprite());

  constructor() {
    super();
    this.size(SIZE, SIZE);
    const { graphics } = this.takenMark;
    TextureUtil.drawSkin(graphics, 'wareCover', 0, 0, SIZE, SIZE);
    TextureUtil.drawSkin(graphics, 'tick', (SIZE - TICK) / 2, (SIZE - TICK) / 2 - 3);
    this.takenMark.mouseEnabled = false;
  }

  protected override draw(attachment: MailAttachment): void {
    this.itemView.dataSource = attachment;
    this.takenMark.visible = !!attachment.attachFlag;
  }
}
