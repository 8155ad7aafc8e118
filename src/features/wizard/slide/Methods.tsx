import type { ComponentProps } from 'react';
import { BottomBar, Button, ButtonsGroup, ButtonSizes, useWindowInsets } from '@libs/uikit-rn';
import { type Method, NODE_METHODS } from '../model';
import { useWizardData } from '../player/wizardData';

const { PLACES, TYPES } = NODE_METHODS;

export const useMethodsHeight = (): number => 16 + ButtonSizes.m.height + useWindowInsets().bottom;

/** The buttons to continue and go back. */
export function Methods({ style, ...props }: ComponentProps<typeof BottomBar>) {
  const { node, slideLoading, hasLanded, actions } = useWizardData();
  const height = useMethodsHeight();
  const { additionalBottom } = useWindowInsets();
  const prev = node.methods.find(({ place }) => place === PLACES.PREV);
  const next = node.methods.find(({ place }) => place === PLACES.NEXT);

  const run =
    ({ type }: Method) =>
    () => {
      if (type === TYPES.SUBMIT) actions.submitAction();
      else if (type === TYPES.RETURN) actions.returnAction();
      else actions.customAction(type);
    };

  return (
    <BottomBar additionalInsetBottom={additionalBottom} {...props} style={style ?? { minHeight: height }}>
      <ButtonsGroup>
        {prev && (
          <Button color="g100" disabled={slideLoading} onPress={run(prev)} style={{ flex: 1 }}>
            {prev.label ?? ''}
          </Button>
        )}
        {next && (
          <Button
            color="veltoBrand"
            disabled={Boolean(next.disabled) || slideLoading || !hasLanded}
            loading={slideLoading}
            onPress={run(next)}
            style={{ flex: 2 }}
          >
            {next.label ?? ''}
          </Button>
        )}
      </ButtonsGroup>
    </BottomBar>
  );
}
