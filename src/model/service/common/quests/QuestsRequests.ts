import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { DramaContext } from '@/model/meta/pve/DramaContext';
import type { Quests } from '@/model/meta/quests/Quests';
import { ElfService } from '@/model/service/common/elf/ElfService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { DialogueCmd } from '@/modules/common/commands';

const GUIDE_REVIEW = 14304;

declare module '@/core/mvc' {
  interface Notifications {
    DIALOGUE_NOT_OPENED: DialogueContext;
  }
}

/** What quests ask of the server: they are taken and handed in, and it hears of dialogues and dramas that have ended. */
export abstract class QuestsRequests extends Service {
  override onRegister() {
    super.onRegister();
    this.onNotify('DIALOGUE_NOT_OPENED', ({ data }) => this.finishDialogue(data));
  }

  abstract stopPath(needNotify?: boolean, isDrama?: boolean): void;

  accept(templateId: number, context?: DialogueContext | null): void {
    const template = GameConfig.getQuestsTemplate(templateId);
    if (template?.isSee()) this.getService(ProfileService).finishGuide(GUIDE_REVIEW, false);
    if (template?.isElfTreasure() && !this.getService(ElfService).checkMapRoom()) return;
    this.rpcOnce('questsRO', 'accept', [templateId, context?.actionMap ?? null]);
  }

  /** Hands a quest in. The option with which its dialogue ended may take the next one in the same step. */
  hand(templateId: number, context?: DialogueContext | null): void {
    const isFollowed = GameData.questsData.lastQuests?.templateId === templateId;
    if (isFollowed || !GameConfig.getQuestsTemplate(templateId)?.checkHandStopPath()) this.stopPath();
    const next = context?.params?.type === 'accept' ? Number(context.params.value) : 0;
    this.rpcOnce('questsRO', 'hand', [templateId, context?.actionMap ?? null, next]);
  }

  /** Reports something that only the client sees. */
  clientCheck(key: string, params: unknown[] = []): void {
    this.rpc('questsRO', 'clientCheck', [key, params]);
  }

  /** Opens a dialogue. Who needs its end gives the context a callback. */
  startDialogue(context: DialogueContext): void {
    GameData.questsData.dialogue = context;
    DialogueCmd.start(context);
  }

  /** The end of every dialogue, whatever has opened it. */
  finishDialogue(context?: DialogueContext | null): void {
    const { questsData } = GameData;
    // One that waits for the end of this one stays the dialogue in progress.
    if (!context || questsData.dialogue === context || !questsData.dialogue?.callback) questsData.dialogue = null;
    if (!context) return;
    context.run('callback');
    if (GameData.pveData.showClearance) this.getService(PveService).checkPveClearance();
    if (context.isPrelude()) this.rpc('questsRO', 'finishDialogue', [context.dialogues]);
    if (context.isGuide()) this.getService(ProfileService).finishGuideDialogue(context.dialogues);
    if (ClientConfig.isZkAliGame()) this.rpc('aliGameRO', 'npcTalk');
  }

  /** Somebody has been spoken to. */
  finishNpcDialogue(npcId: number, context?: DialogueContext | null): void {
    this.rpc('questsRO', 'finishNpcDialogue', [npcId, context?.actionMap ?? null]);
  }

  /** Reports the end of a drama with all that happened in it; its screen closes on the answer. */
  finishDrama(context: DramaContext): void {
    const { template, lastDramaList, dialogueAction, npcStatus, npcAssets, acceptQuestsList } = context;
    const args = [template!.id, lastDramaList, dialogueAction, npcStatus, npcAssets, acceptQuestsList];
    this.rpcOnce('questsRO', 'finishDrama', args);
  }

  /** No person waits for it: it can be handed in where the player stands. */
  protected isFree(quests: Quests): boolean {
    const { needType, handNpc } = quests.getTemplate();
    return quests.isCompassable() && needType !== 'npc' && handNpc <= 0;
  }

  /** Hands in such a quest, after the words that belong to it. */
  protected handFree(quests: Quests): void {
    const { templateId } = quests;
    if (this.isAsked('hand', templateId) || GameData.questsData.dialogue?.quests === quests) return;
    this.stopPath();
    const { handDialogue } = quests.getTemplate();
    const hand = (context?: DialogueContext) => this.hand(templateId, context);
    if (handDialogue > 0) this.startDialogue(DialogueContext.create([handDialogue], hand, true, quests));
    else hand();
  }
}
