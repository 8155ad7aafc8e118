// Data about the update being installed. It is stored, so that the new bundle can report how long the update took.
import { attempt } from '@core/logger';
import { keyValue } from '@platform/storage';

export type CodePushMeta = {
  hash: string;
  size: number;
  startDownloadingTime?: number;
  endDownloadingTime?: number;
};

const KEY = 'CODE_PUSH_META_STORAGE_KEY';

const tryTo = <Result>(verb: string, work: () => Promise<Result>) =>
  attempt(work, { tags: ['@storage', '#CodePush'] }, `Failed to ${verb} CodePush meta`);

async function read(): Promise<CodePushMeta | null> {
  const text = await keyValue.get(KEY);
  return text ? (JSON.parse(text) as CodePushMeta) : null;
}
const write = (meta: CodePushMeta) => keyValue.set(KEY, JSON.stringify(meta));

export const getCodePushMeta = () => tryTo('get', read);
export const setCodePushMeta = (meta: CodePushMeta) => tryTo('save', () => write(meta));
export const updateCodePushMeta = (fields: Partial<CodePushMeta>) =>
  tryTo('update', async () => {
    const meta = await read();
    if (meta) await write({ ...meta, ...fields });
  });
export const removeCodePushMeta = () => tryTo('remove', () => keyValue.remove(KEY));
