import { AlertView } from '@/component/dialog/AlertView';
import { JADE } from '@/conf/goods';
import { Service } from '@/core/mvc';
import { Button, clock, LastTap, SEEN_AFTER, type Sprite, setSources } from '@/engine';
import { Counter } from '../../world/game/Counter';
import type { Call } from '../../world/game/framing';
import { Refusal } from '../../world/game/Refusal';
import { rowsOf } from '../../world/sheets';
import { type Game, middleOf, named, shown } from '../play';
import { enrich } from '../rough/goods';
import { isSwitchedOff } from '../rough/targets';
import { openSample, prepareSample, type Sample } from '../sample';
import { DOT, told } from '../tour/midnight';
import { tryOut } from '../tryOut';

/** So much of a thing that piles up, or of the tries of the day. */
interface Means {
  kind: 'item' | 'counter';
  id: number;
  num: number;
}

/** What a button has asked of the server, and what that says to it. */
interface Ask {
  /** As in "mailRO.attach". */
  method: string;
  call: Call;
  /** Empty when it is granted. */
  refusal: string;
  price: Means[];
}

/** Most rounds of a purchase: whoever gets so far never comes to an end. */
const MOST = 30;
/** Until the player has read what a popup asks. */
const READ_MS = SEEN_AFTER + 50;
const REST_MS = 1500;
const AWARD = /領取|免費/;

/** Rows may have changed places without being drawn in another order. */
const toldAt = (place: Sprite | undefined) => (place ? told([place]).sort().join(' ') : '');

const isScarce = ({ kind, id }: Means) => kind === 'counter' || id === JADE;

/** A level may cost a little more than the one before. What only counts the times takes nothing. */
const isFarDearer = (ask: Ask, before: Ask) =>
  ask.price.some(
    ({ kind, id, num }) => kind === 'item' && num > 2 * (before.price.find((one) => one.id === id)?.num ?? 0),
  );

const saysThatItPays = (node: Sprite | null): boolean => !!node && (!!node.pays || saysThatItPays(node.parent));

const isNamed = (num: number, text: string) => new RegExp(`(^|\\D)${num}(?![\\d萬])`).test(text);

const dotsOn = ({ app }: Game) => told([app]).filter((one) => one.startsWith(DOT));

/**
 * A screen whose buttons are pressed, and the server behind it. While that only tries the calls out, it takes back what they have
 * done, and the player hears of a refusal without a text: so all stays as it was. What something costs, who may do it and how many
 * are left is the server's word, and stands in no test.
 */
export class Desk {
  /** Which calls the server only tries out. */
  private tries: string | RegExp = '';
  private asked: Ask[] = [];
  /** The first button on the way that was taken last. */
  private pressed: Sprite | undefined;
  /** What was tapped last takes no taps that were meant for something above it. */
  private isGuarded = false;
  /** What stood there when the player last tapped something that no question follows, or none once he has waved it away. */
  private read = '';

  private constructor(
    private readonly game: Game,
    private readonly sample: Sample,
  ) {
    game.world.watchers.add((call) => {
      this.hear(call);
      return undefined;
    });
  }

  static async open(sample: Sample): Promise<Desk> {
    return new Desk(await prepareSample(sample), sample);
  }

  /** What is wrong with a button: `way` leads to it from the sample, and it is the last of these. */
  async press(way: string, method: string, tellsShort: boolean): Promise<string[]> {
    const ask = () => this.ask(way, method);
    const first = await ask();
    if (!first) return [`${way} never asks for ${method}`];
    if (first.refusal) return [`${way} asks for what is refused: ${first.refusal}`];
    const { price } = first;
    const isUnsaid = !this.isGuarded && price.length > 0;
    const faults = isUnsaid ? [`${way} takes something, and doesn't say that it pays`] : [];
    const jade = price.find((one) => one.kind === 'item' && one.id === JADE)?.num;
    if (jade && !isNamed(jade, this.read)) faults.push(`${way} takes ${jade} jade that nothing names`);
    // It was refused just now.
    if ((await this.askAgain(way, method)) === null) faults.push(`${way} is dead after a refusal`);
    if (!price.length) return faults;
    const held = price.map((one) => this.means().find(({ kind, id }) => kind === one.kind && id === one.id)!);
    for (const one of price) this.leave(one);
    if (!(await ask())) faults.push(`${way} can't be had for just its price`);
    for (const one of tellsShort ? price : []) {
      this.leave({ ...one, num: one.num - 1 });
      if (await ask()) faults.push(`${way} asks with one too few of ${one.kind} ${one.id}`);
      this.leave(one);
    }
    for (const one of held) this.leave(one);
    return faults;
  }

