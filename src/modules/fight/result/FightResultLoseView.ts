import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import { leaderOf } from '../resultPictures';
import type layout from './FightResultLoseView.layout';
import { FightResultView } from './FightResultView';
import { FightResultViewStrongerItem } from './FightResultViewStrongerItem';
import { waysToGrow } from './waysToGrow';

const BOARD_FOOT = 30;

export interface FightResultLoseView extends Named<typeof layout> {}

/** A defeat, and what the player can do against the next one. */
export class FightResultLoseView extends FightResultView {
  protected override init(): void {
    this.strongerList.itemRender = FightResultViewStrongerItem;
    this.confirmBtn.on('click', this, this.confirm);
    this.replayBtn.on('click', this, this.replay);
  }

  protected override draw(): void {
    this.confirmBtn.visible = !ClientConfig.recordData;
    const leader = leaderOf(this.record);
    if (leader) this.heroImg.skin = AssetsUtil.getLoserBodyUrl(leader);
    const ways = waysToGrow();
    this.strongerImg.visible = ways.length > 0;
    this.strongerList.array = ways;
  }

  /** The board ends below whatever stands last on it. */
  override layout(): void {
    super.layout();
    const { boardBg, mainView, strongerImg, strongerList } = this;
    const end = mainView.height - (strongerImg.visible ? strongerList.bottom : strongerImg.bottom + strongerImg.height);
    boardBg.height = end + BOARD_FOOT - boardBg.y;
  }

  override refreshCountDown(): void {
    const { mainView } = this;
    this.drawCountDown(this.countDownView.graphics, mainView.width / 2, mainView.height + 10);
  }
}
