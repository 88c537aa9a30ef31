export { Clock, clock, type Owner, TICK_MS } from './Clock';
export { Ease } from './Ease';
export { Tween } from './Tween';
