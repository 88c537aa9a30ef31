import { GameConfig } from '@/conf/GameConfig';
import { PointType, type PvePointTemplate } from '@/conf/pve/pve';
import { TipsView } from '@/core/ui';
import { Ease, Point, runCallback, type Sprite, Tween } from '@/engine';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { Astar } from '@/model/meta/pve/Astar';
import { BubbleData } from '@/model/meta/pve/BubbleData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import { DialogueCmd } from '@/modules/common/commands';
import { EquipExploreResultBuyCmd } from '@/modules/major/commands';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { screens } from '@/view';
import { PveSceneNavigateCmd } from '../commands';
import { PveSceneScreenShot } from './PveSceneScreenShot';
import { ScenePoints } from './ScenePoints';

const POINT_FIGHT = 1;
const STAMINA = 2000;

/** A point that is fought stays as it is, however long the fight lasts. */
const FIGHT_LOCK_MS = 120_000;
/** How long the fight's own screen needs until it covers the scene, and the scene to come back. */
const FADE_OUT_DELAY_MS = 100;
const FADE_OUT_MS = 200;
const FADE_IN_MS = 480;
const UPDATE_AFTER_FIGHT_MS = 600;
/** No guard goes after a player who has just fought. */
const PROTECTED_AFTER_LOSS_MS = 10_000;
const PROTECTED_AFTER_WIN_MS = 1000;
const GIVES_UP = 2;

const JOIN_DISTANCE = 300;

/** An action that keeps the player in a place. */
const PLACE_LOCKED = 10;
const WORLD = 1008;

const COLLECT_TIP = 7;
const SPOKEN = 9;
const SPOKEN_FOR_LONG_MS = 60_000;

/** Fights in the scene: the way into them and back, and everybody who has to wait meanwhile. */
export abstract class SceneFights extends ScenePoints {
  /** A fight of the scene shows. */
  protected fightMode = false;
  /** The fight that will show when the scene has faded out. */
  protected coming: FightRecord | null = null;

  override onRemove(): void {
    super.onRemove();
    // The player has left before it showed.
    if (this.coming) this.fights.showFight(this.coming);
  }

  attack(template: PvePointTemplate): void {
    const { questsData, pveData, profile } = GameData;
    const { strengthen, majorQuest } = template;
    if (strengthen > 0 && profile.getCd(STAMINA).getValue() < strengthen) {
      EquipExploreResultBuyCmd.start();
      return;
    }
    if (template.pre > 0 && !pveData.isPointPass(template.pre)) {
      TipsView.showAlert('前置關卡未通關');
      return;
    }
    if (majorQuest > 0 && !questsData.finished[majorQuest]) {
      const name = GameConfig.getQuestsTemplate(majorQuest)?.name ?? '';
      TipsView.showAlert(GameResource.getResource('完成主線任務-{0}後可繼續挑戰', name));
      return;
    }
    const figure = this.view.getPoint(template.id);
    if (!figure) return;
    this.turnToEachOther(template.id);
    figure.point.lockUpdate(FIGHT_LOCK_MS);
    this.view.pathTarget = null;
    this.fights.startFight(new FightParamsContext(POINT_FIGHT, { templateId: template.id }));
  }

  /** A guard has caught the player. */
  protected onConfirmFight(point: PvePoint): void {
    const { hero } = this;
    if (!hero || hero.locked || this.fightMode || this.isTold || hero.protectTime > DateUtil.now()) return;
    this.quests.stopPath();
    hero.setPath(null);
    if (point.isSceneBoxMonster()) this.openScaneBox(point.getTemplate());
    else this.attack(point.getTemplate());
    if (!hero.isPaused) point.spare();
  }

  /** The server has opened a fight of this scene. */
  protected onPveSceneFight(record: FightRecord): void {
    if (this.isGone) {
      this.fights.showFight(record);
      return;
    }
    this.fightMode = true;
    this.coming = record;
    this.showFight();
  }

  /** The picture of the scene comes nearer, and everybody in it fades away. */
  showFight(): void {
    if (this.isGone) return;
    const { view, hero } = this;
    const { contentLayer, dynamicLayer } = view;
    const shot = new PveSceneScreenShot(view.width, view.height + 600);
    contentLayer.addChildAt(shot, contentLayer.getChildIndex(dynamicLayer));
    if (hero) shot.setData(view.scene!, hero.x, hero.y);
    shot.flyOut();
    contentLayer.mouseEnabled = false;
    view.lockVisiable(true);
    const [fade, delay] = [FADE_OUT_MS, FADE_OUT_DELAY_MS].map((ms) => SpeedUtil.transformTime(ms));
    Tween.to(dynamicLayer, { alpha: 0 }, fade, Ease.sineInOut, () => this.onDynamicLayerFadeOut(), delay);
  }

