import type { PrivateChatMember } from '@/model/meta/social/PrivateChatMember';
import { PrivateChatService } from '@/model/service/common/social/PrivateChatService';
import { ChatPanelMediator } from './ChatPanelMediator';
import { PrivateChatMemberRenderer } from './PrivateChatMemberRenderer';
import type { PrivateChatView } from './PrivateChatView';

export class PrivateChatViewMediator extends ChatPanelMediator<PrivateChatView> {
  override onRegister(): void {
    super.onRegister();
    const chat = this.getService(PrivateChatService);
    const { MEMBER_SELECTED, MEMBER_DELETE } = PrivateChatMemberRenderer;
    this.view.on(MEMBER_SELECTED, null, (member: PrivateChatMember) => chat.selectPrivateMember(member));
    this.view.on(MEMBER_DELETE, null, (member: PrivateChatMember) => chat.deletePrivateMember(member));
  }

  protected send(text: string): boolean {
    return this.getService(PrivateChatService).sendPrivateChat(text);
  }
}
