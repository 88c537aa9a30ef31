import { type Claim, ClaimRow, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { AwardItem } from '@/conf/item/AwardItem';
import { FestivalLuckyAward } from '@/model/meta/festival/FestivalLuckyAward';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './FestivalLuckyAwardView.layout';

const isDrawn = () => DateUtil.getDailyTime(DateUtil.now()) >= FestivalLuckyAward.AWARD_TIME;
/** Of those with fewer right digits there are too many. */
const LISTED = 2;

class FestivalLuckyAwardViewItem extends ClaimRow<FestivalLuckyAward> {
  protected override readonly events = { claim: 'E_RECEIVE', go: 'FESTIVAL_LUCKY_AWARD_VIEW_ITEM' };

  protected describe({ name, selectNum, awardList }: FestivalLuckyAward): Claim {
    const isListed = isDrawn() && selectNum >= LISTED;
    const need = selectNum ? GameResource.fill('猜中<#0e9d14>{0}個<#n>數字', selectNum) : '未猜中數字';
    return {
      state: isListed ? 'go' : 'unreached',
      label: isListed ? '名單' : '不公示',
      text: `${name}　${need}`,
      awards: AwardItem.generate(awardList),
    };
  }
}

export interface FestivalLuckyAwardView extends Named<typeof layout> {}

/** The tiers of the lucky number. Raises "FESTIVAL_LUCKY_AWARD_VIEW_ITEM" with the one whose winners are asked for. */
export class FestivalLuckyAwardView extends AbstractPopup {
  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const note = '未獲一二三等獎的玩家，均可獲得<#f16000>好運獎1份<#n>';
    writeIn(this.noteBox, note, { size: 22, align: 'center', color: onPaper.soft });
    this.awardListInfo.itemRender = FestivalLuckyAwardViewItem;
    // The winners are there from the last digit until midnight.
    DateUtil.onMinute(this, this.draw);
    this.draw();
  }

  draw(): void {
    this.awardListInfo.array = GameData.festivalData.luckyNumber.luckyAwardList;
    writeIn(this.stateBox, isDrawn() ? '獲獎名單公示' : '今日未開獎', { size: 24, align: 'center' });
  }
}
