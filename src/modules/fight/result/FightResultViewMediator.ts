import { Facade } from '@/core/mvc';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { AbstractPopupMediator } from '@/view';
import type { ScreenFlags } from '@/view/screenFlags';
import type { FightResultView } from './FightResultView';

/** A fight ends by its own course, or because the server has closed it. */
const ENDS = ['FIGHT_END', 'FIGHT_ENDED'] as const;

declare module '@/core/mvc' {
  interface Notifications {
    /** Whoever has lost goes from the result to what makes him stronger. */
    GROW_STRONGER: undefined;
  }
}

/** Hands the fight back as soon as its result has been seen, whatever has closed it. */
export class FightResultViewMediator<V extends FightResultView = FightResultView> extends AbstractPopupMediator<V> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('NEXT', this, this.whenOpen(this.onNext));
    view.on('CANCEL', this, this.whenOpen(this.close));
    view.on('CONFIRM', this, this.whenOpen(this.close));
    view.on('REPLAY', this, this.whenOpen(this.onReplay));
    view.on('STRONGER_ITEM_CLICK', this, this.whenOpen(this.onStronger));
  }

  override listNotify(): void {
    super.listNotify();
    for (const end of ENDS) this.onNotify(end, this.close);
  }

  override onRemove(): void {
    const { record } = this.view;
    super.onRemove();
    // By now another fight may show.
    if (GameData.fightData.fight === record) this.getService(FightService).playEnd(record);
  }

  /** The countdown closes it at any time, a tap only when it has opened. */
  override closeHandler(tap?: unknown): void {
    if (!tap || !GameData.uiStatus.isLocked()) this.close();
  }

  /** On to the next fight of the kind. */
  onNext(): void {
    this.view.record.resultConfirm = true;
    this.close();
  }

  /** The fight plays once more as soon as this one has ended. */
  protected onReplay() {
    const { data, replay } = this.view.record;
    GameData.fightData.replayFight = { ...data, replay };
    this.close();
  }

  /** The way to grow stronger leads out of the fight, so it has to end first. */
  private onStronger(featureId: number) {
    const features = this.getService(FeatureService);
    const caller = {};
    const open = () => {
      Facade.removeAllNotify(caller);
      clock.callLater(null, caller, () => features.openFeature(featureId));
    };
    for (const end of ENDS) Facade.addNotify(end, caller, open);
    this.notify('GROW_STRONGER');
    this.close();
  }

  private close() {
    this.removeMediator(this);
  }

  private whenOpen<Data>(act: (data: Data) => void) {
    return (data: Data) => {
      if (!GameData.uiStatus.isLocked()) act.call(this, data);
    };
  }
}

const flags: Partial<ScreenFlags> = {
  closeWhenPopup: false,
  closeWhenFullPopup: false,
  closeWhenDramaCreate: false,
  closeWhenDialogueCreate: false,
  hideItemUse: true,
};
Object.assign(FightResultViewMediator.prototype, flags);
