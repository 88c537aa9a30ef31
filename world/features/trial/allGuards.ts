import { elementGuards } from './elements';
import type { Guard } from './guards';
import { guPoints, herbalist } from './guFloors';
import { floors } from './towerFloors';

export const allGuards: Guard[] = [...[...floors, ...guPoints, ...elementGuards].map(({ guard }) => guard), herbalist];
