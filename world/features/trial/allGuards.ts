import { elementGuards } from './elements';
import type { Guard } from './guards';
import { guPoints, herbalist } from './guFloors';
import { stages } from './teamCaves';
import { floors } from './towerFloors';

export const allGuards: Guard[] = [
  ...[...floors, ...guPoints, ...elementGuards, ...stages].map(({ guard }) => guard),
  herbalist,
];
