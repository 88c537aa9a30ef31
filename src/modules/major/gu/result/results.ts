import { type AttrLine, AttrRows, BonesEditView, FANFARE, ResultPopup, SkillView, writeIn } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import { onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { GuAttrTemplate } from '@/conf/gu/GuAttrTemplate';
import type { GuStarTemplate, GuTemplate } from '@/conf/gu/gu';
import { type Callback, Sprite } from '@/engine';
import type { Gu } from '@/model/meta/gu/Gu';
import type { GuStarUpgradeContext } from '@/model/meta/gu/GuStarUpgradeContext';
import { GameResource } from '@/utils/GameResource';
import { figureOf } from '../describeGu';

const ORANGE = 5;
const WIDTH = 684;
/** From the middle of the disc. */
const FIGURE = { scale: 0.72, feet: 240 };

interface Options {
  title: string;
  offsetType: string;
  handler?: Callback;
  earlyTap?: 'skip' | 'ignore';
  boneMode?: boolean;
}

/** A gu on the whole stage, above what is new about it. */
abstract class GuResultView extends ResultPopup {
  private readonly edits: boolean;
  private readonly offsetType: string;

  constructor(
    protected readonly template: GuTemplate,
    { title, offsetType, handler, earlyTap = 'ignore', boneMode }: Options,
  ) {
    const { color } = template;
    // Only the editor's own button ends that mode.
    const edits = !!boneMode && ClientConfig.isDebugPlatform();
    super({
      frame: 'stage',
      title,
      quality: qualityIndex(color),
      handler,
      earlyTap,
      sound: color >= ORANGE ? FANFARE : 0,
      ...(edits && { count: 'off', tap: 'none' }),
    });
    this.edits = edits;
    this.offsetType = offsetType;
  }

  override createChildren(): void {
    super.createChildren();
    const creature = this.figure.addChild(new ShowcaseFigure()).pos(0, FIGURE.feet).scale(FIGURE.scale);
    const { bonesView } = creature;
    bonesView.offsetType = this.offsetType;
    creature.show(figureOf(this.template));
    this.stack(...this.createParts());
    if (!this.edits) return;
    bonesView.editable = true;
    bonesView.editView = this.addChild(new BonesEditView());
    bonesView.checkEditor();
  }

  protected abstract createParts(): Sprite[];

  protected addBanner(stars: number): void {
    const { name, color } = this.template;
    this.banner.setData({ name, color, stars: { lit: stars } });
  }
}

function words(text: string): Sprite {
  const box = new Sprite().size(WIDTH, 42);
  writeIn(box, text, { on: 'dark', font: 'title', size: 28, align: 'center' });
  return box;
}

/** A skill with its name and what it does. */
function skillOf(star: GuStarTemplate): Sprite {
  const box = new Sprite().size(WIDTH, 104);
  const line = (y: number, height: number) => box.addChild(new Sprite().size(WIDTH - 150, height).pos(140, y));
  const skill = star.getSkillTemplate();
  box.addChild(Object.assign(new SkillView(), { showType: true })).pos(32, 6).dataSource = skill;
  if (!skill) return box;
  const name = GameResource.fill('{0} {1}級', skill.name, skill.level);
  writeIn(line(2, 36), name, { font: 'title', size: 28, color: onDark.number });
  writeIn(line(42, 60), skill.getSkillDesc(skill.level), { on: 'dark', size: 22 });
  return box;
}

/** Presents a gu that has just been activated. */
export class GuActivateView extends GuResultView {
  constructor({ guId, handler, boneMode }: { guId: number; handler: Callback; boneMode: boolean }) {
    super(GameConfig.getGuTemplate(guId)!, { title: '靈蠱甦醒', offsetType: 'guActivate', handler, boneMode });
  }

  get guId(): number {
    return this.template.id;
  }

  protected createParts(): Sprite[] {
    const { id, initStar } = this.template;
    this.addBanner(initStar);
    return [skillOf(GameConfig.getGuStarTemplate(id, initStar)!)];
  }
}

/** What a star has changed. */
export class GuStarUpgradeView extends GuResultView {
  constructor(private readonly context: GuStarUpgradeContext) {
    const { gu, boneMode } = context;
    super(gu.getTemplate(), { title: '升星成功', offsetType: 'guStar', earlyTap: 'skip', boneMode });
  }

  protected createParts(): Sprite[] {
    const { gu, oldStar, newStar } = this.context;
    const [before, after] = [oldStar, newStar].map((star) => GameConfig.getGuStarTemplate(gu.templateId, star)!);
    const compare = (name: string, read: (star: GuStarTemplate) => AttrLine['value']): AttrLine => ({
      name,
      value: read(before),
      next: read(after),
    });
    const rows = new AttrRows({ width: WIDTH, dark: true });
    rows.setData([
      compare('星級', ({ star }) => ({ stars: star })),
      compare('技能', (star) => {
        const { name = '', level = 0 } = star.getSkillTemplate() ?? {};
        return GameResource.fill('{0} {1}級', name, level);
      }),
      compare('效果', (star) => {
        const skill = star.getSkillTemplate();
        return plain(skill?.getSkillDesc(skill.level) ?? '');
      }),
      compare('可連結夥伴數量', ({ linkNum }) => linkNum),
    ]);
    return [rows];
  }
}

/** Rows hold plain texts. */
const plain = (text: string) => text.replace(/<[^>]*>/g, '');

/** The most that each attribute can be washed to, before and after. */
function mostRows(gu: Gu, level: number, kind: number): AttrRows {
  const rows = new AttrRows({ width: WIDTH, dark: true });
  const [before, after] = [
    GameConfig.getGuTalentTemplate(gu.templateId, level, kind),
    GameConfig.getGuTalentTemplate(gu.templateId, gu.talentLevel, gu.mutate ? 2 : 1),
  ];
  const keys = ['att', 'phyDef', 'magDef', 'hp'] as const;
  rows.setData(
    GuAttrTemplate.ATTR_LIST.map((type, i) => ({
      name: `${GameConfig.getGuAttrTemplate(gu.getTemplate().type, type)?.attrName ?? ''}上限`,
      value: before?.[keys[i]] ?? 0,
      next: after?.[keys[i]] ?? 0,
    })),
  );
  return rows;
}

/** A gu that a wash has changed for good. */
export class GuMutateView extends GuResultView {
  constructor(private readonly gu: Gu) {
    super(gu.getTemplate(), { title: '靈蠱異變', offsetType: 'guInfo', earlyTap: 'skip' });
  }

  protected createParts(): Sprite[] {
    const { gu } = this;
    this.addBanner(gu.star);
    return [words(GameResource.fill('<#y>{0}<#n>脫胎換骨', this.template.name)), mostRows(gu, gu.talentLevel, 1)];
  }
}

/** A gu whose talent has broken through. */
export class GuTalentView extends GuResultView {
  constructor(private readonly gu: Gu) {
    super(gu.getTemplate(), { title: '天賦突破', offsetType: 'guInfo', earlyTap: 'skip' });
  }

  /** From here light flies to the gu's talent when the popup closes. */
  get lightCircleBg(): Sprite {
    return this.figure;
  }

  protected createParts(): Sprite[] {
    const { gu } = this;
    const { name = '' } = gu.getGuTalentTemplate() ?? {};
    this.addBanner(gu.star);
    const text = GameResource.fill('天賦晉升至<#y>{0}<#n>', name);
    return [words(text), mostRows(gu, gu.talentLevel - 1, gu.mutate ? 2 : 1)];
  }
}
