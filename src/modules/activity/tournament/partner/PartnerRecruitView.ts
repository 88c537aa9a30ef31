import { CurrencyView, FilterRow, ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { ListProxy } from '@/component/list/ListProxy';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ApexWarrior } from '@/model/meta/tournament/ApexWarrior';
import type { PartnerData } from '@/model/meta/tournament/PartnerData';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import { PartnerRecruitItemView } from './PartnerRecruitItemView';
import type layout from './PartnerRecruitView.layout';

export interface PartnerRecruitView extends Named<typeof layout> {}

/** Everybody whom a tournament lends, with his price. */
export class PartnerRecruitView extends AbstractFullPopup {
  private readonly filterRow = FilterRow.ofElements();
  private entrance!: ListEntrance;

  /** `ground`: the painting of its tournament. */
  constructor(
    readonly data: PartnerData,
    private readonly ground: string,
  ) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { partnerList, data } = this;
    this.bg.skin = AssetsUtil.getUIBgUrl(this.ground);
    this.filterBox.addChild(this.filterRow);
    this.tokenBox.addChild(new CurrencyView()).itemId = data.terms.recruitItem;
    partnerList.itemRender = PartnerRecruitItemView;
    new ListProxy(partnerList);
    this.entrance = new ListEntrance(partnerList, 'wave');
    follow(this, data, this.checkWarriorList);
    this.checkWarriorList();
  }

  selectElement(element: number): void {
    this.filterRow.selectId = element;
    this.checkWarriorList();
    this.partnerList.scrollTo(0);
    this.entrance.replay();
  }

  /** The dearest first. Who was recruited keeps his place, so that nothing moves under the player's finger. */
  private checkWarriorList(): void {
    const price = ({ templateId }: ApexWarrior) => this.data.terms.sheets.partner(templateId)?.cardNum ?? 0;
    this.partnerList.array = Object.values(this.data.warriorMap)
      .filter((partner) => this.filterRow.passes(partner.getElementType()))
      .sort((a, b) => price(b) - price(a) || a.templateId - b.templateId);
  }
}
