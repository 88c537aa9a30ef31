/*
 * Shows the resonance platform and, depending on whether it is activated, the list of slots or the
 * price of activation. `createChildren` builds the scene, subscribes to the data, sets up the
 * partners and then draws for the first time. A change of the trough data runs `draw`, which fills
 * both papers and shows one, while a change of the watched item runs only `drawTip` for the red
 * dot. The pulse of the light depends on none of this and runs in a frame loop.
 */
import {
  ConsumeView,
  CurrencyView,
  EffectView,
  hover,
  Sparkles,
  showRedDot,
  TooltipProxy,
  turnForever,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { drawRichText, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { ResonateTroughData } from '@/model/meta/warrior/ResonateTroughData';
import { GameResource } from '@/utils/GameResource';
import { ResonateTroughItemView } from './ResonateTroughItemView';
import { ResonateTroughPlayerView } from './ResonateTroughPlayerView';
import type layout from './ResonateTroughView.layout';

const AURA = 10100151;
const RULE = 6604;

const BEFORE =
  '·<#o>天賦<#n>及<#o>修煉<#n>綜合等級最高的5個夥伴為<#o>共鳴夥伴<#n><br>·其中<#o>最低天賦等級<#n>和<#o>最低修煉層數<#n>將決定共鳴槽位中的<#o>共鳴效果<#n>';
const ACTIVATED =
  '·共鳴夥伴中最低的<#o>天賦等級<#n>決定<#o>共鳴天賦等級<#n><br>·共鳴夥伴中最低的<#o>修煉層數<#n>決定<#o>共鳴修煉層數<#n>';

/** Where the five stand, from the platform's middle: the best in front. All look inwards. */
const PLACES = [
  [0, 66],
  [-146, 40],
  [146, 40],
  [-256, -24],
  [256, -24],
] as const;

const [BOB_MS, TURN_MS] = [6400, 14_400];
/** In ticks: the light swells, holds from 30 to 50, and dies away. */
const PULSE = { ticks: 80, ramp: 30, growth: 0.4 };

export interface ResonateTroughView extends Named<typeof layout> {}

/** The platform with the five best heroes, and below it the slots, or what it costs to activate them. */
export class ResonateTroughView extends View {
  private readonly consumeView = new ConsumeView(TextUtil.colorBrightMap);
  /**
   * One figure for each place, matched by index: `initPlayer` gives place i to hero i of the list.
   * A list longer than `PLACES` would run past the end.
   */
  private readonly playList = PLACES.map(([x, y]) => new ResonateTroughPlayerView().pos(x, y));
  private tick = 0;

  override createChildren(): void {
    // This has to come first, as the named parts used below come from the layout.
    this.createView('ResonateTroughView');
    const { platform, ball } = this;
    // Index 1 puts the sparkles right above the background picture, which is child 0, and below
    // the light, the column and the ball.
    platform.addChildAt(Sparkles.lighten({ x: -340, y: -660, width: 680, height: 420, number: 24 }), 1);
    platform.addChild(EffectView.create()).setData('ui_resonate_xuanzhuanguangquan', true, true).pos(ball.x, ball.y);
    // Later children lie on top, so the reversed order lets the best hero, who stands in front,
    // cover the others. The copy leaves `playList` in the order that `initPlayer` relies on.
    platform.addChildren(...[...this.playList].reverse());
    hover(this.columnImg, { x: 0, y: 10, ms: BOB_MS });
    turnForever(ball, -TURN_MS);
    this.frameLoop(1, this, this.onFrameUpdate);

    this.itemBox.addChild(new CurrencyView()).itemId = AURA;
    this.costBox.addChild(this.consumeView).centerX = 0;
    this.warriorList.itemRender = ResonateTroughItemView;
    new TooltipProxy(this.troughImg, GameConfig.getRuleTemplate(RULE)?.content);
    GameData.resonateTroughData.onUpdate(this, this.draw);
    // The amount of an item can change without any change of the trough data, and the red dot
    // depends on what the player can pay.
    GameData.itemData.getDefaultItem(AURA).onUpdate(this, this.drawTip);
    this.initPlayer();
    this.draw();
  }

  draw(): void {
    const data = GameData.resonateTroughData;
    const { isActivated, troughList } = data;
    const paper = isActivated ? this.listBg : this.descImg;
    const [talent, foster] = [ResonateTroughData.TALENT, ResonateTroughData.FOSTER].map((kind) =>
      data.getResonateTroughTalentOrFosterLevel(kind),
    );
    this.listBg.visible = isActivated;
    this.descImg.visible = !isActivated;
    // The scene has a height of 0, so its bottom is its own point. It lands on the upper edge of
    // the paper shown: 120 + 416 = 536 when activated, 120 + 240 = 360 before.
    this.scene.bottom = paper.bottom + paper.height;
    this.drawDescription(isActivated ? ACTIVATED : BEFORE);
    this.consumeView.setData(data.openCosts);
    this.warriorList.array = troughList;
    writeIn(this.talentImg, GameResource.fill('共鳴天賦 <#g>{0}級<#n>', talent), { font: 'title', size: 24 });
    // Cultivation counts from zero in the data and from one on the screen, as in `growthTexts`.
    writeIn(this.fosterImg, GameResource.fill('共鳴修煉 <#g>{0}層<#n>', foster + 1), {
      font: 'title',
      size: 24,
    });
    this.troughView.text = GameResource.fill('陣位：{0}/{1}', data.getOpenNum(), troughList.length);
    // With no locked slot left there is nothing more to unlock, and the plus goes away.
    this.addBtn.visible = !!data.getNextLockTrough();
    this.drawTip();
  }

  /** They stay as they are while the tab is open. */
  private initPlayer(): void {
    for (const [i, warrior] of GameData.resonateTroughData.warriorList.entries()) this.playList[i].show(warrior);
  }

  private drawTip(): void {
    showRedDot(this.activateBtn, GameUtil.checkItemConsumeList(GameData.resonateTroughData.openCosts));
  }

  private drawDescription(text: string): void {
    const { graphics, width, height } = this.descBg;
    // The text is drawn straight into the graphics, so without clearing, each `draw` would write
    // over the one before.
    graphics.clear();
    drawRichText(graphics, TextUtil.parse(text), width / 2, height / 2, {
      font: 'body',
      size: 20,
      leading: 6,
      color: onDark.text,
      align: 'center',
      valign: 'middle',
    });
  }

  private onFrameUpdate(): void {
    // The count stands still while the view is not seen, and the pulse later goes on from where it
    // stopped.
    if (!this.isSeen) return;
    const { ticks, ramp, growth } = PULSE;
    const tick = this.tick++ % ticks;
    // At tick 15 the scale is 1.075 and the alpha 0.5, at 40 they are 1.2 and 1, at 65 they are
    // 1.325 and 0.5. The alpha is 0 when the count wraps to 0, which hides the jump of the scale
    // back to 1.
    this.bgLight.scale(1 + (growth * tick) / ticks).alpha = Math.min(1, tick / ramp, (ticks - tick) / ramp);
  }
}
