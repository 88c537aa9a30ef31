/**
 * The full address of a file under a base. Names come from sheets and servers too, so each part is taken as a plain
 * name: none can leave the base's folder or add a query. Null for an address that tries.
 */
export function fileAddress(base: string, path: string, query = ''): string | null {
  const parts = path.split('/').filter((part) => part !== '');
  if (!parts.length || parts.some((part) => part === '.' || part === '..')) return null;
  const folder = base && !base.endsWith('/') ? `${base}/` : base;
  return folder + parts.map(encodeURIComponent).join('/') + (query && `?${query}`);
}

/** The address of a file that is named inside another and lies in the same folder. */
export function besideFile(path: string, name: string): string {
  return path.slice(0, path.lastIndexOf('/') + 1) + name;
}
