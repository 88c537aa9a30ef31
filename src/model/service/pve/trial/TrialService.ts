import { TrialTowerService } from './TrialTowerService';

/** The trial tower and the gu tower. */
export class TrialService extends TrialTowerService {}
