import { flag, int, mapOf, optional } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { enrolledTeam, memberOf, partners, rankOf, STONE, TOKEN } from './apex';
import { finals, offerPromotions } from './apexFinals';
import { apexPartners, TOP_STAR } from './apexPartners';
import { sendTeam } from './apexRO.teams';
import { apex, FIGHTING, GUESSES, membersOnline, TRAINING, teamOf, teamRecord } from './apexTeams';
import type { Raise } from './partners';
import { needRead, priceRead } from './priceRead';

const RECRUITED = 21520;
const CHANGED = 21521;
const RAISED = { level: 21522, talent: 21523, star: 21524, equip: 21525, weapon: 21526 } as const;
const FORMATION = 21527;
const CHAIN_CHOSEN = 21528;
const PRELIMINARIES = 21530;
const FIRST_AWARDS = 21536;
const TREE = 21540;
const FINALISTS = 21543;

const FINALS_FIGHT = 43;
const FEATURE = 31020;

const isPreliminary = ({ world }: Player) => apex.isOn(world) && [TRAINING, FIGHTING].includes(apex.run(world).stage);

function sendPreliminaries(player: Player, openView: boolean) {
  const { world, profile } = player;
  const team = enrolledTeam(player);
  const { records: recordList, days, paidDays, paidTiers, hasFirstGoods } = memberOf(player);
  player.push(PRELIMINARIES, {
    rank: rankOf(world, team),
    score: team.score,
    maxScore: team.best,
    openView,
    team: teamRecord(world, team, team.leaderId === profile.id),
    recordList,
    warriorVOList: partners.records(player),
    dayRecordList: days,
    awardTimeList: paidDays,
    apexPreAwardIds: paidTiers,
  });
  if (openView && !hasFirstGoods) player.push(FIRST_AWARDS, null);
}

function sendInfo(player: Player, opens: boolean) {
  if (!player.hasFeature(FEATURE)) player.refuse('功能尚未開放');
  apex.need(player);
  const { world } = player;
  const takesPart = !!teamOf(player)?.isEnrolled;
  const isFinal = apex.run(world).stage >= GUESSES;
  const isFighting = takesPart && isPreliminary(player);
  sendTeam(player, opens && !isFighting && !isFinal);
  if (isFighting) sendPreliminaries(player, opens);
  if (!isFinal) return;
  if (takesPart) sendPreliminaries(player, false);
  if (opens) offerPromotions(player);
  const tree = finals.bracket.treeFor(world, teamOf(player)?.teamId ?? 0);
  const guesses = finals.guesses(player);
  player.push(FINALISTS, guesses);
  player.push(TREE, { ...tree, battleChampinId: guesses.championId, openView: opens });
}

/** Everybody of the team sees it at once. */
function tellMembers(player: Player, ...message: Parameters<Player['push']>) {
  for (const member of membersOnline(player.world, enrolledTeam(player))) member.push(...message);
}

function needTraining(player: Player) {
  enrolledTeam(player);
  apex.need(player, TRAINING, FIGHTING);
}

const raising = (kind: Raise) =>
  takes([int, priceRead], (player, templateId, read) => {
    needTraining(player);
    const partner = partners.of(player, templateId);
    const { star, profileId } = partner;
    if (kind === 'weapon' && profileId !== player.profile.id) player.refuse('只有招募者可以強化神兵');
    if (kind === 'star' && star >= TOP_STAR) player.refuse('請先覺醒');
    const tell = () => player.push(CHANGED, partners.record(partner));
    needRead(player, partners.costOf(partner, kind) ?? 0, read, tell);
    tellMembers(player, RAISED[kind], partners.record(partners.raise(player, templateId, kind)));
  });

apex.on({
  leave(player) {
    for (const id of [TOKEN, STONE]) player.bag.take([{ id, num: player.bag.count(id) }]);
  },
});

export default remote({
  activities: [apex],
  start: (world) => world.step(() => finals.bracket.look(world)),
  fights: {
    [FINALS_FIGHT]: { replay: (world, id, player) => finals.watchAgain(world, id, player) },
  },
  methods: {
    ...finals.methods,
    getApexInfo: takes([optional(flag, true)], sendInfo),
    changeFormation: takes([mapOf(int)], (player, cells) => {
      const team = enrolledTeam(player);
      if (team.leaderId !== player.profile.id) player.refuse('不是隊長無法進行佈陣');
      if (!Object.keys(cells).length) player.refuse('夥伴不能全部下陣');
      finals.needArranging(player);
      partners.place(player, cells);
      const placed = Object.entries(cells).map(([templateId, pos]) => ({ templateId: Number(templateId), pos }));
      tellMembers(player, FORMATION, placed);
    }),
    recruit: takes([int], (player, templateId) => {
      needTraining(player);
      tellMembers(player, RECRUITED, partners.record(partners.recruit(player, templateId)));
    }),
    /** `read`, here and in the next four: the stones that the player has agreed to. He pays no more when a team-mate was quicker. */
    upgradeLevel: raising('level'),
    upgradeStar: raising('star'),
    upgradeTalent: raising('talent'),
    upgradeEquip: raising('equip'),
    upgradeWeaponStar: raising('weapon'),
    upgradeAwaken: takes([int], (player, templateId) => {
      needTraining(player);
      if (partners.of(player, templateId).star < TOP_STAR) player.refuse('夥伴星級不足');
      tellMembers(player, RAISED.star, partners.record(partners.raise(player, templateId, 'star')));
    }),
    selectEquipChainSkill: takes([int, int, int], (player, templateId, chainId, pos) => {
      needTraining(player);
      if (partners.of(player, templateId).profileId !== player.profile.id) player.refuse('只有招募者可以選擇技能');
      tellMembers(player, CHAIN_CHOSEN, partners.record(partners.choose(player, templateId, chainId, pos)));
    }),
  },
  playerOwns: { [TOKEN]: 0, [STONE]: 0 },
  switches: {
    ...finals.switches,
    給三才道具: (player) =>
      player.bag.give([
        { id: TOKEN, num: 20 },
        { id: STONE, num: 500 },
      ]),
    三才夥伴全部滿級(player) {
      for (const { templateId } of enrolledTeam(player).partners) {
        tellMembers(player, CHANGED, partners.record(partners.raiseToTop(player, templateId)));
      }
    },
    三才隊友招募夥伴(player) {
      const { members, partners: list } = enrolledTeam(player);
      const free = apexPartners.find(({ id }) => !list.some(({ templateId }) => templateId === id));
      const partner = partners.recruit(player, free?.id ?? player.refuse('已全部招募'), true);
      partner.profileId = members.find((id) => id !== player.profile.id) ?? 0;
      tellMembers(player, RECRUITED, partners.record(partner));
    },
  },
});
