import { TextureUtil } from '@/component/layout/TextureUtil';
import { Command } from '@/core/mvc';
import { Dispatcher, drawPicture, Sprite } from '@/engine';
import { ChatTabData } from './ChatTabData';

const WIDTH = 132;
const WORDS = { width: 112, height: 84 };

/** A cell in the column of tabs. It lives as long as its data. */
export class ChatTabView extends Sprite {
  static readonly HEIGHT = 92;
  static readonly TAB_SELECTED = 'TAB_SELECTED';

  constructor(readonly data: ChatTabData) {
    super();
    this.name = `tab${data.tab}`;
    this.size(WIDTH, ChatTabView.HEIGHT);
    this.on('click', null, () => {
      Command.turnPage(this);
      Dispatcher.dispatch(this, ChatTabView.TAB_SELECTED, data);
    });
    data.onUpdate(this, this.draw);
    data.onFlagChange(this, this.draw);
    data.on('CHAT_TIP_NUM_CHANGE', this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { graphics, data, width, height } = this;
    const isSelected = data.hasFlag(ChatTabData.SELECTED);
    this.mouseEnabled = !isSelected;
    graphics.clear();
    if (isSelected) drawPicture(graphics, 'ui/chat/chat_selected.png', 0, 0);
    const words = `ui/chat/chat_tab_${isSelected ? 'on' : 'off'}_${data.tab}.png`;
    drawPicture(graphics, words, (width - WORDS.width) / 2, (height - WORDS.height) / 2, WORDS.width, WORDS.height);
    drawPicture(graphics, 'ui/chat/chat_tab_line.png', 4, 88);
    if (data.tipNum > 0) TextureUtil.drawTipAlert(graphics, WIDTH + TextureUtil.TIP_ICON_BUTTON_OFFSET_X, 5);
  }
}
