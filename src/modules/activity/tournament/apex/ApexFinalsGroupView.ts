import { ApexPreTargetTemplate } from '@/conf/tournament/ApexPreTargetTemplate';
import { GameData } from '@/model/meta/GameData';
import type { FinalsGroup } from '@/model/meta/tournament/FinalsGroup';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { FinalsGroupView } from '../FinalsGroupView';

export class ApexFinalsGroupView extends FinalsGroupView {
  protected readonly data = GameData.apexData;
  protected readonly grounds = {
    groups: AssetsUtil.getUIBgUrl('area_battle_group.jpg'),
    final: AssetsUtil.getUIBgUrl('area_battle_finals.jpg'),
  };

  protected getRoundName(type: number): string {
    return ApexPreTargetTemplate.getRoundName(type);
  }

  /** The groups have the names of the same swords. */
  protected override drawGroup(group: FinalsGroup | null): void {
    this.sword.skin = AssetsUtil.getUIBgUrl(`area_sword_${group?.type ?? 1}.png`);
  }
}
