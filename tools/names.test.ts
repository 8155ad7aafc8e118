import { readdirSync } from 'node:fs';
import { expect, it } from 'vitest';

it('has no modules that are told apart only by upper and lower case, which most Macs ignore', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' });
  const modules = files
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .map((file) => file.replace(/(\.web|\.android|\.ios)?\.tsx?$/, ''));
  const names = [...new Set(modules)].map((name) => name.toLowerCase());
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});
