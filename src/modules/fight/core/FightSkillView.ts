import { EffectView } from '@/component';
import { onDark } from '@/component/layout/tokens';
import { SkillView } from '@/component/warrior/SkillView';
import { MajorSkillTemplate } from '@/conf/template/MajorSkillTemplate';
import type { SkillTemplate } from '@/conf/template/SkillTemplate';
import { TipsView } from '@/core/ui';
import { Dispatcher, drawPicture, Sprite } from '@/engine';
import type { FightSkill } from '@/model/meta/FightSkill';
import type { FightWarrior } from '@/model/meta/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { TextureUtil } from '@/utils/TextureUtil';

const EVENTS = ['MORALE_UPDATE', 'QI_UPDATE', 'HP_UPDATE', 'WAIT_UPDATE', 'BUFF_UPDATE'];
const MAJOR = 1;
const PRESS_MS = 320;
const TOOLTIP_LAYOUT = 5;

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
  private readonly titelSp = this.addChild(new Sprite());
  private effectView: EffectView | null = null;
  /** What was drawn last: the fight asks again with every frame. */
  private drawn = '';

  constructor(cellSize = 90, contentSize = 80) {
    super(cellSize, contentSize);
    this.tooltipDelay = PRESS_MS;
    this.tooltipLayout = TOOLTIP_LAYOUT;
  }

  get fightSkill(): FightSkill | null {
    return this.skill as FightSkill | null;
  }

  override get dataSource(): any {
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
    const look = `${template?.id} ${this.usable} ${block} ${warrior?.formId}`;
    if (look === this.drawn) return;
    this.drawn = look;
    this.skillEffect.graphics.clear();
    this.titelSp.graphics.clear();
    if (template && warrior) this.drawSkill(template, warrior, block);
    else if (skill?.type === MAJOR) {
      this.drawCentred(before('skill_mask'), this.contentSize, this.contentSize);
      this.drawCentred(before('lock_green_small'), 40, 40);
    } else if (skill) this.drawCentred(before('empty'), this.cellSize, this.cellSize);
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

  override destroy(destroyChildren?: boolean): void {
    for (const event of EVENTS) this.warrior?.off(event, this, this.onWarriorUpdate);
    super.destroy(destroyChildren);
  }

  private onWarriorUpdate(): void {
    this.drawOther();
    this.checkEffectView();
  }

  private drawSkill(template: SkillTemplate, warrior: FightWarrior, block: string): void {
    const { cellSize, titelSp } = this;
    const middle = cellSize / 2;
    const { graphics } = this.skillEffect;
    if (!this.usable) drawPicture(graphics, before('skill_mask'), 0, 0, cellSize, cellSize);
    const label = MajorSkillTemplate.getMajorSkillBySkillId(template.id, warrior.formId)?.label;
    if (label) {
      drawPicture(graphics, before('label_bg'), middle - 30, 4, 60, 24);
      const style = { font: 'body', size: 18, color: onDark.text, align: 'center', valign: 'middle' } as const;
      graphics.fillText(label, middle, 16, style);
    }
    if (template.isHeji()) {
      this.tooltipDelay = block ? 0 : PRESS_MS;
      if (block) this.drawCentred(block, 48, 48);
      const style = { font: 'title', size: 18, align: 'center', valign: 'bottom' } as const;
      const color = block ? onDark.soft : onDark.text;
      titelSp.graphics.fillText(template.name.slice(0, 4), middle, cellSize + 5, {
        ...style,
        color,
        stroke: '#1A1D26',
      });
      return;
    }
    drawPicture(titelSp.graphics, before('skill_morale_bg'), middle - 32, cellSize - 18, 64, 26);
    if (template.moraleCost <= 0) {
      drawPicture(titelSp.graphics, before('normal_skill'), middle - 32, cellSize - 18, 64, 26);
      return;
    }
    const icon = before('icon_morale');
    drawPicture(titelSp.graphics, icon, middle - 26, cellSize - 17, 20, 24);
    const numbers = GameResource.NUM_LINKAGE;
    const [art, cost] = [before('num_morale'), template.moraleCost];
    TextureUtil.drawNumWithTexture(
      titelSp.graphics,
      art,
      numbers,
      cost,
      middle + 8,
      cellSize - 5,
      -6,
      'center',
      'middle',
    );
  }

  /** Who must strike with him has fallen, or he himself obeys nobody. */
  private blockIcon(): string {
    const { fightSkill: skill } = this;
    if (!skill?.isAllAlive()) return before('die');
    return controlIcons[skill.majorControlled()] ?? '';
  }

  private drawCentred(url: string, width: number, height: number): void {
    const { cellSize } = this;
    drawPicture(this.titelSp.graphics, url, (cellSize - width) / 2, (cellSize - height) / 2, width, height);
  }
}
