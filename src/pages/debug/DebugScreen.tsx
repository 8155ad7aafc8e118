import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { type ComponentProps, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useMount } from '@core/hooks';
import { logger } from '@core/logger';
import { deleteToken, getToken } from '@core/network';
import { useClient } from '@entities/client';
import { type ScreenProps, SharedElement, textStyle, useVeltoRoute } from '@libs/navigation';
import { Button, ButtonSizes, createStyleSheet, Input, Typography, useStyleSheet } from '@libs/uikit-rn';
import { shortcutsAboveElement, shortcutsBelowElement, shortcutsBelowLogout } from './shortcuts';

/** For developers: opens most screens with sample parameters. */
export function DebugScreen() {
  const styles = useStyleSheet(sheet);
  const navigation = useNavigation<ScreenProps['navigation']>();
  const queryClient = useQueryClient();
  const [token, setToken] = useState<string | null>(null);
  useMount(() => {
    void getToken().then(setToken);
  });
  useEffect(() => {
    logger.info({ msgData: { rendered: navigation.getState().key } }, 'DebugScreen Rendered');
  }, [navigation]);

  /** Only deletes the token. */
  async function logOut(): Promise<void> {
    await deleteToken();
    setToken(null);
    await queryClient.refetchQueries({ queryKey: useClient.getKey() });
  }

  const show = (shortcuts: typeof shortcutsAboveElement) =>
    shortcuts.map(([title, go]) => (
      <Btn key={title} onPress={() => go(navigation)}>
        {title}
      </Btn>
    ));
  return (
    <View style={styles.content}>
      <Typography>Home Screen</Typography>
      <Typography>{`Logged in: ${Boolean(token)}`}</Typography>
      {show(shortcutsAboveElement)}
      <SampleElement />
      {show(shortcutsBelowElement)}
      <Btn onPress={() => void logOut()}>Logout</Btn>
      {show(shortcutsBelowLogout)}
      <Typography font="HeadingS">{"I'm heading"}</Typography>
      <Input aria-label="Empty input" />
    </View>
  );
}

const Btn = (props: ComponentProps<typeof Button>) => (
  <Button size="s" color="g200" style={useStyleSheet(sheet).button} {...props} />
);

function SampleElement() {
  const styles = useStyleSheet(sheet);
  const { key } = useVeltoRoute();
  return (
    <SharedElement
      id="home1"
      tag="home1 Text"
      routeKey={key}
      transitionStyle={textStyle()}
      style={styles.element}
    >
      <Typography color="g500">Element 1</Typography>
    </SharedElement>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  content: { padding: spaces[4] },
  button: { height: 'auto', minHeight: ButtonSizes.s.height, marginVertical: 10 },
  element: {
    width: 100,
    marginHorizontal: 30,
    borderWidth: 2,
    borderColor: 'blue',
    backgroundColor: 'white',
  },
}));
