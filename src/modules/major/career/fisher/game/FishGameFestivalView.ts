import { FESTIVAL_BAIT } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { type CastCost, FishGameBaseView } from './FishGameBaseView';

/** Fishing for the festival's kitchen, through a hole in the ice. */
export class FishGameFestivalView extends FishGameBaseView {
  override get cost(): CastCost {
    const { name } = GameData.itemData.getDefaultItem(FESTIVAL_BAIT).getTemplate();
    return { cd: CounterId.FESTIVAL_CASTS, item: FESTIVAL_BAIT, num: 1, label: `${name}：`, short: '釣魚次數不足' };
  }

  protected override get water(): string {
    return 'fish_game_ice_bg.jpg';
  }

  override createChildren(): void {
    super.createChildren();
    for (const button of [this.photoBtn, this.bagBtn, this.groundBtn]) button.visible = false;
  }
}
