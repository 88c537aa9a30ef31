import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import { DreamInfo } from '@/model/meta/quests/DreamInfo';
import type { DreamStage } from '@/model/meta/quests/DreamStage';
import type { DreamInfoRecord, DreamStageRecord } from '@/model/meta/quests/QuestsDreamData';
import { DreamInfoLetterCmd } from '@/modules/common/commands';
import { CallLater } from '@/utils/CallLater';
import { Banner, showDreamFinish } from './banners';
import { QuestsPathService } from './QuestsPathService';
import { QuestsStoryService } from './QuestsStoryService';

/** Something behind the feature is new. */
const FEATURE_FLAG_NEW = 8;

const MARKS = DreamInfo.RED_TIPS | DreamInfo.NEW_TIPS | DreamInfo.FIRST_FINISH_QUEST_DREAM;

declare module '@/core/mvc' {
  interface Answers {
    3615: DreamInfoRecord;
    3616: DreamStageRecord;
    3617: number; // the ending whose award was taken
    3618: { templateId: number; stageList: DreamStageRecord[]; finishDrama: number[] };
    3619: { templateId: number; status?: number };
    3620: number[]; // points that go back to their places
    3622: number; // the dream whose award was taken
    3650: number; // the memory whose award was taken
    3651: number; // the memory that has awoken
  }
  interface Notifications {
    DREAM_RESULT: undefined;
  }
}

/** Dreams, in which the story can be played to other endings. */
export class QuestsDreamService extends Service {
  /** Dreams whose letters were shown since the login. */
  private readonly shownLetters = new Set<number>();

  override onRegister() {
    super.onRegister();
    this.onRpc(3615, this.setQuestsDreamUpdate);
    this.onRpc(3616, this.setQuestsDreamStageUpdate);
    this.onRpc(3617, this.setQuestsDreamAwardReceive);
    this.onRpc(3618, this.setDreamResult);
    this.onRpc(3619, this.setUpdateDreamInfoStatus);
    this.onRpc(3620, this.setDreamPointReset);
    this.onRpc(3622, this.setReceivePassDreamAward);
    this.onRpc(3650, this.setReceiveDreamWake);
    this.onRpc(3651, this.setActiveDreamWake);
    this.onNotify('QUESTS_HANDED', ({ data }) => {
      if (data.getTemplate().isDream()) this.checkDreamPathQuests(data.getTemplate().dreamStage);
      this.checkDreamRed();
    });
    this.onNotify('DATA_RESET', () => this.shownLetters.clear());
    this.onNotify('REQUEST_REFUSED', ({ data }) => {
      if (data.method === 'startDream') GameData.questsDreamData.dreamStart = false;
    });
  }

  override onInitialize() {
    super.onInitialize();
    this.checkDreamRed();
  }

  /** Shows the letter of a dream that the player has never been in, once a login. */
  checkDreamLetter(dream: DreamInfo): void {
    if (!dream.isNew() || !dream.getTemplate().letter || this.shownLetters.has(dream.templateId)) return;
    this.shownLetters.add(dream.templateId);
    DreamInfoLetterCmd.start(dream.templateId);
  }

  /** Goes back into a dream at one of its stages. */
  startDream(stageId: number): void {
    GameData.questsDreamData.dreamStart = true;
    this.rpcOnce('questsRO', 'startDream', [stageId]);
  }

  receiveDreamAward(templateId: number): void {
    this.rpcOnce('questsRO', 'receiveDreamAward', [templateId]);
  }

  /** The award for all endings of a dream. */
  receivePassDreamAward(dreamId: number): void {
    this.rpcOnce('questsRO', 'receivePassDreamAward', [dreamId]);
  }

  /** The player looks at the stages of a dream. */
  updataDreamInfoStatus(dreamId: number): void {
    this.rpcOnce('questsRO', 'updataDreamInfoStatus', [dreamId]);
  }

  receiveDreamWake(nodeId: number): void {
    this.rpcOnce('questsRO', 'receiveDreamWake', [nodeId]);
  }

  /** Goes to a place that remembers the story. */
  actionPoint(pointId: number): void {
    this.getService(QuestsPathService).goTo('npc', pointId);
  }

