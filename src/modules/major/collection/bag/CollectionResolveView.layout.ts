import { resolvePage } from '@/component/resolve/layouts';

export default resolvePage('collection_bg', '還原');
