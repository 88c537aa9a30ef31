import { EffectView, WarriorView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameData } from '@/model/meta/GameData';
import { DAILY_DRAWS, type WarriorLottery } from '@/model/meta/summon/WarriorLottery';
import { GameResource } from '@/utils/GameResource';
import { FeaturedHero } from './FeaturedHero';
import { PoolView } from './PoolView';
import { RING_SIZE, WarriorMeetAwardItemView } from './WarriorMeetAwardItemView';
import type { wishPage } from './wishPage';

/** The middle of the moon. */
const CENTRE = { x: 360, y: 560 };

const SWIRL = { key: 'ui_warrior_lottery_meet', peak: 7, scale: 1.6 };

export interface WishPoolView extends Named<ReturnType<typeof wishPage<[]>>> {}

/** A pool that favours a wish: the wished partner stands before the moon. */
export abstract class WishPoolView extends PoolView {
  private readonly hero: FeaturedHero;
  private readonly head = new WarriorView(76, 70, false);
  /** What else the pool brings, around him. */
  private ring: WarriorMeetAwardItemView[] = [];

  /** `offsetType`: under which the figures' places are kept. */
  constructor(offsetType: string) {
    super();
    this.hero = new FeaturedHero(offsetType, { x: CENTRE.x, y: 752, scale: 0.72, banner: [640, 90, 0.64] });
  }

  protected get drawsLeft(): number {
    return this.lottery.dayRest;
  }

  override createChildren(): void {
    super.createChildren();
    this.heroBox.addChild(this.hero);
    this.itembg.addChild(this.head).showStar = false;
    this.ringBox.pos(CENTRE.x, CENTRE.y);
  }

  override setLottery(lottery: WarriorLottery): void {
    GameData.profile.getCd(DAILY_DRAWS[lottery.templateId]).onUpdate(this, this.drawConsume);
    super.setLottery(lottery);
    const awards = lottery.getInfoTemplate().getCommonPoolAwards();
    this.ring = Array.from({ length: RING_SIZE }, (_, i) => new WarriorMeetAwardItemView(i, awards[i] ?? null));
    this.ringBox.addChildren(...this.ring);
  }

  /** The ring swirls in. `peak` runs once, when the light is at its brightest. */
  actionAwardEffect(peak: () => void): void {
    const effect = this.ringBox.addChild(EffectView.create());
    const onFrame = (frame: number) => frame === SWIRL.peak && peak();
    effect.setData(SWIRL.key, true, false, { scale: SWIRL.scale, speedEnabled: false }, onFrame, () =>
      effect.recover(),
    );
    for (const icon of this.ring) icon.move();
  }

  clearMove(): void {
    for (const icon of this.ring) icon.upPos();
  }

  protected override draw(): void {
    super.draw();
    const wish = GameData.warriorData.formMap[this.lottery.meetWarriorFormId] ?? null;
    this.drawBox.visible = this.nextAwardBg.visible = !!wish;
    this.noWishBox.visible = this.addBtn.visible = !wish;
    this.hero.show(wish);
    this.head.dataSource = wish;
    writeIn(this.nextAwardSp, this.sureText('<#o>心願夥伴<#n>'), { font: 'title', size: 32 });
    writeIn(this.itemSprite, wish && GameResource.fill('心願：<#c>{0}<#n>', wish.template.name), {
      color: onPaper.soft,
    });
  }

  protected override drawConsume(): void {
    super.drawConsume();
    const text = GameResource.fill('今日剩餘召喚次數：<#qg>{0}<#n>', this.drawsLeft);
    writeIn(this.contentSp, text, { size: 20, color: onPaper.soft, align: 'center' });
  }

  protected invites(count: number): boolean {
    return this.drawsLeft > 0 && this.lottery.holdsItemsFor(count);
  }
}
