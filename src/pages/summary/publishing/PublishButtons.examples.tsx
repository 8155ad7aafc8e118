import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { TOKENS, Typography } from '@libs/uikit-rn';
import { portrait } from '@libs/uikit-rn/kit-page/samples';
import { PROFILES_ROW_QUERY_KEY } from '../constants';
import { Provider } from '../Provider';
import { ActiveCreateButton } from './ActiveCreateButton';
import { DisabledCreateButton } from './DisabledCreateButton';
import type { OrderCreateStatus, PublishFailureInfo } from './publishStatus';
import { serverError } from './publishSteps';

const queryClient = new QueryClient();
queryClient.setQueryData([PROFILES_ROW_QUERY_KEY], {
  vxf: {
    profiles: {
      totalCount: 86,
      edges: [1, 2, 3, 4, 5].map((id) => ({ node: { _id: `${id}`, avatar: portrait.uri } })),
    },
  },
});

const headerHeight = 207;
/** How many milliseconds the simulated server takes to respond. */
const answersAfter = 1000;

function Summary({ children }: { children: (contentHeight: number) => ReactNode }) {
  const { height } = useWindowDimensions();
  return (
    <QueryClientProvider client={queryClient}>
      <Provider titleHeightRef={useRef(0)}>
        <View style={[styles.page, { height }]}>
          <Typography font="HeadingL" style={styles.title}>
            Заменить смеситель на кухне
          </Typography>
          <View style={styles.answers} />
          {children(height - headerHeight)}
        </View>
      </Provider>
    </QueryClientProvider>
  );
}

function Publishing({ failure }: { failure?: PublishFailureInfo }) {
  const [status, setStatus] = useState<OrderCreateStatus>('idle');
  const publish = () => {
    setStatus('loading');
    setTimeout(() => setStatus(failure ? 'error' : 'success'), answersAfter);
  };
  return (
    <Summary>
      {(contentHeight) => (
        <ActiveCreateButton
          status={status}
          screenHeight={contentHeight}
          validationError={failure}
          orderForChosenSpec={false}
          onPress={publish}
          onError={() => {}}
          onAnimationComplete={() => {}}
          onGoToMainScreen={() => setStatus('idle')}
          onGoToSupportScreen={() => setStatus('idle')}
        />
      )}
    </Summary>
  );
}

export const Published = () => <Publishing />;
export const Failed = () => <Publishing failure={serverError()} />;
export const Refused = () => (
  <Publishing
    failure={{
      type: 'forbidden',
      error_message: '',
      header: 'Такой заказ опубликовать нельзя',
      text: 'Он не подходит под правила сервиса. Если это ошибка, напишите нам',
    }}
  />
);
export const AnswersMissing = () => (
  <Summary>
    {() => (
      <DisabledCreateButton
        orderForChosenSpec={false}
        orderButtonState="HAS_VALIDATION_ERRORS"
        onPress={() => {}}
      />
    )}
  </Summary>
);

const styles = StyleSheet.create({
  page: { margin: -TOKENS.spaces[4], backgroundColor: TOKENS.colors.g200, overflow: 'hidden' },
  title: { height: headerHeight, paddingTop: 104, paddingHorizontal: 24 },
  answers: {
    flexGrow: 1,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    backgroundColor: TOKENS.colors.g100,
  },
});
