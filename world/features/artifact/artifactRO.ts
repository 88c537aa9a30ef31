import { area } from '../../game/area';
import { int, listOf } from '../../game/args';
import type { Item } from '../../game/Bag';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row, rowsOf } from '../../sheets';
import { takeOff, wear, wearAtFirst } from '../gear/gear';
import { resolve } from '../item/things';
import { progress } from '../quests/quests';
import { PROTAGONIST } from '../warrior/heroes';
import { gearOf, pushWarrior } from '../warrior/warriors';
import { partOf, TOP_LEVEL } from './artifacts';

const CHANGED = 40601;
const ACTIVATED = 40602;
const ACTIVATABLE = 40603;
const RESOLVED = 40604;

const [BAG, WORN] = [14, 15];
const MATERIAL = 34000009;

const artifactsOf = area('artifacts', ({ practised }) => ({
  /** One part short of the first suit's first step, and of the second one's last. */
  activated: practised ? [partOf(1, 1), partOf(2, 2), partOf(2, 3), partOf(2, 4)].map(({ id }) => id) : [],
  /** Parts whose artifact the player has had: they can be activated, whatever has become of it. */
  held: [] as number[],
}));

const levelOf = ({ templateId, instance }: Item, more = 0) => row('artifact', templateId, instance.level + more);

function artifact(player: Player, id: number): Item {
  const item = player.bag.item(id);
  return [BAG, WORN].includes(item.packIndex) ? item : player.refuse('這不是仙器');
}

function pushChanged(player: Player, itemId: number, resultList: Item[]) {
  pushWarrior(player, PROTAGONIST);
  player.push(CHANGED, { resultList, itemId });
}

/** The steps that the player has reached in his suits. */
function reachedSteps(player: Player) {
  const { activated } = artifactsOf(player);
  const suits = activated.map((id) => needRow('artifactSuitHandbook', id).suitId);
  return rowsOf('artifactSuit').filter(
    ({ suitId, activateNum }) => suits.filter((id) => id === suitId).length >= activateNum!,
  );
}

/** The protagonist's artifacts. */
export default remote({
  today: [['activate', 14]],

  methods: {
    equip: takes([int], (player, id) => pushChanged(player, id, wear(player, artifact(player, id), PROTAGONIST))),

    unequip: takes([int], (player, id) => {
      const item = artifact(player, id);
      if (!item.pos) player.refuse('這件仙器並未佩戴');
      pushChanged(player, id, takeOff(item));
    }),

    upgrade: takes([int], (player, id) => {
      const item = artifact(player, id);
      const { consumeNum = 0 } = levelOf(item, 1) ?? player.refuse('仙器已滿級');
      player.bag.take([{ id: MATERIAL, num: consumeNum }]);
      item.instance.level++;
      item.instance.consumeNum += consumeNum;
      pushChanged(player, id, [item]);
      progress(player, 'artifactLevel');
    }),

    activate: takes([int], (player, id) => {
      const { activated, held } = artifactsOf(player);
      if (activated.includes(id)) player.refuse('該部件已啟動');
      if (!held.includes(id)) player.refuse('尚未獲得該仙器');
      const before = reachedSteps(player);
      activated.push(id);
      pushWarrior(player, PROTAGONIST);
      player.push(ACTIVATED, id);
      for (const step of reachedSteps(player)) {
        if (step.itemId && !before.includes(step)) player.bag.give([{ id: step.itemId, num: 1 }], true);
      }
    }),

    resolve: takes([listOf(int)], (player, ids) => {
      for (const id of ids) artifact(player, id);
      resolve(player, ids, RESOLVED, ({ templateId, num, instance }) => ({
        id: MATERIAL,
        num: num * (needRow('artifact', templateId, 1).resolveNum! + instance.consumeNum),
      }));
    }),
  },

  singlePacks: [BAG, WORN],
  instanceMakers: { [BAG]: () => ({ level: 1, consumeNum: 0 }) },

  arrivals: {
    [BAG](player, { templateId }) {
      const { held } = artifactsOf(player);
      const part = needRow('artifact', templateId, 1).suitHandbookId!;
      if (!held.includes(part)) held.push(part);
    },
  },

  areas: (player) => ({ artifactData: { activated: [...artifactsOf(player).activated] } }),

  enter(player) {
    const { activated, held } = artifactsOf(player);
    player.push(
      ACTIVATABLE,
      held.filter((id) => !activated.includes(id)),
    );
  },

  attributes(add, player, { templateId }) {
    if (templateId !== PROTAGONIST) return;
    for (const item of gearOf(player, PROTAGONIST)) if (item.packIndex === WORN) add(levelOf(item));
    for (const step of reachedSteps(player)) add(step);
  },

  playerOwns: { [partOf(1, 2).artifactId]: 2, [partOf(2, 1).artifactId]: 1, [MATERIAL]: 200 },

  once: {
    /** One place is empty, one artifact is at its top, and for another a better one lies in the bag. */
    wornArtifacts(player) {
      if (!player.practised) return;
      wearAtFirst(player, partOf(1, 1).artifactId, PROTAGONIST);
      wearAtFirst(player, partOf(2, 3).artifactId, PROTAGONIST, { level: TOP_LEVEL });
      wearAtFirst(player, partOf(1, 4).artifactId, PROTAGONIST, { level: 2 });
    },
  },
});
