import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, TipsView } from '@/core/ui';
import { type ButtonHook, registerButtonHook } from '@/engine';
import { Achieve } from '@/model/meta/achieve/Achieve';
import type { AchieveMark, AchieveOpening, AchieveRecord } from '@/model/meta/achieve/AchieveData';
import { AchieveHideRank } from '@/model/meta/achieve/AchieveHideRank';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { Quests } from '@/model/meta/quests/Quests';
import { TabContext } from '@/model/meta/TabContext';
import { UIStatus } from '@/model/meta/UIStatus';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { dressRequest, isOn } from '@/model/service/common/social/requestButton';
import { AchieveLimitInfoCmd } from '@/modules/common/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { TextUtil } from '@/utils/TextUtil';

const ACHIEVE_PACK = 16;
const ACHIEVE_CATEGORY = 16;
const DAY_TIP = 'LOCAL_ACHIEVE_DAY_TIP';
/** With the player's id: the achievements that he was told of, and whose awards still wait. */
const TOLD = 'ACHIEVE_TOLD';
/** The side prompt that somebody has helped. */
export const HELP_PROMPT = 1021;

declare module '@/core/mvc' {
  interface Answers {
    3628: { text: string; profileId: number; templateId: number };
    3629: AchieveRecord;
    3630: AchieveRecord;
    3631: AchieveRecord[];
    3632: number; // the achievement whose award was taken
    3633: number; // the level whose award was taken
    3634: { level: number; exp?: number };
    3635: number[]; // the achievements whose awards were taken
    3636: ({ templateId: number } & AchieveMark)[];
    3637: { id: number; name: string };
    3638: { achieveHelpLastSendTime: number; achieveHelpLastTemplateId: number };
    3690: number; // the hidden award that was taken
    3691: number; // the total award that was taken
    3692: Partial<AchieveHideRank>[];
    3693: boolean; // whether a total award waits
    3694: number; // the achievement with which somebody has helped
    3695: Record<number, string>; // hidden achievement → its helper
    3696: number[]; // the hidden awards that were taken
    3627: string; // why no help came
    3639: string; // why a request for help was refused, as the next two
    3697: string;
    3698: string;
  }
  interface Notifications {
    ACHIEVE_HIDE_RECEIVE_AREA_AWARD: undefined;
    ACHIEVE_HIDE_RECEIVE_STAGE_AWARD: undefined;
    ACHIEVE_LEVEL_AWARD_REFRESH: undefined;
    /** The news of a goal was tapped. Null: it told of several. */
    ACHIEVE_TIP_CLICK: Achieve | Quests | null;
    ACHIEVE_LEVEL_REFRESH: undefined;
    ACHIEVE_LIMIT_RED_REFRESH: undefined;
    /** The template of the achievement. */
    ACHIEVE_RECEIVED_REFRESH: number;
    MAZE_ACHIEVE_UPDATE: undefined;
  }
}

/** Achievements, their awards, and the help that players give each other with hidden ones. */
export class AchieveService extends Service {
  /** Achievements with which others have helped, and which the player has not looked at. */
  private prompted: number[] = [];

  override onRegister() {
    super.onRegister();
    this.onNotify('ACHIEVE_TIP_CLICK', ({ data }) => this.openGoal(data));
    for (const code of [3639, 3697, 3698] as const) this.onRpc(code, this.sendHelpFail);
    this.onRpc(3627, this.helpFail);
    this.onRpc(3628, this.helpSucc);
    this.onRpc(3629, this.setUnlock);
    this.onRpc(3630, this.updateAchieve);
    this.onRpc(3631, this.setAchieveListUpdate);
    this.onRpc(3632, this.setAchieveReceived);
    this.onRpc(3633, this.setLevelReceived);
    this.onRpc(3634, this.setLevelUpdate);
    this.onRpc(3635, this.setAchieveReceivedList);
    this.onRpc(3636, this.setRecordUpdate);
    this.onRpc(3637, this.setRenameUpdateRecord);
    this.onRpc(3638, this.sendHelpSucc);
    this.onRpc(3690, this.setReceiveHideAward);
    this.onRpc(3691, this.setReceiveHideTotalAward);
    this.onRpc(3692, this.setHideAchieveRankList);
    this.onRpc(3693, this.setHideTotalAwardTip);
    this.onRpc(3694, this.setHelpPrompt);
    this.onRpc(3695, this.setHideAchieveUnlockMap);
    this.onRpc(3696, this.setReceiveAllHideAward);
  }

