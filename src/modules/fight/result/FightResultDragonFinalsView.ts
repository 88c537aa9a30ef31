import { FightResultApexFinalsView } from './FightResultApexFinalsView';

/** The finals of both tournaments end alike. */
export class FightResultDragonFinalsView extends FightResultApexFinalsView {}
