import { resolvePage } from '../bagLayouts';

export default resolvePage('artifact_bag_bg');
