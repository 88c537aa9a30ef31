import { type AttrLine, AttrRows, FANFARE, ResultPopup, SkillStrip, SkillView, writeIn } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import { onDark } from '@/component/layout/tokens';
import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { STAGE_NAMES } from '@/conf/warrior/WarriorAwakenStageTemplate';
import { Image, Sprite } from '@/engine';
import type { StarUpContext } from '@/model/meta/warrior/StarUpContext';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { GameResource } from '@/utils/GameResource';
import { HEAVEN_STAGE, sealUrl } from './stages';

const ORANGE = 5;
const WIDTH = 600;
const FIGURE = { scale: 0.74, feet: 270 };
/** A taller stage enlarges it with the figure, and still shows it whole. */
const SEAL = { x: -292, y: -330, size: 144 };
const CELEBRATION_MS = 800;
const ATTRIBUTES = ['att', 'phyDef', 'magDef', 'agi', 'hp'] as const;

function words(text: string, size = 24): Sprite {
  const box = new Sprite().size(WIDTH, size + 12);
  writeIn(box, text, { on: 'dark', font: 'title', size, align: 'center' });
  return box;
}

/** A skill that has just come, with its name and what it does. */
function newSkill(skill: SkillTemplate): Sprite {
  const box = new Sprite().size(WIDTH, 96);
  const line = (y: number, height: number) => box.addChild(new Sprite().size(WIDTH - 130, height).pos(124, y));
  const cell = Object.assign(new SkillView(), { showLevel: true, showType: true });
  box.addChild(cell).pos(18, 0).dataSource = skill;
  writeIn(line(0, 34), `解鎖技能　${skill.name}`, { font: 'title', size: 26, color: onDark.number });
  writeIn(line(36, 56), skill.getDesc(1), { on: 'dark', size: 20 });
  return box;
}

/** A form on the whole stage, above what it has gained. */
abstract class FormResultView extends ResultPopup {
  constructor(
    protected readonly form: WarriorFormState,
    title: string,
    earlyTap: 'skip' | 'ignore' = 'skip',
  ) {
    const color = form.getColor();
    super({ frame: 'stage', title, quality: qualityIndex(color), sound: color >= ORANGE ? FANFARE : 0, earlyTap });
  }

  override createChildren(): void {
    super.createChildren();
    const { figure, form } = this;
    const hero = figure.addChild(new ShowcaseFigure()).pos(0, FIGURE.feet).scale(FIGURE.scale);
    hero.bonesView.offsetType = 'starUpgrade';
    hero.show({ assets: form.template.actualAssets });
    if (form.awakenStage)
      figure
        .addChild(new Image(sealUrl(form.awakenStage)))
        .size(SEAL.size, SEAL.size)
        .pos(SEAL.x, SEAL.y);
    this.stack(...this.createParts());
  }

  protected abstract createParts(): Sprite[];

  /** A first line, and below it the attributes, old against new. */
  protected compare(old: Warrior, first: AttrLine): AttrRows {
    const rows = new AttrRows({ width: WIDTH, dark: true });
    const line = (key: (typeof ATTRIBUTES)[number]) => ({
      name: PropertyConstants.getShortTitle(key),
      value: old.getForm()[key],
      next: this.form[key],
    });
    rows.setData([first, ...ATTRIBUTES.map(line)]);
    return rows;
  }
}

export class StarUpUpgradeView extends FormResultView {
  constructor(private readonly context: StarUpContext) {
    super(context.newWarrior.getForm(), '升星成功');
  }

  protected createParts(): Sprite[] {
    const { oldWarrior, newWarrior } = this.context;
    const [value, next] = [oldWarrior, newWarrior].map((one) => ({
      stars: one.getAwakenStar(),
      skin: one.getStarUrl(30),
    }));
    const rows = this.compare(oldWarrior, { name: '星級', value, next });
    const skill = this.form.starTalentList.find(({ star }) => star >= this.form.star);
    if (!skill) return [rows];
    return [
      rows,
      skill.getLevel()
        ? newSkill(skill.getTemplate())
        : words(`${skill.star}星解鎖<#y>${skill.getTemplate().name}<#n>`),
    ];
  }
}

export class AwakenUpgradeView extends FormResultView {
  constructor(readonly context: StarUpContext) {
    super(context.newWarrior.getForm(), '覺醒成功');
  }

  protected createParts(): Sprite[] {
    const { form } = this;
    const { oldWarrior } = this.context;
    const { awakenStage, awakenSkillDic } = oldWarrior.getForm();
    const taught = form.awakenSkillList.filter(
      (skill) => skill.isActive() && !awakenSkillDic[skill.awakenSkillId].isActive(),
    );
    return [
      this.compare(oldWarrior, { name: '覺醒', value: STAGE_NAMES[awakenStage], next: STAGE_NAMES[form.awakenStage] }),
      ...taught.map((skill) => newSkill(skill.getTemplate())),
      ...(form.awakenStage < HEAVEN_STAGE ? [words('覺醒至<#y>天階<#n>可開啟五氣')] : []),
    ];
  }
}

export class AwakenMaxView extends FormResultView {
  constructor(form: WarriorFormState) {
    super(form, '圓滿覺醒', 'ignore');
  }

  /** Such a day is looked at for a moment before a tap can end it. */
  protected override play(done: () => void): void {
    this.timerOnce(CELEBRATION_MS, this, done);
  }

  protected createParts(): Sprite[] {
    const { form } = this;
    const stars = new Sprite().size(300, 110);
    for (const [x, y, size] of [
      [0, 26, 84],
      [95, 0, 110],
      [216, 26, 84],
    ]) {
      stars.addChild(new Image('ui/growth/star_on.png')).size(size, size).pos(x, y);
    }
    const skills = new SkillStrip(WIDTH);
    skills.setData(form.awakenSkillList);
    return [stars, words(GameResource.fill('恭喜您的<#ffff00>{0}<#n>滿覺醒', form.template.name), 38), skills];
  }
}
