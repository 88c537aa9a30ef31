export type { AtlasFile, AtlasFrame } from './AtlasFile';
