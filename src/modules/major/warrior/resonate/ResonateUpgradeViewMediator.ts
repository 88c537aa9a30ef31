import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import type { ResonateUpgradeView } from './ResonateUpgradeView';

export class ResonateUpgradeViewMediator extends AbstractPopupMediator<ResonateUpgradeView> {
  override onRemove(): void {
    super.onRemove();
    GameData.resonateData.lastOperateTime = 0;
  }
}
