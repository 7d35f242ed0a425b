/*
 * Fetches an article, parses it into blocks and draws them in order, with a spinner until they
 * arrive. A failed request and content that is no article end in the same state, which offers a
 * retry and also tells the onboarding machine.
 */
import { useEffect, useLayoutEffect, useMemo } from 'react';

import { readApiError } from '@/core/api';
import { LoadingSpinner, ScrollContainer } from '@/ui-kit';

import { useOnboardingActor } from '../../machines/flowMachines';
import { useAppNavigation, type ScreenProps } from '../../navigation/routes';
import { LoadFailed } from '../LoadFailed';
import { ArticleBlock } from './ArticleBlock';
import { readArticle } from './readArticle';
import { useGetContentQuery } from './useGetContentQuery';

export interface GenericInfoViewParams {
  /** The article's id at the content service. */
  contentId: string;
  title: string;
}

/** Shows an article of the operator's content service. */
export function GenericInfoView({ route }: ScreenProps<'GenericInfoView'>) {
  const { contentId, title } = route.params;
  const navigation = useAppNavigation();
  const [, send] = useOnboardingActor();
  const { data, error, isFetching, refetch } = useGetContentQuery(contentId);
  // Undefined both without data and for unreadable content. An article without blocks is an empty
  // array, which is truthy, so it counts as loaded.
  const blocks = useMemo(() => data && readArticle(data.content), [data]);
  // While a retry is under way this is false again, so the spinner replaces the failure.
  const hasFailed = !blocks && !isFetching;

  useLayoutEffect(() => {
    // On failure the header options are left alone.
    if (!hasFailed) navigation.setOptions({ title, headerShown: true });
  }, [navigation, title, hasFailed]);

  useEffect(() => {
    if (!hasFailed) return;
    // Without an error the request itself succeeded and the content was unreadable; the log tells
    // the two apart.
    const { kind, status, code: errorCode } = readApiError(error);
    console.info(
      'Error fetching content:',
      JSON.stringify(error ? { kind, status, errorCode } : 'not an article'),
    );
    // Sent again after each failed retry, because `hasFailed` turns false in between.
    send('DataLoadFailed');
  }, [hasFailed, error, send]);

  // During onboarding the machine has gone on to its own error screen by now; elsewhere the customer can try again.
  if (hasFailed) return <LoadFailed onRetry={() => void refetch()} />;
  return (
    <ScrollContainer>
      {blocks ? (
        blocks.map((block, position) => <ArticleBlock key={position} {...block} />)
      ) : (
        <LoadingSpinner />
      )}
    </ScrollContainer>
  );
}
