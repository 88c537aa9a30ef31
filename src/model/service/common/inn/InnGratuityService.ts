import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultContext, AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { GratuityRecord, InnGratuity } from '@/model/meta/inn/InnGratuity';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import { CallLater } from '@/utils/CallLater';
import { INN_RO } from './room';

const MOST_ON_A_TABLE = 2801;
/** Tips lie side by side: the first in the middle, the next ones to its left and right. */
const APART = 20;

declare module '@/core/mvc' {
  interface Answers {
    4328: GratuityRecord[]; // all that lie on the tables
    /** The tips that were taken. All but the id may be left out for one that lies on a table. */
    4329: (Pick<GratuityRecord, 'id'> & Partial<GratuityRecord>)[];
  }
  interface Notifications {
    /** Each with the id of the tip: it has been taken; it is about to go. */
    GRATUITY_FLY: number;
    INNGRATUITY_SHAN_SHUO: number;
  }
}

/** Tips that guests leave on the tables. */
export class InnGratuityService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(4328, this.setGratuityData);
    this.onRpc(4329, this.setGratuityReceive);
  }

  /** Takes all that lie on a table. False when there are none. */
  receiveGratuity(furnitureId: number): boolean {
    const tips = GameData.innData.gratuityList.filter((tip) => tip.templateId === furnitureId && tip.isAlive());
    if (tips.length) this.rpcOnce(INN_RO, 'receiveGratuity', [tips.map(({ id }) => id)], furnitureId);
    return tips.length > 0;
  }

  checkGratuity(): void {
    CallLater.add(this, this.doCheckGratuity);
  }

  private doCheckGratuity() {
    const { innData } = GameData;
    const most = ConstantTemplate.getIntValue(MOST_ON_A_TABLE);
    const counts: Record<number, number> = {};
    for (const tip of innData.gratuityList) if (!tip.isAlive()) this.tableOf(tip)?.playerExit(tip.id);
    for (const tip of innData.gratuityList) {
      const table = tip.isAlive() && this.tableOf(tip);
      const count = counts[tip.templateId] ?? 0;
      if (!table || count >= most) continue;
      if (!table.getPlayer(tip.id)) table.playerEnter(Object.assign(tip.getRoleData(), { x: freeSpotOn(table) }));
      counts[tip.templateId] = count + 1;
      if (tip.isShanShuo() && !tip.shanShuoing) this.notify('INNGRATUITY_SHAN_SHUO', tip.id);
    }
  }

  private tableOf({ templateId }: InnGratuity): PvePoint | null {
    const point = GameConfig.getFurnitureTemplate(templateId)?.getPointTemplate(GameData.innData.inn.skin);
    return GameData.innData.room?.pointMap[point?.id ?? 0] ?? null;
  }

  private setGratuityData(records: GratuityRecord[] = []) {
    const { innData } = GameData;
    const gone = innData.gratuityList.filter((tip) => !records.some(({ id }) => id === tip.id));
    for (const tip of gone) this.tableOf(tip)?.playerExit(tip.id);
    innData.setGratuities(records);
    this.checkGratuity();
  }

  private setGratuityReceive(records: Answers[4329] = []) {
    const goods = records.flatMap((record) => {
      const tip = GameData.innData.gratuityMap[record.id];
      tip?.setData({ ...record, received: true });
      const { templateId, awardsMap = {} } = tip ?? record;
      this.answered('receiveGratuity', templateId);
      if (tip) this.notify('GRATUITY_FLY', tip.id);
      return Object.entries(awardsMap).map(([id, num]) => ({ id: +id, num }));
    });
    if (goods.length) AwardResultView.alert(new AwardResultContext(AwardItem.mergeAwardItemList(goods)));
    this.checkGratuity();
  }
}

function freeSpotOn({ playerList }: PvePoint): number {
  let x = 0;
  while (playerList.some((tip) => tip.x === x)) x = x < 0 ? -x : -x - APART;
  return x;
}
