export { AssetsPool } from './AssetsPool';
export type { AtlasFile, AtlasFrame } from './AtlasFile';
export { drawLoaded, drawPicture } from './drawPicture';
export { Loader, loader, type Priority, type ResType } from './Loader';
export type { Atlas } from './Reading';
