import { Facade } from '@/core/mvc';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { AchieveNewsService } from '@/model/service/common/achieve/AchieveNewsService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { fightTypes } from './fightTypes';

/** The words after a victory, then whatever comes next in the story. */
export function tellAfterFight(record: FightRecord, checkDrama: boolean): void {
  const { pveData, questsData } = GameData;
  const point = record.getPvePointTemplate();
  if (point?.fightLoseGuide && record.isLost() && fightTypes[record.type]?.guides) {
    if (!pveData.fightBeforeList.includes(point.id)) pveData.fightBeforeList.push(point.id);
  }
  if (point?.fightEndDialogue && record.isWin()) {
    const finish = (context: DialogueContext) => {
      finishDialogue(point.id, context);
      goOn(record, checkDrama);
    };
    const talk = DialogueContext.create([point.fightEndDialogue], finish, { left: () => goOn(record, checkDrama) });
    Facade.getService(QuestsStoryService).startDialogue(talk);
    return;
  }
  goOn(record, record.isWin() || !!questsData.getLastQuests()?.isCompassable());
}

function finishDialogue(pointId: number, context: DialogueContext): void {
  Facade.getService(QuestsStoryService).finishNpcDialogue(pointId, context);
  if (context.params?.type !== 'handTakeout') return;
  const order = GameData.innData.getAcceptedQuestsInnTakeout()?.getQuests();
  if (order) Facade.getService(QuestsService).hand(order.templateId);
}

function goOn(record: FightRecord, checkDrama: boolean): void {
  const quests = GameData.questsData.getLastQuests();
  const isMeant = !!quests?.getTemplate().getTypeTemplate()?.fightTypes.includes(record.type);
  if (record.haveQuestAward() || quests?.compassablePath() || (checkDrama && isMeant)) {
    Facade.getService(QuestsStoryService).checkQuestsAndDrama();
  }
  Facade.getService(AchieveNewsService).checkAchieveList();
}