  private onDynamicLayerFadeOut(): void {
    const { coming } = this;
    this.coming = null;
    if (!coming) return;
    this.view.pause = true;
    this.onUiStatusUpdate();
    this.fights.showFight(coming);
  }

  /** The scene is there again. */
  resumeView(): void {
    if (this.isGone) return;
    const { view, hero } = this;
    const { dynamicLayer, contentLayer } = view;
    this.fightMode = false;
    this.coming = null;
    Tween.clearAll(dynamicLayer);
    Tween.to(dynamicLayer, { alpha: 1 }, SpeedUtil.transformTime(FADE_IN_MS), Ease.sineInOut);
    view.pause = false;
    view.unlockVisiable();
    this.onUiStatusUpdate();
    contentLayer.mouseEnabled = true;
    const handNpc = GameData.questsData.majorQuests?.getTemplate().handNpc ?? 0;
    if (!hero?.path && handNpc > 0) this.checkDrama();
  }

  fightEnd(record: FightRecord): void {
    if (this.isGone) return;
    this.resumeView();
    const { view, hero } = this;
    const figure = view.getPoint(record.defender.playerId);
    const hasWon = (record.getResultAction()?.score ?? 0) > 0;
    if (figure) {
      const { point } = figure;
      if (!hasWon && point.getTemplate().guardType === GIVES_UP) point.stopFollow();
      point.unlockUpdate();
      view.timerOnce(UPDATE_AFTER_FIGHT_MS, this, this.updateScene);
    }
    if (hero) {
      const ms = hasWon ? SpeedUtil.transformTime(PROTECTED_AFTER_WIN_MS) : PROTECTED_AFTER_LOSS_MS;
      hero.protectTime = Math.max(hero.protectTime, DateUtil.now() + ms);
    }
    this.pve.fightEnd();
    this.checkSceneBoxLockEffect();
  }

  /** A fight against somebody whom a quest names. */
  protected attackNpcfightEnd(record: FightRecord): void {
    const { npcFightHandler } = GameData.pveData;
    GameData.pveData.npcFightHandler = null;
    this.fightEnd(record);
    if ((record.getResultAction()?.score ?? 0) > 0) runCallback(npcFightHandler);
  }

  /** Neither side of a fight that was left or never came is held any longer. */
  protected fightGiveUp(record: FightRecord): void {
    if (this.isGone) return;
    this.view.getPoint(record.defender.playerId)?.point.unlockUpdate();
    for (const guard of this.guards) guard.spare();
    this.resumeView();
  }

  /** The server has opened no fight. */
  protected setFightError(): void {
    if (this.isGone) return;
    for (const point of this.view.scene!.pointList) point.unlockUpdate();
    for (const guard of this.guards) guard.spare();
    if (this.fightMode) this.resumeView();
    this.fightGuPointResume();
  }

  /** What the fight has changed is seen a moment after the scene is back. */
  private updateScene(): void {
    const { view } = this;
    view.setNpcUpdate();
    view.updateNextFrame();
  }

  private get guards(): PvePoint[] {
    const { scene } = this.view;
    return scene?.pointList.filter((point) => point.available && point.isGuardPoint()) ?? [];
  }

  /** A fight is asked for or begins. */
  protected fightPointPause(): void {
    for (const guard of this.guards) guard.setPause();
    this.hero?.setPause();
    this.view.pathTarget = null;
  }

  /** The beaten one stays where it is: it is about to vanish. */
  protected fightPointResume(record: FightRecord): void {
    if (this.isGone) return;
    const beaten = record.giveUp || record.isLost() ? 0 : record.defender.playerId;
    for (const guard of this.guards) {
      if (guard.id !== beaten) guard.resume();
      guard.isFollow = false;
    }
    this.hero?.resume();
  }

  protected fightGuPointResume(): void {
    if (this.isGone) return;
    for (const guard of this.guards) {
      guard.resume();
      guard.isFollow = false;
    }
    this.hero?.resume();
  }

  /** A screen has opened behind which nobody may be attacked. */
  protected pointPause(): void {
    for (const guard of this.guards) {
      guard.stopFollow();
      guard.lockMove = true;
      guard.setPath(null);
    }
    this.view.pathTarget = null;
  }

  /** Guards that have just been set up know nothing of a screen that was open before them. */
  protected checkPointsLocked(): void {
    if (screens.isAny('lockPvePoint')) this.pointPause();
  }

  protected pointResume(): void {
    for (const guard of this.guards) guard.lockMove = guard.isFollow = false;
    this.view.pathTarget = null;
  }

