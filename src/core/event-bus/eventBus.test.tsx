import { QueryClient, QueryClientProvider, useQueryClient } from '@tanstack/react-query';
import { act, render, renderHook, waitFor } from '@testing-library/react';
import { type PropsWithChildren, useEffect } from 'react';
import { expect, it, vi } from 'vitest';
import { operationHooks } from '../gql/operationHooks';
import type { OperationText } from '../gql/operationText';
import { buildEventContextWithHelpers } from './localEventBus';

type Note = { note: { id: string; text: string; tags: string[] } };
type Topics = {
  'note:update': { id: string; text: string };
  'note:refetch': { id: string };
  'note:loaded': { id: string };
  'note:reload': { id: string };
};

const document: OperationText<Note, { id: string }> = '#header\n\n query Note';

/** A bus with one query, whose responses are numbered. `travel` simulates a response's way from the server. */
function noteBus(travel = async () => {}) {
  const bus = buildEventContextWithHelpers<Topics>();
  const heard: string[] = [];
  let answers = 0;
  const { queryHook, mutationHook } = operationHooks((_document, variables) => async () => {
    answers += 1;
    const { id } = variables as { id: string };
    const answer = { note: { id, text: `answer ${answers}`, tags: ['old'] } };
    await travel();
    return answer as never;
  });
  const join = vi.fn<() => void>();
  const useNote = bus.modifyQuery(queryHook('Note', document), {
    async processResult({ variables, publish }) {
      await publish?.('note:loaded', variables);
    },
    eventHandler({ subscribe, update, refetch, fetch }) {
      join();
      subscribe('note:update', ({ id, text }) =>
        update({ id }, (draft) => {
          if (draft) draft.note.text = text;
        }),
      );
      subscribe('note:refetch', refetch);
      subscribe('note:reload', fetch);
      subscribe('note:loaded', () => heard.push('the query itself'));
    },
  });
  const queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>
      <bus.EventProvider>{children}</bus.EventProvider>
    </QueryClientProvider>
  );
  return { ...bus, heard, join, useNote, queryClient, wrapper, mutationHook };
}

it('keeps cached data in step: patches a copy, and leaves an empty cache empty', async () => {
  const { useNote, useEventPublish, queryClient, wrapper } = noteBus();
  // The query starts loading before the provider has connected its handlers.
  const { result } = renderHook(() => ({ note: useNote({ id: '1' }), publish: useEventPublish() }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.note.data?.note.text).toBe('answer 1'));
  const before = result.current.note.data!;

  await act(() => result.current.publish('note:update', { id: '1', text: 'patched' }));
  await act(() => result.current.publish('note:update', { id: '2', text: 'patched' }));
  await waitFor(() => expect(result.current.note.data?.note.text).toBe('patched'));
  expect(before.note.text).toBe('answer 1');
  expect(result.current.note.data?.note.tags).toBe(before.note.tags);
  expect(queryClient.getQueryData(useNote.getKey({ id: '2' }))).toBeUndefined();

  await act(() => result.current.publish('note:refetch', { id: '1' }));
  await waitFor(() => expect(result.current.note.data?.note.text).toBe('answer 2'));
});

it('keeps a change that overtakes an older answer', async () => {
  let arrive!: () => void;
  const { useNote, useEventPublish, wrapper } = noteBus(() => new Promise((resolve) => (arrive = resolve)));
  const { result } = renderHook(() => ({ note: useNote({ id: '1' }), publish: useEventPublish() }), {
    wrapper,
  });
  await expect.poll(() => arrive).toBeDefined();
  await act(() => result.current.publish('note:update', { id: '2', text: 'another note' }));
  await act(() => result.current.publish('note:update', { id: '1', text: 'patched' }));
  expect(result.current.note.data).toBeUndefined();
  await act(async () => arrive());
  await waitFor(() => expect(result.current.note.data?.note.text).toBe('patched'));
});

