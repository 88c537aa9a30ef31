import type { RoleView } from '@/component';
import { PathTarget } from '@/component/scene';
import { GameConfig } from '@/conf/GameConfig';
import { PointType, type PvePointTemplate } from '@/conf/pve/pve';
import { GuideView, ProgressView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import { ItemUseService } from '@/model/service/common/item/ItemUseService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { takeLead } from '@/model/service/common/quests/stage';
import { PveFindsService } from '@/model/service/pve/pve/PveFindsService';
import { PveSceneService } from '@/model/service/pve/pve/PveSceneService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { DialogueCmd } from '@/modules/common/commands';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { ScenePart } from './ScenePart';

/** Kinds of roles that the player walks up to. */
const PEOPLE = [5, 13, 15, 19, 20, 21, 25];

/**
 * The hero's way, from top to bottom: who sends him, what he comes by, who ends it, and what he does where he arrives. The view
 * finds the way, walks it, and keeps in mind what for.
 */
export class SceneWalk extends ScenePart {
  private readonly pve = this.getService(PveSceneService);
  private readonly quests = this.getService(QuestsPathService);
  private readonly profiles = this.getService(ProfileService);

  override listNotify(): void {
    const { view } = this;
    view.on('IGNORED_CLICK', this, () => GuideView.check());
    // The player sends him, which ends all that the game had begun; or the automatic way does.
    view.on('ROLE_MOVE_CLICK', this, this.onGround);
    view.on('POINT_CLICK', this, this.onPoint);
    view.on('STATUS_CLICK', this, this.onPoint);
    view.on('DYNA_CLICK', this, this.onFigure);
    this.hear('PVE_MAP_NAVIGATE', (map) => this.onMap(map));
    this.hear('PVE_PATH_NPC', (id) => this.onSentTo(id));
    this.hear('PATH_TO_POINT', ({ x, y, id, type }) => view.pathPlace(x, y, id, type));
    // On his way.
    view.on('ROLE_MOVE_START', this, this.onStart);
    view.on('ROLE_MOVE', this, this.onStep);
    // He is stopped, or arrives.
    this.hear('PATH_STOP', () => this.halt());
    view.on('ROLE_MOVE_END', this, this.arrive);
  }

  private onGround(): void {
    const { questsData } = GameData;
    ProgressView.stop();
    questsData.majorQuests?.clearGuideFlag();
    GuideView.check();
    if (questsData.isLed) takeLead();
    else questsData.goElsewhere();
    TipsView.hideBlackAlertAlways();
    const template = this.view.scene?.getTemplate();
    if (template?.type === 1) this.profiles.logProfileClick(2, template.id, template.name);
  }

  private onPoint(point: PvePoint): void {
    const { view, hero } = this;
    if (!hero || hero.locked || !point.available) return;
    takeLead();
    ProgressView.stop();
    if (!view.findWay(point)) TipsView.showAlert('從這裡過不去');
    else if (!this.screen.gears.walkTo(point) && PEOPLE.includes(point.pointType)) view.pathNpc(point.id);
    if (!view.scene?.pointMap[point.id]) return;
    if (point.isGuardPoint() && hero.path) view.pathTarget = point;
    this.logClick(point);
  }

  private logClick({ pointType, id }: PvePoint): void {
    const template = GameConfig.getPvePointTemplate(id);
    const type = pointType === 20 || pointType === 21 ? 5 : template?.type === 5 ? 6 : template?.type === 9 ? 7 : 0;
    if (type && template) this.profiles.logProfileClick(type, template.id, template.name);
  }

  /** A tap on what lies here only for a while. */
  private onFigure({ id, x, y, pointType }: RoleData): void {
    const { view, hero } = this;
    if (!hero || hero.locked) return;
    takeLead();
    ProgressView.stop();
    const rumour = Object.values(GameData.guData.guRumorMap).find((one) => one.getRoleData().id === id);
    if (pointType === RoleData.TYPE_MINE) view.pathMine(-id);
    else if (pointType === RoleData.TYPE_SHINE) view.pathPlace(x, y, id, PathTarget.SHINE);
    else if (rumour) view.pathPlace(x, y, rumour.id, PathTarget.GU_RUMOUR);
  }

  /** A tap on the map of the whole scene, given with the picture that was tapped. */
  private onMap(picture: { mouseX: number; mouseY: number; width: number; height: number }): void {
    if (!this.hero) return;
    takeLead();
    GameData.questsData.pathEffect = 'auto_path';
    TipsView.addLoopEffect('auto_path');
    // Whoever stands there already arrives at once.
    this.view.pathOnMap(picture);
  }

  /** The automatic way names somebody of the scene, a rumour, or the tracking map that shows a place in it. */
  private onSentTo(id: number): void {
    const { pointX, pointY = 0 } = this.getService(ItemUseService).getElfTreasureItemById(id)?.instance ?? {};
    const teller = GameData.questsData.pathType === 'guRumor' && GameData.guData.guRumorMap[id]?.getRoleData();
    if (teller) this.view.pathPlace(teller.x, teller.y, id, PathTarget.GU_RUMOUR);
    else if (pointX === undefined) this.view.pathNpc(id);
    else this.view.pathPlace(pointX, pointY, id, PathTarget.ELF_TREASURE);
  }

  private onStart({ roleData: hero }: RoleView): void {
    // A drama tells the way at its end.
    if (!hero?.dramaMoving) this.getService(PveService).move(hero?.path ?? []);
  }

  /** What he comes by may stop him. */
  private onStep(): void {
    const { hero, screen } = this;
    if (!hero || hero.locked || hero.dramaMoving) return;
    screen.followers.join();
    if (!GameData.questsData.isPathLock()) {
      screen.dramas.check();
      screen.treasures.check();
      screen.events.check();
      screen.bubbles.check();
      screen.gears.checkFootSwitch();
      if (hero.locked) return;
      screen.people.checkSpeakers();
    }
    // Whoever was stopped on his way stands in an exit by chance.
    if (hero.path && !screen.isTold) screen.exits.check();
  }

  private halt(): void {
    this.hero?.halt();
    this.view.pathTarget = null;
  }

  private arrive(): void {
    const hero = this.hero!;
    if (hero.dramaMoving) return;
    if (hero.speedable && !SpeedUtil.roleSpeedEnable) hero.removeSpeedStatus();
    if (GameData.questsData.pathEffect === 'auto_path') this.quests.removePathEffect();
    if (this.view.context.targetPos) {
      this.screen.arrival.end();
      return;
    }
    if (hero.locked) {
      this.quests.stopPath();
      return;
    }
    const { pathTarget, pathTargetType } = hero;
    // What has been reached is no target any more: the next step may lead into an exit.
    hero.pathTarget = hero.pathTargetType = 0;
    this.view.pathTarget = null;
    this.act(pathTargetType, pathTarget);
    this.screen.treasures.showCompass();
  }

  /** Does what he has come for. */
  private act(type: number, id: number): void {
    const { gears, gathering, events, exits, people } = this.screen;
    const { gearList, pointMap, transportMap } = this.view.scene!;
    const template = type === PathTarget.POINT && GameConfig.getPvePointTemplate(id);
    if (template) this.meet(template);
    else if (type === PathTarget.DIALOGUE) {
      if (GameConfig.getDialogueTemplate(id)) DialogueCmd.start(DialogueContext.create([id]));
    } else if (type === PathTarget.SHINE) this.getService(PveFindsService).receiveShine(id);
    else if (type === PathTarget.GEAR) gears.ride(gearList[id]);
    else if (type === PathTarget.GEAR_TO_FACE) gears.face(gearList[id]);
    else if (type === PathTarget.GEAR_TO_OPEN) gears.turn(pointMap[id]);
    else if (type === PathTarget.TRANSPORT) gears.transport(transportMap[id]);
    else if (type === PathTarget.MINE) gathering.dig(GameData.openWeaponData.mineObject?.[id]);
    else if (type === PathTarget.ELF_TREASURE) events.track(id);
    else if (type === PathTarget.GU_RUMOUR) events.hearRumour(id);
    else {
      exits.check();
      people.checkNoticed();
    }
  }

  /** The player stands before somebody or something, or in an exit. */
  meet(template: PvePointTemplate): void {
    const { screen } = this;
    if (screen.isTold || screen.people.isAsking) return;
    if (template.isEntry()) {
      screen.exits.leave(template);
      return;
    }
    const { pathType, pathQuests, pathHandler, pathTarget } = GameData.questsData;
    // A quest has sent him elsewhere since he set out: a talk would go along into the next scene.
    if (pathType && [pathTarget].flat().at(-1) !== template.id) return;
    screen.people.turnToEachOther(template.id);
    if (!pathType) {
      this.work(template);
      return;
    }
    // With a path still set no exit works, and whatever starts now would be stopped with it.
    this.quests.stopPath();
    if (pathQuests) screen.quests.goOn(template, pathQuests, pathHandler);
    else screen.people.address(template.id, pathHandler);
  }

  /** The player has come by himself. */
  private work(template: PvePointTemplate): void {
    const { fights, boxes, gears, gathering, stones, quests, people } = this.screen;
    const { id, type, dialogues, surprise } = template;
    const gathers = gathering.findQuests(id);
    if (template.isPoint()) fights.attack(template);
    else if (template.isBranchPoint()) this.pve.attackBranchQuests(template);
    else if (type === PointType.BOX) boxes.open(template);
    else if (type === PointType.PUSH_BOX) gears.push(template);
    else if (gathers) quests.workAt(template, gathers);
    else if (type === PointType.GATHERED && surprise > 0) gathering.gather(template);
    else if (type === PointType.GATHERED && dialogues.length) stones.approach(template);
    else people.address(id);
  }
}
