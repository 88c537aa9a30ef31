import { Activity } from './Activity';

/** An activity that a whole region shares. */
export class RegionActivity extends Activity {}
