import { MovieGiftCountTemplate } from '@/conf/activity/MovieGiftCountTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { DailyService, REMOTE } from '../DailyService';

const FEATURE = 500604;

declare module '@/core/mvc' {
  interface Answers {
    46405: number; // the gift that was taken
    46406: number; // the award for a number of videos
  }
  interface Notifications {
    MOVIE_GIFT_REFRESH: undefined;
  }
}

/** Gifts for watching a video, or for what it costs not to. */
export class MovieGiftService extends DailyService {
  override onRegister() {
    super.onRegister();
    this.onRpc(46405, this.setMovieGiftReceive);
    this.onRpc(46406, this.setMovieCountReceive);
  }

  /** `consume`: the player pays in place of watching. `watched`: he has, and a sale that has begun meanwhile is not for him. */
  receiveMovieGift(templateId: number, consume: boolean, watched = false): void {
    this.rpcOnce(REMOTE, 'receiveMovieGift', [templateId, consume, ...this.more(watched)]);
  }

  /** What a number of videos brings. */
  onReceiveCount(templateId: number): void {
    this.rpcOnce(REMOTE, 'onReceiveCount', [templateId]);
  }

  /** It waits for the player's level. */
  protected override dependsOn() {
    return [GameData.featureData.getFeature(FEATURE)];
  }

  /** Each day every gift can be taken anew. */
  protected override onDaily() {
    const old = GameData.giftData
      .getMovieGiftList()
      .filter((gift) => gift.receiveCount && !DateUtil.isToday(gift.receivedTime));
    for (const gift of old) gift.receiveCount = 0;
    if (old.length) this.notify('MOVIE_GIFT_REFRESH');
    this.checkTip();
  }

  protected countTip() {
    const { featureData, profile } = GameData;
    if (!featureData.isFeatureOpen(FEATURE)) return;
    const { movieCount, movieCountReceived } = profile.commonData;
    const award = MovieGiftCountTemplate.getTemplate(profile.level);
    const isDue = !!award && movieCount >= award.count && !movieCountReceived.includes(award.id);
    const isUnseen = GameData.checkLocalTipTime('LOCAL_MOVIE_GIFT_TIP');
    featureData.getFeature(FEATURE).setTipNum(+isDue + +isUnseen);
  }

  private setMovieGiftReceive(templateId: number) {
    this.answered('receiveMovieGift', templateId);
    const { giftData, profile } = GameData;
    const now = DateUtil.now();
    profile.commonData.movieCount++;
    giftData.lastMovieGiftReceiveTime = now;
    const gift = giftData.movieGiftMap[templateId];
    if (gift) {
      gift.receiveCount++;
      gift.receivedTime = now;
      gift.update();
    }
    giftData.update();
    if (gift) AwardResultView.alert({ awardList: gift.getTemplate().awards });
    this.checkTip();
  }

  private setMovieCountReceive(templateId: number) {
    this.answered('onReceiveCount', templateId);
    const { commonData } = GameData.profile;
    commonData.movieCountReceived = [...commonData.movieCountReceived, templateId];
    AwardResultView.alert({ awardList: GameConfig.getMovieGiftCountTemplate(templateId)?.awards ?? [] });
    this.checkTip();
    this.notify('MOVIE_GIFT_REFRESH');
  }
}
