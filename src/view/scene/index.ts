/** What the scenes to walk in are made of. */
export { sortByDepth } from './depth';
export { Fog } from './Fog';
export { MapGround } from './MapGround';
export { PathTarget, SceneView } from './SceneView';
