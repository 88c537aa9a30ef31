import { AbstractFullTabPopup, FeatureFlagTab } from '@/component';

const TAB_WIDTH = 100;

/** The player's things, a tab for each sort of them. */
export class BagView extends AbstractFullTabPopup {
  override readonly ground = 'ui/bg/bag_top_bg.jpg';

  /** Further tabs scroll. */
  static readonly TAB_MAX_COUNT = 4;

  protected override tabRoom = BagView.TAB_MAX_COUNT * TAB_WIDTH;

  get featureId(): number {
    return 1006;
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = FeatureFlagTab;
  }
}