  checkFollowEgg(): void {
    const { view, hero } = this;
    const scene = view.scene!;
    for (const id of Object.keys(scene.npcSpcPos).map(Number)) {
      const point = scene.pointMap[id];
      if (!point?.available || point.followRole || point.parentRole) continue;
      if (Astar.distance(point.x, point.y, hero!.x, hero!.y) > JOIN_DISTANCE) continue;
      const last = hero!.getLastFollower();
      last.followRole = point;
      point.parentRole = last;
      point.isEggNpcFollowing = true;
      this.pve.checkEggFollow(scene, true, DateUtil.now(), true);
      if (!point.path) point.setFollowPath(last);
    }
  }

  protected onMapClick(): void {
    const { scene } = this.view;
    if (!scene) return;
    if (!scene.isPass() && scene.getTemplate().fog) {
      TipsView.showAlert('需通關當前地圖才可查看小地圖');
      return;
    }
    PveSceneNavigateCmd.start();
  }

  abstract onUiStatusUpdate(): void;

  /** A tap on the map of the whole scene, given with the picture that was tapped. */
  protected onMapNavigateClick(content: { mouseX: number; mouseY: number; width: number; height: number }): void {
    if (!this.hero) return;
    this.view.pathOnMap(content);
    GameData.questsData.pathEffect = 'auto_path';
    TipsView.addLoopEffect('auto_path');
    this.hero.lastMoveCheckTime = DateUtil.now();
  }

  protected onWorld(): void {
    if (GameData.questsData.isPathLock()) return;
    TipsView.removeLoopEffect('auto_path');
    this.quests.stopPath();
    if (!GameData.pveData.currScene || this.checkAction()) this.profiles.openFeature(WORLD);
  }

  /** Whether the player may leave the place. If not, he is told why. */
  protected checkAction(): boolean {
    const { simpleData } = GameData.profile;
    const place = this.view.scene?.getTemplate().place ?? 0;
    for (const id of Object.keys(simpleData.placeStatus).map(Number)) {
      const action = GameConfig.getQuestsActionTemplate(id);
      const target = GameConfig.getPvePlaceTemplate(Number(action?.target));
      if (action?.action !== PLACE_LOCKED || target?.id !== place) continue;
      const dialogue = simpleData.getPlaceLockedDialogue(id);
      if (dialogue <= 0) continue;
      DialogueCmd.start(DialogueContext.create([dialogue]));
      return false;
    }
    return true;
  }

  /** Says over the player's head what he has just found. */
  protected onShowTipNotif(text: string): void {
    const role = this.isGone ? null : this.view.role;
    if (!role) return;
    this.sayOver(role, text, COLLECT_TIP, BubbleData.COLLECT_TIP_CONTINUE_TIME);
  }

  protected showDialogueBubble(name: string, bubbleId: number, handler: () => void): void {
    const role = this.isGone ? null : this.view.getRoleViewByName(name);
    const template = GameConfig.getDialogueBubbleTemplate(bubbleId);
    if (!role || !template) return;
    const { content, duration, effect } = template;
    this.sayOver(role, content, SPOKEN, duration || SPOKEN_FOR_LONG_MS);
    if (!effect) return;
    role.addEffect(effect, duration > 0).once('RECOVERED', this, handler);
    if (duration > 0) role.timerOnce(duration, role, role.removeEffect, [effect]);
  }

  private sayOver(role: NonNullable<typeof this.view.role>, text: string, kind: number, ms: number): void {
    role.clearBubble();
    const now = DateUtil.now();
    role.roleData!.bubbleData = Object.assign(new BubbleData(), {
      dialogueType: kind,
      dialogueContent: text,
      dialogueStartTime: now,
      dialogueEndTime: now + ms,
    });
    role.drawBubble();
  }

  /** Some boxes open only when nobody is left to fight. */
  protected checkSceneBoxLockEffect(): void {
    for (const box of this.view.scene?.getPoints(PointType.BOX) ?? []) box.update();
  }

  /** The scene is on the map now: lights fly there. */
  protected onClearanceFly(): void {
    const { view } = this;
    if (this.isGone || !view.visible) return;
    const map = view.miniMapView.mapContent;
    const from = new Point(view.width / 2, view.height / 2);
    const to = map.localToGlobal(new Point(map.width / 2, map.height / 2 + 20));
    const layer = this.popupLayer;
    TipsView.showFlyEffect(from, to, () => this.showMiniMapBoom(), layer, {
      count: 30,
      burstMs: 100,
      flyMs: 320,
      delay: 860,
    });
  }

  protected abstract get popupLayer(): Sprite;

  private showMiniMapBoom(): void {
    if (this.isGone || !this.view.visible) return;
    const { mapLayer, mapContent: map } = this.view.miniMapView;
    TipsView.showEffect('tavern_open_card', mapLayer, map.width / 2 + 2, map.height / 2 + 16, { scale: 1.4 });
  }
}
