import type { Named } from '@/component/layout';
import { clock, type PointerEvt, type ScrollBar } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Astar } from '@/model/meta/pve/Astar';
import { AbstractPopup } from '@/view';
import type layout from './PveSceneNavigateView.layout';
import { SceneThumb } from './SceneThumb';

/** A release so near to its press is a tap; further off the map was dragged. */
const TAP_DISTANCE = 5;
/** Room between the map and its frame. */
const SEAM = 8;

export interface PveSceneNavigateView extends Named<typeof layout> {}

/** The whole scene. The player drags it to look around; a tap, "E_CLICK", sends him there. */
export class PveSceneNavigateView extends AbstractPopup {
  readonly minWidth = 510;
  readonly minHeight = 468;
  readonly maxWidth = 680;
  readonly maxHeight = 860;

  readonly scene = GameData.pveData.currScene;
  readonly contentView = new SceneThumb(true);
  private downPoint = { x: 0, y: 0 };

  override createChildren(): void {
    super.createChildren();
    const { container, contentView, scene } = this;
    container.addChild(contentView);
    contentView.on('mousedown', this, this.onPress);
    contentView.on('click', this, this.onTap);
    this.titleLabel.text = scene?.getTemplate().name ?? '';
    const size = this.mapSize;
    contentView.size(size.width, size.height);
    contentView.setScene(scene, () => size);
    clock.eachFrame(this, this, () => this.isSeen && contentView.follow());
  }

  override layout(): void {
    this.checkSize();
    super.layout();
  }

  /** The frame grows with the map. What is larger than the frame is dragged. */
  checkSize(): void {
    const { contentBg, container, contentView, minWidth, maxWidth, minHeight, maxHeight } = this;
    const { left, right, top, bottom } = contentBg;
    const across = frameFor(contentView.width, left + right, minWidth, maxWidth);
    const down = frameFor(contentView.height, top + bottom, minHeight, maxHeight);
    this.size(across.frame, down.frame);
    container.pos(left + across.margin, top + down.margin);
    container.size(across.frame - left - right - 2 * across.margin, down.frame - top - bottom - 2 * down.margin);
    container.refresh();
    contentView.follow();
    this.updateCenter();
  }

  /** Shows the place where the player is. */
  updateCenter(): void {
    const { container, contentView } = this;
    const { x, y } = contentView.roleView;
    look(container.hScrollBar, x - container.width / 2);
    look(container.vScrollBar, y - container.height / 2);
  }

  private get mapSize(): { width: number; height: number } {
    const { width = 0, height = 0, thumbScale = 0 } = this.scene?.map ?? {};
    return { width: Math.ceil(width * thumbScale), height: Math.ceil(height * thumbScale) };
  }

  private onPress({ stageX: x, stageY: y }: PointerEvt): void {
    this.downPoint = { x, y };
  }

  private onTap({ stageX, stageY }: PointerEvt): void {
    const { x, y } = this.downPoint;
    if (Astar.distance(x, y, stageX, stageY) < TAP_DISTANCE) this.event('E_CLICK');
  }
}

/** How long the frame is, and how far the map keeps from the inner edges. */
function frameFor(map: number, edges: number, min: number, max: number): { frame: number; margin: number } {
  const frame = Math.max(min, Math.min(max, map + edges + 2 * SEAM));
  const room = frame - edges - 2 * SEAM;
  return { frame, margin: room < map ? SEAM : SEAM + (room - map) / 2 };
}

function look(bar: ScrollBar | null, at: number): void {
  if (bar) bar.value = Math.max(0, Math.min(bar.max, at));
}
