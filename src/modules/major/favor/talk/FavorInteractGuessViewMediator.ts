import type { ButtonTabData } from '@/component';
import type { Notice } from '@/core/mvc';
import { FavorService } from '@/model/service/common/favor/FavorService';
import { AbstractPopupMediator } from '@/view';
import type { FavorInteractGuessView } from './FavorInteractGuessView';

export class FavorInteractGuessViewMediator extends AbstractPopupMediator<FavorInteractGuessView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('TAB_SELECTED', this, this.onAnswer);
    view.on('RANDOM_QUESTION', this, this.askAnew);
    this.ask();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FAVOR_INTERACT_QUESTION', () => this.view.showQuestion());
    this.onNotify('FAVOR_INTERACT_GUESS_RESULT', () => this.view.refreshAnswers());
    this.onNotify('REQUEST_REFUSED', this.onRefused);
  }

  /** One that was answered is done with; any other waits for the player. */
  override onRemove(): void {
    super.onRemove();
    this.forgetAnswered();
  }

  /** The server may have judged an answer whose result was lost: then he has no question any more. */
  override onReconnected(): void {
    if (!this.view.isJudged) this.ask();
  }

  private ask(): void {
    const { view } = this;
    view.showQuestion();
    if (!view.favorNpc.question) this.getService(FavorService).randomQuestion(view.favorNpc);
  }

  private askAnew(): void {
    this.forgetAnswered();
    this.ask();
  }

  private forgetAnswered(): void {
    const { favorNpc: npc } = this.view;
    if (npc.question?.rightAnswer) npc.question = null;
  }

  /** His first answer counts, and stays marked until it is judged. */
  private onAnswer(tab: ButtonTabData<string>): void {
    const { view } = this;
    const service = this.getService(FavorService);
    if (view.isJudged || service.isAsked('answer', view.favorNpc.templateId)) return;
    view.select(tab);
    service.answer(view.favorNpc, Number(tab.label));
  }

  /** He hasn't heard. The player may ask for a question again. */
  private onRefused({ data: { object, method } }: Notice<'REQUEST_REFUSED'>): void {
    if (object === 'favorRO' && method === 'randomQuestion') this.view.nextBtn.visible = true;
  }
}
