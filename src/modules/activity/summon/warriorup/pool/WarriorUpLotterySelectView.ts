import { describeCard, describeForm, EffectView, LightFlyItem } from '@/component';
import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import type { WarriorUpLotteryInfoTemplate } from '@/conf/summon/WarriorUpLotteryInfoTemplate';
import { type PointerEvt, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { DataUtil } from '@/utils/DataUtil';
import { AbstractFullPopup } from '@/view';
import type { WarriorUpSelectContext } from '../../../commands';
import { FeaturedHero, type HeroPlace } from '../../FeaturedHero';
import { heroOf } from '../targets';
import type layout from './WarriorUpLotterySelectView.layout';
import { FOOT, TOP } from './WarriorUpLotterySelectView.layout';

const FRONT = { y: 1000, scale: 0.92 };
const BACK = { y: 940, scale: 0.7 };
const PLACES: HeroPlace[] = [
  { x: 236, ...BACK, banner: [18, 250, 0.8] },
  { x: 500, ...BACK, banner: [640, 250, 0.8] },
];
const VEIL = 0.6;
const FIRE = { y: 900, scale: 3.3 };
/** Where the lights rise from. */
const SPARKS = [50, 100, 200, 300, 415, 492, 524, 600, 700];
const SPARK_Y = 1060;
const FIRST_SPARKS = 6;
const SPARK_EVERY = 16;

export interface WarriorUpLotterySelectView extends Named<typeof layout> {}

/** Which of two heroes: the one whom the player draws for, or the one whom the star gifts follow. */
export class WarriorUpLotterySelectView extends AbstractFullPopup {
  private readonly infoList: WarriorUpLotteryInfoTemplate[];
  private readonly heroes = PLACES.map((place) => new FeaturedHero('warriorUpSelect', place));
  private readonly veil = new Sprite();
  private isSelectLeft: boolean;
  private lastIndex = 0;

  constructor(readonly context: WarriorUpSelectContext) {
    super();
    const { upType, viewType } = context;
    const chosen = viewType === 1 ? upType.lotteryInfoId : upType.temporaryTemplateId;
    this.infoList = upType.getTypeInfoList();
    this.isSelectLeft = chosen !== this.infoList[1]?.id;
  }

  /** The one who stands in front. */
  get selected(): WarriorUpLotteryInfoTemplate {
    return this.infoList[this.isSelectLeft ? 0 : 1];
  }

  override createChildren(): void {
    super.createChildren();
    const { context, bodySp, heroes, veil } = this;
    const isDraw = context.viewType === 1;
    this.bg.skin = AssetsUtil.getUIBgUrl(`warriorup/lotery_bg_${context.upType.templateId}.jpg`);
    this.headline.text = isDraw ? '選擇召喚目標' : '選擇升星夥伴';
    this.noteLabel.text = isDraw ? '每次召喚前均可更換' : '鎖定後本期不可更換';
    veil.graphics.drawRect(-300, -300, ClientConfig.width + 600, bodySp.height + 600, '#000000', null, 0, VEIL);
    for (const [i, hero] of heroes.entries()) hero.show(heroOf(this.infoList[i]), isDraw ? describeCard : describeForm);
    const fire = new EffectView().setData('up_lottery_fire', true, true, { scale: FIRE.scale, align: 0 });
    bodySp.addChildren(fire.pos(ClientConfig.width / 2, FIRE.y), ...heroes, veil);
    this.drawWarrior();
    for (let i = 0; i < FIRST_SPARKS; i++) this.addSpark(DataUtil.random(0, 100));
    this.frameLoop(SPARK_EVERY, this, this.addSpark, [0], false);
    this.on('click', this, this.onSelect);
  }

  /** Nobody leaves it without a choice. */
  override onEscape(): boolean {
    return true;
  }

  private onSelect({ stageX, stageY }: PointerEvt): void {
    if (stageY < TOP || stageY > this.height - FOOT) return;
    this.isSelectLeft = stageX < ClientConfig.width / 2;
    this.drawWarrior();
  }

  /** The other one stands back, in the dark. */
  private drawWarrior(): void {
    const { bodySp, heroes, veil, isSelectLeft } = this;
    const [front, back] = isSelectLeft ? heroes : [...heroes].reverse();
    bodySp.addChildren(back, veil, front);
    front.stepTo(FRONT.y, FRONT.scale);
    back.stepTo(BACK.y, BACK.scale);
  }

  private addSpark(above: number): void {
    this.lastIndex = (this.lastIndex + DataUtil.random(1, SPARKS.length - 1)) % SPARKS.length;
    const spark = LightFlyItem.newInstance().setData(`ui/warriorlottery/fly_point_${DataUtil.random(1, 5)}.png`);
    spark.speedY = -DataUtil.random(10, 20) / 10;
    spark.speedX = 0.3 * spark.speedY;
    this.bodySp.addChild(spark.pos(SPARKS[this.lastIndex] + DataUtil.random(0, 20), SPARK_Y - above));
  }
}
