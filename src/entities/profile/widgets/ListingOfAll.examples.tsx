import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { useWindowDimensions, View } from 'react-native';
import { List, Loader, showToast, TOKENS, Typography } from '@libs/uikit-rn';
import { useInfiniteListingProfilesBeforeOrderQuery } from '../api/ListingProfiles.generated';
import { selectListingProfilesBeforeOrder } from '../listingProfiles';
import { ListingCard, type ListedProfile, type OnListingCardPress } from './ListingCard';

const server = new QueryClient();
const nameOf = ({ profileId }: ListedProfile) => profileId;
const tell: OnListingCardPress = (_id, itemIndex, _listing, { name }) =>
  showToast(`${itemIndex + 1}. ${name}`);
const card = ({ item }: { item: ListedProfile }) => (
  <ListingCard item={item} onPress={tell} testID="card" style={{ borderRadius: TOKENS.radius.xxl }} />
);
const gap = () => <View style={{ height: 4 }} />;

function Specialists() {
  const { height } = useWindowDimensions();
  const { data, fetchNextPage, hasNextPage } = useInfiniteListingProfilesBeforeOrderQuery(
    { geoCityId: 'msk' },
    {
      // Done in `select`, so that the cards stay the same objects when another page arrives.
      select: (answers) =>
        selectListingProfilesBeforeOrder(answers).pages.flatMap(({ index, items }) =>
          items.map((item, position) => ({ ...item, listingPrepPosition: position + 1, page: index + 1 })),
        ),
      getNextPageParam: (last, pages) => {
        const loaded = pages.flatMap(({ vxf }) => vxf?.profiles?.edges ?? []).length;
        return loaded < (last.vxf?.profiles?.totalCount ?? 0) ? { page: pages.length + 1 } : undefined;
      },
    },
  );
  return (
    <View style={{ height: height - 32, marginHorizontal: -16, backgroundColor: TOKENS.colors.g200 }}>
      <List
        testID="specialists"
        recycleItems
        style={{ flex: 1 }}
        data={data ?? []}
        keyExtractor={nameOf}
        renderItem={card}
        ItemSeparatorComponent={gap}
        estimatedItemSize={300}
        onEndReachedThreshold={1}
        onEndReached={() => void fetchNextPage()}
        ListFooterComponent={data && !hasNextPage ? <Typography>Это все</Typography> : <Loader />}
      />
    </View>
  );
}

/** All specialists of the server, page by page. */
export const FromServer = () => (
  <QueryClientProvider client={server}>
    <Specialists />
  </QueryClientProvider>
);
