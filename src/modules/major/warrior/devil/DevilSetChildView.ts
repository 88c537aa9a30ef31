import { AbstractFullTabPopup, WarriorFeatureTab } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { TabContext } from '@/model/meta/TabContext';
import { WarriorFeatureData } from '@/model/meta/warrior/WarriorFeatureData';
import { WITHIN } from './features';

/** All about devil stones: who wears them, where they are found, and what becomes of them. */
export class DevilSetChildView extends AbstractFullTabPopup {
  override readonly ground = {
    1004010105: 'ui/bg/devil_set_bg.jpg',
    1004010402: 'ui/bg/devil_bag_bg.jpg',
    1004010403: 'ui/bg/devil_bag_bg.jpg',
    1004010404: 'ui/bg/devil_forge_bg.jpg',
  };

  warrior = GameData.warriorData.getMajorWarrior();

  constructor(context?: TabContext<WarriorDevilStone | undefined>) {
    super(context?.feature ?? null);
    if (context?.data) this.warrior = context.data.warrior;
  }

  get featureId(): number {
    return FeatureId.WARRIOR_DEVIL_STONES;
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = WarriorFeatureTab;
  }

  /** Wearing stones belongs to the equipment, and comes first here. */
  override getFeatureList(): Feature[] {
    const wearing = GameData.featureData.getFeature(FeatureId.DEVIL_STONE_EQUIP);
    const children = super.getFeatureList().filter(({ id }) => !WITHIN[id]);
    return wearing.open ? [wearing, ...children] : children;
  }

  /** Without a wish it opens where stones are found. */
  get usualFeature(): Feature | null {
    const [first = null, second = first] = this.sortFeature(this.getFeatureList());
    return second;
  }

  override updateFeatureList(): void {
    this.currentFeature ??= this.usualFeature;
    super.updateFeatureList();
  }

  protected override tabOf(feature: Feature): WarriorFeatureData {
    return new WarriorFeatureData(feature, this.warrior);
  }
}
