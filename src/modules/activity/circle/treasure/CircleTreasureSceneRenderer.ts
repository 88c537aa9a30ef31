import { ListCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import type { PveSceneTemplate } from '@/conf/pve/pve';
import { Dispatcher } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import type layout from './CircleTreasureSceneRenderer.layout';

export interface CircleTreasureSceneRenderer extends Named<typeof layout> {}

/** A scene where treasures are left. Its button raises "E_CIRCLE_TREASURE_PATH" with it. */
export class CircleTreasureSceneRenderer extends ListCell<PveSceneTemplate> {
  constructor() {
    super();
    this.createView('CircleTreasureSceneRenderer');
    this.pathBtn.clickHandler = () => Dispatcher.dispatch(this, 'E_CIRCLE_TREASURE_PATH', this.dataSource);
  }

  protected draw({ id, name }: PveSceneTemplate): void {
    const left = GameData.circleTreasureData.getAvailableTreasures(id).length;
    this.picture.skin = `map/view/${id}.jpg`;
    this.nameLabel.text = name;
    writeIn(this.leftBox, GameResource.getResource('尚餘<#c>{0}<#n>處寶藏', left), {
      ...{ size: 20, color: onPaper.soft, align: 'center' },
    });
  }
}
