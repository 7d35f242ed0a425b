import { useState } from 'react';

import { openFile } from '@/platform/files';
import { useAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';

import { useDownloadEsimProfilePdf } from './api';

const OK = 200;

/** The document with the data of the new card, which can be had only now. */
export function useProfileFile(msisdn: string) {
  const { showDefaultAlert } = useAlert();
  const [isDownloaded, setDownloaded] = useState(false);
  const { submit, isSubmitting } = useSubmission(useDownloadEsimProfilePdf(msisdn), {
    // The question whether to do without the document also comes over the instructions.
    whenAway: 'told',
    onDone: ({ status, uri }) => {
      if (status !== OK || !uri) return showDefaultAlert();
      setDownloaded(true);
      openFile(uri).then((isOpen) => !isOpen && showDefaultAlert(), showDefaultAlert);
    },
    onFailed: showDefaultAlert,
  });
  return { isDownloaded, isDownloading: isSubmitting, download: () => submit() };
}

export type ProfileFile = ReturnType<typeof useProfileFile>;
