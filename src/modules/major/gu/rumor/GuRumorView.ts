import { CdContext, CdView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { CounterId } from '@/conf/profile/CounterId';
import { UIUtil } from '@/media/UIUtil';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { AbstractPopup } from '@/view';
import type layout from './GuRumorView.layout';
import { GuRumorViewItem } from './GuRumorViewItem';

const SCROLL = 10300033;

export interface GuRumorView extends Named<typeof layout> {}

/** What people tell of wild gu mothers today. Its cells raise "E_PATH", "E_HELP" and "E_SHARE" with their rumour. */
export class GuRumorView extends AbstractPopup {
  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const context = new CdContext({
      cd: GameData.profile.getCd(CounterId.GU_RUMOR_SCROLLS),
      desc: '傳聞卷軸數量：',
      itemTemplateId: SCROLL,
      showMax: false,
      iconTex: UIUtil.getSmallItemUrl(SCROLL),
      fontColor: onPaper.text,
      cdFontColor: onPaper.good,
    });
    this.cdBox.addChild(new CdView(context));
    this.rumorList.itemRender = GuRumorViewItem;
    const hints = ['每完成一次傳聞，消耗<#g>1個<#n>傳聞卷軸', '傳聞地圖之外還有隱藏NPC可以培育'];
    writeIn(this.hintBox, hints.join('<br>'), { align: 'center', color: onPaper.soft });
    GameData.guData.onUpdate(this, this.fill);
    DateUtil.onTimer(this, this.countDown);
    this.fill();
    this.countDown();
  }

  private fill(): void {
    this.rumorList.array = GameData.guData.getGuRumorShowList();
  }

  private countDown(): void {
    const rest = DateUtil.formatTime(DAY - DateUtil.getDailyTime(DateUtil.now()), '{hh}:{mm}:{ss}');
    writeIn(this.resetBox, GameResource.fill('{0}後重置傳聞', rest), { align: 'right', color: onPaper.soft });
  }
}
