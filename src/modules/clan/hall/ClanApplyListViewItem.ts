import { type Person, PersonRow } from '@/component';
import type { ClanApply } from '@/model/meta/clan/ClanApply';
import { GameResource } from '@/utils/GameResource';

export class ClanApplyListViewItem extends PersonRow<ClanApply> {
  protected override readonly events = { accept: 'CLAN_APPLY_APPROVE_CLICK', refuse: 'CLAN_APPLY_CONFUSE_CLICK' };

  protected describe({ profileId, profileName, level, fc, bodyAssets, avator, avatarBox }: ClanApply): Person {
    return {
      head: { profileId, bodyAssets, avatar: avator, avatarBox },
      name: `${profileName}${GameResource.SPACE}${level}級`,
      line: ['戰力：{0}', GameResource.getLongNumber(fc)],
      accept: { label: '同意' },
      refuse: { label: '拒絕' },
    };
  }
}
