import { FormationWarriorCell } from '@/component/formation/FormationWarriorCell';
import { FormationWarriorView } from '@/component/formation/FormationWarriorView';
import { LocalFormation } from '@/component/formation/LocalFormation';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { FormationTypeTemplate } from '@/conf/fight/fight';
import { GameConfig } from '@/conf/GameConfig';
import type { Rect, Sprite } from '@/engine';
import { FORMATION_GENERAL } from '@/model/meta/fight/FormationData';
import { isSameLineup, type Placed, PreinstallFormation } from '@/model/meta/fight/PreinstallFormation';
import { GameData } from '@/model/meta/GameData';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import type { GuideClient } from '@/view/GuideClient';
import { UniversalFormationHead } from './UniversalFormationHead';

export const [GUIDE_FILL, GUIDE_SAVE, GUIDE_RETURN] = [13404, 13405, 13406];
/** Heroes keep their wounds there. */
const MIRAGE = 5;
/** The field leaves room for the strip. */
const BESIDE_STRIP = 300;

class UniversalFormationWarrior extends FormationWarriorCell {
  protected override readonly tapEvent = 'UNIVERSAL_FORMATION_POS';
}

class UniversalWarriorView extends FormationWarriorView {
  protected override readonly events = { click: 'UNIVERSAL_WARRIOR_CLICK', move: 'UNIVERSAL_WARRIOR_MOVE' };
}

/** Edits the line-up and the presets, or the default of one type of formation. */
export class UniversalFormationView extends LocalFormation implements GuideClient {
  readonly head = new UniversalFormationHead();
  /** Of the selected one in the strip; 0: the line-up. */
  formationId = 0;
  /** How the formation stood when the copy was made. */
  private origin: readonly Placed[] = [];

  constructor(readonly formationType = 0) {
    super();
    this.showElf = GameData.featureData.isFeatureOpen(FeatureId.ELF_FORMATION) && this.getElfList().length > 0;
  }

  get hasStrip(): boolean {
    return this.formationType <= FORMATION_GENERAL;
  }

  /** The copy is not what the server keeps. */
  get isUnsaved(): boolean {
    return this.getCurrFormation()?.isWarriorListSame(this.tempWarriorList) === false;
  }

  override createChildren(): void {
    super.createChildren();
    const { head, hasStrip } = this;
    this.addChild(head).topRightImg.visible = hasStrip;
    this.formationGroupBtn.visible = !hasStrip;
    this.warriorListView.itemRender = UniversalFormationWarrior;
    if (hasStrip) this.fieldX = BESIDE_STRIP;
  }

  getCurrFormation(): PreinstallFormation | null {
    const { formationData } = GameData;
    return this.hasStrip
      ? formationData.getPreinstallFormation(this.formationId)
      : formationData.getFormationByType(this.formationType);
  }

  getFormationTypeTemplate(): FormationTypeTemplate | null {
    return GameConfig.getFormationTypeTemplate(this.formationType || FORMATION_GENERAL);
  }

  override getWarriorFormationHp(warrior: Warrior): number {
    const { hp } = warrior.getForm();
    return this.formationType === MIRAGE ? Math.round(warrior.xuyuHp * hp) : hp;
  }

  /** Makes a fresh copy of one of the strip's formations. What was edited before is dropped. */
  selectFormationGroup(templateId = 0): void {
    this.formationId = templateId;
    const formation = this.getCurrFormation();
    this.origin = formation?.warriorList ?? [];
    this.drawHead();
    this.setTempWarriorList(formation?.getTempWarriorList() ?? []);
  }

  /** The server has told of the formations. A copy that the player hasn't touched follows; his edits stay. */
  followStore(): void {
    if (this.isUnsaved && isSameLineup(this.origin, this.tempWarriorList)) this.selectFormationGroup(this.formationId);
    this.origin = this.getCurrFormation()?.warriorList ?? [];
    this.drawHead();
  }

  getGuideList(): number[] {
    return [GUIDE_FILL, GUIDE_SAVE, GUIDE_RETURN];
  }

  getGuideTarget(id: number): Sprite | null {
    if (!this.visible) return null;
    const placed = this.tempWarriorList.length;
    if (placed < this.getMaxNum() && placed < this.getCandidates().length)
      return id === GUIDE_FILL ? this.autoFormationBtn : null;
    if (id === GUIDE_SAVE) return this.isUnsaved ? this.startBtn : null;
    return id === GUIDE_RETURN ? this.returnBtn : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }

  protected override createFigure(): UniversalWarriorView {
    return new UniversalWarriorView();
  }

  private drawHead(): void {
    const current = this.getCurrFormation();
    const groupList = GameData.formationData.getFormationList();
    for (const formation of groupList) formation.setFlag(PreinstallFormation.FLAG_SELECTED, formation === current);
    this.head.groupListView.array = groupList;
    this.head.nameLabel.text = current?.getName() ?? '';
  }
}
