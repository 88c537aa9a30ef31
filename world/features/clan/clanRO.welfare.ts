import { JADE } from '@/conf/goods';
import { chance } from '@/engine/time/sources';
import { area } from '../../game/area';
import { int } from '../../game/args';
import { counterValue } from '../../game/Bag';
import { clanWith, levelOf, todayOf } from '../../game/clans';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each, played } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import { progress } from '../quests/quests';
import { ownWarriors, pushWarrior } from '../warrior/warriors';
import { ownClan } from './members';
import { CLAN_EXP, countDonation, countDraw, gainExp } from './welfare';

const DONATIONS = 51701;
const BOXES_GIVEN = 51703;
const NEW_DAY = 51704;
const DEALT = 51705;
const TURNED = 51706;
const DRAWS = 51707;
const LEARNT = 51709;

const SHUFFLES = 2062;
const SHUFFLE_ITEM = 10300012;
const CARDS = 6;
const GRAND = 2;
const FIRST_SKILL = 1001;

/** `hidden`: the awards that are still to be drawn, in the order in which they will come. */
const dealOf = area('clanLottery', () => ({
  awards: [] as number[],
  hidden: [] as number[],
  drawn: {} as Record<number, number>,
}));

const mixed = <T>(list: readonly T[]) =>
  list
    .map((one) => ({ one, place: chance() }))
    .sort((a, b) => a.place - b.place)
    .map(({ one }) => one);

const isGrand = (award: number) => needRow('clanLottery', award).poolType === GRAND;

/** One grand prize among five others. */
function deal(player: Player) {
  const pool = mixed(rowsOf('clanLottery').map(({ id }) => id));
  const awards = [pool.find(isGrand)!, ...pool.filter((id) => !isGrand(id)).slice(0, CARDS - 1)];
  Object.assign(dealOf(player), { awards, hidden: mixed(awards), drawn: {} });
}

export default remote({
  today: [played(SHUFFLES), ...each('donate', [1, 2, 3]), ['donateAward'], ['lotteryShuffle']],

  methods: {
    getDonateList: (player) => player.push(DONATIONS, todayOf(player.world, ownClan(player)).donations),

    donate: takes([int], (player, level) => {
      const { id, commonData } = player.profile;
      const clan = ownClan(player);
      const { consume, awards = [] } = needRow('clanDonate', level);
      if (commonData.clanDonateFlag & (1 << level)) player.refuse('已捐獻');
      commonData.clanDonateFlag |= 1 << level;
      player.bag.take([consume!]);
      player.bag.give(
        awards.filter((award) => award.id !== CLAN_EXP),
        true,
      );
      countDonation(player.world, clan, id, level);
      progress(player, 'clanDonate');
    }),

    donateAward(player) {
      const { commonData } = player.profile;
      const today = todayOf(player.world, ownClan(player));
      if (!commonData.clanDonateFlag) player.refuse('今日尚未捐獻，不可領取');
      const given: number[] = [];
      for (const { level, awardLevel = 0, score = 0, awards = [] } of rowsOf('clanDonateScore')) {
        if (level !== today.level || score > today.score || commonData.clanDonateAwardFlag & (1 << awardLevel))
          continue;
        commonData.clanDonateAwardFlag |= 1 << awardLevel;
        player.bag.give(awards, true);
        given.push(awardLevel);
      }
      if (!given.length) player.refuse('沒有可領取的獎勵');
      player.push(BOXES_GIVEN, given);
    },

    getLotteryRecordList: (player) => player.push(DRAWS, ownClan(player).draws),

    lotteryShuffle(player) {
      ownClan(player);
      player.counter(SHUFFLES).spend();
      deal(player);
      player.push(DEALT, dealOf(player).awards);
    },

    /** A card that is drawn already is told again, for nothing: its answer may have got lost. */
    lotteryTurn: takes([int], (player, pos) => {
      const clan = ownClan(player);
      const { awards, hidden, drawn } = dealOf(player);
      if (pos < 1 || pos > awards.length) player.refuse('請先洗牌');
      if (drawn[pos]) return player.push(TURNED, { pos, award: drawn[pos] });
      player.bag.take([{ id: JADE, num: needRow('formula', 'clanLottery').prices![CARDS - hidden.length] }]);
      const award = (drawn[pos] = hidden.shift()!);
      player.bag.give([needRow('clanLottery', award).awardItem!], true);
      player.push(TURNED, { pos, award });
      progress(player, 'clanCard');
      countDraw(player.world, clan, player.profile.id, award);
    }),

    /** The same holds for the step that was learnt last. */
    learnClanSkill: takes([int], (player, id) => {
      const { profile } = player;
      const { level = 0, consume = [] } = needRow('clanSkill', id);
      if (id === profile.clanSkill) return player.push(LEARNT, id);
      if (id !== (profile.clanSkill ? needRow('clanSkill', profile.clanSkill).next : FIRST_SKILL)) {
        player.refuse('請依次學習仙盟技能');
      }
      if (level > levelOf(ownClan(player)).skillLevel!) player.refuse('仙盟等級不足');
      player.bag.take(consume);
      profile.clanSkill = id;
      player.push(LEARNT, id);
      for (const { templateId } of ownWarriors(player)) pushWarrior(player, templateId);
    }),
  },

  areas: (player) => {
    const { awards, drawn } = dealOf(player);
    return { clanLotteryData: { lotteryAwardList: awards, lotteryPosMap: drawn } };
  },

  daily(player) {
    Object.assign(player.profile.commonData, { clanDonateFlag: 0, clanDonateAwardFlag: 0 });
    player.push(NEW_DAY);
  },

  /** What was learnt stays, also without a clan. */
  attributes(add, { profile }) {
    if (!row('clanSkill', profile.clanSkill)) return;
    for (const { id, type = '', target } of rowsOf('clanSkill')) if (id <= profile.clanSkill) add({ [type]: target });
  },

  valueItems: {
    [SHUFFLE_ITEM]: counterValue(SHUFFLES),
    [CLAN_EXP]: {
      count: ({ world, profile }) => clanWith(world, profile.id)?.exp ?? 0,
      add({ world, profile }, num) {
        const clan = clanWith(world, profile.id);
        if (clan) gainExp(world, clan, num);
      },
    },
  },

  switches: {
    下一張牌是大獎(player) {
      dealOf(player).hidden.sort((a, b) => Number(isGrand(b)) - Number(isGrand(a)));
    },
  },
});
