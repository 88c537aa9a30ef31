import { GameConfig } from '@/conf/GameConfig';
import { type Callback, runCallback, type Sprite } from '@/engine';
import type { Quests } from '@/model/meta/quests/Quests';
import type { PvePoint } from './PvePoint';

/** The option that the player chose: its kind ("accept", "cancel", "attack" …) and what it names. */
export interface DialogueChoice {
  type: string;
  value: string | number;
  /** The point of the scene that a fight is for. */
  pointId?: number;
}

/** Values for the numbered places `{0}`, `{1}` … in the lines of one dialogue. */
export interface DialogueContextParam {
  /** Which of the context's dialogues, from 0. */
  detailIndex: number;
  leftParam: string[];
  rightParam: string[];
}

/**
 * A request to talk: which dialogues play, one after another, and what comes when they end.
 *
 *     const context = DialogueContext.create([110000010], (context) => this.onAnswer(context.params));
 *     this.getService(QuestsStoryService).startDialogue(context);
 */
export class DialogueContext {
  dialogues: number[] = [];
  /** Runs once at the end and gets the context as its last value. A dialogue left with "cancel" never runs it. */
  callback: Callback = null;
  /** Runs instead when it was left that way. */
  left: Callback = null;
  /** What it is about: a quest, and a point of the scene. */
  quests: Quests | null = null;
  role: PvePoint | null = null;
  /** Seconds after which a line goes on by itself; 0: a minute. */
  delay = 0;

  /** The last option chosen; null when there was none. */
  params: DialogueChoice | null = null;
  /** All options chosen: dialogue → position of the option. */
  actionMap: Record<number, number> | null = null;
  /** The step at which a drama goes on. */
  dramaJumpTag = '';

  contextParams: DialogueContextParam[] | null = null;
  /** Figures that stand in for others: assets → assets. */
  assetsReplace: Record<number, number> | null = null;
  /** The scene behind the dialogue. */
  mapView: Sprite | null = null;
  /** The layer that it stands in, above the usual one. */
  layer: Sprite | null = null;

  /** Every line counts down to this time of the server. */
  endTime = 0;
  /** The player may skip it. */
  showSkip = false;
  /** Map, quests and buttons stay visible behind words without speakers. */
  showBack = false;
  /** The callback runs when the words begin to fade, not when they are gone. */
  callBackImmediately = false;
  /** They run when its screen has come and when it goes, the latter before the callback. */
  preludeStartFadeIn: Callback = null;
  preludeStartFadeOut: Callback = null;

  static create(
    dialogues: number[],
    callback: Callback = null,
    options: Partial<DialogueContext> = {},
  ): DialogueContext {
    return Object.assign(new DialogueContext(), { dialogues, callback }, options);
  }

  /** Words without speakers. The first dialogue decides for all. */
  isPrelude(): boolean {
    return this.template?.prelude ?? false;
  }

  /** Its dialogues come once for each player. */
  isGuide(): boolean {
    return this.template?.guide ?? false;
  }

  /** Runs one of its handlers. Each comes once, whatever a second tap or a late fade asks for. */
  run(handler: 'callback' | 'left' | 'preludeStartFadeIn' | 'preludeStartFadeOut'): void {
    const callback = this[handler];
    this[handler] = null;
    runCallback(callback, this);
  }

  private get template() {
    return GameConfig.getDialogueTemplate(this.dialogues[0]);
  }
}
