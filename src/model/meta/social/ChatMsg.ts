import { ChatType } from '@/conf/ChatConstants';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';

const TYPES: readonly number[] = Object.values(ChatType);

/** A message as the server sends it. `horn`: it also runs through the bar. */
export type ChatRecord = Partial<Omit<ChatMsg, 'isOwn' | 'senderName' | 'senderHead' | 'setData'>> &
  Pick<ChatMsg, 'id' | 'channel' | 'type' | 'content'> & { horn?: boolean };

/** One line of the chat. It never changes once it is listed: another one takes its place. */
export class ChatMsg {
  /** Below 0 for lines that only this client has. */
  id = 0;
  channel = 0;
  type: number = ChatType.TEXT;
  content = '';
  /** ms. */
  sendTime = 0;

  fromId = 0;
  fromName = '';
  fromBodyAssets = 0;
  fromAvatar = 0;
  fromAvatarBox = 0;
  fromSex = 0;
  level = 0;

  toId = 0;
  toName = '';
  /** What the sender shows. */
  item: Goods | null = null;

  /** A newer server may know kinds of messages that can't be shown here. */
  static isReadable(record: ChatRecord | null): boolean {
    return typeof record?.content === 'string' && TYPES.includes(record.type);
  }

  static of(record: Partial<ChatRecord>): ChatMsg {
    const msg = new ChatMsg();
    msg.setData(record);
    return msg;
  }

  static byTime(a: ChatMsg, b: ChatMsg): number {
    return a.sendTime - b.sendTime;
  }

  get isOwn(): boolean {
    return this.fromId === GameData.profile.id;
  }

  /** The player's older lines bear his new name, too. */
  get senderName(): string {
    return this.isOwn ? GameData.profile.name : this.fromName;
  }

  /** His new head and frame as well. */
  get senderHead(): { avatar: number; avatarBox: number } {
    return this.isOwn ? GameData.profile : { avatar: this.fromAvatar, avatarBox: this.fromAvatarBox };
  }

  setData(record: Partial<ChatRecord>): void {
    for (const [key, value] of Object.entries(this)) Reflect.set(this, key, Reflect.get(record, key) ?? value);
  }
}
