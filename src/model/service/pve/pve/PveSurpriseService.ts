import { GameConfig } from '@/conf/GameConfig';
import { PveSurpriseTemplate } from '@/conf/pve/pve';
import { type Answers, Service } from '@/core/mvc';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { PveScene } from '@/model/meta/pve/PveScene';
import { FollowerService } from '@/model/service/common/quests/FollowerService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { DialogueCmd } from '@/modules/common/commands';
import { DateUtil } from '@/utils/DateUtil';
import { showAwards } from './showAwards';

declare module '@/core/mvc' {
  interface Answers {
    4804: number; // the surprise that is over
    4805: number; // the surprise that was set off
    4806: { id: number; index: number }; // which of its dialogues comes next
    4807: { id: number; awardItems?: Goods[]; followList?: number[] }; // what it brings, and who follows since
    4808: number; // the surprise that has had its turn today
    4810: [followList: number[] | null, leaving: number[] | null, dramas: number[] | null, surpriseId: number];
  }
  interface Notifications {
    /** The id of the surprise. */
    SURPRISE_UPDATE: number;
  }
}

/** People and things on the way that have something unexpected to say. */
export class PveSurpriseService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(4804, this.setSurpriseDialogueFinish);
    this.onRpc(4805, this.setSurpriseDialogue);
    this.onRpc(4806, this.setSwitchSurpriseDialogue);
    this.onRpc(4807, this.setSurpriseDialogueAward);
    this.onRpc(4808, this.setTriggerDailySurprise);
    this.onRpc(4810, this.setFollowSurpriseFailed);
  }

  /** Without a dialogue: it has been read. */
  finishSurpriseDialogue(surpriseId: number, context?: DialogueContext): void {
    const args = [surpriseId, context?.dialogues[0] ?? 0, context?.actionMap ?? null, 0];
    this.rpc('pveRO', 'finishSurpriseDialogue', args);
  }

  /** The player has asked for more. */
  switchSurpriseDialogue(pointId: number, context: DialogueContext): void {
    this.rpc('pveRO', 'switchSurpriseDialogue', [pointId, context.dialogues[0], context.actionMap]);
  }

  /** Not everybody follows the player everywhere. */
  checkFollowSurprise(): void {
    const follows = GameData.profile.commonData.followList.some((id) =>
      GameConfig.getPveSurpriseTemplate(GameConfig.getPvePointTemplate(id)?.surprise ?? 0)?.isFollow(),
    );
    if (follows) this.rpc('pveRO', 'checkFollowSurprise');
  }

  private setSurpriseDialogue(id: number) {
    const scene = sceneOf(id);
    if (scene) scene.surpriseCountMap[id] = (scene.surpriseCountMap[id] ?? 0) + 1;
    this.setTriggerDailySurprise(id);
  }

  private setTriggerDailySurprise(id: number) {
    const scene = sceneOf(id);
    if (scene) scene.surpriseDayTime[id] = DateUtil.now();
    this.notify('SURPRISE_UPDATE', id);
  }

  private setSwitchSurpriseDialogue({ id, index }: Answers[4806]) {
    const scene = sceneOf(id);
    if (scene) scene.surpriseStage[id] = index;
    this.notify('SURPRISE_UPDATE', id);
  }

  /** What brings no awards tells who follows now; the server may leave out that nobody does. */
  private setSurpriseDialogueAward({ awardItems, followList = awardItems ? undefined : [] }: Answers[4807]) {
    if (awardItems?.length) showAwards(awardItems);
    if (!followList) return;
    const before = GameData.profile.commonData.followList;
    this.getService(FollowerService).followersChanged(followList, [
      ...followList.filter((id) => !before.includes(id)).map((value) => ({ value, weight: 1 })),
      ...leaving(before.filter((id) => !followList.includes(id))),
    ]);
  }

  private setSurpriseDialogueFinish(id: number) {
    const [scene, template] = [sceneOf(id), GameConfig.getPveSurpriseTemplate(id)];
    if (!scene || !template) return;
    scene.finishSurprise = [...scene.finishSurprise, id];
    const { type, hide, pointId, awardItems } = template;
    if (type !== PveSurpriseTemplate.TYPE_SILENT) {
      showAwards(awardItems, hide ? () => this.setSurpriseNpcStage(pointId) : undefined);
    }
    this.notify('SURPRISE_FINISH', id);
    this.getService(QuestsStoryService).checkQuestsAndDrama(false);
  }

  private setSurpriseNpcStage(pointId: number) {
    GameData.pveData.getPvePoint(pointId)?.scene?.updateNpcStatus({ [pointId]: false });
  }

  private setFollowSurpriseFailed([followList, gone, dramas, surpriseId]: Answers[4810]) {
    this.getService(FollowerService).followersChanged(followList, leaving(gone ?? []));
    for (const id of dramas ?? []) {
      forgetDrama(id);
      forgetDrama(GameConfig.getDramaTemplate(id)?.nextDrama ?? 0);
    }
    const [first] = GameConfig.getPveSurpriseTemplate(surpriseId)?.dialogueList ?? [];
    if (first) DialogueCmd.start(DialogueContext.create([first.dialogueId]));
  }
}

const leaving = (ids: number[]) => ids.map((value) => ({ value, weight: 0 }));

function sceneOf(surpriseId: number): PveScene | null {
  const point = GameConfig.getPvePointTemplate(GameConfig.getPveSurpriseTemplate(surpriseId)?.pointId ?? 0);
  return GameData.pveData.getScene(point?.scene ?? 0);
}

/** It can play again. */
function forgetDrama(id: number): void {
  const { simpleData } = GameData.profile;
  simpleData.finishDrama = simpleData.finishDrama.filter((seen) => seen !== id);
  delete GameData.dramaData.finished[id];
}
