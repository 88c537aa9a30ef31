import { Channel } from '@/conf/ChannelConstants';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, type Goods, MenuContext, MenuView, TipsView } from '@/core/ui';
import { type ButtonHook, registerButtonHook } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { GuRumorRecord } from '@/model/meta/gu/GuRumor';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { GuRumorCmd } from '@/modules/major/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

/** Scenes to walk in. */
const STORY = 1;
const MENU_GAP = 8;

declare module '@/core/mvc' {
  interface Answers {
    1514: GuRumorRecord[] | null; // the new day's
    1515: { guRumorId: number; awards: Goods[] };
    1516: GuRumorRecord[]; // some have changed
    1519: Record<number, number[]>; // who has found the hidden ones
    1521: string; // why the player couldn't help, or couldn't ask
    1522: string; // he has helped
    1523: { guRumorId: number; name: string }; // somebody has told where a hidden one is
    1524: number; // the player has found a hidden one
    1525: number; // the prompt of a hidden rumour is of no use any more
    1526: number; // when the player has asked for help
  }
}

/** Wild gu mothers in the scenes, of whom people tell. Players help each other to find the hidden ones. */
export class GuRumorService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1514, this.setGuRumorRefresh);
    this.onRpc(1515, this.setGuRumorReceive);
    this.onRpc(1516, this.setGuRumorList);
    this.onRpc(1519, this.setHideGuRumorLog);
    this.onRpc(1521, this.helpFail);
    this.onRpc(1522, this.helpSucc);
    this.onRpc(1523, this.setUnlock);
    this.onRpc(1524, this.setFind);
    this.onRpc(1525, this.removePrompt);
    this.onRpc(1526, this.setSeekHelp);
    for (const arrival of ['PVE_SCENE_ENTER_SUCC', 'PVE_SCENE_UPDATE_RECONNECTED'] as const) {
      this.onNotify(arrival, this.sceneEnterGuRumor);
    }
    this.onFeatureOpen(FeatureId.GU_RUMORS, this.openGuRumor);
  }

  override onInitialize() {
    super.onInitialize();
    registerButtonHook('guHelp', (button, params) => this.checkGuHelp(button, params));
    registerButtonHook('guShare', (button, params) => this.checkGuShare(button, params));
    TextUtil.registerLink('guHelp', (sender, id, msgId, time) => this.help(+sender, +id, +msgId, +time));
    TextUtil.registerLink('guShare', (id, time) => this.followShare(+id, +time));
    GameData.profile.getCd(CounterId.GU_RUMOR_SCROLLS).onUpdate(this, this.checkGuRumorTip);
    this.checkGuRumorTip();
    this.sceneEnterGuRumor();
  }

  private openGuRumor(): void {
    this.checkGuRumorTip();
    this.sceneEnterGuRumor();
  }

  checkGuRumorTip(): void {
    CallLater.add(this, this.doCheckGuRumorTip);
  }

  private doCheckGuRumorTip() {
    const { featureData, guData, profile } = GameData;
    const isLeft = guData.getGuRumorShowList().some((rumor) => !rumor.finish && !rumor.getTemplate().hide);
    featureData
      .getFeature(FeatureId.GU_RUMORS)
      .setTipNum(isLeft && profile.getCd(CounterId.GU_RUMOR_SCROLLS).getValue() > 0 ? 1 : 0);
  }

  /** Those of today stand in the scene, but for the finished ones. */
  sceneEnterGuRumor(): void {
    const scene = currentScene();
    if (!scene || !GameData.featureData.isFeatureOpen(FeatureId.GU_RUMORS)) return;
    for (const rumor of GameData.guData.getGuRumorListByScene(scene.templateId)) {
      if (!rumor.finish && !scene.getPlayer(rumor.id)) scene.playerEnter(rumor.getRoleData());
    }
  }

  sceneExitGuRumor(): void {
    const scene = currentScene();
    if (!scene) return;
    for (const { id } of GameData.guData.getGuRumorListByScene(scene.templateId)) scene.playerExit(id);
  }

  /** Brings up the rumours. */
  getHideGuRumorLog(): void {
    this.rpcOnce('guRO', 'getHideGuRumorLog');
  }

  guRumorReceive(id: number): void {
    this.rpcOnce('guRO', 'guRumorReceive', [id]);
  }

  /** The player has come upon a hidden rumour. */
  findGuRumor(id: number): void {
    this.rpc('guRO', 'findGuRumor', [id]);
  }

  /** Walks to one. */
  pathToGuRumor(id: number): void {
    const rumor = GameData.guData.guRumorMap[id];
    if (rumor) this.getService(QuestsPathService).goTo('guRumor', [rumor.scene, id]);
  }

  private setHideGuRumorLog(log: Answers[1519] = {}) {
    const isAwaited = this.answered('getHideGuRumorLog');
    for (const rumor of Object.values(GameData.guData.guRumorMap)) {
      rumor.logProfileIds = log[rumor.id] ?? [];
      rumor.update();
    }
    if (isAwaited) GuRumorCmd.start();
  }

  private setGuRumorList(records: GuRumorRecord[] = []) {
    const { guData } = GameData;
    guData.setGuRumorList(records);
    for (const { id } of records) guData.guRumorMap[id].update();
    guData.update();
    this.sceneEnterGuRumor();
    this.checkGuRumorTip();
  }

  private setGuRumorRefresh(records: Answers[1514]) {
    const { guData, promptData } = GameData;
    if (!records) return;
    this.sceneExitGuRumor();
    for (const id of guData.guRumorPrompts) promptData.removePrompt(id);
    Object.assign(guData, { guRumorFinisheds: [], guRumorUnlockMap: {}, guRumorPrompts: [] });
    guData.setGuRumorList(records, true);
    guData.update();
    this.sceneEnterGuRumor();
    this.checkGuRumorTip();
  }

  private setGuRumorReceive({ guRumorId, awards }: Answers[1515]) {
    const { guData } = GameData;
    const rumor = guData.guRumorMap[guRumorId];
    const scene = currentScene();
    this.answered('guRumorReceive', guRumorId);
    guData.guRumorFinisheds.push(guRumorId);
    if (rumor) rumor.finish = true;
    rumor?.update();
    guData.update();
    this.checkGuRumorTip();
    if (!scene) return;
    scene.playerExit(guRumorId, true);
    const awardList = AwardItem.generate(awards).sort(AwardItem.sortCommonAwardItem);
    AwardResultView.alert({ awardList, notMerge: true });
  }

  private setFind(id: number) {
    const rumor = GameData.guData.guRumorMap[id];
    if (!rumor) return;
    rumor.found = true;
    rumor.update();
  }

  seekHelp(id: number): void {
    this.rpcOnce('guRO', 'seekHelp', [id]);
  }

  /** Tells another player where a hidden rumour is. */
  help(profileId: number, guRumorId: number, msgId: number, createTime: number): void {
    const { guData, profile, chatData } = GameData;
    const rumor = guData.guRumorMap[guRumorId];
    const message = chatData.chatMsgMap[msgId];
    if (!rumor) return;
    if (profileId === profile.id) TipsView.showAlert('無法幫助自己發送的求助');
    else if (!rumor.isFind()) TipsView.showAlert('大俠您還未找到隱藏蠱母，無法幫助');
    else if (!message || !DateUtil.isToday(createTime)) TipsView.showAlert('消息已過期');
    else this.rpcOnce('guRO', 'help', [profileId, guRumorId, message.channel, msgId], null);
  }

  /** The player chooses whom he tells of it. */
  openShareGuRumor(guRumorId: number): void {
    const share = (label: string, channel: number) =>
      new MenuContext(label, () => this.shareGuRumor(guRumorId, channel));
    const clan = GameData.profile.clanId > 0 ? [share('仙 盟', Channel.CLAN)] : [];
    MenuView.open(
      [share('世 界', Channel.WORLD), ...clan, share('跨 服', Channel.AREA)],
      undefined,
      undefined,
      MENU_GAP,
    );
  }

  shareGuRumor(id: number, channel: number): void {
    this.rpcOnce('guRO', 'shareGuRumor', [id, channel], null);
  }

  /** Somebody has told where it is. */
  promptAlert(guRumorId: number): void {
    const { guRumorMap, guRumorUnlockMap } = GameData.guData;
    const rumor = guRumorMap[guRumorId];
    this.removePrompt(guRumorId);
    if (!rumor) return;
    const { name, color } = rumor.getTemplate();
    const text = GameResource.fill(
      '你的隱藏傳聞求助有熱心槎友回應啦！<br><#o>[{0}]<#n>向你分享了<{1}>[{2}]<#n>的位置：<#g>{3}（{4},{5}）<#n>，趕緊前往查看吧！',
      ...[TextUtil.escape(guRumorUnlockMap[guRumorId] ?? ''), GameConfig.getColorTemplate(color)?.brightHexColor, name],
      ...[GameConfig.getPveSceneTemplate(rumor.scene)?.name, rumor.pointX, rumor.pointY],
    );
    const context = new AlertContext(text, () => this.pathToGuRumor(guRumorId), null, 'center');
    AlertView.confirm(Object.assign(context, { yesLabel: '前往' }));
  }

  private followShare(id: number, time: number) {
    const rumor = GameData.guData.guRumorMap[id];
    if (!GameData.featureData.isFeatureOpen(FeatureId.GU_RUMORS)) TipsView.showAlert('功能未開啟，暫無法前往');
    else if (!rumor || !DateUtil.isToday(time)) TipsView.showAlert('消息已過期');
    else if (rumor.finish) TipsView.showAlert('當前蠱母傳聞已完成');
    else this.pathToGuRumor(id);
  }

  private setSeekHelp(time: number) {
    const { guData } = GameData;
    this.answered('seekHelp');
    guData.guRumorLastSeekHelpTime = time;
    for (const rumor of Object.values(guData.guRumorMap)) rumor.update();
    TipsView.showAlert('求助信息已發佈');
  }

  private helpFail(why: string) {
    this.answered('help');
    this.answered('seekHelp');
    this.answered('shareGuRumor');
    TipsView.showAlert(why);
  }

  private helpSucc(text: string) {
    this.answered('help');
    this.answered('shareGuRumor');
    TipsView.showAlert(text);
  }

  private setUnlock({ guRumorId, name }: Answers[1523]) {
    const { guData, promptData } = GameData;
    guData.guRumorUnlockMap[guRumorId] = name;
    if (!guData.guRumorPrompts.includes(guRumorId)) guData.guRumorPrompts.push(guRumorId);
    promptData.addPrompt(guRumorId, () => this.promptAlert(guRumorId));
    guData.guRumorMap[guRumorId]?.update();
  }

  private removePrompt(guRumorId: number) {
    const { guData, promptData } = GameData;
    guData.guRumorPrompts = guData.guRumorPrompts.filter((id) => id !== guRumorId);
    promptData.removePrompt(guRumorId);
  }

  /** The look of the button in somebody's call for help. */
  checkGuHelp(...[button, params]: Parameters<ButtonHook>): void {
    const { responder = '', link = '', sender, senderTex = '', responderTex = '', senderLabelColors = '' } = params;
    const [, , id, , time] = link.split(',');
    const rumor = GameData.guData.guRumorMap[Number(id)];
    const refusal = [
      [isOn(params.selfFind), '該傳聞已被發現'],
      [isOn(params.overdue) || !DateUtil.isToday(Number(time)), '消息已過期'],
      [sender === String(GameData.profile.id), ''],
      [!rumor?.isFind(), '你尚無其蹤跡，無法幫助'],
    ].find(([applies]) => applies);
    if (responder.trim() && responder !== '$responder') button.skin = responderTex;
    else if (refusal) {
      button.skin = senderTex;
      const label = refusal[1] as string;
      if (label) Object.assign(button, { label, labelColors: senderLabelColors });
      if (label) params.label = label;
    } else {
      params.label = '幫助';
      Object.assign(button, { label: '幫助', labelSize: 24, labelColors: TextUtil.colorBrightMap.g });
      button.skin = 'ui/custom/button_green_small.png';
    }
  }

  /** The look of the button that leads to a shared rumour. */
  checkGuShare(...[button, params]: Parameters<ButtonHook>): void {
    const [, id, time] = (params.link ?? '').split(',');
    const label = !GameData.featureData.isFeatureOpen(FeatureId.GU_RUMORS)
      ? '功能未開啟，暫無法前往'
      : !DateUtil.isToday(Number(time))
        ? '消息已過期'
        : GameData.guData.guRumorMap[Number(id)]?.finish
          ? '當前蠱母傳聞已完成'
          : '';
    if (!label) return;
    params.label = label;
    Object.assign(button, { label, labelColors: '#5a3b2c,#5a3b2c,#5a3b2c', skin: 'ui/custom/time_white_bg.png' });
  }
}

/** Null unless it is one to walk in. */
function currentScene() {
  const { currScene } = GameData.pveData;
  return currScene?.getTemplate().type === STORY ? currScene : null;
}

/** Texts carry their switches as words. */
const isOn = (value = '') => !['', '0', 'false'].includes(value);
