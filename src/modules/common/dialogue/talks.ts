import { GameConfig } from '@/conf/GameConfig';
import { type Command, Facade, type Mediator } from '@/core/mvc';
import { reportFault } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { takeStage } from '@/model/service/common/quests/stage';
import { GameApp } from '@/view';
import { DialogueView } from './DialogueView';
import { DialogueViewMediator } from './DialogueViewMediator';
import { PoemView } from './PoemView';
import { PreludeView } from './PreludeView';
import { WordsViewMediator } from './WordsViewMediator';

/** After these, whoever talks or waits goes without an end: the player has logged out, or has freed himself. */
const BREAKS = ['LOGOUT', 'PLAYER_ESCAPED'] as const;

/**
 * Who talks now, and who waits. One dialogue follows the other, each with its end. One with a layer of its own, as within a
 * fight, comes at once, above the others.
 */
class Talks {
  private readonly waiting: Command<DialogueContext>[] = [];

  start(command: Command<DialogueContext>): void {
    const { context } = command;
    context.dialogues = context.dialogues.filter((id) => GameConfig.getDialogueTemplate(id));
    this.onBreak(this, this.forget);
    if (!context.layer && this.isBusy) this.waiting.push(command);
    else if (context.dialogues.length) this.show(command);
    else command.notOpened();
  }

  next(): void {
    while (!this.isBusy && this.waiting.length) this.start(this.waiting.shift()!);
  }

  onBreak(caller: object, fn: () => void): void {
    for (const name of BREAKS) Facade.addNotify(name, caller, fn);
  }

  began(flag: number): void {
    GameData.uiStatus.addPopupFlag(flag);
    GameData.uiStatus.refresh();
  }

  /** The flag goes with the last one of its kind. */
  ended(mediator: Mediator, flag: number): void {
    if (open().some((other) => other.constructor === mediator.constructor)) return;
    GameData.uiStatus.removePopupFlag(flag);
    GameData.uiStatus.refresh();
  }

  /** What fails at the end of one talk must not keep the next from coming. One without `end` was left by the player. */
  finish(context: DialogueContext, end?: () => void): void {
    try {
      context.run(end ? 'preludeStartFadeOut' : 'left');
      end?.();
    } catch (fault) {
      reportFault(fault, 'end of a dialogue');
    }
  }

  private show(command: Command<DialogueContext>): void {
    const { context } = command;
    const layer = context.layer ?? GameApp.getInstance().popupLayer;
    const template = GameConfig.getDialogueTemplate(context.dialogues[0])!;
    let mediator: Mediator;
    if (template.poem) mediator = new WordsViewMediator(layer.addChild(new PoemView(context)), command);
    else if (template.prelude) mediator = new WordsViewMediator(layer.addChild(new PreludeView(context)), command);
    else mediator = new DialogueViewMediator(layer.addChild(new DialogueView(context)), command);
    Facade.registerMediator(mediator);
    if (!context.layer) takeStage();
  }

  /** Somebody talks in the usual layer. */
  private get isBusy(): boolean {
    return open().some(({ view }) => !view.context.layer);
  }

  private forget(): void {
    this.waiting.length = 0;
  }
}

const open = () =>
  Facade.getMediators().filter(
    (mediator) => mediator instanceof DialogueViewMediator || mediator instanceof WordsViewMediator,
  );

export const talks = new Talks();
