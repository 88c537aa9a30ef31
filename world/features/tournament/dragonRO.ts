import { flag, int, mapOf, optional } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { servers } from '../../operator/servers';
import { rowsOf } from '../../sheets';
import { progress } from '../quests/quests';
import { dragon, needEnrolled, partners, STONE, sendPreliminaries, stateOf, TOKEN } from './dragon';
import { finals } from './dragonFinals';

const RECRUITED = 21120;
const CHANGED = 21121;
const ALL_CHANGED = 21122;
const RESET = 21127;
const RAISED = { level: 21123, talent: 21124, star: 21125, equip: 21126 } as const;
const INFO = 21128;
const ENROLLED = 21129;
const PARTNERS = 21130;
const STATE = 21131;
const FORMATION = 21132;
const TREE = 21150;
const FINALISTS = 21153;
const NEWS = 21159;
const CHAIN_CHOSEN = 21163;

const FINALS_FIGHT = 27;
const FEATURE = 21001;
const ENROLMENT_STAGES = [1, 2];
const PRELIMINARY_STAGE = 2;
const FIRST_GOODS = [
  { id: TOKEN, num: 5 },
  { id: STONE, num: 10 },
];
const FIRST_CELLS = [0, 1, 4];

function sendPartners(player: Player) {
  const isOn = dragon.isOn(player.world);
  player.push(PARTNERS, isOn ? partners.records(player) : []);
  const gameNameList = servers.slice(0, 4).map(({ name }) => name);
  player.push(STATE, { apply: isOn && stateOf(player).isEnrolled, gameNameList });
}

function sendInfo(player: Player, opens: boolean) {
  if (!player.hasFeature(FEATURE)) player.refuse('功能尚未開放');
  sendPartners(player);
  const { world } = player;
  const isFighting = dragon.isOn(world) && dragon.run(world).stage === PRELIMINARY_STAGE && stateOf(player).isEnrolled;
  if (dragon.isOn(world) && dragon.run(world).stage > PRELIMINARY_STAGE) {
    const guesses = finals.guesses(player);
    const tree = finals.bracket.treeFor(world, player.profile.id);
    player.push(FINALISTS, guesses);
    player.push(TREE, { ...tree, battleChampinId: guesses.championId, openView: opens });
  } else if (!opens) player.push(NEWS, null);
  else if (isFighting) sendPreliminaries(player);
  else player.push(INFO, null);
}

function enrol(player: Player) {
  const state = stateOf(player);
  state.isEnrolled = true;
  const free = rowsOf('dragonWarrior').filter((one) => one.free);
  for (const { id = 0 } of free) partners.recruit(player, id, true);
  partners.place(player, Object.fromEntries(free.map(({ id }, i) => [id, FIRST_CELLS[i]])));
  player.bag.give(FIRST_GOODS, true);
}

function apply(player: Player) {
  dragon.need(player, ...ENROLMENT_STAGES);
  if (stateOf(player).isEnrolled) player.refuse('已報名');
  enrol(player);
  sendPartners(player);
  player.push(ENROLLED, null);
}

function changeFormation(player: Player, cells: Record<number, number>) {
  dragon.need(player);
  const { isEnrolled } = stateOf(player);
  finals.needArranging(player);
  if (isEnrolled && !Object.keys(cells).length) player.refuse('夥伴不能全部下陣');
  partners.place(player, cells);
  player.push(
    FORMATION,
    Object.entries(cells).map(([templateId, pos]) => ({ templateId: Number(templateId), pos })),
  );
}

/** Each way to grow is one step before an activation for the first of them, and another has a chain to choose from. */
function practise(player: Player) {
  enrol(player);
  player.bag.give(
    [
      { id: TOKEN, num: 30 },
      { id: STONE, num: 400 },
    ],
    true,
  );
  for (const id of [221, 230]) partners.recruit(player, id, true);
  const [first, second] = stateOf(player).partners;
  Object.assign(first, { levelTemplateId: 4, star: 5, talentLevel: 3, equipLevel: 3 });
  Object.assign(second, { levelTemplateId: 3, star: 3, talentLevel: 5, equipLevel: 4 });
}

dragon.on({
  join(player) {
    if (player.account !== 'player' || !dragon.isPractised(player)) return;
    practise(player);
    // His client has asked already, at the start of the run.
    if (player.connection?.inPlay) sendPartners(player);
  },
  leave(player) {
    for (const id of [TOKEN, STONE]) player.bag.take([{ id, num: player.bag.count(id) }]);
  },
});

const raising = (kind: keyof typeof RAISED) =>
  takes([int], (player, templateId) => {
    needEnrolled(player);
    progress(player, 'dragonRaise');
    player.push(RAISED[kind], partners.record(partners.raise(player, templateId, kind)));
  });

const idOf = (player: Player, value: string) => Number(value) || stateOf(player).partners[0]?.templateId || 0;

export default remote({
  activities: [dragon],
  start: (world) => world.step(() => finals.bracket.look(world)),
  fights: {
    [FINALS_FIGHT]: { replay: (world, id, player) => finals.watchAgain(world, id, player) },
  },
  today: [
    ['worship', 900009],
    ['selectEquipChainSkill', 214, 2, 1],
  ],

  methods: {
    ...finals.methods,
    getDragonInfo: takes([optional(flag, true)], sendInfo),
    apply,
    changeFormation: takes([mapOf(int)], changeFormation),
    recruit: takes([int], (player, templateId) => {
      needEnrolled(player);
      progress(player, 'dragonRecruit');
      player.push(RECRUITED, partners.record(partners.recruit(player, templateId)));
    }),
    upgradeLevel: raising('level'),
    upgradeStar: raising('star'),
    upgradeTalent: raising('talent'),
    upgradeEquip: raising('equip'),
    selectEquipChainSkill: takes([int, int, int], (player, templateId, chainId, pos) => {
      needEnrolled(player);
      player.push(CHAIN_CHOSEN, partners.record(partners.choose(player, templateId, chainId, pos)));
    }),
  },
  playerOwns: { [TOKEN]: 0, [STONE]: 0 },
  switches: {
    ...finals.switches,
    給潛龍道具: (player) =>
      player.bag.give([
        { id: TOKEN, num: 20 },
        { id: STONE, num: 500 },
      ]),
    '潛龍夥伴滿級 (編號)': (player, value) =>
      player.push(CHANGED, partners.record(partners.raiseToTop(player, idOf(player, value)))),
    潛龍夥伴全部滿級: (player) =>
      player.push(
        ALL_CHANGED,
        stateOf(player).partners.map(({ templateId }) => partners.record(partners.raiseToTop(player, templateId))),
      ),
    '重置潛龍夥伴 (編號)': (player, value) =>
      player.push(RESET, partners.record(partners.reset(player, idOf(player, value)))),
    用盡潛龍道具: (player) => {
      for (const id of [TOKEN, STONE]) player.bag.take([{ id, num: player.bag.count(id) }]);
    },
  },
});