it('does not tell a query what its own hook has published, but what its handlers have fetched', async () => {
  const { useNote, useEventPublish, useEventSubscribe, heard, wrapper } = noteBus();
  const { result } = renderHook(
    () => ({ note: useNote({ id: '1' }), publish: useEventPublish(), subscribe: useEventSubscribe() }),
    { wrapper },
  );
  result.current.subscribe('note:loaded', 'a component', () => heard.push('a component'));
  await waitFor(() => expect(result.current.note.isSuccess).toBe(true));
  expect(heard).toEqual(['a component']);

  await act(() => result.current.publish('note:reload', { id: '2' }));
  expect(heard).toEqual(['a component', 'the query itself', 'a component']);
});

it('joins once with each provider, and not at all without one', async () => {
  const { useNote, join, wrapper } = noteBus();
  await expect(useNote.fetcher({ id: '1' })()).rejects.toThrow(
    'query with key query:#header is not registered',
  );
  expect(() => renderHook(() => useNote({ id: '1' }))).toThrow('no EventContext');

  const first = renderHook(() => useQueryClient(), { wrapper });
  useNote.registerAgain();
  expect(join).toHaveBeenCalledTimes(2);
  first.unmount();
  renderHook(() => useQueryClient(), { wrapper });
  expect(join).toHaveBeenCalledTimes(3);
});

it('ends the subscriptions of a component with it', async () => {
  const { useEventSubscribe, useEventPublish, heard, wrapper: Wrapper } = noteBus();
  let publish!: ReturnType<typeof useEventPublish>;
  const Publisher = () => {
    publish = useEventPublish();
    return null;
  };
  const Listener = () => {
    const subscribe = useEventSubscribe();
    useEffect(() => subscribe('note:update', 'listener', ({ text }) => heard.push(text)), [subscribe]);
    return null;
  };
  const screen = (isOpen: boolean) => (
    <Wrapper>
      <Publisher />
      {isOpen && <Listener />}
    </Wrapper>
  );
  const { rerender } = render(screen(true));
  await publish('note:update', { id: '1', text: 'open' });
  rerender(screen(false));
  await publish('note:update', { id: '1', text: 'closed' });
  expect(heard).toEqual(['open']);
});

it('ends a mutation only when its result is processed, and fails it when that fails', async () => {
  const { modifyMutation, mutationHook, useEventPublish, heard, wrapper } = noteBus();
  const useSaveNote = modifyMutation(mutationHook('SaveNote', document), {
    async processResult({ data, variables, publish }) {
      if (variables.id === 'refused') throw new Error('No');
      await publish?.('note:loaded', variables);
      return { note: { ...data.note, tags: ['saved'] } };
    },
    processError: ({ variables }) => heard.push(`failed: ${variables.id}`),
  });
  const { result } = renderHook(() => ({ save: useSaveNote(), publish: useEventPublish() }), { wrapper });
  await act(async () => {
    const { note } = await result.current.save.mutateAsync({ id: '1' });
    expect([note.tags, heard]).toEqual([['saved'], ['the query itself']]);
    await expect(result.current.save.mutateAsync({ id: 'refused' })).rejects.toThrow('No');
  });
  expect(heard).toEqual(['the query itself', 'failed: refused']);
});

it('sends the files of a mutation beside its variables', async () => {
  const { modifyToFileMutation, mutationHook } = noteBus();
  const fetch = vi.fn<(address: string, init: { body: FormData }) => Promise<Response>>(async () =>
    Response.json({ data: 'taken' }),
  );
  vi.stubGlobal('fetch', fetch);
  const useUpload = modifyToFileMutation(mutationHook('Upload', document), {
    fileFields: ['file'],
    document,
  });
  const file = new File(['12345'], 'face.jpg');
  expect(await useUpload.fetcher({ id: '1', file })()).toBe('taken');
  const parts = Object.fromEntries(fetch.mock.calls[0]![1].body as unknown as Iterable<[string, unknown]>);
  expect(parts).toEqual({ query: document, variables: '{"id":"1"}', file: expect.any(File) });
});
