import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import {
  BackToZozBlock,
  FeedbackBlock,
  HorizontalBlock,
  OnboardingBlock,
  OrderCardBlock,
  ServicesBlockHeader,
  ServicesBlockItem,
  TilesBlock,
  WelcomeBlock,
} from './blocks';
import type { MainScreenListItem } from './mainScreenList';
import { SearchFakeInput } from './search/SearchFakeInput';
import type { OrderOpening } from './useOrderOpening';
import type { useRowActions } from './useRowActions';

type MainScreenRowProps = OrderOpening & {
  item: MainScreenListItem;
  isBelowWelcome: boolean;
  actions: ReturnType<typeof useRowActions>;
};

export function MainScreenRow({
  item,
  isBelowWelcome,
  actions,
  onCardPressWorklet,
  onOrderOpen,
}: MainScreenRowProps) {
  const styles = useStyleSheet(sheet);
  switch (item.__typename) {
    case 'MainVoverOWelcomeBlock':
      return <WelcomeBlock title={item.title ?? ''} />;
    case 'MainVoverOPreOrderCardsInput':
      return <SearchFakeInput fromSection="main_screen_search" style={styles.search} />;
    case 'VoverOOrdersCard':
    case 'VoverOOrdersCardDraft':
    case 'VoverOOrdersCardOrder':
    case 'VoverOOrdersCardWithSpecialist':
      return (
        <OrderCardBlock
          card={item}
          onCardPressWorklet={onCardPressWorklet}
          onOrderOpen={onOrderOpen}
          onOrderArchive={actions.onOrderArchive}
        />
      );
    case 'MainVoverOHorizontalBlock':
      return (
        <HorizontalBlock
          key={item.index} // otherwise a strip would briefly show the pictures of another one
          title={item.title}
          cards={item.cards}
          onServiceClicked={actions.onServiceClicked}
          withBorder={item.weight === 0}
        />
      );
    case 'MainVoverOServicesBlock':
      return item.rubricaType === 'rubricatorHeader' ? (
        <ServicesBlockHeader block={item} onInputClicked={actions.onInputClicked} />
      ) : (
        <ServicesBlockItem block={item} onRubricatorClicked={actions.onRubricatorClicked} />
      );
    case 'MainVoverOTilesBlock':
      return (
        <TilesBlock
          tiles={(item.tiles ?? []).filter((tile) => tile.id !== undefined)}
          withBorder={isBelowWelcome}
        />
      );
    case 'MainVoverOWhatsNewBlock':
      return <OnboardingBlock onPress={actions.openStories} />;
    case 'MainVoverOBackToZozBlock':
      return (
        <BackToZozBlock
          title={item.title ?? ''}
          description={item.description ?? ''}
          onPress={actions.openFormerApp}
        />
      );
    case 'LocalMainVoverOFeedbackBlock':
      return <FeedbackBlock onPress={actions.openFeedback} />;
    default: // the server may send types that this version of the app doesn't know
      return null;
  }
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  search: { marginTop: spaces[2], marginBottom: spaces[8], marginHorizontal: spaces[4] },
}));
