import { GameConfig } from '@/conf/GameConfig';
import { INN_COPPER, INN_EXP, InnIncome } from '@/conf/inn/InnConstants';
import type { Notice } from '@/core/mvc';
import { AwardResultContext, AwardResultView, type Goods, TipsView } from '@/core/ui';
import { Point } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Furniture } from '@/model/meta/inn/Furniture';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { BubbleData } from '@/model/meta/pve/BubbleData';
import { InnFurnitureService } from '@/model/service/common/inn/InnFurnitureService';
import type { SolvedTrouble } from '@/model/service/common/inn/InnTroubleService';
import { UIUtil } from '@/utils/UIUtil';
import { AbstractFullPopupMediator } from '@/view';
import type { InnCmd } from '../commands';
import type { InnView } from './InnView';
import type { InnPointView } from './room/InnPointView';
import { InnRoleView } from './room/InnRoleView';

/** What a payment has brought rises beside the till, one line under the other. */
const INCOME = { color: '#fff5d4', size: 20, x: 74, y: -52, step: 28 };
const COINS = { till: 12, tip: 3 };

/** The maid who puts things right, and what she is said to have done. */
const MAID = '花兒';
const MENDED = { ms: 5000, type: 1, readMs: 1200 };
const BOX = 2;

/** The effect on an ornament is as small as the ornament. */
const ORNAMENTS = 1003;

declare module '@/core/mvc' {
  interface Notifications {
    /** The hawking time that was added, in ms. */
    INN_SHOW_YAOHE_EFF: number;
  }
}

/** Turns what happens in the inn into what the player sees: payments, tips, trouble, new furniture and hawking. */
export abstract class InnSceneEffects extends AbstractFullPopupMediator<InnView, InnCmd> {
  /** Awards of troubles whose effects still play. They are shown in any case, at the latest when the inn closes. */
  private readonly unshown = new Set<Goods[]>();
  private readonly furniture = this.getService(InnFurnitureService);

  override onRegister(): void {
    super.onRegister();
    this.view.on('TIP_FLAY_END', this, this.onTipFlayEnd);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('INN_CHECK_OUT', this.onCheckOut);
    this.onNotify('INN_INFO_AWARD_RECEIVE', this.onCollected);
    this.onNotify('INNGRATUITY_SHAN_SHUO', this.onGratuityShanShuo);
    this.onNotify('GRATUITY_FLY', this.onGratuityFly);
    this.onNotify('INN_SHOW_YAOHE_EFF', ({ data }) => this.view.showYaoHeEffect(data));

    this.onNotify('INN_TROUBLE_SHOW_EFFECT', ({ data }) => this.showTroubleEffect(data.templateId));
    this.onNotify('INN_TROUBLE_FURNITURE', ({ data }) => this.refreshTroubleFurniture(data));
    this.onNotify('INN_TROUBLE_NPC', ({ data }) => this.refreshTroubleNpc(data));

    this.onNotify('INN_FURNITURE_UPGRADE', this.notifyFurnitureUpgrade);
    this.onNotify('INN_FURNITURE_UNLOCK_SUCCESS', ({ data }) => this.lookAt(data, () => this.showFurniture(data)));
    this.onNotify('INN_SKIN_UPDATE_BY_HAND', ({ data }) => this.lookAt(data, () => this.showFurnitureSkin([data])));
    this.onNotify('INN_SKIN_UPDATE_ALL', this.changeSkinAll);
  }

  override onRemove(): void {
    for (const tip of GameData.innData.gratuityList) tip.shanShuoing = false;
    for (const awards of this.unshown) this.finishTroubleAward(awards);
    // A new piece may not have been looked at yet.
    this.furniture.checkPointAvailable();
    this.furniture.checkPointAssets();
    super.onRemove();
  }

  private onCheckOut({ data: guestId }: Notice<'INN_CHECK_OUT'>): void {
    const { view } = this;
    const [guest, till] = [view.getRoleView(guestId), view.tillPlace];
    if (guest instanceof InnRoleView && till && view.dynamicLayer.isSeen) guest.addTipEffect(till, view.airLayer);
  }

  private onTipFlayEnd({ roleData }: InnRoleView): void {
    const { tillPlace, airLayer } = this.view;
    const stay = roleData?.innGuestData;
    if (!tillPlace || !stay) return;
    const gains = [
      { id: INN_COPPER, num: stay.getFinishEatAward() },
      { id: INN_EXP, num: stay.getFinishEatExp() },
    ];
    for (const [i, { id, num }] of gains.filter((gain) => gain.num > 0).entries()) {
      const place = { x: tillPlace.x + INCOME.x, y: tillPlace.y + INCOME.y + i * INCOME.step };
      TipsView.showSmallItemTipAt(id, `+${num}`, place, INCOME.color, INCOME.size, airLayer);
    }
  }

  private onCollected({ data: kind }: Notice<'INN_INFO_AWARD_RECEIVE'>): void {
    const { tillPlace } = this.view;
    if (kind === InnIncome.COPPER && tillPlace) this.flyCopper(tillPlace, COINS.till);
  }

