import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { AvatarBox } from '@/model/meta/profile/AvatarBox';
import { DecorationCell } from './DecorationCell';

export class AvatarBoxViewItem extends DecorationCell<AvatarBox> {
  protected override readonly tapEvent = 'AVATAR_BOX_VIEW_ITEM';

  protected override isUsed({ templateId }: AvatarBox): boolean {
    return templateId === GameData.avatarBoxData.getKnownId(GameData.profile.avatarBox);
  }

  protected override drawEntry(box: AvatarBox): void {
    const { id, icon } = box.getTemplate();
    this.drawCentred(box.expired ? AssetsUtil.getAvatarBoxUrlGray(icon) : AssetsUtil.getAvatarBoxUrl(id), 120);
  }
}
