import type { LayoutNode } from '@/engine';

export default import.meta.glob<LayoutNode>('/src/**/*.layout.ts', { eager: true, import: 'default' });
