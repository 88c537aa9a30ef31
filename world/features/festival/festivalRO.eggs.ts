import { remote } from '../../game/remote';

const PACKS = 65409;

/** The golden eggs, and the merchant's floors. Its codes begin at 65701. */
export default remote({
  methods: {
    getGoldenEggGift: (player) => player.push(PACKS, []),
  },
});
