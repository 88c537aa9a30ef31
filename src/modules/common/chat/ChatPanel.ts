import type { Named } from '@/component/layout';
import { View } from '@/engine';
import type { Profile } from '@/model/meta/profile/Profile';
import type { ChatData } from '@/model/meta/social/ChatData';
import type { ChatMsg } from '@/model/meta/social/ChatMsg';
import { ChatContentView } from './ChatContentView';
import type { ChatMsgRenderer } from './ChatMsgRenderer';
import type layout from './CommonChatView.layout';

export interface ChatPanel extends Omit<Named<typeof layout>, 'silentLabel'> {}

/** Messages, and below them the line to write in. */
export abstract class ChatPanel extends View {
  static readonly SEND_MSG = 'SEND_MSG';
  static readonly FACE_VIEW = 'FACE_VIEW';

  chatData: ChatData | null = null;
  readonly contentView: ChatContentView;

  private profile: Profile | null = null;

  constructor(layoutName: string, renderer: new (width: number) => ChatMsgRenderer) {
    super();
    this.createView(layoutName);
    const { talkBox } = this;
    this.contentView = talkBox.addChild(new ChatContentView(renderer)).size(talkBox.width, talkBox.height);
    this.txtInput.on('enter', this, this.ask, [ChatPanel.SEND_MSG]);
    this.sendBtn.on('click', this, this.ask, [ChatPanel.SEND_MSG]);
    this.faceBtn.on('click', this, this.ask, [ChatPanel.FACE_VIEW]);
  }

  /** Subclasses call this first, and then listen to what they show. */
  setChatData(chatData: ChatData | null): void {
    this.chatData?.offAllCaller(this);
    this.chatData = chatData;
  }

  /** The player's lines follow his name and his head. */
  setProfile(profile: Profile | null): void {
    const { contentView } = this;
    this.profile?.offUpdate(contentView, contentView.redraw);
    this.profile = profile;
    profile?.onUpdate(contentView, contentView.redraw);
  }

  /** Adds something to the line, as if it was typed. */
  append(text: string): void {
    this.txtInput.text += text;
    this.txtInput.event('input');
  }

  /** To whom the line writes. */
  get partner(): string {
    return 'all';
  }

  /** Whether the line writes to where that message was meant to go. */
  abstract writesTo(msg: ChatMsg): boolean;

  protected ask(wish: string): void {
    this.event(wish);
  }
}
