import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, expect, it } from 'vitest';
import { generate } from './generate';

const root = mkdtempSync(join(tmpdir(), 'generate-'));
afterEach(() => rmSync(root, { recursive: true }));
const put = (file: string, text: string) => {
  mkdirSync(dirname(join(root, file)), { recursive: true });
  writeFileSync(join(root, file), text);
};

it('writes a module beside each source, and names file, line and reason of what does not fit', () => {
  put('stand/start.ts', '');
  put('contract/schema/pet.graphql', 'type Query { pet: Pet }\ntype Pet { name: String }');
  put('contract/push/push.graphql', 'type Query { device: ID }');
  put('src/pets/Pet.graphql', 'query Pet { pet { name } }');
  put('src/pets/Old.generated.ts', '');
  put('src/pets/PetName.graphql', 'query PetName { pet { ...Named } }');
  put('src/pets/fragments.graphql', 'fragment Named on Pet { name }\nfragment Unused on Pet { name }');
  put('src/features/chat-widget/Chat.graphql', 'query Chat { pet { name } }');
  put('src/entities/notifications/push/Device.graphql', 'query Device { device }');
  expect(generate(root)).toMatchObject({ changed: 6, errors: [] });
  const written = (file: string) => readFileSync(join(root, `src/${file}.generated.ts`), 'utf8');
  expect(written('pets/Pet')).toContain("from '@core/gql/operations'");
  expect(written('pets/PetName')).toMatch(/fragment Named on Pet.*\.\.\.Named\n/s);
  expect(written('features/chat-widget/Chat')).toContain("from '@core/gql/chatOperations'");
  expect(written('entities/notifications/push/Device')).toContain(
    "useMarketingDeviceQuery = queryHook('Device'",
  );
  expect(existsSync(join(root, 'src/pets/Old.generated.ts'))).toBe(false);
  expect(generate(root).changed).toBe(0);

  put('src/pets/Pet.graphql', 'query Pet {\n  pet {\n    colour\n  }\n}');
  put('src/pets/Broken.graphql', 'query {');
  const errors = generate(root).errors.map(String);
  expect(errors).toEqual([
    expect.stringMatching(/^Syntax Error: .*\n\nsrc\/pets\/Broken\.graphql:1:8/),
    expect.stringMatching(/^Cannot query field "colour" on type "Pet"\.\n\nsrc\/pets\/Pet\.graphql:3:5/),
  ]);

  put('contract/schema/pet.graphql', 'type Query { pet: Pat }\ntype Pet { name: String }');
  put('contract/push/push.graphql', 'type Query { device: Device }\ninput Device { id: ID }');
  expect(generate(root).errors.map(String)).toEqual([
    expect.stringMatching(/^Unknown type "Pat".*\n\ncontract\/schema\/pet\.graphql:1:19/),
    expect.stringMatching(/ must be Output Type .*\n\ncontract\/push\/push\.graphql:1:22/),
  ]);
});
