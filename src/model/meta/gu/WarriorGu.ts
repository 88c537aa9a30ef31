import { GameConfig } from '@/conf/GameConfig';
import type { GuPosOpenTemplate } from '@/conf/gu/gu';
import { Updater } from '@/model/meta/Updater';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { GameResource } from '@/utils/GameResource';
import type { Gu } from './Gu';

/** A slot through which a spirit gu lends a warrior its attributes. */
export class WarriorGu extends Updater {
  gu: Gu | null = null;

  constructor(
    readonly warrior: Warrior,
    readonly pos: number,
  ) {
    super();
  }

  /** The hero is far enough for a gu to serve him here. */
  isOpen(): boolean {
    const { level, star } = this.template;
    return this.warrior.level >= level && this.warrior.getStar() >= star;
  }

  getLockDesc(): string {
    const { level, star } = this.template;
    return GameResource.fill('夥伴達到{0}級{1}星後開啟', level, star);
  }

  private get template(): GuPosOpenTemplate {
    return GameConfig.getGuPosOpenTemplate(this.pos)!;
  }
}
