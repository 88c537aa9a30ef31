import { ItemView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ItemTemplate } from '@/conf/item/ItemTemplate';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SupplementPhoto } from '@/model/meta/festival/SupplementPhoto';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import { Choice } from '../kitchen/Choice';
import { ChoiceCell } from '../kitchen/ChoiceCell';
import { ChoiceGroup } from '../kitchen/ChoiceGroup';
import { RecipeTab } from '../kitchen/RecipeTab';
import type layout from './FestivalSupplementAddView.layout';
import type { SuppleChoice } from './FestivalSupplementView';

const [FISH, SEASONINGS] = [2201, 2202];
const GAP = 16;

export type SuppleConsume = Choice<ItemTemplate>;

class FestivalSuppleTab extends RecipeTab<SupplementPhoto> {
  protected override readonly events = { select: 'E_FESTIVAL_SUPPLE_TAB_SELECT' };

  protected describe(photo: SupplementPhoto) {
    const { id, name, activated: isKnown } = photo;
    const picture = AssetsUtil.getSupplementUrl(`supple_${id}`);
    return { name, picture, isKnown, isSelected: photo.hasFlag(SupplementPhoto.SELECTED) };
  }

  protected override payloadOf({ id }: SupplementPhoto): number {
    return id;
  }
}

/** What the bag holds of a fish stands on it. */
class FestivalSupplementItem extends ChoiceCell<ItemTemplate> {
  constructor(choice: SuppleConsume) {
    const icon = new ItemView(88, 80);
    const isFish = choice.thing.category === FISH;
    icon.dataSource = isFish ? GameData.itemData.getDefaultItem(choice.thing.id) : choice.thing;
    super(choice, icon, ['SUPPLE_ITEM_CLICK', 'SUPPLE_ITEM_CANCEL']);
  }
}

const choicesOf = (category: number): SuppleConsume[] =>
  ItemTemplate.getTemplateListByCategory(category).map((template) => new Choice(template));

export interface FestivalSupplementAddView extends Named<typeof layout> {}

/** Where the player chooses a recipe, and what it is seasoned with. */
export class FestivalSupplementAddView extends AbstractPopup {
  static readonly MOST = 4;
  static readonly LEAST = 3;

  /** The recipe; 0: there is none. */
  currTab = 0;
  mainConsume: SuppleConsume | null = null;
  /** In the order of choosing. */
  selectConsumes: SuppleConsume[] = [];
  readonly fishes = choicesOf(FISH);
  readonly seasonings = choicesOf(SEASONINGS);
  readonly recipes = [...GameData.festivalData.kitchen.festivalSuppleList].sort(
    (a, b) => +b.activated - +a.activated || +b.enough() - +a.enough() || a.id - b.id,
  );
  private fishView!: ChoiceGroup;
  private selectView!: ChoiceGroup;

  constructor(readonly initData: SuppleChoice | null) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { LEAST, MOST } = FestivalSupplementAddView;
    const cells = (choices: SuppleConsume[]) => choices.map((choice) => new FestivalSupplementItem(choice));
    this.recipes.forEach((recipe, i) => {
      const tab = this.tabBox.addChild(new FestivalSuppleTab());
      tab.y = i * RecipeTab.PITCH;
      tab.dataSource = recipe;
    });
    this.fishView = this.infoPanel.addChild(new ChoiceGroup('魚', cells(this.fishes), 1, 1));
    this.selectView = this.infoPanel.addChild(new ChoiceGroup('佐料', cells(this.seasonings), LEAST, MOST));
    this.selectView.y = this.fishView.height + GAP;
    writeIn(this.hintBox, '至少選<#g>3種佐料<#n>才可進行烹飪', { size: 22, align: 'center' });
    this.selectTab(this.recipes[0]?.id ?? 0);
    this.refreshView();
  }

  selectTab(id: number): void {
    this.currTab = id;
    for (const recipe of this.recipes) recipe.setFlag(SupplementPhoto.SELECTED, recipe.id === id);
  }

  get seasoningNum(): number {
    return this.selectConsumes.reduce((sum, { num }) => sum + num, 0);
  }

  getSelectNum(): number {
    return (this.mainConsume?.num ?? 0) + this.seasoningNum;
  }

  refreshView(): void {
    this.fishView.drawTitle(this.mainConsume?.num ?? 0);
    this.selectView.drawTitle(this.seasoningNum);
    this.confirmBtn.disabled = !this.mainConsume || this.getSelectNum() <= FestivalSupplementAddView.LEAST;
  }
}
