import { BattleTargetTemplate } from '@/conf/tournament/BattleTargetTemplate';
import { GameData } from '@/model/meta/GameData';
import type { FinalsGroup } from '@/model/meta/tournament/FinalsGroup';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { FinalsGroupView } from '../FinalsGroupView';

export class AreaBattleFinalsGroupView extends FinalsGroupView {
  protected readonly data = GameData.battleData;
  protected readonly grounds = {
    groups: AssetsUtil.getUIBgUrl('area_battle_group.jpg'),
    final: AssetsUtil.getUIBgUrl('area_battle_finals.jpg'),
  };

  protected getRoundName(type: number): string {
    return BattleTargetTemplate.getRoundName(type);
  }

  /** Each group is named after a sword. */
  protected override drawGroup(group: FinalsGroup | null): void {
    this.sword.skin = AssetsUtil.getUIBgUrl(`area_sword_${group?.type ?? 1}.png`);
  }
}
