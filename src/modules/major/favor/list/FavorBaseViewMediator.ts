import { AbstractFullTabPopupMediator } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Feature } from '@/model/meta/feature/Feature';
import type { FavorCmd } from '../../commands';
import { FavorCreditCmd } from '../../commands';
import type { FavorBaseView } from './FavorBaseView';

export class FavorBaseViewMediator extends AbstractFullTabPopupMediator<FavorBaseView, FavorCmd> {
  override closeWhenFullPopup = false;
  override hideRes = true;
  override hideTopChat = true;

  override onStartAgain(feature?: Feature): void {
    if (feature?.id === FeatureId.FAVOR_CREDIT) FavorCreditCmd.start();
  }

  override getUIUrl(): string {
    return 'ui/favor/heart.png';
  }

  protected override get pageContext(): number {
    return this.view.childFeature;
  }
}
