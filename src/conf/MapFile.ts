/** A scene to walk in: how its ground is cut, and where one can stand. Lengths are units of the stage. */
export interface MapFile {
  width: number;
  height: number;
  /** The ground lies in pictures of this size, counted from left to right and then down. */
  cellWidth: number;
  cellHeight: number;
  /** How many there are. */
  cells: number;
  /** The size of its thumbnail, as a share of the map's. */
  thumbScale: number;
  /** Convex, clockwise: x, y, x, y … Neighbours share an edge or a part of one. */
  polygons: number[][];
  /** x, y of places that those who walk about by themselves like. */
  wayPoints?: number[];
}
