import { PointRoleView } from '@/component';
import { SceneView } from '@/component/scene';
import { PointType } from '@/conf/pve/pve';
import { Rect } from '@/engine';
import type { PveScene } from '@/model/meta/pve/PveScene';
import { GameApp } from '@/view';

const { GEAR, FOOT_SWITCH, BRIDGE, RAFT, TRANSPORT } = PointType;
/** What lies flat, and is walked over. */
const FLAT: number[] = [FOOT_SWITCH, BRIDGE, RAFT, TRANSPORT];
const GROUND_LAYER = 2;
const LOCK = 'maze_box_lock';
/** The ring of light in which an exit lies. */
const RING = new Rect(-90, -40, 180, 80);

/** A point of the story, which may be a gear on the ground or a box with a lock. */
class StoryPointView extends PointRoleView {
  override roleUpdate(): void {
    super.roleUpdate();
    if (!this.point || this.destroyed) return;
    const template = this.point.getTemplate();
    const { hitArea } = this.content;
    if (template.getSceneBoxTemplate()?.limit === 1) this.showLock(!this.point.scene?.allPointAttacked);
    if (!template.assets) this.hasShadow = false;
    // Whoever taps the ring wants to go through, from whichever side he comes.
    if (template.isEntry() && hitArea instanceof Rect) hitArea.add(RING);
    if (!FLAT.includes(template.type)) return;
    this.layer = GROUND_LAYER;
    this.hasShadow = false;
    // Taps on the others are taps on the ground.
    const reach = template.type === RAFT || template.type === TRANSPORT ? (this.body?.rf ?? 0) : 0;
    this.content.hitArea = new Rect(-reach, -reach, 2 * reach, 2 * reach);
  }

  private showLock(locked: boolean): void {
    if (locked) this.addEffect(LOCK, true);
    else this.removeEffect(LOCK);
  }
}

/** A scene of the story with its gears and boxes, whether the hero walks or idles in it. */
export abstract class StorySceneView extends SceneView {
  override setData(scene: PveScene | null): void {
    this.gearList = scene?.getPoints(GEAR, ...FLAT).map(({ id }) => id) ?? [];
    super.setData(scene);
  }

  override updateFrame(): void {
    super.updateFrame();
    GameApp.getInstance().hero = this.role;
  }

  override createPointView(): PointRoleView {
    return new StoryPointView();
  }

  /** Walks to what was tapped on a picture of the whole scene, and through it if it is an exit. */
  pathOnMap(picture: { mouseX: number; mouseY: number; width: number; height: number }): void {
    const map = this.scene?.map;
    if (!map) return;
    const x = Math.round((picture.mouseX / picture.width) * map.width);
    const y = Math.round((picture.mouseY / picture.height) * map.height);
    const exit = this.scene!.entryList.find((entry) => entry.available && entry.getEntryPolygon().isIn({ x, y }));
    if (exit) this.pathNpc(exit.id);
    else this.pathPointTo(x, y);
  }
}
