import { onPaper } from '@/component/layout/tokens';
import type { ChatMsg } from '@/model/meta/social/ChatMsg';
import { DateUtil } from '@/utils/DateUtil';
import { type Caption, ChatMsgRenderer } from './ChatMsgRenderer';

/** Between two people it is plain who speaks, but an answer may come days later. */
export class PrivateChatMsgRenderer extends ChatMsgRenderer {
  protected override captionsOf({ sendTime }: ChatMsg): Caption[] {
    return [
      [DateUtil.format(sendTime, DateUtil.isToday(sendTime) ? '{hh}:{mm}' : '{M}月{D}日 {hh}:{mm}'), onPaper.soft],
    ];
  }
}
