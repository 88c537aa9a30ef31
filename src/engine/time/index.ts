export { Clock, clock, type Owner, TICK_MS } from './Clock';
export { Ease } from './Ease';
export { chance, phoneDate, phoneTime, type Sources, setSources, stopwatch } from './sources';
export { Tween } from './Tween';
