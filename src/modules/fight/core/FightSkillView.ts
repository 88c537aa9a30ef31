import { EffectView } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, onDark } from '@/component/layout/tokens';
import type { SkillSource } from '@/component/warrior/SkillView';
import { SkillView } from '@/component/warrior/SkillView';
import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { MajorSkillTemplate } from '@/conf/warrior/MajorSkillTemplate';
import { TipsView } from '@/core/ui';
import { Dispatcher, drawPicture, Sprite } from '@/engine';
import type { FightSkill } from '@/model/meta/fight/FightSkill';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { drawCentred } from './drawCentred';

const EVENTS = ['MORALE_UPDATE', 'QI_UPDATE', 'HP_UPDATE', 'WAIT_UPDATE', 'BUFF_UPDATE'];
const MAJOR = 1;
const PRESS_MS = 320;
const TOOLTIP_LAYOUT = 5;
const CAPTION = { size: 18, align: 'center', valign: 'middle' } as const;
/** So many characters fit under a team skill. */
const LONGEST_NAME = 4;

const before = (name: string) => `ui/fight/before/${name}.png`;
/** Why a team skill can't be used: the protagonist obeys nobody. */
const controlIcons: Record<number, string | undefined> = {
  202: before('buff_chaos_icon'),
  213: before('buff_kuang_icon'),
  209: before('buff_revolt_icon'),
};

/** A skill that the player may choose, and whether he can do so now. */
export class FightSkillView extends SkillView {
  warrior: FightWarrior | null = null;
  autoFight = false;
  usable = true;

  /** Mask and label, then what tells its cost. */
  private readonly skillEffect = this.addChild(new Sprite());
  private readonly titleSp = this.addChild(new Sprite());
  private effectView: EffectView | null = null;
  /** What was drawn last: the fight asks again with every frame. */
  private drawn = '';

  constructor(cellSize = 90, contentSize = 80) {
    super(cellSize, contentSize);
    this.tooltipDelay = PRESS_MS;
    this.tooltipLayout = TOOLTIP_LAYOUT;
    // A tooltip that opens at once takes the tap for itself, and the player would never be told why nothing happens.
    this.on('mouseup', this, () => this.tooltipDelay || this.onClick());
  }

  get fightSkill(): FightSkill | null {
    return this.skill as FightSkill | null;
  }

  override get dataSource(): SkillSource {
    return super.dataSource;
  }

  override set dataSource(skill: FightSkill | null) {
    super.dataSource = skill;
    for (const event of EVENTS) this.warrior?.off(event, this, this.onWarriorUpdate);
    this.warrior = null;
    this.drawn = '';
    const major = GameData.fightData.fight?.attacker.getMajorWarrior();
    if (skill?.getTemplate() && major) {
      this.warrior = major;
      for (const event of EVENTS) major.on(event, this, this.onWarriorUpdate);
      this.autoFight = skill.autoFight;
    }
    this.onWarriorUpdate();
  }

  setAutoFight(flag: boolean): void {
    this.autoFight = flag;
    this.drawOther();
  }

  /** Everything over the icon. */
  drawOther(): void {
    const { fight } = GameData.fightData;
    const { fightSkill: skill, warrior } = this;
    const template = skill?.getTemplate() ?? null;
    this.usable = !!(fight && warrior && skill?.isActive() && !this.autoFight && fight.isPaused());
    const block = template?.isHeji() ? this.blockIcon() : '';
    const look = `${template?.id} ${this.usable} ${block} ${warrior?.formId} ${skill?.cd}`;
    if (look === this.drawn) return;
    this.drawn = look;
    this.skillEffect.graphics.clear();
    this.titleSp.graphics.clear();
    this.tooltipDelay = block ? 0 : PRESS_MS;
    if (template && warrior) this.drawSkill(template, warrior, block);
    else if (skill?.type === MAJOR) {
      this.drawMark(before('skill_empty'), this.cellSize, this.cellSize);
      this.drawMark(before('lock_green_small'), 34, 34);
    } else if (skill) this.drawMark(before('empty'), this.cellSize, this.cellSize);
  }

