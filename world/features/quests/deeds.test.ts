/*
 * Plays quests against a started world, from the client's calls to what the server notes. The long
 * table does one deed a row and counts how often its goal is reported to an ear put into the
 * world. The tests after it look at the quests themselves: progress made before a quest began,
 * progress seen at login or on recruiting, and the order in which a side quest and its line pay.
 * Every test starts its own world and has it stopped at the end, so none sees the changes of
 * another.
 */
import { expect, it, onTestFinished } from 'vitest';
import { Channel } from '@/conf/ChannelConstants';
import { MazePointType } from '@/conf/maze/MazePointTemplate';
import { DAY } from '@/utils/spans';
import { startWorld } from '../..';
import type { Client } from '../../game/Client';
import { residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote } from '../../game/remote';
import { Console } from '../../http/Console';
import { row, rowsOf } from '../../sheets';
import { farmerOf, isOn, isRipe, isStranger, plotsOf } from '../career/farmer';
import { DICE, friends } from '../favor/friends';
import { giftIds } from '../favor/sheets/item.favor';
import { skipFight } from '../fight/fights';
import { ownGus } from '../gu/gus';
import { innOf } from '../inn/inn';
import { pointsIn, runOf } from '../maze/runs';
import { mirageRunOf } from '../trial/mirageRuns';
import { ownWarriors, recruit } from '../warrior/warriors';
import type { Goal } from './goals';
import { type EntryRow, offerEntries, questsOf } from './quests';

const [COPPER_SHELF, COPPER_DRAW, FIRST_MAZE, BOX, SEED] = [201, 2126, 2002, MazePointType.BOX, 240100001];
const SERVED = 9;
/** A goal of a new player's third day. */
const [FOURTH_FLOOR, REACHED, DONE] = [78200303, 5, 6];
const [BETTER_GEAR, PARTNER_OF_FIVE, PARTNER] = [20000030, 78200101, 216];
/**
 * Two residents, because the deeds of following and of gifts are expected to count once for each
 * person.
 */
const [STRANGER, OTHER] = residents.slice(-2).map(({ profileId }) => profileId);

type Call = (object: string, method: string, ...args: unknown[]) => Promise<unknown>;
type Deed = (call: Call, player: Player, press: (group: string, name: string, value?: string) => unknown) => unknown;

/**
 * Gives the id of the item in the bag, not of its template. The level is undefined for an item
 * without an instance, and a bag with no match makes the deed throw.
 */
const held = ({ bag }: Player, is: (id: number, level: number) => unknown) =>
  bag.items.find(({ templateId, instance }) => is(templateId, instance?.level))!.id;

/** A plot of another's farm. The list of farms goes on until one has it. */
async function farmWith(
  call: Call,
  player: Player,
  is: (host: number, plot: ReturnType<typeof plotsOf>[0]) => boolean,
) {
  // Has no limit of its own: it ends when a plot fits. The first round may find no hosts and asks
  // for the list; later rounds ask for other farms.
  for (;;) {
    for (const host of farmerOf(player).hosts) {
      const plot = plotsOf(player.world, host).find((one) => is(host, one));
      if (plot) return { host, plot };
    }
    await call('careerRO', farmerOf(player).hosts.length ? 'refreshOtherLand' : 'getFarmList');
  }
}

async function win(call: Call, player: Player) {
  // The fight has to be decided before the client asks for its award.
  player.world.step(() => skipFight(player));
  await call('fightRO', 'fightAward');
}

