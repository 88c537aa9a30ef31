import { AttrRows, AwardStrip, SkillView, writeIn } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import type { Named } from '@/component/layout';
import { type SkinName, skinUrl } from '@/component/layout/skins';
import type { ElfTemplate } from '@/conf/elf/elf';
import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { AbstractPopup } from '@/view';
import { attackWord, percent, skillOf } from '../elfLooks';
import type layout from './ElfPhotoInfoView.layout';

export interface ElfPhotoInfoView extends Named<typeof layout> {}

/** A kind of spirit: what it is, and what it can become. */
export class ElfPhotoInfoView extends AbstractPopup {
  private readonly kind: ElfTemplate;

  constructor(templateId: number) {
    super(true);
    this.kind = GameConfig.getElfTemplate(templateId)!;
  }

  override createChildren(): void {
    super.createChildren();
    const { id, name, color } = this.kind;
    this.photoView.skin = AssetsUtil.getElfPhoto(id);
    this.frameView.skin = skinUrl(`cardFrame${qualityIndex(color)}` as SkinName);
    this.nameLabel.text = name;
    this.nameLabel.color = ColorTemplate.getHexColor(color);
    const item = GameConfig.getItemTemplate(id);
    this.descLabel.text = item ? GameData.itemData.getDesc(item) : '';
    this.drawGrowth();
    this.drawAwards();
  }

  private drawGrowth(): void {
    const { kind, rowsBox } = this;
    const { elfData } = GameData;
    const maxStar = elfData.getElfMaxStar(kind.id);
    const [first, last] = [1, maxStar].map((star) => GameConfig.getElfStarTemplate(kind.id, star));
    rowsBox.addChild(new AttrRows({ width: rowsBox.width })).setData([
      { name: '攻擊類型', value: attackWord(kind) },
      { name: '最高等級', value: GameUtil.getShowLevel(elfData.getElfMaxLevel(kind.color)) },
      { name: '最高星級', value: `${maxStar}星` },
      { name: '繼承主角', value: [first, last].map((star) => percent(star?.majorAttRate ?? 0)).join('～') },
    ]);
    this.skillBox.addChild(new SkillView()).dataSource = skillOf(first);
    this.skillLabel.text = skillOf(first)?.name ?? '';
    writeIn(this.firstBox, `<#c>初始<#n>　${skillOf(first)?.getDesc(1) ?? ''}`);
    writeIn(this.lastBox, `<#c>滿星<#n>　${skillOf(last)?.getDesc(maxStar) ?? ''}`);
  }

  private drawAwards(): void {
    const { kind, awardBox } = this;
    const isTaken = GameData.elfData.isPhotoActivated(kind.id);
    const awards = awardBox.addChild(new AwardStrip(88, 'center'));
    awards.width = awardBox.width;
    awards.setAwards(kind.photoAwardList, isTaken ? 'received' : 'none');
    this.stateLabel.text = isTaken ? '已收錄，獎勵已領取' : '獲得該禦靈後即可啟動';
  }
}