  /** Shines while a team skill is ready. */
  checkEffectView(): void {
    const { fightSkill: skill, cellSize } = this;
    const shines = !!this.warrior && !!skill?.getTemplate()?.isHeji() && skill.isActive();
    if (shines && !this.effectView) {
      this.effectView = this.skillEffect.addChild(EffectView.create());
      this.effectView.setData('fight_team_skill', true, true).pos(cellSize / 2, cellSize / 2);
    } else if (!shines && this.effectView) {
      this.effectView.recover();
      this.effectView = null;
    }
  }

  override onClick(): void {
    const { fightSkill: skill } = this;
    const template = skill?.getTemplate();
    if (!skill || !template) return;
    if (!this.usable) {
      if (!template.isHeji()) return;
      if (!skill.isAllAlive()) TipsView.showAlert('合擊技對應夥伴已陣亡，不可釋放此技能');
      else if (skill.majorControlled() > 0) TipsView.showAlert('主角被控制，不可釋放此技能');
      return;
    }
    Dispatcher.dispatch(this, 'SKILL_CLICK', skill);
  }

  private onWarriorUpdate(): void {
    this.drawOther();
    this.checkEffectView();
  }

  private drawSkill(template: SkillTemplate, warrior: FightWarrior, block: string): void {
    const { cellSize } = this;
    const middle = cellSize / 2;
    const { graphics } = this.skillEffect;
    const isTeam = template.isHeji();
    if (!this.usable) drawPicture(graphics, before(isTeam ? 'team_mask' : 'skill_mask'), 0, 0, cellSize, cellSize);
    const label = MajorSkillTemplate.getMajorSkillBySkillId(template.id, warrior.formId)?.label;
    if (label) {
      drawPicture(graphics, before('label_bg'), middle - 30, 4, 60, 24);
      graphics.fillText(label, middle, 16, { ...CAPTION, font: 'body', color: onDark.text });
    }
    if (!isTeam) {
      this.drawCost(template.moraleCost, this.fightSkill!.cd);
      return;
    }
    if (block) this.drawMark(block, 48, 48);
    const color = block ? onDark.soft : onDark.text;
    const style = { ...CAPTION, font: 'title', color, stroke: ink[900] };
    this.titleSp.graphics.fillText(template.name.slice(0, LONGEST_NAME), middle, cellSize - 4, style);
  }

  /** The strip at the foot: what it costs, or how many rounds it still rests. */
  private drawCost(cost: number, rounds: number): void {
    const { graphics } = this.titleSp;
    const [x, y] = [this.cellSize / 2, this.cellSize - 5];
    drawCentred(graphics, before('skill_morale_bg'), x, y);
    if (rounds > 0) {
      const text = GameResource.fill('{0}回合', rounds);
      graphics.fillText(text, x, y, { ...CAPTION, font: 'body', color: onDark.soft });
    } else if (cost > 0) {
      drawPicture(graphics, before('icon_morale'), x - 22, y - 12, 20, 24);
      const digits = [before('num_morale'), GameResource.NUM_LINKAGE] as const;
      TextureUtil.drawNumWithTexture(graphics, ...digits, cost, x + 10, y, -6, 'center', 'middle');
    } else drawCentred(graphics, before('normal_skill'), x, y);
  }

  /** Who must strike with him has fallen, or he himself obeys nobody. */
  private blockIcon(): string {
    const { fightSkill: skill } = this;
    if (!skill?.isAllAlive()) return before('die');
    return controlIcons[skill.majorControlled()] ?? '';
  }

  private drawMark(url: string, width: number, height: number): void {
    const { cellSize } = this;
    drawPicture(this.titleSp.graphics, url, (cellSize - width) / 2, (cellSize - height) / 2, width, height);
  }
}
