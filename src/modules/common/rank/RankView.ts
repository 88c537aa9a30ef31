import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { loader } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { RankData } from '@/model/meta/rank/RankData';
import type { RankTypeData } from '@/model/meta/rank/RankTypeData';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './RankView.layout';
import { RankViewItem } from './RankViewItem';

/** The list begins below the bar at the head, and runs to the one at the foot. */
const AROUND_LIST = 126 + 106;
const NUMERIC = 16;

export interface RankView extends Named<typeof layout> {}

/** The rank hall: every kind of rank with the player who leads it. */
export class RankView extends AbstractFullPopup {
  private data: RankData | null = null;

  override createChildren(): void {
    super.createChildren();
    this.rankList.itemRender = RankViewItem;
  }

  override layout(): void {
    super.layout();
    this.rankList.height = ClientConfig.height - AROUND_LIST;
  }

  /** The list fills when the leaders have come. */
  bindData(data: RankData | null): void {
    this.data?.offAllCaller(this);
    this.data = data;
    data?.on('RANK_DATA_INFO_UPDATE', this, this.fill);
    // A goal's award may have been taken.
    data?.onUpdate(this, () => this.rankList.refresh());
  }

  override destroy(destroyChildren?: boolean): void {
    if (this.destroyed) return;
    const types: RankTypeData[] = this.rankList?.array ?? [];
    super.destroy(destroyChildren);
    for (const { type } of types) loader.clearRes(AssetsUtil.getRankGroupUrl(type));
  }

  private fill(): void {
    const types = this.data!.rankTypeList.filter((type) => type.isListed && type.firstName);
    this.rankList.array = ArrayUtil.sortOn(types, 'order', NUMERIC);
    this.nothingView.visible = !types.length;
  }
}
