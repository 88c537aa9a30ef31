import { CdContext, CdView } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import type layout from './GuMuView.layout';

export interface GuMuView extends Named<typeof layout> {}

/** The home of the gu mother. In its `infoView` she waits, or breeds. */
export class GuMuView extends AbstractFullPopup {
  readonly cdView = new CdView();

  /** What opens at once: 1 the breeding list, 2 the rumours. */
  constructor(public childType = 0) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.cdBox.addChild(this.cdView);
    this.refreshCdView();
  }

  refreshCdView(): void {
    const cd = GameData.profile.getCd(CounterId.GU_BREEDINGS);
    this.cdView.setContext(
      new CdContext({ cd, desc: '今日培育次數：', cdFontColor: onDark.good, fontColor: onDark.text }),
    );
  }
}
