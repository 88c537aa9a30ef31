import { ItemView_88_80 } from '@/component/item/sizes';
import { ListCell } from '@/component/list/ListCell';
import { Image } from '@/engine';
import type { MailAttachment } from '@/model/meta/mail/Mail';

const SIZE = 88;
const STAMP_SCALE = 0.8;

/** Something that came with a letter, and whether it has been taken. */
export class MailMsgViewItem extends ListCell<MailAttachment> {
  private readonly itemView = this.addChild(new ItemView_88_80());
  private readonly receivedView = this.addChild(new Image('ui/other/icon_received_small.png'));

  constructor() {
    super();
    this.size(SIZE, SIZE);
    // The stamp is wider than the cell.
    this.receivedView.scale(STAMP_SCALE, STAMP_SCALE);
    this.receivedView.anchorX = this.receivedView.anchorY = 0.5;
    this.receivedView.pos(SIZE / 2, SIZE / 2);
    this.receivedView.mouseEnabled = false;
  }

  protected override draw(attachment: MailAttachment): void {
    this.itemView.dataSource = attachment;
    const isTaken = !!attachment.attachFlag;
    this.receivedView.visible = this.itemView.gray = isTaken;
    // What is written on the thing would shine through the stamp.
    this.itemView.alpha = isTaken ? 0.5 : 1;
  }
}
