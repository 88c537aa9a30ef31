import { Handler } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { SwordTrainFightFormationCmd } from '../../commands';
import { FightViewMediator } from '../FightViewMediator';
import { SwordTrainFightTimeView } from './SwordTrainFightTimeView';

/** So long the next wave may take to come, and then the answer to the question where it is. */
const PATIENCE_MS = 3000;

/** Before each later wave the server waits, and the player may move his heroes. */
export class SwordTrainFightViewMediator extends FightViewMediator {
  /** So many actions were here when the last pause began. */
  private held = 0;

  override notifyShowFight(): void {
    if (this.held) this.view.timerOnce(PATIENCE_MS, this, this.askForWave);
  }

  protected override askAfterStart(): void {
    if (this.record.actionList.length) super.askAfterStart();
    else this.askForWave();
  }

  protected override onFightPause(): void {
    const { record } = this;
    if (this.hasNextWave()) return;
    GameData.fightData.formationPause = true;
    this.held = record.actionList.length;
    this.view.clearTimer(this, this.askForWave);
    this.view.clearTimer(this, this.startAgain);
    SwordTrainFightTimeView.alert(record, Handler.create(this, this.arrange), Handler.create(this, this.goOn));
  }

  private arrange(): void {
    SwordTrainFightFormationCmd.start(this.record);
  }

  private goOn(): void {
    this.getService(FightService).resumeFight(this.record);
  }

  /** The start or its answer was lost. The answer is asked for first: a second start would end the next pause, too. */
  private askForWave(): void {
    if (this.record.actionList.length > this.held) return;
    this.checkFightExist();
    this.view.timerOnce(PATIENCE_MS, this, this.startAgain);
  }

  private startAgain(): void {
    if (this.record.actionList.length > this.held) return;
    this.rpc('fightRO', 'startFight', [this.record.data.id]);
    this.view.timerOnce(PATIENCE_MS, this, this.askForWave);
  }
}
