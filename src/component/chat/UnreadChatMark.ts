import { TextureUtil } from '@/component/layout/TextureUtil';
import { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';

/** How many messages wait, for the corner of a button that opens the chat. Its place is its middle. */
export class UnreadChatMark extends Sprite {
  constructor() {
    super();
    GameData.chatData.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { totalMsgCount } = GameData.chatData;
    this.graphics.clear();
    if (totalMsgCount > 0) TextureUtil.drawTipNum(this.graphics, 0, 0, totalMsgCount);
  }
}
