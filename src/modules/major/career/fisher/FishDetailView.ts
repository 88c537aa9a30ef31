import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { type CareerDetail, CareerDetailView } from '../CareerDetailView';
import { photoOf } from './fisher';

export class FishDetailView extends CareerDetailView {
  constructor(readonly itemTemplate: ItemTemplate) {
    super();
  }

  protected describe(): CareerDetail {
    const { target: id, name, color } = this.itemTemplate;
    const { fishCountInfo, fishWeightInfo, fishGroundList } = GameData.careerData.fisherInfo;
    const grounds = fishGroundList
      .map((ground) => ground.getTemplate())
      .filter(({ fishList }) => fishList.includes(id));
    const text = '累計釣獲：<#g>{0}條<#n>　最大重量：<#g>{1}斤<#n>';
    return {
      title: '魚鑑',
      photo: photoOf({ id }),
      name,
      color,
      desc: GameData.itemData.getDesc(this.itemTemplate),
      record: GameResource.fill(text, fishCountInfo[id] ?? 0, fishWeightInfo[id] ?? 0),
      places: `出沒：${grounds.map((ground) => ground.name).join('、')}`,
    };
  }
}
