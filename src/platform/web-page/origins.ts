/** Whether the address belongs to one of the origins. "https://*.a.com" matches every host below a.com. */
export function isWithin(origins: readonly string[], address: string): boolean {
  const { protocol, host } = parse(address);
  return origins.some((allowed) => {
    const [scheme, name = ''] = allowed.split('//');
    if (!host || scheme !== protocol) return false;
    return name.startsWith('*.') ? host.endsWith(name.slice(1)) : host === name;
  });
}

function parse(address: string): { protocol?: string; host?: string } {
  try {
    return new URL(address);
  } catch {
    return {};
  }
}
