import { type ButtonFace, dressButton, dressGround, RecordCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { fontSize, onPaper } from '@/component/layout/tokens';
import { isSettled } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { WarriorTitle } from '@/model/meta/warrior/WarriorTitle';
import { DateUtil } from '@/utils/DateUtil';
import { DAY, MINUTE } from '@/utils/spans';
import { TitlePlate } from '../TitlePlate';
import type layout from './WarriorTitleRenderer.layout';

const PLATE = 188;

type Action = 'active' | 'path' | 'equip' | 'unequip';

const FACES: Record<Action, ButtonFace> = {
  active: { label: '啟動', dot: true },
  path: { label: '獲取', kind: 'secondary' },
  equip: { label: '佩戴' },
  unequip: { label: '卸下', kind: 'secondary' },
};

interface Shown {
  title: WarriorTitle;
  action: Action;
}

export interface WarriorTitleRenderer extends Named<typeof layout> {}

/** A title, how long it lasts, and what can be done with it. Its events carry its id. */
export class WarriorTitleRenderer extends RecordCell<WarriorTitle, Shown, Action> {
  protected override readonly events = { active: 'E_ACTIVE', path: 'E_PATH', equip: 'E_EQUIP', unequip: 'E_UNEQUIP' };
  private readonly plate = new TitlePlate();

  constructor() {
    super();
    this.createView('WarriorTitleRenderer');
    this.plateBox.addChild(this.plate);
    this.button.on('click', this, () => this.data && this.raise(this.data.action));
    this.timeBtn.on('click', this, () => this.raise('active'));
    DateUtil.onMinute(this, this.redraw);
  }

  protected override payloadOf({ templateId }: WarriorTitle): number {
    return templateId;
  }

  protected describe(title: WarriorTitle): Shown {
    if (title.isActivated()) return { title, action: isSettled(title.isWorn()) ? 'unequip' : 'equip' };
    return { title, action: title.isActivatable() ? 'active' : 'path' };
  }

  protected draw({ title, action }: Shown): void {
    dressGround(this.bg, action === 'unequip' ? 'rowOwn' : 'row');
    this.plate.show(title.getTemplate().name, GameData.profile.warriorTitleColor, PLATE);
    this.plate.gray = !title.isActivated();
    writeIn(this.stateTxt, stateOf(title), { size: fontSize.small, color: onPaper.soft });
    dressButton(this.button, FACES[action]);
    dressButton(this.timeBtn, title.canAddTime() ? { label: '續期', kind: 'secondary', dot: true } : null);
  }
}

function stateOf(title: WarriorTitle): string {
  if (!title.isActivated()) return '未啟動';
  if (!title.expireTime) return '<#g>永久<#n>';
  const rest = Math.max(MINUTE, title.expireTime - DateUtil.now());
  return `剩餘<#o>${DateUtil.formatTime(rest, rest < DAY ? '{{h}時}{m}分' : '{D}天{h}時')}<#n>`;
}
