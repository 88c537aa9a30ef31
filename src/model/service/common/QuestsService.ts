import { ClientConfig } from '@/conf/ClientConfig';
import { notBuilt, Service } from '@/core/mvc';
import type { Callback } from '@/engine';
import type { DialogueContext } from '@/model/meta/DialogueContext';
import { GameData } from '@/model/meta/GameData';
import { DialogueCmd } from '@/modules/common/commands';
import { ProfileService } from './ProfileService';

/** Quests, the path that serves them, dialogues and cut-scenes. */
export class QuestsService extends Service {
  override onRegister() {
    super.onRegister();
    this.onNotify('DIALOGUE_NOT_OPENED', ({ data }) => this.finishDialogue(data));
  }

  /** Sends the player on his way; false when he can't go. */
  startPath(_kind: string, _target?: any, _quest?: any, _handler?: Callback): boolean {
    notBuilt('QuestsService.startPath');
    return false;
  }

  pathQuests(_questTemplateId: number): void {
    notBuilt('QuestsService.pathQuests');
  }

  stopPath(_needNotify = true, _isDrama = false): void {
    notBuilt('QuestsService.stopPath');
  }

  checkPath(): void {
    notBuilt('QuestsService.checkPath');
  }

  hand(_questTemplateId: number, _context?: DialogueContext): void {
    notBuilt('QuestsService.hand');
  }

  accept(_questTemplateId: number, _context?: DialogueContext): void {
    notBuilt('QuestsService.accept');
  }

  /** What comes next in the story, after every step. */
  checkQuestsAndDrama(_checkPath = true, _dramaFinishPath = false): void {
    notBuilt('QuestsService.checkQuestsAndDrama');
  }

  checkChapterRed(): void {
    notBuilt('QuestsService.checkChapterRed');
  }

  /** Opens a dialogue. Who needs its end gives the context a callback. */
  startDialogue(context: DialogueContext): void {
    GameData.questsData.dialogue = context;
    DialogueCmd.start(context);
  }

  /** The end of every dialogue, whatever has opened it. */
  finishDialogue(context: DialogueContext | null): void {
    const { questsData } = GameData;
    // One that waits for the end of this one stays the dialogue in progress.
    if (!context || questsData.dialogue === context || !questsData.dialogue?.callback) questsData.dialogue = null;
    if (!context) return;
    context.run('callback');
    if (context.isPrelude()) this.rpc('questsRO', 'finishDialogue', [context.dialogues]);
    if (context.isGuide()) this.getService(ProfileService).finishGuideDialogue(context.dialogues);
    if (ClientConfig.isZkAliGame()) this.rpc('aliGameRO', 'npcTalk');
  }

  /** The talk that a person has started is over. */
  finishNpcDialogue(_pointId: number, _context: DialogueContext): void {
    notBuilt('QuestsService.finishNpcDialogue');
  }

  clientCheck(_key: string, _params?: any): void {
    notBuilt('QuestsService.clientCheck');
  }
}
