/*
 * Gives the shared enrolment page this tournament's activity id and its days.
 */
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { EnrollView } from '../EnrollView';

export class DragonEnrollView extends EnrollView {
  protected readonly activityId = AreaActivityId.DRAGON;
  protected readonly days = [1, 5] as const;
}
