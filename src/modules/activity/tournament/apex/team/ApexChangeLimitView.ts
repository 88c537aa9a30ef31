import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type layout from './ApexChangeLimitView.layout';
import { ApexLimitChoices } from './ApexLimitChoices';

export interface ApexChangeLimitView extends Named<typeof layout> {}

/** What the team asks of those who want to join. */
export class ApexChangeLimitView extends AbstractPopup {
  limits!: ApexLimitChoices;

  override createChildren(): void {
    super.createChildren();
    this.limits = new ApexLimitChoices(this.limitList, GameData.apexData.myTeam?.limitFcId ?? 0);
  }
}
