// Every service of the game, one line each. The start makes and registers them in this order.
export { CdService } from './common/CdService';
