import { EnrollView } from '../EnrollView';

export class DragonEnrollView extends EnrollView {
  protected readonly activityId = 1004;
  protected readonly days = [1, 5] as const;
}
