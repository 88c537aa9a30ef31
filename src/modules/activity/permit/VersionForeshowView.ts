import { ActivityHead, AwardCell, Sparkles, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import type { VersionForeshowInfoTemplate } from '@/conf/account/account';
import { VersionForeshowTemplate } from '@/conf/account/VersionForeshowTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import type layout from './VersionForeshowView.layout';

const LIGHTS = { width: 360, height: 240, number: 16, seed: 1010105 };
const BETWEEN = 12;
const HEADING = 44;
const PADDING = { x: 26, y: 18 };

export interface VersionForeshowView extends Named<typeof layout> {}

/** What the next version brings, and an award for having looked. */
export class VersionForeshowView extends AbstractFullPopup {
  readonly award = new AwardCell(88);

  override createChildren(): void {
    super.createChildren();
    const head = new ActivityHead({ picture: 'ui/bg/head/foreshow.jpg', focus: 1, title: '版本預告', mark: '新' });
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
    const invitation = foreshow ? '先睹為快，<#o>點擊領取<#n>見面禮' : '敬請期待';
    this.award.dataSource = foreshow?.awards[0] ?? null;
    this.award.mark = isTaken ? 'received' : foreshow ? 'due' : 'none';
    writeIn(this.noteBox, isTaken ? '見面禮已收下，敬請期待' : invitation, { size: 26 });
  }

  /** Each on a ground of its own. Gives its height. */
  private addParagraph({ type, desc }: VersionForeshowInfoTemplate, y: number): number {
    const { infoPanel } = this;
    const ground = infoPanel.addChild(new Sprite());
    const add = (text: string, size: number, color: string, top: number) => {
      const field = infoPanel.addChild(TextUtil.createHtmlDivElement(size, true, color));
      Object.assign(field.style, { width: infoPanel.width - 2 * PADDING.x, leading: 10 });
      field.innerHTML = TextUtil.parse(text, null, TextUtil.colorBrightMap);
      field.pos(PADDING.x, top);
      return field.contextHeight;
    };
    const top = y + PADDING.y;
    add(`【${GameConfig.getVersionForeshowTypeTemplate(type)?.name ?? ''}】`, 28, onPaper.number, top);
    const height = HEADING + add(desc, 24, onPaper.text, top + HEADING) + 2 * PADDING.y;
    TextureUtil.drawSkin(ground.graphics, 'row', 0, y, infoPanel.width, height);
    return height;
  }
}
