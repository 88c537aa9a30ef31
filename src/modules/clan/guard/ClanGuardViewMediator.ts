import { FeatureId } from '@/conf/feature/FeatureId';
import type { Notifications } from '@/core/mvc';
import { AlertContext, AlertView, type Place, TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ClanGuard } from '@/model/meta/clan/ClanGuard';
import { guardsOf } from '@/model/meta/clan/ClanGuards';
import type { Feature } from '@/model/meta/feature/Feature';
import { ClanGuardService } from '@/model/service/common/clan/ClanGuardService';
import { ClanBuildingMediator } from '../ClanBuildingMediator';
import { headUrl } from '../GuardView';
import { ownClan } from '../members';
import { ClanGuardFeedViewMediator } from './ClanGuardFeedViewMediator';
import type { ClanGuardView } from './ClanGuardView';

const FOOD_SIZE = 56;
const HEAD_SIZE = 88;

/** Runs the garden: what flies to the beasts, and whose choice has to be saved before the player goes on. */
export class ClanGuardViewMediator extends ClanBuildingMediator {
  override closeWhenPopup = false;
  private readonly service = this.getService(ClanGuardService);
  private readonly guards = guardsOf(ownClan());
  /** What is on its way to a beast, and what happens there. */
  private readonly flights = new Map<{ clean(): void }, () => void>();

  override get view(): ClanGuardView {
    return super.view as ClanGuardView;
  }

  override onRegister(): void {
    super.onRegister();
    this.view.openScene();
  }

  override listNotify(): void {
    super.listNotify();
    const refresh = () => {
      this.view.drawAddition();
      this.view.showGuards();
    };
    this.onNotify('CLAN_GUARD_FEED_SUCC', ({ data }) => this.showFeedEffect(data));
    for (const change of ['CLAN_GUARD_STAR_SUCC', 'CLAN_GUARD_SHOW_CHANGE', 'CLAN_GUARD_SHOW_SUCC'] as const) {
      this.onNotify(change, refresh);
    }
    this.onNotify('CLAN_GUARD_SWAP_SUCC', refresh);
    this.onNotify('CLAN_GUARD_FLY', ({ data: { guard, from } }) => this.flyIn(guard, from));
  }

  override onFeatureSelected(feature: Feature): void {
    this.askToSave(() => super.onFeatureSelected(feature));
  }

  override closeHandler(): void {
    this.askToSave(() => super.closeHandler());
  }

  override createTabView(): void {
    this.landAll();
    super.createTabView();
    this.view.isGardenSeen = this.view.currentFeature?.id !== FeatureId.CLAN_FOREST;
  }

  override onRemove(): void {
    this.landAll();
    this.guards.refreshGuardShow();
    this.view.sceneView.setData(null);
    super.onRemove();
  }

  override onReconnected(): void {
    this.view.drawAddition();
    this.view.showGuards();
  }

  /** Nobody's choice is dropped silently. */
  private askToSave(go: () => void): void {
    if (!this.service.isShowUnsaved) {
      go();
      return;
    }
    const save = () => {
      this.service.saveGuardShow();
      go();
    };
    const drop = () => {
      this.guards.refreshGuardShow();
      this.view.drawAddition();
      this.view.showGuards();
      go();
    };
    const question = new AlertContext('當前展示未保存，是否保存修改？', save, drop, 'center');
    AlertView.confirm(
      Object.assign(question, {
        yesLabel: '保存',
        cancelLabel: '放棄',
        leading: 10,
        closeRunCancel: false,
        singleton: true,
        until: () => this.removed,
      }),
    );
  }

  /** The head flies from its cell to the bed, where the beast then stands. */
  private flyIn(guard: ClanGuard, from: { x: number; y: number }): void {
    const { sceneView } = this.view;
    const figure = sceneView.getFigure(guard.id);
    if (!figure) return;
    figure.bodyView.visible = false;
    sceneView.turnToBeds(() => {
      const to = sceneView.mouthOf(guard.id);
      if (!to || figure.destroyed) return;
      this.fly(from, to, headUrl(guard.getTemplate()), HEAD_SIZE, () => {
        if (figure.destroyed) return;
        figure.bodyView.visible = true;
        figure.addEffect('clan_guard');
      });
    });
  }

  /** Others' food isn't seen to fly, but that it tastes is. */
  private showFeedEffect({ clanGuard, templateId, isOperator }: Notifications['CLAN_GUARD_FEED_SUCC']): void {
    const { sceneView } = this.view;
    const figure = sceneView.getFigure(clanGuard.id);
    const eaten = () => {
      const eater = sceneView.destroyed ? null : sceneView.getFigure(clanGuard.id);
      const hasGrown = clanGuard.showUpgrade;
      clanGuard.showUpgrade = false;
      eater?.addEffect('guard_eats');
      if (hasGrown) eater?.addEffect('upguard_succ_small');
    };
    this.view.drawAddition();
    this.view.showGuards();
    const { current } = this;
    const from = current instanceof ClanGuardFeedViewMediator ? current.view.getItemCellPoint() : null;
    const to = sceneView.mouthOf(clanGuard.id);
    if (!figure || !isOperator || !from || !to) {
      eaten();
      return;
    }
    figure.guardFeed();
    this.fly(from, to, AssetsUtil.getItemUrl(templateId), FOOD_SIZE, eaten);
  }

  private fly(from: Place, to: Place, url: string, size: number, landed: () => void): void {
    const flight = TipsView.fly(from, to, url, size, () => {
      this.flights.delete(flight);
      landed();
    });
    this.flights.set(flight, landed);
  }

  /** Nothing flies on over another page. */
  private landAll(): void {
    for (const [flight, landed] of this.flights) {
      flight.clean();
      landed();
    }
    this.flights.clear();
  }
}
