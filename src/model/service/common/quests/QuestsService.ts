/*
 * Keeps the client's quests in step with the server and carries the player from one quest to the
 * next. Requests such as accept, hand and clientCheck go out here, but the quest table in GameData
 * changes when the server's push comes back to one of the setQuests methods. These handlers share
 * an order: settle the request, update the stored quest, then let the story look for the next
 * step, renew the quests of NPCs and notify the screens. While questsData.lockStatus is set,
 * updates wait in lockParams until checkQuestsStatus plays them back. Walking and dialogue are
 * left to the path and story services.
 */
import { ClientConfig } from '@/conf/ClientConfig';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { FirstRechargeBubbleTemplate } from '@/conf/shop/FirstRechargeBubbleTemplate';
import { type NoticeOf, Service } from '@/core/mvc';
import { AlertContext, AlertView, GuideView, TipsView } from '@/core/ui';
import { clock } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { Quests } from '@/model/meta/quests/Quests';
import type { QuestsRecord } from '@/model/meta/quests/QuestsData';
import type { QuestsParent } from '@/model/meta/quests/QuestsParent';
import { QuestsSeeInfo } from '@/model/meta/quests/QuestsSeeInfo';
import { ContestService } from '@/model/service/activity/contest/ContestService';
import { OpenTreasureService } from '@/model/service/activity/open/OpenTreasureService';
import { ElfTreasureService } from '@/model/service/common/elf/ElfTreasureService';
import { ShareService } from '@/model/service/common/favor/ShareService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { GameClubService } from '@/model/service/common/profile/GameClubService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { GiftService } from '@/model/service/common/shop/GiftService';
import { PveSceneService } from '@/model/service/pve/pve/PveSceneService';
import { SDKManager } from '@/platform/SDKManager';
import { MINUTE } from '@/utils/spans';
import { Banner } from './banners';
import { QuestsPathService } from './QuestsPathService';
import { QuestsStoryService } from './QuestsStoryService';
import { WAY, whenArrived, whenFree } from './stage';

/**
 * The guide that accept reports as finished when the player takes a quest for which isSee() holds.
 */
export const GUIDE_REVIEW = 14304;
/** Fish and crops, which quests ask for. */
const QUEST_PACKS = [20, 25];

/**
 * In milliseconds, so a quest whose online time is up is noticed about ten seconds later at the
 * latest.
 */
const ONLINE_CHECK = 10_000;
/**
 * The type a gathered point must have for checkCollectQuestsTip to speak of it.
 */
const STONE = 8;

/** Quests that lead somewhere in particular. */
const QUEST_MILL = 10000070;
/**
 * Loaded ahead as soon as QUEST_MILL is accepted.
 */
const POINT_BEHIND_MILL = 10120001;
/**
 * Handing in exactly this quest reports the end of the tutorial to the SDK.
 */
const LAST_OF_TUTORIAL = 10000110;
/**
 * Not a quest id itself but the key of a constant, whose integer value is the id of the quest.
 */
const SHARE_QUEST = 6602;
/**
 * The key in profile.firstRechargeTimes; once its entry is other than zero, no bubble is shown.
 */
const FIRST_RECHARGE = 1;

/**
 * Merges the payload types of pushes and notifications into the interfaces of the core. Nothing
 * here exists at run time; a new push needs a handler in onRegister as well.
 */
declare module '@/core/mvc' {
  interface Answers {
    3601: QuestsRecord; // a quest is new or has changed
    3602: QuestsRecord;
    3603: number; // the quest that was handed in
    3604: number; // the quest that was given up or has run out
    3605: QuestsRecord[];
    3621: number; // the quest for which the player has set out
  }
  interface Notifications {
    /**
     * Sent after the chapter states have been worked out anew, so listeners can read them at once.
     */
    CHAPTER_UPDATE: undefined;
    FISH_VIEW_CLOSE: undefined;
    QUESTS_COLLECT_TIP: string;
    QUESTS_DREAM_INFO_UPDATE_LIST: undefined;
    /**
     * Carries the quest object itself, which has been marked as finished by then.
     */
    QUESTS_HANDED: Quests;
    QUESTS_PATH_UPDATE: undefined;
    /** The line for the tracker to follow; without one, the main quest. */
    QUESTS_PATH_UPDATE_LAST_QUEST: QuestsParent | null | undefined;
    REVEL_QUESTS_LIST_UPDATE: undefined;
    SHARPPLUS_QUESTS_UPDATE_LIST: undefined;

