/*
 * Runs the line-up screen for the boss of the hero event on top of the common fight mediator. It
 * marks in GameData.upData that the screen is open, closes it when the event stops, and asks the
 * player to leave when the boss changes.
 */
import { WarriorUpBossTemplate } from '@/conf/summon/WarriorUpBossTemplate';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { FightFormationViewMediator } from '../FightFormationViewMediator';
import type { FightPveWarriorFormationView } from './FightPveWarriorFormationView';

const BOSS_FIGHT = 24;

/** It ends with the event, and when another boss takes the place of this one. */
export class FightPveWarriorFormationViewMediator extends FightFormationViewMediator<FightPveWarriorFormationView> {
  override onRegister(): void {
    super.onRegister();
    // Set while the screen is registered; onRemove clears it, so the two must stay a pair.
    GameData.upData.warriorUpBossFormation = true;
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_UP_ACTIVITY_STOP', () => this.closeHandler());
    this.onNotify('WARRIOR_UP_GROUP_UPDATE', this.warriorUpGroupRefresh);
  }

  override onRemove(): void {
    super.onRemove();
    GameData.upData.warriorUpBossFormation = false;
  }

  override onStart(alertFlag = false): void {
    const boss = WarriorUpBossTemplate.getWarriorUpBossByPoint(this.record.defender.playerId);
    // A boss whose type has no entry in typeDic counts as over too. A point that belongs to no
    // boss does not.
    const isOver = !!boss && !GameData.upData.typeDic[boss.type]?.isRunning();
    // With nobody lined up the call goes on to the common start even when the event is over.
    if (isOver && this.record.attacker.warriorList.length) TipsView.showAlert('活動已結束');
    else super.onStart(alertFlag);
  }

  /** The guest may stand anywhere. */
  protected override isFixed(): boolean {
    return false;
  }

  /** None: the player's level alone says how many. */
  protected override get formationType(): number {
    return 0;
  }

  private warriorUpGroupRefresh(): void {
    // A settled fight needs no warning, and a record of another type is not concerned.
    if (this.record.type !== BOSS_FIGHT || this.isSettled) return;
    // The alert's callback closes the screen; until then the line-up stays as it is.
    AlertView.alert(AlertContext.onlyWay('BOSS陣型發生變化，請退出重新挑戰', () => this.closeHandler()));
  }
}
