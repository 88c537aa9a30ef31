import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import type { MazeBagView } from './MazeBagView';

const SPOILS = 80;

export class MazeBagViewMediator extends AbstractPopupMediator<MazeBagView> {
  override hidePveSceneContent = false;
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    this.view.setReliable(GameData.itemData.getItemPack(SPOILS));
  }

  override onRemove(): void {
    this.view.setReliable(null);
    super.onRemove();
  }
}
