export { Clip } from './Clip';
export { Figure } from './Figure';
export type { FigureAction, FigureFile, FigureKey, FigurePart } from './FigureFile';
export { Skeleton } from './Skeleton';
