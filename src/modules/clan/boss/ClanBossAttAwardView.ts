import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { ProfileCommonData } from '@/model/meta/profile/ProfileCommonData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './ClanBossAttAwardView.layout';
import { ClanBossAttAwardViewItem, stateOf } from './ClanBossAttAwardViewItem';

/** Of the boss's picture, down to his chin. */
const BOSS_HEAD = 310;

const ORDER = { due: 0, unreached: 1, received: 2 };

export interface ClanBossAttAwardView extends Named<typeof layout> {}

/** Awards for the player's own damage: those that wait first, those that he has taken last. */
export class ClanBossAttAwardView extends AbstractFullPopup {
  override createChildren(): void {
    super.createChildren();
    const { bossImg, awardList } = this;
    awardList.itemRender = ClanBossAttAwardViewItem;
    const boss = GameData.clanData.clan?.getBossTemplate();
    if (boss) bossImg.skin = AssetsUtil.getClanImgUrl(`boss/${boss.level}.png`);
    this.setData(GameData.profile.commonData);
  }

  override layout(): void {
    super.layout();
    const { bossBox, bossImg } = this;
    const scale = Math.min(1, bossBox.height / BOSS_HEAD);
    bossImg.scale(scale).x = (bossBox.width - bossImg.width * scale) / 2;
  }

  setData(data: ProfileCommonData | null): void {
    follow(this, data, this.draw);
    if (data) this.draw();
  }

  private draw(): void {
    const { clanBossTotalAttShowAwards, clanBossTotalAttHp, clanBossMaxAttInfo } = GameData.profile.commonData;
    const order = (id: number) => ORDER[stateOf(id)];
    // The server may know newer ones.
    const known = clanBossTotalAttShowAwards.filter((id) => GameConfig.getClanTotalAttAwardTemplate(id));
    this.awardList.array = known.sort((a, b) => order(a) - order(b) || a - b);
    this.nothingView.visible = !known.length;
    this.totalAttView.text = GameResource.getLongNumber(clanBossTotalAttHp);
    this.historyAttView.text = GameResource.getLongNumber(clanBossMaxAttInfo?.hurt ?? 0);
  }
}
