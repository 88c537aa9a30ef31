import { ActivityId } from '@/conf/activity/ActivityId';
import { TipsView } from '@/core/ui';
import { SupplementPhoto } from '@/model/meta/festival/SupplementPhoto';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { ItemPathCmd } from '@/modules/common/commands';
import { GameResource } from '@/utils/GameResource';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import { FestivalSupplementAddView, type SuppleConsume } from './FestivalSupplementAddView';

const { LEAST, MOST } = FestivalSupplementAddView;

export class FestivalSupplementAddViewMediator extends ActivityScreenMediator<FestivalSupplementAddView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.FESTIVAL_KITCHEN;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('SUPPLE_ITEM_CLICK', this, this.onTap);
    view.on('SUPPLE_ITEM_CANCEL', this, (consume: SuppleConsume) => this.onTap(consume, true));
    view.on('E_FESTIVAL_SUPPLE_TAB_SELECT', this, this.autoSelect);
    view.confirmBtn.on('click', this, this.onConfirm);
    this.checkInitData();
  }

  override onRemoveNotify(): void {
    for (const recipe of this.view.recipes) recipe.removeFlag(SupplementPhoto.SELECTED);
    super.onRemoveNotify();
  }

  /** The fish follows from the recipe. One that the player lacks leads to where it is caught. */
  private onTap(consume: SuppleConsume, cancel = false): void {
    const { view } = this;
    if (view.seasonings.includes(consume)) {
      this.season(consume, cancel ? 0 : consume.num + 1);
      return;
    }
    if (!GameUtil.checkItem(consume.thing.id, 1)) ItemPathCmd.start(consume.thing.id);
    else {
      const name = GameData.festivalData.kitchen.festivalSuppleMap[view.currTab]?.name ?? '';
      TipsView.showAlert(GameResource.fill('正在製作{0}，不可修改魚類食材', name));
    }
  }

  private season(consume: SuppleConsume, num: number): void {
    const { view } = this;
    if (view.seasoningNum - consume.num + num > MOST) return;
    consume.setNum(num);
    const others = view.selectConsumes.filter((one) => one !== consume || num > 0);
    view.selectConsumes = num > 0 && !others.includes(consume) ? [...others, consume] : others;
    view.refreshView();
  }

  private setFish(id: number): void {
    const { view } = this;
    const fish = view.fishes.find(({ thing }) => thing.id === id);
    view.mainConsume?.setNum(0);
    view.mainConsume = fish && GameUtil.checkItem(id, 1) ? fish : null;
    view.mainConsume?.setNum(1);
    view.refreshView();
  }

  private autoSelect(id: number): void {
    const { view } = this;
    const recipe = GameData.festivalData.kitchen.festivalSuppleMap[id];
    if (recipe) {
      this.setFish(recipe.mainId);
      for (const consume of [...view.selectConsumes]) this.season(consume, 0);
    }
    view.selectTab(id);
  }

  private checkInitData(): void {
    const { view } = this;
    const { initData } = view;
    if (!initData) return;
    const { suppleId, mainId, selectIds } = initData;
    if (mainId) this.setFish(mainId);
    if (selectIds.length >= LEAST) {
      for (const consume of selectIds.flatMap((id) => view.seasonings.find(({ thing }) => thing.id === id) ?? []))
        this.season(consume, consume.num + 1);
    }
    if (suppleId) view.selectTab(suppleId);
    else if (view.currTab) this.autoSelect(view.currTab);
  }

  private onConfirm(): void {
    const { currTab: suppleId, mainConsume, selectConsumes } = this.view;
    if (!mainConsume || this.view.getSelectNum() <= LEAST) return;
    const selectIds = selectConsumes.flatMap(({ thing, num }) => Array.from({ length: num }, () => thing.id));
    this.removeMediator(this);
    this.notify('SUPPLEMENT_CONFIRM_SELECT', { suppleId, mainId: mainConsume.thing.id, selectIds });
  }
}