  /**
   * Presses a button for good, with a double tap whose second half comes after the answer and pays no jade, nor far more than the
   * first. Nothing waits for an answer any more, around it the screen shows what has come of it, and offers nothing that was there
   * only once, and no red dot stays on that wouldn't be there if all that is open had opened only now.
   */
  async take(way: string, method: string): Promise<string[]> {
    // The thumb is as quick as that in the game's own time.
    const start = Date.now() - clock.now;
    setSources({ now: () => start + clock.now });
    await this.show();
    const place = this.placeOf(way);
    const before = toldAt(place);
    const lit = dotsOn(this.game);
    await this.follow(way, true);
    const [first, second] = this.asked.filter((one) => one.method === method);
    const faults = second?.price.some(isScarce)
      ? [`${way} takes jade or a try with the second half of a double tap`]
      : [];
    if (second && isFarDearer(second, first!))
      faults.push(`${way} takes far more with the second half of a double tap`);
    const waits = Service.watchAnswers();
    const again = await this.askAgain(way, method);
    if (waits()) faults.push(`${way} still waits for an answer`);
    if (again?.refusal) faults.push(`${way} offers what is gone: ${again.refusal}`);
    const isSame = place?.displayedInStage && toldAt(place) === before;
    const dots = dotsOn(this.game).filter((dot) => lit.includes(dot));
    if (!isSame && !dots.length) return faults;
    try {
      await this.show();
    } catch {
      // What can't be shown any more shows nothing old either.
      return faults;
    }
    const anew = toldAt(this.placeOf(way));
    if (isSame && anew && anew !== before) faults.push(`${way} leaves ${before} in place of ${anew}`);
    const due = dotsOn(this.game);
    // Lists show other rows of a kind.
    return [...faults, ...dots.filter((dot) => !due.includes(dot)).map((dot) => `${way} leaves ${dot}`)];
  }

  /** The cell or the panel in which the first button on the way stands. */
  private placeOf(way: string): Sprite | undefined {
    return named(this.game.app, way.split(' > ')[0])?.parent as Sprite | undefined;
  }

  /** Awards that the screen offers and the server refuses. */
  async takeAwards(): Promise<string[]> {
    await this.show();
    this.tries = /./;
    const awards = shown(this.game.app).filter(
      (node): node is Button => node instanceof Button && AWARD.test(node.label) && !isSwitchedOff(node),
    );
    for (const button of awards) {
      await this.game.tapIfFree(button);
      await this.game.pass(200);
    }
    return this.asked.flatMap(({ method, refusal }) => (refusal ? `${method}: ${refusal}` : []));
  }

  /** Buys as long as the screen lets the player: neither more than there is, nor anything less. */
  async buyAll(way: string, method: string): Promise<string[]> {
    const { world, player } = this.game;
    world.step(() => enrich(player));
    const sold: Ask[] = [];
    while (sold.length < MOST) {
      await this.show();
      await this.follow(way);
      const next = this.asked.find((one) => one.method === method);
      if (!next) break;
      if (next.refusal) return [`${way} sells more than there is: ${next.refusal}`];
      sold.push(next);
    }
    const last = sold.at(-1);
    if (!last) return [`${way} sells nothing`];
    if (sold.length === MOST) return [`${way} never sells out`];
    return this.appraise(last.call).refusal ? [] : [`${way} doesn't sell the last piece`];
  }

  private async ask(way: string, method: string): Promise<Ask | undefined> {
    await this.show();
    this.tries = method;
    await this.follow(way);
    this.tries = '';
    return this.asked.find((one) => one.method === method);
  }

