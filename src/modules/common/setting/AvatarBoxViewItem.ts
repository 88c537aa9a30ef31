import type { AvatarBox } from '@/model/meta/AvatarBox';
import { GameData } from '@/model/meta/GameData';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { DecorationCell } from './DecorationCell';

export class AvatarBoxViewItem extends DecorationCell<AvatarBox> {
  protected override readonly tapEvent = 'AVATAR_BOX_VIEW_ITEM';

  protected override isUsed({ templateId }: AvatarBox): boolean {
    return templateId === GameData.profile.avatarBox;
  }

  protected override drawEntry({ templateId, expired }: AvatarBox): void {
    this.drawCentred(
      expired ? AssetsUtil.getAvatarBoxUrlGray(templateId) : AssetsUtil.getAvatarBoxUrl(templateId),
      120,
    );
  }
}
