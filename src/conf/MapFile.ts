/** A scene to walk in: how its ground is cut, and where one can stand. Lengths are units of the stage. */
export interface MapFile {
  width: number;
  height: number;
  /** The ground lies in pictures of this size, counted from left to right and then down. */
  cellWidth: number;
  cellHeight: number;
  /** How many there are. */
  cells: number;
  /** Convex, clockwise: x, y, x, y … Neighbours share an edge or a part of one. */
  polygons: number[][];
}
