// Checks every operation against the contract, and generates its module in the same folder.
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, dirname, join, sep } from 'node:path';
import {
  buildASTSchema,
  concatAST,
  GraphQLError,
  Kind,
  parse,
  Source,
  validate,
  validateSchema,
  visit,
  type ASTNode,
  type DocumentNode,
  type FragmentDefinitionNode,
  type GraphQLSchema,
} from 'graphql';
import { validateSDL } from 'graphql/validation/validate';
import { writeAnswers } from './answers';
import { writeModule, type Target } from './module';
import { targets } from './targets';
import { writeInputs } from './types';

const contract = 'contract/schema';
const targetOf = (file: string): Target =>
  targets
    .filter(({ folder }) => file.startsWith(`${folder}/`))
    .reduce((best, each) => (each.folder.length > best.folder.length ? each : best));

/** Contains the fragments that several sources in its folder use. */
const sharedFragments = 'fragments.graphql';

const fragmentsOf = ({ definitions }: DocumentNode) =>
  new Map(
    definitions
      .filter((each) => each.kind === Kind.FRAGMENT_DEFINITION)
      .map((each): [string, FragmentDefinitionNode] => [each.name.value, each]),
  );

/** The document, plus the shared fragments it uses but doesn't define. */
function withShared(document: DocumentNode, shared: DocumentNode): DocumentNode {
  const own = fragmentsOf(document);
  const offered = fragmentsOf(shared);
  const taken = new Set<FragmentDefinitionNode>();
  const takeFor = (node: ASTNode): void =>
    void visit(node, {
      FragmentSpread({ name: { value } }) {
        const fragment = own.has(value) ? undefined : offered.get(value);
        if (!fragment || taken.has(fragment)) return;
        taken.add(fragment);
        takeFor(fragment);
      },
    });
  takeFor(document);
  return { ...document, definitions: [...document.definitions, ...taken] };
}

/** `root` is the project's folder. Each error includes its file, line and reason. */
export function generate(root: string) {
  const filesBelow = (folder: string, ending: string): string[] =>
    existsSync(join(root, folder))
      ? readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
          .filter((path) => path.endsWith(ending))
          .map((path) => `${folder}/${path.replaceAll(sep, '/')}`)
          .toSorted()
      : [];
  const read = (file: string) => parse(new Source(readFileSync(join(root, file), 'utf8'), file));

  const errors: GraphQLError[] = [];
  const attempt = <Result>(work: () => Result): Result | undefined => {
    try {
      return work();
    } catch (error) {
      if (!(error instanceof GraphQLError)) throw error;
      errors.push(error);
      return undefined;
    }
  };

  let changed = 0;
  /** Doesn't rewrite unchanged files, so that the running app doesn't reload them. */
  const write = (file: string, text: string) => {
    const path = join(root, file);
    if (existsSync(path) && readFileSync(path, 'utf8') === text) return;
    writeFileSync(path, text);
    changed++;
  };

  const schemas = new Map<string, GraphQLSchema>();
  for (const folder of new Set(targets.map(({ schema }) => schema))) {
    const document = attempt(() => concatAST(filesBelow(folder, '.graphql').map(read)));
    if (!document) continue;
    // Building an invalid schema would throw an error that doesn't say where the mistake is.
    const faults = [...validateSDL(document)];
    const schema = faults.length === 0 && buildASTSchema(document, { assumeValidSDL: true });
    if (schema) faults.push(...validateSchema(schema));
    if (schema && faults.length === 0) schemas.set(folder, schema);
    errors.push(...faults);
  }
  const shared = schemas.get(contract);
  if (shared) {
    write('contract/inputs.generated.ts', `${writeInputs(shared)}\n`);
    write('stand/answers.generated.ts', writeAnswers(shared));
  }

  const readOperations = (file: string) => {
    const fragments = `${dirname(file)}/${sharedFragments}`;
    return existsSync(join(root, fragments)) ? withShared(read(file), read(fragments)) : read(file);
  };
  const sources = filesBelow('src', '.graphql').filter((file) => basename(file) !== sharedFragments);
  const modules = new Set<string>();
  for (const file of sources) {
    const target = targetOf(file);
    const schema = schemas.get(target.schema);
    const document = schema && attempt(() => readOperations(file));
    if (!document) continue;
    const faults = validate(schema, document);
    errors.push(...faults);
    const output = file.replace(/\.graphql$/, '.generated.ts');
    modules.add(output);
    const text = faults.length === 0 && attempt(() => writeModule(schema, document, basename(file), target));
    if (text) write(output, text);
  }
  if (errors.length === 0)
    for (const old of filesBelow('src', '.generated.ts')) if (!modules.has(old)) rmSync(join(root, old));
  return { changed, errors };
}
