import { notBuilt, Service } from '@/core/mvc';
import type { Callback } from '@/engine';
import type { DialogueContext } from '@/model/meta/DialogueContext';

/** Quests, the path that serves them, dialogues and cut-scenes. */
export class QuestsService extends Service {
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

  startDialogue(_context: DialogueContext): void {
    notBuilt('QuestsService.startDialogue');
  }

  clientCheck(_key: string, _params?: any): void {
    notBuilt('QuestsService.clientCheck');
  }
}