    // A quest of one kind has changed.
    ANCIENT_REFRESH_NUM: undefined;
    BATTLE_PASS_QUESTS_UPDATE: undefined;
    CIRCLE_LUCKY_WHEEL_QUESTS_UPDATE: undefined;
    DRAGON_QUESTS_REFRESH: undefined;
    ELF_TREASURE_LEVEL_QUESTS_UPDATE: undefined;
    FESTIVAL_GOLDEN_EGG_QUESTS_UPDATE: undefined;
    GAME_CLUB_QUESTS_UPDATE: undefined;
    INN_TAKEOUT_QUESTS_ACCEPT: undefined;
    INN_TAKEOUT_QUESTS_UPDATE: undefined;
    LUCKY_WHEEL_QUESTS_UPDATE: undefined;
    MERGE_FIVE_DAYS_QUESTS_HAND: undefined;
    MONSTER_QUESTS_UPDATE: undefined;
    OPEN_WEAPON_PASS_QUESTS_UPDATE: undefined;
    PET_RACE_QUESTS_UPDATE: undefined;
    QUESTS_DAILY_UPDATE: undefined;
    QUESTS_REVIEW_UPDATE: undefined;
    SEVEN_DAYS_QUESTS_HAND: undefined;
    SHARP_PLUS_QUESTS_UPDATE: undefined;
  }
}

/** Quests, from the offer to the award. */
export class QuestsService extends Service {
  /** What a change of a quest means for the screens and red dots of its kind. */
  private readonly followUps: Record<number, [notification: NoticeOf, check?: () => void]> = {
    [QuestsTemplate.TYPE_DAILY]: ['QUESTS_DAILY_UPDATE'],
    [QuestsTemplate.TYPE_WEEK]: ['QUESTS_DAILY_UPDATE'],
    [QuestsTemplate.TYPE_SEE]: ['QUESTS_REVIEW_UPDATE'],
    [QuestsTemplate.TYPE_SEVEN_DAYS]: ['SEVEN_DAYS_QUESTS_HAND'],
    [QuestsTemplate.TYPE_ANCIENT]: ['ANCIENT_REFRESH_NUM'],
    [QuestsTemplate.TYPE_SHARP_PLUS]: ['SHARP_PLUS_QUESTS_UPDATE'],
    [QuestsTemplate.TYPE_DRAGON]: ['DRAGON_QUESTS_REFRESH'],
    [QuestsTemplate.TYPE_INN_TAKEOUT]: ['INN_TAKEOUT_QUESTS_UPDATE'],
    [QuestsTemplate.TYPE_BATTLE_PASS]: ['BATTLE_PASS_QUESTS_UPDATE'],
    [QuestsTemplate.TYPE_LUCKY_WHEEL]: ['LUCKY_WHEEL_QUESTS_UPDATE'],
    [QuestsTemplate.TYPE_MONSTER]: ['MONSTER_QUESTS_UPDATE'],
    [QuestsTemplate.TYPE_OPEN_WEAPON]: ['OPEN_WEAPON_PASS_QUESTS_UPDATE'],
    [QuestsTemplate.TYPE_CIRCLE_LUCKY_WHEEL]: ['CIRCLE_LUCKY_WHEEL_QUESTS_UPDATE'],
    [QuestsTemplate.TYPE_GAME_CLUB]: ['GAME_CLUB_QUESTS_UPDATE'],
    [QuestsTemplate.TYPE_FIVE_DAYS]: ['MERGE_FIVE_DAYS_QUESTS_HAND'],
    [QuestsTemplate.TYPE_ELF_TREASURE_LEVEL]: [
      'ELF_TREASURE_LEVEL_QUESTS_UPDATE',
      () => Service.later(() => this.getService(ElfTreasureService).checkQuestsElfTreasureTip()),
    ],
    [QuestsTemplate.TYPE_GOLDEN_EGG]: ['FESTIVAL_GOLDEN_EGG_QUESTS_UPDATE'],
    [QuestsTemplate.TYPE_PET_RACE]: ['PET_RACE_QUESTS_UPDATE'],
  };

