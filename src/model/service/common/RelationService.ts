import { notBuilt, Service } from '@/core/mvc';

/** Friends, followed players and the black list. */
export class RelationService extends Service {
  getProfilePreview(_profileId: number): void {
    notBuilt('RelationService.getProfilePreview');
  }
}
