import { AttrRows, SkillView, TooltipProxy, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { Gu } from '@/model/meta/gu/Gu';
import { GameResource } from '@/utils/GameResource';
import { GuAttrTooltip } from './GuAttrTooltip';
import type layout from './GuAttrView.layout';
import { GuInfoBaseView } from './GuInfoBaseView';

export interface GuAttrView extends Named<typeof layout> {}

/** What a gu gives the heroes whom it serves. */
export class GuAttrView extends GuInfoBaseView {
  private readonly attrRows = new AttrRows({ width: 596, columns: 2, lineHeight: 46 });
  private readonly skillView = new SkillView(96, 88);
  private tooltip!: TooltipProxy;

  constructor(gu: Gu) {
    super(gu, 'GuAttrView');
  }

  protected createParts(): void {
    this.attrBox.addChild(this.attrRows);
    this.skillBox.addChild(this.skillView).showType = true;
    this.tooltip = new TooltipProxy(this.talentBtn, null, GuAttrTooltip);
  }

  protected override draw(): void {
    super.draw();
    const { gu } = this;
    const gains = gu.getAttributes();
    const skill = gu.getStarTemp().getSkillTemplate();
    const name = skill && GameResource.fill('{0} {1}級', skill.name, skill.level);
    this.tooltip.toolTipData = gu;
    this.attrRows.setData(
      PropertyConstants.GU_STAR_ATT_LIST.map((key) => ({
        name: PropertyConstants.getShortTitle(key),
        value: gains[key] ?? 0,
      })),
    );
    writeIn(this.talentBox, gu.getGuTalentTemplate()?.name, { font: 'title', size: 26, color: onPaper.warn });
    this.skillView.dataSource = skill;
    writeIn(this.nameBox, name, { font: 'title', size: 27, color: onPaper.warn });
    writeIn(this.descBox, skill?.getSkillDesc(skill.level), { wraps: true });
    writeIn(this.storyBox, gu.getItemTemplate().desc, { align: 'center', color: onPaper.soft });
  }
}
