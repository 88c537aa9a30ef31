/*
 * Opens one remote whose only single pack is number 8.
 */
import { remote } from '../../game/remote';

const GU = 8;

export default remote({ singlePacks: [GU] });
