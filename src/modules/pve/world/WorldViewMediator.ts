import { GameConfig } from '@/conf/GameConfig';
import type { PveSceneTemplate } from '@/conf/sheets/pve';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { QuestsService } from '@/model/service/common/QuestsService';
import { PveService } from '@/model/service/pve/PveService';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { AbstractPopupMediator } from '@/view';
import { PvePlaceCmd } from '../commands';
import type { PlaceData } from './WorldPlaceView';
import type { WorldView } from './WorldView';

/** What the hero's walk leads to. */
const TO_PLACE = 2;

/** Leads the hero over the world map, and into the place where he arrives. */
export class WorldViewMediator extends AbstractPopupMediator<WorldView> {
  override hideChat = false;
  override lockPvePoint = true;
  override closeWhenDialogueCreate = false;

  /** Where the automatic way leads. */
  private pathScene: PveSceneTemplate | null = null;

  private readonly pve = this.getService(PveService);
  private readonly quests = this.getService(QuestsService);

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('ROLE_MOVE_END', this, this.onRoleMoveEnd);
    view.on('ROLE_MOVE_CLICK', this, this.stopPath);
    view.on('POINT_CLICK', this, this.onPointClick);
    view.on('PLACE_CLOUD', this, (placeId: number) => this.pve.rpc('pveRO', 'worldCloudChange', [placeId]));
    view.layout();
    GameData.uiStatus.addSceneFlag(UIStatus.SCENE_FLAG_WORLD);
    // An automatic way that has opened the map goes on here.
    this.quests.checkPath();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('PATH_SCENE_ON_WORLD', ({ data }) => this.onPathSceneOnWorld(data));
    this.onNotify('PVE_SCENE_ENTER_SUCC', () => {
      this.removeMediator(this);
      this.quests.checkPath();
    });
  }

  override onRemove(): void {
    GameData.uiStatus.removeSceneFlag(UIStatus.SCENE_FLAG_WORLD);
    super.onRemove();
  }

  override closeHandler(event?: any): void {
    this.quests.stopPath();
    super.closeHandler(event);
  }

  /** The player leads the hero himself now. */
  private stopPath(): void {
    this.pathScene = null;
    this.quests.stopPath();
  }

  private onPointClick({ id, x, y }: PlaceData): void {
    const { view } = this;
    this.stopPath();
    const scene = GameData.pveData.getPvePlace(id)?.getDefaultScene();
    if (scene?.open) AssetsUtil.preLoadScene(scene.templateId);
    if (view.walkTo({ x, y }, id, TO_PLACE)) view.markEnd();
    else this.openPlace(id);
  }

  private openPlace(id: number): void {
    const place = GameData.pveData.getPvePlace(id);
    const scene = place?.getDefaultScene();
    if (scene) this.pve.enterFromWorld(scene.templateId);
    else if (place) PvePlaceCmd.start(place);
  }

  private onRoleMoveEnd(): void {
    const { roleData } = this.view;
    const { pathTarget, pathTargetType } = roleData;
    roleData.pathTarget = roleData.pathTargetType = 0;
    if (pathTargetType === TO_PLACE) this.openPlace(pathTarget);
    else if (this.pathScene) this.enterPathScene(this.pathScene);
  }

  /** An automatic way begins where one usually arrives, unless it is a fast one or leads through an exit of the scene. */
  private enterPathScene(scene: PveSceneTemplate): void {
    const { questsData, pveData } = GameData;
    const pre = GameConfig.getPvePointTemplate(questsData.fromEntry)?.pre ?? 0;
    const isBehindEntry = pre > 0 && GameConfig.getPvePointTemplate(pre)?.scene === scene.id;
    const usual = isBehindEntry || questsData.fastPath() ? null : pveData.getPvePlace(scene.place)?.getDefaultScene();
    this.pve.enterFromWorld(usual?.templateId ?? scene.id);
    questsData.fromEntry = 0;
    this.pathScene = null;
  }

  private onPathSceneOnWorld(scene: PveSceneTemplate | null | undefined): void {
    const { view } = this;
    const place = GameConfig.getPvePlaceTemplate(scene?.place ?? 0);
    if (!scene) {
      this.removeMediator(this);
      return;
    }
    if (place && view.walkTo(view.placeOf(place))) {
      this.pathScene = scene;
      AssetsUtil.preLoadScene(scene.id);
      return;
    }
    this.pathScene = null;
    view.mouseUpSotpMove();
    this.pve.enter(scene.id);
  }
}
