/*
 * Shows the damage dealt to the boss as progress through a chain of award tiers. `drawHp` stores
 * the newest damage and starts `hpTween` unless one is running. Each tween fills the bar towards
 * the current tier; `toNext` then moves on one tier and tweens again, while `toEnd` stops and
 * picks up damage that came in meanwhile. A second line tells which award is reached and what the
 * next one needs.
 */
import { ink, onDark } from '@/component/layout/tokens';
import type { SharpPlusBossAwardTemplate } from '@/conf/activity/SharpPlusBossAwardTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { drawRichText, Ease, Sprite, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { BossHeadView, NAME } from './BossHeadView';

const WIDTH = 648;
/** The line of the awards stands beside the name: below the bar are the heads of the hindmost monsters. */
const NAME_WIDTH = 130;
const FILL_MS = 240;

type Tier = SharpPlusBossAwardTemplate;

/**
 * Odd and even ids take different colours, so a tier stands out against the one below it when
 * their ids follow one another.
 */
const fillingOf = ({ id }: Tier) => (id % 2 ? 'barFillRed' : 'barFillGreen');

/** The damage fills the bar once for each of the day's awards, each time over the one before. */
export class SharpPlusBossHeadView extends BossHeadView {
  /** The tier that the bar fills towards, and the last one that it has filled. */
  private current: Tier | null = null;
  /**
   * Null until the first tier is full. Once it equals `current` there is no further tier, and the
   * bar stays full.
   */
  private filled: Tier | null = null;
  /** The best of the day's earlier fights. */
  private bossAwardTemplate: Tier | null = null;
  private currentHp = 0;
  private share = 0;
  /**
   * True from the start of a tween until `toEnd`, also across several tiers, so that two tweens
   * never work on `share` at once.
   */
  private tweening = false;
  private readonly descView = this.addChild(new Sprite());
  private desc = '';

  constructor() {
    super(WIDTH, 'headFrame6', NAME_WIDTH);
  }

  override setData(record: FightRecord): void {
    super.setData(record);
    this.current = GameConfig.getSharpPlusBossTemplate(record.defender.playerId)?.getFirstAwardTemplate() ?? null;
    this.bossAwardTemplate = GameData.sharpData.getLastBossAwardTemplate();
    this.drawFill();
    this.drawNumView();
  }

  drawHp(damage: number): void {
    // The same damage may be reported again and again; only a change gets through. While a tween
    // runs the value is just stored.
    if (damage === this.currentHp) return;
    this.currentHp = damage;
    if (!this.tweening) this.hpTween();
  }

  private hpTween(): void {
    const { current, filled, currentHp } = this;
    // Nothing to fill: there are no tiers, or the last one is done. `toEnd` still brings the
    // number up to date.
    if (!current || current === filled) {
      this.toEnd(currentHp);
      return;
    }
    this.tweening = true;
    const lastHp = filled?.hurt ?? 0;
    // Counts from the tier before: with tiers at 1000 and 3000, a damage of 2000 fills half of the
    // second. Damage beyond the tier is cut to 1 here, and the rest counts in the next round.
    const share = Math.min(1, (currentHp - lastHp) / (current.hurt - lastHp));
    // `currentHp` is the value from when this tween began, so `toEnd` can tell whether more has
    // come since.
    const end = () => (share < 1 ? this.toEnd(currentHp) : this.toNext(current));
    Tween.to(this, { share }, SpeedUtil.transformTime(FILL_MS), Ease.sineInOut, end).update = () => this.drawFill();
  }

  private toNext(reached: Tier): void {
    this.filled = reached;
    // With no next tier, `current` becomes the same as `filled`, which ends the chain in
    // `hpTween`.
    this.current = reached.getNextTemplate() ?? reached;
    this.share = 0;
    this.drawNumView();
    this.hpTween();
  }

  /** `shown`: what the bar has filled to. More may have come meanwhile. */
  private toEnd(shown: number): void {
    // Must come before the check below, as `hpTween` sets it again if there is more to show.
    this.tweening = false;
    this.drawNumView();
    if (shown !== this.currentHp) this.hpTween();
  }

  private drawFill(): void {
    const { current, filled, share } = this;
    // The full tier lies below and the growing one over it. Before any is full the lower share is
    // 0, which `drawBar` leaves out.
    if (!current) this.drawBar();
    else this.drawBar([fillingOf(filled ?? current), filled ? 1 : 0], [fillingOf(current), share]);
  }

  private drawNumView(): void {
    const { current, currentHp } = this;
    const damage = GameResource.getLongNumber(currentHp);
    this.writeOnBar(current ? `${damage}/${GameResource.getLongNumber(current.hurt)}` : damage);
    if (current) this.drawDesc(this.describe(current));
  }

  private describe(current: Tier): string {
    const { filled, bossAwardTemplate: earlier } = this;
    // The text counts the day's best, the bar only this fight. If an earlier fight reached power 3
    // and this one 1, the text names what follows 3 while the bar still fills towards the tier
    // after 1.
    const best = earlier && earlier.power > (filled?.power ?? 0) ? earlier : filled;
    const next = best ? best.getNextTemplate() : current;
    if (!next) return '累計傷害已達最高檔，恭喜您已獲本日全部獎勵！';
    const hurt = GameResource.getLongNumber(next.hurt);
    if (!best) return GameResource.fill('傷害達<#fff799>{0}<#n>可獲得第一檔獎勵', hurt);
    const pattern = '本日已累計獲得<#fff799>{0}檔<#n>獎勵，傷害達<#fff799>{1}<#n>可得下一檔';
    return GameResource.fill(pattern, best.power, hurt);
  }

  private drawDesc(desc: string): void {
    // The number is redrawn far more often than the tier changes, so an unchanged text isn't
    // parsed and drawn again.
    if (desc === this.desc) return;
    this.desc = desc;
    const { graphics } = this.descView;
    graphics.clear();
    const style = { font: 'body', size: 18, color: onDark.text, align: 'right', valign: 'middle' } as const;
    drawRichText(graphics, TextUtil.parse(desc), WIDTH, NAME.y, { ...style, stroke: ink[900] });
  }
}
