import { AreaActivityId } from '@/conf/activity/ActivityId';
import { EnrollView } from '../EnrollView';

export class ApexEnrollView extends EnrollView {
  protected readonly activityId = AreaActivityId.APEX;
  protected readonly days = [3, 16] as const;
}
