import { ItemView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { type DumplingMaterial, FestivalDumpling } from '@/model/meta/festival/FestivalDumpling';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import { Choice } from '../kitchen/Choice';
import { ChoiceCell } from '../kitchen/ChoiceCell';
import { ChoiceGroup } from '../kitchen/ChoiceGroup';
import { RecipeTab } from '../kitchen/RecipeTab';
import { DumplingItemView } from './DumplingItemView';
import type layout from './FestivalDumplingAddView.layout';
import { FestivalDumplingTooltip } from './FestivalDumplingTooltip';
import { type DumplingChoice, FestivalDumplingView } from './FestivalDumplingView';

export type MaterialChoice = Choice<DumplingMaterial>;

const GAP = 8;

class FestivalDumplingTab extends RecipeTab<FestivalDumpling> {
  protected override readonly events = { select: 'E_FESTIVAL_DUMPLING_TAB_SELECT' };

  protected describe(recipe: FestivalDumpling) {
    const { id, activated: isKnown } = recipe;
    const name = id ? (GameConfig.getItemTemplate(id)?.name ?? '') : '自由發揮';
    const picture = id ? AssetsUtil.getItemUrl(id) : 'ui/festival/free_cook.png';
    return { name, picture, isKnown, isSelected: recipe.hasFlag(FestivalDumpling.SELECTED) };
  }

  protected override payloadOf({ id }: FestivalDumpling): number {
    return id;
  }

  protected override onClick(): void {
    if (this.data?.isKnown) super.onClick();
    else TipsView.showAlert('未解鎖食譜');
  }
}

class FestivalDumplingMaterialView extends ChoiceCell<DumplingMaterial> {
  constructor(choice: MaterialChoice) {
    const icon = Object.assign(new DumplingItemView(88, 80), { tooltipClass: FestivalDumplingTooltip });
    icon.dataSource = choice.thing;
    super(choice, icon, ['DUMPLING_MATERIAL_CLICK', 'DUMPLING_MATERIAL_CANCEL']);
  }
}

export interface FestivalDumplingAddView extends Named<typeof layout> {}

/** Where the player chooses what goes into his dumplings: by a recipe that he knows, or as he likes. */
export class FestivalDumplingAddView extends AbstractPopup {
  /** 0: as he likes. */
  currTab = 0;
  readonly recipes: FestivalDumpling[];
  readonly materials: MaterialChoice[];
  private groups: ChoiceGroup[] = [];

  constructor(readonly initData: DumplingChoice) {
    super();
    const { dumplingList, dumplingMaterialMap, dumplingCookMap } = GameData.festivalData.dumplings;
    const free = Object.assign(new FestivalDumpling(), { activated: true });
    const isLater = (a: FestivalDumpling, b: FestivalDumpling) => +b.activated - +a.activated || a.id - b.id;
    this.recipes = [free, ...dumplingList].sort(isLater);
    this.materials = [...Object.values(dumplingMaterialMap), ...Object.values(dumplingCookMap)].map(
      (material) => new Choice(material),
    );
  }

  override createChildren(): void {
    super.createChildren();
    const { id, num } = FestivalDumplingView.SKINS;
    const skins = new ItemView(88, 80);
    const held = GameData.itemData.getDefaultItem(id);
    skins.dataSource = held;
    const skinGroup = new ChoiceGroup('餃子皮', [skins], num, num);
    skinGroup.drawTitle(Math.min(num, held.num));
    this.groups = ['鮮肉', '蔬菜', '烹飪方式'].map((name, i) => {
      const cells = this.ofType(i + 1).map((choice) => new FestivalDumplingMaterialView(choice));
      return new ChoiceGroup(name, cells, 1, 1);
    });
    [skinGroup, ...this.groups].forEach((group, i) => {
      this.infoPanel.addChild(group).y = i * (group.height + GAP);
    });
    this.recipes.forEach((recipe, i) => {
      const tab = this.tabBox.addChild(new FestivalDumplingTab());
      tab.y = i * RecipeTab.PITCH;
      tab.dataSource = recipe;
    });
    writeIn(this.hintBox, '鮮肉、蔬菜、烹飪方式<#g>各選一種<#n>', { size: 22, align: 'center' });
  }

  ofType(type: number): MaterialChoice[] {
    return this.materials.filter(({ thing }) => thing.type === type);
  }

  /** Of a type; 0: none. */
  chosenId(type: number): number {
    return this.ofType(type).find(({ num }) => num > 0)?.thing.id ?? 0;
  }

  getSelectNum(): number {
    return this.materials.filter(({ num }) => num > 0).length;
  }

  selectTab(id: number): void {
    this.currTab = id;
    for (const recipe of this.recipes) recipe.setFlag(FestivalDumpling.SELECTED, recipe.id === id);
  }

  refreshView(): void {
    this.groups.forEach((group, i) => {
      group.drawTitle(+(this.chosenId(i + 1) > 0));
    });
    this.confirmBtn.disabled = this.getSelectNum() < this.groups.length;
  }
}
