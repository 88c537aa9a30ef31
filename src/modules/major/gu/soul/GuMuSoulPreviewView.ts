import { AttrRows, ButterFlyView, GestureSlidView, Sparkles, writeIn } from '@/component';
import { preload, ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { GuMuSoulStageTemplate } from '@/conf/gu/gu';
import { Image, Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { motherFigure } from '../describeGu';
import type layout from './GuMuSoulPreviewView.layout';
import { soulLines, totalsOf } from './totalsOf';

const PAGE = { width: 624, height: 508 };
/** Her bed stands at the foot of the page. */
const HOME = { url: 'ui/bg/gu_nest_bg.jpg', width: 624, height: 1369, y: -440 };
/** Of her figure, and where it stands. */
const [SHARE, FEET] = [0.6, 472];
const LAST_LEVEL = 3;
const LIGHTS = { x: 20, y: 20, width: 580, height: 460, number: 20 };
const BUTTERFLY = ['1', '2', '3', '2'].map((beat) => `ui/gu/butterfly_${beat}.png`);

/** The figure of a stage, with its number. */
class StagePage extends Sprite {
  private readonly figure = this.addChild(new ShowcaseFigure());
  private readonly label = this.addChild(new Sprite());

  constructor() {
    super();
    this.size(PAGE.width, PAGE.height);
    this.figure.bonesView.offsetType = 'guMuSoulPreview';
    this.figure.pos(PAGE.width / 2, FEET).scale(SHARE);
    this.label.size(PAGE.width, 60).pos(0, 10);
  }

  setData({ assetsId, stage }: GuMuSoulStageTemplate): void {
    this.figure.show(motherFigure(assetsId));
    const text = GameResource.fill('化靈{0}階', stage);
    writeIn(this.label, text, { on: 'picture', font: 'title', size: 44, align: 'center' });
  }
}

export interface GuMuSoulPreviewView extends Named<typeof layout> {}

/** The stages of her soul, one after the other. */
export class GuMuSoulPreviewView extends AbstractPopup {
  private readonly stages = GameConfig.getGroup('guMuSoulStage', 'level', 1).sort((a, b) => a.stage - b.stage);
  private readonly slider = new GestureSlidView();
  private readonly rows = new AttrRows({ width: 560, columns: 2, lineHeight: 40 });

  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { slider, stages, pageBox } = this;
    const current = stages.findIndex(({ stage }) => stage === GameData.guData.guMu.guMuSoulStage);
    pageBox.scrollRect = new Rect(0, 0, PAGE.width, PAGE.height);
    const home = pageBox.addChild(new Image(HOME.url).size(HOME.width, HOME.height));
    home.y = HOME.y;
    pageBox.addChild(slider.size(PAGE.width, PAGE.height));
    pageBox.addChild(Sparkles.lighten(LIGHTS)).mouseEnabled = false;
    const butterfly = pageBox.addChild(new ButterFlyView().pos(500, 110));
    butterfly.mouseEnabled = false;
    butterfly.setData(BUTTERFLY);
    this.attrBox.addChild(this.rows);
    slider.setData(stages, new StagePage(), Math.max(0, current));
    slider.on('GESTURE_SLID', this, this.draw);
    this.leftBtn.on('click', null, () => this.onSwitchStage(-1));
    this.rightBtn.on('click', null, () => this.onSwitchStage(1));
    const note = '本屬性為本階段突破滿時包括煉體煉氣煉魂的總屬性';
    writeIn(this.noteBox, note, { size: 21, align: 'center', color: onPaper.soft });
    this.draw();
  }

  private onSwitchStage(direction: number): void {
    this.slider.upSelectIndex(this.slider.selectIndex + direction, direction);
    this.draw();
  }

  private draw(): void {
    const { slider, stages } = this;
    const { stage } = stages[slider.selectIndex];
    this.leftBtn.visible = slider.selectIndex > 0;
    this.rightBtn.visible = slider.selectIndex < stages.length - 1;
    for (const step of [-1, 1]) {
      const next = stages[slider.neighbour(step)];
      if (next) preload(motherFigure(next.assetsId));
    }
    const caption = GameResource.fill('{0}階屬性加成', stage);
    writeIn(this.captionBox, caption, { size: 24, font: 'title', align: 'center', color: '#3d6d59' });
    this.rows.setData(soulLines(totalsOf(GameConfig.getGuMuSoulStageTemplate(stage, LAST_LEVEL))));
  }
}
