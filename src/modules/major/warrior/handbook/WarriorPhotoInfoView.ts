import { AbstractFullTabPopup } from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { WarriorPhoto } from '@/model/meta/warrior/WarriorPhoto';
import type { WarriorPhotoInfoContext } from '@/model/meta/warrior/WarriorPhotoInfoContext';
import { type WarriorPhotoFeatureData, WarriorPhotoFeatureTab } from './WarriorPhotoFeatureTab';
import type layout from './WarriorPhotoInfoView.layout';

export interface WarriorPhotoInfoView extends Named<typeof layout> {}

/** The frame around one entry of the handbook. */
export class WarriorPhotoInfoView extends AbstractFullTabPopup {
  override readonly ground = 'ui/bg/handbook_bg.jpg';

  photo: WarriorPhoto;
  element: number;
  /** Between the back button and the page's own. */
  protected override tabRoom = 340;

  constructor(context?: WarriorPhotoInfoContext) {
    super(context?.feature);
    this.photo = context?.photo ?? GameData.warriorData.getMajorWarriorPhoto();
    this.element = context?.element ?? 0;
  }

  get featureId(): number {
    return FeatureId.WARRIOR_HANDBOOK;
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = WarriorPhotoFeatureTab;
  }

  protected override tabOf(feature: Feature): WarriorPhotoFeatureData {
    return { feature, photo: this.photo };
  }

  override updateFeatureList(): void {
    super.updateFeatureList();
    this.tabList.visible = this.tabList.length > 1;
  }

  showBars(shows: boolean): void {
    this.bottomBg.visible = this.controlBox.visible = shows;
  }
}
