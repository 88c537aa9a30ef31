import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { type PointerEvt, View } from '@/engine';
import type { FarmLand } from '@/model/meta/career/FarmLand';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { SEEDS } from '@/model/service/common/career/FarmerService';
import { STORE } from '../farmer';
import type layout from './FarmerGroundSeedView.layout';
import { FarmerGroundSeedViewItem } from './FarmerGroundSeedViewItem';

/** Above the tabs of the frame. */
const FOOT = 118;

export interface FarmerGroundSeedView extends Named<typeof layout> {}

/** The seeds that can go into an empty plot, at the foot of the farm. */
export class FarmerGroundSeedView extends View {
  constructor(readonly land: FarmLand) {
    super();
    this.createView('FarmerGroundSeedView');
    this.seedList.itemRender = FarmerGroundSeedViewItem;
    this.centerX = 0;
    this.bottom = FOOT;
    this.on('click', this, (event: PointerEvt) => event.stopPropagation());
    GameData.itemData.getItemPack(STORE).onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const items = GameData.itemData.getItemPack(STORE).getItemList();
    const seeds = items.filter((item) => item.getTemplate().category === SEEDS).sort(bySeason);
    this.seedList.array = seeds;
    this.seedList.visible = seeds.length > 0;
    this.emptyBox.visible = !seeds.length;
    writeIn(this.emptyTextBox, '當前沒有種子，請', { size: 22, align: 'right' });
  }
}

/** What the contest asks for comes first, then the better ones. */
function bySeason(a: Item, b: Item): number {
  const { farmContestPlantType: wanted } = GameData.globalInfo;
  const isWanted = ({ template }: Item) => Number(GameConfig.getPlantTemplate(template.target)?.type === wanted);
  return isWanted(b) - isWanted(a) || b.template.color - a.template.color || a.templateId - b.templateId;
}
