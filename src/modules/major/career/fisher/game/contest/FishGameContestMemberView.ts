import { CommonHeadView, EffectView, ListCell, writeIn } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink, onDark } from '@/component/layout/tokens';
import { fitName } from '@/component/list/lines';
import { GameConfig } from '@/conf/GameConfig';
import { Button, clock, Dispatcher, Ease, Image, measureTextWidth, Sprite, Tween } from '@/engine';
import { FishTeamMember } from '@/model/meta/career/FishTeam';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';

const [WIDTH, HEIGHT, HEAD] = [256, 84, 84];
const GLYPHS = 6;
/** How the letters of the cast rise, one after another. */
const WAVE = [2, 4, 6, 8, 10, 12, 10, 8, 6, 4, 2];
const WAVE_STEPS = 45;
const WAVE_STEP_MS = 16;
const [POP_MS, STAY_MS] = [240, 2000];

/** A mate's place: who he is, whether he is ready, and what he has just caught. A free one raises "E_ADD", the seal "E_KICKOUT". */
export class FishGameContestMemberView extends ListCell<FishTeamMember> {
  private readonly head = new CommonHeadView(HEAD, 60);
  private readonly shine = EffectView.create();
  private readonly kickBtn = new Button(skinUrl('close'));
  private readonly wave = new Sprite();
  private readonly bubble = new Sprite();
  private readonly words = this.bubble.addChild(new Sprite());
  private waved = 0;

  constructor() {
    super();
    const { head, shine, kickBtn, wave, bubble } = this;
    this.size(WIDTH, HEIGHT);
    shine.setData('member_shine', true, true, { scale: 0.8 }).pos(HEAD / 2, HEAD / 2);
    for (let i = 0; i < GLYPHS; i++) {
      wave.addChild(new Image(`ui/fish/wait_text_${Math.min(i, 5)}.png`)).x = i * 32;
    }
    wave.pos(92, 44).scale(0.6);
    wave.visible = bubble.visible = false;
    bubble.pos(88, 44);
    this.addChildren(head, shine, wave, bubble, kickBtn);
    kickBtn.size(38, 40).pos(WIDTH - 42, 4);
    kickBtn.on('click', this, (e: Event) => {
      e.stopPropagation();
      Dispatcher.dispatch(this, 'E_KICKOUT', this.dataSource);
    });
    this.on('click', this, () => {
      if (this.dataSource && this.dataSource.id <= 0) Dispatcher.dispatch(this, 'E_ADD', this);
    });
    clock.eachFrame(this, this, this.onFrame);
  }

  protected draw(member: FishTeamMember): void {
    const { graphics, head, shine, kickBtn } = this;
    const { team, id, showSid, name, level, leader, ready, online, isAdvance } = member;
    member.onFlagChange(this, this.showStatus);
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'veil', 34, 4, WIDTH - 34, HEIGHT - 8);
    head.visible = id > 0;
    this.wave.visible = this.isCasting;
    shine.visible = isAdvance;
    const isGathering = !team.isOpenGame();
    kickBtn.visible = id > 0 && isGathering && !!team.self?.leader;
    if (id <= 0) {
      TextureUtil.drawSkin(graphics, 'featureRound', 6, 6, 72, 72);
      TextureUtil.drawSkin(graphics, 'plus', 29, 29);
      graphics.fillText('點擊召集隊友', 90, HEIGHT / 2, {
        font: 'body',
        size: 21,
        color: onDark.number,
        valign: 'middle',
      });
      return;
    }
    head.setData(member.bodyAssets, member.avatar);
    head.gray = !online;
    const style = { font: 'title', size: 21, color: onDark.text, stroke: ink[900] } as const;
    const title = fitName(name, (kickBtn.visible ? kickBtn.x : WIDTH - 12) - 90, style.size);
    graphics.fillText(title.text, 90, 12, { ...style, size: title.size });
    if (this.isCasting) return;
    const states = statesOf(member);
    const color = online && (ready || leader || isAdvance) ? onDark.good : onDark.soft;
    // There is no room for his level beside several.
    const who = states.length > 1 ? showSid : `${showSid}·${level}級`;
    graphics.fillText([who, ...states].join(' '), 90, 44, {
      ...style,
      font: 'body',
      size: 19,
      color: states.length ? color : gold[100],
    });
  }

  /** Only a team that fishes has something to tell. */
  private get isCasting(): boolean {
    const { dataSource: member } = this;
    return !!member?.team.isOpenGame() && member.hasFlag(FishTeamMember.FLAG_CASTING);
  }

  private showStatus(): void {
    const { dataSource: member } = this;
    this.redraw();
    if (!member?.team.isOpenGame()) return;
    if (member.hasFlag(FishTeamMember.FLAG_CAUGHT) && member.fishItemId >= 0) this.showBubble(member);
  }

  private showBubble(member: FishTeamMember): void {
    const { bubble } = this;
    const item = GameConfig.getItemTemplate(member.fishItemId);
    const text = item ? GameResource.fill('釣到了<{0}>{1}<#n>', item.getHexColorInBright(), item.name) : '魚跑了';
    const width = measureTextWidth(item ? `釣到了${item.name}` : text, 21, 'body') + 32;
    Tween.clearAll(bubble);
    bubble.size(width, 42).visible = true;
    bubble.alpha = 1;
    bubble.scale(0);
    writeIn(this.words.size(width, 42), text, { size: 21, align: 'center' });
    bubble.graphics.clear();
    TextureUtil.drawSkin(bubble.graphics, 'bubble', 0, 0, width, 42);
    member.fishItemId = FishTeamMember.NO_FISH;
    member.removeFlag(FishTeamMember.FLAG_CAUGHT);
    const [pop, stay] = [POP_MS, STAY_MS].map((ms) => SpeedUtil.transformTime(ms));
    Tween.to(bubble, { scaleX: 1, scaleY: 1 }, pop, Ease.backOut);
    Tween.to(bubble, { alpha: 0 }, pop, Ease.linear, () => (bubble.visible = false), pop + stay);
  }

  private readonly onFrame = (ms: number) => {
    if (!this.wave.visible) return;
    this.waved += ms;
    const step = Math.floor(this.waved / WAVE_STEP_MS) % WAVE_STEPS;
    this.wave.children.forEach((glyph, i) => {
      glyph.y = -(WAVE[step - 6 * i] ?? 0);
    });
  };
}

function statesOf({ team, ready, online, leader, isAdvance }: FishTeamMember): string[] {
  const isAwaited = online && !leader && !team.isOpenGame();
  const words = [!online && '離線', leader && '隊長', isAwaited && (ready ? '已準備' : '未準備'), isAdvance && '仙境'];
  return words.flatMap((word) => word || []);
}
