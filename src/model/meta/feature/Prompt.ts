import type { PromptTemplate } from '@/conf/feature/feature';
import { GameConfig } from '@/conf/GameConfig';
import type { Callback } from '@/engine';
import { Updater } from '@/model/meta/Updater';

/** An invitation at the side of the scene: a tap leads to something that has just begun. */
export class Prompt extends Updater {
  hidden = false;

  constructor(
    readonly id: number,
    public callBack: Callback,
  ) {
    super();
  }

  getPromptTemplate(): PromptTemplate | null {
    return GameConfig.getPromptTemplate(this.id);
  }
}
