import type { PvePointTemplate } from '@/conf/pve/pve';
import { GuideView } from '@/core/ui';
import { type Callback, runCallback } from '@/engine';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { Quests } from '@/model/meta/quests/Quests';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { PveSceneService } from '@/model/service/pve/pve/PveSceneService';
import { followMajorQuests } from './followMajorQuests';
import { BOX_GUIDE } from './PveSceneView';
import { ScenePart } from './ScenePart';

/** What quests want from somebody or something, whose place the player has reached. */
export class SceneQuests extends ScenePart {
  private readonly pve = this.getService(PveSceneService);
  private readonly service = this.getService(QuestsService);

  /** The next step of a quest: it is taken, worked on or handed in. */
  goOn(template: PvePointTemplate, quests: Quests, pathHandler: Callback = null): void {
    const quest = quests.getTemplate();
    const { needType, acceptDialogue, handNpc, handDialogue } = quest;
    if (quests.status === Quests.STATUS_ACCEPTABLE) {
      this.say(acceptDialogue, (context) => this.accept(quests, pathHandler, context), false, quests);
    } else if (quests.status === Quests.STATUS_ACCEPTED) this.workOn(template, quests, pathHandler);
    else if (quests.status === Quests.STATUS_COMPASSABLE) {
      const hand = (context?: DialogueContext) => {
        this.service.hand(quests.templateId, context);
        runCallback(pathHandler);
      };
      const isHere = template.id === (needType === 'npc' ? quest.getNeedIds()[0] : handNpc);
      if (!isHere) {
        if (needType !== 'npc' && handNpc <= 0) hand();
      } else if (needType === 'handItemList' && !quests.hasHandItems()) this.workOn(template, quests, pathHandler);
      else this.say(handDialogue, hand, true, quests);
    }
  }

  /** The player has heard the offer, and takes it unless he has chosen otherwise. */
  private accept(quests: Quests, pathHandler: Callback, context?: DialogueContext): void {
    if (context?.params?.type === 'cancel') return;
    this.service.accept(quests.templateId, context);
    runCallback(pathHandler);
  }

  private workOn(template: PvePointTemplate, quests: Quests, pathHandler: Callback): void {
    const { acceptNpc, acceptedDialogue, needType } = quests.getTemplate();
    // Whoever has given the quest tells again what to do: the player goes and does it.
    if (template.id === acceptNpc && acceptedDialogue > 0) {
      this.say(acceptedDialogue, () => runCallback(pathHandler), true, quests);
    } else this.workAt(template, quests, pathHandler);
    if (needType !== 'sceneBox') return;
    GuideView.pathGuideTemplateId = BOX_GUIDE;
    GuideView.check(false);
  }

  /** Works for the goal of a quest at one of its points. */
  workAt(template: PvePointTemplate, quests: Quests, pathHandler: Callback = null): void {
    const { screen } = this;
    const { needType, targetDialogue, needParams } = quests.getTemplate();
    const needs = quests.getTemplate().getNeedIds();
    const isFirst = needs[0] === template.id;
    switch (needType) {
      case 'npc':
        if (isFirst) this.say(targetDialogue, () => this.tellSpoken(template.id, quests, pathHandler), true, quests);
        return;
      case 'npcAttack':
      case 'pvePointAttack':
        if (isFirst) this.pve.attackNpc(template.id, pathHandler);
        return;
      case 'takeout':
        if (isFirst)
          this.say(targetDialogue, (context) => context?.params && screen.people.follow(context), false, quests);
        return;
      case 'pvePoint':
      case 'pvePointList':
      case 'limitTimePvePoint':
        if (template.isPoint()) screen.fights.attack(template);
        else if (template.isBranchPoint()) this.pve.attackBranchQuests(template);
        return;
      case 'sceneBox':
        if (needs.includes(template.id)) screen.boxes.open(template);
        return;
      case 'fishCount':
        if (isFirst) screen.people.address(template.id, pathHandler);
        return;
      case 'collect':
      case 'limitTimeCollect':
        if (!needParams.map(String).includes(String(template.id))) return;
        if (needType === 'collect' && template.dialogues.length) {
          followMajorQuests();
          screen.stones.approach(template);
        } else screen.gathering.gather(template);
    }
  }

  /** Says something first, if there is anything to say. */
  private say(dialogue: number, then: (context?: DialogueContext) => void, showSkip: boolean, quests: Quests): void {
    if (dialogue > 0)
      this.getService(QuestsStoryService).startDialogue(DialogueContext.create([dialogue], then, { showSkip, quests }));
    else then();
  }

  /** The player has spoken to whom the quest is about. */
  private tellSpoken(pointId: number, quests: Quests, pathHandler: Callback): void {
    this.service.clientCheck(quests.getTemplate().needType, [pointId]);
    runCallback(pathHandler);
  }
}
