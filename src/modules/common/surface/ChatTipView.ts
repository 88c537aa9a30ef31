/*
 * Shows the latest chat on a band and turns taps into events for others. A tap on the band asks
 * for the chat, and the side buttons ask for the band to be hidden or shown. The view doesn't move
 * itself: whoever hears the event does that, and setShown then swaps the buttons.
 */
import { MiniChatView } from '@/component/chat/MiniChatView';
import { UnreadChatMark } from '@/component/chat/UnreadChatMark';
import type { Named } from '@/component/layout';
import { Dispatcher, type PointerEvt, View } from '@/engine';
import type layout from './ChatTipView.layout';

/**
 * Merges with the class below, which gives it the layout's named nodes as typed fields without
 * declaring them.
 */
export interface ChatTipView extends Named<typeof layout> {}

/** The newest words of the chat, on a band that can be pushed aside. */
export class ChatTipView extends View {
  static readonly ON_CLICK_CHAT_TIP = 'ON_CLICK_CHAT_TIP';
  /** With whether the band is to show. */
  static readonly UPDATE_CHAT_TIP_POS = 'UPDATE_CHAT_TIP_POS';

  constructor() {
    super();
    this.createView('ChatTipView');
    const { masPanel } = this;
    masPanel.addChild(new MiniChatView(masPanel.width, masPanel.height));
    this.bandBox.on('click', null, () => Dispatcher.dispatch(this, ChatTipView.ON_CLICK_CHAT_TIP));
    this.redTip.addChild(new UnreadChatMark());
    this.showTip.addChild(new UnreadChatMark());
    this.hideBtn.clickHandler = (e: PointerEvt) => this.slide(e, false);
    this.showBtn.clickHandler = (e: PointerEvt) => this.slide(e, true);
    this.setShown(true);
  }

  /** Shows the button that undoes it. */
  setShown(shown: boolean): void {
    this.hideBtn.visible = shown;
    this.showBtn.visible = this.showTip.visible = !shown;
  }

  private slide(e: PointerEvt, shown: boolean): void {
    // Keeps the tap from the views above, which would otherwise take it for a tap of their own.
    e.stopPropagation();
    Dispatcher.dispatch(this, ChatTipView.UPDATE_CHAT_TIP_POS, shown);
  }
}
