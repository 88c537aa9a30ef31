import { CommonHeadView } from '@/component';
import type { Named } from '@/component/layout';
import { View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { PlayerRank } from '@/model/meta/rank/PlayerRank';
import { GameResource } from '@/utils/GameResource';
import type layout from './RankTypeViewItem.layout';
import { scoreText } from './scoreText';

export interface RankTypeViewItem extends Named<typeof layout> {}

/** A player below the podium. */
export class RankTypeViewItem extends View {
  private readonly head = new CommonHeadView(80, 56);

  constructor() {
    super();
    this.createView('RankTypeViewItem');
    this.headView.addChild(this.head);
  }

  override get dataSource(): PlayerRank | null {
    return super.dataSource;
  }

  override set dataSource(entry: PlayerRank | null) {
    super.dataSource = entry;
    if (!entry) return;
    const isOwn = entry.profileId === GameData.profile.id;
    this.bg.visible = !isOwn;
    this.ownBg.visible = isOwn;
    this.rankLabel.text = String(entry.rank);
    this.nameLabel.text = GameResource.getShortStr(entry.name);
    this.scoreLabel.text = scoreText(entry);
    this.head.setData(entry.bodyAssets, entry.avatar, entry.avatarBox);
    this.head.setPlayer(entry.profileId);
  }
}
