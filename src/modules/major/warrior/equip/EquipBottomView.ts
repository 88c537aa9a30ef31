import { AttrRows, ExpBar, FormMarks, SkillStrip, showRedDot, TooltipProxy, WarriorAttrTipsView } from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { TipsView } from '@/core/ui';
import { View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import type layout from './EquipBottomView.layout';

const ATTRIBUTES = ['att', 'hp', 'phyDef', 'magDef'] as const;

export interface EquipBottomView extends Named<typeof layout> {}

/** A hero's level, his chief attributes and his skills. */
export class EquipBottomView extends View {
  readonly bar: ExpBar;
  private readonly rows: AttrRows;
  private readonly skills: SkillStrip;
  private readonly marks = new FormMarks(['race', 'element', 'type']);
  private readonly details: TooltipProxy;
  private warrior: Warrior | null = null;

  constructor() {
    super();
    this.createView('EquipBottomView');
    const { barBg, attrBox, skillBox } = this;
    const need = (level: number) => this.warrior?.getLevelExp(level);
    const options = { need, width: barBg.width, label: '等級 {0}', labelWidth: 120, emptyAtTop: true };
    this.bar = barBg.addChild(new ExpBar(options));
    this.rows = attrBox.addChild(new AttrRows({ width: attrBox.width, columns: 2, lineHeight: 38 }));
    this.skills = skillBox.addChild(new SkillStrip(skillBox.width));
    this.markBox.addChild(this.marks);
    this.details = new TooltipProxy(this.detailBtn, null, WarriorAttrTipsView);
  }

  setWarriorData(warrior: Warrior): void {
    this.warrior = this.details.toolTipData = warrior;
    this.showLevel();
    this.skills.fadeIn();
  }

  /** All but the bar, which would else be full before it has run. */
  draw(warrior: Warrior): void {
    const form = warrior.getForm();
    this.upgradeBtn.disabled = !GameData.featureData.isFeatureOpen(FeatureId.WARRIOR_LEVEL);
    showRedDot(this.upgradeBtn, warrior.showsFlag(Warrior.FLAG_LEVEL_UPGRADE));
    this.rows.setData(ATTRIBUTES.map((key) => ({ name: PropertyConstants.getShortTitle(key), value: form[key] })));
    this.skills.setData(form.getAllSkillList());
    this.marks.setData(form.template);
  }

  /** Puts the bar where the hero stands, at once. */
  showLevel(): void {
    const { warrior } = this;
    if (warrior) this.bar.show(warrior.level, warrior.exp);
  }

  /** Lets the bar run there, level by level. */
  setWarriorLevelUp(showTenUpgradeMax = false): void {
    const { warrior } = this;
    const remind = () => TipsView.showAlert('夥伴等級不能超過主角等級，已停止升級');
    if (warrior) this.bar.runTo(warrior.level, warrior.exp, showTenUpgradeMax ? remind : null);
  }
}