  private get path() {
    return this.getService(QuestsPathService);
  }

  private get story() {
    return this.getService(QuestsStoryService);
  }

  /**
   * Binds each push number to the method that applies it. A refused forge request also counts as
   * an end of waiting, see below.
   */
  override onRegister() {
    super.onRegister();
    this.onRpc(3601, this.setQuestsUpdate);
    this.onRpc(3602, this.setQuestsAccept);
    this.onRpc(3603, this.setQuestsHand);
    this.onRpc(3604, this.setQuestsAbort);
    this.onRpc(3605, this.setQuestsListUpdate);
    this.onRpc(3621, this.setQuestsPathStatus);
    // No new piece will be shown, which the quests have waited for.
    this.onNotify('REQUEST_REFUSED', ({ data }) => data.method === 'forge' && this.checkQuestsStatus());
  }

  /**
   * Starts from the data of the login: watches the packs, fills in what is absent and begins the
   * online check.
   */
  override onInitialize() {
    super.onInitialize();
    const { itemData } = GameData;
    for (const pack of itemData.getItemPacks(QUEST_PACKS)) pack.onUpdate(this, this.checkHandItemQuests);
    this.refreshQuests();
    // Caller and method together identify the loop; onUninitialize passes the same pair to clear
    // it.
    clock.loop(null, ONLINE_CHECK, this, this.checkOnlineQuests);
  }

  override onUninitialize() {
    super.onUninitialize();
    clock.clear(null, this, this.checkOnlineQuests);
  }

  /**
   * Changes no quest by itself. The quest is stored when push 3602 arrives, so code after this
   * call must not expect to find it accepted.
   */
  accept(templateId: number, context?: DialogueContext | null): void {
    const template = GameConfig.getQuestsTemplate(templateId);
    if (template?.isSee()) this.getService(ProfileService).finishGuide(GUIDE_REVIEW, false);
    // A failed map room check ends the attempt before any request is sent.
    if (template?.isElfTreasure() && !this.getService(ElfTreasureService).checkMapRoom()) return;
    this.rpcOnce('questsRO', 'accept', [templateId, context?.actionMap ?? null]);
  }

  /** Hands a quest in. The option with which its dialogue ended may take the next one in the same step. */
  hand(templateId: number, context?: DialogueContext | null): void {
    // The walk goes on only if the quest is not the followed one and its template says so through
    // checkHandStopPath. An unknown template stops it too.
    const isFollowed = GameData.questsData.lastQuests?.templateId === templateId;
    if (isFollowed || !GameConfig.getQuestsTemplate(templateId)?.checkHandStopPath()) this.path.stopPath();
    // Zero means that no quest is to follow. A dialogue that ended with type 'accept' and value
    // '10000050' sends 10000050 as the third argument.
    const next = context?.params?.type === 'accept' ? Number(context.params.value) : 0;
    this.rpcOnce('questsRO', 'hand', [templateId, context?.actionMap ?? null, next]);
  }

  /** Reports something that only the client sees. A quest that wants it goes on with the server's answer. */
  clientCheck(key: string, params: unknown[] = []): void {
    // Without params this is NaN, which does no harm: the test of the needed ids is skipped when
    // params is empty.
    const target = Number(params[0]);
    // A quest wants the report if it is accepted, asks for this key, names the target among its
    // needs and has not collected it yet.
    const wants = (quests: Quests) =>
      quests.isAccepted() &&
      quests.getTemplate().needType === key &&
      (!params.length || quests.getTemplate().getNeedIds().includes(target)) &&
      !quests.collectPointIds.includes(target);
    // A wanted report goes out as a step, which setQuestsUpdate settles with
    // answered('clientCheck'). A report that no quest wants is still sent, but as a plain call.
    const isWanted = Object.values(GameData.questsData.questsDic ?? {}).some(wants);
    if (isWanted) this.rpcStep('questsRO', 'clientCheck', [key, params], params[0]);
    else this.rpc('questsRO', 'clientCheck', [key, params]);
  }

