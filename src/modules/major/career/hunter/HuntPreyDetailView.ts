/*
 * Describes one kind of prey for the common detail view, joining its template with the hunter's
 * own records.
 */
import type { PreyTemplate } from '@/conf/career/PreyTemplate';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { type CareerDetail, CareerDetailView } from '../CareerDetailView';
import { photoOf } from './hunter';

export class HuntPreyDetailView extends CareerDetailView {
  constructor(readonly preyTemplate: PreyTemplate) {
    super();
  }

  protected describe(): CareerDetail {
    const { id, name, color, desc } = this.preyTemplate;
    const { huntCountInfo, huntAgeInfo, huntGroundList } = GameData.careerData.hunterInfo;
    // Keeps the grounds whose template lists this prey. Two of them are joined as 甲、乙; if there is
    // none, the text names 大賽圍場 instead.
    const grounds = huntGroundList
      .map((ground) => ground.getTemplate())
      .filter(({ preyList }) => preyList.includes(id));
    // Prey without an entry counts as 0 for both number and age.
    const text = '累計捕獲：<#g>{0}隻<#n>　最老：<#g>{1}年<#n>';
    return {
      title: '獵鑑',
      photo: photoOf({ id }),
      name,
      color,
      desc,
      record: GameResource.fill(text, huntCountInfo[id] ?? 0, huntAgeInfo[id] ?? 0),
      places: `出沒：${grounds.map((ground) => ground.name).join('、') || '大賽圍場'}`,
    };
  }
}
