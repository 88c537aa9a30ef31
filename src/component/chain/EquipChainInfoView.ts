import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { type Sprite, View } from '@/engine';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { GameResource } from '@/utils/GameResource';
import { writeIn } from '../control/writeIn';
import { attrText } from '../growth/attrLines';
import { WarriorView } from '../warrior/WarriorView';
import { EquipChainInfoSkillItem } from './EquipChainInfoSkillItem';
import type layout from './EquipChainInfoView.layout';
import { EquipChainInfoViewItem } from './EquipChainInfoViewItem';

/** The middles of the six pieces, on the ring of the picture. */
const PLACES = [
  [186, 76],
  [438, 76],
  [86, 234],
  [538, 234],
  [186, 398],
  [438, 398],
];
/** So many chains have a cell, also those that are still to come. */
const LEAST_CHAINS = 3;

export interface EquipChainInfoView extends Named<typeof layout> {}

/** A hero among his six pieces, what they give together, and the skills that he has chosen. */
export class EquipChainInfoView extends View {
  private readonly skills: EquipChainInfoSkillItem[];

  /** `isOwn`: the player chooses the skills, and no teammate. `lockDesc`: what is missing before there are any. */
  constructor(
    private readonly warrior: Warrior,
    private readonly isOwn = true,
    private readonly lockDesc = '',
  ) {
    super();
    this.createView('EquipChainInfoView');
    this.headBox.addChild(new WarriorView(104, 96, false)).dataSource = warrior;
    warrior.gear.equipList.forEach((slot, i) => {
      const cell = this.addChild(new EquipChainInfoViewItem());
      const [x, y] = PLACES[i];
      cell.showToolTip = true;
      cell.pos(x - cell.width / 2, y - cell.width / 2).dataSource = slot;
    });
    const length = Math.max(LEAST_CHAINS, warrior.gear.chainList.length);
    this.skills = Array.from({ length }, () => this.skillBox.addChild(new EquipChainInfoSkillItem()));
  }

  get dueCell(): Sprite | null {
    return this.skills.find(({ isDue }) => isDue) ?? null;
  }

  draw(): void {
    const { warrior, isOwn, lockDesc } = this;
    const reached = warrior.gear.getEquipChainLevel();
    const now = GameConfig.getEquipChainTemplate(reached);
    const next = GameConfig.getSheetList('equipChain', 'id').find(({ id }) => id > reached);
    writeIn(this.levelBox, `啟靈${now?.level ?? 0}級`, { font: 'title', size: 30, align: 'center', on: 'picture' });
    writeIn(this.gainBox, now ? attrText(now) : '尚未啟靈', { size: 24, align: 'center' });
    const ready = warrior.gear.equipList.filter(({ item }) => next && (item?.template.grade ?? 0) >= next.grade).length;
    const way =
      next &&
      GameResource.fill(
        '下一級：全身裝備達到{0}品 <#o>（{1}/{2}）<#n>',
        ColorTemplate.getName(next.color),
        ready,
        warrior.gear.equipList.length,
      );
    writeIn(this.nextBox, way ?? '已達到最高等級', { align: 'center', color: onPaper.soft });
    this.skills.forEach((cell, i) => {
      const chain = lockDesc ? null : warrior.gear.chainList[i];
      cell.setData({
        skillId: chain?.selectSkillId ?? 0,
        color: chain?.getTemplate().color ?? 0,
        isLock: chain?.isLock ?? true,
        isOwn,
        lockDesc,
      });
    });
  }
}
