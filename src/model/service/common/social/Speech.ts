import { ActivityId } from '@/conf/activity/ActivityId';
import type { Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ChatMsg } from '@/model/meta/social/ChatMsg';

declare module '@/core/mvc' {
  interface Answers {
    2012: string; // why a message was refused
    2013: string; // why a message of a private talk was refused
  }
  interface Notifications {
    /** The server has not taken this message: nobody has to type it again. */
    CHAT_MSG_REFUSED: ChatMsg;
  }
}

/** What the player says through one of the chat's requests. */
export class Speech {
  /** The last message, until the server has passed it on. */
  private unanswered: ChatMsg | null = null;

  constructor(
    private readonly service: Service,
    private readonly request: 'chatMsg' | 'sendPrivateChatMsg',
    refusal: 2012 | 2013,
  ) {
    service.onRpc(refusal, (text) => {
      TipsView.showAlert(text);
      this.giveBack();
    });
    service.onNotify('REQUEST_REFUSED', ({ data: { object, method } }) => {
      if (object === 'chatRO' && method === request) this.giveBack();
    });
  }

  /** Tells the player when nobody may speak. */
  static checkInService(): boolean {
    const isClosed = GameData.activityData.isActivityRunning(ActivityId.CHAT_MAINTENANCE);
    if (isClosed) TipsView.showAlert('聊天系統正在維護');
    return !isClosed;
  }

  static write(channel: number, text: string): ChatMsg {
    const { profile } = GameData;
    const { id: fromId, name: fromName, avatar: fromAvatar, sex: fromSex, level } = profile;
    const sender = { fromId, fromName, fromAvatar, fromSex, level, fromBodyAssets: profile.getBodyAssets() };
    return ChatMsg.of({ channel, content: text.trim(), ...sender });
  }

  say(msg: ChatMsg, ...checks: boolean[]): void {
    this.unanswered = msg;
    this.service.rpc('chatRO', this.request, [msg, ...checks]);
  }

  passedOn(): void {
    this.unanswered = null;
  }

  private giveBack() {
    if (this.unanswered) this.service.notify('CHAT_MSG_REFUSED', this.unanswered);
    this.unanswered = null;
  }
}
