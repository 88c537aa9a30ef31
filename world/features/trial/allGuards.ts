import { elementGuards } from './elements';
import type { Guard } from './guards';
import { guPoints, herbalist } from './guFloors';
import { stages } from './teamCaves';
import { floors } from './towerFloors';
import { yamaTiers } from './yamaTiers';

export const allGuards: Guard[] = [
  ...[...floors, ...guPoints, ...elementGuards, ...stages, ...yamaTiers].map(({ guard }) => guard),
  herbalist,
];
