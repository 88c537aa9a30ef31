import { dressButton, hover, RoleView } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink, onDark } from '@/component/layout/tokens';
import { fitName } from '@/component/list/lines';
import { order } from '@/core/mvc';
import { chance, Dispatcher, type Point, View } from '@/engine';
import { RoleData } from '@/model/meta/look/RoleData';
import type { AreaArenaPlayer } from '@/model/meta/tournament/AreaArenaPlayer';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import type layout from './AreaArenaPlayerView.layout';

const RISE = 8;
/** One way up and down takes about four seconds, for each a little other. */
const [ROUND_MS, SPREAD_MS] = [3920, 160];
const RANK = { x: -84, y: 0, radius: 25 };
const ROOM = 186;
const CENTERED = { align: 'center', valign: 'middle' } as const;
/** Under the name and the power. */
const PLATE = { x: -106, y: 25, width: 212, height: 61 };

export interface AreaArenaPlayerView extends Named<typeof layout> {}

/** An opponent on his floating stage. A tap on his button raises "ATTACK" with him. */
export class AreaArenaPlayerView extends View {
  private player: AreaArenaPlayer | null = null;
  private readonly figure = new RoleView();

  constructor(slot: number) {
    super();
    this.createView('AreaArenaPlayerView');
    this.name = `opponent${slot}`;
    this.stageView.skin = `ui/areaarena/stage_${slot}.png`;
    this.figure.showName = false;
    this.figureBox.addChild(this.figure);
    this.figureBox.on('click', this, this.openProfile);
    this.attackBtn.on('click', this, () => Dispatcher.dispatch(this, 'ATTACK', this.player));
  }

  /** The place about which it floats. */
  set point({ x, y }: Point) {
    this.pos(x, y);
    hover(this, { x: 0, y: RISE, ms: ROUND_MS + SPREAD_MS * chance(), phase: chance() });
  }

  setData(player: AreaArenaPlayer | null): void {
    this.player = player;
    this.visible = !!player;
    follow(this, player, this.draw);
    if (player) this.draw();
  }

  private draw(): void {
    const { id, rank, name, sid, fc, bodyAssets, attacklocked } = this.player!;
    // Those on the right look to the middle, too.
    const dir = this.x > 400 ? 6 : 3;
    this.figure.setData(Object.assign(new RoleData(), { id, bodyAssets, dir }), true);
    const { graphics } = this.textView;
    graphics.clear();
    graphics.drawCircle(RANK.x, RANK.y, RANK.radius, ink[900], gold[300], 2);
    graphics.fillText(String(rank), RANK.x, RANK.y, { ...CENTERED, font: 'title', size: 24, color: gold[100] });
    TextureUtil.drawSkin(graphics, 'plate', PLATE.x, PLATE.y, PLATE.width, PLATE.height);
    const title = fitName(`s${sid}.${name}`, ROOM, 21);
    graphics.fillText(title.text, 0, 44, { ...CENTERED, font: 'title', size: title.size, color: onDark.text });
    const power = `戰力 ${GameResource.getLongNumber(fc)}`;
    graphics.fillText(power, 0, 69, { ...CENTERED, font: 'body', size: 19, color: onDark.number });
    dressButton(this.attackBtn, attacklocked ? { label: '交戰中', kind: 'off' } : { label: '挑戰' });
  }

  private openProfile(): void {
    if (this.player) order('OPEN_PROFILE_PREVIEW', this.player.id);
  }
}