  /** Hands in a reached quest for which nobody waits, after the words that belong to it. */
  handFree(quests: Quests): void {
    // May be called repeatedly for the same quest: a hand request on its way or a dialogue already
    // open for this very object makes the call do nothing.
    const { templateId } = quests;
    const isOnItsWay = this.isAsked('hand', templateId) || GameData.questsData.dialogue?.quests === quests;
    if (!quests.endsAnywhere() || isOnItsWay) return;
    // Stopped before the dialogue opens, not just when hand is called, so the player stands still
    // while the words are said.
    this.path.stopPath();
    // The context of the finished dialogue is passed through to hand, so the option chosen there
    // can take the next quest. Without a dialogue it stays undefined.
    const hand = (context?: DialogueContext) => this.hand(templateId, context);
    const { handDialogue } = quests.getTemplate();
    // Zero or less stands for no closing words, and the quest is handed in at once.
    if (handDialogue <= 0) hand();
    else this.story.startDialogue(DialogueContext.create([handDialogue], hand, { showSkip: true, quests }));
  }

  /** The screen that held the quests back has closed: what has happened meanwhile is caught up. */
  checkQuestsStatus(): void {
    const { questsData } = GameData;
    // Must be cleared before the loop, or setQuestsUpdate would put each record straight back into
    // the queue.
    questsData.lockStatus = false;
    // splice(0) empties the queue and loops over the removed records. If one of them sets the lock
    // again, the rest are queued anew in the same order and nothing is lost.
    for (const { record, checkDrama } of questsData.lockParams.splice(0)) this.setQuestsUpdate(record, checkDrama);
  }

  /**
   * Applies one changed quest. The list push passes false for both flags, because it makes the
   * story and NPC checks once for the whole batch.
   */
  private setQuestsUpdate(record: QuestsRecord, checkDrama = true, checkNpc = true) {
    const { questsData } = GameData;
    // Settled even when the record is about to be held back, since the server has answered either
    // way.
    this.answered('clientCheck');
    if (questsData.lockStatus) {
      // checkDrama is kept with the record, so a quest from a list push does not start the story
      // check when it is played back.
      questsData.lockParams.push({ record, checkDrama });
      return;
    }
    // Before the login data has built the table there is nothing to update.
    if (!questsData.questsDic) return;
    // The old state has to be read before updateQuests runs; both the tip for a reached quest and
    // the tip for a find compare against it.
    const before = questsData.questsDic[record.templateId];
    const wasReached = !!before?.isCompassable();
    const oldPoints = before?.collectPointIds ?? [];
    const quests = questsData.updateQuests(record);
    // The table could not take the record. Players see nothing of this; the alert appears in debug
    // builds alone.
    if (!quests) {
      const text = `任务更新推送存在异步，请检查！<br>任务id:${record.templateId}`;
      if (ClientConfig.debug) AlertView.alert(new AlertContext(text));
      return;
    }
    const template = quests.getTemplate();
    const isReached = quests.isCompassable();
    // Once taken, a quest of this kind sets the player on his way by itself, but waits under WAY
    // until he is free.
    if (template.isElfTreasure() && !quests.isAcceptable()) {
      whenFree(WAY, () => this.path.pathQuests(quests.templateId));
    }
    // What is gathered piece by piece leads on to the next piece.
    const goesOn = isReached || (template.isCollect() && quests.collectPointIds.length > oldPoints.length);
    // After a fight it looks for the next step by itself.
    const isFought = !!GameData.fightData.fight;
    // A gathering quest that grows from two points to three passes this test though it is not yet
    // reached; a repeated push with the same three points does not. List updates and fights skip
    // it.
    if (checkDrama && goesOn && !isFought && template.checkPathQuest()) this.story.checkQuestsAndDrama();
    const moves = template.checkPathQuest() && !template.isElfTreasure();
    // The followed quest is left out here; any other quest of the story may be handed in on the
    // spot once the player has arrived.
    if (moves && quests !== questsData.getLastQuests()) {
      // The quest may be given up while the player is still walking, so its state is tested when
      // the wait ends and not now.
      whenArrived(quests, () => !quests.isDeclined() && this.handFree(quests));
    }

    // Shown on the change from not reached to reached. A second push with the same state gives no
    // second tip, while a quest unknown until now counts as not reached before.
    if (this.isOpenDaily(template) && isReached && !wasReached) TipsView.showAchieveTipView(quests);
    if (template.flags > 0) GuideView.check();
    this.questsUpdate(template);
    if (checkNpc) this.getService(PveSceneService).checkNpcQuests();
    this.checkFirstRechargeBubble(template, Quests.STATUS_COMPASSABLE);
    // Loaded while this quest is still running, so that the next one need not wait for its
    // pictures.
    AssetsUtil.preLoadQuest(template.next);
    this.announce(template, 'INN_TAKEOUT_QUESTS_UPDATE');
    this.checkCollectQuestsTip(oldPoints, quests);
  }

