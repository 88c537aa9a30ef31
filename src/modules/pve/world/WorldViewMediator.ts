import { GameConfig } from '@/conf/GameConfig';
import type { PveSceneTemplate } from '@/conf/pve/pve';
import { TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import type { DemonBoss } from '@/model/meta/pve/DemonBoss';
import { UIStatus } from '@/model/meta/UIStatus';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { takeLead } from '@/model/service/common/quests/stage';
import { DemonService } from '@/model/service/pve/pve/DemonService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { DemonDetailCmd } from '@/modules/major/commands';
import { AbstractPopupMediator } from '@/view';
import { PvePlaceCmd } from '../commands';
import type { WorldView } from './WorldView';

/** What the hero's walk leads to. */
const TO_PLACE = 2;
/** He stops so far before a demon. */
const BEFORE_DEMON = 100;

const DEMON_GONE = '妖魔已被其他玩家擊敗，請等待妖魔復活。';

/** Leads the hero over the world map: into the place where he arrives, or up to a demon. */
export class WorldViewMediator extends AbstractPopupMediator<WorldView> {
  /** Quests, the buttons at the sides and the chat float over the map as they do over a scene. */
  override hideSurface = false;
  override hideChat = false;
  override hideNoticeFeature = true;
  override hidePlotArea = true;
  override hideFeatureForeshow = true;
  override lockPvePoint = true;
  override closeWhenDialogueCreate = false;

  /** Where the automatic way leads. */
  private pathScene: PveSceneTemplate | null = null;
  private pathDemon: DemonBoss | null = null;
  /** Walks to demons end at their screen, not in a fight, from a tap on one until a tap on the ground. */
  private isClickDemon = false;

  private readonly pve = this.getService(PveService);
  private readonly quests = this.getService(QuestsPathService);

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('ROLE_MOVE_END', this, this.onRoleMoveEnd);
    view.on('ROLE_MOVE_CLICK', this, this.onRoleMoveClick);
    view.on('POINT_CLICK', this, this.onPointClick);
    view.on('E_BOSS_ATTACK', this, this.onDemonClick);
    view.on('PLACE_CLOUD', this, (placeId: number) => this.pve.rpc('pveRO', 'worldCloudChange', [placeId]));
    GameData.uiStatus.addSceneFlag(UIStatus.SCENE_FLAG_WORLD);
    // An automatic way that has opened the map goes on here.
    this.quests.checkPath();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('PATH_SCENE_ON_WORLD', ({ data }) => this.onPathSceneOnWorld(data));
    this.onNotify('PATH_DEMON_ON_WORLD', ({ data }) => this.onPathDemonOnWorld(data));
    for (const name of ['WORLD_SCENE_VIEW_DEMON', 'DEMON_BOSS_UPDATE', 'DATA_INIT'] as const) {
      this.onNotify(name, () => this.view.updateNextFrame());
    }
    this.onNotify('PVE_SCENE_ENTER_SUCC', () => {
      this.removeMediator(this);
      this.quests.checkPath();
    });
  }

  override onRemove(): void {
    GameData.uiStatus.removeSceneFlag(UIStatus.SCENE_FLAG_WORLD);
    super.onRemove();
  }

  override closeHandler(event?: unknown): void {
    this.quests.stopPath();
    super.closeHandler(event);
  }

  private onRoleMoveClick(): void {
    this.isClickDemon = false;
    this.lead();
  }

  private onPointClick(place: RoleData): void {
    const { view } = this;
    this.lead();
    const scene = GameData.pveData.getPvePlace(place.id)?.getDefaultScene();
    if (scene?.open) AssetsUtil.preLoadScene(scene.templateId);
    else if (!scene) AssetsUtil.preLoad(AssetsUtil.getPlaceViewUrl(place.id));
    if (view.walkTo(place, 0, place.id, TO_PLACE)) view.markEnd();
    else this.openPlace(place.id);
  }

  private onDemonClick(demon: RoleData): void {
    const { view } = this;
    const boss = GameData.demonData.getBoss(demon.id);
    if (!boss) {
      view.onPointClickFailed();
      return;
    }
    this.lead();
    const walks = view.walkTo(demon, BEFORE_DEMON, demon.id);
    // Also when it is dead now: it may be back when he arrives.
    if (walks) {
      this.pathDemon = boss;
      this.isClickDemon = true;
    }
    AssetsUtil.preLoadUIBg('demon_den.png');
    AssetsUtil.preLoadRole(demon);
    if (!boss.isAlive()) TipsView.showAlert(DEMON_GONE);
    else if (walks) view.markEnd();
    else DemonDetailCmd.start(boss);
  }

  /** The player leads the hero himself now. */
  private lead(): void {
    this.pathScene = this.pathDemon = null;
    takeLead();
  }

  private onPathSceneOnWorld(scene: PveSceneTemplate | null | undefined): void {
    const { view } = this;
    if (!scene) {
      this.removeMediator(this);
      return;
    }
    const place = GameConfig.getPvePlaceTemplate(scene.place);
    this.pathScene = this.pathDemon = null;
    if (place && view.walkTo(view.placeOf(place))) {
      this.pathScene = scene;
      AssetsUtil.preLoadScene(scene.id);
      return;
    }
    view.mouseUpStopMove();
    this.pve.enter(scene.id);
  }

  private onPathDemonOnWorld(templateId: number): void {
    const { view } = this;
    if (!GameConfig.getDemonTemplate(templateId)) {
      this.removeMediator(this);
      return;
    }
    const boss = GameData.demonData.getBoss(templateId);
    if (!boss?.isAlive()) return;
    this.pathScene = null;
    if (view.walkTo(view.placeOf(boss.getPosTemplate()), BEFORE_DEMON)) this.pathDemon = boss;
    else this.meetDemon(boss, false);
  }

  private onRoleMoveEnd(): void {
    const { roleData } = this.view;
    const { pathTarget, pathTargetType } = roleData;
    roleData.pathTarget = roleData.pathTargetType = 0;
    if (this.pathDemon) this.meetDemon(this.pathDemon, this.isClickDemon);
    else if (pathTargetType === TO_PLACE) this.openPlace(pathTarget);
    else if (this.pathScene) this.enterPathScene(this.pathScene);
  }

  private meetDemon(boss: DemonBoss, showsDetail: boolean): void {
    this.pathScene = this.pathDemon = null;
    this.quests.stopPath();
    if (!boss.isAlive()) TipsView.showAlert(DEMON_GONE);
    else if (showsDetail) DemonDetailCmd.start(boss);
    else this.getService(DemonService).attack(boss.templateId);
  }

  private openPlace(id: number): void {
    const place = GameData.pveData.getPvePlace(id);
    const scene = place?.getDefaultScene();
    if (scene) this.pve.enterFromWorld(scene.templateId);
    else if (place) PvePlaceCmd.start(place);
  }

  /** An automatic way begins where one usually arrives, unless it is a fast one or leads through an exit of the scene. */
  private enterPathScene(scene: PveSceneTemplate): void {
    const { questsData, pveData } = GameData;
    const pre = GameConfig.getPvePointTemplate(questsData.fromEntry)?.pre ?? 0;
    const isBehindEntry = pre > 0 && GameConfig.getPvePointTemplate(pre)?.scene === scene.id;
    const usual = isBehindEntry || questsData.fastPath() ? null : pveData.getPvePlace(scene.place)?.getDefaultScene();
    this.pathScene = null;
    this.pve.enterFromWorld(usual?.templateId ?? scene.id);
    questsData.fromEntry = 0;
  }
}
