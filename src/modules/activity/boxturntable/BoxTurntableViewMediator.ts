import { Command, type Notice } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import type { BoxResult } from '@/model/meta/activity/TurntableBox';
import { GameUtil } from '@/model/meta/GameUtil';
import { BoxService } from '@/model/service/activity/draw/BoxService';
import { whenFree } from '@/model/service/common/quests/stage';
import { AbstractPopupMediator } from '@/view';
import { BoxTurntableCmd, type BoxTurntableContext } from '../commands';
import type { BoxTurntableView } from './BoxTurntableView';

/** The player sees the awards before a draw that was made runs. */
const REPLAY_AFTER_MS = 600;

export class BoxTurntableViewMediator extends AbstractPopupMediator<BoxTurntableView, BoxTurntableCmd> {
  override closeOtherPopup = false;
  override closeWhenPopup = false;
  /** What the light runs for, until it has been shown. */
  private results: readonly BoxResult[] = [];
  /** Boxes that have come since it opened. */
  private next: readonly BoxTurntableContext[] = [];

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { resultList } = this.command.context.box;
    view.openBtn.on('click', this, () => this.open(1));
    view.tenBtn.on('click', this, () => this.open(10));
    view.on('OPEN_BOX_END', this, this.showAwards);
    if (!resultList) return;
    this.results = resultList;
    view.timerOnce(REPLAY_AFTER_MS, this, this.run);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('BOX_LUCK_DRAW_RESULT', this.onResult);
    // It closes after that: nothing of it follows onto the login screen.
    this.onNotify('LOGOUT', () => {
      this.results = [];
      this.next = [];
    });
  }

  /** The service has shown what a draw had brought before the line broke. */
  override onReconnected(): void {
    if (!this.command.context.box.resultList) this.results = [];
  }

  /** What lies over it stays: nobody has asked for the next box. */
  override comeBack(): void {}

  override onStartAgain(context: BoxTurntableContext): void {
    if (context.box.id || context.box.resultList) this.next = [...this.next, context];
  }

  override onRemove(): void {
    this.showAwards();
    this.command.context.closeHand?.();
    super.onRemove();
    for (const context of this.next) {
      const open = () => BoxTurntableCmd.start(context);
      // A fight may begin while it is on its way.
      whenFree(context, () => Command.offer(open, (show) => whenFree(context, show)));
    }
  }

  private open(count: number): void {
    const { view, results } = this;
    const { startHand } = this.command.context;
    if (!startHand || results.length || view.move) return;
    if (!view.item || GameUtil.checkItem(view.item.templateId, count, true)) startHand(count);
  }

  private onResult({ data: results }: Notice<'BOX_LUCK_DRAW_RESULT'>): void {
    this.getService(BoxService).takeDraw();
    this.results = results;
    this.run();
  }

  /** The light stops at what the first box has brought. */
  private run(): void {
    const { groupIds } = this.command.context.box;
    if (this.results.length) this.view.setOpenResult(groupIds.indexOf(this.results[0].groupId));
  }

  private showAwards(): void {
    const awardList = this.results.flatMap(({ awards }) => awards);
    this.results = [];
    if (!awardList.length) return;
    this.getService(BoxService).settleDraw();
    AwardResultView.alert({ awardList });
  }
}
