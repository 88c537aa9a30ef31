import { clock, Handler, loader, Sprite, Texture } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { MapTemplate } from '@/model/meta/pve/MapTemplate';

/** Pictures are asked for so far before they come into sight, and given back so far after. */
const AHEAD = 160;
const BEHIND = 600;

/** Keeps one picture in memory until it lets go. */
interface Keeper {
  destroyed: boolean;
}

/**
 * The painted ground of a map. Only the pictures around what is in sight are kept; until one has come, the thumbnail shows
 * in its place.
 */
export class MapGround extends Sprite {
  /** When any map has last taken up a picture. */
  private static takenAt = -1;

  /** So far the ground goes on below the map: its lower edge is mirrored there. */
  foot = 0;

  private map: MapTemplate | null = null;
  private readonly mirror = this.addChild(new Sprite());
  private readonly keepers = new Map<number, Keeper>();
  private shown = new Set<number>();
  /** Pictures that are asked for and not shown yet: those in sight, and those around them. */
  private missing: number[] = [];
  private ahead: number[] = [];
  private inSight: number[] = [];
  private hasThumb = false;

  constructor() {
    super();
    clock.eachFrame(this, this, this.step);
  }

  setMap(map: MapTemplate | null): void {
    if (map === this.map) return;
    this.clear();
    this.map = map;
    this.size(map?.width ?? 0, map ? map.height + this.foot : 0);
    if (!map) return;
    this.mirror.scale(1, -1).pos(0, 2 * map.height);
    const thumb = AssetsUtil.getMapThumbUrl(map.id);
    AssetsUtil.thumbMapPool.putItem(thumb, this);
    loader.load(thumb, Handler.create(this, this.draw), null, 'image', 0);
  }

  /** Asks for this part of the map, and gives back what lies far from it. */
  show(left: number, top: number, right: number, bottom: number): void {
    this.mirror.visible = !!this.map && bottom > this.map.height;
    const around = (rim: number) => this.cellsIn(left - rim, top - rim, right + rim, bottom + rim);
    const count = this.shown.size;
    const kept = around(BEHIND);
    for (const index of this.keepers.keys()) if (!kept.includes(index)) this.giveBack(index);
    this.inSight = around(0);
    this.missing = this.inSight.filter((index) => !this.shown.has(index));
    this.ahead = around(AHEAD).filter((index) => !this.shown.has(index) && !this.missing.includes(index));
    if (this.hasThumb === this.isWhole || count !== this.shown.size) this.draw();
  }

  /** Shows at once what is here of a part of the map. */
  showAll(left: number, top: number, right: number, bottom: number): void {
    this.inSight = this.cellsIn(left, top, right, bottom);
    this.shown = new Set(this.inSight.filter((index) => loader.getRes(this.urlOf(index))));
    this.missing = this.inSight.filter((index) => !this.shown.has(index));
    this.draw();
  }

  override destroy(destroyChildren?: boolean): void {
    this.clear();
    super.destroy(destroyChildren);
  }

  /** Takes up one new picture a frame at most: sending it to the screen takes time. */
  private step(): void {
    const { missing, ahead } = this;
    if (this.hasThumb && this.isWhole) this.draw();
    if (!missing.length && !ahead.length) return;
    // People and buttons come first: nothing stands in for them.
    for (const index of missing) this.load(index, 2);
    for (const index of ahead) this.load(index, 3);
    const fresh = [...missing, ...ahead].find((index) => loader.getRes(this.urlOf(index)));
    if (fresh === undefined || MapGround.takenAt === clock.now) return;
    MapGround.takenAt = clock.now;
    this.shown.add(fresh);
    [this.missing, this.ahead] = [missing, ahead].map((cells) => cells.filter((index) => index !== fresh));
    this.draw();
  }

  private clear(): void {
    for (const index of this.keepers.keys()) this.giveBack(index);
    this.shown.clear();
    this.missing = [];
    this.ahead = [];
    this.inSight = [];
    this.hasThumb = false;
    this.graphics.clear();
    this.mirror.graphics.clear();
  }

  /** All that is in sight can be drawn: a picture that has come still needs some frames to reach the card. */
  private get isWhole(): boolean {
    return this.inSight.every((index) => this.shown.has(index) && Texture.find(this.urlOf(index))?.source.isOnCard);
  }

  private draw(): void {
    const { map } = this;
    if (!map || this.destroyed) return;
    this.hasThumb = !!map.cells && !this.isWhole;
    for (const { graphics } of this.foot ? [this, this.mirror] : [this]) {
      graphics.clear();
      if (this.hasThumb || !map.cells)
        graphics.drawTexture(AssetsUtil.getMapThumbUrl(map.id), 0, 0, map.width, map.height);
      for (const index of this.shown) {
        const [x, y] = [(index % map.column) * map.cellWidth, Math.floor(index / map.column) * map.cellHeight];
        graphics.drawTexture(this.urlOf(index), x, y);
      }
    }
  }

  /** One that has failed is asked for again; the loader waits longer each time. */
  private load(index: number, priority: 2 | 3): void {
    const url = this.urlOf(index);
    if (!this.keepers.has(index)) {
      const keeper = { destroyed: false };
      this.keepers.set(index, keeper);
      AssetsUtil.mapPool.putItem(url, keeper);
    }
    if (!loader.getRes(url) && !loader.isLoading(url)) loader.load(url, null, null, 'image', priority);
  }

  private giveBack(index: number): void {
    this.keepers.get(index)!.destroyed = true;
    this.keepers.delete(index);
    this.shown.delete(index);
  }

  private urlOf(index: number): string {
    const { id, cells } = this.map!;
    return AssetsUtil.getMapCellUrl(id, index, cells);
  }

  /** The pictures that a part of the map touches. */
  private cellsIn(left: number, top: number, right: number, bottom: number): number[] {
    if (!this.map?.cells) return [];
    const { row: rows, column: columns, cellWidth, cellHeight } = this.map;
    const cells: number[] = [];
    for (let row = Math.max(0, Math.floor(top / cellHeight)); row < Math.min(rows, bottom / cellHeight); row++) {
      const end = Math.min(columns, right / cellWidth);
      for (let column = Math.max(0, Math.floor(left / cellWidth)); column < end; column++) {
        cells.push(row * columns + column);
      }
    }
    return cells;
  }
}