  /**
   * Stores the accepted quest, then announces it in the way its kind asks for. Quests accepted
   * outside the scene or with the silent flag are stored and followed up without a banner.
   */
  private setQuestsAccept(record: QuestsRecord) {
    this.answered('accept', record.templateId);
    // Updates still held back for this quest are older than this push. Played back later, they
    // would put an earlier state over it.
    GameData.questsData.dropHeld(record.templateId);
    const quests = GameData.questsData.updateQuests(record);
    if (!quests) return;
    const template = quests.getTemplate();
    const isShown = this.isSceneSelected() && !template.hasFlag(QuestsTemplate.FLAG_SILENT_ACCEPT);
    // Without a dream in progress its quest belongs to one that is just being left.
    if (isShown && this.isLeftDream(template)) return;
    // showAccept is reached only when isShown is true, and its result decides below whether the
    // tracker is told.
    const isNew = isShown && this.showAccept(quests);

    // Comes after the quest is stored, because the story chooses its next step from the stored
    // quests.
    if (template.checkPathQuest()) this.story.checkQuestsAndDrama();
    this.getService(PveSceneService).checkNpcQuests();
    if (template.id === QUEST_MILL) AssetsUtil.preLoadPvePoint(POINT_BEHIND_MILL);
    this.checkFirstRechargeBubble(template, Quests.STATUS_ACCEPTED);
    if (template.isInnTakeout()) {
      // Points the tracker at the accepted takeout instead of the main quest.
      this.notify('QUESTS_PATH_UPDATE_LAST_QUEST', GameData.innData.getAcceptedQuestsInnTakeout());
    }
    if (isNew) this.notify('QUESTS_PATH_UPDATE');
    this.announce(template, 'INN_TAKEOUT_QUESTS_ACCEPT');
  }

