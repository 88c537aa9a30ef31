export type { FigureAction, FigureFile, FigureKey, FigurePart } from './FigureFile';
