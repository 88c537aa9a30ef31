import { dressTitle, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { DebugFightWarrior } from '@/model/meta/debug/DebugFightFormation';
import { FULL_MORALE } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import { DebugFightWarriorEditAttrRenderer } from './DebugFightWarriorEditAttrRenderer';
import type layout from './DebugFightWarriorEditView.layout';

const KEYS = PropertyConstants.DEBUG_EDIT_PROP_LIST;
const ROW = 59;

export interface DebugFightWarriorEditView extends Named<typeof layout> {}

/** What a fighter brings into the fight, and what a developer adds to it. */
export class DebugFightWarriorEditView extends AbstractPopup {
  private rows: DebugFightWarriorEditAttrRenderer[] = [];

  constructor(readonly warrior: DebugFightWarrior) {
    super(true);
    // A tap beside a field closes nothing.
    this.closeAnyWhere = false;
  }

  override createChildren(): void {
    super.createChildren();
    const { attrPanel, elementCb, qiHb, warrior } = this;
    dressTitle(this, warrior.name);
    qiHb.visible = warrior.isMajor();
    elementCb.labels = GameConfig.getWarriorElementTemplate(warrior.elementType)?.name ?? '';
    elementCb.selectedIndex = 0;
    this.rows = KEYS.map((_, i) => attrPanel.addChild(new DebugFightWarriorEditAttrRenderer()).pos(0, i * ROW));
    this.refresh();
  }

  /** `exports`: also tells what the edits come to, above what the fighter has by himself. */
  refresh(exports = false): void {
    const { warrior } = this;
    const { attrRate, extraAttr, morale, templateId, maxHp } = warrior;
    const own = warrior.getTemplate() && GameData.warriorData.warriorMap[templateId];
    const base: Record<string, number> = { ...(own ? PropertyConstants.pick(own.getForm(), KEYS) : {}), hp: maxHp };
    for (const [i, key] of KEYS.entries()) {
      const [value, extraValue] = [base[key] ?? 0, extraAttr[key] ?? 0];
      const rateValue = Math.round(value * attrRate);
      const exportValue = exports ? rateValue - value + extraValue : null;
      this.rows[i].setData({ name: PropertyConstants.getTitle(key), rateValue, value, extraValue, exportValue });
    }
    this.rateInput.text = String(attrRate);
    this.moraleInput.text = String(morale);
    this.qiInput.text = String(GameData.debugFightData.attacker.qi);
    if (!own) return;
    const wuwei = PropertyConstants.WUWEI_PROP_LIST.map(
      (key) => `${PropertyConstants.getTitle(key)}：${own.getForm().getWuweiProperty(key, own.level)}`,
    );
    writeIn(this.wuweiBox, wuwei.join('　'), { size: 22 });
  }

  save(): void {
    const { warrior, rows } = this;
    for (const [i, key] of KEYS.entries()) warrior.extraAttr[key] = rows[i].added;
    warrior.morale = Math.min(FULL_MORALE, Number(this.moraleInput.text) || 0);
    if (warrior.isMajor()) GameData.debugFightData.attacker.qi = Number(this.qiInput.text) || 0;
  }

  reset(): void {
    Object.assign(this.warrior, { extraAttr: {}, attrRate: 1, morale: 0 });
    GameData.debugFightData.attacker.qi = 0;
    this.refresh();
  }
}