  /**
   * Finishes a quest after the server has confirmed it. What depends on finished quests, such as
   * features, chapters and the next story step, is worked out after finishQuests.
   */
  private setQuestsHand(templateId: number) {
    // Settled before the table is looked at, so handFree is not blocked for good when the quest is
    // no longer there.
    this.answered('hand', templateId);
    const { questsData, featureData, questsSeeInfoData } = GameData;
    questsData.dropHeld(templateId);
    const quests = questsData.questsDic?.[templateId];
    if (!quests) return;
    const template = quests.getTemplate();
    // The quest object stays usable afterwards, and the notices below still pass it on.
    questsData.finishQuests(quests);
    if (template.isMajor() && template.needType === 'fishCount') this.notify('FISH_VIEW_CLOSE');
    // Features are opened before the story check, so that check already sees what this quest has
    // unlocked.
    featureData.openFeatureList();
    if (this.isSceneSelected() && !template.hasFlag(QuestsTemplate.FLAG_SILENT_HAND)) {
      if (template.isMajor()) TipsView.showTextTweenEffect('quest_finish');
      else if (template.isTreasure()) this.branchQuestsUpdate(Banner.FINISH, quests);
    }
    if (template.checkPathQuest()) this.story.checkQuestsAndDrama();

    this.questsUpdate(template);
    this.getService(PveSceneService).checkNpcQuests();
    // Has to come before CHAPTER_UPDATE, whose listeners would otherwise read the old chapter
    // states.
    questsSeeInfoData.checkChapterStatus();
    this.getService(FeatureService).checkFeatureForeshow();
    if (template.isMajor() && questsSeeInfoData.getChapterByQuestsId(templateId)) this.notify('CHAPTER_UPDATE');
    this.notify('QUESTS_HANDED', quests);
    if (template.isInnTakeout()) TipsView.showTextTweenEffect('quest_update');
    this.checkFirstRechargeBubble(template, Quests.STATUS_FINISHED);
    this.checkFirstShare(templateId);
    this.announce(template, 'INN_TAKEOUT_QUESTS_UPDATE');
    if (templateId === LAST_OF_TUTORIAL) SDKManager.trackSdk('TUTORIAL_FINISH', {});
  }

  /** The player has given a quest up, or its time is over. */
  private setQuestsAbort(templateId: number) {
    const { questsData } = GameData;
    questsData.dropHeld(templateId);
    // It may have been done, and is to be done anew.
    delete questsData.finished[templateId];
    // Looked up after the finished mark is gone, so that mark is removed even for a quest which
    // the table no longer holds.
    const quests = questsData.questsDic?.[templateId];
    if (!quests) return;
    questsData.deleteQuests(quests);
    // Compared by identity: a walk towards another quest goes on undisturbed.
    if (questsData.pathQuests === quests) this.path.stopPath();
    this.questsUpdate(quests.getTemplate());
    this.getService(PveSceneService).checkNpcQuests();
    this.notify('QUESTS_PATH_UPDATE');
  }

  /**
   * Applies a batch with one follow-up at the end. Five daily quests lead to five updates and one
   * NPC check, and to no story check.
   */
  private setQuestsListUpdate(records: QuestsRecord[] = []) {
    for (const record of records) this.setQuestsUpdate(record, false, false);
    const { questsData } = GameData;
    // With the lock set, the records have just been queued, and their follow-up waits for
    // checkQuestsStatus.
    if (!records.length || !questsData.questsDic || questsData.lockStatus) return;
    // The quests of a new day are no reason to lead away who stands where he wanted to be.
    const isOfStory = records.some(({ templateId }) => GameConfig.getQuestsTemplate(templateId)?.checkPathQuest());
    if (isOfStory) this.story.checkQuestsAndDrama();
    this.getService(PveSceneService).checkNpcQuests();
  }

  /** The player has set out for a line of quests. */
  private setQuestsPathStatus(templateId: number) {
    // A dream quest gets null as its parent here and ends the method, as does a quest outside any
    // line.
    const quests = GameData.questsData.questsDic?.[templateId];
    const parent = quests && !quests.getTemplate().isDream() ? this.getParent(quests) : null;
    if (!quests || !parent) return;
    // Only this kind of line keeps a mark of being followed; it is set before update so that
    // listeners see it.
    if (parent instanceof QuestsSeeInfo) parent.doing = true;
    parent.update();
    if (!quests.getTemplate().hasFlag(QuestsTemplate.FLAG_SILENT_ACCEPT)) {
      TipsView.showQuestsUpdate(Banner.PATH, parent);
    }
    this.notify('QUESTS_PATH_UPDATE_LAST_QUEST', parent);
  }

  /**
   * A type without an entry falls back to an empty pair, so neither a notice nor a check follows.
   */
  private questsUpdate({ type }: QuestsTemplate) {
    const [notification, check] = this.followUps[type] ?? [];
    if (notification) this.notify(notification);
    check?.();
  }

