export { AssetsPool } from './AssetsPool';
export type { AtlasFile, AtlasFrame } from './AtlasFile';
export { Drawing, drawLoaded, drawPicture } from './drawPicture';
export { admitPicture, reachesFiles } from './files';
export { Loader, loader, type Priority, type ResType } from './Loader';
export { makeReady } from './makeReady';
export type { Atlas } from './Reading';
export { whenQuiet } from './whenQuiet';
