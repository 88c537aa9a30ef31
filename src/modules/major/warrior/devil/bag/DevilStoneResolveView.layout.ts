import { resolvePage } from '../../bagLayouts';

export default resolvePage('devil_bag_bg');
