import { CounterId } from '@/conf/profile/CounterId';
import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { FavorService } from '@/model/service/common/favor/FavorService';
import { AbstractPopupMediator, openPopup } from '@/view';
import { FavorInteractCompareView } from './FavorInteractCompareView';
import { FavorInteractCompareViewMediator } from './FavorInteractCompareViewMediator';
import { FavorInteractGuessView } from './FavorInteractGuessView';
import { FavorInteractGuessViewMediator } from './FavorInteractGuessViewMediator';
import type { FavorInteractView } from './FavorInteractView';

const [QUESTION, DICE] = [1, 2];
/** After so long the two talk without the server's answer, which brings only the favour. */
const ANSWER_MS = 3000;

export class FavorInteractViewMediator extends AbstractPopupMediator<FavorInteractView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.dialogueOption.on('click', this, this.onChat);
    view.interactOption.on('click', this, this.onInteract);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FAVOR_CHAT_RESULT', () => {
      this.view.clearTimer(this, this.talk);
      this.view.showChatContent();
    });
    this.onNotify('REQUEST_REFUSED', this.onRefused);
  }

  /** Only a talk that counts waits for its answer. The others play at once, and the server hears of them. */
  private onChat(): void {
    const { view } = this;
    const { favorNpc: npc } = view;
    if (GameData.favorData.isChatCounted(npc)) {
      npc.talksAhead = false;
      view.setBusy(true);
      view.timerOnce(ANSWER_MS, this, this.talk);
    } else this.talk();
    this.getService(FavorService).chat(npc);
  }

  private talk(): void {
    const { favorNpc: npc } = this.view;
    npc.talksAhead = true;
    npc.addMsg();
    this.view.showChatContent();
  }

  private onRefused({ data: { object, method } }: Notice<'REQUEST_REFUSED'>): void {
    if (object !== 'favorRO' || method !== 'chat') return;
    this.view.clearTimer(this, this.talk);
    this.view.setBusy(false);
  }

  private onInteract(): void {
    const { favorNpc: npc } = this.view;
    const { id } = npc.getInteractTemplate();
    if (GameData.profile.getCd(CounterId.FAVOR_GAMES).getValue() <= 0) TipsView.showAlert('互動次數不足');
    else if (id === QUESTION) openPopup(FavorInteractGuessViewMediator, FavorInteractGuessView, npc);
    else if (id === DICE) openPopup(FavorInteractCompareViewMediator, FavorInteractCompareView, npc);
  }
}
