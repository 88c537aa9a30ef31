import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { Avatar } from '@/model/meta/profile/Avatar';
import { DecorationCell } from './DecorationCell';

/** All heads wear the same frame here. */
const FRAME = 1001;
const SHADED = { tint: '#9A948A' };

export class AvatarViewItem extends DecorationCell<Avatar> {
  protected override readonly tapEvent = 'AVATAR_VIEW_ITEM';

  protected override isUsed({ templateId }: Avatar): boolean {
    return templateId === GameData.profile.avatar;
  }

  protected override drawEntry({ templateId, expired }: Avatar): void {
    this.drawCentred(AssetsUtil.getAvatarUrl(templateId), 84, expired ? SHADED : undefined);
    this.drawCentred(AssetsUtil.getAvatarBoxUrl(FRAME), 120);
  }
}
