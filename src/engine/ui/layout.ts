import type { Sprite } from '../display/Sprite';

/** A screen's tree as the layout files hold it. */
export interface LayoutNode {
  type: string;
  /** `var` names the node: it becomes the member of its view. */
  props: Record<string, any>;
  child?: LayoutNode[];
}

interface NodeType {
  create: new () => Sprite;
  /** What a layout may set. */
  properties: readonly string[];
}

const types = new Map<string, NodeType>();
const layouts = new Map<string, LayoutNode>();

export function addNodeType(name: string, create: new () => Sprite, properties: readonly string[]): void {
  types.set(name, { create, properties });
}

export function nodeTypeNames(): string[] {
  return [...types.keys()];
}

/** Takes the trees of a module's layout file, by the names of their views. */
export function addLayouts(trees: Record<string, LayoutNode>): void {
  for (const name of Object.keys(trees)) layouts.set(name, trees[name]!);
}

export function hasLayout(name: string): boolean {
  return layouts.has(name);
}

export function findLayout(name: string): LayoutNode {
  const layout = layouts.get(name);
  if (!layout) throw new Error(`the layout of ${name} is not loaded`);
  return layout;
}

/** Sets the root's properties on the view itself and builds the rest in it. */
export function buildInto(view: Sprite, root: LayoutNode): void {
  setProperties(view, root.props);
  if (root.child) buildChildren(view, view, root.child);
}

function buildChildren(view: Sprite, parent: Sprite, nodes: LayoutNode[]): void {
  for (const node of nodes) {
    const type = types.get(node.type);
    if (!type) throw new Error(`a layout names the unknown type ${node.type}`);
    const sprite = new type.create();
    setProperties(sprite, node.props);
    if (node.props.var) {
      sprite.name ||= node.props.var;
      (view as any)[node.props.var] = sprite;
    }
    parent.addChild(sprite);
    if (node.child) buildChildren(view, sprite, node.child);
  }
}

function setProperties(sprite: any, props: Record<string, any>): void {
  for (const name of Object.keys(props)) if (name !== 'var') sprite[name] = props[name];
}

/** Says what is wrong with a layout, one line each: what is unknown, and what has the same name twice. */
export function checkLayout(root: LayoutNode): string[] {
  const faults: string[] = [];
  const names = new Set<string>();
  const visit = (node: LayoutNode) => {
    const type = types.get(node.type);
    if (!type) faults.push(`unknown type ${node.type}`);
    const name = node.props.var;
    for (const property of Object.keys(node.props)) {
      if (property === 'var' || !type || type.properties.includes(property)) continue;
      faults.push(`unknown property ${property} of ${node.type}${name ? ` ${name}` : ''}`);
    }
    if (name && names.has(name)) faults.push(`two nodes are named ${name}`);
    if (name) names.add(name);
    node.child?.forEach(visit);
  };
  visit(root);
  return faults;
}

/** The names that a view gets as members. */
export function layoutNames(root: LayoutNode): Set<string> {
  const names = new Set<string>();
  const visit = (node: LayoutNode) => {
    if (node.props.var) names.add(node.props.var);
    node.child?.forEach(visit);
  };
  visit(root);
  return names;
}
