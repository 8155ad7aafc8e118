import { useEffect, useState } from 'react';
import { logger } from '@core/logger';
import { findFile } from '@platform/files';
import type { AnswerFile } from '../../model';

/**
 * The file's current address. Its answer keeps the address where it was picked, because that identifies it
 * everywhere else.
 */
export type FoundFile = { answer: AnswerFile; place: string };

type Places = ReadonlyMap<string, string | undefined>;

async function findPlace(url: string): Promise<[url: string, place: string | undefined]> {
  try {
    return [url, await findFile(url)];
  } catch (error) {
    logger.error(
      { tags: ['@device', '#wizard'], error, event: { action: 'existsFile' } },
      'Something wrong of RFNS',
    );
    return [url, undefined];
  }
}

/** Separates attached files that are still on the phone from those that are gone. */
export function useFilteredFiles(answers: readonly AnswerFile[]) {
  const [places, setPlaces] = useState<Places>(new Map());
  // Joined into one string, because the server's response creates a new list with the same files.
  const onPhone = answers.flatMap(({ url, isUploaded }) => (isUploaded ? [] : url)).join('\n');
  useEffect(() => {
    let isLatest = true;
    void Promise.all(onPhone.split('\n').map(findPlace)).then((found) => {
      if (isLatest) setPlaces(new Map(found));
    });
    return () => {
      isLatest = false;
    };
  }, [onPhone]);

  const found = answers.flatMap((answer): FoundFile | [] => {
    const place = answer.isUploaded ? answer.url : places.get(answer.url);
    return place === undefined ? [] : { answer, place };
  });
  const isGone = ({ url }: AnswerFile) => places.has(url) && places.get(url) === undefined;
  return { found, isGone };
}