// A row holds the goal, the exact number of reports expected and the deed. One report too many
// fails as well as one too few.
it.each<[Goal, number, Deed]>([
  ['shopBuy', 1, (call) => call('shopRO', 'buy', rowsOf('shopItem').find(({ type }) => type === COPPER_SHELF)!.id, 1)],
  ['chat', 1, (call) => call('chatRO', 'chatMsg', { channel: Channel.WORLD, content: '你好' })],
  ['follow', 2, (call) => call('relationRO', 'fastAddAttention', [STRANGER, OTHER])],
  [
    'friendGift',
    2,
    async (call) => {
      // The two are followed first, then given to. The reports of following do not disturb the
      // count, as other goals are filtered out.
      await call('relationRO', 'fastAddAttention', [STRANGER, OTHER]);
      await call('relationRO', 'fastSendFriendCrystal', [STRANGER, OTHER]);
    },
  ],
  ['innShout', 1, (call) => call('innRO', 'yaohe', false)],
  ['innDraw', 1, (call) => call('innRO', 'innDraw', COPPER_DRAW)],
  [
    'innGuest',
    1,
    async (call, player) => {
      await call('innRO', 'refreshGuest');
      const [guest] = innOf(player).guests;
      // The guest was taken from the list once, so the loop ends only because the calls change
      // that same object.
      while (guest.status !== SERVED) await call('innRO', 'updateGuestStatus', [guest.id]);
    },
  ],
  [
    'innTip',
    1,
    async (call, player, press) => {
      // The console leaves a tip first, so that there is one to receive.
      await press('inn', '客棧打賞');
      await call('innRO', 'receiveGratuity', [innOf(player).tips[0].id]);
    },
  ],
  [
    'train',
    1,
    (call, player) => {
      // Not all forms can train, so the sheet decides who may go; the last of them is sent.
      const pupils = ownWarriors(player).filter(({ formId }) => row('warriorForm', formId!)?.train);
      return call('trainRO', 'addWarrior', 1003, pupils.at(-1)!.formId);
    },
  ],
  [
    'clanCard',
    1,
    async (call) => {
      await call('clanRO', 'lotteryShuffle');
      // Two turns are made, yet one report is expected.
      for (let tap = 0; tap < 2; tap++) await call('clanRO', 'lotteryTurn', 1);
    },
  ],
  [
    'clanFeed',
    1,
    (call, player) =>
      call(
        'clanRO',
        'clanGuardFeed',
        held(player, (id) => row('item', id)?.category === 341),
      ),
  ],
  ['farmPlant', 1, (call) => call('careerRO', 'plant', 1, SEED)],
  [
    'farmHelp',
    1,
    async (call, player) => {
      // The time is read once, so that the search and the choice of the event agree on what is on.
      const now = player.world.clock.now();
      const { host, plot } = await farmWith(call, player, (_, { events }) => events.some((event) => isOn(event, now)));
      await call('careerRO', 'helpEvent', host, plot.pos, plot.events.find((event) => isOn(event, now))!.type);
    },
  ],
  [
    'farmSteal',
    1,
    async (call, player) => {
      const now = player.world.clock.now();
      // Fits a plot that is ripe, belongs to a stranger and was stolen from less than twice.
      const isLeft = (host: number, plot: ReturnType<typeof plotsOf>[0]) =>
        isStranger(player, host) && isRipe(plot, now) && plot.stealNum < 2;
      const { host, plot } = await farmWith(call, player, isLeft);
      await call('careerRO', 'steal', host, plot.pos);
    },
  ],
  [
    'fishSell',
    1,
    (call, player) => call('careerRO', 'sellFish', [player.bag.items.find(({ packIndex }) => packIndex === 20)!.id]),
  ],
  [
    'favorGift',
    1,
    (call, player) =>
      call('favorRO', 'sendGift', friends[4].id, [{ id: held(player, (id) => giftIds.includes(id)), num: 1 }]),
  ],
  ['favorGame', 1, (call) => call('favorRO', 'shakeDice', friends.find(({ game }) => game === DICE)!.id, 1)],
  ['equipExplore', 3, (call) => call('itemRO', 'equipExplore', 1, 3, 0, 0)],
  [
    'equipForge',
    1,
    (call, player) => {
      const id = held(player, (one) => row('equip', one)?.forgeConsumes);
      // Gives just what the forging consumes, so that the deed does not hang on what the bag held
      // before.
      player.bag.give(row('equip', player.bag.item(id).templateId)!.forgeConsumes!);
      return call('itemRO', 'forge', id);
    },
  ],
  [
    'artifactLevel',
    1,
    (call, player) =>
      call(
        'artifactRO',
        'upgrade',
        held(player, (id, level) => row('artifact', id, level + 1)),
      ),
  ],
  ['guWash', 1, (call, player) => call('guRO', 'wash', ownGus(player).at(-1)!.templateId)],
  ['devilMirage', 1, (call) => call('devilRO', 'exploreMirage', 1, 101, 1)],
  [
    'mazeBox',
    1,
    async (call, player) => {
      await call('mazeRO', 'refreshTheMaze', FIRST_MAZE, 1);
      // The type of a point is a set of bits, so a point that is a box and something else besides
      // is found too.
      await call('mazeRO', 'openBox', pointsIn(runOf(player)).find(({ type = 0 }) => type & BOX)!.id);
    },
  ],
  [
    'swordTrain',
    1,
    async (call, _, press) => {
      // Sets the result of stage 102 to one wave won; the award is then asked for the same stage.
      await press('trial', '練劍結果 (關卡 勝幾波)', '102 1');
      await call('pveRO', 'receiveSwordTrainAward', 102);
    },
  ],
  [
    'mirageFight',
    1,
    async (call, player) => {
      // Attacks the pass that follows the last one noted in the run.
      await call('xuyuMirageRO', 'attackTarget', mirageRunOf(player).passId + 1);
      await win(call, player);
    },
  ],
  [
    'idleFight',
    1,
    async (call, player) => {
      await call('pveRO', 'enterHangUpScene', rowsOf('pveScene').find(({ hangUp }) => hangUp)!.id, false);
      await call('pveRO', 'changeHangUpStatus', true, false);
      // The clock is moved on between switching the idle fight on and attacking.
      player.world.advance(6000);
      await call('pveRO', 'hangUpAttack');
      await win(call, player);
    },
  ],
])('counts %s', async (needType, times, act) => {
  const heard: string[] = [];
  // Notes the names of the deeds in the order they come and does nothing else with them.
  const ear = remote({ deeds: { progress: (_, deed) => void heard.push(deed) } });
  const world = await startWorld({ more: { 'quests/questsRO.ear.ts': ear } });
  onTestFinished(() => world.stop());
  const client: Client = await world.client();
  // The player is already in the world here, so the deed acts on a role that has logged in.
  await act(
    (...request) => client.call(...request),
    world.player('player', '1'),
    (group, name, value = '') => new Console(world).press(group, name, value),
  );
  // One call may report several goals, so those of the other kinds are left out.
  expect(heard.filter((deed) => deed === needType)).toHaveLength(times);
});

