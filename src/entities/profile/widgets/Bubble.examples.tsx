import { type ColorValue, View } from 'react-native';
import { Counter, DeprecatedTypography, Icon24FiEducational, TOKENS } from '@libs/uikit-rn';
import { Bubble, BubbleContent, BubbleTitle } from './Bubble';
import { ProfileInfoListItem } from './ProfileInfoListItem';

const entry = { id: '1', title: 'Политехнический колледж', year: '2008', verification: null };
const verification = { isVerified: true, comment: null };

const educational = (color: ColorValue) => <Icon24FiEducational color={color} />;

export const Blocks = () => (
  <View style={{ marginHorizontal: -16, backgroundColor: TOKENS.colors.g200 }}>
    <Bubble>
      <BubbleContent showDivider={false}>
        <BubbleTitle title="Образование" />
        <ProfileInfoListItem item={{ ...entry, verification }} getIcon={educational} />
      </BubbleContent>
      <BubbleContent onPress={() => {}}>
        <BubbleTitle title="Опыт">
          <Counter isInvert>3</Counter>
        </BubbleTitle>
        <View style={{ gap: 16 }}>
          <ProfileInfoListItem
            item={{ ...entry, title: 'Частная практика, ремонт водопровода и отопления в жилых домах' }}
          />
          <ProfileInfoListItem item={{ ...entry, title: 'Управляющая компания', year: null, verification }} />
          <ProfileInfoListItem item={{ ...entry, title: 'Курсы сантехников', year: null }} />
        </View>
      </BubbleContent>
    </Bubble>
    <Bubble>
      <BubbleContent showDivider={false}>
        <DeprecatedTypography>
          Меняю смесители, чищу трубы, после работы убираю за собой.
        </DeprecatedTypography>
      </BubbleContent>
    </Bubble>
  </View>
);
