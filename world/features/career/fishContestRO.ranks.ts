/*
 * Answers the fishing contest's two rank queries through the shared standings code.
 */
import { remote } from '../../game/remote';
import { FISHING } from './contests';
import { tellRanks, tellStanding } from './standings';

export default remote({ methods: { getFishRankData: tellStanding(FISHING), getFishRankList: tellRanks(FISHING) } });
