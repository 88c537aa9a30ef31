import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { GameResource } from '@/utils/GameResource';
import { writeIn } from '../control/writeIn';
import { ListCell } from '../list/ListCell';
import type layout from './EquipChainSkillViewItem.layout';
import { EquipChainSkillViewSkillItem, type OfferedSkill } from './EquipChainSkillViewSkillItem';

export interface ChainOffer {
  isLock: boolean;
  selectSkillId: number;
  skillList: OfferedSkill[];
  getTemplate(): { color: number };
}

export interface EquipChainSkillViewItem extends Named<typeof layout> {}

/** One chain with the skills that it offers. It is grey until the equipment has reached its colour. */
export class EquipChainSkillViewItem extends ListCell<ChainOffer> {
  constructor() {
    super();
    this.createView('EquipChainSkillViewItem');
    this.skillList.itemRender = EquipChainSkillViewSkillItem;
  }

  protected draw(chain: ChainOffer): void {
    const { color } = chain.getTemplate();
    const name = ColorTemplate.getName(color);
    const chosen = GameConfig.getSkillTemplate(chain.selectSkillId);
    this.band.gray = this.skillList.gray = chain.isLock;
    this.band.skin = `ui/gear/color_bg_${color}.png`;
    this.colorLabel.text = GameResource.fill('{0}色啟靈', name);
    this.skillList.array = chain.skillList;
    const open = chosen ? `使用中：<#g>${chosen.getDesc(chosen.level)}<#n>` : '<#o>請選擇一個技能<#n>';
    const note = chain.isLock ? GameResource.fill('全身裝備達到{0}品後啟動', name) : open;
    writeIn(this.noteBox, note, { align: 'center', color: onPaper.soft });
  }
}
