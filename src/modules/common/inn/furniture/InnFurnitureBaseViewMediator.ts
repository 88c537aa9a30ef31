import { AbstractFullTabPopupMediator } from '@/component';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { InnFurnitureCmd } from '../../commands';
import type { InnFurnitureBaseView } from './InnFurnitureBaseView';

/** It closes whenever the room has something new to show. */
export class InnFurnitureBaseViewMediator extends AbstractFullTabPopupMediator<InnFurnitureBaseView, InnFurnitureCmd> {
  override closeWhenFullPopup = false;

  override listNotify(): void {
    super.listNotify();
    const close = () => this.removeMediator(this);
    this.onNotify('INN_FURNITURE_UNLOCK_SUCCESS', close);
    this.onNotify('INN_SKIN_UPDATE_BY_HAND', close);
    this.onNotify('INN_SKIN_UPDATE_ALL', close);
  }

  /** The room shows a new piece with it as soon as this has closed. */
  override preLoadAssets(): void {
    super.preLoadAssets();
    AssetsUtil.preLoadEffect('furniture_active');
  }

  override onRemove(): void {
    super.onRemove();
    this.notify('INN_FURNITURE_VIEW_CLOSE');
  }
}
