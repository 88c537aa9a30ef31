import { drawFloatingName } from '@/component/feature/drawFeature';
import { FeatureButton } from '@/component/feature/FeatureButton';
import { AREA_NOTICE, AREA_RIGHT, FeatureLayoutUtil } from '@/component/feature/FeatureLayoutUtil';
import { skins, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { drawPicture, Ease, Panel, type PointerEvt, Sprite, Stage, stamp, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';

const { STEP_X, STEP_Y } = FeatureLayoutUtil;
const MOST_COLUMNS = 5;
const PADDING = 18;
const GAP = 4;
const HEADING = 32;
/** What the last line of a group leaves free below its names. */
const SPARE = 4;
/** The groups from top to bottom. The sheet may name further ones, which come first. */
const HEADINGS = ['日常', '福利', '活動', '儲值'];
/** The board keeps below the resources. */
const TOP = 112;
/** And above the navigation bar. What is longer scrolls. */
const FOOT = 116;
const OPENING_MS = 160;

declare module '@/core/mvc' {
  interface Notifications {
    /** The player has opened, shut or folded a part of the main screen. */
    SURFACE_TURNED: undefined;
  }
}

/**
 * Lays the entries at the right of the scene out, and those of other areas. What doesn't fit folds behind 更多, at the end of
 * the right ones, and comes out on a board, in groups.
 */
export class MoreFeaturesView extends Sprite {
  readonly moreBtn = new Sprite();
  private readonly panel = this.addChild(new Panel());
  private readonly buttonBox = this.panel.addChild(new Sprite());
  /** One for each group that the board has shown, by its heading. */
  private readonly groups: Record<string, Sprite> = {};
  private folded: Feature[] = [];

  constructor(
    private readonly area: Sprite,
    private readonly others: readonly (readonly [area: number, container: Sprite])[] = [],
  ) {
    super();
    const { moreBtn } = this;
    this.visible = false;
    this.name = 'moreBoard';
    moreBtn.name = 'moreBtn';
    area.addChild(moreBtn).size(FeatureButton.WIDTH, FeatureButton.HEIGHT);
    moreBtn.on('mousedown', null, () => stamp(moreBtn));
    moreBtn.on('click', this, this.toggle);
    this.panel.vScrollBarSkin = '';
    this.panel.pos(PADDING, PADDING);
    // Also between the buttons the board takes the taps, and not the scene.
    this.on('click', this, this.fold);
    // The scene keeps a press to itself, but the stage hears the end of every one.
    Stage.root.on('mouseup', this, this.onRelease);
  }

  get hasTip(): boolean {
    return this.folded.some(({ displayTipNum }) => displayTipNum > 0);
  }

  /** To be called when the features or the area's size have changed. */
  layout(): void {
    const { area, moreBtn } = this;
    for (const feature of this.folded) feature.offUpdate(this, this.onFoldedUpdate);
    this.folded = [];
    for (const [id, container] of this.others) this.place(id, container, roomIn(container));
    const room = roomIn(area);
    const fits = !this.folded.length && FeatureLayoutUtil.featuresOf(AREA_RIGHT).length <= room;
    const standing = this.place(AREA_RIGHT, area, fits ? room : room - 1);
    this.folded.sort((a, b) => a.order - b.order);
    for (const feature of this.folded) feature.onUpdate(this, this.onFoldedUpdate);

    FeatureLayoutUtil.placeAs(AREA_RIGHT, standing, moreBtn, area);
    moreBtn.visible = this.folded.length > 0;
    this.drawButton();
    if (!moreBtn.visible) this.fold();
    else if (this.visible) this.layoutBoard();
  }

  /** Folds an area's last entries if it has too many, and gives how many stand there. */
  private place(area: number, container: Sprite, room: number): number {
    const all = FeatureLayoutUtil.featuresOf(area);
    const folded = all.length > room ? foldable(all).slice(room - all.length) : [];
    const standing = all.filter((feature) => !folded.includes(feature));
    FeatureLayoutUtil.layoutFeatureList(area, container, standing);
    this.folded.push(...folded);
    return standing.length;
  }

  private onFoldedUpdate(): void {
    if (this.folded.some(hasToStand)) this.callLater(this, this.layout);
    else this.drawButton();
  }

  fold(): void {
    if (!this.visible) return;
    this.visible = GameData.uiStatus.isBoardOpen = false;
    for (const group of Object.values(this.groups)) FeatureLayoutUtil.deleteFeatureList(group);
    Facade.notify('SURFACE_TURNED');
  }

  override destroy(destroyChildren?: boolean): void {
    if (this.visible) GameData.uiStatus.isBoardOpen = false;
    super.destroy(destroyChildren);
  }

  private toggle(): void {
    if (this.visible) {
      this.fold();
      return;
    }
    this.layoutBoard();
    this.visible = GameData.uiStatus.isBoardOpen = true;
    this.alpha = 0;
    Tween.to(this, { alpha: 1 }, SpeedUtil.transformTime(OPENING_MS), Ease.sineOut, null, 0, true);
    Facade.notify('SURFACE_TURNED');
  }

  private onRelease({ target }: PointerEvt): void {
    if (this.visible && !(target && (this.contains(target) || target === this.moreBtn))) this.fold();
  }

  /** Beside the area, with its foot at that of 更多. */
  private layoutBoard(): void {
    const { area, moreBtn, panel, buttonBox } = this;
    this.layoutGroups();
    panel.size(buttonBox.width, Math.min(buttonBox.height, ClientConfig.height - TOP - FOOT - 2 * PADDING));
    this.size(panel.width - GAP + 2 * PADDING, panel.height + 2 * PADDING);
    const foot = area.y + moreBtn.y + moreBtn.height + PADDING;
    this.pos(area.x - GAP - this.width, Math.max(TOP, foot - this.height));
    this.graphics.clear();
    TextureUtil.drawSkin(this.graphics, 'board', 0, 0, this.width, this.height);
  }

  /** One below the other. A single one needs no heading. */
  private layoutGroups(): void {
    const { buttonBox, groups, folded } = this;
    const features: Record<string, Feature[]> = {};
    for (const feature of folded) (features[headingOf(feature)] ??= []).push(feature);
    const headings = Object.keys(features).sort((a, b) => HEADINGS.indexOf(a) - HEADINGS.indexOf(b));
    const columns = Math.min(MOST_COLUMNS, Math.max(...headings.map((heading) => features[heading].length)));
    const width = columns * STEP_X;
    let y = 0;
    buttonBox.graphics.clear();
    for (const heading of headings) {
      if (headings.length > 1) {
        TextureUtil.drawIconedTitle(buttonBox.graphics, heading, (width - GAP) / 2, y, gold[300]);
        y += HEADING;
      }
      groups[heading] ??= buttonBox.addChild(new Sprite());
      const group = groups[heading].pos(0, y).size(width, Math.ceil(features[heading].length / columns) * STEP_Y);
      FeatureLayoutUtil.layoutFeatureList(AREA_NOTICE, group, features[heading]);
      y += group.height - SPARE;
    }
    for (const heading in groups) if (!features[heading]) FeatureLayoutUtil.deleteFeatureList(groups[heading]);
    buttonBox.size(width, y);
  }

  private drawButton(): void {
    const { graphics, width, visible } = this.moreBtn;
    graphics.clear();
    if (!visible) return;
    const middle = width / 2;
    const ground = skins.featureRound;
    drawPicture(graphics, skinUrl('featureRound'), middle - ground.width / 2, 38 - ground.height / 2);
    drawPicture(graphics, AssetsUtil.getFeatureIconUrl('more'), middle - 31, 5, 62, 62);
    drawFloatingName(graphics, '更多', middle, 77, width, onDark.text);
    if (this.hasTip) TextureUtil.drawTipAlert(graphics, middle + 27, 13);
  }
}

const roomIn = ({ width, height }: Sprite) => Math.floor(width / STEP_X) * Math.floor(height / STEP_Y);

/** A button at which a guide points has to be there, and so has one that says something in a bubble. */
const hasToStand = ({ id, bubbleInfo }: Feature) =>
  !!bubbleInfo || GameConfig.getGroup('guide', 'feature', id).length > 0;

/** What the sheet says, or else whether it comes and goes. */
function headingOf({ id }: Feature): string {
  const { group, hub, activity, areaActivity, regionActivity } = GameConfig.getFeatureTemplate(id)!;
  return group || (hub || activity || areaActivity || regionActivity ? '活動' : '日常');
}

const foldable = (features: Feature[]) => features.filter((feature) => !hasToStand(feature));
