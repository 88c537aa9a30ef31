import { notBuilt, Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ProfilePreviewCmd } from '@/modules/common/commands';

/** Friends, followed players and the black list. */
export class RelationService extends Service {
  /** Opens the preview of whoever was tapped. The player's own needs no question to the server. */
  openProfilePreview(profileId?: number): void {
    if (profileId && profileId !== GameData.profile.id) this.getProfilePreview(profileId);
    else ProfilePreviewCmd.start(profileId);
  }

  getProfilePreview(_profileId: number): void {
    notBuilt('RelationService.getProfilePreview');
  }
}