  checkDreamRed(): void {
    CallLater.add(this, this.doCheckDreamRed);
  }

  /** The walk ends at the first dream that the story has not unlocked. */
  doCheckDreamRed(): void {
    const { questsDreamData, questsData, featureData } = GameData;
    let tips = 0;
    let news = 0;
    for (const dream of questsDreamData.dreamInfoList) {
      if (!questsData.finished[dream.getTemplate().questsId]) break;
      const { marks, count } = this.countDream(dream);
      tips += count;
      if (marks & DreamInfo.NEW_TIPS) news++;
      const changes = [dream.removeFlag(MARKS & ~marks), dream.addFlag(marks)];
      if (changes.includes(true)) dream.update();
    }
    const feature = featureData.getFeature(FeatureId.DREAM);
    feature.setFlag(FEATURE_FLAG_NEW, news > 0);
    feature.setTipNum(tips);
  }

  /** Tells those who show the dream that a quest of it is done, and others when nothing is left of it. */
  private checkDreamPathQuests(stageId: number) {
    const dream = GameData.questsDreamData.getDreamInfoByStage(stageId);
    const isOpen =
      dream &&
      (!dream.checkEndingQuests(dream.quest) ||
        dream.getFinishEndingStage().length < dream.getTemplate().finishIds.length);
    if (isOpen) dream.update();
    else this.notify('QUESTS_PATH_UPDATE');
  }

  /** What waits in a dream: awards of its endings, the way back into it, the award for all endings. */
  private countDream(dream: DreamInfo): { marks: number; count: number } {
    const { open, finishIds } = dream.getTemplate();
    const stages = finishIds.map((id) => this.getEnding(id));
    const reached = stages.filter((stage) => (stage?.finishCount ?? 0) > 0);
    const first = reached.filter((stage) => stage!.finishCount === 1);
    const hasAward = finishIds.some((id, i) => reached.includes(stages[i]) && !dream.receiveAwards.includes(id));
    const canReturn =
      first.length === 1 && first[0]!.getTemplate().endQuest === dream.quest && !!dream.getQuests()?.isFinished();
    const hasPassAward = dream.hasPassAward();

    let marks = open && dream.status < DreamInfo.STATUS_ENDED ? DreamInfo.NEW_TIPS : 0;
    if (hasAward || hasPassAward) marks |= DreamInfo.RED_TIPS;
    if (canReturn) marks |= DreamInfo.FIRST_FINISH_QUEST_DREAM;
    return { marks, count: +hasAward + +canReturn + +hasPassAward };
  }

  private getEnding(awardId: number): DreamStage | undefined {
    return GameData.questsDreamData.dreamStageMap[GameConfig.getDreamFinishAwardTemplate(awardId)?.stage ?? 0];
  }

  private setQuestsDreamUpdate(record: DreamInfoRecord) {
    this.changeDream(record.templateId, (dream) => dream.setData(record));
  }

  private setQuestsDreamStageUpdate(record: DreamStageRecord) {
    const stage = GameData.questsDreamData.dreamStageMap[record.templateId];
    if (!stage) return;
    stage.change(record);
    const dream = stage.getDreamInfo();
    if (dream?.checkISEndingStage(stage.templateId)) this.notify('QUESTS_PATH_UPDATE');
    const quests = dream?.getQuests();
    if (dream && quests?.isFinished() && dream.checkEndingQuests(quests.templateId)) {
      dream.status = DreamInfo.STATUS_ENDED;
      if (!quests.getTemplate().hasFlag(QuestsTemplate.FLAG_SILENT_HAND)) showDreamFinish(dream, stage);
    }
    this.checkDreamRed();
  }

  private setQuestsDreamAwardReceive(awardId: number) {
    this.answered('receiveDreamAward', awardId);
    const template = GameConfig.getDreamFinishAwardTemplate(awardId);
    if (!template) return;
    for (const { id, num } of template.awardItems) TipsView.showItemTip(id, String(num), 0, 0, '#FFF5D4');
    const dream = GameData.questsDreamData.getDreamInfoByStage(template.stage);
    if (!dream) return;
    this.changeDream(dream.templateId, () => {
      dream.receiveAwards = [...new Set([...dream.receiveAwards, awardId])];
    });
  }

