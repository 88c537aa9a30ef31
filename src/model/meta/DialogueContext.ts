import type { Callback } from '@/engine';
import { Updater } from './Updater';

/** An option that the player chose: its kind ("accept", "cancel" …) and what it names. */
export interface DialogueChoice {
  type: string;
  value: any;
  pointId?: number;
}

/** Dialogues that play one after another, and what comes when they end. */
export class DialogueContext extends Updater {
  /** The last option chosen; null when there was none. */
  params: DialogueChoice | null = null;
  /** Values for the numbered places in the lines. */
  contextParams: any[] | null = null;
  actionMap: Record<string, any> | null = null;
  dramaJumpTag = '';
  /** It belongs to a guide, so that its dialogues come once for each player. */
  guide = false;

  private constructor(
    readonly dialogues: number[],
    /** Gets the context as its last value, and runs once. */
    public callback: Callback,
    readonly flag: boolean,
    readonly quests: any,
    readonly role: any,
    readonly dramaFinishHandler: Callback,
    readonly layer: any,
    readonly delay: number,
    readonly callBackImmediately: boolean,
  ) {
    super();
  }

  static create(
    ids: number[],
    callback: Callback = null,
    flag = false,
    quests: any = null,
    role: any = null,
    dramaFinishHandler: Callback = null,
    layer: any = null,
    delay = 0,
    callBackImmediately = false,
  ): DialogueContext {
    // biome-ignore format: one call
    return new DialogueContext(ids, callback, flag, quests, role, dramaFinishHandler, layer, delay, callBackImmediately);
  }

  isGuide(): boolean {
    return this.guide;
  }
}
