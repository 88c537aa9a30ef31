import { CommonHeadView, showRedDot, writeScore } from '@/component';
import type { Named } from '@/component/layout';
import { Dispatcher, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { PlayerRank } from '@/model/meta/rank/PlayerRank';
import type { RankTypeData } from '@/model/meta/rank/RankTypeData';
import { GameResource } from '@/utils/GameResource';
import type layout from './RankViewItem.layout';
import { scoreOf } from './rankRules';

export interface RankViewItem extends Named<typeof layout> {}

/** A kind of rank and who leads it. */
export class RankViewItem extends View {
  /** With the rank type. */
  static readonly RANK_VIEW_ITEM = 'RANK_VIEW_ITEM';

  private readonly head = new CommonHeadView(144, 102);

  constructor() {
    super();
    this.createView('RankViewItem');
    this.headView.addChild(this.head);
    this.on('click', null, () => Dispatcher.dispatch(this, RankViewItem.RANK_VIEW_ITEM, this.dataSource));
  }

  override get dataSource(): RankTypeData | null {
    return super.dataSource;
  }

  override set dataSource(type: RankTypeData | null) {
    super.dataSource = type;
    if (!type) return;
    this.groupImage.skin = AssetsUtil.getRankGroupUrl(type.type);
    this.titleLabel.text = type.getTemplate().title;
    this.nameLabel.text = GameResource.getShortStr(type.firstName);
    this.scoreLabel.text = writeScore(scoreOf(PlayerRank.create(type.type, { score: type.firstScore })));
    this.head.setData(type.firstAssets, type.firstAvatar, type.firstAvatarBox);
    this.head.setPlayer(type.firstProfileId);
    showRedDot(this, type.rankGoalTipNum > 0, this.width - 20, 20);
  }
}