  /** For the screens that list quests of many kinds. */
  private announce(template: QuestsTemplate, takeouts: NoticeOf) {
    this.notify('QUESTS_DREAM_INFO_UPDATE_LIST');
    this.notify('SHARPPLUS_QUESTS_UPDATE_LIST');
    this.notify('REVEL_QUESTS_LIST_UPDATE');
    // Sent whatever the kind of the quest, so a listener cannot conclude from it that a takeout
    // has changed.
    this.notify(takeouts);
    if (template.isTreasure()) Service.later(() => this.getService(OpenTreasureService).checkTip());
    if (template.isContest()) Service.later(() => this.getService(ContestService).checkContestQuests());
    if (template.isGameClub()) Service.later(() => this.getService(GameClubService).checkGameClubSign());
  }

  /** Tells the player of his new quest. True when lists mark it as new. */
  private showAccept(quests: Quests): boolean {
    // Each kind that has its own banner or text leaves early with false. What gets to the end is
    // marked as new.
    const template = quests.getTemplate();
    const { questsDreamData } = GameData;
    if (template.isMajor()) {
      TipsView.showTextTweenEffect('quest_update');
      return false;
    }
    if (template.isDream()) {
      // No banner breaks into a dream that is being played.
      if (!questsDreamData.dreamStart) TipsView.showQuestsUpdate(Banner.UPDATE, questsDreamData.getDoingDream());
      return false;
    }
    if (template.isSee()) {
      // A quest of this kind can arrive already fulfilled, and is flagged as reached before the
      // lists show it.
      if (quests.isCompassable()) quests.addFlag(Quests.FLAG_REACHED);
      if (this.isLaterOfEntry(quests)) {
        this.branchQuestsUpdate(Banner.UPDATE, quests);
        return false;
      }
    }
    // No return here on purpose of the flow: the banner is shown, the walk begins, and the quest
    // is marked as new as well.
    if (template.isElfTreasure()) {
      this.branchQuestsUpdate(Banner.PATH, quests);
      this.path.pathQuests(quests.templateId);
    }
    quests.addFlag(Quests.FLAG_NEW);
    return true;
  }

  /**
   * True when neither a started dream nor one in progress could own the quest.
   */
  private isLeftDream(template: QuestsTemplate): boolean {
    const { questsDreamData } = GameData;
    return template.isDream() && !questsDreamData.dreamStart && !questsDreamData.getDoingDream();
  }

  /**
   * If the entry's seeId is 500, quest 500 opens it and gives false, while quest 501 gives true
   * and gets a banner instead of the new mark. Without an entry the answer is false. The entry is
   * found by id but compared by templateId.
   */
  private isLaterOfEntry({ id, templateId }: Quests): boolean {
    const entry = GameData.questsSeeInfoData.getQuestsSeeInfoByQuestsId(id);
    return !!entry && entry.getSeeInfoQuestsTemplate().seeId !== templateId;
  }

  /**
   * Stays silent for a quest without a line, and for an elf treasure quest that is finished.
   */
  private branchQuestsUpdate(kind: number, quests: Quests) {
    const parent = this.getParent(quests);
    if (parent && !(quests.getTemplate().isElfTreasure() && kind === Banner.FINISH)) {
      TipsView.showQuestsUpdate(kind, parent);
    }
  }

  /** The line to which a quest beside the main story belongs. */
  private getParent(quests: Quests): QuestsParent | null {
    // The kinds are tried in turn and the first match decides. Main, daily and weekly quests fall
    // through to null, which callers take as nothing to show.
    const { questsSeeInfoData, questsDreamData, openTreasureData, questsElfTreasureData } = GameData;
    const template = quests.getTemplate();
    if (template.isSee()) return questsSeeInfoData.getQuestsSeeInfoByQuestsId(quests.id);
    if (template.isDream()) return questsDreamData.getDreamInfoByStage(template.dreamStage);
    if (template.isTreasure()) return openTreasureData.getFragmentByQuestsId(quests.id);
    return template.isElfTreasure() ? questsElfTreasureData.questsElfTreasure : null;
  }

