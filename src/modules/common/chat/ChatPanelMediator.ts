import { keepDraft } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { ChatMsg } from '@/model/meta/social/ChatMsg';
import { ChatUtil } from '@/model/meta/social/ChatUtil';
import { StringUtil } from '@/utils/StringUtil';
import { AbstractPopupMediator } from '@/view';
import { ChatFaceView } from './ChatFaceView';
import { ChatPanel } from './ChatPanel';

/** Whoever types these is prying, and gets no answer at all. */
const SWALLOWED = /velantra|console/i;

/** What both panels of the chat do with their line, with faces and with heads. */
export abstract class ChatPanelMediator<V extends ChatPanel> extends AbstractPopupMediator<V> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setChatData(GameData.chatData);
    view.setProfile(GameData.profile);
    keepDraft(view.txtInput, () => view.partner);
    view.on(ChatPanel.SEND_MSG, this, this.sendLine);
    view.on(ChatPanel.FACE_VIEW, this, this.openFaces);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CHAT_MSG_REFUSED', this.onRefused);
  }

  /** False when the text was refused. */
  protected abstract send(text: string): boolean;

  private sendLine(): void {
    const { txtInput } = this.view;
    const { text } = txtInput;
    if (StringUtil.isBlank(text)) TipsView.showAlert('發言資訊不能為空！');
    else if (SWALLOWED.test(text) || this.send(ChatUtil.cut(text.trim()))) txtInput.text = '';
  }

  /** Without a connection the refusal comes before the line has been emptied. */
  private onRefused({ data }: Notice<'CHAT_MSG_REFUSED'>): void {
    this.view.callLater(this, this.putBack, [data]);
  }

  private putBack(msg: ChatMsg): void {
    if (this.view.writesTo(msg)) this.view.txtInput.text ||= msg.content;
  }

  private openFaces(): void {
    const choose = (faceId: number) => this.removed || this.view.append(ChatUtil.getFaceCode(faceId));
    const faces = GameConfig.getSheetList('face', 'id');
    ChatFaceView.open(faces.map(({ id }) => ({ faceId: id, clickHandler: () => choose(id) })));
  }
}
