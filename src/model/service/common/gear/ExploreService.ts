import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { CURRENCIES, PROPS, STAMINA } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { Service } from '@/core/mvc';
import { AlertContext, AlertView, type Goods, TipsView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { EquipExploreResultCmd } from '@/modules/major/commands';
import { GameResource } from '@/utils/GameResource';

const EQUIPMENT = 6;
export const STAMINA_MAX = 1502;
const SHORT_COLOR = '#CA1919';

export interface Explored {
  order: number;
  awardItems: Goods[];
}

declare module '@/core/mvc' {
  interface Answers {
    1415: Explored[];
    1440: number; // how much stamina was bought
  }
  interface Notifications {
    EQUIP_EXPLORE_RESULT: Explored[];
    EQUIP_EXPLORE_RESULT_CHANGE: undefined;
  }
}

/** Exploring for the materials of equipment, and the stamina that it takes. */
export class ExploreService extends Service {
  /** Explorations that their screen has yet to show. */
  private explored: Explored[] | null = null;

  override onRegister() {
    super.onRegister();
    this.onRpc(1415, this.setEquipExploreResult);
    this.onRpc(1440, this.buyCountSucc);
    this.onNotify('EQUIP_EXPLORE_RESULT_CHANGE', this.showExplored);
  }

  override onUninitialize() {
    super.onUninitialize();
    if (!GameData.reconnect) this.explored = null;
  }

  equipExplore(count: number, placeId: number, targetId: number, needNum: number): void {
    if (this.isAsked('equipExplore', null)) return;
    const { itemData } = GameData;
    const hasNum = itemData.getItemCountFromPacks([PROPS, CURRENCIES, EQUIPMENT], targetId);
    itemData.equipExplore.setData({
      templateId: placeId,
      targetTemplateId: targetId,
      needNum,
      isTenExplore: count === 10,
      hasNum,
    });
    this.rpcOnce('itemRO', 'equipExplore', [placeId, count, targetId, hasNum >= needNum ? 0 : needNum], null);
  }

  /** Buys stamina. `needExplore` goes back to the server, which then counts it as part of an exploration. */
  buyCdCount(needExplore = false): void {
    const stamina = GameData.profile.getCd(CounterId.STAMINA).getValue();
    const max = ConstantTemplate.getIntValue(STAMINA_MAX);
    if (stamina >= max) {
      const price = TextUtil.getSmallPriceText(stamina, STAMINA, SHORT_COLOR);
      const text = GameResource.fill('體力已達上限{1}/{2}，無法繼續{0}', '購買', price, max);
      AlertView.alert(new AlertContext(text, null, false, 'center'));
      return;
    }
    this.rpcOnce('itemRO', 'buyStrength', [1, needExplore]);
  }

  private setEquipExploreResult(explored: Explored[] = []) {
    this.answered('equipExplore');
    const { equipExplore } = GameData.itemData;
    this.explored = explored.map(({ order, awardItems = [] }) => ({ order, awardItems }));
    // While the player repeats an exploration its screen is open and waits.
    if (equipExplore.showResult) this.showExplored();
    else EquipExploreResultCmd.start(equipExplore.templateId);
  }

  /** The screen has opened, or closes, when there is nothing left to show. */
  private showExplored() {
    const { explored } = this;
    this.explored = null;
    if (explored) this.notify('EQUIP_EXPLORE_RESULT', explored);
  }

  private buyCountSucc() {
    this.answered('buyStrength');
    TipsView.showAlert('購買成功');
  }
}
