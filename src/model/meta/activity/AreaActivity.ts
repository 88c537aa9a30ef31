import { Activity } from './Activity';

/** An activity that several servers share. */
export class AreaActivity extends Activity {
  statusPre = false;
}
