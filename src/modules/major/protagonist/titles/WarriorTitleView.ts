import { ButtonTab, ButtonTabData, ButtonTabDataList, Showcase, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onPaper, seal } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import type { WarriorTitle } from '@/model/meta/warrior/WarriorTitle';
import { AbstractFullPopup } from '@/view';
import type { WarriorTitleCmd } from '../../commands';
import { TitlePlate } from '../TitlePlate';
import { WarriorTitleColorData } from './WarriorTitleColorData';
import { WarriorTitleRenderer } from './WarriorTitleRenderer';
import type layout from './WarriorTitleView.layout';

const [COMBINED, INDEPENDENT] = [100, 200];
const INDEPENDENT_TYPE = 4;

/** A part of the combined titles. A tap raises "TAB_SELECT" with its tab. */
class WarriorTitleCategoryViewItem extends ButtonTab {
  protected override readonly tapEvent = 'TAB_SELECT';
}

const category = (label: string, location: number) =>
  new ButtonTabData(label, location, 210, 52, 0, seal[500], onPaper.soft).setSkin(
    skinUrl('rowOwn'),
    skinUrl('well'),
    skinGrid('well'),
  );

export interface WarriorTitleView extends Named<typeof layout> {}

/** The player with what he wears, and all titles by their group and part. */
export class WarriorTitleView extends AbstractFullPopup {
  private readonly groups = new ButtonTabDataList(
    [new ButtonTabData('組合稱號', COMBINED), new ButtonTabData('獨立稱號', INDEPENDENT)],
    160,
    62,
  );
  private readonly categories = new ButtonTabDataList([category('前段', 1), category('中段', 2), category('後段', 3)]);
  private readonly titlePlate = new TitlePlate();

  constructor(private readonly context: WarriorTitleCmd['context']) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { tabList, categoryView, groups } = this;
    const { profile, featureData, warriorData } = GameData;
    const showcase = new Showcase({
      describe: (assets: number) => ({
        name: '',
        color: warriorData.getMajorWarrior().getColor(),
        figure: { assets },
        bare: true,
      }),
    });
    this.roleView.addChild(showcase).setData([profile.getRoleData().bodyAssets]);
    this.wornBox.addChild(this.titlePlate);
    Object.assign(tabList, { itemRender: ButtonTab, array: groups.itemList });
    Object.assign(categoryView, { itemRender: WarriorTitleCategoryViewItem, array: this.categories.itemList });
    this.commonList.itemRender = this.specialList.itemRender = WarriorTitleRenderer;
    profile.simpleData.on('WARRIOR_TITLE_UPDATE', this, this.onUpdate);
    profile.simpleData.on('WARRIOR_TITLE_COLOR_UPDATE', this, this.onUpdate);
    featureData.getFeature(FeatureId.TITLES).onUpdate(this, this.onUpdate);
    this.onSelectGroup(groups.getItemByData(this.context?.titleGroup ?? COMBINED) ?? groups.itemList[0]);
  }

  /** The combined titles always begin on the same part. */
  onSelectGroup(tab: ButtonTabData<number>): void {
    const { categories } = this;
    this.groups.select(tab);
    this.commonSelectBg.visible = tab.data === COMBINED;
    this.specialList.visible = tab.data === INDEPENDENT;
    this.onSelectType(categories.getItemByData(this.context?.titleType ?? 0) ?? categories.itemList[0]);
  }

  onSelectType(tab: ButtonTabData<number>): void {
    if (tab === this.categories.selected) return;
    this.categories.select(tab);
    this.onUpdate();
    this.commonList.scrollTo(0);
  }

  onUpdate(): void {
    const titlesOf = (type: number) => GameData.profile.simpleData.getShowWarriorTitleByType(type).sort(sortList);
    const waits = (type: number) => Number(titlesOf(type).some((title) => title.isActivatable() || title.canAddTime()));
    const [combined, independent] = this.groups.itemList;
    const { itemList: parts, selected } = this.categories;
    this.commonList.array = titlesOf(selected?.data ?? 0);
    this.specialList.array = titlesOf(INDEPENDENT_TYPE);
    for (const part of parts) part.setTipNum(waits(part.data));
    combined.setTipNum(Number(parts.some(({ tipNum }) => tipNum)));
    independent.setTipNum(waits(INDEPENDENT_TYPE));
    showRedDot(
      this.colorBtn,
      WarriorTitleColorData.all().some((color) => color.isActivatable()),
    );
    this.titlePlate.showWorn();
  }
}

/** What can be activated, then what is, then the rest. */
function sortList(a: WarriorTitle, b: WarriorTitle): number {
  const rank = (title: WarriorTitle) => (title.isActivatable() ? 0 : title.isActivated() ? 1 : 2);
  return rank(a) - rank(b) || a.templateId - b.templateId;
}
