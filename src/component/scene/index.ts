/** What the scenes to walk in are made of. */
export { openLid, workAtBox } from './boxes';
export { type Standing, sortByDepth } from './depth';
export { Fog } from './Fog';
export { findField } from './findField';
export { HeroPart } from './HeroPart';
export { MapGround } from './MapGround';
export { type Ground, SceneCamera } from './SceneCamera';
export { PathTarget, SceneView } from './SceneView';
export { ScreenShot } from './ScreenShot';
