import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { View } from '@/engine';
import type layout from './DebugFightWarriorEditAttrRenderer.layout';

export interface AttrRow {
  name: string;
  /** With the fighter's multiplier, and without. */
  rateValue: number;
  value: number;
  extraValue: number;
  exportValue: number | null;
}

export interface DebugFightWarriorEditAttrRenderer extends Named<typeof layout> {}

/** An attribute, and the field for what is added to it. */
export class DebugFightWarriorEditAttrRenderer extends View {
  constructor() {
    super();
    this.createView('DebugFightWarriorEditAttrRenderer');
  }

  setData({ name, rateValue, value, extraValue, exportValue }: AttrRow): void {
    writeIn(this.textBox, `${name}：<#g>${rateValue}<#n>（${value}）+`, { size: 22 });
    this.contentView.text = String(extraValue);
    writeIn(this.exportBox, exportValue === null ? '' : String(exportValue), { size: 20, color: onPaper.good });
  }

  /** 0 for what reads as no number. */
  get added(): number {
    return Number.parseFloat(this.contentView.text) || 0;
  }
}
