import { WalkRecord } from './record/WalkRecord';

/** The player's own record of the festival. Each family of events is a link in `record/`. */
export class ProfileFestivalData extends WalkRecord {}
