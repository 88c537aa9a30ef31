import { resolvePage } from '@/component/resolve/layouts';

export default resolvePage('artifact_bag_bg');
