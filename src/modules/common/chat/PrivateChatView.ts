import type { Named } from '@/component/layout';
import { CommonHeadView } from '@/component/warrior/CommonHeadView';
import { TipsView } from '@/core/ui';
import { Button, Dispatcher, type PointerEvt } from '@/engine';
import type { ChatData } from '@/model/meta/social/ChatData';
import type { ChatMsg } from '@/model/meta/social/ChatMsg';
import { ChatUtil } from '@/model/meta/social/ChatUtil';
import type { PrivateChatMember } from '@/model/meta/social/PrivateChatMember';
import { ChatPanel } from './ChatPanel';
import { PrivateChatMemberRenderer } from './PrivateChatMemberRenderer';
import { PrivateChatMsgRenderer } from './PrivateChatMsgRenderer';
import type layout from './PrivateChatView.layout';

const CELL_STEP = 130;
const FRIENDS_GAP = 30;
const FRIENDS_SIZE = 72;

export interface PrivateChatView extends Named<typeof layout> {}

/** A strip of the player's partners, and the conversation with one of them. */
export class PrivateChatView extends ChatPanel {
  static readonly FRIEND_LIST = 'FRIEND_LIST';

  private readonly friendsBtn = new Button('ui/chat/button_friend_list.png');
  private cells: PrivateChatMemberRenderer[] = [];
  private member: PrivateChatMember | null = null;

  constructor() {
    super('PrivateChatView', PrivateChatMsgRenderer);
    const { friendsBtn, memberPanel, txtInput } = this;
    friendsBtn.name = 'friendsBtn';
    memberPanel.addChild(friendsBtn).size(FRIENDS_SIZE, FRIENDS_SIZE).y = (memberPanel.height - FRIENDS_SIZE) / 2;
    friendsBtn.on('click', null, () => Dispatcher.dispatch(this, PrivateChatView.FRIEND_LIST));
    memberPanel.on('mousedown', this, this.onStripPress);
    txtInput.on('input', this, this.checkLength);
    txtInput.on('click', this, this.checkPartner);
  }

  override setChatData(chatData: ChatData | null): void {
    super.setChatData(chatData);
    chatData?.on('PRIVATE_CHAT_MEMBERLIST_UPDATE', this, this.onMemberListUpdate);
    chatData?.on('PRIVATE_CHAT_MEMBER_UPDATE', this, this.onMemberUpdate);
    this.onMemberListUpdate();
    this.onMemberUpdate();
  }

  override get partner(): string {
    return String(this.member?.memberId);
  }

  writesTo({ toId }: ChatMsg): boolean {
    return toId === this.member?.memberId;
  }

  protected override ask(wish: string): void {
    if (this.checkPartner()) super.ask(wish);
  }

  private onMemberListUpdate(): void {
    this.callLater(this, this.drawMemberList);
  }

  /** Cells stay with their partners: a message that comes during a tap must not take the cell from under the finger. */
  private drawMemberList(): void {
    const { memberPanel, cells: old } = this;
    const members = this.chatData?.shownMembers ?? [];
    const cellOf = (member: PrivateChatMember) =>
      old.find((cell) => cell.member === member) ?? memberPanel.addChild(new PrivateChatMemberRenderer(member));
    this.cells = members.map((member, i) => cellOf(member).pos(i * CELL_STEP, 0));
    for (const cell of old) if (!this.cells.includes(cell)) cell.destroy();
    this.friendsBtn.x = members.length * CELL_STEP + FRIENDS_GAP;
    memberPanel.refresh();
    if (this.cells[0] !== old[0]) memberPanel.scrollTo(0);
  }

  private onMemberUpdate(): void {
    this.member?.offAllCaller(this);
    this.member = this.chatData?.currentPrivateMember ?? null;
    this.member?.on('PRIVATE_CHAT_MSG_ADD', this, this.onUpdateMsgAdd);
    this.member?.on('PRIVATE_CHAT_MSG_LIST_UPDATE', this, this.refreshMsg);
    this.refreshMsg();
  }

  private refreshMsg(): void {
    this.contentView.clear();
    this.onUpdateMsgAdd();
  }

  private onUpdateMsgAdd(): void {
    const { member, contentView } = this;
    this.txtInput.editable = !!member;
    this.nothingView.visible = !member?.chatMsgList.length;
    this.nothingLabel.text = member ? '打聲招呼吧' : '找位好友聊聊吧';
    contentView.follow();
    contentView.setMessages(member?.chatMsgList ?? []);
  }

  private onStripPress(e: PointerEvt): void {
    if (e.target instanceof CommonHeadView) this.memberPanel.hScrollBar!.letGo();
  }

  private checkPartner(): boolean {
    if (!this.member) TipsView.showAlert('當前沒有任何聊天！');
    return !!this.member;
  }

  private checkLength(): void {
    const { txtInput } = this;
    if (ChatUtil.fits(txtInput.text)) return;
    TipsView.showAlert('輸入文本過長！');
    txtInput.text = ChatUtil.cut(txtInput.text);
  }
}
