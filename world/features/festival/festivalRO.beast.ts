import { remote } from '../../game/remote';

const PACKS = 65410;
const EXCHANGE = 65415;

/** The beast of the festival. Its codes begin at 65801. */
export default remote({
  methods: {
    getMonsterGift: (player) => player.push(PACKS, []),
    getMonsterExchangeData: (player) => player.push(EXCHANGE, []),
  },
});
