import { FightResultTournamentView } from './FightResultTournamentView';

const PRELIMINARY = 15;

/** The area battle tells nothing but the awards. */
export class FightResultAreaBattleView extends FightResultTournamentView {
  protected override draw(): void {
    this.infoImg.visible = false;
    super.draw();
    if (this.record.type !== PRELIMINARY) this.replayBtn.visible = false;
  }
}
