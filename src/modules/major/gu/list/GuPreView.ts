/*
 * Shows a gu in a popup with its picture, skill, story and the paths to its card. createChildren
 * builds the lasting parts once and listens to the gu; draw then fills in whatever may change and
 * runs again at each update. The picture is described by preview, which replaces the stars and
 * power from describeGu.
 */
import { Showcase, SkillView, writeIn } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import type { Named } from '@/component/layout';
import { type SkinName, skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { PathLinks } from '@/component/path/PathLinks';
import { Rect } from '@/engine';
import type { Gu } from '@/model/meta/gu/Gu';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { describeGu } from '../describeGu';
import { GuTypeMark } from '../GuTypeMark';
import type layout from './GuPreView.layout';

/** The picture keeps out of the frame's bitten corners. */
const INSET = 9;
/** Left of the button, which lists all sources. */
const PATH_ROOM = 390;

export interface GuPreView extends Named<typeof layout> {}

/** A gu as it will be when it is activated, and where its card is to be had. */
export class GuPreView extends AbstractPopup {
  private readonly skillView = new SkillView(96, 88);
  private readonly mark = new GuTypeMark();
  private showcase!: Showcase<Gu>;

  constructor(readonly gu: Gu) {
    super(true);
  }

  get cardId(): number {
    return this.gu.getTemplate().card;
  }

  override createChildren(): void {
    super.createChildren();
    const { gu, showBox } = this;
    // The box of 632 by 500 leaves a picture of 614 by 482, with 9 free on each side.
    const [width, height] = [showBox.width - 2 * INSET, showBox.height - 2 * INSET];
    this.showcase = showBox.addChild(new Showcase({ describe: preview, offsetType: 'guPreview', width, height }));
    // Cuts off whatever of the picture reaches beyond its area, which would otherwise show outside
    // the frame.
    this.showcase.pos(INSET, INSET).scrollRect = new Rect(0, 0, width, height);
    this.typeBox.addChild(this.mark);
    this.skillBox.addChild(this.skillView).showType = true;
    this.pathSp.addChild(new PathLinks(gu.getItemTemplate(), PATH_ROOM));
    // The showcase gets its gu before the first draw, which only asks it to redraw.
    this.showcase.setData([gu]);
    gu.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { gu } = this;
    const { color, type } = gu.getTemplate();
    // There may be no skill at this star. The name is then empty as well, and the description is
    // read with care for that.
    const skill = gu.getStarTemp().getSkillTemplate();
    const name = skill && GameResource.fill('{0} {1}級', skill.name, skill.level);
    this.showcase.redraw();
    this.mark.setData(type);
    this.frame.skin = skinUrl(`cardFrame${qualityIndex(color)}` as SkinName);
    this.skillView.dataSource = skill;
    writeIn(this.nameBox, name, { font: 'title', size: 27, color: onPaper.warn });
    writeIn(this.descBox, skill?.getSkillDesc(skill.level), { wraps: true });
    writeIn(this.storyBox, gu.getItemTemplate().desc, { size: 23, align: 'center', color: onPaper.soft, wraps: true });
  }
}

/** Its stars are those of its activation, and it has no power yet. */
function preview(gu: Gu) {
  const { initStar } = gu.getTemplate();
  // The spread has to come first, so that the stars and the missing power win over those of
  // describeGu. With an initStar of 3, three of three stars are lit.
  return { ...describeGu(gu), stars: { lit: initStar, total: initStar }, power: undefined };
}
