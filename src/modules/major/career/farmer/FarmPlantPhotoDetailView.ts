import { GameConfig } from '@/conf/GameConfig';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { MINUTE } from '@/utils/spans';
import { type CareerDetail, CareerDetailView } from '../CareerDetailView';
import { photoOf } from './farmer';

export class FarmPlantPhotoDetailView extends CareerDetailView {
  constructor(readonly itemTemplate: ItemTemplate) {
    super();
  }

  protected describe(): CareerDetail {
    const { target: id, name, color } = this.itemTemplate;
    const { plantCountInfo, plantReapInfo } = GameData.careerData.farmerInfo;
    const { halfRipeTime = 0, ripeTime = 0 } = GameConfig.getPlantTemplate(id) ?? {};
    const text = '累計收穫：<#g>{0}斤<#n>　最好的收成：<#g>{1}斤<#n>';
    return {
      title: '農鑑',
      photo: photoOf({ id }),
      name,
      color,
      desc: GameData.itemData.getDesc(this.itemTemplate),
      record: GameResource.fill(text, plantCountInfo[id] ?? 0, plantReapInfo[id] ?? 0),
      places: GameResource.getRemainTime((halfRipeTime + ripeTime) * MINUTE, '播種後{0}成熟'),
    };
  }
}
