import { AbstractFullTabPopup, TooltipProxy, WarriorAttrTipsView } from '@/component';
import type { Named } from '@/component/layout';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { ApexWarrior, EQUIP } from '@/model/meta/tournament/ApexWarrior';
import type { PartnerData } from '@/model/meta/tournament/PartnerData';
import { PartnerFeatureTab, type PartnerTabData } from './PartnerFeatureTab';
import type layout from './PartnerHubView.layout';

export interface PartnerHubView extends Named<typeof layout> {}

/** The frame around the pages on which lent partners grow. */
export class PartnerHubView extends AbstractFullTabPopup {
  override readonly ground = 'ui/bg/showcase_land.png';

  warrior: ApexWarrior;
  private details!: TooltipProxy;

  /** Without a partner it opens on the first of those who fight. */
  constructor(
    private readonly data: PartnerData,
    partner?: ApexWarrior,
  ) {
    super();
    data.recruitedList.sort((a, b) => data.onSort(a, b));
    this.warrior = partner ?? data.recruitedList[0];
  }

  get featureId(): number {
    return this.data.terms.features.hub;
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = PartnerFeatureTab;
    this.details = new TooltipProxy(this.attBtn, this.warrior, WarriorAttrTipsView);
  }

  /** A locked tab shows, too. */
  override getFeatureList(): Feature[] {
    return GameData.featureData.getFeature(this.featureId).visibleChildren;
  }

  override updateFeatureList(): void {
    this.currentFeature ??= this.getFeatureList().find(({ open }) => open) ?? null;
    super.updateFeatureList();
  }

  select(partner: ApexWarrior): void {
    this.warrior = this.details.toolTipData = partner;
    this.updateFeatureList();
  }

  protected override tabOf(feature: Feature): PartnerTabData {
    const { growths, tabs } = this.data.terms;
    const kind = growths[tabs.indexOf(feature.id)];
    const flags = ApexWarrior.FLAG_OF[kind] | (kind === EQUIP ? ApexWarrior.FLAG_CHAIN : 0);
    return { feature, partner: this.warrior, flags };
  }
}