  private onGratuityShanShuo({ data: id }: Notice<'INNGRATUITY_SHAN_SHUO'>): void {
    const tip = GameData.innData.gratuityMap[id];
    tip.shanShuoing = !!this.viewOf(tip.templateId)?.blink(id);
  }

  private onGratuityFly({ data: id }: Notice<'GRATUITY_FLY'>): void {
    const table = this.viewOf(GameData.innData.gratuityMap[id].templateId);
    const tip = table?.getRole(id);
    if (table && tip) this.flyCopper({ x: table.x + tip.x, y: table.y + tip.y }, COINS.tip);
  }

  /** From a place of the room to the badge. */
  private flyCopper(from: { x: number; y: number }, count: number): void {
    const { view } = this;
    const { moneyConsume } = view.levelSp;
    if (!moneyConsume.isSeen) return;
    const badge = moneyConsume.localToGlobal(new Point(moneyConsume.contentHeight / 2, moneyConsume.height / 2));
    TipsView.showFlyEffect(view.toStage(from), badge, null, null, {
      picture: UIUtil.getSmallItemUrl(INN_COPPER),
      count,
    });
  }

  private showTroubleEffect(furnitureId: number): void {
    const piece = this.viewOf(furnitureId);
    piece?.drawTroubleView();
    piece?.addTroubleEffect();
  }

  private refreshTroubleFurniture({ id, troubleId, awardList }: SolvedTrouble): void {
    const piece = this.viewOf(id);
    const trouble = GameConfig.getInnTroubleTemplate(troubleId);
    if (!piece?.furniture || !trouble) return;
    this.showTroubleEffect(id);
    this.unshown.add(awardList);
    const tell = () => this.showTroubleTip(awardList, trouble.tipText, piece);
    if (trouble.workEffect) piece.addTroubleWorkEffect(trouble, piece.furniture.troublePos, tell);
    else tell();
  }

  private showTroubleTip(awards: Goods[], tipText: string, piece: InnPointView): void {
    if (tipText) {
      piece.point.bubbleData = new BubbleData();
      piece.point.bubbleData.say(tipText.replace('{name}', MAID), MENDED.ms, MENDED.type);
      piece.drawBubble();
    }
    this.view.timerOnce(tipText ? MENDED.readMs : 0, this, this.finishTroubleAward, [awards], false);
  }

  /** A box shakes and opens first. */
  private refreshTroubleNpc({ id, awardList }: SolvedTrouble): void {
    const npc = GameData.innData.innNpcMap[id];
    const trouble = npc.getTrouletemplate();
    this.unshown.add(awardList);
    if (trouble?.isSudden() && trouble.goodsType === BOX && this.view.getRoleView(id)?.isSeen) {
      Object.assign(npc, { action: 'run', nextAction: 'attack', frame: 0 });
      npc.once('ACTION_NEXT', this, () => this.openTroubleBox(awardList));
    } else this.finishTroubleAward(awardList);
  }

  private openTroubleBox(awards: Goods[]): void {
    this.view.timerOnce(MENDED.readMs / 2, this, this.finishTroubleAward, [awards], false);
  }

  private finishTroubleAward(awards: Goods[]): void {
    if (this.unshown.delete(awards)) AwardResultView.alert(new AwardResultContext(AwardItem.generate(awards)));
  }

  protected lookAt(furniture: Furniture | undefined, then: (() => void) | null = null): void {
    const point = furniture?.getTemplate().getPointTemplate(GameData.innData.inn.skin);
    if (point) this.view.easeTo(point.x, point.y, then);
  }

  private notifyFurnitureUpgrade({ data }: Notice<'INN_FURNITURE_UPGRADE'>): void {
    const piece = typeof data === 'number' ? null : this.view.getFurnitureView(data);
    if (piece) TipsView.showEffect('furniture_upgrade', piece, 0, 0);
  }

  private changeSkinAll({ data: { firstFtId, furnitureIds } }: Notice<'INN_SKIN_UPDATE_ALL'>): void {
    const { furnitureMap } = GameData.innData;
    this.lookAt(furnitureMap[firstFtId], () =>
      this.showFurnitureSkin(furnitureIds.flatMap((id) => furnitureMap[id] ?? [])),
    );
  }

  private showFurniture(furniture: Furniture): void {
    this.furniture.checkPointAvailable();
    this.furniture.checkPointAssets();
    const piece = this.view.getFurnitureView(furniture);
    const scale = furniture.getTemplate().category === ORNAMENTS ? 0.5 : 1;
    if (piece) TipsView.showEffect('furniture_active', piece, 0, furniture.troublePos.y, { scale });
  }

  private showFurnitureSkin(list: Furniture[]): void {
    for (const furniture of list) this.showFurniture(furniture);
    TipsView.showAlert('替換成功');
  }

  private viewOf(furnitureId: number): InnPointView | null {
    return this.view.getFurnitureView(GameData.innData.furnitureMap[furnitureId]);
  }
}
