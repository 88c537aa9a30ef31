import type { Named } from '@/component/layout';
import { View } from '@/engine';
import type { DebugFightFormation } from '@/model/meta/debug/DebugFightFormation';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import type layout from './DebugFightEditView.layout';

export interface DebugFightEditView extends Named<typeof layout> {}

/** Who fights whom, how strong and where. */
export class DebugFightEditView extends View {
  constructor() {
    super();
    this.createView('DebugFightEditView');
  }

  refresh(): void {
    const { attacker, defender, fightBg } = GameData.debugFightData;
    this.defendBg.label = nameOf(defender, '玩家镜像');
    this.attackBg.label = nameOf(attacker, '玩家当前阵型');
    this.fightBg.label = fightBg;
    this.defendRateInput.text = String(defender.attrRate);
    this.attackRateInput.text = String(attacker.attrRate);
  }
}

function nameOf({ playerId, fc }: DebugFightFormation, player: string): string {
  const point = GameData.debugFightData.allPointList.find(({ id }) => id === playerId);
  return `${point ? `${point.id}-${point.name}` : player}(${GameResource.getNumberText(fc)})`;
}
