import { GameConfig } from '@/conf/GameConfig';
import type { FurnitureSkinTemplate } from '@/conf/inn/FurnitureSkinTemplate';
import type { FurnitureLevelTemplate, FurnitureTemplate, InnTroubleTemplate } from '@/conf/inn/inn';
import type { Goods } from '@/core/ui';
import { Flagable } from '@/model/meta/Flagable';

/** A piece of the inn's furniture, owned or not. */
export class Furniture extends Flagable {
  templateId = 0;
  /** 0 while it isn't owned. */
  level = 0;
  skin = 0;
  /** When the upgrade that is under way ends, and when the server was last asked to end it. */
  upgradeFinishTime = 0;
  requestTime = 0;
  /** What it has made and nobody has collected, counted up to that time. */
  award: Goods | null = null;
  lastAwardTime = 0;
  troubleId = 0;

  get troublePos(): { x: number; y: number } {
    return this.getTemplate().troublePos;
  }

  getTemplate(): FurnitureTemplate {
    return GameConfig.getFurnitureTemplate(this.templateId)!;
  }

  getLevelTemplate(): FurnitureLevelTemplate | null {
    return GameConfig.getFurnitureLevelTemplate(this.templateId, this.level);
  }

  getSkinTemplate(): FurnitureSkinTemplate | null {
    return GameConfig.getFurnitureSkinTemplate(this.skin);
  }

  getTrouletemplate(): InnTroubleTemplate | null {
    return GameConfig.getInnTroubleTemplate(this.troubleId);
  }
}
