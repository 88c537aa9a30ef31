/*
 * Takes the default formation from the server and passes it on: answer 2303 brings the template
 * ids, warriorData keeps them as the lineup, and a notice tells listeners to read it again. The
 * methods around a fight's course each hand their own name to notBuilt.
 */
import { notBuilt, Service } from '@/core/mvc';
import type { Callback } from '@/engine';
import type { FightParamsContext } from '@/model/meta/FightParamsContext';
import { GameData } from '@/model/meta/GameData';

/** Fights, from the formation to the awards. */
export class FightService extends Service {
  override onRegister() {
    super.onRegister();
    // The method is passed without being bound although it uses this, so it relies on onRpc to
    // call it with the service as its receiver.
    this.onRpc(2303, this.setDefaultFormation);
  }

  startFight(_context: FightParamsContext): void {
    notBuilt('FightService.startFight');
  }

  showFight(_record: any, _loaded?: Callback): void {
    notBuilt('FightService.showFight');
  }

  openFightView(_record: any): void {
    notBuilt('FightService.openFightView');
  }

  playEnd(_record: any): void {
    notBuilt('FightService.playEnd');
  }

  fightEnd(_checkDrama = true): void {
    notBuilt('FightService.fightEnd');
  }

  fightGiveUp(_record: any): void {
    notBuilt('FightService.fightGiveUp');
  }

  setReviewData(_data: any, _replay = false): void {
    notBuilt('FightService.setReviewData');
  }

  exitFight(): void {
    notBuilt('FightService.exitFight');
  }

  loadFightReplay(_recordId: number): void {
    notBuilt('FightService.loadFightReplay');
  }

  loadFightReplayExternal(): void {
    notBuilt('FightService.loadFightReplayExternal');
  }

  replayFightExternal(): void {
    notBuilt('FightService.replayFightExternal');
  }

  registerFightStart(_type: number, _handler: Callback): void {
    notBuilt('FightService.registerFightStart');
  }

  /** Runs with the record when a fight of that kind has ended. */
  registerFightEnd(_type: number, _handler: Callback): void {
    notBuilt('FightService.registerFightEnd');
  }

  registerFightGiveUp(_type: number, _handler: Callback): void {
    notBuilt('FightService.registerFightGiveUp');
  }

  registerFightBeforeAward(_type: number, _handler: Callback): void {
    notBuilt('FightService.registerFightBeforeAward');
  }

  /** The lineup that the player keeps has changed. */
  private setDefaultFormation(templateIds: number[]) {
    // The lineup has to be stored before the notice goes out. FORMATION_DEFAULT_CHANGE carries no
    // ids, so a listener that wants them must fetch them from warriorData and would otherwise find
    // the old ones.
    GameData.warriorData.setLineup(templateIds);
    this.notify('FORMATION_DEFAULT_CHANGE');
  }
}
