import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import type { DramaTemplate } from '@/conf/pve/DramaTemplate';
import { Service } from '@/core/mvc';
import { GameApp, GuideView, TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { DramaContext } from '@/model/meta/pve/DramaContext';
import { UIStatus } from '@/model/meta/UIStatus';
import { AchieveNewsService } from '@/model/service/common/achieve/AchieveNewsService';
import { ShareService } from '@/model/service/common/favor/ShareService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { DeliveryGiftService } from '@/model/service/common/shop/DeliveryGiftService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { PveSceneService } from '@/model/service/pve/pve/PveSceneService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { DialogueCmd, NameCmd } from '@/modules/common/commands';
import { Banner, showDreamFinish } from './banners';
import { QuestsPathService } from './QuestsPathService';
import { QuestsService } from './QuestsService';
import { mayGoOn, WAY, whenArrived, whenFree } from './stage';

const THEN_TALK = 1;
const THEN_WALK = 2;
const MAJOR_DRAMA = 1;
const DREAM_DRAMA = 3;
const SHARE_DRAMA = 2;

declare module '@/core/mvc' {
  interface Answers {
    1038: number; // the drama that has ended
    1045: number[]; // dialogues that count as seen
  }
  interface Notifications {
    DIALOGUE_NOT_OPENED: DialogueContext;
    DRAMA_CHECK: undefined;
    DRAMA_FINISHED: undefined;
    /** The protagonist's level-up could not be shown. */
    LEVEL_UP_UNSEEN: undefined;
  }
}

/** What is told: dialogues and dramas, and what comes after each. */
export class QuestsStoryService extends Service {
  /** The first check since the player's data has come has been made. */
  private firstChecked = false;

  override onRegister() {
    super.onRegister();
    this.onRpc(1038, this.setFinishDrama);
    this.onRpc(1045, this.setFinishDialogue);
    this.onNotify('DIALOGUE_NOT_OPENED', ({ data }) => this.finishDialogue(data));
    this.onNotify('LEVEL_UP_UNSEEN', () => this.checkQuestsAndDrama());
    // What has happened without the client hearing of it goes on as if he had just come.
    this.onNotify('PVE_RECONNECTED', () => this.checkQuestsAndDrama(false));
  }

  override onInitialize() {
    super.onInitialize();
    this.firstChecked = false;
    this.checkNameCreate();
  }

  /**
   * What comes next in the story: a drama whose moment has come, the way to the followed quest, or news that waited. It waits
   * until the player is in its scene and free. Whoever has gone somewhere himself is led away only when his quest has got on since.
   */
  checkQuestsAndDrama(checkPath: unknown = true, dramaFinishPath = false): void {
    const { questsData, profile, uiStatus } = GameData;
    if (questsData.isPathLock() || profile.commonData.ejectedFeature) return;
    const again = () => this.checkQuestsAndDrama(checkPath, dramaFinishPath);
    if (this.getService(WarriorService).celebrateBefore(again)) return;
    // Both screens look again when they close.
    if (uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_NAMING | UIStatus.POPUP_FLAG_LEVEL_UP)) return;
    const quests = questsData.getLastQuests();
    // Whoever has waited asks for all of this again: something else may have its turn by then.
    if (mayGoOn()) this.tellNext(checkPath, dramaFinishPath);
    else if (checkPath && quests?.endsAnywhere()) {
      // He may follow another one by then.
      const isFollowed = () => quests === questsData.getLastQuests();
      whenArrived(quests, () => (isFollowed() ? again() : this.getService(QuestsService).handFree(quests)));
    } else whenFree(checkPath ? WAY : 'story', again);
  }

  private tellNext(checkPath: unknown, dramaFinishPath: boolean) {
    const { questsData, pveData, dramaData } = GameData;
    if (pveData.currScene) this.notify('DRAMA_CHECK');
    const isStarted = !dramaData.drama && dramaData.checkDramaList(dramaData.getDramaList(), this.newDrama());
    GuideView.check();
    if (isStarted) {
      this.getService(QuestsPathService).stopPath(false, true);
      return;
    }
    const quests = questsData.getLastQuests();
    if (!checkPath && !this.firstChecked) {
      this.firstChecked = true;
      // Its words hold back what is announced below.
      if (quests && !quests.isDeclined()) this.getService(QuestsService).handFree(quests);
    }
    const isDue = (quests?.acceptPath() || quests?.compassablePath()) && !quests.isDeclined();
    if (checkPath && quests && (isDue || dramaFinishPath)) {
      // At midnight many ask at once.
      const path = this.getService(QuestsPathService);
      if (!path.isWalkingFor(quests)) path.pathQuests(quests.templateId);
    } else if (pveData.showClearance) this.getService(PveSceneService).checkPveClearance();
    else {
      // Its own check of the story would lead back here.
      this.getService(FeatureService).checkNewFeatureEject(false);
      this.getService(DeliveryGiftService).checkDeliveryGiftEject();
    }
  }

  private newDrama(): DramaContext {
    const context = new DramaContext(() => this.finishDrama(context));
    return context;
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
    if (GameData.pveData.showClearance) this.getService(PveSceneService).checkPveClearance();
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

  /** The server knows that a drama has ended, and the story goes on as its sheet says. */
  setFinishDrama(dramaId: number): void {
    const { dramaData, uiStatus } = GameData;
    this.answered('finishDrama', dramaId);
    this.notify('DRAMA_FINISHED');
    dramaData.finish(dramaId);
    this.checkNameCreate();
    const template = GameConfig.getDramaTemplate(dramaId);
    if (template) this.leadOn(template);
    else this.checkQuestsAndDrama();
    if (template) this.showDramaEffect(template);

    uiStatus.update();
    this.preLoadNextDrama();
    this.getService(AchieveNewsService).checkAchieveList();
    TipsView.checkShowFollowAlert();

    Service.later(() => this.getService(ShareService).checkShareNode(SHARE_DRAMA, dramaId));
  }

  /** Asks a new player for his name, as soon as the main view stands. */
  checkNameCreate(playBegins = !!GameApp.getInstance().mainView): void {
    const { profile, uiStatus } = GameData;
    if (!playBegins || profile.name || uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_NAMING)) return;
    uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_NAMING);
    NameCmd.start();
  }

  /** Whoever acts in the next drama of the present scene. */
  private preLoadNextDrama() {
    const { dramaData, pveData } = GameData;
    const scene = pveData.currScene;
    if (!scene) return;
    const next = GameConfig.getGroup('drama', 'scene', scene.templateId).find(({ id }) => !dramaData.finished[id]);
    for (const { npcList } of next?.actionList ?? []) {
      for (const { templateId } of npcList ?? []) AssetsUtil.preLoadPvePoint(templateId);
    }
  }

  private leadOn(template: DramaTemplate) {
    if (template.action === THEN_WALK) this.leadTo(Number(template.target));
    else if (template.action === THEN_TALK) this.leadToTalk(template.target);
    else this.checkQuestsAndDrama(true, template.hasPathFlag());
  }

  /** Whoever is sent to the one to whom his quest leads him comes because of the quest. */
  private leadTo(npcId: number) {
    const quests = GameData.questsData.getLastQuests();
    const way = quests?.getPath();
    const isMeant = way?.path === 'npc' && way.target === npcId;
    this.getService(QuestsPathService).startPath('npc', npcId, isMeant ? quests : null);
  }

  private leadToTalk(target: string) {
    const [scene, entry = 0, dialogue] = target.split('#').map(Number);
    if (!dialogue) {
      this.getService(PveService).enter(scene, entry);
      return;
    }
    const next = () => this.checkQuestsAndDrama();
    const preludeStartFadeOut = () => this.finishDramaCallBack(scene, entry);
    const layer = GameApp.getInstance().tipLayer;
    this.startDialogue(DialogueContext.create([dialogue], next, { preludeStartFadeOut, layer }));
  }

  /** The words after a drama are said, and the player stands where they belong. */
  private finishDramaCallBack(scene: number, entry: number) {
    if (GameData.pveData.currScene?.templateId !== scene) this.getService(PveService).enter(scene, entry);
  }

  private showDramaEffect(template: DramaTemplate) {
    const dream = GameData.questsDreamData.getDreamInfoByStage(template.dreamStage);
    const isDream = template.type === DREAM_DRAMA;
    if (template.hasQuestsUpdateEffectFlag()) {
      if (!isDream) TipsView.showTextTweenEffect('quest_update');
      else if (dream) TipsView.showQuestsUpdate(Banner.UPDATE, dream);
    } else if (template.hasQuestsFinishEffectFlag()) {
      if (!isDream) TipsView.showTextTweenEffect(template.type === MAJOR_DRAMA ? 'quest_update' : 'quest_finish');
      else if (dream) showDreamFinish(dream, GameData.questsDreamData.dreamStageMap[template.dreamStage]);
    }
  }

  /** Words without speakers are seen once, and the server has noted these. */
  private setFinishDialogue(ids: number[] = []) {
    const { simpleData } = GameData.profile;
    simpleData.finishDialogues = [...new Set([...simpleData.finishDialogues, ...ids])];
  }
}
