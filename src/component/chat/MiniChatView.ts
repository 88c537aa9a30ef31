import { onDark } from '@/component/layout/tokens';
import { Channel } from '@/conf/ChannelConstants';
import { drawRichText, escapeText, Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { ChatMsg } from '@/model/meta/social/ChatMsg';
import { ChatUtil } from '@/model/meta/social/ChatUtil';
import { shorten } from '../list/lines';
import { channelLooks } from './channelLooks';

const SIZE = 18;
/** No higher than a line, so that a face pushes none out of the window. */
const FACE_SIZE = 21;
const NAME_ROOM = 90;
/** Nobody reads faster, however fast people write. */
const PAUSE_MS = 100;
/** Nothing can be pressed here, and its line would stay empty. */
const BUTTON = /(<br>)?<button[^>]*>/g;

/** The newest words of the chat, as far as they fit, for a dark ground at the foot of a scene. */
export class MiniChatView extends Sprite {
  private readonly words = this.addChild(new Sprite());
  private markup = '';
  private isResting = false;

  constructor(width: number, height: number) {
    super();
    this.size(width, height);
    this.scrollRect = new Rect(0, 0, width, height);
    GameData.chatData.on('MSG_LIST_ADD_MINI', this, this.draw);
    GameData.chatData.on('MSG_LIST_UPDATE_MINI', this, this.draw);
    GameData.profile.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    if (this.isResting) return;
    const markup = markupOf(GameData.chatData.newestMsg);
    if (markup === this.markup) return;
    this.markup = markup;
    this.isResting = true;
    this.timerOnce(PAUSE_MS, this, this.endPause);

    const { words, width } = this;
    words.graphics.clear();
    const style = { font: 'body', size: SIZE, color: onDark.text, wordWrap: true, width };
    const { height } = drawRichText(words.graphics, markup, 0, 0, style);
    words.y = Math.max(0, Math.round((this.height - height) / 2));
  }

  private endPause(): void {
    this.isResting = false;
    this.draw();
  }
}

function markupOf(msg: ChatMsg | null): string {
  if (!msg) return `<font color="${onDark.soft}">說點什麼吧…</font>`;
  const { name, onDark: color } = channelLooks[msg.channel];
  const sender = escapeText(shorten(msg.senderName, NAME_ROOM, SIZE, 'body'));
  // Room is short: the colour tells the channel, but nobody should take a private word for a public one.
  const from = sender ? `${msg.channel === Channel.PRIVATE ? '[私]' : ''}${sender}：` : `[${name}]`;
  return `<font color="${color}">${from}</font>${ChatUtil.toMarkup(msg, FACE_SIZE).replace(BUTTON, '')}`;
}
