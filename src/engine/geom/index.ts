export { Matrix } from './Matrix';
export { Point } from './Point';
export { Polygon } from './Polygon';
export { Rect } from './Rect';
