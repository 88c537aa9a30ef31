/*
 * Decides what follows when a drama has ended, and keeps the people who walk behind the player in
 * line. A finished drama is first recorded, then its template leads to a walk, a talk, another
 * scene or the general check for quests and dramas. Changes of the followers arrive with a quest
 * or a drama; both pass through followersChanged, which stores the new list, rebuilds the chain in
 * the scene and tells the player who came or left. The chain is rebuilt from
 * profile.commonData.followList, so that list must be set before refreshFollowAssets is called.
 */
import { GameConfig } from '@/conf/GameConfig';
import type { DramaTemplate, FollowChange } from '@/conf/pve/DramaTemplate';
import type { PvePointTemplate } from '@/conf/pve/pve';
import type { Answers } from '@/core/mvc';
import { GameApp, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { Quests } from '@/model/meta/quests/Quests';
import { UIStatus } from '@/model/meta/UIStatus';
import { AchieveService } from '@/model/service/common/achieve/AchieveService';
import { ShareService } from '@/model/service/common/favor/ShareService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { NameCmd } from '@/modules/common/commands';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { GameResource } from '@/utils/GameResource';
import { QuestsDreams } from './QuestsDreams';
import { Banner } from './QuestsRecords';

/**
 * Values of a drama's action. With any value but these two, leadOn makes the general check.
 */
const THEN_TALK = 1;
const THEN_WALK = 2;
const MAJOR_DRAMA = 1;
const DREAM_DRAMA = 3;
/**
 * Tells checkShareNode that the id passed with it belongs to a drama.
 */
const SHARE_DRAMA = 2;

/**
 * The pointType that marks a role made here as one who follows.
 */
const FOLLOWER = 16;

declare module '@/core/mvc' {
  interface Answers {
    1038: number; // the drama that has ended
    1043: [followers: number[], questsId: number, status: number];
    1045: number[]; // dialogues that count as seen
    1048: [followers: number[], dramaId: number];
  }
  interface Notifications {
    DRAMA_FINISHED: undefined;
  }
}

/** Dramas end and lead on, and people follow the player. */
export abstract class QuestsStory extends QuestsDreams {
  /**
   * super comes first, so the handlers of the parent class are bound as well.
   */
  override onRegister() {
    super.onRegister();
    this.onRpc(1038, this.setFinishDrama);
    this.onRpc(1043, this.setFollow);
    this.onRpc(1045, this.setFinishDialgue);
    this.onRpc(1048, this.setDrameFollow);
  }

  /** The server knows that a drama has ended, and the story goes on as its sheet says. */
  setFinishDrama(dramaId: number): void {
    const { dramaData, uiStatus } = GameData;
    // Releases the request before anything can start the next drama.
    this.answered('finishDrama', dramaId);
    // Listeners are told before dramaData.finish runs, so the drama is not yet recorded by this
    // method when they are called.
    this.notify('DRAMA_FINISHED');
    dramaData.finish(dramaId);
    // Asked before the story leads on, so the naming flag is already set when the next step is
    // looked for.
    this.checkNameCreate();
    const template = GameConfig.getDramaTemplate(dramaId);
    if (template) this.leadOn(template);
    else this.checkQuestsAndDrama();
    if (template) this.showDramaEffect(template);

    uiStatus.update();
    AssetsUtil.preLoadNextDrama();
    this.getService(AchieveService).checkAchieveList();
    TipsView.checkShowAchieve();
    TipsView.checkShowFollowAlert();

    // Set just for the duration of checkShareNode and then cleared, so a reader that runs later
    // finds 0.
    dramaData.lastFinishedRepeatDrama = dramaId;
    this.getService(ShareService).checkShareNode(SHARE_DRAMA, dramaId);
    dramaData.lastFinishedRepeatDrama = 0;
  }

  /** Asks a new player for his name, as soon as the main view stands. */
  checkNameCreate(playBegins = !!GameApp.getInstance().mainView): void {
    // The default is worked out at each call: without a main view nothing is asked.
    const { profile, uiStatus } = GameData;
    if (!playBegins || profile.name || uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_NAMING)) return;
    // The flag is raised before the command starts and keeps a second call from opening the naming
    // again.
    uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_NAMING);
    NameCmd.start();
  }

  private leadOn(template: DramaTemplate) {
    if (template.action === THEN_WALK) this.startPath('npc', Number(template.target));
    else if (template.action === THEN_TALK) this.leadToTalk(template.target);
    else this.checkQuestsAndDrama(true, template.hasPathFlag());
  }

  private leadToTalk(target: string) {
    // '1001#2#300' gives scene 1001, entry 2 and dialogue 300. '1001' alone gives entry 0 and no
    // dialogue, and the scene is entered at once.
    const [scene, entry = 0, dialogue] = target.split('#').map(Number);
    if (!dialogue) {
      this.getService(PveService).enter(scene, entry);
      return;
    }
    // Runs after the talk, so the next step is not looked for while words are still being said.
    const next = () => this.checkQuestsAndDrama();
    const arrive = () => this.finishDramaCallBack(scene, entry);
    const layer = GameApp.getInstance().tipLayer;
    this.startDialogue(DialogueContext.create([dialogue], next, false, null, null, arrive, layer));
  }

  /** The words after a drama are said, and the player stands where they belong. */
  private finishDramaCallBack(scene: number, entry: number) {
    // A player who is already in the scene is not made to enter it again.
    if (GameData.pveData.currScene?.templateId !== scene) this.getService(PveService).enter(scene, entry);
  }

  /**
   * The flag for an update wins over the flag for a finish. A dream drama shows its dream's
   * banner, or nothing if its stage has no dream.
   */
  private showDramaEffect(template: DramaTemplate) {
    const dream = GameData.questsDreamData.getDreamInfoByStage(template.dreamStage);
    const isDream = template.type === DREAM_DRAMA;
    if (template.hasQuestsUpdateEffectFlag()) {
      if (!isDream) this.showTextEffect('quest_update');
      else if (dream) TipsView.showQuestsUpdate(Banner.UPDATE, dream);
    } else if (template.hasQuestsFinishEffectFlag()) {
      // A finished main drama shows the text of an update, since the main story goes on.
      if (!isDream) this.showTextEffect(template.type === MAJOR_DRAMA ? 'quest_update' : 'quest_finish');
      else if (dream) this.showDreamFinish(dream, GameData.questsDreamData.dreamStageMap[template.dreamStage]);
    }
  }

  protected showTextEffect(key: string) {
    TipsView.showTextTweenEffect(AssetsUtil.getTextEffectUrl(key), 'text_normal_bomb');
  }

  /** Words without speakers are seen once, and the server has noted these. */
  private setFinishDialgue(ids: number[] = []) {
    const { simpleData } = GameData.profile;
    // The set keeps an id that is reported twice from being stored twice.
    simpleData.finishDialogues = [...new Set([...simpleData.finishDialogues, ...ids])];
  }

  /** Makes those who follow the player walk behind him in their order. */
  refreshFollowAssets(): void {
    const { pveData, profile } = GameData;
    const scene = pveData.currScene;
    const own = scene?.role;
    if (!scene || !own) return;
    // Doubles and ids without a template are dropped, as either would break the chain.
    const ids = [...new Set(profile.commonData.followList)].filter((id) => GameConfig.getPvePointTemplate(id));
    // Those who followed until now and are missing from the new list leave the scene before the
    // chain is built.
    for (const { id } of pveData.followList) if (!ids.includes(id)) scene.playerExit(id);
    let front = own;
    // Cleared first, so that an empty list leaves no one tied to the player.
    front.followRole = null;
    // Each role is tied to the one before it. For followers 7 and 9 the player leads 7, and 7
    // leads 9, whose own followRole stays null.
    pveData.followList = ids.map((id) => {
      const known = scene.getPlayer(id);
      const role = known ?? this.makeFollower(GameConfig.getPvePointTemplate(id)!);
      front.followRole = role;
      role.parentRole = front;
      role.followRole = null;
      // As front moves down the chain, a hidden player hides everyone behind him.
      if (front.hasFlag(RoleData.FLAG_HIDDEN)) role.addFlag(RoleData.FLAG_HIDDEN);
      // Someone already in the scene keeps his place; only a newcomer is set down by the one in
      // front.
      if (!known) {
        role.initPosition(front);
        scene.playerEnter(role);
      }
      if (front.path) role.setFollowPath(front);
      front = role;
      return role;
    });
  }

  private makeFollower({ id, name, assets }: PvePointTemplate): RoleData {
    const role = new RoleData();
    Object.assign(role, { id, name, bodyAssets: assets, pointType: FOLLOWER });
    Object.assign(role, { colorName: '#ffff99', colorNameBorder: '#a00f00' });
    // Both actions are loaded ahead, as a follower needs them as soon as the player stops or
    // walks.
    for (const action of ['stand', 'run']) AssetsUtil.preLoadRole({ bodyAssets: assets, action });
    return role;
  }

  /** Somebody joins or leaves with a quest. */
  private setFollow([followList, questId, status]: Answers[1043]) {
    const template = GameConfig.getQuestsTemplate(questId);
    // Only acceptance and finish have changes to announce. With another status the list is still
    // replaced, but no notice appears.
    const changes: Record<number, readonly FollowChange[] | undefined> = {
      [Quests.STATUS_ACCEPTED]: template?.acceptFollow,
      [Quests.STATUS_FINISHED]: template?.finishFollow,
    };
    this.followersChanged(followList, changes[status] ?? []);
  }

  private setDrameFollow([followList, dramaId]: Answers[1048]) {
    this.followersChanged(followList, GameConfig.getDramaTemplate(dramaId)?.finishFollow ?? []);
  }

  /** Others follow the player now, and he is told who has come and gone. */
  followersChanged(followList: number[] | null, changes: readonly FollowChange[]): void {
    // null means that nobody follows any more.
    GameData.profile.commonData.followList = followList ?? [];
    this.refreshFollowAssets();
    // A weight of 0 marks someone who leaves, any other weight someone who joins.
    const joining = changes.filter(({ weight }) => weight !== 0);
    const leaving = changes.filter(({ weight }) => weight === 0);
    const notices = [
      GameResource.getResource('<#b>{0}<#n>加入隊伍', namesOf(joining)),
      GameResource.getResource('<#b>{0}<#n>離開隊伍', namesOf(leaving)),
    ];
    // The index pairs each notice with its group. If one person joins and nobody leaves, the
    // second notice has no names and is dropped.
    const text = notices.filter((_, i) => namesOf([joining, leaving][i])).join(',');
    if (!text) return;
    // Shown when the drama has ended.
    if (GameData.dramaData.drama) TipsView.followAlert = text;
    else TipsView.showFollowAlert(text);
  }
}

/**
 * A point without a template yields an empty list, which flatMap swallows, so no gap appears
 * between the commas.
 */
const namesOf = (changes: readonly FollowChange[]) =>
  changes.flatMap(({ value }) => GameConfig.getPvePointTemplate(value)?.name ?? []).join(',');