it('knows when a day begins how far the player has come by then', async () => {
  const world = await startWorld();
  onTestFinished(() => world.stop());
  await world.client('new');
  // The tower is climbed while the quest is not yet there, so no report can reach it; the progress
  // must be read from the player's state when the day begins.
  await new Console(world).press('trial', '試煉塔 (層)', '5');
  world.advance(2 * DAY);
  expect(questsOf(world.player('new', '1')).held[FOURTH_FLOOR]).toMatchObject({ num: 4, status: REACHED });
});

it('sees at once how far a player of long standing is, and what level a partner brings', async () => {
  const world = await startWorld();
  onTestFinished(() => world.stop());
  const client = await world.client('player');
  // Looks at what the client was sent on entering, before the player has done anything.
  expect(client.last(1008).areas.questsData.quests).toContainEqual(
    expect.objectContaining({ templateId: BETTER_GEAR, status: DONE }),
  );
  await world.client('new');
  const player = world.player('new', '1');
  world.step(() => recruit(player, PARTNER, false));
  // Nothing is done after recruiting, so the partner's level on arrival must have counted.
  expect(questsOf(player).held[PARTNER_OF_FIVE]).toMatchObject({ num: 1 });
});

it('pays a side quest that was done before it was offered, and the award of its line after that', async () => {
  const world = await startWorld();
  onTestFinished(() => world.stop());
  const client = await world.client('new');
  const player = world.player('new', '1');
  const { after, id, items } = rowsOf<EntryRow>('questsSeeInfo').find(({ seeId }) => seeId === BETTER_GEAR)!;
  // The award of the line comes first and that of the quest second, which is the order in which
  // both amounts are read below.
  const goods = [items![0], row('quests', BETTER_GEAR)!.items![0]].map((award) => award.id);
  const owned = () => goods.map((good) => player.bag.count(good));
  world.step(() => {
    // The item comes before the quest is offered, and the quest named by "after" must be finished
    // before the offer. Were the item given last, an ordinary report could fulfil the quest and
    // the test would prove less.
    player.bag.give([{ id: rowsOf('item').find(({ grade }) => grade === 2)!.id!, num: 1 }]);
    questsOf(player).finished.push(after!);
    offerEntries(player);
  });
  const [jade, copper] = owned();
  const takeAward = () => client.call('questsRO', 'receiveSeeInfoAward', id);
  // Asked for too early, the award must leave both amounts as they were.
  await takeAward();
  expect(owned()).toEqual([jade, copper]);
  // Handing in comes first; after it the same request pays, and both sums show: 300 copper and 50
  // jade more.
  await client.call('questsRO', 'hand', BETTER_GEAR, null, 0);
  await takeAward();
  expect(owned()).toEqual([jade + 50, copper + 300]);
});
