import { loader, Sprite } from '@/engine';
import type { MapTemplate } from '@/model/meta/MapTemplate';
import { AssetsUtil } from '@/utils/AssetsUtil';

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
  private map: MapTemplate | null = null;
  private readonly keepers = new Map<number, Keeper>();
  private shown = new Set<number>();
  private thumbShows = false;

  setMap(map: MapTemplate | null): void {
    if (map === this.map) return;
    this.clear();
    this.map = map;
    this.size(map?.width ?? 0, map?.height ?? 0);
    if (!map) return;
    const thumb = AssetsUtil.getMapThumbUrl(map.id);
    AssetsUtil.thumbMapPool.putItem(thumb, this);
    if (!loader.getRes(thumb)) loader.load(thumb, () => this.draw(this.shown), null, 'image', 0);
    this.thumbShows = true;
    this.draw(this.shown);
  }

  /** Shows this part of the map. False while something of it is still to come. */
  show(left: number, top: number, right: number, bottom: number): boolean {
    const { map } = this;
    if (!map) return true;
    for (const index of [...this.keepers.keys()]) {
      if (!this.touches(index, left - BEHIND, top - BEHIND, right + BEHIND, bottom + BEHIND)) this.giveBack(index);
    }
    let missing = 0;
    let fresh = -1;
    for (let index = 0; index < map.row * map.column; index++) {
      if (!this.touches(index, left - AHEAD, top - AHEAD, right + AHEAD, bottom + AHEAD)) continue;
      if (!this.keepers.has(index)) this.load(index);
      if (this.shown.has(index)) continue;
      if (fresh < 0 && loader.getRes(this.urlOf(index))) fresh = index;
      else missing++;
    }
    // One new picture a frame: sending it to the screen takes time.
    if (fresh >= 0) this.shown.add(fresh);
    if (fresh >= 0 || missing > 0 !== this.thumbShows) {
      this.thumbShows = missing > 0;
      this.draw(this.shown);
    }
    return !missing;
  }

  /** Shows at once what is here of a part of the map, and loads nothing. */
  showAll(left: number, top: number, right: number, bottom: number): void {
    const { map } = this;
    if (!map) return;
    const cells = Array.from({ length: map.row * map.column }, (_, index) => index);
    const seen = cells.filter((index) => this.touches(index, left, top, right, bottom));
    this.shown = new Set(seen.filter((index) => loader.getRes(this.urlOf(index))));
    this.thumbShows = this.shown.size < seen.length;
    this.draw(this.shown);
  }

  override destroy(destroyChildren?: boolean): void {
    this.clear();
    super.destroy(destroyChildren);
  }

  private clear(): void {
    for (const keeper of this.keepers.values()) keeper.destroyed = true;
    this.keepers.clear();
    this.shown = new Set();
    this.graphics.clear();
  }

  private draw(cells: ReadonlySet<number>): void {
    const { map, graphics } = this;
    if (!map || this.destroyed) return;
    graphics.clear();
    if (this.thumbShows) graphics.drawTexture(AssetsUtil.getMapThumbUrl(map.id), 0, 0, map.width, map.height);
    for (const index of cells) {
      const [x, y] = this.placeOf(index);
      graphics.drawTexture(this.urlOf(index), x, y);
    }
  }

  private load(index: number): void {
    const keeper = { destroyed: false };
    this.keepers.set(index, keeper);
    AssetsUtil.mapPool.putItem(this.urlOf(index), keeper);
    loader.load(this.urlOf(index), null, null, 'image', 2);
  }

  private giveBack(index: number): void {
    this.keepers.get(index)!.destroyed = true;
    this.keepers.delete(index);
    if (this.shown.delete(index)) this.draw(this.shown);
  }

  private urlOf(index: number): string {
    const { id, cells } = this.map!;
    return AssetsUtil.getMapCellUrl(id, index, cells);
  }

  private placeOf(index: number): [x: number, y: number] {
    const { column, cellWidth, cellHeight } = this.map!;
    return [(index % column) * cellWidth, Math.floor(index / column) * cellHeight];
  }

  private touches(index: number, left: number, top: number, right: number, bottom: number): boolean {
    const { cellWidth, cellHeight } = this.map!;
    const [x, y] = this.placeOf(index);
    return x < right && x + cellWidth > left && y < bottom && y + cellHeight > top;
  }
}
