// Converts the server's blocks into the rows of the main screen.
import type { MainBlocksQuery } from './api/MainBlocks.generated';

type Block = NonNullable<NonNullable<MainBlocksQuery['mainVoverO']>['blocks']>[number];
type BlockOf<Name extends Block['__typename']> = Extract<Block, { __typename: Name }>;
type Unfolded = 'MainVoverOOrdersBlock' | 'MainVoverOServicesBlock' | 'MainVoverOHorizontalBlock';

type OrdersBlock = BlockOf<'MainVoverOOrdersBlock'>;
type ServicesBlock = BlockOf<'MainVoverOServicesBlock'>;
type RubricatorEntry = NonNullable<
  NonNullable<NonNullable<ServicesBlock['rubricatorCategories']>['rubricator']>[number]
>;

/** An order or a draft. */
export type OrdersNode = NonNullable<
  NonNullable<NonNullable<NonNullable<OrdersBlock['orders']>['edges']>[number]>['node']
>;
/** Recommended services. The weight is the position among such blocks, starting with 0. */
export type HorizontalItem = BlockOf<'MainVoverOHorizontalBlock'> & { weight: number };
export type RubricatorHeader = Omit<ServicesBlock, 'rubricatorCategories'> & {
  rubricaType: 'rubricatorHeader';
};
export type RubricatorItem = Pick<ServicesBlock, '__typename' | 'kind' | 'index'> & {
  rubricaType: 'rubricatorItem';
} & RubricatorEntry;

const searchInput = {
  __typename: 'MainVoverOPreOrderCardsInput',
  index: 'k-preOrderCardsTolmInput',
} as const;
const feedback = {
  __typename: 'LocalMainVoverOFeedbackBlock',
  index: 'local-main-veltx-feedback',
} as const;

export type MainScreenListItem =
  | Exclude<Block, { __typename: Unfolded }>
  | HorizontalItem
  | typeof searchInput
  | OrdersNode
  | RubricatorHeader
  | RubricatorItem
  | typeof feedback;

const flatOrdersBlock = ({ orders }: OrdersBlock): OrdersNode[] =>
  (orders?.edges ?? []).flatMap((edge) => edge?.node ?? []);

function flatServicesBlock({
  rubricatorCategories,
  ...block
}: ServicesBlock): (RubricatorHeader | RubricatorItem)[] {
  const rubricator = rubricatorCategories?.rubricator ?? [];
  if (rubricator.length === 0) return [];
  const { __typename, kind, index } = block;
  const entries = rubricator.flatMap((entry) =>
    entry?.title ? { __typename, rubricaType: 'rubricatorItem' as const, kind, index, ...entry } : [],
  );
  return [{ ...block, rubricaType: 'rubricatorHeader' }, ...entries];
}

/** In the server's order, followed by the request for feedback about the app. */
export function selectMainScreenList(data: MainBlocksQuery | undefined): MainScreenListItem[] {
  if (!data?.mainVoverO) return [];
  let weight = 0;
  const items = (data.mainVoverO.blocks ?? []).flatMap((block): MainScreenListItem[] => {
    switch (block.__typename) {
      case 'MainVoverOOrdersBlock':
        return [searchInput, ...flatOrdersBlock(block)];
      case 'MainVoverOServicesBlock':
        return flatServicesBlock(block);
      case 'MainVoverOHorizontalBlock':
        return [{ ...block, weight: weight++ }];
      default:
        return [block];
    }
  });
  return [...items, feedback];
}

export type RubricatorChoice = { projectId: string; pserviceId?: string; text: string; count: number };

/** The text of a catalogue entry, and what it opens. Null if it opens nothing. */
export function selectRubricatorItem(item: RubricatorItem | null | undefined): RubricatorChoice | null {
  const title = item?.title;
  if (!title?.vxf) return null;
  const filter = title.vxf.filters?.searchFilter;
  return {
    projectId: filter?.projectId ?? '',
    pserviceId: filter?.pservice?.find(Boolean) ?? undefined,
    text: title.text ?? '',
    count: title.count ?? 0,
  };
}
