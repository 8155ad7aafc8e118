import { NavigationContainer, type ParamListBase, useNavigation } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationProp } from '@react-navigation/stack';
import { type ComponentRef, Fragment, useRef, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { bottomSheetOptions } from '@libs/navigation/screenOptions';
import { AutoSuggest } from '../auto-suggest/AutoSuggest';
import type { AutoSuggestViewProps } from '../auto-suggest/AutoSuggestView';
import type { AutoSuggestItem } from '../auto-suggest/suggestions';
import { BottomBar } from '../bottom-bar/BottomBar';
import { Button } from '../button/Button';
import { ButtonsGroup } from '../button/ButtonsGroup';
import { List } from '../list/List';
import { createMicroBottomSheetScrollableComponent, MicroBottomSheet } from '../micro-sheet';
import { DeprecatedHeading } from '../text/DeprecatedHeading';
import { DeprecatedTypography } from '../text/DeprecatedTypography';
import { TextRow } from '../text/TextRow';
import { bottomSheetHandleStyles } from './constants';
import {
  BottomSheetFlatList,
  BottomSheetInput,
  BottomSheetSuggestContainer,
  BottomSheetWrapper,
  ContentSheet,
} from '.';

const rows = Array.from({ length: 1000 }, (_, index) => `Специалист ${index + 1}`);
const row = ({ item }: { item: string }) => <TextRow style={{ paddingVertical: 16 }}>{item}</TextRow>;
const RecyclingList = createMicroBottomSheetScrollableComponent('FlashList', List);
const Scroller = createMicroBottomSheetScrollableComponent('ScrollView', Animated.ScrollView);

const useGoBack = () => {
  const navigation = useNavigation();
  return () => navigation.goBack();
};

function AsHighAsItsContent() {
  const sheet = useRef<ComponentRef<typeof ContentSheet>>(null);
  const [isLong, setIsLong] = useState(false);
  return (
    <ContentSheet
      ref={sheet}
      handleStyle={bottomSheetHandleStyles.absolute}
      contentStyle={{ padding: 24, paddingTop: 40, gap: 16 }}
      onClosed={useGoBack()}
    >
      <DeprecatedHeading size="m">Специалист больше не нужен?</DeprecatedHeading>
      <DeprecatedTypography size="l" color="g450">
        {'Мы сообщим ему, что вы передумали. '.repeat(isLong ? 8 : 1)}
      </DeprecatedTypography>
      <ButtonsGroup>
        <Button color="g200" style={{ flex: 1 }} onPress={() => setIsLong(!isLong)}>
          {isLong ? 'Короче' : 'Подробнее'}
        </Button>
        <Button color="veltoBrand" style={{ flex: 1 }} onPress={() => sheet.current?.close()}>
          Оставить
        </Button>
      </ButtonsGroup>
    </ContentSheet>
  );
}

const WithField = () => (
  <BottomSheetWrapper snapPoints={['50%', '95%']} keyboardBehavior="extend" onClosed={useGoBack()}>
    <View style={{ paddingHorizontal: 16, paddingBottom: 8 }}>
      <BottomSheetInput label="Адрес" showClearIcon />
    </View>
    <BottomSheetFlatList
      data={rows}
      renderItem={row}
      contentContainerStyle={{ paddingHorizontal: 24 }}
      keyboardShouldPersistTaps="handled"
    />
  </BottomSheetWrapper>
);

const cities = [
  'Москва',
  'Химки',
  'Казань',
  'Пермь',
  'Омск',
  'Томск',
  'Тула',
  'Рязань',
  'Псков',
  'Сочи',
  'Уфа',
];
const Cities = (parts: Partial<AutoSuggestViewProps<AutoSuggestItem>>) => (
  <AutoSuggest
    {...parts}
    inputProps={{ placeholder: 'Город' }}
    suggestions={cities.map((text) => ({ text }))}
    onSuggestionSelected={() => {}}
  />
);
const Suggestions = () => (
  <BottomSheetWrapper snapPoints={['60%']} onClosed={useGoBack()}>
    <BottomSheetSuggestContainer AutoSuggestComponent={Cities} />
  </BottomSheetWrapper>
);

const LongList = () => (
  <MicroBottomSheet onClosed={useGoBack()}>
    <RecyclingList
      data={rows}
      renderItem={row}
      contentContainerStyle={{ paddingHorizontal: 24 }}
      recycleItems
    />
  </MicroBottomSheet>
);

function Questions() {
  const [question, setQuestion] = useState(1);
  return (
    <MicroBottomSheet onClosed={useGoBack()}>
      <Scroller key={question} contentContainerStyle={{ paddingHorizontal: 24 }}>
        <DeprecatedHeading size="m">{`Вопрос ${question}`}</DeprecatedHeading>
        {rows.slice(0, 20).map((item) => (
          <Fragment key={item}>{row({ item })}</Fragment>
        ))}
      </Scroller>
      <BottomBar>
        <Button color="veltoBrand" onPress={() => setQuestion(question + 1)}>
          Дальше
        </Button>
      </BottomBar>
    </MicroBottomSheet>
  );
}

function Profile() {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const sheet = useRef<ComponentRef<typeof MicroBottomSheet>>(null);
  return (
    <MicroBottomSheet ref={sheet} transparentHandle onClosed={useGoBack()}>
      <Scroller>
        <View style={{ padding: 24, paddingTop: 40, gap: 16 }}>
          <DeprecatedHeading size="m">Сергей Павлович</DeprecatedHeading>
          <DeprecatedTypography size="l">{'Меняю смесители, чищу трубы. '.repeat(60)}</DeprecatedTypography>
          <Button color="veltoBrand" onPress={() => navigation.navigate('AsHighAsItsContent')}>
            Отказаться
          </Button>
          <Button color="g200" onPress={() => sheet.current?.close()}>
            Закрыть профиль
          </Button>
        </View>
      </Scroller>
    </MicroBottomSheet>
  );
}

const sheets = { AsHighAsItsContent, WithField, Suggestions, LongList, Questions, Profile };

function Home() {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  return (
    <View style={{ flex: 1, padding: 24, gap: 8, justifyContent: 'center' }}>
      {Object.keys(sheets).map((name) => (
        <Button key={name} color="g200" onPress={() => navigation.navigate(name)}>
          {name}
        </Button>
      ))}
    </View>
  );
}

const Stack = createStackNavigator<ParamListBase>();
const overThePage = { position: 'fixed', inset: 0 } as unknown as ViewStyle;

/** As in the app, each sheet has its own transparent screen. */
export const Screens = () => (
  <View style={overThePage}>
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Stack.Navigator
        screenOptions={{ headerShown: false, detachPreviousScreen: false, animation: 'default' }}
      >
        <Stack.Screen name="Home" component={Home} />
        {Object.entries(sheets).map(([name, Sheet]) => (
          <Stack.Screen key={name} name={name} component={Sheet} options={bottomSheetOptions} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  </View>
);
