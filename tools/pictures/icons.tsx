// The icons that are also needed as picture files, keyed by file name. `npm run pictures` opens this entry.
import '@platform/start';
import type { ReactElement } from 'react';
import { AppRegistry, View } from 'react-native';
import {
  Icon16EyeOpen,
  Icon16MessageCircle,
  Icon16Person,
  Icon16Star,
  Icon16Warning,
  Icon24Check,
  Icon24CloseCircle,
  Icon24DoubleCheck,
  Icon24Edit,
  Icon24EyeClosedFilled,
  Icon24FiFileText,
  Icon24FiXCircleFilled,
  Icon24FiZap,
  Icon24MessageBubble,
  Icon24ProfileCircle,
  Icon24Search,
  Icon24Trash,
  Icon24Warning,
  Icon48AdditionalRateStarBottom,
  Icon48AdditionalRateStarTop,
  Icon48RateStar,
} from '@libs/uikit-rn/icons';
import { ThemeProvider } from '@libs/uikit-rn/theme';

const files: Record<string, ReactElement> = {
  'icon16Png/eyeOpen': <Icon16EyeOpen />,
  'icon16Png/messageBubble': <Icon16MessageCircle />,
  'icon16Png/personRoundedFilled': <Icon16Person />,
  'icon16Png/star': <Icon16Star />,
  'icon16Png/warning': <Icon16Warning />,
  'icon24Png/check': <Icon24Check />,
  'icon24Png/closeCircle': <Icon24CloseCircle />,
  'icon24Png/doubleCheck': <Icon24DoubleCheck />,
  'icon24Png/draft': <Icon24FiFileText />,
  'icon24Png/edit': <Icon24Edit />,
  'icon24Png/eyeClosedFilled': <Icon24EyeClosedFilled />,
  'icon24Png/fiXCircleFilled': <Icon24FiXCircleFilled />,
  'icon24Png/fiZap': <Icon24FiZap />,
  'icon24Png/messageBubble': <Icon24MessageBubble />,
  'icon24Png/profileCircle': <Icon24ProfileCircle />,
  'icon24Png/search': <Icon24Search />,
  'icon24Png/trash': <Icon24Trash />,
  'icon24Png/warning': <Icon24Warning />,
  'icon48Png/additionalRateStarBottom': <Icon48AdditionalRateStarBottom />,
  'icon48Png/additionalRateStarTop': <Icon48AdditionalRateStarTop />,
  'icon48Png/rateStar': <Icon48RateStar />,
};

const Icons = () => (
  <ThemeProvider>
    {Object.entries(files).map(([file, drawing]) => (
      <View key={file} id={file}>
        {drawing}
      </View>
    ))}
  </ThemeProvider>
);

AppRegistry.registerComponent('icons', () => Icons);
AppRegistry.runApplication('icons', { rootTag: document.getElementById('root') });
