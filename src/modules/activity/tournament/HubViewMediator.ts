import type { Mediator } from '@/core/mvc';
import type { Sprite } from '@/engine';
import type { TournamentService } from '@/model/service/activity/tournament/TournamentService';
import { type AbstractFullPopup, AbstractFullPopupMediator } from '@/view';

/** Makes a page anew. The same function stands for the same page. */
export type PageOfStage = () => Mediator;

/** Drives the hub of a tournament, in which each stage has its page. */
export abstract class HubViewMediator<
  V extends AbstractFullPopup & { infoView: Sprite },
> extends AbstractFullPopupMediator<V> {
  /** The player comes back to it from his partners and from the shop. */
  override closeWhenFullPopup = false;

  protected abstract readonly service: TournamentService;
  private page: Mediator | null = null;
  private shown: PageOfStage | null = null;

  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_ACTIVITY_STAGE_CHANGE', ({ data }) => data === this.service.activity && this.askAgain());
  }

  override onReconnected(): void {
    this.askAgain();
  }

  /** What the stage asks for now; null for none. */
  protected abstract get pageOfStage(): PageOfStage | null;
  protected abstract draw(page: PageOfStage | null): void;
  /** Only the answer for who opens the hub tells of the preliminaries. It leaves an open one where it is. */
  protected abstract ask(): void;

  protected refresh(): void {
    const { pageOfStage } = this;
    if (pageOfStage !== this.shown) this.showPage(pageOfStage);
    this.draw(pageOfStage);
  }

  private askAgain(): void {
    this.refresh();
    this.ask();
  }

  private showPage(page: PageOfStage | null): void {
    if (this.page) this.removeMediator(this.page);
    this.shown = page;
    this.page = page?.() ?? null;
    if (!this.page) return;
    this.view.infoView.addChild(this.page.viewComponent);
    this.registerMediator(this.page);
  }
}
