/*
 * Carries requests for help with hidden achievements to the server and brings the outcome back to
 * the player. Calls go out through rpcOnce, and the handler of either outcome reports to answered
 * under the same method name before it shows anything. News of help received takes another path:
 * it queues in prompted, and the side prompt offers the first entry until its alert has been
 * opened. Changes to the shared achieveData are followed by update().
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { type ButtonHook, registerButtonHook } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { dressRequest, isOn } from '@/model/service/common/social/requestButton';
import { GameResource } from '@/utils/GameResource';
import { AchieveNewsService } from './AchieveNewsService';

/** The side prompt that somebody has helped. */
export const HELP_PROMPT = 1021;

declare module '@/core/mvc' {
  // Merged into the interface of the core module, so that a handler's payload is typed by its
  // code. These are types only and check nothing at run time.
  interface Answers {
    3627: string; // why no help came
    3628: { text: string; profileId: number; templateId: number };
    3638: { achieveHelpLastSendTime: number; achieveHelpLastTemplateId: number };
    3639: string; // why a request for help was refused
    3694: number; // the achievement with which somebody has helped
    3695: Record<number, string>; // hidden achievement → its helper
    3697: string; // as 3639
    3698: string; // as 3639
  }
}

/** The help that players give each other with hidden achievements. */
export class AchieveHelpService extends Service {
  /** Achievements with which others have helped, and which the player has not looked at. */
  private prompted: number[] = [];

  override onRegister() {
    super.onRegister();
    // Three codes share one handler, as each refuses a request for help with a text. The const
    // assertion keeps them literal codes instead of plain numbers.
    for (const code of [3639, 3697, 3698] as const) this.onRpc(code, this.sendHelpFail);
    this.onRpc(3627, this.helpFail);
    this.onRpc(3628, this.helpSucc);
    this.onRpc(3638, this.sendHelpSucc);
    this.onRpc(3694, this.setHelpPrompt);
    this.onRpc(3695, this.setHideAchieveUnlockMap);
  }

  override onInitialize() {
    super.onInitialize();
    registerButtonHook('achieveHelp', (button, params) => this.checkAchieveHelp(button, params));
    // The unary plus turns the link's fields into numbers. One that is no number becomes NaN, for
    // which achieveMap has no entry, and helpAchieve then stops.
    TextUtil.registerLink('achieveHelp', (sender, achieveId, msgId) => this.helpAchieve(+sender, +achieveId, +msgId));
  }

  override onUninitialize() {
    super.onUninitialize();
    // A reconnect keeps the prompts not yet looked at; any other end of the session empties the
    // list.
    if (!GameData.reconnect) this.prompted = [];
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
    // The first reason that applies is the only one told. The message is tested last but must
    // exist before the call, which takes its channel from it.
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
    // The name goes into a pattern with markup of its own, so it is escaped first. Without a known
    // helper the alert still opens, with an empty name.
    const helper = TextUtil.escape(GameData.achieveData.hideAchieveUnlockMap[achieveId] ?? '');
    const name = GameConfig.getAchieveQuestTemplate(achieveId)?.name ?? '';
    const text = GameResource.fill(pattern, helper, name);
    const context = new AlertContext(text, () => this.onYes(achieveId), false, 'center');
    context.yesLabel = '前往';
    context.cancelLabel = '稍後再看';
    AlertView.confirm(context);
    // Whichever button is tapped later, this achievement leaves the queue as soon as its alert is
    // up, and the next one takes over the prompt.
    this.removePrompt(achieveId);
  }

  /** The look of the button in another player's request. */
  checkAchieveHelp(...[button, params]: Parameters<ButtonHook>): void {
    const { profile, achieveData } = GameData;
    // The third field of the comma-separated link names the achievement: 'a,7,12' gives 12.
    // Without a link the number is NaN and no achievement is found.
    const achieve = achieveData.achieveMap[Number((params.link ?? '').split(',')[2])];
    // The rows mirror the checks in helpAchieve, which repeats them on the tap, since the state
    // may have changed after the button was drawn. The sender is compared as text because params
    // carries it so.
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

  /**
   * The new values are stored before update() is called. The group of the achievement is updated
   * separately; a missing template counts as mergeType 0, and a type without an entry is skipped.
   */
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

  /**
   * Replaces the whole map instead of merging into it, so helpers absent from the payload are
   * gone. A missing payload leaves an empty map.
   */
  private setHideAchieveUnlockMap(helpers: Record<number, string> = {}) {
    GameData.achieveData.hideAchieveUnlockMap = helpers;
    GameData.achieveData.update();
  }

  private setHelpPrompt(achieveId: number) {
    // An achievement stands in the list once, and new help moves it to the end: 5 arriving at [5,
    // 8] gives [8, 5], so 8 is prompted next.
    this.prompted = [...this.prompted.filter((id) => id !== achieveId), achieveId];
    this.updatePrompt();
  }

  private removePrompt(achieveId: number) {
    this.prompted = this.prompted.filter((id) => id !== achieveId);
    this.updatePrompt();
  }

  /** One prompt stands for all; each tap tells of one. */
  private updatePrompt() {
    // With [8, 5] the prompt opens the alert for 8; promptAlert then removes 8 and comes back
    // here, which sets the prompt for 5. An empty list gives undefined and takes the prompt away.
    const [next] = this.prompted;
    if (next) GameData.promptData.addPrompt(HELP_PROMPT, () => this.promptAlert(next));
    else GameData.promptData.removePrompt(HELP_PROMPT);
  }

  private onYes(achieveId: number) {
    this.getService(AchieveNewsService).openList(FeatureId.HIDDEN_ACHIEVEMENTS, achieveId);
  }
}
