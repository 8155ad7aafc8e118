import type { WizardSessionFileInput } from '@contract/inputs.generated';
import type { Mutation, Query, WizardSessionFiles } from '../answers.generated';
import type { Context, World } from '../world';
import { addressOf, fileOf, keepFile } from './files';

/** What a questionnaire's session knows about a file. Until it is uploaded, its address is one on the phone. */
export type SessionFile = {
  uuid: string;
  sessionId: string;
  url: string;
  type: string;
  name: string;
  ofileId: string | null;
};

const filesOf = ({ sessionFiles }: World, sessionId: string) =>
  sessionFiles.filter((file) => file.sessionId === sessionId);

const listFiles = (world: World, sessionId: string): WizardSessionFiles => ({
  files: filesOf(world, sessionId),
});

/** If a file is attached again, it keeps its record. */
export function attachFile(world: World, sessionId: string, { url, type, name }: WizardSessionFileInput) {
  if (filesOf(world, sessionId).some((file) => file.url === url)) return;
  world.sessionFiles.push({
    uuid: crypto.randomUUID(),
    sessionId,
    url,
    type: type ?? 'Image',
    name: name ?? url.split('/').at(-1)!,
    ofileId: null,
  });
}

/** Replaces the file's address in the answers, which identify it by that. */
function moveInAnswers({ origin, world }: Context, sessionId: string, from: string, to: string) {
  const url = new URL(to, origin).href;
  const session = world.wizardSessions.find(({ id }) => id === sessionId);
  for (const answer of [...(session?.answers.values() ?? [])].flat())
    if (answer.url === from) Object.assign(answer, { url, isUploaded: true });
}

/** Stores the part named "file" and returns its address. */
function upload({ files: { file }, world }: Context) {
  if (!file) throw new Error('No part is named "file"');
  const kept = { id: world.nextId(), path: keepFile(world, file) };
  world.uploads.push(kept);
  return { ...kept, type: file.type.startsWith('image') ? 'Image' : 'Document' };
}

export const filesAnswers = {
  getClientUnuploadedFiles: ({ input: { fileTypes } }, { customer, world }) => ({
    ordersWithUnuploadedFiles: world.orders
      .filter(({ customerId }) => customerId === customer?.id)
      .map(({ id, sessionId }) => ({
        orderId: id,
        unuploadedFiles: filesOf(world, sessionId).filter(
          ({ type, ofileId }) => !ofileId && (fileTypes as string[]).includes(type),
        ),
      }))
      .filter(({ unuploadedFiles }) => unuploadedFiles.length > 0),
  }),
  wizardSessionFilesList: ({ input: { sessionId } }, { world }) => listFiles(world, sessionId),
  wizardSessionFilesAdd: ({ input: { sessionId, files } }, { world }) => {
    for (const file of files) attachFile(world, sessionId, file);
    return listFiles(world, sessionId);
  },
  wizardSessionFilesUpload: ({ input: { sessionId, files } }, context) => {
    const { world } = context;
    for (const { uuid, ofileId, url } of files) {
      const file = filesOf(world, sessionId).find((each) => each.uuid === uuid);
      if (!file) continue;
      if (url) moveInAnswers(context, sessionId, file.url, url);
      Object.assign(file, { ofileId, url });
    }
    return listFiles(world, sessionId);
  },
  wizardSessionFilesClear: ({ input: { sessionId } }, { world }) => {
    world.sessionFiles = world.sessionFiles.filter((file) => file.sessionId !== sessionId);
    return listFiles(world, sessionId);
  },
  wizardSessionFilesDelete: ({ input: { sessionId, uuid } }, { world }) => {
    world.sessionFiles = world.sessionFiles.filter(
      (file) => file.sessionId !== sessionId || file.uuid !== uuid,
    );
    return listFiles(world, sessionId);
  },
  wizardFileUpload: (_args, context) => {
    if (context.files.file?.size === 0) return { files: [{ errorMessage: 'Файл пуст' }] };
    const { id, path, type } = upload(context);
    return { files: [{ fileId: id, url: addressOf(path, context), type }] };
  },
  uploadOrderImage: (_args, context) => ({ oFile: fileOf(upload(context), context) }),
} satisfies Partial<Query & Mutation>;
