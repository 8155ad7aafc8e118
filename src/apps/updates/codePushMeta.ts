// What is known of an update under way. It outlives the restart, so that the new bundle can tell how long it took.
import { logger } from '@core/logger';
import { keyValue } from '@platform/storage';

export type CodePushMeta = {
  hash: string;
  size: number;
  startDownloadingTime?: number;
  endDownloadingTime?: number;
};

const KEY = 'CODE_PUSH_META_STORAGE_KEY';

async function attempt<Result>(verb: string, work: () => Promise<Result>): Promise<Result | null> {
  try {
    return await work();
  } catch (error) {
    logger.error({ error, tags: ['@storage', '#CodePush'] }, `Failed to ${verb} CodePush meta`);
    return null;
  }
}

async function read(): Promise<CodePushMeta | null> {
  const text = await keyValue.get(KEY);
  return text ? (JSON.parse(text) as CodePushMeta) : null;
}
const write = (meta: CodePushMeta) => keyValue.set(KEY, JSON.stringify(meta));

export const getCodePushMeta = () => attempt('get', read);
export const setCodePushMeta = (meta: CodePushMeta) => attempt('save', () => write(meta));
export const updateCodePushMeta = (fields: Partial<CodePushMeta>) =>
  attempt('update', async () => {
    const meta = await read();
    if (meta) await write({ ...meta, ...fields });
  });
export const removeCodePushMeta = () => attempt('remove', () => keyValue.remove(KEY));
