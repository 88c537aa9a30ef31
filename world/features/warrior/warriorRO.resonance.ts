/*
 * Lets a player set forms of his heroes on resonance positions and raise the resonance level, both
 * of which strengthen all his heroes. The level lies in the profile, while the placed forms lie in
 * an area of their own, keyed by the id of the position's row. Changes by the player end in
 * weighAll, which sends every hero again and updates the fc, because attributes reads this shared
 * state for each of them. The daily fillPlaces only writes the forms and pushes nothing.
 */
import { area } from '../../game/area';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { needRow, row, rowsOf } from '../../sheets';
import { asAttack, ownAttributes, ownWarriors, updateFc, warriorOf, warriorRecords } from './warriors';

const ALL_CHANGED = 2803;
const PLACED = 30060;
const RAISED = 30061;

const FIRST_LEVEL = { new: 1, practised: 8 };
const positions = rowsOf('resonate');

/** The form on each position, by the position's row. */
const placedOf = area('resonance', () => ({ forms: {} as Record<number, number> }));
/**
 * Until a level is stored the player counts as new, at level 1.
 */
const levelOf = (player: Player): number => player.profile.commonData.resonateLevel ?? FIRST_LEVEL.new;

/** The resonance serves all heroes. */
function weighAll(player: Player) {
  player.push(ALL_CHANGED, warriorRecords(player));
  updateFc(player);
}

function setLevel(player: Player, level: number) {
  player.profile.commonData.resonateLevel = level;
  player.push(RAISED, level);
  weighAll(player);
}

/** Every place has a form of its element, as far as he has some. */
function fillPlaces(player: Player) {
  const { forms } = placedOf(player);
  // Form ids are object keys and so strings; they must be numbers to match the placed ones.
  const own = ownWarriors(player).flatMap((warrior) => Object.keys(warrior.forms).map(Number));
  for (const { id = 0, type, level = 0 } of positions) {
    // A position that is filled or above his level is left alone, so his own choices stay.
    if (forms[id] || levelOf(player) < level) continue;
    forms[id] =
      own.find((one) => needRow('warriorForm', one).elementType === type && !Object.values(forms).includes(one)) ?? 0;
  }
}

export default remote({
  today: [fillPlaces],

  methods: {
    upgradeResonate(player) {
      const level = levelOf(player);
      // The next row only proves that there is a higher level; the price stands in the row of the
      // present one.
      if (!row('resonateLevel', level + 1)) player.refuse('已滿級');
      player.bag.take(needRow('resonateLevel', level).consumeList as Goods[]);
      setLevel(player, level + 1);
    },

    /** Form 0 empties the position. One that stands elsewhere leaves its place. */
    changeResonateFormation: takes([int, int, int], (player, type, pos, formId) => {
      // Positions are numbered within their type, so pos alone does not name one.
      const own = positions.filter((one) => one.type === type);
      const { id = 0, level = 0 } = own.find((one) => one.pos === pos) ?? player.refuse('陣位不存在');
      if (levelOf(player) < level) player.refuse('子陣尚未解鎖');
      // An emptied position has no form row. The defaults then give warrior 0 and the wanted
      // element, which lets form 0 pass both checks below.
      const { warriorId = 0, elementType = type } = row('warriorForm', formId) ?? {};
      if (formId && !warriorOf(player, warriorId).forms[formId]) player.refuse('形態尚未啟動');
      if (elementType !== type) player.refuse('五行不符');

      const { forms } = placedOf(player);
      // Searching the same type is enough, since a form is placed only on positions of its
      // element.
      const left = formId ? own.find((one) => one.id !== id && forms[one.id!] === formId) : undefined;
      if (left) {
        // The old place is cleared and told first, so a form never counts twice. Moving one from
        // position 1 to 3 sends an empty 1 and then a filled 3.
        forms[left.id!] = 0;
        player.push(PLACED, { type, pos: left.pos!, formId: 0, warriorId: 0 });
      }
      forms[id] = formId;
      player.push(PLACED, { type, pos, formId, warriorId });
      weighAll(player);
    }),
  },

  areas(player) {
    const { forms } = placedOf(player);
    const resonateList = [...new Set(positions.map(({ type }) => type!))].map((type) => ({
      type,
      formationPos: positions.filter((one) => one.type === type).map(({ id }) => forms[id!] ?? 0),
    }));
    return { resonateData: { resonateList } };
  },

  attributes(add, player, warrior, formId) {
    add(asAttack(formId, row('resonateLevel', levelOf(player))));
    let rate = 0;
    for (const [id, placed] of Object.entries(placedOf(player).forms)) {
      const position = needRow('resonate', Number(id));
      // A form stays stored when the level falls below its position, but adds nothing until the
      // level is back.
      if (!placed || levelOf(player) < position.level!) continue;
      add(asAttack(formId, position));
      // The position's own row helps every hero; the rate grows only for heroes of the position's
      // element.
      if (position.type !== needRow('warriorForm', formId).elementType) continue;
      // The rates are percent: two positions with ownRate 2 and colours 3 and 4 give 6 + 8 = 14,
      // so 0.14 of the hero's own attributes.
      rate += position.ownRate! * needRow('warriorForm', placed).initColor!;
    }
    if (!rate) return;
    const { hp, phyAtt, magAtt, phyDef, magDef } = ownAttributes(warrior, formId);
    add({ hp, phyAtt, magAtt, phyDef, magDef }, rate / 100);
  },

  once: {
    'resonance level': ({ profile, practised }) => {
      profile.commonData.resonateLevel = FIRST_LEVEL[practised ? 'practised' : 'new'];
    },
  },

  switches: {
    '共鳴等級 (1-20)': (player, value) =>
      setLevel(player, row('resonateLevel', Number(value))?.level ?? player.refuse('沒有這個等級')),
  },
});
