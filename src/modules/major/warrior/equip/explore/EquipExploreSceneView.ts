import { fillParent, RoleView } from '@/component';
import { MapGround } from '@/component/scene';
import { GameConfig } from '@/conf/GameConfig';
import type { MapFile } from '@/conf/MapFile';
import { Ease, loader, Panel, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { MapTemplate } from '@/model/meta/pve/MapTemplate';
import { WORLD_MAP } from '@/modules/pve/commands';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { EquipExplorePlaceView, isPlaceOpen } from './EquipExplorePlaceView';

type Spot = { x: number; y: number };
type Place = Spot & { id: number };

/** The first look comes from so far beside its place. */
const APPROACH = 500;
/** A place stands so far below the middle: its houses lie above it. */
const LOWER = 80;
const EASE_MS = 320;
const HERO_SCALE = 0.8;

/** A window on the world map, with the hero at the place that is explored. */
export class EquipExploreSceneView extends Panel {
  private readonly contentLayer = this.addChild(new Sprite());
  private readonly ground = this.contentLayer.addChild(new MapGround());
  private readonly hero = new RoleView();
  private eye: Spot | null = null;

  constructor() {
    super();
    fillParent(this);
    this.mouseEnabled = false;
    // Without the map's file the list below still works.
    const file = loader.getRes(AssetsUtil.getMapInfoUrl(WORLD_MAP)) as MapFile | undefined;
    if (file) this.ground.setMap(new MapTemplate(WORLD_MAP).setData(file));
    for (const place of GameConfig.getSheetList('pvePlace', 'id')) {
      this.contentLayer.addChild(new EquipExplorePlaceView(place.id)).pos(place.x, place.y);
    }
    const role = GameData.profile.getRoleData();
    role.name = '';
    role.checkAssetsTemplateScale(HERO_SCALE);
    this.contentLayer.addChild(new Sprite()).addChild(this.hero).setData(role, true);
  }

  setPlace(place: Place | null): void {
    if (!place) return;
    const beside = (at: number, most: number) => (at + APPROACH > most ? at - APPROACH : at + APPROACH);
    const eye = (this.eye ??= { x: beside(place.x, this.ground.width), y: beside(place.y, this.ground.height) });
    this.hero.parent?.pos(place.x, place.y);
    // Clouds still hide where he hasn't been.
    this.hero.visible = isPlaceOpen(place.id);
    Tween.clearAll(eye);
    const ms = SpeedUtil.transformTime(EASE_MS);
    const look = () => this.checkCenter();
    Tween.to(eye, { x: place.x, y: place.y - LOWER }, ms, Ease.sineInOut, look).update = look;
    look();
  }

  override changeSize(): void {
    super.changeSize();
    this.checkCenter();
  }

  override destroy(destroyChildren?: boolean): void {
    if (this.eye) Tween.clearAll(this.eye);
    super.destroy(destroyChildren);
  }

  /** The map always covers the window. */
  private checkCenter(): void {
    const { eye, ground, width, height } = this;
    if (!eye) return;
    const left = Math.round(Math.max(0, Math.min(eye.x - width / 2, ground.width - width)));
    const top = Math.round(Math.max(0, Math.min(eye.y - height / 2, ground.height - height)));
    this.contentLayer.pos(-left, -top);
    ground.show(left, top, left + width, top + height);
  }
}