  override onInitialize() {
    super.onInitialize();
    const { itemData, featureData, achieveData, profile } = GameData;
    for (const id of GameData.getLocalString(`${profile.id}${TOLD}`).split(',')) {
      const achieve = achieveData.achieveMap[Number(id)];
      if (achieve) achieve.showTiped = true;
    }
    registerButtonHook('achieveHelp', (button, params) => this.checkAchieveHelp(button, params));
    TextUtil.registerLink('achieveHelp', (sender, achieveId, msgId) => this.helpAchieve(+sender, +achieveId, +msgId));
    this.updateLevelAward();
    itemData.getItemPack(ACHIEVE_PACK).onCategoryUpdate(this, this.updateLevelAward, ACHIEVE_CATEGORY);
    featureData.on('FEATURE_UPDATE', this, this.onFeatureUpdate);
    DateUtil.onDaily(this, this.onDaily);
    this.limitQuestsFinishMail();
    this.checkMazeAchieveTip();
    this.checkHideAchieveTip();
  }

  override onUninitialize() {
    super.onUninitialize();
    if (!GameData.reconnect) this.prompted = [];
  }

  receiveAchieveAward(templateId: number): void {
    this.rpcOnce('achieveRO', 'receiveAchieveAward', [templateId]);
  }

  /** Reports something that only the client sees. */
  clientCheck(key: string, value: number, params: unknown[] = []): void {
    this.rpc('achieveRO', 'clientCheck', [key, value, params]);
  }

  /** The awards of limited achievements that nobody has fetched in time come by letter. */
  limitQuestsFinishMail(): void {
    const isOver = (achieve: Achieve) => achieve.canReceive() && achieve.isOver();
    if (GameData.achieveData.getLimitAchieve().some(isOver)) this.rpc('achieveRO', 'limitQuestsFinishMail');
  }

  /** Tells of achievements where the player walks; elsewhere they wait until he is back. */
  checkAchieveList(): void {
    const { questsData, uiStatus, achieveData, profile } = GameData;
    const walks = uiStatus.hasSceneFlag(UIStatus.SCENE_FLAG_PVE) || uiStatus.hasSceneFlag(UIStatus.SCENE_FLAG_MAZE);
    if (questsData.isPathLock() || !walks) return;
    const due = Object.values(achieveData.achieveMap).filter((achieve) => achieve.canReceive());
    const news = due.filter((achieve) => !achieve.showTiped);
    if (!news.length) return;
    GameData.setLocalValue(`${profile.id}${TOLD}`, due.map(({ templateId }) => templateId).join());
    for (const achieve of news) {
      achieve.showTiped = true;
      TipsView.showAchieveTipView(achieve);
    }
  }

  /** The hub reminds of itself once a day, until it has been opened. */
  markDayTip(): void {
    GameData.setLocalTipTime(DAY_TIP);
    this.checkAchieveTip();
  }

  checkAchieveTip(): void {
    CallLater.add(this, this.doCheckAchieveTip);
  }

