import type { Mutation, Query, WizardSessionFiles } from '../answers.generated';
import type { Context, World } from '../world';
import { addressOf, fileOf, keepFile } from './files';

/** What a questionnaire's session knows of a file. Until it has been uploaded, its address is one on the phone. */
export type SessionFile = {
  uuid: string;
  sessionId: string;
  url: string;
  type: string;
  name: string;
  ofileId: string | null;
};

const listFiles = ({ sessionFiles }: World, sessionId: string): WizardSessionFiles => ({
  files: sessionFiles.filter((file) => file.sessionId === sessionId),
});

/** Keeps the part named "file" and answers where it is. */
function upload({ files: { file }, world }: Context) {
  if (!file) throw new Error('No part is named "file"');
  const kept = { id: world.nextId(), path: keepFile(world, file) };
  world.uploads.push(kept);
  return { ...kept, type: file.type.startsWith('image') ? 'Image' : 'Document' };
}

export const filesAnswers = {
  getClientUnuploadedFiles: (_args, { customer, world }) => ({
    ordersWithUnuploadedFiles: world.orders
      .filter(({ customerId }) => customerId === customer?.id)
      .map(({ id, sessionId }) => ({
        orderId: id,
        unuploadedFiles: world.sessionFiles.filter((file) => file.sessionId === sessionId && !file.ofileId),
      }))
      .filter(({ unuploadedFiles }) => unuploadedFiles.length > 0),
  }),
  wizardSessionFilesList: ({ input: { sessionId } }, { world }) => listFiles(world, sessionId),
  wizardSessionFilesAdd: ({ input: { sessionId, files } }, { world }) => {
    for (const { url, type, name } of files)
      world.sessionFiles.push({
        uuid: crypto.randomUUID(),
        sessionId,
        url,
        type: type ?? 'Image',
        name: name ?? url.split('/').at(-1)!,
        ofileId: null,
      });
    return listFiles(world, sessionId);
  },
  wizardSessionFilesUpload: ({ input: { sessionId, files } }, { world }) => {
    for (const { uuid, ofileId, url } of files) {
      const file = world.sessionFiles.find((each) => each.sessionId === sessionId && each.uuid === uuid);
      if (file) Object.assign(file, { ofileId, url });
    }
    return listFiles(world, sessionId);
  },
  wizardSessionFilesClear: ({ input: { sessionId } }, { world }) => {
    world.sessionFiles = world.sessionFiles.filter((file) => file.sessionId !== sessionId);
    return listFiles(world, sessionId);
  },
  wizardSessionFilesDelete: ({ input: { sessionId, uuid } }, { world }) => {
    world.sessionFiles = world.sessionFiles.filter((file) => file.uuid !== uuid);
    return listFiles(world, sessionId);
  },
  wizardFileUpload: (_args, context) => {
    const { id, path, type } = upload(context);
    return { files: [{ fileId: id, url: addressOf(path, context), type }] };
  },
  uploadOrderImage: (_args, context) => ({ oFile: fileOf(upload(context), context) }),
} satisfies Partial<Query & Mutation>;
