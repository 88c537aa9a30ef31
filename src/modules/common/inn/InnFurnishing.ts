import { type Notice, ScreenPart } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Furniture } from '@/model/meta/inn/Furniture';
import { InnFurnitureService } from '@/model/service/common/inn/InnFurnitureService';
import type { InnViewMediator } from './InnViewMediator';

/** The effect on an ornament is as small as the ornament. */
const ORNAMENTS = 1003;

/** New furniture and new skins, which appear before the player's eyes. */
export class InnFurnishing extends ScreenPart<InnViewMediator> {
  override listNotify(): void {
    this.onNotify('INN_FURNITURE_UPGRADE', this.notifyFurnitureUpgrade);
    this.onNotify('INN_FURNITURE_UNLOCK_SUCCESS', ({ data }) => this.lookAt(data, () => this.showFurniture(data)));
    this.onNotify('INN_SKIN_UPDATE_BY_HAND', ({ data }) => this.lookAt(data, () => this.showFurnitureSkin([data])));
    this.onNotify('INN_SKIN_UPDATE_ALL', this.changeSkinAll);
  }

  /** A new piece may not have been looked at yet. */
  override onRemove(): void {
    this.putUp();
  }

  private putUp(): void {
    const service = this.getService(InnFurnitureService);
    service.checkPointAvailable();
    service.checkPointAssets();
  }

  private lookAt(furniture: Furniture | undefined, then: () => void): void {
    const point = furniture?.getTemplate().getPointTemplate(GameData.innData.inn.skin);
    if (point) this.view.easeTo(point.x, point.y, then);
  }

  private notifyFurnitureUpgrade({ data }: Notice<'INN_FURNITURE_UPGRADE'>): void {
    const piece = typeof data === 'number' ? null : this.view.getFurnitureView(data);
    if (piece) TipsView.showEffect('furniture_upgrade', piece, 0, 0);
  }

  private changeSkinAll({ data: { firstFtId, furnitureIds } }: Notice<'INN_SKIN_UPDATE_ALL'>): void {
    const { furnitureMap } = GameData.innData;
    this.lookAt(furnitureMap[firstFtId], () =>
      this.showFurnitureSkin(furnitureIds.flatMap((id) => furnitureMap[id] ?? [])),
    );
  }

  private showFurniture(furniture: Furniture): void {
    this.putUp();
    const piece = this.view.getFurnitureView(furniture);
    const scale = furniture.getTemplate().category === ORNAMENTS ? 0.5 : 1;
    if (piece) TipsView.showEffect('furniture_active', piece, 0, furniture.troublePos.y, { scale });
  }

  private showFurnitureSkin(list: Furniture[]): void {
    for (const furniture of list) this.showFurniture(furniture);
    TipsView.showAlert('替換成功');
  }
}
