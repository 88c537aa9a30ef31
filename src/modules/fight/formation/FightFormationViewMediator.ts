import { AreaActivityId } from '@/conf/activity/ActivityId';
import { TipsView } from '@/core/ui';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import type { FightFormationView } from './FightFormationView';
import { LiveFormationMediator } from './LiveFormationMediator';

const TEAM_PRELIMINARY = 42;
const PRELIMINARY_STAGE = 4;

declare module '@/core/mvc' {
  interface Notifications {
    FIGHT_STOP_FLAG: FightRecord;
  }
}

/** The line-up before most fights. */
export class FightFormationViewMediator<
  V extends FightFormationView = FightFormationView,
> extends LiveFormationMediator<V> {
  /** The player leaves without a fight. */
  override closeHandler(): void {
    if (this.hasStarted) return;
    this.notify('FIGHT_STOP_FLAG', this.record);
    super.closeHandler();
  }

  /** `alertFlag`: the player knows that places are left. */
  onStart(alertFlag = false): void {
    const { record } = this;
    if (this.isSettled || this.isEmpty()) return;
    if (record.type === TEAM_PRELIMINARY && !this.isPreliminary()) {
      TipsView.showAlert('初賽已結束無法進入戰鬥');
      this.closeHandler();
      return;
    }
    if (!alertFlag && this.hasFreePlaces()) {
      this.askToFill(() => this.onStart(true));
      return;
    }
    const point = record.getPvePointTemplate();
    const { pveData } = GameData;
    if (point?.fightLoseGuide) pveData.fightBeforeList = pveData.fightBeforeList.filter((id) => id !== point.id);
    this.start();
  }

  private isPreliminary(): boolean {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.APEX)?.stage === PRELIMINARY_STAGE;
  }
}
