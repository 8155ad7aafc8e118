import { Loader } from '../loader/Loader';
import { AttachFilesDoc, type DocProps } from './AttachFilesDoc';
import { AttachFilesError } from './AttachFilesError';
import { AttachFilesPlus, type PlusProps } from './AttachFilesPlus';
import { AttachFilesPreview, type PreviewProps } from './AttachFilesPreview';
import { BaseBox, type TileProps } from './BaseBox';

type AttachFilesProps =
  | ({ type: 'preview' } & PreviewProps)
  | ({ type: 'doc' } & DocProps)
  | ({ type: 'plus' } & PlusProps)
  | ({ type: 'loading' | 'error' } & TileProps);

/** A square tile for a picture, a document, a file that is loading or has failed, or a button that adds one. */
export function AttachFiles(tile: AttachFilesProps) {
  switch (tile.type) {
    case 'preview':
      return <AttachFilesPreview {...tile} />;
    case 'loading':
      return (
        <BaseBox aria-label="Файл загружается" {...tile}>
          <Loader width={24} height={24} color="g500" />
        </BaseBox>
      );
    case 'error':
      return <AttachFilesError {...tile} />;
    case 'plus':
      return <AttachFilesPlus {...tile} />;
    case 'doc':
      return <AttachFilesDoc {...tile} />;
    default:
      return null;
  }
}
