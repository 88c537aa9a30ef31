import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import {
  activateColor,
  activateTitle,
  setTitleEnd,
  takeOffTitle,
  titleUses,
  watchTitles,
  wearColor,
  wearTitle,
} from './titles';

declare module '../../game/profile' {
  interface Profile {
    warriorTitle: Record<number, number>;
    warriorTitleColor: number;
  }
}

const idsFrom = (first: number, length: number) => Array.from({ length }, (_, i) => first + i);

/** The protagonist's titles. */
export default remote({
  methods: {
    activeWarriorTitle: takes([int], activateTitle),
    equipWarriorTitle: takes([int], wearTitle),
    unequipWarriorTitle: takes([int], takeOffTitle),
    activeWarriorTitleColor: takes([int], activateColor),
    changeWarriorTitleColor: takes([int], wearColor),
  },

  profile: () => ({ warriorTitle: {}, warriorTitleColor: 0 }),
  // The later titles and colours are still to be found.
  playerOwns: Object.fromEntries([...idsFrom(32200006, 10), ...idsFrom(32300004, 3)].map((id) => [id, 0])),
  itemUses: titleUses,
  enter: watchTitles,

  switches: {
    '稱號十秒後到期 (id)': (player, id) => setTitleEnd(player, Number(id), player.world.clock.now() + 10_000),
  },
});
