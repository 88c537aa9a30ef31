export { PointerEvt } from './PointerEvt';
export { pointer } from './pointer';
export { Stage } from './Stage';
