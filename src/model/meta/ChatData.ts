import { Updater } from './Updater';

/** Messages by channel, and the horns that wait. */
export class ChatData extends Updater {
  lastShowItemTime = 0;
  unreadHornList: any[] = [];
  waitHornList: any[] = [];
  chatMsgMap: Record<number, any> = {};
  currentChannelTab = 0;
  totalMsgCount = 0;
}
