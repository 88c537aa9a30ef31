import type { Handler } from '@/engine';
import { Updater } from './Updater';

interface Prompt {
  id: number;
  handler: Handler | (() => void);
  hidden: boolean;
}

/** Side prompts of the scene: each is a small button that leads to something that has just begun. */
export class PromptData extends Updater {
  private prompts: Prompt[] = [];

  getPromptList(): readonly Prompt[] {
    return this.prompts.filter((prompt) => !prompt.hidden);
  }

  /** A prompt that is there already gets the new handler and shows again. */
  addPrompt(id: number, handler: Handler | (() => void)): void {
    this.prompts = [...this.prompts.filter((prompt) => prompt.id !== id), { id, handler, hidden: false }];
    this.update();
  }

  hidePrompt(id: number): void {
    const prompt = this.prompts.find((p) => p.id === id);
    if (!prompt || prompt.hidden) return;
    prompt.hidden = true;
    this.update();
  }

  removePrompt(id: number): void {
    this.prompts = this.prompts.filter((prompt) => prompt.id !== id);
    this.update();
  }
}
