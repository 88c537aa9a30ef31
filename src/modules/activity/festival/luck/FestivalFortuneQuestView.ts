import { CdContext, CdView, type Claim, ClaimRow } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { FORTUNE_TICKET } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { AssetsUtil } from '@/media/AssetsUtil';
import { FestivalFortuneQuest } from '@/model/meta/festival/FestivalFortune';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { MINUTE } from '@/utils/spans';
import { AbstractPopup } from '@/view';
import type layout from './FestivalFortuneQuestView.layout';

const { READY, TAKEN, EXPIRED } = FestivalFortuneQuest;

class FestivalFortuneQuestViewItem extends ClaimRow<FestivalFortuneQuest> {
  protected describe(quest: FestivalFortuneQuest): Claim {
    const need = quest.needTime / MINUTE;
    const value = Math.floor(FestivalFortuneQuest.getDailyOnlineTime() / MINUTE);
    return {
      state: quest.hasFlag(TAKEN) ? 'received' : quest.hasFlag(READY) ? 'due' : 'unreached',
      ...(quest.hasFlag(EXPIRED) && { label: '已過期' }),
      text: GameResource.fill('今日線上{0}分鐘或儲值{1}NT$', need, quest.needRecharge),
      awards: AwardItem.generate(quest.awards),
      progress: { value, need },
    };
  }
}

export interface FestivalFortuneQuestView extends Named<typeof layout> {}

/** Quests that bring a further chance. Raises "E_RECEIVE" with the one that is handed in. */
export class FestivalFortuneQuestView extends AbstractPopup {
  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const cd = GameData.profile.getCd(CounterId.FORTUNE_DRAWS);
    this.countBg.addChild(
      new CdView(
        new CdContext({
          cd,
          desc: '抽獎次數：',
          itemTemplateId: FORTUNE_TICKET,
          showMax: false,
          iconTex: AssetsUtil.getItemUrl(FORTUNE_TICKET),
          fontColor: onPaper.text,
        }),
      ),
    );
    this.questList.itemRender = FestivalFortuneQuestViewItem;
    follow(this, GameData.festivalData.fortune, this.onUpdate);
    this.onUpdate();
  }

  /** Those that can be handed in come first, then what is open, what was handed in, and what has expired. */
  onUpdate(): void {
    const placeOf = (quest: FestivalFortuneQuest) =>
      quest.hasFlag(READY) ? 0 : quest.hasFlag(EXPIRED) ? 3 : quest.hasFlag(TAKEN) ? 2 : 1;
    this.questList.array = [...GameData.festivalData.fortune.fortuneQuestList].sort(
      (a, b) => placeOf(a) - placeOf(b) || a.id - b.id,
    );
  }
}
