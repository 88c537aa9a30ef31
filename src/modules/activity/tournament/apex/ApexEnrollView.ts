import { EnrollView } from '../EnrollView';

export class ApexEnrollView extends EnrollView {
  protected readonly activityId = 1014;
  protected readonly days = [3, 16] as const;
}
