import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { ResonateTemplate } from '@/conf/warrior/ResonateTemplate';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { addUp } from '@/model/meta/item/ItemInstance';
import { ResonatePosition } from './ResonatePosition';
import type { WarriorFormState } from './WarriorFormState';

export interface ResonateRecord {
  type: number;
  /** The form at each position; 0 where none stands. */
  formationPos: number[];
}

const BONUSES = ['hp', 'att', 'phyDef', 'magDef'];

/** The resonance of one element: five positions for forms of that element. */
export class ResonateState extends Flagable {
  /** Its red dot: a position can be filled. */
  static readonly FLAG_WAITING = 1;

  readonly positionList: readonly ResonatePosition[];

  constructor(readonly type: number) {
    super();
    const templates = ResonateTemplate.getTemplatesByType(type).sort((a, b) => a.pos - b.pos);
    this.positionList = templates.map((template) => new ResonatePosition(template));
  }

  get elementName(): string {
    return GameConfig.getWarriorElementTemplate(this.type)?.name ?? '';
  }

  /** The level of the resonance that unlocks it. */
  get openLevel(): number {
    return this.positionList[0].template.level;
  }

  get formationPos(): number[] {
    return this.positionList.map(({ formId }) => formId);
  }

  isOpen(): boolean {
    return GameData.profile.commonData.getResonateLevel() >= this.openLevel;
  }

  getOnFormationNumByType(): number {
    return this.formationPos.filter(Boolean).length;
  }

  /** The active forms of its element, the best first. */
  getWarriorFormList(): WarriorFormState[] {
    return GameData.warriorData.recruitedList
      .flatMap(({ formList }) => formList)
      .filter((form) => form.actived && form.template.elementType === this.type)
      .sort((a, b) => b.color - a.color || a.templateId - b.templateId);
  }

  /** What it adds to all heroes, or else to the own attributes of those of its element, as tagged texts. */
  getTypeAttrAdv(forAll = false): string[] {
    const filled = this.positionList.filter(({ warriorForm }) => warriorForm);
    if (forAll) {
      const gains = addUp(filled.map(({ template }) => PropertyConstants.pick(template, BONUSES)));
      return PropertyConstants.getValueDescList(gains, BONUSES, 0, ' +', '#g');
    }
    const rate = filled.reduce((sum, { template, warriorForm }) => sum + template.ownRate * warriorForm!.color, 0);
    return BONUSES.map((key) => `自身${PropertyConstants.getShortTitle(key)}<#g> +${Math.round(rate * 10) / 10}%<#n>`);
  }

  override setData({ formationPos }: ResonateRecord): void {
    for (const position of this.positionList) position.formId = formationPos[position.pos - 1] ?? 0;
  }
}