  /** The player is back in a dream: everything stands as the story wants it there, and its dramas can play again. */
  private setDreamResult({ templateId, stageList = [], finishDrama = [] }: Answers[3618]) {
    const { questsDreamData, profile, dramaData } = GameData;
    this.answered('startDream');
    questsDreamData.dreamStart = false;
    const stages = [...stageList].sort((a, b) => b.templateId - a.templateId);
    for (const stage of stages) this.setQuestsDreamStageUpdate(stage);
    const ids = stages.map(({ templateId }) => templateId);
    const dream = questsDreamData.getDreamInfoByStage(ids[0]) ?? questsDreamData.dreamInfoMap[templateId];
    if (dream) {
      TipsView.showQuestsUpdate(Banner.DREAM_RESULT, dream);
      dream.status = DreamInfo.STATUS_RETURNED;
      dream.update();
    }
    this.resetDreamNpcPosition(ids);
    profile.simpleData.finishDrama = finishDrama;
    dramaData.init(finishDrama);
    this.notify('QUESTS_PATH_UPDATE_LAST_QUEST', dream);
    this.notify('DREAM_RESULT');
    this.getService(QuestsStoryService).checkQuestsAndDrama();
  }

  private setUpdateDreamInfoStatus({ templateId, status = DreamInfo.STATUS_NEW }: Answers[3619]) {
    this.answered('updataDreamInfoStatus', templateId);
    this.changeDream(templateId, (dream) => {
      dream.status = status;
    });
  }

  private setReceivePassDreamAward(templateId: number) {
    this.answered('receivePassDreamAward', templateId);
    this.changeDream(templateId, (dream) => {
      dream.finishAward = 1;
      const awardList = AwardItem.generate(dream.getTemplate().awards);
      if (awardList.length) AwardResultView.alert({ awardList });
    });
  }

  private changeDream(templateId: number, change: (dream: DreamInfo) => void) {
    const dream = GameData.questsDreamData.dreamInfoMap[templateId];
    if (!dream) return;
    change(dream);
    dream.update();
    this.checkDreamRed();
  }

  /** Everybody goes back to where the earliest drama that names him puts him first. */
  private resetDreamNpcPosition(stageIds: readonly number[]) {
    const places = stageIds
      .flatMap((id) => [...(GameConfig.getDreamStageTemplate(id)?.dramaList ?? [])].reverse())
      .flatMap((id) => [...(GameConfig.getDramaTemplate(id)?.actionList ?? [])].reverse())
      .flatMap(({ npcList = [] }) => npcList);
    for (const { templateId, dir, locX, locY } of places) {
      const action = GameConfig.getPvePointTemplate(templateId)?.action || 'stand';
      this.movePoint(templateId, { dir, x: locX, y: locY, action });
    }
  }

  private setDreamPointReset(ids: number[] = []) {
    for (const id of ids) {
      const point = GameConfig.getPvePointTemplate(id);
      if (point) this.movePoint(id, { x: point.x, y: point.y, dir: point.dir });
    }
  }

  /** Only points of scenes that are loaded can be moved. */
  private movePoint(id: number, place: Partial<RoleData>) {
    const scene = GameConfig.getPvePointTemplate(id)?.scene ?? 0;
    const point = GameData.pveData.pveSceneDic[scene]?.pointMap[id];
    if (!point) return;
    Object.assign(point, place);
    point.update();
  }

  private setReceiveDreamWake(nodeId: number) {
    this.answered('receiveDreamWake', nodeId);
    this.changeNode(nodeId, 'received');
  }

  private setActiveDreamWake(nodeId: number) {
    this.changeNode(nodeId, 'actived');
  }

  private changeNode(nodeId: number, field: 'actived' | 'received') {
    const node = GameData.dreamWakeData.getNode(nodeId);
    if (!node) return;
    node[field] = true;
    node.update();
    this.checkDreamRed();
  }
}
