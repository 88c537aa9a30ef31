/*
 * Shows one foreshown feature with its picture, name, conditions and awards, and redraws through
 * the profile data it follows. setData stores the data before draw may run; draw then picks the
 * template, paints the picture, sets the button and places the awards below the condition lines.
 * The conditions come from getConditions, which reads quests, level and open day from GameData and
 * not from the followed data.
 */
import { ItemView_70_64, Sparkles } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { drawPicture, drawRichText } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { ProfileSimpleData } from '@/model/meta/profile/ProfileSimpleData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './FeatureForeshowView.layout';

/**
 * Height of one condition line. It sets both the spacing of the text and the place of the awards
 * below it.
 */
const LINE = 34;
const WIDTH = 616;
/** Room between the conditions and the awards. */
const GAP = 24;

/** Where stars may twinkle over the picture. */
const STARS: [x: number, y: number][] = [
  [70, 96],
  [112, 150],
  [58, 230],
  [92, 330],
  [150, 92],
  [206, 120],
  [480, 104],
  [528, 150],
  [590, 96],
  [616, 190],
  [574, 262],
  [606, 340],
  [452, 140],
];
const STAR_PICTURES = ['ui/customother/light_one.png', ...Sparkles.LIGHTS];

/**
 * Merges with the class below, so that the nodes named by var in the layout are typed members
 * without being declared again.
 */
export interface FeatureForeshowView extends Named<typeof layout> {}

/** The feature that opens next: how it looks, what it takes, and an award for those who look ahead. */
export class FeatureForeshowView extends AbstractPopup {
  /**
   * Must be set before draw runs, as draw reads it without a null check.
   */
  private data: ProfileSimpleData | null = null;
  /** The foreshow that shows. The last one stays when none follows it. */
  private shownId = 0;

  /**
   * The stars are added after the layout's nodes and so lie above the picture.
   */
  override createChildren(): void {
    super.createChildren();
    this.awardList.itemRender = ItemView_70_64;
    this.addChild(
      new Sparkles([{ points: STARS, pictures: STAR_PICTURES, count: 3, period: 1200, wink: 500, peak: 1 }]),
    );
  }

  /**
   * Null is passed on to follow as well, but doesn't draw: what was shown stays.
   */
  setData(data: ProfileSimpleData | null): void {
    this.data = data;
    follow(this, data, this.draw);
    if (data) this.draw();
  }

  draw(): void {
    const { currForeshow, featureForeshowList } = this.data!;
    // A currForeshow of 0 keeps the previous id: after 7 and then 0, foreshow 7 still shows, now
    // with its own received state.
    this.shownId = currForeshow || this.shownId;
    const foreshow = GameConfig.getFeatureForeshowTemplate(this.shownId);
    if (!foreshow) return;
    const picture = AssetsUtil.getForeshowBg(foreshow.featureName);
    AssetsUtil.bgPool.putItem(picture, this);
    // Drawing commands add up on a sprite, so the old picture has to go before the next is drawn.
    // infoSp and tipSp are cleared for the same reason.
    this.bgSp.graphics.clear();
    drawPicture(this.bgSp.graphics, picture, 0, 0);
    this.nameLabel.text = GameConfig.getFeatureTemplate(foreshow.featureId)?.name ?? '';

    // Once received, the button is disabled and relabelled, and the tip that was just cleared
    // isn't drawn again.
    const received = featureForeshowList.includes(this.shownId);
    this.receiveBtn.disabled = received;
    this.receiveBtn.label = received ? '已領取' : '領取';
    this.tipSp.graphics.clear();
    if (!received) {
      TextureUtil.drawTipAlert(this.tipSp.graphics, this.receiveBtn.width + TextureUtil.TIP_ICON_BUTTON_OFFSET_X, 5);
    }

    const conditions = getConditions(foreshow.featureId);
    this.drawConditions(conditions);
    // The awards move with the number of conditions: with infoSp at 528, two lines give 528 + 2 *
    // 34 + 24 = 620, and none gives 552.
    this.awardBox.y = this.infoSp.y + conditions.length * LINE + GAP;
    this.awardList.array = foreshow.awardList;
  }

  private drawConditions(lines: string[]): void {
    const { graphics } = this.infoSp;
    graphics.clear();
    const style = { font: 'body', size: 22, color: onPaper.text, align: 'center', valign: 'middle' } as const;
    lines.forEach((line, i) => {
      // Text is centred on its point, so a line's y is the middle of its slot: 17 for the first,
      // 51 for the second.
      drawRichText(graphics, TextUtil.parse(line, null, TextUtil.colorBrightMap), WIDTH / 2, (i + 0.5) * LINE, style);
    });
  }
}

/** What the feature needs, and how far the player is: green when it is reached. */
function getConditions(featureId: number): string[] {
  // An unknown feature has no conditions, so the awards move up to just below the heading.
  const feature = GameConfig.getFeatureTemplate(featureId);
  if (!feature) return [];
  const { quests, level, openDay } = feature;
  const color = (isMet: boolean) => (isMet ? onPaper.good : onPaper.bad);
  const lines: string[] = [];
  // A quest, level or day of 0 or less is no condition and adds no line, so the result holds from
  // none to three lines.
  if (quests > 0) {
    const name = GameConfig.getQuestsTemplate(quests)?.name ?? '';
    const done = !!GameData.questsData.finished[quests];
    // The colour fills a tag in the pattern, so the text parser colours just the part in brackets,
    // as 1/1 or 0/1.
    lines.push(GameResource.fill('需完成任務<#g>[{0}]<#n><{1}>（{2}/1）<#n>', name, color(done), done ? 1 : 0));
  }
  // In the patterns {0} is what is needed, {1} what the player has and {2} the colour. Level 25 of
  // 30 shows 25/30 in the bad colour; 30 of 30 counts as met.
  const reach = (pattern: string, needed: number, own: number) =>
    lines.push(GameResource.fill(pattern, needed, own, color(own >= needed)));
  if (level > 0) reach('等級需達{0}級<{2}>（{1}/{0}）<#n>', level, GameData.profile.level);
  if (openDay > 0) reach('開服天數需達{0}天<{2}>（{1}/{0}）<#n>', openDay, GameData.globalInfo.getOpenDay());
  return lines;
}
