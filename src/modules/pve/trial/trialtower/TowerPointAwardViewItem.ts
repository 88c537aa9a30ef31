import { type Claim, ClaimRow } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import type { TowerPointAward } from '@/model/meta/trial/TrialTower';
import { GameResource } from '@/utils/GameResource';

export class TowerPointAwardViewItem extends ClaimRow<TowerPointAward> {
  // A floor that is still ahead leads back to the tower.
  protected override readonly events = { claim: 'E_RECEIVE', go: 'E_RECEIVE' };

  protected describe({ available, received, getTemplate }: TowerPointAward): Claim {
    const { point, award } = getTemplate();
    const floor = GameConfig.getTowerPointTemplate(point);
    const level = GameConfig.getPointLevelTemplate(floor?.level ?? 0);
    return {
      awards: award,
      text: GameResource.fill('通關<#o>{0}<#n>第{1}關', level?.name ?? '', floor?.floor ?? 0),
      state: received ? 'received' : available ? 'due' : 'go',
    };
  }
}
