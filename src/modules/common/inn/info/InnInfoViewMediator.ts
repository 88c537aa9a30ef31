import { AbstractFullTabPopupMediator } from '@/component';
import { InnFeature } from '@/conf/inn/InnConstants';
import { GameData } from '@/model/meta/GameData';
import { InnData } from '@/model/meta/inn/InnData';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import type { InnInfoCmd } from '../../commands';
import type { InnInfoView } from './InnInfoView';

/** Guides whose last step is to leave this screen, by the flag that one of them waits. */
const LAST_STEPS: [flag: number, guide: number][] = [
  [InnData.FLAG_SECOND_WAITER, 12705],
  [InnData.FLAG_FEATURES_SHOWN, 13006],
  [InnData.FLAG_STAR_SHOWN, 12807],
  [InnData.FLAG_INCOME_TAKEN, 13605],
];

declare module '@/core/mvc' {
  interface Notifications {
    INN_SHOW_GRADE: undefined;
  }
}

export class InnInfoViewMediator extends AbstractFullTabPopupMediator<InnInfoView, InnInfoCmd> {
  override closeWhenFullPopup = false;
  override closeOtherPopup = false;

  override listNotify(): void {
    super.listNotify();
    this.onNotify('INN_SHOW_GRADE', () => this.onFeatureSelected(GameData.featureData.getFeature(InnFeature.STARS)));
  }

  override onRemove(): void {
    for (const [flag, guide] of LAST_STEPS) {
      if (GameData.innData.removeFlag(flag)) this.getService(ProfileService).finishGuide(guide, false);
    }
    super.onRemove();
  }
}
