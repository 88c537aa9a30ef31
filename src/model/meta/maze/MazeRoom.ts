import { GameConfig } from '@/conf/GameConfig';
import type { MapFile } from '@/conf/MapFile';
import type { MazeRoomTemplate } from '@/conf/maze/maze';
import { loader } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { MapTemplate } from '@/model/meta/pve/MapTemplate';
import { Polygon } from '@/model/meta/pve/Polygon';
import type { Line2D } from '@/utils/Line2D';
import { Vector2f } from '@/utils/Vector2f';
import type { MazeData } from './MazeData';
import type { MazePoint } from './MazePoint';

/** A room of the level. It has a picture of its own, and its ground is a part of the level's. */
export class MazeRoom {
  readonly template: MazeRoomTemplate;
  /** All of its picture. */
  readonly bound: Polygon;
  entered = false;
  pointList: MazePoint[] = [];
  /** Its part of the level's ground, and the rooms to which that leads. */
  polygonList: Polygon[] = [];
  neighbours: MazeRoom[] = [];
  /** The edges of its ground, once somebody has asked for them. */
  peripheralEdgeList: Line2D[] = [];
  #picture: MapTemplate | null = null;

  constructor(
    readonly templateId: number,
    private readonly level: MazeData,
  ) {
    this.template = GameConfig.getMazeRoomTemplate(templateId)!;
    const { ox, oy, width, height } = this.template;
    const corners = [
      [ox, oy],
      [ox + width, oy],
      [ox + width, oy + height],
      [ox, oy + height],
    ];
    this.bound = new Polygon(
      0,
      corners.map(([x, y]) => new Vector2f(x, y)),
    );
  }

  get ox(): number {
    return this.template.ox;
  }

  get oy(): number {
    return this.template.oy;
  }

  get width(): number {
    return this.template.width;
  }

  get height(): number {
    return this.template.height;
  }

  /** The ground of the whole level. */
  get map(): MapTemplate {
    return this.level.map;
  }

  /** What its picture is made of; one can walk everywhere while that can't be had. */
  get picture(): MapTemplate {
    if (this.#picture) return this.#picture;
    const { map, width, height } = this.template;
    const file: MapFile | null = loader.getRes(AssetsUtil.getMapInfoUrl(map));
    const whole = [0, 0, width, 0, width, height, 0, height];
    const open = { width, height, cellWidth: width, cellHeight: height, cells: 0, thumbScale: 0.25, polygons: [whole] };
    this.#picture = new MapTemplate(map).setData(file ?? open);
    return this.#picture;
  }

  /** Its picture in small, which lies under the sharp one, too. */
  get thumb(): string {
    return AssetsUtil.getMapThumbUrl(this.template.map);
  }

  /** The player knows of it. */
  canShowInMap(): boolean {
    return this.entered || this.level.isMapShown || this.neighbours.some(({ entered }) => entered);
  }
}
