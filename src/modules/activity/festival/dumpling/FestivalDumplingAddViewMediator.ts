import { ActivityId } from '@/conf/activity/ActivityId';
import { FestivalDumpling } from '@/model/meta/festival/FestivalDumpling';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { FestivalDumplingAddView, MaterialChoice } from './FestivalDumplingAddView';

export class FestivalDumplingAddViewMediator extends ActivityScreenMediator<FestivalDumplingAddView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.FESTIVAL_DUMPLINGS;

  override onRegister(): void {
    const { view } = this;
    const { fastId, meatId, vegeId, cookType } = view.initData;
    super.onRegister();
    view.on('DUMPLING_MATERIAL_CLICK', this, (choice: MaterialChoice) => this.change(choice, 1));
    view.on('DUMPLING_MATERIAL_CANCEL', this, (choice: MaterialChoice) => this.change(choice, 0));
    view.on('E_FESTIVAL_DUMPLING_TAB_SELECT', this, this.follow);
    view.confirmBtn.on('click', this, this.onConfirm);
    this.choose([meatId, vegeId, cookType]);
    view.selectTab(fastId);
  }

  override onRemoveNotify(): void {
    for (const recipe of this.view.recipes) recipe.removeFlag(FestivalDumpling.SELECTED);
    super.onRemoveNotify();
  }

  /** One of each type: another takes its place. Whoever changes something cooks as he likes. */
  private change(choice: MaterialChoice, num: number): void {
    const { view } = this;
    for (const other of view.ofType(choice.thing.type)) other.setNum(other === choice ? num : 0);
    view.selectTab(0);
    view.refreshView();
  }

  private follow(id: number): void {
    const recipe = this.view.recipes.find((one) => one.id === id);
    if (id && recipe) this.choose(recipe.materials);
    this.view.selectTab(id);
  }

  private choose(ids: readonly number[]): void {
    for (const choice of this.view.materials) choice.setNum(+ids.includes(choice.thing.id));
    this.view.refreshView();
  }

  private onConfirm(): void {
    const { view } = this;
    const [meatId, vegeId, cookType] = [1, 2, 3].map((type) => view.chosenId(type));
    const { currTab: fastId } = view;
    if (!meatId || !vegeId || !cookType) return;
    this.removeMediator(this);
    this.notify('DUMPLING_CONFIRM_SELECT', { fastId, meatId, vegeId, cookType });
  }
}
