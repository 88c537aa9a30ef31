import { GameConfig } from '@/conf/GameConfig';
import { type Callback, reportFault } from '@/engine';
import { Updater } from '@/model/meta/Updater';
import { Prompt } from './Prompt';

/** The prompts at the side of the scene. Services show one when its occasion begins and take it off when that is over. */
export class PromptData extends Updater {
  /** A row of icons. */
  static readonly TYPE_ICON = 1;
  /** Activities, of which the first one shows. */
  static readonly TYPE_ACTIVITY = 2;

  private prompts: Prompt[] = [];

  /** Those that show, the oldest first. */
  getListByType(type: number): Prompt[] {
    return this.prompts.filter((prompt) => !prompt.hidden && prompt.getPromptTemplate()?.type === type);
  }

  /** One that is there already gets the new callback and shows again. */
  addPrompt(id: number, callBack: Callback): void {
    const known = this.prompts.find((prompt) => prompt.id === id);
    if (known) {
      Object.assign(known, { callBack, hidden: false });
      known.update();
    } else this.prompts.push(new Prompt(id, callBack));
    if (!GameConfig.getPromptTemplate(id)) reportFault(`no prompt ${id}`, 'configuration');
    this.update();
  }

  hasPrompt(id: number): boolean {
    return this.prompts.some((prompt) => prompt.id === id);
  }

  hidePrompt(id: number): void {
    const prompt = this.prompts.find((one) => one.id === id);
    if (!prompt || prompt.hidden) return;
    prompt.hidden = true;
    this.update();
  }

  removePrompt(id: number): void {
    const rest = this.prompts.filter((prompt) => prompt.id !== id);
    if (rest.length === this.prompts.length) return;
    this.prompts = rest;
    this.update();
  }
}
