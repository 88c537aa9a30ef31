import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Notice } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FestivalKitchenService } from '@/model/service/activity/festival/FestivalKitchenService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { openPopup } from '@/view';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import { CookedResultView } from '../kitchen/CookedResultView';
import { FestivalSupplementAddView } from './FestivalSupplementAddView';
import { FestivalSupplementAddViewMediator } from './FestivalSupplementAddViewMediator';
import { FestivalSupplementBagView, FestivalSupplementBagViewMediator } from './FestivalSupplementBagView';
import { FestivalSupplementPhotoView } from './FestivalSupplementPhotoView';
import { FestivalSupplementPhotoViewMediator } from './FestivalSupplementPhotoViewMediator';
import type { FestivalSupplementView, SuppleChoice } from './FestivalSupplementView';
import { FestivalSuppleResultViewMediator } from './FestivalSuppleResultViewMediator';

const FISHING = 50180903;

declare module '@/core/mvc' {
  interface Notifications {
    SUPPLEMENT_CONFIRM_SELECT: SuppleChoice;
  }
}

export class FestivalSupplementViewMediator extends ActivityScreenMediator<FestivalSupplementView> {
  protected override readonly activityId = ActivityId.FESTIVAL_KITCHEN;
  private readonly festival = this.getService(FestivalKitchenService);

  override onRegister(): void {
    const { view } = this;
    const { featureData, festivalData } = GameData;
    super.onRegister();
    view.setFeature(featureData.getFeature(FeatureId.KITCHEN_ALBUM));
    view.setBagFeature(featureData.getFeature(FeatureId.KITCHEN_FOOD_BOX));
    for (const place of ['E_FISH_CLICK', 'E_SUPPLE_ITEM_CLICK']) view.on(place, this, this.choose);
    view.counterBox.on('click', this, () => this.getService(FeatureService).openFeature(FISHING));
    view.startBtn.on('click', this, this.cook);
    view.bagBtn.on('click', null, () => openPopup(FestivalSupplementBagViewMediator, FestivalSupplementBagView));
    view.sendBtn.on('click', this, () => this.getService(FeatureService).openFeature(FeatureId.FAVOR));
    view.photoBtn.on('click', this, this.openAlbum);
    if (!festivalData.kitchen.festivalSuppleList.length) this.festival.getFestivalSuppleList();
  }

  override listNotify(): void {
    super.listNotify();
    const { view } = this;
    this.onNotify('SUPPLEMENT_CONFIRM_SELECT', ({ data }) => {
      view.choice = data;
      view.refreshSelect();
    });
    this.onNotify('SUPPLEMENT_COOK_SUCC', this.onCooked);
    this.onNotify('REQUEST_REFUSED', ({ data }) => data.method === 'cookSupple' && this.rest());
    this.onNotify('SUPPLEMENT_RESULT_CLOSE', () => view.lightAlbum(true));
  }

  override onReconnected(): void {
    this.rest();
  }

  private choose(): void {
    const { view } = this;
    if (view.isCooking) return;
    openPopup(FestivalSupplementAddViewMediator, FestivalSupplementAddView, view.choice);
  }

  private cook(): void {
    const { view } = this;
    const { suppleId, mainId, selectIds } = view.choice;
    if (view.isCooking || !mainId) return;
    view.isCooking = true;
    view.refreshSelect();
    this.festival.cookSupple(suppleId, mainId, selectIds);
  }

  private onCooked({ data: { itemTemplate, activate } }: Notice<'SUPPLEMENT_COOK_SUCC'>): void {
    this.view.showEffectSucc(() => {
      const news = activate ? '解鎖新的料理圖鑑，快去啟動吧！' : '';
      this.rest();
      openPopup(FestivalSuppleResultViewMediator, CookedResultView, itemTemplate, news);
    });
  }

  private rest(): void {
    this.view.isCooking = false;
    this.view.refreshSelect();
  }

  private openAlbum(): void {
    this.view.lightAlbum(false);
    openPopup(FestivalSupplementPhotoViewMediator, FestivalSupplementPhotoView);
  }
}
