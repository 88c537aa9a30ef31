import { AwardTile, ListEntrance, type Tile } from '@/component';
import type { Named } from '@/component/layout';
import { AwardItem } from '@/conf/item/AwardItem';
import type { GoldenEggStage } from '@/model/meta/festival/GoldenEgg';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './FestivalGoldenEggAwardView.layout';

class StageAwards extends AwardTile<GoldenEggStage> {
  constructor() {
    super({ form: 'wide' });
  }

  protected describe({ eggStage, specialLimit, specialOpen, showAwards }: GoldenEggStage): Tile {
    return {
      state: 'waiting',
      label: specialOpen ? '已開啟' : '可得其一',
      caption: GameResource.fill('第{0}階段', eggStage),
      note: GameResource.fill('累計砸蛋{0}次', specialLimit),
      awards: AwardItem.generate(showAwards),
    };
  }
}

export interface FestivalGoldenEggAwardView extends Named<typeof layout> {}

/** What the special egg of each stage may hold. */
export class FestivalGoldenEggAwardView extends AbstractPopup {
  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.stageList.itemRender = StageAwards;
    new ListEntrance(this.stageList, 'rise');
    this.stageList.array = GameData.festivalData.eggs.getGoldenEggStageList();
  }
}
