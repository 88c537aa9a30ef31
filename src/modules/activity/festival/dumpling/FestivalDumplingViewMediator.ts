import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { Notice } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { FestivalDumplingService } from '@/model/service/activity/festival/FestivalDumplingService';
import { openPopup, PlainMediator } from '@/view';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import { CookedResultView } from '../kitchen/CookedResultView';
import { FestivalDumplingAddView } from './FestivalDumplingAddView';
import { FestivalDumplingAddViewMediator } from './FestivalDumplingAddViewMediator';
import { FestivalDumplingBagView, FestivalDumplingBagViewMediator } from './FestivalDumplingBagView';
import { type DumplingChoice, FestivalDumplingView } from './FestivalDumplingView';
import { goServe } from './goServe';

const TIP = 'LOCAL_FESTIVAL_DUMPLING_TIP';

declare module '@/core/mvc' {
  interface Notifications {
    DUMPLING_CONFIRM_SELECT: DumplingChoice;
  }
}

export class FestivalDumplingViewMediator extends ActivityScreenMediator<FestivalDumplingView> {
  protected override readonly activityId = ActivityId.FESTIVAL_DUMPLINGS;
  private readonly festival = this.getService(FestivalDumplingService);

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.setData(GameData.festivalData.dumplings);
    view.setBagFeature(GameData.featureData.getFeature(FeatureId.DUMPLING_BOX));
    view.on('E_DUMPLING_CLICK', this, this.choose);
    view.startBtn.on('click', this, this.cook);
    view.bagBtn.on('click', null, () => openPopup(FestivalDumplingBagViewMediator, FestivalDumplingBagView));
    view.sendBtn.on('click', null, goServe);
    this.endReminder(TIP, () => this.festival.checkFestivalDumplingTip());
  }

  override listNotify(): void {
    super.listNotify();
    const { view } = this;
    this.onNotify('DUMPLING_CONFIRM_SELECT', ({ data }) => {
      view.choice = data;
      view.refreshSelect();
    });
    this.onNotify('DUMPLING_MAKE_SUCC', this.onMade);
    this.onNotify('FESTIVAL_DUMPLING_UPDATE', () => view.drawNpcList());
    this.onNotify('REQUEST_REFUSED', ({ data }) => data.method === 'makeDumpling' && this.rest());
  }

  override onReconnected(): void {
    this.rest();
  }

  private choose(): void {
    const { view } = this;
    if (!view.isCooking) openPopup(FestivalDumplingAddViewMediator, FestivalDumplingAddView, view.choice);
  }

  /** The service looks at the skins only where there is a recipe. */
  private cook(): void {
    const { view } = this;
    const { id, num } = FestivalDumplingView.SKINS;
    if (view.isCooking || !GameUtil.checkItem(id, num, true, true)) return;
    this.festival.makeDumpling(view.chosen.map((material) => material.id));
    view.isCooking = this.festival.isMakingDumpling();
    view.refreshSelect();
  }

  private onMade({ data: { itemId, activate } }: Notice<'DUMPLING_MAKE_SUCC'>): void {
    this.view.showEffectSucc(() => {
      const dumpling = GameConfig.getItemTemplate(itemId);
      this.rest();
      if (!dumpling) return;
      openPopup(PlainMediator, CookedResultView, dumpling, activate ? '學會了新的餃子食譜！' : '');
    });
  }

  private rest(): void {
    this.view.isCooking = false;
    this.view.refreshSelect();
  }
}
