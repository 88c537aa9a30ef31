import { AbstractFullTabPopup } from '@/component';
import { FeatureWith_128 } from '@/component/feature/tabs';
import type { Named } from '@/component/layout';
import type { Feature } from '@/model/meta/feature/Feature';
import type layout from './CommonActivityView.layout';

export interface CommonActivityView extends Pick<Named<typeof layout>, 'nothingView'> {}

/** The hub of a family of activities: a wide tab for each open child of its feature. Hubs derive from it and share its layout. */
export class CommonActivityView extends AbstractFullTabPopup {
  /** All that the back button leaves: four tabs between their arrows. */
  protected override tabRoom = 600;
  protected override scrollMs = 1000;

  /** `first`: the tab that shows first. */
  constructor(
    private readonly feature: Feature,
    first: Feature | null = null,
  ) {
    super(first);
  }

  get featureId(): number {
    return this.feature.id;
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = FeatureWith_128;
  }
}
