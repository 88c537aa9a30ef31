import { CdContext, CdView, lightPoster, swing, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { STAMINA } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { UIUtil } from '@/media/UIUtil';
import type { Feasts } from '@/model/meta/activity/Feasts';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './FeastView.layout';
import { FeastViewItem } from './FeastViewItem';

const SWING = 4.7;

export interface FeastView extends Named<typeof layout> {}

/** The day's feasts. Each raises "RECEIVE_BTN_CLICK" with its number. */
export class FeastView extends AbstractPopup {
  private readonly counter = new CdView(
    new CdContext({
      cd: GameData.profile.getCd(CounterId.STAMINA),
      showMax: false,
      desc: '體力：',
      itemTemplateId: STAMINA,
      iconTex: UIUtil.getSmallItemUrl(STAMINA),
      fontColor: onDark.text,
      cdFontColor: onDark.number,
    }),
  );
  private record: Feasts | null = null;

  override createChildren(): void {
    super.createChildren();
    lightPoster(this, 470, 170);
    for (const [i, pendant] of [this.leftPendant, this.rightPendant].entries()) {
      const middle = pendant.width / 2;
      pendant.pivot(middle, 0).x += middle * pendant.scaleX;
      swing(pendant, i ? -SWING : SWING);
    }
    this.staminaBox.addChild(this.counter);
    this.feastList.itemRender = FeastViewItem;
  }

  setData(record: Feasts | null): void {
    this.record = record;
    follow(this, record, this.draw);
    this.draw();
  }

  private draw(): void {
    const { feastItemList } = this.record ?? {};
    if (!feastItemList) return;
    const text = GameResource.fill('宴會每日可領取<#g>{0}次<#n>體力', feastItemList.length);
    writeIn(this.countBox, text, { size: 24 });
    this.feastList.array = feastItemList;
  }
}