  /** The same once more on the open screen. Null: the button shows, and does nothing any more. */
  private async askAgain(way: string, method: string): Promise<Ask | null | undefined> {
    const [first] = way.split(' > ');
    const { pressed } = this;
    this.asked = [];
    // Some rest a moment after each tap.
    this.game.world.advance(REST_MS);
    await this.game.settle();
    // Its popup may have closed, and another one of that name lie behind it.
    if (!pressed?.displayedInStage) return undefined;
    if (!pressed.visible) return null;
    if (named(this.game.app, first) !== pressed) return undefined;
    this.tries = method;
    await this.follow(way);
    this.tries = '';
    return this.asked.find((one) => one.method === method) ?? null;
  }

  private async show(): Promise<void> {
    this.tries = '';
    this.game.clear();
    await openSample(this.game, this.sample);
    this.asked = [];
  }

  /** As far as it leads: what isn't there can't be tapped. `twice`: a hasty thumb taps the last one. */
  private async follow(way: string, twice = false): Promise<void> {
    const { game } = this;
    this.pressed = undefined;
    const names = way.split(' > ');
    for (const name of names) {
      const button = named(game.app, name);
      this.pressed ??= button;
      if (button && !this.mayGoUnasked(button)) this.read = this.game.text;
      if (button) this.isGuarded = saysThatItPays(button) && (this.isGuarded || !this.mayGoUnasked(button));
      if (button && twice && name === names.at(-1)) await this.tapTwice(button);
      else if (button) await game.tapIfFree(button);
      await game.pass(READ_MS);
    }
  }

  /** Once the player has waved its question away, the button before it pays at once. */
  private mayGoUnasked(answer: Sprite): boolean {
    const question = this.game.all(AlertView).find((view) => view.contains(answer));
    return answer !== this.pressed && !!question?.checkBox.visible;
  }

  private async tapTwice(button: Sprite): Promise<void> {
    const { x, y } = middleOf(button);
    LastTap.seenAfter = SEEN_AFTER;
    if (await this.game.tapIfFree(button)) await this.game.tapAt(x, y);
    LastTap.seenAfter = 0;
  }

  private hear(call: Call): void {
    const { world } = this.game;
    if (!world.remotes.callsOf(call.object!, 'methods').has(call.method!)) return;
    const ask = this.appraise(call);
    this.asked.push(ask);
    if (this.tries && ask.method.match(this.tries)) world.faults.refuse('', call.method!);
  }

  private appraise(call: Call): Ask {
    const { world, player } = this.game;
    const ask: Ask = { method: `${call.object}.${call.method}`, call, refusal: '', price: [] };
    const fault = tryOut(world, () => {
      const before = this.means();
      world.remotes.callsOf(call.object!, 'methods').get(call.method!)!(player, ...call.args);
      const after = this.means();
      ask.price = before.flatMap((one) => {
        const left = after.find(({ kind, id }) => kind === one.kind && id === one.id)?.num ?? 0;
        return left < one.num ? { ...one, num: one.num - left } : [];
      });
    });
    if (fault) ask.refusal = fault instanceof Refusal ? `${fault.why}` : `${fault}`;
    return ask;
  }

  private means(): Means[] {
    const { player } = this.game;
    const { bag } = player;
    const values = rowsOf('item').flatMap(({ id = 0 }) => (bag.isValue(id) ? id : []));
    const ids = new Set([...bag.items.map(({ templateId }) => templateId), ...values]);
    return [
      ...[...ids].flatMap((id): Means[] => (bag.isSingle(id) ? [] : [{ kind: 'item', id, num: bag.count(id) }])),
      ...Counter.records(player).map(
        ({ templateId: id }): Means => ({ kind: 'counter', id, num: player.counter(id).left }),
      ),
    ];
  }

  /** The player has just so many. */
  private leave({ kind, id, num }: Means): void {
    const { player, world } = this.game;
    world.step(() => {
      if (kind === 'counter') return player.counter(id).add(num - player.counter(id).left);
      const more = num - player.bag.count(id);
      if (more > 0) player.bag.give([{ id, num: more }], true);
      else if (more < 0) player.bag.take([{ id, num: -more }]);
    });
  }
}
