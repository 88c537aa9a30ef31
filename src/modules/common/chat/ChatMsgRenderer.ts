import { channelLooks } from '@/component/chat/channelLooks';
import { ItemView_70_64 } from '@/component/item/sizes';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { fontSize, onDark, onPaper } from '@/component/layout/tokens';
import { shorten } from '@/component/list/lines';
import { CommonHeadView } from '@/component/warrior/CommonHeadView';
import { ChatType } from '@/conf/ChatConstants';
import { AwardItem } from '@/conf/item/AwardItem';
import { drawPicture, measureTextWidth, Sprite, type TextStyle } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { ChatMsg } from '@/model/meta/social/ChatMsg';
import { ChatUtil } from '@/model/meta/social/ChatUtil';

const HEAD = 76;
const FACE_SIZE = 36;
const NAME_ROOM = 162;

const CAPTION_HEIGHT = 28;
const CAPTION_GAP = 8;
/** A bubble's picture has room for its tail on the side of the head. */
const TAIL = 10;
const BUBBLE_GRID = '34,26,14,26';
const PADDING = { x: 14, y: 11 };
/** What stays free beside the widest bubble, so that one sees at a glance who speaks. */
const FREE = 20;
const ITEM_GAP = 8;

/** A word above a bubble. */
export type Caption = [text: string, color: string];

/** One message: a player's head with his bubble, the own ones on the right, or a dark band with news of the game. */
export class ChatMsgRenderer extends Sprite {
  private readonly head = this.addChild(new CommonHeadView(HEAD, 58));
  private readonly words = this.addChild(TextUtil.createHtmlDivElement(fontSize.body, true, onPaper.text));
  /** Few messages show a thing. */
  private itemView: ItemView_70_64 | null = null;

  constructor(width: number) {
    super();
    this.width = width;
    this.words.style.leading = 5;
  }

  /** Its height is known afterwards. */
  setMsg(msg: ChatMsg): void {
    const isNews = msg.type === ChatType.SYSTEM || !msg.fromId;
    this.graphics.clear();
    this.head.visible = !isNews;
    if (this.itemView) this.itemView.visible = false;
    this.height = Math.ceil(isNews ? this.drawNews(msg) : this.drawSpeech(msg));
  }

  /** From the head outwards. */
  protected captionsOf({ channel, senderName, level }: ChatMsg): Caption[] {
    const look = channelLooks[channel];
    return [
      [`[${look.name}]`, look.onPaper],
      [shorten(senderName, NAME_ROOM, fontSize.tiny, 'body'), onPaper.text],
      [`${level}級`, onPaper.soft],
    ];
  }

  private drawNews(msg: ChatMsg): number {
    const { words, width } = this;
    const { name, onDark: color } = channelLooks[msg.channel];
    Object.assign(words.style, { color: onDark.text, width: width - 2 * PADDING.x });
    words.innerHTML = `<font color="${color}">[${name}] </font>${ChatUtil.toMarkup(msg, FACE_SIZE)}`;
    words.pos(PADDING.x, PADDING.y);
    const height = words.contextHeight + 2 * PADDING.y;
    TextureUtil.drawSkin(this.graphics, 'veil', 0, 0, width, height);
    return height;
  }

  private drawSpeech(msg: ChatMsg): number {
    const { words, head, graphics } = this;
    /** Where something of that width stands that keeps a distance from the speaker's edge. */
    const at = (distance: number, width: number) => (msg.isOwn ? this.width - distance - width : distance);
    head.x = at(0, HEAD);
    head.setPlayer(msg.fromId);
    const { avatar, avatarBox } = msg.senderHead;
    head.setData(msg.fromBodyAssets, avatar, avatarBox);

    let distance = HEAD + TAIL;
    for (const [text, color] of this.captionsOf(msg)) {
      const style: TextStyle = { font: 'body', size: fontSize.tiny, color, bold: true };
      const width = measureTextWidth(text, style.size, style.font, true);
      graphics.fillText(text, at(distance, width), 2, style);
      distance += width + CAPTION_GAP;
    }

    const room = this.width - HEAD - TAIL - FREE - 2 * PADDING.x;
    Object.assign(words.style, { color: onPaper.text, width: room });
    words.innerHTML = ChatUtil.toMarkup(msg, FACE_SIZE, TextUtil.colorBrightMap);
    const item = msg.item && AwardItem.create(msg.item);
    const itemSize = item?.getTemplate() ? this.measureItem(item) : null;
    const width = Math.ceil(Math.max(words.contextWidth, itemSize?.width ?? 0, fontSize.body)) + 2 * PADDING.x;
    const height = Math.ceil(words.contextHeight + (itemSize ? ITEM_GAP + itemSize.height : 0)) + 2 * PADDING.y;
    const bubble = msg.isOwn ? 'ui/chat/bubble_own.png' : 'ui/chat/bubble_other.png';
    drawPicture(graphics, bubble, at(HEAD, width + TAIL), CAPTION_HEIGHT, width + TAIL, height, { grid: BUBBLE_GRID });
    words.pos(at(HEAD + TAIL, width) + PADDING.x, CAPTION_HEIGHT + PADDING.y);
    if (item && itemSize) this.drawItem(item, words.x, words.y + words.contextHeight + ITEM_GAP);
    return Math.max(HEAD, CAPTION_HEIGHT + height);
  }

  private measureItem(item: AwardItem): { width: number; height: number } {
    this.itemView ??= Object.assign(this.addChild(new ItemView_70_64()), { showNum: false });
    const { cellSize } = this.itemView;
    const name = measureTextWidth(item.getTemplate().name, fontSize.label, 'title');
    return { width: cellSize + 2 * ITEM_GAP + name, height: cellSize + ITEM_GAP / 2 };
  }

  /** A tap on its cell tells what it is. */
  private drawItem(item: AwardItem, x: number, y: number): void {
    const cell = this.itemView!.pos(x, y);
    cell.visible = true;
    cell.dataSource = item;
    const template = item.getTemplate();
    this.graphics.fillText(template.name, x + cell.cellSize + 1.5 * ITEM_GAP, y + cell.cellSize / 2, {
      font: 'title',
      size: fontSize.label,
      valign: 'middle',
      color: template.getHexColorInBright(),
    });
  }
}
