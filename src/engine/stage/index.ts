export { GLANCE, LastTap, SEEN_AFTER } from './LastTap';
export { PointerEvt } from './PointerEvt';
export { pointer } from './pointer';
export { Stage } from './Stage';
