import type { Guard } from './guards';
import { floors } from './towerFloors';

export const allGuards: Guard[] = floors.map(({ guard }) => guard);
