import { GameConfig } from '@/conf/GameConfig';
import type { FurnitureSkinTemplate } from '@/conf/inn/FurnitureSkinTemplate';
import { Flagable } from '@/model/meta/Flagable';
import { GameUtil } from '@/model/meta/GameUtil';

/** A look of furniture. Those that are sold wait to be activated; the others come with their pieces. */
export class FurnitureSkin extends Flagable {
  static readonly FLAG_CAN_ACTIVATE = 2;
  /** It was activated a moment ago. */
  static readonly FLAG_NEW = 4;

  templateId = 0;
  active = false;
  /** Pieces whose owner hasn't looked at it there yet. */
  furnitureMap: Record<number, boolean> = {};

  getTemplate(): FurnitureSkinTemplate {
    return GameConfig.getFurnitureSkinTemplate(this.templateId)!;
  }

  /** Whether a piece of that level and the player's goods are enough. */
  canActivate(furnitureLevel: number): boolean {
    const { consumeItems, levelLimit } = this.getTemplate();
    return (
      !this.active &&
      consumeItems.length > 0 &&
      levelLimit <= furnitureLevel &&
      GameUtil.checkItemConsumeList(consumeItems)
    );
  }

  /** The owner of that piece has seen it. */
  forget(furnitureId: number): void {
    if (!this.furnitureMap[furnitureId]) return;
    const { [furnitureId]: _, ...others } = this.furnitureMap;
    this.furnitureMap = others;
    this.update();
  }
}