  /** Says over the player's head what he has just found; one thing at a time. */
  private checkCollectQuestsTip(oldPoints: readonly number[], quests: Quests) {
    if (!quests.getTemplate().isCollect()) return;
    // With old points 1 and 2 and new points 1, 2 and 5, this leaves 5.
    const fresh = quests.collectPointIds.filter((id) => !oldPoints.includes(id));
    // Takes the first find of the type. If its showTip is off, nothing is said, even when another
    // find follows.
    const point = fresh.map((id) => GameConfig.getPvePointTemplate(id)).find((one) => one?.type === STONE);
    // A tip text of mere blanks counts as none, and the name of the point is used.
    if (point?.showTip) this.notify('QUESTS_COLLECT_TIP', point.tipInfo.trim() || point.name);
  }

  private checkFirstRechargeBubble({ id }: QuestsTemplate, status: number) {
    const bubble = FirstRechargeBubbleTemplate.getTemplateByQuest(id);
    // Without a bubble for the quest the left side is undefined and differs from the status, so
    // this one test covers that case too.
    if (bubble?.questStatus !== status || GameData.profile.firstRechargeTimes[FIRST_RECHARGE]) return;
    Service.later(() => this.getService(GiftService).setFirstRechargeBubble(bubble));
  }

  private checkFirstShare(templateId: number) {
    const { featureData, profile } = GameData;
    // Tested first, so for nearly every quest handed in the method ends here.
    if (templateId !== ConstantTemplate.getIntValue(SHARE_QUEST)) return;
    if (!featureData.isFeatureOpen(FeatureId.SHARE) || !profile.isFirstShare()) return;
    Service.later(() => {
      const service = this.getService(ShareService);
      service.offerFirstShare();
      service.checkBoxAwardTip();
    });
  }

  /** A daily or weekly quest whose award the player can already get at. */
  private isOpenDaily({ type }: QuestsTemplate): boolean {
    // Other types give false, and so does a daily or weekly quest whose feature is still closed.
    const { featureData } = GameData;
    if (type === QuestsTemplate.TYPE_DAILY) return featureData.isFeatureOpen(FeatureId.DAILY_QUESTS);
    return type === QuestsTemplate.TYPE_WEEK && featureData.isFeatureOpen(FeatureId.WEEKLY_QUESTS);
  }

  /**
   * Guards only banners and texts; the data is updated wherever the player is.
   */
  private isSceneSelected(): boolean {
    return GameData.featureData.selectedNavigate === FeatureId.SCENE;
  }

  /** What the login has brought, made ready for play. */
  private refreshQuests() {
    const { questsSeeInfoData, questsDreamData, dreamWakeData, dramaData, profile } = GameData;
    // The server may leave out what is empty. Chapters, dreams and memories are there before the player comes to them.
    if (!questsSeeInfoData.chapterList.length) questsSeeInfoData.setData([]);
    if (!questsDreamData.dreamInfoList.length) questsDreamData.setData({ dreams: [], stages: [] });
    if (!dreamWakeData.nodeList.length) dreamWakeData.setData([]);
    // Needs the chapter list, so it follows setData.
    questsSeeInfoData.checkChapterStatus();
    dramaData.init(profile.simpleData.finishDrama);
  }

  /** Things that quests ask for came or went. */
  private checkHandItemQuests() {
    // Unfinished quests count their items again before the NPCs are renewed, which then show the
    // new state.
    const quests = Object.values(GameData.questsData.questsDic ?? {});
    for (const one of quests) if (one.getTemplate().needType === 'handItemList' && !one.isFinished()) one.update();
    this.getService(PveSceneService).checkNpcQuests();
  }

  /** Asks again until the server has counted the minutes: one report may get lost. No button waits for it. */
  private checkOnlineQuests() {
    // Both sides are spans of time in the unit of MINUTE: a needNum of 5 is due once five minutes
    // have been counted.
    const isDue = (one: Quests) => one.getOnlineTime() >= one.getTemplate().needNum * MINUTE;
    // One quest is reported per round. While it stays in the list and is due, the next round
    // reports it again.
    const due = GameData.questsData.onlineQuestsList.find(isDue);
    if (due) this.rpc('questsRO', 'clientCheck', [due.getTemplate().needType, []]);
  }
}
