import { type ButtonFace, dressButton, dressGround, RecordCell } from '@/component';
import type { Named } from '@/component/layout';
import { fontSize } from '@/component/layout/tokens';
import { isSettled } from '@/core/mvc';
import type { MajorSkill } from '@/model/meta/warrior/MajorSkill';
import { MajorSkillTypeItemView, writeDesc } from '../skillParts';
import type layout from './MajorSkillReplaceViewItem.layout';

/** A skill that is offered for a position, in which `equipSkill` is worn now. */
export interface MajorSkillReplaceItem {
  equipSkill: MajorSkill | null;
  pos: number;
  skill: MajorSkill;
}

type Action = 'use' | 'replace' | 'takeOff';

interface Offer {
  skill: MajorSkill;
  action: Action;
  face: ButtonFace;
}

export interface MajorSkillReplaceViewItem extends Named<typeof layout> {}

export class MajorSkillReplaceViewItem extends RecordCell<MajorSkillReplaceItem, Offer, Action> {
  protected override readonly events = { use: 'USE_SKILL', replace: 'REPLACE_SKILL', takeOff: 'UNEQUIP_SKILL' };
  private readonly icon = new MajorSkillTypeItemView();

  constructor() {
    super();
    this.createView('MajorSkillReplaceViewItem');
    this.iconBox.addChild(this.icon);
    this.button.on('click', this, () => this.data && this.raise(this.data.action));
  }

  protected describe({ skill, equipSkill }: MajorSkillReplaceItem): Offer {
    const staysPut = skill.pos > 0 && !skill.mayTakeOff();
    if (isSettled(skill === equipSkill))
      return { skill, action: 'takeOff', face: { label: '卸下', kind: staysPut ? 'off' : 'secondary' } };
    if (equipSkill) return { skill, action: 'replace', face: { label: '替換' } };
    return { skill, action: 'use', face: { label: '使用', kind: staysPut ? 'off' : 'primary' } };
  }

  protected override alsoFollows({ skill }: MajorSkillReplaceItem): MajorSkill[] {
    return [skill];
  }

  protected draw({ skill, action, face }: Offer): void {
    const template = skill.getTemplate();
    dressGround(this.bg, action === 'takeOff' ? 'rowOwn' : 'row');
    this.icon.dataSource = skill;
    this.nameLabel.text = template.name;
    this.usedLabel.text = skill.pos ? `${skill.pos}號位使用中` : '';
    writeDesc(this.descTxt, template.getDesc(skill.level), fontSize.small);
    dressButton(this.button, face);
  }
}
