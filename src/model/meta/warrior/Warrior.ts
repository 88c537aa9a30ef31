import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import type { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import type { WarriorTemplate } from '@/conf/warrior/WarriorTemplate';
import type {
  WarriorFosterTemplate,
  WarriorGasTemplate,
  WarriorStarTemplate,
  WarriorTalentTemplate,
} from '@/conf/warrior/warrior';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { WarriorGear } from '@/model/meta/gear/WarriorGear';
import type { Item } from '@/model/meta/item/Item';
import { RoleData } from '@/model/meta/look/RoleData';
import { type FormRecord, type FormValues, WarriorFormState } from './WarriorFormState';

/**
 * What the server tells of a warrior, with the attributes of the form in use among its fields. Fields that are missing keep
 * their value.
 */
export interface WarriorRecord extends FormValues {
  templateId: number;
  level?: number;
  exp?: number;
  formId?: number;
  formList?: FormRecord[];
  talentLevel?: number;
  talentExp?: number;
  talentStarExpNum?: number;
  fosterLevel?: number;
  fosterUpgradeNum?: number;
  fosterAgi?: number;
  fosterAtt?: number;
  fosterHp?: number;
  fosterMagDef?: number;
  fosterPhyDef?: number;
  troughPosId?: number;
  chainSkills?: Record<number, number>;
}

/** The five values of cultivation in the order of their types, 1 to 5, each with the attribute that it raises. */
export const FOSTER_VALUES = [
  { field: 'fosterAtt', key: 'att' },
  { field: 'fosterHp', key: 'hp' },
  { field: 'fosterPhyDef', key: 'phyDef' },
  { field: 'fosterMagDef', key: 'magDef' },
  { field: 'fosterAgi', key: 'agi' },
] as const;

const PILLS = 331;
/** Out of the lineup and never raised: such a warrior shows no red dots. */
const UNTOUCHED_LEVEL = 1;
/** Parts the hero's name from the form's. */
const FORM_MARK = '·';

/** A hero: the protagonist or one of the partners, owned or not. Event: "RECRUITABLE_CHANGE". */
export class Warrior extends Flagable {
  /** He stands in the lineup. Features count the red dots of these warriors only. */
  static readonly FLAG_DEPLOYED = 2;
  static readonly FLAG_EQUIP_STRENGTHEN = 4;
  static readonly FLAG_TALENT_UPGRADE = 8;
  static readonly FLAG_BETTER_EQUIP = 16;
  static readonly FLAG_LEVEL_UPGRADE = 32;
  static readonly FLAG_STAR_UPGRADE = 64;
  static readonly FLAG_EQUIP_FORGE = 128;
  static readonly FLAG_BETTER_DEVIL_STONE = 256;
  static readonly FLAG_DEVIL_STONE_UPGRADE = 512;
  static readonly FLAG_EXPLORE_EQUIP = 1 << 10;
  static readonly FLAG_CHAIN_SKILL = 1 << 11;
  static readonly FLAG_ACTIVE_FORM = 1 << 12;
  static readonly FLAG_FOSTER = 1 << 13;
  static readonly FLAG_AWAKEN_UPGRADE = 1 << 14;
  static readonly FLAG_AWAKEN_SKILL_UPGRADE = 1 << 15;
  static readonly FLAG_WARRIOR_GAS = 1 << 16;
  static readonly FLAG_SOUL_EQUIP = 1 << 17;
  static readonly FLAG_SOUL_EQUIP_FORGE = 1 << 18;
  static readonly FLAG_GU = 1 << 19;
  static readonly FLAG_WEAPON_EQUIP = 1 << 20;
  static readonly FLAG_WEAPON_ALREADY_EQUIP = 1 << 21;
  static readonly FLAG_IS_WAITER = 1 << 22;
  // While a formation is edited; fighters of a live fight carry them, too.
  static readonly FLAG_FORMATION_POS = 1 << 24;
  static readonly FLAG_FORMATION_LEVEL_LIMIT = 1 << 25;
  static readonly FLAG_FORMATION_SHOW_HP = 1 << 26;
  static readonly FLAG_BANNED = 1 << 27;
  // Of forms.
  static readonly FLAG_RESONATE_POS = 1 << 28;
  static readonly FLAG_RESONATE_AVAILABLE_POS = 1 << 29;

  recruited = false;
  level = 1;
  exp = 0;
  formId = 0;

  talentLevel = 0;
  talentExp = 0;
  talentStarExpNum = 0;

  fosterLevel = 0;
  fosterUpgradeNum = 0;
  /** Gains inside the cultivation level. */
  fosterAgi = 0;
  fosterAtt = 0;
  fosterHp = 0;
  fosterMagDef = 0;
  fosterPhyDef = 0;

  /** The resonance trough in which he stands; 0: none. */
  troughPosId = 0;

  /** What he brings into the formation that is being edited, and the share of it that the mirage has left him. */
  formationHp = 0;
  xuyuHp = 1;

  readonly #templateId: number;
  readonly #forms: Record<number, WarriorFormState> = {};
  #gear: WarriorGear | null = null;
  #recruitable = false;

  constructor(templateId: number) {
    super();
    this.#templateId = templateId;
    this.formId = this.getTemplate()?.initForm ?? 0;
    for (const { id } of GameConfig.getGroup('warriorForm', 'warriorId', templateId)) {
      this.#forms[id] = this.createForm(id);
    }
  }

  get templateId(): number {
    return this.#templateId;
  }

  get template(): WarriorTemplate {
    return this.getTemplate();
  }

  getTemplate(): WarriorTemplate {
    return GameConfig.getWarriorTemplate(this.#templateId)!;
  }

  /** What he wears and carries. */
  get gear(): WarriorGear {
    this.#gear ??= new WarriorGear(this);
    return this.#gear;
  }

  isMajor(): boolean {
    return this.template.isMajor();
  }

  /** The item that recruits him, with the count that the player holds. */
  get card(): Item {
    return GameData.itemData.getDefaultItem(this.template.card);
  }

  /** Fragments that recruit him without the card. */
  getActiveFragmentNum(): number {
    return this.getInitFormTemplate().getStarLevelTemplate().recruitNum;
  }

  canRecruit(): boolean {
    if (this.recruited || this.isMajor()) return false;
    return this.card.num > 0 || GameUtil.checkItem(this.getInitFormTemplate().fragment, this.getActiveFragmentNum());
  }

  /** To be called when cards or fragments came or went. */
  checkRecruitable(): void {
    const recruitable = this.canRecruit();
    if (recruitable === this.#recruitable) return;
    this.#recruitable = recruitable;
    this.event('RECRUITABLE_CHANGE');
  }

  /** Partners never overtake the protagonist, who himself grows by his deeds alone. */
  canUpgrade(): boolean {
    if (this.isMajor() || !this.recruited) return false;
    return this.level < Math.min(GameData.globalInfo.topLevel, GameData.warriorData.getMajorWarrior()?.level ?? 0);
  }

  /** The experience that fills one of his levels; 0 at the top. */
  getLevelExp(level: number): number {
    const template = GameConfig.getWarriorLevelTemplate(level);
    return template?.getNextTemplate() && level < GameData.globalInfo.topLevel
      ? template.getRealExp(this.isMajor())
      : 0;
  }

  /** Marks him when the pills in the bag are enough for his next level. */
  checkExpDanUpgrade(): void {
    const needed = GameConfig.getWarriorLevelTemplate(this.level)?.getRealExp(false) ?? Number.POSITIVE_INFINITY;
    const enough = this.canUpgrade() && GameData.itemData.getExpDanExp() >= needed - this.exp;
    if (enough) this.addFlag(Warrior.FLAG_LEVEL_UPGRADE);
    else this.removeFlag(Warrior.FLAG_LEVEL_UPGRADE);
  }

  /** What comes back when he begins anew: his experience, in the largest pills that fit. */
  getResetAward(): AwardItem[] {
    let exp = this.exp;
    for (let level = 1; level < this.level; level++) {
      exp += GameConfig.getWarriorLevelTemplate(level)?.getRealExp(this.isMajor()) ?? 0;
    }
    const awards: AwardItem[] = [];
    for (const pill of GameConfig.getGroup('item', 'category', PILLS).sort((a, b) => b.resNum - a.resNum)) {
      const num = Math.floor(exp / pill.resNum);
      if (num > 0) awards.push(AwardItem.createBy(pill.id, num));
      exp -= num * pill.resNum;
    }
    return awards;
  }

  get formList(): WarriorFormState[] {
    return Object.values(this.#forms);
  }

  get formDic(): Record<number, WarriorFormState> {
    return this.#forms;
  }

  getForm(): WarriorFormState {
    return this.#forms[this.formId];
  }

  getFormTemplate(): WarriorFormTemplate {
    return GameConfig.getWarriorFormTemplate(this.formId)!;
  }

  getInitFormTemplate(): WarriorFormTemplate {
    return this.template.getInitFormTemplate();
  }

  getFormShowList(): WarriorFormState[] {
    return this.formList;
  }

  getMaxStarInForms(): number {
    return Math.max(...this.formList.map((form) => (form.actived ? form.star : 0)));
  }

  getStar(): number {
    return this.getForm().star;
  }

  getAwakenStar(): number {
    return this.getForm().getAwakenStar();
  }

  getStarUrl(size: number): string {
    return this.getForm().getStarUrl(size);
  }

  getWarriorStarTemplate(): WarriorStarTemplate | null {
    return this.getForm().getWarriorStarTemplate();
  }

  /** Fragments of the form that its next star takes. 0 at the top. */
  getNextStarNeedDebris(): number {
    const form = this.getForm();
    const next = form.getNextTemplate();
    if (!next) return 0;
    const stepsLeft = form.starStepAttributeList.length - form.getCurrSelectedStarPos();
    return this.debrisIn(form.getWarriorStarTemplate()?.stepConsumeList) * stepsLeft + this.debrisIn(next.consumeList);
  }

  /** The same for all its further stars. */
  getEndStarNeedDebris(): number {
    const form = this.getForm();
    let needed = this.getNextStarNeedDebris();
    let star = form.getNextTemplate();
    for (let next = star?.getNextTemplate(); star && next; next = next.getNextTemplate()) {
      needed +=
        this.debrisIn(star.stepConsumeList) * form.starStepAttributeList.length + this.debrisIn(next.consumeList);
      star = next;
    }
    return needed;
  }

  private debrisIn(costs: readonly { id: number; num: number }[] = []): number {
    const { fragment } = this.getFormTemplate();
    return costs.reduce((sum, { id, num }) => sum + (id === fragment ? num : 0), 0);
  }

  getColor(): number {
    return this.getForm().getColor();
  }

  getHexColorInBright(): string {
    return ColorTemplate.getHexColorInBright(this.getColor());
  }

  getElementType(): number {
    return this.getFormTemplate().elementType;
  }

  /** The next raise of the five energies from such a position; null when nothing is left. */
  getNextWarriorGasTemplate(gasStage: number, gasLevel: number): WarriorGasTemplate | null {
    return GameConfig.getWarriorGasTemplate(gasLevel, gasStage);
  }

  checkWarriorGas(): void {
    const form = this.getForm();
    const next = form.canBreatheGas() ? form.gasStageAttributeList[form.getCurrSelectedGasStagePos()] : null;
    const ready = !!next && this.level >= next.template.limitLevel;
    if (ready && GameUtil.checkItemConsumeList(next.getGasStageConsumeList())) this.addFlag(Warrior.FLAG_WARRIOR_GAS);
    else this.removeFlag(Warrior.FLAG_WARRIOR_GAS);
  }

  getTalentLevel(): number {
    return this.talentLevel;
  }

  getFosterLevel(): number {
    return this.fosterLevel;
  }

  /** Null at the top. */
  getNextTalentTemplate(): WarriorTalentTemplate | null {
    return GameConfig.getWarriorTalentTemplate(this.getFormTemplate().type, this.talentLevel + 1);
  }

  /** Null at the top. */
  getNextFosterTemplate(): WarriorFosterTemplate | null {
    return GameConfig.getWarriorFosterTemplate(this.fosterLevel + 1);
  }

  isFosterAllMax(): boolean {
    const max = this.getNextFosterTemplate()?.fosterMax ?? 0;
    return FOSTER_VALUES.every(({ field }) => this[field] >= max);
  }

  getFc(): number {
    return this.getForm().fc;
  }

  getBodyAssets(): number {
    return this.getFormTemplate().actualAssets;
  }

  getAssets(): number {
    return this.getFormTemplate().actualAssets;
  }

  getHeadId(): number {
    return this.getFormTemplate().actualAssets;
  }

  /** His figure, as it walks about. */
  getRoleData(x: number, y: number, dir: number): RoleData {
    const role = new RoleData();
    role.setData({ id: this.templateId, x, y, dir, bodyAssets: this.getBodyAssets() });
    role.name = this.getFormTemplate().name.split(FORM_MARK)[0];
    return role;
  }

  /** His red dots and guides are hidden: he neither fights nor was ever raised. */
  noPosAndLevel(): boolean {
    return !this.hasFlag(Warrior.FLAG_DEPLOYED) && this.level <= UNTOUCHED_LEVEL;
  }

  /** He has one of these flags, and shows it. */
  showsFlag(flags: number): boolean {
    return this.hasFlag(flags) && !this.noPosAndLevel();
  }

  /** He keeps his form where the server names none that there is. */
  override setData({ formList, formId = 0, chainSkills, ...record }: WarriorRecord): void {
    super.setData(record);
    if (chainSkills) this.gear.chainSkills = chainSkills;
    if (GameConfig.getWarriorFormTemplate(formId)) this.formId = formId;
    this.getForm().setAttributes(record);
    for (const form of formList ?? []) this.#forms[form.templateId]?.setData(form);
    for (const form of this.formList) if (form.actived) form.checkTalentLevel();
  }

  /** Another player logs in, who may not have the warrior. */
  override dropData(): void {
    this.gear.dropData();
    for (const form of this.formList) form.dropData();
    this.setData({ ...new Warrior(this.#templateId), templateId: this.templateId });
  }

  protected createForm(id: number): WarriorFormState {
    return new WarriorFormState(this, id);
  }
}
