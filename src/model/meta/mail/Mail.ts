import { GameConfig } from '@/conf/GameConfig';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import type { Goods } from '@/core/ui';
import { Updater } from '@/model/meta/Updater';

export interface MailRecord {
  id: number;
  title: string;
  content: string;
  /** ms. */
  sendTime: number;
  readFlag: boolean;
  attachFlag: boolean;
  attachment?: Goods[] | null;
}

/** Something that came with a letter. */
export class MailAttachment extends Updater implements Goods {
  num = 0;
  rate = 0;
  /** It has been taken. */
  attachFlag = false;

  constructor(public id = 0) {
    super();
  }

  getTemplate(): ItemTemplate {
    return GameConfig.getItemTemplate(this.id)!;
  }

  getNum(): number {
    return this.num;
  }
}

/** A letter to the player. */
export class Mail extends Updater {
  title = '';
  content = '';
  sendTime = 0;
  readFlag = false;
  /** What came with it has been taken. */
  attachFlag = false;
  attachment: MailAttachment[] = [];

  /** Also what no sheet knows, and so can't be shown, waits to be taken. */
  private hasGoods = false;

  constructor(public id = 0) {
    super();
  }

  /** For the order of letters: 0 for an unread one. */
  get readFlagInt(): number {
    return this.readFlag ? 1 : 0;
  }

  /** Something in it still waits to be taken. */
  get isPending(): boolean {
    return !this.attachFlag && this.hasGoods;
  }

  /** Read, and nothing in it waits any more: it may go. */
  get isDone(): boolean {
    return this.readFlag && !this.isPending;
  }

  override setData({ attachment, ...record }: MailRecord): void {
    super.setData(record);
    this.hasGoods = !!attachment?.length;
    const known = (attachment ?? []).filter(({ id }) => GameConfig.getItemTemplate(id));
    this.attachment = known.map(({ id, num }) => Object.assign(new MailAttachment(id), { num }));
    this.markAttachments();
  }

  setAttached(): void {
    this.readFlag = this.attachFlag = true;
    this.markAttachments();
    this.update();
  }

  private markAttachments(): void {
    for (const attachment of this.attachment) {
      attachment.attachFlag = this.attachFlag;
      attachment.update();
    }
  }
}
