import type { Samples } from '../../../../../test/sample';
import { enterScene, sceneOf, tapGround } from '../../../../../test/sluice';
import { FestivalCmd } from '../../commands';

const open = () => FestivalCmd.start(501823);

export default {
  walk: { open },
  walkReceived: { open, taps: ['receiveBtn', 600] },
  walkLocked: { open, switches: [['鎖住或解開場景', '1009']], taps: ['walk4', 900] },
  found: {
    from: 'scene',
    open: (game) => enterScene(game),
    taps: [
      (game) => sceneOf(game).standParty({ x: 860, y: 1300 }),
      (game) => tapGround(game, 890, 1500),
      async (game) => void (await game.waitFor('offerBtn')),
    ],
    allow: { leftBehind: 'the scene that was entered stays' },
  },
} satisfies Samples;
