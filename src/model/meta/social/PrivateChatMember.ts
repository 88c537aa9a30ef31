import { Channel } from '@/conf/ChannelConstants';
import { ChatType } from '@/conf/ChatConstants';
import { Flagable } from '@/model/meta/Flagable';
import { ChatMsg, type ChatRecord } from './ChatMsg';

/** Of a long conversation, so many messages stay. */
const KEPT = 200;

export interface MemberRecord
  extends Partial<Pick<PrivateChatMember, 'name' | 'sex' | 'avatar' | 'avatarBox' | 'bodyAssets' | 'unReadCount'>> {
  memberId: number;
  /** The newest message, or all that the server still has. */
  chatMsgList?: ChatRecord[];
}

/** Somebody with whom the player talks in private. Events: "PRIVATE_CHAT_MSG_ADD", "PRIVATE_CHAT_MSG_LIST_UPDATE". */
export class PrivateChatMember extends Flagable {
  static readonly SELECTED = 1;
  static readonly MALE = 1;

  memberId = 0;
  name = '';
  sex = 0;
  avatar = 0;
  avatarBox = 0;
  bodyAssets = 0;
  unReadCount = 0;
  /** The oldest first, in whatever order they have come. */
  chatMsgList: ChatMsg[] = [];

  /** The record's messages join those that are here. */
  override setData({ chatMsgList = [], ...record }: MemberRecord): void {
    super.setData(record);
    const added = chatMsgList
      // What is said in private may come without its type.
      .map((one) => one && { ...one, channel: Channel.PRIVATE, type: one.type || ChatType.TEXT })
      .filter((one) => ChatMsg.isReadable(one))
      .map((one) => ChatMsg.of(one))
      .filter((msg) => !this.chatMsgList.some(({ id, sendTime }) => id === msg.id && sendTime === msg.sendTime));
    this.chatMsgList = [...this.chatMsgList, ...added].sort(ChatMsg.byTime).slice(-KEPT);
    this.update();
    if (added.length) this.event(added.length === 1 ? 'PRIVATE_CHAT_MSG_ADD' : 'PRIVATE_CHAT_MSG_LIST_UPDATE');
  }
}
