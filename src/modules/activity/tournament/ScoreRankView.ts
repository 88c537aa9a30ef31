import type { Named } from '@/component/layout';
import { AbstractPopup } from '@/view';
import { type OwnPlace, type ScoreBoard, ScoreRankPage } from './ScoreRankPage';
import type layout from './ScoreRankView.layout';

export interface ScoreRankView extends Named<typeof layout> {}

/** The places of a tournament's preliminaries. */
export abstract class ScoreRankView extends AbstractPopup {
  protected abstract readonly board: ScoreBoard;
  protected abstract readonly own: OwnPlace;

  override createChildren(): void {
    super.createChildren();
    this.pageView.addChild(new ScoreRankPage(1060, this.board, () => this.own));
  }
}
