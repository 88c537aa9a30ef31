import { ActivityHead, AwardCell, Sparkles, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import type { VersionForeshowInfoTemplate } from '@/conf/account/account';
import { VersionForeshowTemplate } from '@/conf/account/VersionForeshowTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './VersionForeshowView.layout';

const LIGHTS = { width: 360, height: 240, number: 16, seed: 1010105 };
const BETWEEN = 18;
const HEADING = 38;

export interface VersionForeshowView extends Named<typeof layout> {}

/** What the next version brings, and an award for having looked. */
export class VersionForeshowView extends AbstractFullPopup {
  readonly award = new AwardCell(88);

  override createChildren(): void {
    super.createChildren();
    const head = new ActivityHead({ picture: 'ui/bg/head/foreshow.jpg', title: '版本預告', mark: '新' });
    this.headBox.addChild(head).scene.addChild(Sparkles.shop(LIGHTS)).pos(320, -290);
    this.awardBox.addChild(this.award);
    const foreshow = VersionForeshowTemplate.getVersionForeshowTemplate();
    let y = 0;
    for (const info of VersionForeshowTemplate.getInfoTemplateList(foreshow?.versionHornId ?? 0)) {
      y += this.addParagraph(info, y) + BETWEEN;
    }
    this.drawAward();
  }

  drawAward(): void {
    const foreshow = VersionForeshowTemplate.getVersionForeshowTemplate();
    const { versionForeshowReceivedIds: taken } = GameData.profile.simpleData;
    const isTaken = !!foreshow && !!taken?.includes(foreshow.versionHornId);
    this.award.dataSource = foreshow?.awards[0] ?? null;
    this.award.mark = isTaken ? 'received' : 'due';
    writeIn(this.noteBox, isTaken ? '見面禮已收下，敬請期待' : '先睹為快，<#o>點擊領取<#n>見面禮', { size: 26 });
  }

  private addParagraph({ type, desc }: VersionForeshowInfoTemplate, y: number): number {
    const { infoPanel } = this;
    const add = (text: string, size: number, color: string, top: number) => {
      const field = infoPanel.addChild(TextUtil.createHtmlDivElement(size, true, color));
      Object.assign(field.style, { width: infoPanel.width, leading: 8 });
      field.innerHTML = TextUtil.parse(text, null, TextUtil.colorBrightMap);
      field.pos(0, top);
      return field.contextHeight;
    };
    add(`【${GameConfig.getVersionForeshowTypeTemplate(type)?.name ?? ''}】`, 26, onPaper.number, y);
    return HEADING + add(desc, 23, onPaper.text, y + HEADING);
  }
}