  doCheckAchieveTip(): void {
    const { featureData, achieveData } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.ACHIEVEMENTS)) return;
    for (const { type, feature } of GameConfig.getSheetList('achieveType', 'type')) {
      if (!GameConfig.getFeatureTemplate(feature)) continue;
      const isDue = (achieveData.achieveTypeMap[type] ?? []).some((achieve) => achieve.canReceive());
      const list = featureData.getFeature(feature);
      list.setTipNum(+isDue);
      list.update();
    }
    const limited = achieveData.getLimitAchieve().some(({ reached, received }) => reached && !received);
    this.notify('ACHIEVE_LIMIT_RED_REFRESH');
    achieveData.achieveLevelAward = achieveData.levelAwardList.some((award) => award.available && !award.received);
    this.notify('ACHIEVE_LEVEL_REFRESH');
    const tips = +limited + +achieveData.achieveLevelAward + +GameData.checkLocalTipTime(DAY_TIP);
    featureData.getFeature(FeatureId.ACHIEVEMENTS).setTipNum(tips);
  }

  checkMazeAchieveTip(): void {
    CallLater.add(this, this.doCheckMazeAchieveTip);
  }

  doCheckMazeAchieveTip(): void {
    for (const maze of GameData.mazeData.mazeList) {
      maze.checkMazeAchieveTip();
      maze.update();
    }
    this.notify('MAZE_ACHIEVE_UPDATE');
  }

  private updateAchieve(record: AchieveRecord) {
    if (this.changeAchieve(record)) this.achievesChanged([record]);
  }

  private setAchieveListUpdate(records: AchieveRecord[] = []) {
    const known = records.filter((record) => this.changeAchieve(record));
    if (known.length) this.achievesChanged(known);
  }

  /** False: there is no such achievement. */
  private changeAchieve(record: AchieveRecord): boolean {
    const { achieveMap, mergeTypeMap } = GameData.achieveData;
    const achieve = achieveMap[record.templateId];
    if (!achieve) return false;
    // One that has just been reached is news, also in a new cycle or for another role.
    if (!achieve.reached) achieve.showTiped = false;
    achieve.change(record);
    const merge = mergeTypeMap[achieve.getTemplate().mergeType];
    merge?.getNextAchieve();
    merge?.update();
    return true;
  }

  private achievesChanged(records: readonly AchieveRecord[]) {
    this.checkAchieveList();
    const isMaze = ({ templateId }: AchieveRecord) =>
      GameConfig.getAchieveQuestTemplate(templateId)?.type === Achieve.TYPE_MAZE;
    if (records.some(isMaze)) this.checkMazeAchieveTip();
    if (records.every(isMaze)) return;
    this.checkAchieveTip();
    this.checkHideAchieveTip();
  }

  /** Dots are not counted while their feature is closed. */
  private onFeatureUpdate() {
    this.checkAchieveList();
    this.checkAchieveTip();
    this.checkHideAchieveTip();
  }

  private openGoal(goal: Achieve | Quests | null) {
    if (!goal) {
      this.getService(FeatureService).openFeature(FeatureId.ACHIEVEMENTS);
      return;
    }
    const { type } = goal.getTemplate();
    if (goal instanceof Quests)
      this.openList(type === QuestsTemplate.TYPE_WEEK ? FeatureId.WEEKLY_QUESTS : FeatureId.DAILY_QUESTS, 0);
    else if (type === Achieve.TYPE_LIMIT) AchieveLimitInfoCmd.start(goal.templateId);
    else this.openList(GameConfig.getAchieveTypeTemplate(type)?.feature ?? FeatureId.ACHIEVEMENTS, goal.templateId);
  }

  private openList(featureId: number, questsId: number) {
    const feature = GameData.featureData.getFeature(featureId);
    const context = new TabContext<AchieveOpening>(feature, { questsId, fromTip: true });
    this.getService(FeatureService).openFeature(featureId, context);
  }

  private setAchieveReceived(templateId: number) {
    this.answered('receiveAchieveAward', templateId);
    const achieve = GameData.achieveData.achieveMap[templateId];
    if (!achieve) return;
    achieve.received = true;
    const { type } = achieve.getTemplate();
    if (type === Achieve.TYPE_MAZE) {
      achieve.update();
      GameData.mazeData.mazeMap[achieve.getTemplate().mazeId]?.update();
      this.checkMazeAchieveTip();
      return;
    }
    if (type === Achieve.TYPE_LIMIT) achieve.update();
    else this.notify('ACHIEVE_RECEIVED_REFRESH', templateId);
    this.checkAchieveTip();
  }

  private setAchieveReceivedList(templateIds: number[] = []) {
    for (const id of templateIds) this.setAchieveReceived(id);
  }

  private setRecordUpdate(records: Answers[3636] = []) {
    const { achieveRecordMap } = GameData.achieveData;
    for (const { templateId, ...mark } of records) {
      const others = (achieveRecordMap[templateId] ?? []).filter(({ profileId }) => profileId !== mark.profileId);
      achieveRecordMap[templateId] = [...others, mark];
    }
    GameData.achieveData.update();
  }

  private setRenameUpdateRecord({ id, name }: Answers[3637]) {
    for (const mark of Object.values(GameData.achieveData.achieveRecordMap).flat()) {
      if (mark.profileId === id) mark.profileName = name;
    }
  }

  private onDaily() {
    this.limitQuestsFinishMail();
    this.checkAchieveTip();
  }

  receiveAchieveLevelAward(level: number): void {
    const { achieveLevel, achieveLevelReceiveds } = GameData.profile.commonData;
    if (achieveLevel < level || achieveLevelReceiveds.includes(level)) return;
    this.rpcOnce('achieveRO', 'receiveAchieveLevelAward', [level]);
  }

  updateLevelAward(): void {
    const { achieveLevel, achieveLevelReceiveds } = GameData.profile.commonData;
    for (const award of GameData.achieveData.levelAwardList) {
      award.available = achieveLevel >= award.level;
      award.received = achieveLevelReceiveds.includes(award.level);
      award.update();
    }
    this.checkAchieveTip();
  }

  private setLevelReceived(level: number) {
    this.answered('receiveAchieveLevelAward', level);
    const { commonData } = GameData.profile;
    commonData.achieveLevelReceiveds = [...new Set([...commonData.achieveLevelReceiveds, level])];
    this.levelChanged();
  }

  private setLevelUpdate({ level, exp = 0 }: Answers[3634]) {
    const { commonData } = GameData.profile;
    commonData.achieveLevel = level;
    commonData.achieveExp = exp;
    this.levelChanged();
  }

  private levelChanged() {
    GameData.profile.commonData.update();
    GameData.achieveData.update();
    this.updateLevelAward();
    this.notify('ACHIEVE_LEVEL_AWARD_REFRESH');
  }

  /** Its answer opens the screen of their awards. */
  getHideAchieveRankList(): void {
    this.rpcOnce('achieveRO', 'getHideAchieveRankList');
  }

  receiveHideAward(templateId: number): void {
    const template = GameConfig.getAchieveHideAwardTemplate(templateId);
    if (!this.isHideAwardOpen() || !template || !GameData.achieveData.isHideAwardDue(template)) return;
    this.rpcOnce('achieveRO', 'receiveHideAchieveAward', [templateId]);
  }

  receiveAllHideAward(): void {
    if (!this.isHideAwardOpen()) return;
    if (this.hasHideAward()) this.rpcOnce('achieveRO', 'receiveAllHideAchieveAward');
    else TipsView.showAlert('當前沒有可領取的獎勵');
  }

  receiveHideTotalAward(templateId: number): void {
    const { achieveHideTotalAwardReceiveds } = GameData.profile.commonData;
    if (!this.isHideAwardOpen() || achieveHideTotalAwardReceiveds.includes(templateId)) return;
    this.rpcOnce('achieveRO', 'receiveHideTotalAchieveAward', [templateId]);
  }

  checkHideAchieveTip(): void {
    CallLater.add(this, this.doCheckHideAchieveTip);
  }

  doCheckHideAchieveTip(): void {
    if (!this.isHideAwardOpen()) return;
    const isDue = GameData.achieveData.hideAchieveTotalAwardTip || this.hasHideAward();
    GameData.featureData.getFeature(FeatureId.HIDDEN_ACHIEVEMENT_AWARDS).setTipNum(+isDue);
  }

  private isHideAwardOpen(): boolean {
    return GameData.featureData.isFeatureOpen(FeatureId.HIDDEN_ACHIEVEMENT_AWARDS);
  }

  hasHideAward(): boolean {
    return GameConfig.getSheetList('achieveHideAward', 'id').some((template) =>
      GameData.achieveData.isHideAwardDue(template),
    );
  }

  private setReceiveHideAward(id: number) {
    this.setReceiveAllHideAward([id]);
  }

  private setReceiveAllHideAward(ids: number[] = []) {
    this.answered('receiveHideAchieveAward');
    this.answered('receiveAllHideAchieveAward');
    const { commonData } = GameData.profile;
    const templates = ids.flatMap((id) => GameConfig.getAchieveHideAwardTemplate(id) ?? []);
    this.showAwards(templates.flatMap(({ awards }) => awards));
    commonData.achieveHideAwardReceiveds = [...new Set([...commonData.achieveHideAwardReceiveds, ...ids])];
    commonData.update();
    this.checkHideAchieveTip();
    this.notify('ACHIEVE_HIDE_RECEIVE_STAGE_AWARD');
  }

  private setReceiveHideTotalAward(id: number) {
    this.answered('receiveHideTotalAchieveAward', id);
    const { commonData } = GameData.profile;
    this.showAwards(GameConfig.getAchieveHideTotalAwardTemplate(id)?.awards ?? []);
    commonData.achieveHideTotalAwardReceiveds = [...new Set([...commonData.achieveHideTotalAwardReceiveds, id])];
    commonData.update();
    this.notify('ACHIEVE_HIDE_RECEIVE_AREA_AWARD');
  }

  private showAwards(awards: AwardItem[]) {
    if (awards.length) AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }

  private setHideTotalAwardTip(isDue: boolean) {
    GameData.achieveData.hideAchieveTotalAwardTip = isDue;
    GameData.achieveData.update();
    this.checkHideAchieveTip();
  }

  private setHideAchieveRankList(records: Partial<AchieveHideRank>[] = []) {
    this.answered('getHideAchieveRankList');
    GameData.achieveData.rankList = records.map((record) => {
      const rank = new AchieveHideRank();
      rank.setData(record);
      return rank;
    });
    GameData.achieveData.update();
    this.getService(FeatureService).openFeature(FeatureId.HIDDEN_ACHIEVEMENT_AWARDS);
  }

  /** Asks other players for help with a hidden achievement. */
  sendHelp(templateId: number): void {
    this.rpcOnce('achieveRO', 'sendHelp', [templateId]);
  }

  /** Reveals the goal of another player's achievement. */
  helpAchieve(profileId: number, templateId: number, msgId: number): void {
    const { achieveData, profile, chatData } = GameData;
    const achieve = achieveData.achieveMap[templateId];
    if (!achieve) return;
    const message = chatData.chatMsgMap[msgId];
    if (profileId === profile.id) TipsView.showAlert('無法幫助自己發送的求助');
    else if (!achieve.reached && !achieve.received) TipsView.showAlert('您還未完成此成就，不能進行協助');
    else if (profile.getCd(CounterId.ACHIEVE_HELPS).getValue() <= 0)
      TipsView.showAlert('今日協助次數已用盡，每日僅可協助1次');
    else if (!message) TipsView.showAlert('消息已過期');
    else this.rpcOnce('achieveRO', 'helpAchieve', [profileId, templateId, message.channel, msgId], null);
  }

  /** Tells who has helped, and offers the way to the achievement. */
  promptAlert(achieveId: number): void {
    const pattern = '<#g>{0}<#n>已經協助您<br>解鎖了<#o>【{1}】<#n>的完成條件<br>是否前往查看？';
    const helper = TextUtil.escape(GameData.achieveData.hideAchieveUnlockMap[achieveId] ?? '');
    const name = GameConfig.getAchieveQuestTemplate(achieveId)?.name ?? '';
    const text = GameResource.fill(pattern, helper, name);
    const context = new AlertContext(text, () => this.onYes(achieveId), false, 'center');
    context.yesLabel = '前往';
    context.cancelLabel = '稍後再看';
    AlertView.confirm(context);
    this.removePrompt(achieveId);
  }

  /** The look of the button in another player's request. */
  checkAchieveHelp(...[button, params]: Parameters<ButtonHook>): void {
    const { profile, achieveData } = GameData;
    const achieve = achieveData.achieveMap[Number((params.link ?? '').split(',')[2])];
    dressRequest(button, params, '協助', [
      [isOn(params.selfFind), '已完成此成就'],
      [isOn(params.overdue), '消息已過期'],
      [params.sender === String(profile.id), ''],
      [!!achieve && !achieve.reached && !achieve.received, '你尚未達成，無法協助'],
      [profile.getCd(CounterId.ACHIEVE_HELPS).getValue() <= 0, '今日協助次數已用完'],
    ]);
  }

  private helpSucc({ text }: Answers[3628]) {
    this.answered('helpAchieve');
    TipsView.showAlert(text);
  }

  private helpFail(text: string) {
    this.answered('helpAchieve');
    TipsView.showAlert(text);
  }

  private sendHelpFail(text: string) {
    this.answered('sendHelp');
    TipsView.showAlert(text);
  }

  private sendHelpSucc(data: Answers[3638]) {
    this.answered('sendHelp');
    const { achieveData } = GameData;
    achieveData.achieveHelpLastSendTime = data.achieveHelpLastSendTime;
    achieveData.achieveHelpLastTemplateId = data.achieveHelpLastTemplateId;
    achieveData.update();
    TipsView.showAlert('求助信息已發佈');
    const mergeType = GameConfig.getAchieveQuestTemplate(data.achieveHelpLastTemplateId)?.mergeType ?? 0;
    achieveData.mergeTypeMap[mergeType]?.update();
  }

  /** Another player has helped. */
  private setUnlock(record: AchieveRecord) {
    if (!this.changeAchieve(record)) return;
    GameData.achieveData.update();
    this.notify('ACHIEVE_RECEIVED_REFRESH', record.templateId);
    this.achievesChanged([record]);
  }

  private setHideAchieveUnlockMap(helpers: Record<number, string> = {}) {
    GameData.achieveData.hideAchieveUnlockMap = helpers;
    GameData.achieveData.update();
  }

  private setHelpPrompt(achieveId: number) {
    this.prompted = [...this.prompted.filter((id) => id !== achieveId), achieveId];
    this.updatePrompt();
  }

  private removePrompt(achieveId: number) {
    this.prompted = this.prompted.filter((id) => id !== achieveId);
    this.updatePrompt();
  }

  /** One prompt stands for all; each tap tells of one. */
  private updatePrompt() {
    const [next] = this.prompted;
    if (next) GameData.promptData.addPrompt(HELP_PROMPT, () => this.promptAlert(next));
    else GameData.promptData.removePrompt(HELP_PROMPT);
  }

  private onYes(achieveId: number) {
    this.openList(FeatureId.HIDDEN_ACHIEVEMENTS, achieveId);
  }
}
