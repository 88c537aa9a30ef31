import { resumeGames } from '@/component/scene/resumeGames';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { InnFeature } from '@/conf/inn/InnConstants';
import { Service } from '@/core/mvc';
import { reportFault, Stage } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { GameData } from '@/model/meta/GameData';
import { INN_SOUND } from '@/model/meta/profile/ProfileSimpleData';
import { Astar } from '@/model/meta/pve/Astar';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { PROLOGUE } from '@/model/meta/pve/DramaData';
import { UIStatus } from '@/model/meta/UIStatus';
import { AchieveNewsService } from '@/model/service/common/achieve/AchieveNewsService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { PveFindsService } from '@/model/service/pve/pve/PveFindsService';
import { PveSceneService } from '@/model/service/pve/pve/PveSceneService';
import { PveSurpriseService } from '@/model/service/pve/pve/PveSurpriseService';
import { ClanCmd } from '@/modules/clan/commands';
import { page } from '@/platform/page';
import { DateUtil } from '@/utils/DateUtil';
import { ScenePart } from './ScenePart';

const PVE_SCENE = 1;

const SCENE_NAME_DELAY_MS = 100;
const BEFORE_END = 10;

declare module '@/core/mvc' {
  interface Notifications {
    PVE_SCENE_VIEW_REGISTER: undefined;
  }
}

/** The player comes into the scene: something may be said first, then he walks in, and only then does the game go on. */
export class SceneArrival extends ScenePart {
  override listNotify(): void {
    this.hear('DIALOGUE_LEFT', ({ dialogues }) => {
      const { visible, context } = this.view;
      if (!visible && dialogues[0] === context.showDialogue) this.walkIn();
    });
  }

  begin(): void {
    const { view } = this;
    const { showDialogue } = view.context;
    if (showDialogue <= 0) {
      this.walkIn();
      return;
    }
    view.visible = false;
    // Also when the dialogue can't be had.
    const end = () => this.walkIn();
    const context = DialogueContext.create([showDialogue], end, { showSkip: true, callBackImmediately: true });
    this.getService(QuestsStoryService).startDialogue(context);
  }

  private walkIn(): void {
    const { view, hero } = this;
    if (this.isGone) return;
    const { context } = view;
    view.visible = true;
    const { targetPos } = context;
    const path = targetPos && hero && view.scene!.map?.findPath(hero.x, hero.y, targetPos.x, targetPos.y);
    if (!path || !Astar.cutPath(path, BEFORE_END)) {
      this.end();
      return;
    }
    this.hold();
    hero.setPath(path);
  }

  get isWalkingIn(): boolean {
    return !!this.view.context.targetPos && this.view.visible;
  }

  /** The player is there. A step that fails doesn't hold up the others. */
  end(): void {
    this.free();
    this.view.context.targetPos = null;
    GameData.profile.sceneType = PVE_SCENE;
    for (const step of this.steps) {
      try {
        step();
      } catch (fault) {
        reportFault(fault, 'the arrival in a scene');
      }
    }
  }

  /** All that the scene does with him, in its order. */
  private get steps(): (() => void)[] {
    const { profile, uiStatus, featureData, pveData } = GameData;
    const { screen } = this;
    const finds = this.getService(PveFindsService);
    const scene = this.view.scene!;
    let music = scene.getTemplate().sound;
    return [
      () => screen.followPlayer(),
      () => this.tellName(),
      () => {
        uiStatus.addSceneFlag(UIStatus.SCENE_FLAG_PVE);
        uiStatus.refresh();
      },
      () => screen.bubbles.check(),
      () => screen.followers.report(),
      () => profile.level === 1 && page.postAccessLog?.('onEnterFirstScene', `fps=${Stage.frameRate}`),
      // A page that he has opened on the way lies over the scene, and keeps its mark.
      () => featureData.leaveNavigate(InnFeature.INN),
      () => (music = this.openScreen(pveData.pveScenePopupFeature) ?? music),
      () => this.notify('PVE_SCENE_VIEW_REGISTER'),
      () => SoundUtil.playMusicTemplate(music),
      resumeGames,
      () => this.getService(QuestsService).clientCheck('pveScene', [scene.templateId]),
      () => this.getService(QuestsStoryService).checkQuestsAndDrama(false),
      () => this.getService(QuestsPathService).checkPath(),
      () => DateUtil.onTimer(this, () => finds.checkPveShine()),
      () => finds.checkPveShine(),
      // Who somebody is that follows him stands in a sheet that comes later.
      () => Service.later(() => this.getService(PveSurpriseService).checkFollowSurprise()),
      () => scene.onUpdate(this, () => screen.boxes.updateLocks()),
      () => void (pveData.isReconnect = false),
      () => this.getService(PveSceneService).checkSceneList(),
      () => this.getService(AchieveNewsService).checkAchieveList(),
      () => screen.treasures.showCompass(),
    ];
  }

  /** Now that he stands where he stays: it hangs beside him. */
  private tellName(): void {
    const { view } = this;
    if (GameData.pveData.isReconnect || !GameData.dramaData.finished[PROLOGUE]) return;
    view.timerOnce(SCENE_NAME_DELAY_MS, view, view.showSceneName);
  }

  /** Opens the screen for which the player came. Gives the music that belongs to it. */
  private openScreen(feature: number): number | null {
    if (feature === FeatureId.CLAN_FOREST) {
      ClanCmd.start(FeatureId.CLAN_FOREST);
      const { fairySound } = GameData.profile.simpleData;
      return GameConfig.getFairySoundTemplate(fairySound[INN_SOUND])?.sound ?? null;
    }
    if (feature > 0) this.getService(FeatureService).openFeature(feature, null, false);
    return null;
  }
}
