import type { Named } from '@/component/layout';
import { Ease, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { TournamentData } from '@/model/meta/tournament/TournamentData';
import { follow } from '@/model/meta/Updater';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup } from '@/view';
import { WorshipRankView } from './WorshipRankView';
import type layout from './WorshipView.layout';

/** From the left: the best stands in the middle, larger than the others. */
const PLACES = [
  { rank: 2, x: 122, size: 0.86 },
  { rank: 1, x: 360, size: 1 },
  { rank: 3, x: 598, size: 0.86 },
];
const RISE = { by: 70, ms: 280, step: 90 };

export interface WorshipView extends Named<typeof layout> {}

/** The best three of a tournament's last run. The player may bow to one of them a day. */
export abstract class WorshipView extends AbstractPopup {
  protected abstract readonly data: TournamentData;
  protected abstract readonly counter: number;
  private cards: WorshipRankView[] = [];

  override createChildren(): void {
    super.createChildren();
    const { rankBox } = this;
    this.cards = PLACES.map(({ rank, x, size }) => {
      const card = rankBox.addChild(new WorshipRankView(rank)).pos(x, rankBox.height);
      return card.scale(size);
    });
    follow(this, this.data, this.draw);
    GameData.profile.getCd(this.counter).onUpdate(this, this.draw);
    this.draw();
  }

  /** They rise one after another. */
  override showHandler(): void {
    super.showHandler();
    for (const [i, card] of this.cards.entries()) {
      const { y } = card;
      card.pos(card.x, y + RISE.by).alpha = 0;
      Tween.to(card, { y, alpha: 1 }, SpeedUtil.transformTime(RISE.ms), Ease.sineOut, null, i * RISE.step);
    }
  }

  private draw(): void {
    const isLeft = GameData.profile.getCd(this.counter).getValue() > 0;
    this.tipLabel.text = isLeft ? '每日可膜拜一位，並獲得一份饋贈' : '今日已膜拜，明日再來';
    for (const card of this.cards) {
      card.setData(this.data.top3List.find(({ finalsRank }) => finalsRank === card.rank) ?? null, isLeft);
    }
  }
}
