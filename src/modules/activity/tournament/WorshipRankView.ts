import { CommonHeadView, drawLeaderTag, showRedDot, TooltipProxy } from '@/component';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import type { Named } from '@/component/layout';
import { gold, onDark, paper } from '@/component/layout/tokens';
import { fitName } from '@/component/list/lines';
import { Dispatcher, Ease, Rect, Sprite, Tween, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import type { WorshipPlayer } from '@/model/meta/tournament/TournamentData';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { nameOf } from './nameOf';
import type layout from './WorshipRankView.layout';

const FIGURE_SCALE = 0.54;
const MIDDLE = 118;
const NAME = { y: 478, room: 206, size: 25 };
const POWER = { y: 508, size: 20 };
const CENTERED = { align: 'center', valign: 'middle' } as const;
/** A captain's team-mates, at either side of his feet. */
const MATES = { size: 60, face: 46, places: [8, 168] };
const LEADER_TAG_Y = 446;
const ROLL_MS = 300;
/** The light goes out in the second half of its way. */
const EFFECT = { ms: 900, rise: 190, foot: 420 };

const greenName = (name: string) => `<#g>${TextUtil.escape(name)}<#n>`;

export interface WorshipRankView extends Named<typeof layout> {}

/** One of the three in his niche, on its foot. Its thumb raises "THUMB_CLICK" with his id, and counts on when it has arrived. */
export class WorshipRankView extends View {
  private readonly figure = new ShowcaseFigure();
  private readonly restingNum = new Sprite();
  private readonly comingNum = new Sprite();
  private readonly leaderTip: TooltipProxy;
  private player: WorshipPlayer | null = null;

  constructor(readonly rank: number) {
    super();
    this.createView('WorshipRankView');
    this.pivot(MIDDLE, this.height);
    this.ground.skin = AssetsUtil.getUIBgUrl(`area_battle_rank_${rank}.png`);
    this.figureBox.addChild(this.figure).scale(FIGURE_SCALE);
    this.leaderTip = new TooltipProxy(this.textBox);
    this.numBox.mouseEnabled = false;
    this.numBox.addChild(this.restingNum);
    this.numBox.addChild(this.comingNum);
    this.numBox.scrollRect = new Rect(0, 0, this.numBox.width, this.numBox.height);
    this.thumbBtn.clickHandler = () => this.player && Dispatcher.dispatch(this, 'THUMB_CLICK', this.player.id);
  }

  /** `mayWorship`: the player still has his bow of the day. */
  setData(player: WorshipPlayer | null, mayWorship: boolean): void {
    const before = this.player;
    this.player = player;
    this.thumbBtn.disabled = !player || !mayWorship;
    showRedDot(this.thumbBtn, !this.thumbBtn.disabled);
    if (player?.id !== before?.id) this.drawPlayer(player);
    if (!player || (player.id === before?.id && player.worshipCount === before.worshipCount)) return;
    this.drawThumbNum(player.id === before?.id && player.worshipCount > before.worshipCount);
  }

  private drawPlayer(player: WorshipPlayer | null): void {
    this.figure.show(player && { assets: player.bodyAssets });
    for (const old of [...this.mateBox.children]) old.destroy();
    for (const [i, { name, bodyAssets, avatar, avatarBox }] of (player?.mates ?? []).entries()) {
      const head = this.mateBox.addChild(new CommonHeadView(MATES.size, MATES.face));
      head.pos(MATES.places[i], 0).setData(bodyAssets, avatar, avatarBox);
      new TooltipProxy(head, greenName(name));
    }
    const { graphics } = this.textBox;
    graphics.clear();
    this.leaderTip.toolTipData = player?.leader ? greenName(player.leader) : null;
    if (!player) return;
    if (player.leader) drawLeaderTag(graphics, MIDDLE, LEADER_TAG_Y);
    const { text, size } = fitName(nameOf(player), NAME.room, NAME.size);
    graphics.fillText(text, MIDDLE, NAME.y, { ...CENTERED, font: 'title', size, color: gold[100] });
    const power = GameResource.fill('戰力：{0}', GameResource.getLongNumber(player.fc));
    graphics.fillText(power, MIDDLE, POWER.y, { ...CENTERED, font: 'body', size: POWER.size, color: onDark.text });
  }

  /** With `update` the number before rolls out and the new one in, under a halo. */
  private drawThumbNum(update: boolean): void {
    const { restingNum, comingNum, player } = this;
    const { worshipCount } = player!;
    Tween.clearAll(restingNum);
    Tween.clearAll(comingNum);
    this.writeNum(restingNum, update ? worshipCount - 1 : worshipCount);
    comingNum.visible = update;
    if (!update) return;
    const way = this.numBox.height / 2;
    const ms = SpeedUtil.transformTime(ROLL_MS);
    this.writeNum(comingNum, worshipCount);
    comingNum.pos(0, way).alpha = 0;
    Tween.to(restingNum, { y: -way, alpha: 0 }, ms, Ease.sineInOut);
    Tween.to(comingNum, { y: 0, alpha: 1 }, ms, Ease.sineInOut);
    this.haloAndThumb();
  }

  private writeNum(view: Sprite, count: number): void {
    const { width, height } = this.numBox;
    view.pos(0, 0).alpha = 1;
    view.graphics.clear();
    const style = { ...CENTERED, font: 'title', size: 26, color: paper[50] } as const;
    view.graphics.fillText(String(count), width / 2, height / 2 - 2, style);
  }

  /** A golden thumb rises to him and is gone, and so is the light around it. */
  private haloAndThumb(): void {
    const { halo, thumb } = this;
    const ms = SpeedUtil.transformTime(EFFECT.ms);
    for (const [light, from, to] of [
      [halo, 0.2, 1.1],
      [thumb, 0.8, 2.6],
    ] as const) {
      Tween.clearAll(light);
      light.visible = true;
      light.alpha = 1;
      light.scale(from);
      Tween.to(light, { scaleX: to, scaleY: to }, ms, Ease.sineOut);
      Tween.to(light, { alpha: 0 }, ms / 2, Ease.sineIn, () => (light.visible = false), ms / 2);
    }
    thumb.y = EFFECT.foot;
    Tween.to(thumb, { y: EFFECT.foot - EFFECT.rise }, ms, Ease.sineOut);
  }
}
